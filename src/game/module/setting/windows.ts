import { ScreenAutoFitView } from './ScreenAutoFitView.ts';
import { SettingCom } from './SettingCom.ts';
import { SettingView } from './SettingView.ts';

export default { ScreenAutoFitView, SettingCom, SettingView };
