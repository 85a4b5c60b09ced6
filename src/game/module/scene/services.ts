import { AirShipObjCtrl } from './AirShipObjCtrl.ts';
import { DayOrNightMgr } from './light/DayOrNightMgr.ts';

export const sceneServices = {
  DayOrNightMgr: () => DayOrNightMgr.getInstance(),
  AirShipObjCtrl: () => AirShipObjCtrl.getInstance(),
};
