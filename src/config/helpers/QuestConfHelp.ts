import { registerClasses } from '#core/classes';
import { derived, table } from '../ConfigUtil.ts';
import type { TaskConfig } from '../rows/quest.ts';

export class QuestConfHelp {
  static getQuestConf(id: number): TaskConfig | undefined {
    return table('TaskConfig')[id];
  }

  /** Whether nothing follows this task. */
  static getIsCompleteAll(id: number): boolean {
    return !parents().has(id);
  }
}

const parents = derived(() => new Set(Object.values(table('TaskConfig')).map(task => task.parentId)));

registerClasses({ QuestConfHelp });
