import { BaseModel } from '#core/ctrl/BaseModel';

/** What `DressUpModel` tells of the saved outfits. */
export class DressUpEvents extends BaseModel {
  /** With the plan that is worn now. */
  static readonly SUIT_ID_CHANGED = 'SUIT_ID_CHANGED';
  /** With the plans as the server sent them. */
  static readonly SUIT_DATA_CHANGED = 'SUIT_DATA_CHANGED';
  static readonly SUIT_NAME_CHANGED = 'SUIT_NAME_CHANGED';
}

/** What the try-on outfit tells, `App.getModel('DressUpModel').tempModel`. */
export class TryOnEvents extends BaseModel {
  /** With true when the outfit was replaced as a whole. */
  static readonly ON_DATA_CHANGED = 'ON_DATA_CHANGED';
}
