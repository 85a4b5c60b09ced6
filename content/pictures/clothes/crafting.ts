/*
 * Maps the paths of the crafting room's pictures to functions that draw them. The blueprints
 * follow the crafting table, two for each suit listed there, while the furniture and tools are
 * fixed entries. Calling `sheet` draws nothing yet: it returns the function that will.
 */
import { size } from '#engine/skin/tokens';
import { at, C, drawing } from '../../art/kit/svg.ts';
import { blueprint, rolled, SHEET } from '../../art/places/clothes/blueprints.ts';
import {
  cuttingLines,
  drawer,
  patternSheet,
  pegWall,
  seam,
  sewingMachine,
  sewingNeedle,
  table,
  tape,
} from '../../art/places/clothes/sewingRoom.ts';
import { head } from '../../art/places/windowHead.ts';
import crafting from '../../tables/crafting.ts';
import type { Pictures } from '../../types.ts';

/** Every suit that has a drawing has its sheet: in one blue ink, and in full colour when all of it is there. */
const sheet = (suit: number, done: boolean) => () =>
  drawing(SHEET.w + 12, SHEET.h + 20, at(4, 4, blueprint(suit, { done })), { scale: 1.5 });
/**
 * Object keys are strings even where the table writes numbers, and `blueprint` takes a number.
 */
const suits = Object.keys(crafting.SuitDrawingConf).map(Number);

/**
 * Serves as the height of both the frame and the table drawn in it, so the two stay equal when the
 * stage's size changes.
 */
const TABLE = 390 + size.stage.beyond;

/**
 * Printed, finished and rolled sheets share one frame, so they can be swapped in place. Set at 4,
 * 4 in a frame 12 wider and 20 higher than SHEET, they leave 8 spare at the right and 16 below.
 */
export default {
  ...Object.fromEntries(
    suits.flatMap(suit => [
      [`ui/craft/print_${suit}.png`, sheet(suit, false)],
      [`ui/craft/done_${suit}.png`, sheet(suit, true)],
    ]),
  ),
  'ui/craft/rolled.png': () => drawing(SHEET.w + 12, SHEET.h + 20, at(4, 4, rolled()), { scale: 1.5 }),
  'ui/craft/wall.jpg': () => drawing(960, 1560, pegWall(960, 1560)),
  'ui/craft/awning.png': () => drawing(960, 130, head([C.white, '#A9D6EE'], C.sky[500], 960)),
  'ui/craft/sheet.png': () => drawing(540, 564, at(10, 40, patternSheet(520, 500))),
  'ui/craft/lines.png': () => drawing(400, 380, at(50, 20, cuttingLines(300, 310)), { scale: 1.5 }),
  'ui/craft/machine.png': () =>
    drawing(560, 330, at(30, 10, sewingMachine('#4D5784', '#D9606A', true)), { scale: 1.5 }),
  'ui/craft/needle.png': () => drawing(24, 96, sewingNeedle('#D9606A'), { scale: 2 }),
  'ui/craft/seam.png': () => drawing(204, 12, seam(), { scale: 2 }),
  'ui/craft/table.jpg': () => drawing(size.stage.wide, TABLE, table(size.stage.wide, TABLE)),
  'ui/craft/drawer.png': () => drawing(150, 180, drawer(150, 172), { scale: 1.5 }),
  'ui/craft/tape_on.png': () => drawing(520, 24, tape(520), { scale: 2 }),
  'ui/craft/tape_off.png': () => drawing(520, 24, tape(520, false), { scale: 2 }),
} satisfies Pictures;
