/*
 * Draws a post office as SVG strings: the oak rack with its boards, cornice, brass slot and
 * counter, and the letters, ribbon, stamp and postmark that go with it. Shapes are joined with +,
 * so what comes later in a sum covers what came before. The woodwork shares the OAK tones and
 * grain(). Letters take their colours from WAX and PAPER under one key, and lining() patterns the
 * inside of both kinds of opened envelope. Nothing here keeps state: random numbers start from
 * fixed seeds, so the same arguments give the same picture.
 */
import { GARMENTS } from '../../heroine/closet/index.ts';
import { headPicture } from '../../heroine/headPicture.ts';
import { rose } from '../../kit/flowers.ts';
import { heart } from '../../kit/marks.ts';
import {
  at,
  BRASS,
  blurBox,
  C,
  circle,
  clip,
  group,
  lin,
  line,
  mix,
  oval,
  path,
  random,
  range,
  rect,
  ring,
} from '../../kit/svg.ts';
import { fade } from '../fade.ts';

/** The post office: letters lie in a rack of oak. Whoever opens one sees the lining of its envelope first. */

const OAK = ['#E9BE93', '#CF9A6E', '#A8724E'];
/**
 * Darker than the three OAK tones, so the inside of the rack stays behind the boards and the
 * cornice.
 */
const BACK = ['#7E523F', '#93644C'];

/**
 * One stroke for every 9 px of height, pushed down by up to 6 px: a board 17 high gets two. A
 * stroke starts within the first 70% of the width and runs 150 to 350 px to the right, so it may
 * leave the wood; callers have to clip it. The seed fixes the pattern, and the order of the next()
 * calls is part of it: one more call changes every later stroke.
 */
const grain = (w: number, h: number, seed: number, tone = '#5E3829') => {
  const next = random(seed);
  return range(Math.ceil(h / 9), i => {
    const y = i * 9 + next() * 6;
    const x = next() * w * 0.7;
    return line(
      `M${x.toFixed(0)} ${y.toFixed(1)}q${(60 + next() * 60).toFixed(0)} ${(next() * 5 - 2.5).toFixed(1)} ${(150 + next() * 200).toFixed(0)} 0`,
      tone,
      1.2,
      { opacity: 0.1 + next() * 0.12 },
    );
  });
};

/** The inside of the rack, behind everything. */
export const rack = (w: number, h: number) =>
  rect(0, 0, w, h, 0, lin(BACK)) +
  range(Math.ceil(w / 120), i => line(`M${i * 120} 0V${h}`, '#4E2E22', 2, { opacity: 0.25 })) +
  clip(rect(0, 0, w, h, 0, '#000'), grain(w, h, 4)) +
  fade(0, 0, w, 60, '#3F2338', [0.4, 0]);

/** A board on which letters stand, `w` x 22, with its shadow below. */
export const board = (w: number) =>
  fade(0, 16, w, 18, '#3F2338', [0.42, 0]) +
  rect(0, 0, w, 17, 0, lin([OAK[0]!, OAK[1]!])) +
  rect(0, 0, w, 2.5, 0, C.white, { opacity: 0.5 }) +
  clip(rect(0, 0, w, 17, 0, '#000'), grain(w, 17, 9));

/** The top of the rack, 112 high: oak with a brass lip. */
export const cornice = (w: number) =>
  fade(0, 112, w, 30, '#3F2338', [0.4, 0]) +
  rect(0, 0, w, 112, 0, lin([OAK[0]!, OAK[1]!, OAK[2]!])) +
  clip(rect(0, 0, w, 112, 0, '#000'), grain(w, 112, 2)) +
  rect(0, 92, w, 5, 0, C.white, { opacity: 0.25 }) +
  rect(0, 100, w, 12, 0, BRASS);

/** The slot through which letters fall in, 250 x 70, of brass. */
export const letterSlot = () =>
  rect(0, 4, 250, 66, 14, '#5E3829', { opacity: 0.4, filter: blurBox(3, 0, 0, 250, 74) }) +
  rect(0, 0, 250, 66, 14, lin([C.gold[200], C.gold[400], C.gold[500]])) +
  ring(4, 4, 242, 58, 11, C.white, 1.6, { opacity: 0.6 }) +
  rect(26, 22, 198, 22, 8, lin(['#3F2338', '#6B4A5F'])) +
  path('M60 44V10Q60 4 66 3L176-4Q182-4 183 2L188 44Z', lin([C.white, C.cream[200]])) +
  path('M62 12L122 36L185 4', 'none', { stroke: C.blush[300], 'stroke-width': 3 }) +
  rect(26, 36, 198, 10, 4, lin([C.gold[300], C.gold[500]])) +
  [13, 237].map(x => circle(x, 33, 4, C.gold[700]) + line(`M${x - 2} 31L${x + 2} 35`, C.gold[200], 1.4)).join('');

/** The counter, on which the buttons lie. */
export const counter = (w: number, h: number) =>
  fade(0, -14, w, 16, '#3F2338', [0, 0.34]) +
  rect(0, 0, w, h, 0, lin([mix(OAK[0]!, C.white, 0.25), OAK[0]!, OAK[1]!])) +
  clip(rect(0, 0, w, h, 0, '#000'), grain(w, h, 7)) +
  rect(0, 0, w, 4, 0, C.white, { opacity: 0.6 });

// ---- letters --------------------------------------------------------------------------------------------------------

export const WAX = {
  rose: [C.blush[400], C.blush[700]],
  plum: ['#A283B8', '#5E3F78'],
  mint: [C.mint[400], C.mint[700]],
} as const;
/** Sealing wax, r about 28. */
function seal(x: number, y: number, [light, deep]: readonly [string, string], r = 28): string {
  // Nine curves of 40 degrees make the uneven rim. Their ends lie on the circle r, and the last
  // comes back to the start at (r, 0), so Z closes without a step. Only the control points vary,
  // from 1.04 r to 1.175 r, and a curve goes just half the way to its control point: with r 28 the
  // first bulge peaks near 27.7, the second near 29.6.
  const edge = `M${r} 0${range(9, i => {
    const a = ((i + 1) / 9) * Math.PI * 2;
    const b = ((i + 0.5) / 9) * Math.PI * 2;
    const bulge = r * (1.04 + ((i * 7) % 4) * 0.045);
    return `Q${(Math.cos(b) * bulge).toFixed(1)} ${(Math.sin(b) * bulge).toFixed(1)} ${(Math.cos(a) * r).toFixed(1)} ${(Math.sin(a) * r).toFixed(1)}`;
  })}Z`;
  // Drawn round its own origin and then moved, so the rim can be used twice, as shadow and as wax.
  // The inner disc has the gradient the other way round, which makes it look pressed in.
  return at(
    x,
    y,
    path(edge, C.plum[900], { opacity: 0.28, transform: 'translate(0 3)' }) +
      path(edge, lin([light, deep])) +
      circle(0, 0, r * 0.72, lin([deep, light])) +
      circle(0, 0, r * 0.72, 'none', { stroke: mix(deep, C.plum[900], 0.2), 'stroke-width': 1.4 }) +
      heart(0, 0, r * 0.052, mix(light, C.white, 0.35)) +
      path(`M${-r * 0.8} ${-r * 0.3}Q${-r * 0.6} ${-r * 0.8} ${-r * 0.05} ${-r * 0.88}`, 'none', {
        stroke: C.white,
        'stroke-width': 3,
        'stroke-linecap': 'round',
        opacity: 0.55,
      }),
  );
}

/** Small roses on cloth-like paper. */
export function lining(
  w: number,
  h: number,
  ground: string,
  bloom: readonly [string, string] = ['#FFE1DF', '#E88A9C'],
): string {
  // Flowers sit on the corners of a grid and hang over the edges of the ground, so both envelopes
  // clip the result.
  const step = 44;
  return (
    rect(0, 0, w, h, 0, ground) +
    range(Math.ceil(h / step) + 1, r =>
      range(Math.ceil(w / step) + 1, i => {
        // Odd rows move half a step to the right, and rows lie closer than columns: i 2 in row 1
        // stands at x 110, y 37.84.
        const [x, y] = [i * step + (r % 2 ? step / 2 : 0), r * step * 0.86];
        // Spreads the angles without random numbers, so the pattern is the same at any size: i 2
        // in row 1 turns by 203 degrees. Only the leaves turn; the rose lies outside that group.
        const turn = ((i * 53 + r * 97) % 360).toFixed(0);
        return at(
          x,
          y,
          group(
            oval(11, 3, 7, 3.4, '#8FCFAF') + oval(-10, 5, 6.4, 3, '#74BE9C') + line('M-16-12q5 3 6 9', '#8FCFAF', 1.4),
            {
              transform: `rotate(${turn})`,
            },
          ) + rose(0, 0, (i + r) % 3 ? 7.4 : 9.4, [...bloom]),
        );
      }),
    )
  );
}

/** The paper of envelopes, light and deep, by their wax. */
const PAPER = {
  rose: ['#FFF6F2', '#FADCD5'],
  plum: ['#F8F3FC', '#E2D5F0'],
  mint: ['#F3FAF6', '#D2EADF'],
} as const;

/** A letter in the rack, 656 x 104; its flap is at the left. */
export function envelope(state: 'sealed' | 'read', wax: keyof typeof WAX = 'rose', { w = 656, h = 104 } = {}): string {
  // Wax matters only for a sealed letter. A read one has the same duller paper and pink lining
  // whatever is passed.
  const sealed = state === 'sealed';
  // The flap is measured in halves of the height, so it keeps its shape when w changes. At h 104
  // its tip lies near x 100 and the seal at 94.6, across the tip.
  const m = h / 2;
  // The flap comes after the folds at the right, and the seal last, since it must lie over the
  // flap's edge. In a read letter the brown shade over the lining fades out halfway across.
  return (
    rect(4, 8, w - 8, h - 2, 12, '#3F2338', { opacity: 0.34, filter: blurBox(5, 0, 0, w, h + 12) }) +
    rect(0, 0, w, h, 10, lin(sealed ? [...PAPER[wax]] : ['#F3E6DB', '#E6D5C7'])) +
    line(`M${w - 4} 4L${w - 92} ${m}L${w - 4} ${h - 4}`, '#B98F7A', 1.6, { opacity: 0.35 }) +
    (sealed
      ? path(`M4 3L${m * 1.86} ${m - 7}Q${m * 2} ${m} ${m * 1.86} ${m + 7}L4 ${h - 3}Z`, '#7A3B4E', {
          opacity: 0.34,
          filter: blurBox(3, 0, 0, h + 20, h),
          transform: 'translate(5 3)',
        }) +
        path(
          `M2 6Q2 1 8 2L${m * 1.86} ${m - 7}Q${m * 2} ${m} ${m * 1.86} ${m + 7}L8 ${h - 2}Q2 ${h - 1} 2 ${h - 6}Z`,
          lin([C.white, mix(PAPER[wax][0], PAPER[wax][1], 0.7)]),
        ) +
        line(`M6 3L${m * 1.86} ${m - 7}Q${m * 2} ${m} ${m * 1.86} ${m + 7}L6 ${h - 3}`, C.white, 2) +
        seal(m * 1.82, m, WAX[wax])
      : clip(
          path(`M0 10Q0 0 10 0L${m * 1.7} ${m}L10 ${h}Q0 ${h} 0 ${h - 10}Z`, '#000'),
          lining(m * 2, h, '#F9D9D6') +
            rect(
              0,
              0,
              m * 2,
              h,
              0,
              lin(
                [
                  ['#7A5644', 0, 0.3],
                  ['#7A5644', 0.5, 0],
                ],
                'h',
              ),
            ),
        ) + line(`M8 2L${m * 1.7} ${m}L8 ${h - 2}`, C.white, 2.4))
  );
}
/** A ribbon round a letter with gifts, 70 x 104. */
export const giftRibbon = (h = 104) =>
  rect(26, 0, 20, h, 0, lin([C.blush[400], C.blush[500], C.blush[400]], 'h')) +
  rect(29, 0, 2, h, 0, C.white, { opacity: 0.4 }) +
  at(
    36,
    h / 2,
    path('M-3 3L-20 34L-10 31L-5 40L3 6ZM3 3L20 34L10 31L5 40L-3 6Z', C.blush[600]) +
      path('M0 0C-16-22-38-18-34 2Q-32 18 0 5ZM0 0C16-22 38-18 34 2Q32 18 0 5Z', lin([C.blush[300], C.blush[500]])) +
      path('M-5 0Q-18-10-27-5M5 0Q18-10 27-5', 'none', { stroke: C.white, 'stroke-width': 2, opacity: 0.6 }) +
      circle(0, 2, 7, lin([C.blush[400], C.blush[600]])),
  );

/** An open envelope with its lining, and the sheet that stands in it. */
export function openEnvelope(w: number, h: number, flap = 104): string {
  const m = w / 2;
  // One outline serves as shadow, ground, clip and white border, so these cannot drift apart. The
  // flap rises from y `flap` at both sides to about 1.5 in the middle; 0.46 and 1.54 mirror each
  // other.
  const back = `M0 ${flap}Q${m * 0.46} ${flap * 0.6} ${m - 30} 9Q${m} -6 ${m + 30} 9Q${m * 1.54} ${flap * 0.6} ${w} ${flap}V${h - 14}Q${w} ${h} ${w - 14} ${h}H14Q0 ${h} 0 ${h - 14}Z`;
  // The lining is moved up by 6, so the plain fill below it shows in the last 6 px. The sheet is h
  // - flap - 30 high: h must be more than flap + 30, which is 134 by default.
  return (
    path(back, '#3F2338', { opacity: 0.4, filter: blurBox(10, 0, 0, w, h + 16), transform: 'translate(0 10)' }) +
    path(back, '#F6CFCB') +
    clip(path(back, '#000'), at(0, -6, lining(w, h, '#F8D3D3'))) +
    path(back, 'none', { stroke: '#FFFDF8', 'stroke-width': 7, 'stroke-linejoin': 'round' }) +
    rect(26, flap - 8, w - 52, h - flap - 30, 8, '#7A3B4E', { opacity: 0.3, filter: blurBox(5, 0, 0, w, h) }) +
    rect(26, flap - 14, w - 52, h - flap - 30, 8, lin(['#FFFEFB', '#FFF9F0']))
  );
}

/** The front of the envelope, on which the gifts lie: 40 higher at its sides than it is said to be. */
export function envelopePocket(w: number, h = 184): string {
  const m = w / 2;
  // The nominal top is y 40 and the sides begin at 0, so with h 184 the drawing is 224 high.
  const [y, end] = [40, h + 40];
  const front = `M0 ${y - 40}L${m - 30} ${y + 42}Q${m} ${y + 56} ${m + 30} ${y + 42}L${w} ${y - 40}V${end - 14}Q${w} ${end} ${w - 14} ${end}H14Q0 ${end} 0 ${end - 14}Z`;
  return (
    path(front, '#7A3B4E', {
      opacity: 0.28,
      filter: blurBox(6, 0, y - 60, w, h + 60),
      transform: 'translate(0 -6)',
    }) +
    path(front, lin(['#FBE0DA', '#F2BFBB'])) +
    line(`M2 ${y - 39}L${m - 30} ${y + 42}Q${m} ${y + 56} ${m + 30} ${y + 42}L${w - 2} ${y - 39}`, C.white, 3)
  );
}

/** A stamp with somebody's face, 92 x 110; its edge is perforated. */
export function stamp(suit: number): string {
  const [w, h, r] = [92, 110, 3.4];
  // A side is n times a straight piece of 2.2 and a half circle 6.8 wide. As the outline runs
  // clockwise, sweep flag 0 turns the half circles inwards, as holes.
  const side = (n: number, dx: number, dy: number) =>
    range(n, () => `l${dx * 2.2} ${dy * 2.2}a${r} ${r} 0 0 0 ${dx * r * 2} ${dy * r * 2}`);
  // Must equal the length that side() draws per hole, here 9. Rounding gives 10 holes across and
  // 12 down, an edge of 90 x 108. Opposite sides use the same count, so the outline meets its
  // start.
  const step = 2.2 + 2 * r;
  const edge = `M0 0${side(Math.round(w / step), 1, 0)}${side(Math.round(h / step), 0, 1)}${side(Math.round(w / step), -1, 0)}${side(Math.round(h / step), 0, -1)}Z`;
  const face = headPicture(GARMENTS.filter(garment => garment.suit === suit).map(({ id }) => id)).svg;
  return (
    path(edge, '#7A5644', { opacity: 0.35, transform: 'translate(0 2.4)' }) +
    path(edge, C.white) +
    clip(rect(9, 9, w - 18, h - 18, 2, '#000'), at(4, 14, face, 0.44)) +
    ring(9, 9, w - 18, h - 18, 2, C.blush[500], 1.4)
  );
}
/** Where the letter was sent from: rings and waves, 170 x 90. */
export const postmark = () =>
  group(
    circle(44, 44, 40, 'none', { stroke: C.plum[700], 'stroke-width': 2.6 }) +
      circle(44, 44, 27, 'none', { stroke: C.plum[700], 'stroke-width': 1.6 }) +
      range(4, i => line(`M84 ${20 + i * 15}q10-9 20 0t20 0t20 0t20 0`, C.plum[700], 2.6)),
    { opacity: 0.5, transform: 'rotate(-7 80 45)' },
  );
