import { BeginnerLoginCtrl } from './BeginnerLoginCtrl.ts';
import { BeginnerLoginModel } from './BeginnerLoginModel.ts';

export default { BeginnerLoginCtrl, BeginnerLoginModel };
