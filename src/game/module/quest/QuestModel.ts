import { QuestEvents } from '#common/events/QuestEvents';
import type { SQuest } from '#proto/gen/quest';

declare module '#core/App' {
  interface Models {
    QuestModel: QuestModel;
  }
}

/** The player's goals and tasks. */
export class QuestModel extends QuestEvents {
  /** The personal goal that she is at; nothing once all are done. */
  getQuestData(): SQuest | undefined {
    return undefined;
  }

  /** A personal goal has been reached, claimed or not. */
  checkQuestCompleted(_id: number): boolean {
    return false;
  }
}
