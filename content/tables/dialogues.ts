/*
 * Stages every story script into rows and sorts them into two tables, one for the general stories
 * and one for those of single people. The same test decides both, once straight and once negated,
 * so each script lands in exactly one. The rest is a table of named effects built from small
 * helpers.
 */
import type { Tables } from '#config/ConfigUtil';
import type { DialogueAction, DialogueMove, DialogueScripts } from '#config/rows/dialogue';
import { tableOf } from '../rows.ts';
import { dialogueOf, NAMES, scripts } from '../story/index.ts';
import { stage, stageChat } from '../story/staging.ts';
import profile from './profile.ts';

const { script: CREATION, createRoleStep } = profile.CreateRoleConf;
/** From here on the stories of single people. */
const FIRST_BOND = 20_001;

const rowsOf = (wanted: (id: number) => boolean): DialogueScripts =>
  tableOf(
    scripts
      .map(script => [dialogueOf(script), script] as const)
      .filter(([id]) => wanted(id))
      .map(([id, script]) => {
        if (script.isChat) return [id, stageChat(script, id, NAMES)];
        // The creation script starts one past createRoleStep; all others start at 1.
        return [id, stage(script, id, NAMES, id === CREATION ? createRoleStep + 1 : 1)];
      }),
  );
/**
 * The creation script stays among the general stories even if its id lies in the range of the
 * bonds.
 */
const isBond = (id: number) => id >= FIRST_BOND && id !== CREATION;

/** Somebody steps in from his side, or back to it. */
const AWAY = 36;
const come = (offsetX: number): DialogueAction[] => [
  { preSet: { offsetX, alpha: 0 }, action: { offsetX: 0, alpha: 1 }, time: 260 },
];
const go = (offsetX: number): DialogueAction[] => [{ action: { offsetX, alpha: 0 }, time: 180 }];
/**
 * Refers to other effects by their names in the table below, so renaming leftIn means changing
 * comeLeft and comeBoth too.
 */
const both = (p1: string, p2: string): DialogueAction[] => [{ p1, p2 }];
/**
 * Ends back at 0, 0, so that nobody is left out of place: five moves make six steps of 45, 270 in
 * all.
 */
const shake = (...moves: [x: number, y: number][]): DialogueAction[] =>
  [...moves, [0, 0] as const].map(([offsetX, offsetY]) => ({ action: { offsetX, offsetY }, time: 45 }));
/**
 * Without a from there is no preSet, and the fade names only the alpha to reach.
 */
const fade = (from: DialogueMove | undefined, alpha: number, time: number): DialogueAction[] => [
  { ...(from && { preSet: from }), action: { alpha }, time },
];

export default {
  DialogueConf: rowsOf(id => !isBond(id)),
  StoryDialogueConf: rowsOf(isBond),
  DialogueEffConf: tableOf(
    Object.entries({
      fadeIn: fade({ alpha: 0 }, 1, 400),
      fadeOut: fade(undefined, 0, 300),
      shakeEff: shake([-12, 4], [11, -5], [-8, -3], [7, 4], [-4, 1]),
      leftIn: come(-AWAY),
      rightIn: come(AWAY),
      leftOut: go(-AWAY),
      rightOut: go(AWAY),
      comeLeft: both('leftIn', ''),
      comeRight: both('', 'rightIn'),
      comeBoth: both('leftIn', 'rightIn'),
      goLeft: both('leftOut', ''),
      goRight: both('', 'rightOut'),
      goBoth: both('leftOut', 'rightOut'),
    }).map(([name, actions]) => [name, { in: actions }]),
  ),
} satisfies Partial<Tables>;
