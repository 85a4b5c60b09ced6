import { registerClasses } from '#core/classes';
import { table } from '../ConfigUtil.ts';
import type { DialogueEffConf } from '../rows/dialogue.ts';

/** How things move in dialogues. */
export class DialogueEffConfHelp {
  static getDialogueEffConf(name: string): DialogueEffConf | undefined {
    return table('DialogueEffConf')?.[name];
  }

  static getDialogueActions<K extends keyof DialogueEffConf>(
    name: string | undefined,
    field: K,
  ): DialogueEffConf[K] | undefined {
    return name ? DialogueEffConfHelp.getDialogueEffConf(name)?.[field] : undefined;
  }
}

registerClasses({ DialogueEffConfHelp });
