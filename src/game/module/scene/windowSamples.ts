import { LightMode } from './light/DayOrNightMgr.ts';

export default { DayOrNightSettingView: () => [LightMode.CLOCK] };
