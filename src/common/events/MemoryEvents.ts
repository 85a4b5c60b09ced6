import { BaseModel, type EventName } from '#core/ctrl/BaseModel';

/** What `MemoryModel` tells. */
export class MemoryEvents extends BaseModel {
  /** With the picture to show. */
  static readonly MOMORY_UPICONDATA_CHANGE: EventName<[number]> = 'MOMORY_UPICONDATA_CHANGE';
  /** With the pictures that the player owns. */
  static readonly MOMORY_ADDICONDATA_CHANGE: EventName<[number[]]> = 'MOMORY_ADDICONDATA_CHANGE';
}
