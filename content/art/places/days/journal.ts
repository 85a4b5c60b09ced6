/*
 * Draws the parts of a journal and its trimmings as strings of SVG markup, each in its own small
 * coordinate space. Pieces are joined with plus signs, and what comes later in a string is painted
 * over what came before, so the order of the terms is the order of depth. The red palette at the
 * top is shared by the covers, the page edges, the stamp and the bookmark. The pictures sit in a
 * table of functions that the photo looks up by key. Nothing is kept between calls, so the parts
 * can be asked for in whatever order suits.
 */
import { daisy, rose } from '../../kit/flowers.ts';
import { heart, sparkle } from '../../kit/marks.ts';
import { at, blurBox, C, circle, clip, glow, group, lin, line, mix, oval, path, range, rect } from '../../kit/svg.ts';
import { tree } from '../../scenes/green.ts';
import { DAY } from '../../scenes/light.ts';
import { room } from '../../scenes/room.ts';
import { shop } from '../../scenes/shops.ts';
import { cloud, sky, skyline } from '../../scenes/sky.ts';
import { fade } from '../fade.ts';
import { backdrop, curtain, pelmet } from '../story/theatre.ts';

/** Her journal: a ring binder in cherry red cloth with dots. Every goal is a page, and a page that is done is torn out. */
const CHERRY = ['#EE7188', '#D8465F', '#A92C49', '#6E1A36'] as const;

/** The covers, w x h, with the spine at the left. */
export function binder(w: number, h: number): string {
  // The same rounded outline as the cloth, used as the clip for the dots and spine and again for
  // the corners, whose square tips and outermost dots would otherwise stick out past the rounding.
  const cover = rect(0, 0, w, h, 34, '#000');
  return (
    rect(0, 14, w, h, 36, '#2A0F26', { opacity: 0.45, filter: blurBox(14, 0, 0, w, h + 30) }) +
    rect(0, 8, w, h, 34, CHERRY[3]) +
    rect(0, 0, w, h, 34, lin([CHERRY[0], [CHERRY[1], 0.3], CHERRY[2]], 'd')) +
    clip(
      cover,
      range(Math.ceil(h / 26) + 1, row =>
        range(Math.ceil(w / 52) + 1, i => {
          // Odd rows are shifted by 26, half the spacing: even rows give -3, 49, 101 and odd ones
          // 23, 75, 127. Only 49 falls within 9 of the fold, so just the second dot of the even
          // rows is dropped. Dots further left are covered by the spine, which is painted after
          // them and reaches to 46.
          const x = i * 52 + (row % 2 ? 23 : -3);
          // none in the fold beside the spine
          return Math.abs(x - 49) < 9 ? '' : circle(x, row * 26, 5.4, '#FFF3EA', { opacity: 0.82 });
        }),
      ) +
        rect(0, 0, 46, h, 0, lin([CHERRY[2], [CHERRY[0], 0.45], CHERRY[2]], 'h')) +
        fade(46, 0, 14, h, CHERRY[3], [0.5, 0], 'h') +
        fade(0, 0, w, 30, C.white, [0.28, 0]),
    ) +
    rect(8, 8, w - 16, h - 16, 27, 'none', {
      stroke: '#FFE1D6',
      'stroke-width': 2.2,
      'stroke-dasharray': '11 7',
      'stroke-opacity': 0.75,
    }) +
    // gilded corners
    [0, 1]
      .map(k =>
        at(
          w,
          k * h,
          path('M0 0H-58Q-34 34 0 58Z', lin([C.gold[200], C.gold[500]], 'd')) + circle(-17, 17, 3.6, C.gold[700]),
          [1, k ? -1 : 1],
        ),
      )
      .map(corner => clip(cover, corner))
      .join('')
  );
}

/** Squared with dots, and a few more pages beneath; holes at the left. */
export function page(w: number, h: number): string {
  // The sheets beneath come first, then the top sheet, its dots and the margin line at 38. The
  // dots start at 48, right of that line. For 600 x 800 there are 22 columns and 32 rows, the last
  // dot at 552, 770.
  return (
    range(3, i => {
      // Offsets run 15, 10, 5, so the deepest and darkest sheet is painted first and the nearer
      // ones cover it. The stack reaches 15 past w and h at the right and the bottom. The second
      // rectangle is 1.5 shorter and leaves a thin dark edge below each sheet.
      const d = (3 - i) * 5;
      return (
        rect(d, d, w, h, 14, mix('#F3E3CF', CHERRY[3], 0.08 * (3 - i))) +
        rect(d, d, w, h - 1.5, 14, mix('#FFF9F0', '#E4CDB6', 0.16 * (3 - i)))
      );
    }) +
    rect(0, 0, w, h, 14, lin(['#FFFEFB', ['#FFFAF2', 0.6], '#FBF0E2'])) +
    range(Math.floor(h / 24) - 1, row =>
      range(Math.floor((w - 60) / 24), i => circle(48 + i * 24, 26 + row * 24, 1.3, '#D9BFAE', { opacity: 0.55 })),
    ) +
    line(`M38 0V${h}`, '#F2B6BE', 1.6, { opacity: 0.8 })
  );
}
/** A pair of rings that holds the pages: 84 x 40. */
export const rings = () =>
  range(2, i => {
    // The two rings sit at 10 and 28. A quadratic curve rises only halfway to its control point,
    // so a wire peaks about 9 above y, not 18. Hole and shadow come before the gold, the highlight
    // last.
    const y = 10 + i * 18;
    return (
      circle(68, y, 6, '#C9A995') +
      circle(68, y + 1, 4.4, CHERRY[3], { opacity: 0.7 }) +
      line(`M10 ${y + 3}Q36 ${y - 15} 68 ${y}`, '#3F2338', 8, { opacity: 0.22 }) +
      line(`M10 ${y}Q36 ${y - 18} 68 ${y - 1}`, C.gold[500], 7.4) +
      line(`M12 ${y - 2}Q36 ${y - 18} 66 ${y - 3}`, '#FFF0C8', 2.6)
    );
  });

/** Where a goal leads, photographed: 252 x 232. */
const SIGHT = {
  // Entries are functions, so only the scene that is asked for gets built. At 0.56 the shop is
  // about 142 wide, and starting at 54 it stands almost in the middle of 252. The pavement comes
  // last and hides the feet of shop and trees.
  shop: () =>
    sky(252, 232, DAY, [200, 50]) +
    cloud(60, 60, 0.4, DAY) +
    skyline(252, 204, DAY, { seed: 5, tall: 110, tone: '#D9C9E4' }) +
    at(
      54,
      206,
      tree(-20, 4, DAY, { h: 250, kind: 'blossom', seed: 3 }) +
        tree(312, 4, DAY, { h: 230, kind: 'green', seed: 5 }) +
        shop(0, 0, 'boutique', DAY, { w: 254 }),
      0.56,
    ) +
    rect(0, 205, 252, 30, 0, lin(['#F6DDD6', '#EBC6C4'])),
  // 720 at 0.35 is exactly 252, the width of the picture. The right curtain is the left one
  // mirrored about x = 720, and the clip in photo cuts off whatever hangs below 232.
  stage: () =>
    at(0, -30, backdrop(720, 1280) + curtain(236, 1180) + at(720, 0, curtain(236, 1180), [-1, 1]) + pelmet(720), 0.35),
  // Shifted up by 180, which at 0.35 hides about the top 514 units of the room, so the picture
  // shows its middle part.
  home: () => at(0, -180, room(DAY), 0.35),
};
/**
 * Taken from the keys of the table, so a new scene there is at once a valid argument for photo,
 * which looks it up without a check.
 */
export type Sight = keyof typeof SIGHT;
/** An instant picture with a white edge, 284 x 316, and the clip that holds it. */
export const photo = (sight: Sight) =>
  rect(6, 12, 284, 312, 6, '#5C2A44', { opacity: 0.3, filter: blurBox(6, 0, 0, 296, 330) }) +
  rect(0, 0, 284, 312, 6, lin(['#FFFFFF', '#FBF3EC'])) +
  at(
    16,
    16,
    clip(rect(0, 0, 252, 232, 3, '#000'), SIGHT[sight]() + path('M0 0H150L40 232H0Z', C.white, { opacity: 0.12 })),
  ) +
  rect(16, 16, 252, 232, 3, 'none', { stroke: '#5C2A44', 'stroke-width': 1.2, 'stroke-opacity': 0.18 }) +
  range(5, i => heart(106 + i * 18, 280, 0.7, i === 2 ? CHERRY[1] : '#F2B6BE'));
/**
 * The wire is drawn twice from the same path, first dark and moved by 3 and 4 as its shadow, so
 * both copies have to change together. The pale line follows just the outer left side and the top
 * bend.
 */
export const paperClip = () =>
  line('M14 70V20A9 9 0 0 1 32 20V62A6 6 0 0 1 20 62V26', '#5C2A44', 5, {
    opacity: 0.22,
    transform: 'translate(3 4)',
  }) +
  line('M14 70V20A9 9 0 0 1 32 20V62A6 6 0 0 1 20 62V26', C.gold[500], 5) +
  line('M13 66V20A9 9 0 0 1 23 11', '#FFF0C8', 1.8);

/** Paper tape for the number of the goal, its ends torn. */
export function tape(w: number, h: number, [light, deep]: readonly [string, string]): string {
  // Walks down one end in sixths of the height, stepping 5 inwards at every other point. With w
  // 200 and h 60 the right end runs 195 10, 200 20, 195 30, 200 40, 195 50.
  const teeth = (x: number, side: number) => range(5, i => `L${x + (i % 2 ? 0 : side * 5)} ${((i + 1) * h) / 6}`);
  // The left end is written out separately because the outline comes back from the bottom there:
  // its points must run from the fifth sixth up to the first, or the edges would cross.
  const d = `M0 0H${w}${teeth(w, -1)}L${w} ${h}H0${[5, 4, 3, 2, 1].map(i => `L${i % 2 ? 5 : 0} ${(i * h) / 6}`).join('')}Z`;
  return (
    path(d, '#5C2A44', { opacity: 0.16, transform: 'translate(1 3)' }) +
    path(d, lin([light, deep])) +
    clip(
      path(d, '#000'),
      range(Math.ceil(w / 22), i => line(`M${i * 22} ${h + 6}l14-${h + 12}`, C.white, 7, { opacity: 0.16 })),
    )
  );
}

/** The ink of a rubber stamp: reached. 150 x 150. */
export const stamp = () => {
  // Twenty hearts, 18 degrees apart, close the circle. Each sits 59.5 from the centre, midway
  // between the rings of radius 66 and 55. The opacity is set on the whole group, so overlapping
  // strokes don't show through one another.
  const ink = CHERRY[1];
  return group(
    circle(75, 75, 66, 'none', { stroke: ink, 'stroke-width': 6 }) +
      circle(75, 75, 55, 'none', { stroke: ink, 'stroke-width': 2.4 }) +
      range(20, i => group(heart(75, 15.5, 0.34, ink), { transform: `rotate(${i * 18} 75 75)` })) +
      heart(75, 78, 4.1, ink) +
      line('M57 74L71 88L96 60', '#FFF8F0', 9),
    { transform: 'rotate(-14 75 75)', opacity: 0.84 },
  );
};

/** What she has stuck beside it: strawberries, blossoms, a star or two. */
export const stickers = () =>
  at(
    58,
    64,
    path('M0-22C26-34 42-10 30 14C22 32 8 42 0 46C-8 42-22 32-30 14C-42-10-26-34 0-22Z', C.white, {
      transform: 'scale(1.16) translate(0 -1)',
    }) +
      path('M0-20C24-32 38-8 28 14C20 30 8 38 0 42C-8 38-20 30-28 14C-38-8-24-32 0-20Z', lin(['#FF8A94', '#D93A55'])) +
      range(9, i => oval(-16 + (i % 3) * 16, -6 + Math.floor(i / 3) * 13, 1.8, 3, '#FFE7A8')) +
      path('M0-22L-20-30L-12-18L-26-12L-8-14L0-4L8-14L26-12L12-18L20-30Z', '#58B98E') +
      line('M0-24Q2-34 10-38', '#58B98E', 4),
  ) +
  rose(116, 78, 19, ['#FFD3D8', '#E8879A']) +
  daisy(148, 104, 15, ['#FFFFFF', '#F6C25C']) +
  sparkle(150, 52, 13, C.gold[400]) +
  sparkle(96, 30, 8, C.gold[300]);

/** Light round a button that wants to be tapped. */
export const shimmer = (w: number, h: number) =>
  rect(18, 18, w - 36, h - 36, 60, '#FFC94F', { opacity: 0.75, filter: blurBox(9, 0, 0, w, h) }) +
  [
    [26, 22, 11],
    [w - 34, 18, 14],
    [w - 16, h - 30, 8],
    [54, h - 12, 8],
  ]
    .map(([x, y, r]) => sparkle(x!, y!, r!, '#FFF3C4'))
    .join('');

/** A goal is reached while she plays: a bookmark slides out of the left edge, 330 x 96. */
export const bookmark = () => {
  // Shadow, ribbon and dot clip share this outline, with a notch at the right that cuts in to 276.
  // The left side is straight, since it meets the screen's edge. The stitches end at 289, inside
  // the slanted cut, which is at about 296 at their height.
  const d = 'M0 8H300L276 46L300 84H0Z';
  return (
    path(d, '#2A0F26', { opacity: 0.36, filter: blurBox(5, 0, 0, 310, 100), transform: 'translate(0 5)' }) +
    path(d, lin([CHERRY[0], CHERRY[1], CHERRY[2]])) +
    clip(
      path(d, '#000'),
      range(4, row => range(7, i => circle(i * 52 + (row % 2 ? 26 : 0), 8 + row * 26, 5, '#FFF3EA', { opacity: 0.2 }))),
    ) +
    line('M0 15H289M0 77H289', '#FFE1D6', 2, { 'stroke-dasharray': '10 6', opacity: 0.8 }) +
    glow(52, 46, 46, '#FFE7A8', 0.9) +
    circle(52, 46, 29, lin([C.gold[100], C.gold[500]])) +
    circle(52, 46, 24, '#FFFBF3') +
    heart(52, 47, 1.9, CHERRY[1]) +
    line('M44 45L50 52L61 39', C.white, 4)
  );
};
