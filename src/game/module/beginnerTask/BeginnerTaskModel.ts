import { BeginnerTaskEvents } from '#common/events/BeginnerTaskEvents';
import type { SBeginnerQuestInfo } from '#proto/gen/quest';

declare module '#core/App' {
  interface Models {
    BeginnerTaskModel: BeginnerTaskModel;
  }
}

/** What the player has claimed in her first week. How far she is with a task, `QuestModel` knows. */
export class BeginnerTaskModel extends BeginnerTaskEvents {
  private info: SBeginnerQuestInfo | undefined;

  onBeginnerQuestInfoChange(info: SBeginnerQuestInfo): void {
    this.info = info;
    this.dispatch(BeginnerTaskEvents.BEGINNER_QUEST_INFO_CHANGE, info);
  }

  getInfoData(): SBeginnerQuestInfo | undefined {
    return this.info;
  }
}
