import { BaseModel, type EventName } from '#core/ctrl/BaseModel';
import type { Card } from '#proto/gen/guardheart';

/** What `GuardHeartModel` tells. */
export class GuardHeartEvents extends BaseModel {
  static readonly GUARDHEART_LIST_CHANGE: EventName<[readonly Card[]]> = 'GUARDHEART_LIST_CHANGE';
  /** With the ids of the cards whose level, or whose skill's, has risen. */
  static readonly GUARDHEART_CARDS_UPGRADE: EventName<[number[]]> = 'GUARDHEART_CARDS_UPGRADE';
}
