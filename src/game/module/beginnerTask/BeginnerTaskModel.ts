import { BeginnerTaskEvents } from '#common/events/BeginnerTaskEvents';
import type { SBeginnerQuestInfo } from '#proto/gen/quest';

declare module '#core/App' {
  interface Models {
    BeginnerTaskModel: BeginnerTaskModel;
  }
}

/** The tasks of new players. */
export class BeginnerTaskModel extends BeginnerTaskEvents {
  getInfoData(): SBeginnerQuestInfo | undefined {
    return undefined;
  }
}
