import { FirstChargeModel } from './FirstChargeModel.ts';

export default { FirstChargeModel };
