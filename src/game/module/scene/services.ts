import { AirShipObjCtrl } from './AirShipObjCtrl.ts';
import { DayOrNightMgr } from './light/DayOrNightMgr.ts';
import { StarrySkyMgr } from './stars/StarrySkyMgr.ts';

export const sceneServices = {
  DayOrNightMgr: () => DayOrNightMgr.getInstance(),
  StarrySkyMgr: () => StarrySkyMgr.getInstance(),
  AirShipObjCtrl: () => AirShipObjCtrl.getInstance(),
};
