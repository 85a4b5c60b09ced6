/*
 * Draws the path of the story: a park for each season, the ribbons that lead from stop to stop,
 * the stops in their states and the sights beside them. Seasons, stops and sights are spread from
 * lists, and each picture is drawn when called.
 */
import { at, drawing } from '../../art/kit/svg.ts';
import { bud, chapterSign, doneFlag, park, ribbon, SIGHTS, stop } from '../../art/places/story/storyPath.ts';
import type { Pictures } from '../../types.ts';

/**
 * The left and the right stop. They add up to 720, the width of the canvas, so they mirror each
 * other around 360.
 */
const XS = [196, 524];
/**
 * Height of one row of ribbon, for the canvas and the ribbon alike.
 */
const ROW = 176;
/** Beneath an open card. */
const DOWN = 350;
/**
 * Ribbons take their two x positions from XS so that their ends meet: ribbon_lr runs from 196 to
 * 524, where ribbon_rl starts its way back. Three kinds in three states make nine stops, as in
 * dress_now.png.
 */
export default {
  ...Object.fromEntries(
    (['spring', 'summer', 'sea', 'snow'] as const).map(season => [
      `ui/places/story/${season}.jpg`,
      () => drawing(720, 1760, park(720, 1760, season)),
    ]),
  ),
  'ui/places/story/ribbon_down.png': () => drawing(80, DOWN, ribbon(40, 40, DOWN)),
  'ui/places/story/ribbon_down_ahead.png': () => drawing(80, DOWN, ribbon(40, 40, DOWN, true)),
  'ui/places/story/ribbon_lr.png': () => drawing(720, ROW, ribbon(XS[0]!, XS[1]!, ROW)),
  'ui/places/story/ribbon_rl.png': () => drawing(720, ROW, ribbon(XS[1]!, XS[0]!, ROW)),
  'ui/places/story/ribbon_in.png': () => drawing(720, ROW, ribbon(360, XS[0]!, ROW)),
  'ui/places/story/ribbon_ahead.png': () => drawing(720, ROW, ribbon(XS[0]!, XS[1]!, ROW, true)),
  'ui/places/story/bud.png': () => drawing(96, 96, bud(), { scale: 2 }),
  'ui/places/story/ribbon_next.png': () => drawing(720, 400, ribbon(XS[0]!, 360, 400, true)),
  ...Object.fromEntries(
    (['talk', 'dress', 'shop'] as const).flatMap(kind =>
      (['done', 'now', 'closed'] as const).map(state => [
        `ui/places/story/${kind}_${state}.png`,
        () => drawing(128, 128, stop(kind, state), { scale: 2 }),
      ]),
    ),
  ),
  'ui/places/story/flag.png': () => drawing(36, 36, doneFlag(), { scale: 2 }),
  ...Object.fromEntries(
    Object.entries(SIGHTS).map(([name, draw]) => [
      `ui/places/story/${name}.png`,
      () => drawing(260, 210, at(10, 6, draw()), { scale: 1.5 }),
    ]),
  ),
  'ui/places/story/sign.png': () => drawing(460, 120, chapterSign(), { scale: 2 }),
} satisfies Pictures;
