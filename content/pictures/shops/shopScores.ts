/*
 * Draws the pictures for the shops' scores: the fair lane with its stalls, the stage with its
 * verdicts, and for each shop an awning, an evening background and a badge per stage. KEYS leads
 * this last part: its ids find the shop through SITES, and the shop's name finds the colours in
 * SHOPS. All of it is drawn on call.
 */
import { size } from '#engine/skin/tokens';
import { at, C, circle, clip, drawing, lin, mix, rect, ring } from '../../art/kit/svg.ts';
import { cabinAwning, lane, shopsSign, stall, stallAwning, stallGlow } from '../../art/places/days/fairLane.ts';
import { dais, drum, drumShade, evening, goal, halo, rainCloud, verdict } from '../../art/places/shops/register.ts';
import { grown, SHOPS } from '../../art/scenes/houses.ts';
import { DAY } from '../../art/scenes/light.ts';
import { SITES, STAGES, siteBox } from '../../art/scenes/plan.ts';
import { shop } from '../../art/scenes/shops.ts';
import type { Pictures } from '../../types.ts';

/** The shops as the public's lists call them. */
const KEYS: Record<number, string> = { 1: 'fzd', 2: 'tpd', 3: 'qb', 4: 'cwd', 5: 'zbd', 6: 'hy', 7: 'mtl' };
/**
 * Size of the full backgrounds, the lane and the evening light.
 */
const [WIDE, HIGH] = [960, 1560];
/**
 * The circles, the ground and the ring of the badge are written in numbers that fit 160. Another
 * size here would leave them off centre.
 */
const DISC = 160;
/** So far the awning goes on behind a notch. */
const BEYOND = size.stage.beyond;

/** A shop of that stage in a round window. */
function badge(id: number, stage: number) {
  const name = SITES[id]!.shop;
  // Without margins, so that only the house itself counts for the scale.
  const { height } = siteBox(id, stage, { side: 0, below: 0 });
  // The larger of height and width (254) is brought to 126. A house 300 high gets 0.42 and is
  // about 107 wide; one 200 high is held by its width and gets about 0.5.
  const scale = 126 / Math.max(height, 254);
  // Half the width, 127, is scaled before it is taken from the middle, so the house stays centred
  // at any scale. Its foot is at 142, just inside the ground that begins at 140. The empty name
  // must follow the spread to replace the one from grown.
  const house = at(
    DISC / 2 - 127 * scale,
    142,
    shop(0, 0, name, DAY, { w: 254, house: { ...grown(name, stage), name: '' } }),
    scale,
  );
  // Painted from back to front: the gold disc of radius 78, the view cut to radius 73, and last
  // the white ring, which covers the cut edge.
  return drawing(
    DISC,
    DISC,
    circle(80, 80, 78, C.gold[300]) +
      clip(
        circle(80, 80, 73, '#000'),
        rect(0, 0, DISC, DISC, 0, lin(['#FFF3E0', mix(SHOPS[name].accent, C.white, 0.6)])) +
          rect(0, 140, DISC, 20, 0, '#F7E0D4') +
          house,
      ) +
      ring(7, 7, 146, 146, 73, C.white, 3),
    { scale: 1.5 },
  );
}

/** Evening light, with a little of the shop's own colour. */
const light = (id: number) =>
  drawing(
    WIDE,
    HIGH,
    evening(WIDE, HIGH, WIDE / 2, 820) + rect(0, 0, WIDE, HIGH, 0, SHOPS[SITES[id]!.shop].accent, { opacity: 0.12 }),
  );

/**
 * Shop 3 gets awning_3.png, businessScoreBg_3.jpg and pf_qb_1.png up to the last stage; stage 0
 * has no badge. An id in KEYS that SITES lacks would throw when its picture is drawn.
 */
export default {
  'ui/businessScore/goal.png': () => drawing(150, 74, goal(), { scale: 2 }),
  'ui/businessScore/dais.png': () => drawing(720, 160, dais(360, 40, 230)),
  'ui/businessScore/drum.png': () => drawing(80, 120, drum(), { scale: 2 }),
  'ui/businessScore/drum_shade.png': () => drawing(80, 120, drumShade(), { scale: 2 }),
  'ui/businessScore/score_passed.png': () => drawing(460, 130, verdict(true)),
  'ui/businessScore/score_failed.png': () => drawing(460, 130, verdict(false)),
  'ui/businessScore/img_yuan01.png': () => drawing(560, 560, halo(C.gold[300])),
  'ui/businessScore/img_yuan02.png': () => drawing(560, 560, halo(C.lilac[300])),
  'ui/businessScore/img_sb.png': () => drawing(160, 140, rainCloud(), { scale: 2 }),
  'ui/businessScore/lane.jpg': () => drawing(WIDE, HIGH, lane(WIDE, HIGH, 700)),
  'ui/businessScore/awning.png': () => drawing(WIDE, 180 + BEYOND, cabinAwning(WIDE, 146 + BEYOND)),
  'ui/businessScore/sign.png': () => drawing(268, 84, shopsSign(), { scale: 2 }),
  'ui/businessScore/stall.png': () => drawing(688, 212, stall(true), { scale: 1.5 }),
  'ui/businessScore/stall_closed.png': () => drawing(688, 212, stall(false), { scale: 1.5 }),
  'ui/businessScore/stall_lit.png': () => drawing(688, 212, stallGlow()),
  'ui/commom/bussiness_des_bg.jpg': () => drawing(WIDE, 80, rect(0, 0, WIDE, 80, 0, lin([C.blush[600], C.blush[700]])) + rect(0, 0, WIDE, 3, 0, C.gold[300])), // biome-ignore format: a strip
  ...Object.fromEntries(
    Object.entries(KEYS).flatMap(([id, key]) => [
      [
        `ui/businessScore/awning_${id}.png`,
        () => drawing(688, 64, stallAwning(SHOPS[SITES[Number(id)]!.shop].accent), { scale: 1.5 }),
      ],
      [`icon/businessScore/businessScoreBg_${id}.jpg`, () => light(Number(id))],
      ...Array.from({ length: STAGES }, (_, i) => [
        `icon/businessScore/pf_${key}_${i + 1}.png`,
        () => badge(Number(id), i + 1),
      ]),
    ]),
  ),
} satisfies Pictures;
