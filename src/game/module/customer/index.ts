import { CustomerCtrl } from './CustomerCtrl.ts';
import { CustomerModel } from './CustomerModel.ts';

export default { CustomerCtrl, CustomerModel };
