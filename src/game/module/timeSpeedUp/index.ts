import { TimeSpeedUpCtrl } from './TimeSpeedUpCtrl.ts';
import { TimeSpeedUpModel } from './TimeSpeedUpModel.ts';

export default { TimeSpeedUpCtrl, TimeSpeedUpModel };
