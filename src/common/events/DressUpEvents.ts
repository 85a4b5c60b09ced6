import { BaseModel, type EventName } from '#core/ctrl/BaseModel';
import type { Suit } from '#proto/gen/closet';

/** What `DressUpModel` tells of the saved outfits. */
export class DressUpEvents extends BaseModel {
  /** With the plan that is worn now. */
  static readonly SUIT_ID_CHANGED: EventName<[number]> = 'SUIT_ID_CHANGED';
  /** With the plans as the server sent them. */
  static readonly SUIT_DATA_CHANGED: EventName<[Suit[]]> = 'SUIT_DATA_CHANGED';
  static readonly SUIT_NAME_CHANGED: EventName<[Suit[]]> = 'SUIT_NAME_CHANGED';
}

/** What the try-on outfit tells, `App.getModel('DressUpModel').tempModel`. */
export class TryOnEvents extends BaseModel {
  /** With true when the outfit was replaced as a whole. */
  static readonly ON_DATA_CHANGED: EventName<[whole?: boolean]> = 'ON_DATA_CHANGED';
}
