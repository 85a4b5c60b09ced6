import { BeginnerTaskCtrl } from './BeginnerTaskCtrl.ts';
import { BeginnerTaskModel } from './BeginnerTaskModel.ts';

export default { BeginnerTaskCtrl, BeginnerTaskModel };
