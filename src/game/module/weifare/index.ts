import { WeifareCtrl } from './WeifareCtrl.ts';
import { WeifareModel } from './WeifareModel.ts';

export default { WeifareCtrl, WeifareModel };
