import { BaseModel } from '#core/ctrl/BaseModel';

/** What `MemoryModel` tells. */
export class MemoryEvents extends BaseModel {
  /** With the picture to show. */
  static readonly MOMORY_UPICONDATA_CHANGE = 'MOMORY_UPICONDATA_CHANGE';
  /** With the pictures that the player owns. */
  static readonly MOMORY_ADDICONDATA_CHANGE = 'MOMORY_ADDICONDATA_CHANGE';
}
