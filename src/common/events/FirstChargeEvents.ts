import { BaseModel } from '#core/ctrl/BaseModel';

/** What `FirstChargeModel` tells. */
export class FirstChargeEvents extends BaseModel {
  static readonly ACTOR_FIRST_RECHARGE_CHANGE = 'ACTOR_FIRST_RECHARGE_CHANGE';
}
