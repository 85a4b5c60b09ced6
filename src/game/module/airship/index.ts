import { AirshipCtrl } from './AirshipCtrl.ts';
import { AirshipModel } from './AirshipModel.ts';

export default { AirshipCtrl, AirshipModel };
