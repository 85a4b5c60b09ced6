/*
 * Paints the heroine's room as one string of SVG, from back to front: wall, window, curtains,
 * floor, sunbeam, rug and furniture. Two lights run through it: `L` tones the room, and `outside`
 * tones the view in the window. `room` measures everything from the bottom edge, and the helpers
 * above it each draw one part from the sizes they are given. Because later parts cover earlier
 * ones, the order of the calls in `room` matters as much as their coordinates.
 */
import { sparkle } from '../kit/marks.ts';
import { at, C, circle, clip, each, glow, lin, line, oval, path, pick, range, rect } from '../kit/svg.ts';
import { plant, rail, stool, vanity } from './furniture.ts';
import type { Light } from './light.ts';
import { cloud, sky, skyline } from './sky.ts';

const white = C.white;
const wood = '#E3BD9C';

/** Arched window with the town behind it; x, y: top left, w by h. */
const bigWindow = (x: number, y: number, w: number, h: number, L: Light, outside: Light) => {
  const r = w / 2;
  // Outline of the window, moved inwards by `i` at the sides and the top. Negative values enlarge
  // it: -14 and -10 give the two layers of the frame, and 0 the opening itself. The bottom stays
  // at `h` in each case, where the sill covers the joint.
  const d = (i: number) =>
    `M${i} ${h}V${r * 0.62 + i}C${i} ${r * 0.2 + i} ${r * 0.45} ${i} ${r} ${i}S${w - i} ${r * 0.2 + i} ${w - i} ${r * 0.62 + i}V${h}Z`;
  // Everything here uses `outside`, never `L`, so it can be evening in town while the room keeps
  // its own light. The far skyline comes before the near one, and the bushes hide the foot of
  // both.
  const view =
    sky(w, h, outside) +
    cloud(90, 190, 0.6, outside) +
    cloud(w - 80, 280, 0.7, outside) +
    skyline(w, h - 80, outside, { seed: 12, tall: 230, tone: '#D9C9E4', depth: 0.55 }) +
    skyline(w, h - 20, outside, { seed: 8, tall: 170, tone: '#E8BFCB', depth: 0.25 }) +
    range(12, i => circle(i * 46, h - 14 - (i % 3) * 8, 42, outside.t(i % 3 ? '#A6DDBF' : '#F6BFC9'))) +
    range(12, i => circle(i * 46 - 10, h - 26 - (i % 3) * 8, 24, outside.t(i % 3 ? '#C5EAD3' : '#FFDDE1')));
  // The second set of lines, 5 to the right of the upright bars, gives them a shaded edge.
  const muntins =
    line(`M${w / 3} ${h}V0M${(w * 2) / 3} ${h}V0M0 ${r * 0.72}H${w}M0 ${h * 0.62}H${w}`, L.t(white), 8) +
    line(`M${w / 3 + 5} ${h}V0M${(w * 2) / 3 + 5} ${h}V0`, L.t(C.plum[300]), 1.6, { opacity: 0.5 });
  // The two frame layers go down first and the clipped view on top of them, which leaves a white
  // border 10 wide with a tinted one of 4 around it.
  return at(
    x,
    y,
    path(d(-14), L.t('#F3DCD2')) +
      path(d(-10), L.t(white)) +
      clip(
        `<path d="${d(0)}"/>`,
        view +
          muntins +
          path(`M0 ${h}L${w * 0.5} 0H${w * 0.72}L${w * 0.2} ${h}Z`, white, { opacity: L.lit ? 0.05 : 0.2 }),
      ) +
      rect(-26, h - 4, w + 52, 16, 6, L.t(white)) +
      rect(-20, h + 12, w + 40, 8, 3, L.t(C.plum[500]), { opacity: 0.12 }),
  );
};
/** Half a curtain, tied back; side -1 left, 1 right. */
const curtain = (x: number, y: number, w: number, h: number, L: Light, side = -1) => {
  // Shape of the left curtain, with its outer edge at x = 0. It narrows from `w` to 0.34 of that
  // at 0.58 of the height, where the tie sits, and then widens again to about half.
  const d = `M0 0H${w}C${w} ${h * 0.3} ${w * 0.78} ${h * 0.46} ${w * 0.34} ${h * 0.58}C${w * 0.42} ${h * 0.72} ${w * 0.56} ${h * 0.9} ${w * 0.52} ${h}H0Z`;
  // The last argument mirrors the drawing for side 1, so `x` is the outer edge for either side:
  // the left curtain covers 46 to 236 in `room`, the right one 674 back to 484.
  return at(
    x,
    y,
    path(d, lin([L.t('#FFF4F1'), [L.t('#FADADB'), 0.5], L.t('#F3BFC6')])) +
      clip(
        `<path d="${d}"/>`,
        range(6, i =>
          path(
            `M${w * (0.12 + i * 0.17)} 0C${w * (0.1 + i * 0.15)} ${h * 0.3} ${w * (0.06 + i * 0.09)} ${h * 0.48} ${w * (0.04 + i * 0.055)} ${h * 0.58}C${w * (0.05 + i * 0.07)} ${h * 0.75} ${w * (0.08 + i * 0.09)} ${h * 0.9} ${w * (0.08 + i * 0.09)} ${h}L${w * (0.14 + i * 0.09)} ${h}C${w * (0.12 + i * 0.08)} ${h * 0.8} ${w * (0.08 + i * 0.06)} ${h * 0.7} ${w * (0.07 + i * 0.055)} ${h * 0.58}C${w * (0.12 + i * 0.1)} ${h * 0.44} ${w * (0.18 + i * 0.16)} ${h * 0.26} ${w * (0.2 + i * 0.17)} 0Z`,
            L.t(i % 2 ? white : '#E79AAB'),
            { opacity: i % 2 ? 0.4 : 0.22 },
          ),
        ),
      ) +
      path(
        `M-2 ${h * 0.55}Q${w * 0.2} ${h * 0.6} ${w * 0.38} ${h * 0.565}L${w * 0.36} ${h * 0.6}Q${w * 0.18} ${h * 0.63} -2 ${h * 0.59}Z`,
        lin([L.t(C.gold[200]), L.t(C.gold[400])]),
      ),
    [-side, 1],
  );
};
/** Wall with panels, skirting and cornice; floor line at y. */
const wall = (w: number, y: number, L: Light) =>
  rect(0, 0, w, y, 0, lin([L.t('#FBE9E4'), L.t('#FCEFE8'), L.t('#F8E0DB')])) +
  range(Math.ceil(w / 24), i => rect(i * 24, 0, 12, y - 190, 0, L.t(white), { opacity: 0.22 })) +
  rect(0, 0, w, 40, 0, lin([L.t('#EFD3CC'), L.t('#FFF5F0')])) +
  rect(0, 40, w, 8, 0, L.t('#F0D5CB')) +
  rect(0, 52, w, 3, 0, L.t(C.gold[300])) +
  rect(0, y - 190, w, 190, 0, L.t('#FFF8F3')) +
  rect(0, y - 196, w, 10, 0, L.t(white)) +
  rect(0, y - 186, w, 5, 0, L.t('#EBCFC6'), { opacity: 0.6 }) +
  range(
    4,
    i =>
      rect(14 + i * 178, y - 164, 158, 116, 6, 'none', { stroke: L.t('#EED6CB'), 'stroke-width': 3 }) +
      rect(17 + i * 178, y - 161, 152, 110, 4, 'none', { stroke: L.t(white), 'stroke-width': 2 }),
  ) +
  rect(0, y - 26, w, 26, 0, L.t(white)) +
  rect(0, y - 28, w, 3, 0, L.t('#EBCFC6'));
/** Plank floor running towards the window, `h` high and as much `below` that. */
const floor = (w: number, y: number, h: number, L: Light, below: number) => {
  // Planks across the floor. Their outer edges lie beyond the picture on both sides, and the clip
  // at the end cuts them off.
  const n = 15;
  // Depth of the bottom edge, measured in units of `h`: 1 without extra floor, 1.5 with h = 400
  // and below = 200. `h` must not be zero.
  const end = 1 + below / h;
  // Where plank edge `i` meets the wall. The spacing is 58 here and 132 at depth 1, which makes
  // the perspective.
  const top = (i: number) => w / 2 + (i - n / 2) * 58;
  const low = (i: number) => w / 2 + (i - n / 2) * 132;
  // Follows a plank edge to depth `k`. Edge 0 starts at -75 and is at -630 when k = 1. Values
  // above 1 continue the same straight line into the extra floor, so the boards run on without a
  // kink.
  const at2 = (i: number, k: number) => top(i) + (low(i) - top(i)) * k;
  const planks =
    range(n, i =>
      path(
        `M${top(i)} ${y}H${top(i + 1)}L${at2(i + 1, end)} ${y + h + below}H${at2(i, end)}Z`,
        L.t(pick([wood, '#E8C5A5', '#DFB896'], i * 2)),
      ),
    ) +
    range(n, i =>
      each(
        [0.1, 0.32, 0.7, 1.2, 1.7].filter(from => from < end),
        from => {
          // Shifts the joint by 0 to 0.18 according to the plank, so that neighbours don't line
          // up. The pattern is fixed by `i` and the drawing comes out the same each time.
          const v = from + ((i * 7) % 5) * 0.045;
          return line(
            `M${at2(i, v).toFixed(1)} ${(y + h * v).toFixed(1)}L${at2(i + 1, v).toFixed(1)} ${(y + h * v).toFixed(1)}`,
            L.t('#C79B7B'),
            1.6,
            { opacity: 0.7 },
          );
        },
      ),
    ) +
    range(n + 1, i => line(`M${top(i)} ${y}L${at2(i, end)} ${y + h + below}`, L.t('#C79B7B'), 1.6, { opacity: 0.7 }));
  // The last overlay repeats the tint and the 0.14 opacity with which the gradient above it ends,
  // so no edge shows where the extra floor begins.
  return clip(
    rect(0, y, w, h + below, 0, '#000'),
    rect(0, y, w, h + below, 0, L.t(wood)) +
      planks +
      rect(
        0,
        y,
        w,
        40,
        0,
        lin([
          [L.t(C.plum[700]), 0, 0.16],
          [L.t(C.plum[700]), 1, 0],
        ]),
      ) +
      rect(
        0,
        y,
        w,
        h,
        0,
        lin([
          [white, 0, 0.16],
          [L.t('#E79AAB'), 1, 0.14],
        ]),
      ) +
      (below ? rect(0, y + h, w, below, 0, L.t('#E79AAB'), { opacity: 0.14 }) : ''),
  );
};
const rug = (x: number, y: number, rx: number, ry: number, L: Light) =>
  oval(x, y + 6, rx, ry, L.t(C.plum[700]), { opacity: 0.14 }) +
  oval(x, y, rx, ry, L.t('#FFF6F0')) +
  oval(x, y, rx * 0.94, ry * 0.92, L.t('#F6C7CD')) +
  oval(x, y, rx * 0.89, ry * 0.86, L.t('#FFF1EC')) +
  oval(x, y, rx * 0.66, ry * 0.64, L.t('#FADFDE')) +
  range(16, i => {
    // Sixteen stars, 22.5 degrees apart. The factors 0.775 and 0.75 are midway between the ovals
    // at 0.89 and 0.66, and at 0.86 and 0.64, which centres the stars in the pale band.
    const a = (i * Math.PI) / 8;
    return sparkle(x + Math.cos(a) * rx * 0.775, y + Math.sin(a) * ry * 0.75, 9, L.t(C.gold[300]));
  });

/**
 * The heroine's home. The middle of the floor is hers: feet at h - 274. All stands on the bottom edge; `below` it there may
 * be more of the floor.
 */
export function room(L: Light, h = 1280, outside = L, below = 0): string {
  // The width is fixed. The wall panels, the furniture positions and the rectangle in `lamplight`
  // are all laid out for 720.
  const w = 720;
  // Floor line, where the wall ends. The floor is therefore 400 high whatever `h` is.
  const y = h - 400;
  // As high as the tallest screen lets it be: on lower ones the curtains run out of the picture.
  const tall = h - 680;
  // Works out at 208 for every `h`, since y - tall is always 280. Extra height goes into the
  // window and the curtains alone, and `h` has to be above 680 for them to have any.
  const rod = y - tall - 72;
  // Fades from 0.55 at the window to nothing near the front of the floor.
  const sunbeam = lin([[outside.lit ? '#C9C0F0' : '#FFF6DC', 0, 0.55], [white, 1, 0]]); // biome-ignore format: two stops
  return (
    wall(w, y, L) +
    bigWindow(130, y - tall - 40, 460, tall, L, outside) +
    rect(40, rod, 640, 9, 4, L.t(C.gold[400])) +
    circle(38, rod + 4, 11, L.t(C.gold[500])) +
    circle(682, rod + 4, 11, L.t(C.gold[500])) +
    curtain(46, rod + 6, 190, tall + 60, L, -1) +
    curtain(674, rod + 6, 190, tall + 60, L, 1) +
    floor(w, y, h - y, L, below) +
    path(`M190 ${y}H530L660 ${h - 40}H60Z`, sunbeam) +
    rug(360, h - 282, 250, 62, L) +
    plant(190, y + 16, L, 0.72) +
    rail(-46, y + 62, L) +
    vanity(566, y + 96, L) +
    stool(640, y + 150, L) +
    (outside.lit && !L.lit ? lamplight(h, below) : '')
  );
}

/** Evening at home: the lamps of the dressing table are on. */
const lamplight = (h: number, below: number) =>
  rect(0, 0, 720, h + below, 0, '#8A5A86', { opacity: 0.22 }) + glow(650, h - 550, 420, '#FFDFA6', 0.6);
