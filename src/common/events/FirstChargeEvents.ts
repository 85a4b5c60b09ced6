import { BaseModel, type EventName } from '#core/ctrl/BaseModel';
import type { SFirstRecharge } from '#proto/gen/actor';

/** What `FirstChargeModel` tells. */
export class FirstChargeEvents extends BaseModel {
  static readonly ACTOR_FIRST_RECHARGE_CHANGE: EventName<[SFirstRecharge]> = 'ACTOR_FIRST_RECHARGE_CHANGE';
}
