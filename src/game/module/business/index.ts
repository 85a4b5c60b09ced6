import { BusinessConfHelp } from './BusinessConfHelp.ts';
import { BusinessCtrl } from './BusinessCtrl.ts';
import { BusinessModel } from './BusinessModel.ts';

export default { BusinessCtrl, BusinessModel, BusinessConfHelp };
