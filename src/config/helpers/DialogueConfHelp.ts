import { registerClasses } from '#core/classes';
import { derived, table } from '../ConfigUtil.ts';
import type { DialogueConf, DialogueScripts } from '../rows/dialogue.ts';

/** What is said in the story, in talks and in the creation of a role. */
export class DialogueConfHelp {
  /** Lines follow each other by themselves. */
  static isAuto = false;

  static initConf(): void {
    scripts();
  }

  /** Nothing past a dialogue's last step. */
  static getDialogueConf(id: number, step: number): DialogueConf | undefined {
    return scripts()[id]?.[step];
  }
}

/** A step of a later table takes the place of an earlier one's. */
const scripts = derived(() => {
  const all: DialogueScripts = {};
  for (const name of ['DialogueConf', 'BranchDialogueConf', 'StoryDialogueConf'] as const) {
    for (const [id, steps] of Object.entries(table(name) ?? {})) all[Number(id)] = { ...all[Number(id)], ...steps };
  }
  return all;
});

registerClasses({ DialogueConfHelp });
