import { BaseModel, type EventName } from '#core/ctrl/BaseModel';
import type { Man, SSendGiftSucc } from '#proto/gen/fetter';

/** What `FetterModel` tells. */
export class FetterEvents extends BaseModel {
  /** With the records that have come. */
  static readonly FETTER_LIST_CHANGE: EventName<[Man[]]> = 'FETTER_LIST_CHANGE';
  /** With the new favourite. */
  static readonly FETTER_LIKEID_CHANGE: EventName<[number | undefined]> = 'FETTER_LIKEID_CHANGE';
  /** With the number of today's touches. */
  static readonly FETTER_TOUCHFETTER_CHANGE: EventName<[number]> = 'FETTER_TOUCHFETTER_CHANGE';
  /** A gift has been taken: the answer, and the gift's id. */
  static readonly FETTER_DOUBLEANIM_CHANGE: EventName<[SSendGiftSucc, number]> = 'FETTER_DOUBLEANIM_CHANGE';
  /** The player wants to see somebody: his id. */
  static readonly FETTER_UPMAN_CHANGE: EventName<[number]> = 'FETTER_UPMAN_CHANGE';
}
