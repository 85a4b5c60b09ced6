import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import type { TextRun } from '#engine';

/** In a line's `name` and `pic`: the player. */
export const PLAYER = '$$';

const playerName = () => App.getModel('RoleModel').attrValue(AttrEnum.name) ?? '';

/** The words of a line, with the player's name. That goes in last: whatever signs it holds, it is no markup. */
export function spoken(line: string): TextRun[] {
  return App.TextFlowMaker.generateTextFlow(line).map(run => ({ ...run, text: withName(run.text) }));
}

export const withName = (text: string) => text.replaceAll('{0}', playerName);

/** Whose line it is. */
export const speakerName = (name: string) => name.replaceAll(PLAYER, playerName);
