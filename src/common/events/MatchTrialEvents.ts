import { BaseModel } from '#core/BaseModel';

/** What `MatchTrialModel` tells. */
export class MatchTrialEvents extends BaseModel {
  static readonly MATCHTRIAL_INFO_CHANGE = 'MATCHTRIAL_INFO_CHANGE';
}
