import { BaseModel, type EventName } from '#core/ctrl/BaseModel';
import type { SChallenge, SInfo } from '#proto/gen/matchtrial';

/** What `MatchTrialModel` tells. */
export class MatchTrialEvents extends BaseModel {
  static readonly MATCHTRIAL_INFO_CHANGE: EventName<[SInfo]> = 'MATCHTRIAL_INFO_CHANGE';
  /** With what came of a contest. */
  static readonly MATCHTRIAL_CHALLENGE_CHANGE: EventName<[SChallenge]> = 'MATCHTRIAL_CHALLENGE_CHANGE';
}
