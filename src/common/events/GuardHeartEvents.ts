import { BaseModel } from '#core/ctrl/BaseModel';

/** What `GuardHeartModel` tells. */
export class GuardHeartEvents extends BaseModel {
  static readonly GUARDHEART_LIST_CHANGE = 'GUARDHEART_LIST_CHANGE';
  /** With the ids of the cards whose level, or whose skill's, has risen. */
  static readonly GUARDHEART_CARDS_UPGRADE = 'GUARDHEART_CARDS_UPGRADE';
}
