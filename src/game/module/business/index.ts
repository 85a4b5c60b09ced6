import { BusinessCtrl } from './BusinessCtrl.ts';
import { BusinessModel } from './BusinessModel.ts';

export default { BusinessCtrl, BusinessModel };
