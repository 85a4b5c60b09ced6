import { BaseModel } from '#core/BaseModel';

/** What `GuardHeartModel` tells. */
export class GuardHeartEvents extends BaseModel {
  static readonly GUARDHEART_LIST_CHANGE = 'GUARDHEART_LIST_CHANGE';
}
