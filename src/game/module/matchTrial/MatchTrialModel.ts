import { MatchTrialEvents } from '#common/events/MatchTrialEvents';
import type { SInfo } from '#proto/gen/matchtrial';

declare module '#core/App' {
  interface Models {
    MatchTrialModel: MatchTrialModel;
  }
}

/** The ladder of outfit contests. */
export class MatchTrialModel extends MatchTrialEvents {
  /** The mode that was in front when the player last chose among them. */
  private oldWanfaIdx = 0;

  getMatchTrialInfo(): SInfo | undefined {
    return undefined;
  }

  getOldWanfaIdx(): number {
    return this.oldWanfaIdx;
  }

  setOldWanfaIdx(index: number): void {
    this.oldWanfaIdx = index;
  }

  /** The player can try today. */
  isRed(): boolean {
    return false;
  }
}
