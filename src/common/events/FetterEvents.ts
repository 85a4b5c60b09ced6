import { BaseModel } from '#core/BaseModel';

/** What `FetterModel` tells. */
export class FetterEvents extends BaseModel {
  static readonly FETTER_LIST_CHANGE = 'FETTER_LIST_CHANGE';
  static readonly FETTER_TOUCHFETTER_CHANGE = 'FETTER_TOUCHFETTER_CHANGE';
}
