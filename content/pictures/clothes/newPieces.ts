import { sparkle } from '../../art/kit/marks.ts';
import {
  at,
  C,
  circle,
  drawing,
  each,
  glow,
  group,
  lin,
  line,
  mix,
  oval,
  path,
  rad,
  rect,
  ring,
} from '../../art/kit/svg.ts';
import type { Pictures } from '../../types.ts';

/**
 * The box that a new garment rises from: what lies behind the garment, and what stands in front of it. A head with new
 * hair or make-up looks out of a mirror.
 */
const WIDTH = 560;
const HEIGHT = 640;
/** The mouth of the box. */
const MOUTH = 430;
const [LEFT, RIGHT] = [90, 470];

/** A corner of tissue paper: where it stands, how high and how wide, how far it leans. */
type Tissue = [x: number, height: number, width: number, lean: number];
const BEHIND: Tissue[] = [
  [138, 96, 100, -52],
  [422, 100, 100, 54],
  [222, 112, 110, -26],
  [338, 116, 110, 28],
  [176, 132, 112, -34],
  [384, 134, 112, 34],
  [280, 124, 132, 0],
];
const BEFORE: Tissue[] = [
  [150, 52, 112, -34],
  [410, 54, 112, 36],
  [226, 40, 124, -14],
  [336, 42, 124, 16],
  [280, 30, 116, 2],
];

function tissue([x, height, width, lean]: Tissue, i: number, shade: string): string {
  const half = width / 2;
  const tip = `${x + lean} ${MOUTH - height}`;
  const outline = `M${x - half} ${MOUTH + 14}Q${x - half * 0.7 + lean * 0.3} ${MOUTH - height * 0.4} ${tip}Q${x + half * 0.7 + lean * 0.5} ${MOUTH - height * 0.3} ${x + half} ${MOUTH + 14}Z`;
  const fold = `M${tip}Q${x + lean * 0.4 + (i % 2 ? 8 : -8)} ${MOUTH - height * 0.5} ${x + (i % 2 ? 14 : -14)} ${MOUTH + 10}`;
  return path(outline, lin([C.white, shade])) + line(fold, mix(shade, C.blush[400], 0.35), 1.5, { opacity: 0.6 });
}

const light =
  glow(280, 250, 250, C.gold[200], 0.9) +
  circle(
    280,
    246,
    240,
    rad([
      [C.gold[100], 0, 0.95],
      [C.gold[100], 0.55, 0.72],
      [C.gold[100], 1, 0],
    ]),
  ) +
  each(
    [
      [64, 150, 15],
      [500, 118, 19],
      [108, 300, 9],
      [472, 290, 11],
      [420, 40, 10],
      [148, 58, 12],
    ] as const,
    ([x, y, r], i) => sparkle(x, y, r, i % 2 ? C.white : C.gold[300]),
  );

const inside = path(
  `M${LEFT} ${MOUTH}L${LEFT + 34} ${MOUTH - 40}H${RIGHT - 34}L${RIGHT} ${MOUTH}Z`,
  lin([C.blush[700], mix(C.blush[700], C.plum[900], 0.35)]),
);

/** One half of the open bow, and the ends of its ribbon. */
const loop = path('M0 0C-18-44-78-52-86-22C-92 6-40 18 0 0Z', lin([C.gold[200], C.gold[400]]));
const knot =
  group(loop, {}) +
  group(loop, { transform: 'scale(-1 1)' }) +
  line('M-12-8Q-48-26-70-18M12-8Q48-26 70-18', C.gold[500], 2, { opacity: 0.7 }) +
  rect(-17, -15, 34, 30, 12, lin([C.gold[300], C.gold[500]]));

const front =
  oval(280, 622, 200, 12, C.plum[900], { opacity: 0.28 }) +
  path(
    `M${LEFT} ${MOUTH}H${RIGHT}L${RIGHT - 14} 606Q${RIGHT - 16} 620 ${RIGHT - 30} 620H${LEFT + 30}Q${LEFT + 16} 620 ${LEFT + 14} 606Z`,
    lin([C.blush[400], C.blush[600]]),
  ) +
  each([118, 166, 214, 330, 378, 426], x => path(`M${x} ${MOUTH + 8}h16l-2 182h-12Z`, C.white, { opacity: 0.13 })) +
  path('M256 430H304L301 620H259Z', lin([C.gold[200], C.gold[400]])) +
  rect(LEFT - 10, MOUTH - 6, RIGHT - LEFT + 20, 38, 12, lin([C.blush[300], C.blush[500]])) +
  ring(LEFT - 8.5, MOUTH - 4.5, RIGHT - LEFT + 17, 35, 11, C.blush[200], 1.5, { opacity: 0.8 }) +
  rect(254, MOUTH - 6, 52, 38, 0, lin([C.gold[200], C.gold[400]])) +
  at(280, MOUTH + 14, knot);

const paper = (corners: Tissue[], shade: string) => each(corners, (corner, i) => tissue(corner, i, shade));

const mirror =
  path('M264 430H296L304 610H256Z', lin([C.gold[300], C.gold[500]])) +
  circle(280, 240, 208, lin([C.gold[200], C.gold[500]])) +
  circle(280, 240, 194, lin([C.mint[100], C.cream[100]])) +
  path('M132 262C136 176 190 110 272 98C214 134 172 190 160 274Z', C.white, { opacity: 0.5 });

export default {
  'ui/clothes/gift/back.png': () => drawing(WIDTH, HEIGHT, light + inside + paper(BEHIND, C.blush[200])),
  'ui/clothes/gift/mirror.png': () => drawing(WIDTH, HEIGHT, light + mirror),
  'ui/clothes/gift/front.png': () => drawing(WIDTH, HEIGHT, paper(BEFORE, C.blush[100]) + front),
} satisfies Pictures;
