import { BaseModel } from '#core/BaseModel';

/** What `FirstChargeModel` tells. */
export class FirstChargeEvents extends BaseModel {
  static readonly ACTOR_FIRST_RECHARGE_CHANGE = 'ACTOR_FIRST_RECHARGE_CHANGE';
}
