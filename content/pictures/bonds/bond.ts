/*
 * Maps the picture paths of the bond screens to functions that draw them. One helper builds the
 * same set for every friend in FRIENDS, and the pictures that belong to no single friend are
 * listed beside those sets. Paths are settled when the module loads, but nothing is drawn until a
 * function is called.
 */
import { headPicture } from '../../art/cast/figure.ts';
import { emblem } from '../../art/kit/emblems.ts';
import { heart } from '../../art/kit/marks.ts';
import { at, C, circle, drawing, lin, text } from '../../art/kit/svg.ts';
import {
  ARCH_H,
  ARCH_W,
  archPortrait,
  curtainHem,
  FRIENDS,
  type FriendName,
} from '../../art/places/bonds/bondPortraits.ts';
import {
  chocolateBox,
  HOURS,
  hollow,
  locket,
  locketFill,
  locketGlass,
  locketShape,
  locketShine,
  paperCup,
  terrace,
} from '../../art/places/bonds/bondTerrace.ts';
import { speakerRibbon } from '../../art/places/story/speakerRibbon.ts';
import type { Drawing, Pictures } from '../../types.ts';

const A = 'ui/places/bond/';
/** All parts of the locket lie in one frame. */
const inLocket = (body: string) => drawing(140, 150, at(10, 14, body), { scale: 2 });

/**
 * A new name in FRIENDS brings seven pictures with it. Hour and tone are looked up there, while
 * the heads are drawn by the cast's figures under the same name, so both must know it.
 */
const picturesOf = (name: FriendName): Record<string, () => Drawing> => ({
  [`${A}bond_${name}.jpg`]: () => drawing(960, 1560, terrace(FRIENDS[name].hour)),
  [`${A}pic_name_${name}.png`]: () =>
    drawing(206, 84, at(8, 6, speakerRibbon(FRIENDS[name].tone)), { scale9: [33, 38, 49, 44] }),
  [`${A}bg_wb_${name}.png`]: () => drawing(80, 415, curtainHem(name, 80, 415)),
  // In lists, and in the slots of rewards.
  ...Object.fromEntries(
    ['manIcon', 'item'].map(folder => [
      `icon/${folder}/${name}.png`,
      () => drawing(128, 128, at(64, 64, headPicture(name, { mood: 'happy' }), 0.74), { scale: 2 }),
    ]),
  ),
  // Frame and scale match the `_wjs` picture below, which differs only in the flag, so one can
  // replace the other without a shift.
  [`icon/manIcon/npc_${name}.png`]: () => drawing(ARCH_W, ARCH_H, archPortrait(name, true), { scale: 1.5 }),
  [`icon/manIcon/npc_${name}_wjs.png`]: () => drawing(ARCH_W, ARCH_H, archPortrait(name, false), { scale: 1.5 }),
});

/**
 * With half its stroke the disc reaches 14 + 0.75 = 14.75 from the centre at 15, 15, and so just
 * fits a 30 x 30 frame. The sign comes last because SVG paints later shapes on top.
 */
const mark = (sign: string) => circle(15, 15, 14, C.white, { stroke: C.gold[300], 'stroke-width': 1.5 }) + sign;

/** How close they are. */
const STAGES = ['初识', '相熟', '相知'];

/**
 * Merging loses nothing, as each friend's paths contain the name. Stages count from 1 after a
 * fixed 0: index 0 gives icon_qmd_01.png, and a tenth would give 010.
 */
export default {
  ...Object.assign({}, ...(Object.keys(FRIENDS) as FriendName[]).map(picturesOf)),
  ...Object.fromEntries(
    STAGES.map((word, i) => [
      `${A}icon_qmd_0${i + 1}.png`,
      () => drawing(60, 36, text(0, 18, word, 'strong', C.plum[900]), { scale: 2 }),
    ]),
  ),
  /** Behind nobody. */
  [`${A}bg_jb01.jpg`]: () => drawing(960, 1560, terrace(HOURS.dusk)),
  [`${A}locket.png`]: () => inLocket(locket(0.62)),
  [`${A}locket_glass.png`]: () => inLocket(locketGlass()),
  // Not in the shared frame: 120 x 130 without the shift of 10, 14, so its corner differs from
  // that of the other parts.
  [`${A}locket_fill.png`]: () => drawing(120, 130, locketFill(), { scale: 2 }),
  [`${A}locket_shape.png`]: () => inLocket(locketShape()),
  [`${A}locket_shine.png`]: () => inLocket(locketShine()),
  [`${A}box.png`]: () => drawing(720, 440, chocolateBox(720, 440), { scale9: [80, 60, 60, 60] }),
  [`${A}hollow.png`]: () => drawing(150, 150, hollow(150), { scale9: [40, 40, 40, 40] }),
  [`${A}heart.png`]: () => drawing(44, 44, heart(22, 23, 2, lin([C.blush[400], C.blush[600]])), { scale: 2 }),
  /** On a gift that he loves, that somebody else does, and that nobody does. */
  [`${A}loved.png`]: () => drawing(30, 30, mark(heart(15, 16, 1, C.blush[500])), { scale: 2 }),
  [`${A}other.png`]: () => drawing(30, 30, mark(heart(15, 16, 1, C.plum[300])), { scale: 2 }),
  [`${A}plain.png`]: () => drawing(30, 30, mark(circle(15, 15, 5, C.gold[400])), { scale: 2 }),
  /** Runs round the touch button while he rests. */
  [`${A}ring.png`]: () => drawing(96, 96, circle(48, 48, 43, 'none', { stroke: C.blush[400], 'stroke-width': 8 })),
  [`${A}cup.png`]: () => drawing(132, 132, paperCup(66), { scale: 1.5 }),
  [`${A}cup_on.png`]: () => drawing(132, 132, paperCup(66, true), { scale: 1.5 }),
  'icon/item/bond_story.png': () => drawing(128, 128, emblem(64, 64, 'story', 112), { scale: 2 }),
  'icon/item/bond_talk.png': () => drawing(128, 128, emblem(64, 64, 'friend', 112), { scale: 2 }),
} satisfies Pictures;
