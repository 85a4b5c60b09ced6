import { FirstChargeCtrl } from './FirstChargeCtrl.ts';
import { FirstChargeModel } from './FirstChargeModel.ts';

export default { FirstChargeCtrl, FirstChargeModel };
