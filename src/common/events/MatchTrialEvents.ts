import { BaseModel } from '#core/ctrl/BaseModel';

/** What `MatchTrialModel` tells. */
export class MatchTrialEvents extends BaseModel {
  static readonly MATCHTRIAL_INFO_CHANGE = 'MATCHTRIAL_INFO_CHANGE';
  /** With what came of a contest. */
  static readonly MATCHTRIAL_CHALLENGE_CHANGE = 'MATCHTRIAL_CHALLENGE_CHANGE';
}
