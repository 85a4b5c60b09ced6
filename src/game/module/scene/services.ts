import { DayOrNightMgr } from './DayOrNightMgr.ts';

export const sceneServices = { DayOrNightMgr: () => DayOrNightMgr.getInstance() };
