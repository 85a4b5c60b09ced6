import { MatchTrialEvents } from '#common/events/MatchTrialEvents';

declare module '#core/App' {
  interface Models {
    MatchTrialModel: MatchTrialModel;
  }
}

/** The ladder of outfit contests. */
export class MatchTrialModel extends MatchTrialEvents {
  /** The player can try today. */
  isRed(): boolean {
    return false;
  }
}
