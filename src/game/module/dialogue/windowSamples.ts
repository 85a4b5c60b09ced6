import type { ViewConf } from '#common/ViewConf';
import { DialogueConfHelp } from '#config/helpers/DialogueConfHelp';
import { CallFunc } from '#core/CallFunc';

const line = (id: number, step: number) => DialogueConfHelp.getDialogueConf(id, step);

/** What the windows of this feature are opened with by those who only want to see them. */
export default {
  DialogueCommonView: () => [{ id: 10001, step: 1 }],
  DialogueTipsView: () => [line(10002, 6)?.next, new CallFunc()],
  DialogueDetailsTipsView: () => [Array.from({ length: 15 }, (_, i) => line(10002, i + 1))],
} satisfies Partial<Record<keyof typeof ViewConf, () => unknown[]>>;
