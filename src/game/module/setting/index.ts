import { SettingCtrl } from './SettingCtrl.ts';
import { SettingModel } from './SettingModel.ts';

export default { SettingCtrl, SettingModel };
