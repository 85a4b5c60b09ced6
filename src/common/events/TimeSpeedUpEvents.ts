import { BaseModel, type EventName } from '#core/ctrl/BaseModel';

/** What `TimeSpeedUpModel` tells. */
export class TimeSpeedUpEvents extends BaseModel {
  /** With the seconds that the player has now. */
  static readonly TIMEACCELERATE_INFO_CHANGE: EventName<[number]> = 'TIMEACCELERATE_INFO_CHANGE';
}
