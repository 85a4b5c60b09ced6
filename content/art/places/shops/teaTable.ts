/*
 * Supplies the layers of a café scene as SVG strings: the room at the back, the cloth, and things
 * to lay on it, such as crockery, an order slip and a line with pegs. The layers do not call one
 * another; the caller stacks them and gives sizes and positions. The room and the cloth paint past
 * their nominal size in places, so they count on being cut at the edge of the picture.
 */
import {
  at,
  blurBox,
  C,
  circle,
  clip,
  glow,
  group,
  lin,
  line,
  mix,
  oval,
  path,
  range,
  rect,
  ring,
} from '../../kit/svg.ts';
import { plant } from '../../scenes/furniture.ts';
import { tree } from '../../scenes/green.ts';
import { DAY } from '../../scenes/light.ts';
import { shop } from '../../scenes/shops.ts';
import { cloud, sky } from '../../scenes/sky.ts';
import { fade } from '../fade.ts';

/** A table for two in the café: the guest sits at its far side, and what she and the player say lies on the cloth. */

/** The room behind the guest. */
/** Its walls go on beyond it: `side` at both sides, and `above`. */
export function teaRoom(w: number, h: number, side = 0, above = 0): string {
  // Drawn once, 300 wide, and shown in both windows. A window is 214 wide, so of the shop, which
  // starts at 150 and is 254 * 0.62 = 157 wide, only about the left 64 px come into view. The
  // trees and the shop stand below h, so their feet stay out of sight.
  const view =
    sky(300, h, DAY, [240, 60]) +
    cloud(80, 90, 0.4, DAY) +
    tree(60, h + 30, DAY, { h: 260, kind: 'blossom', seed: 4 }) +
    at(150, h + 60, shop(0, 0, 'flower', DAY, { w: 254 }), 0.62) +
    tree(300, h + 40, DAY, { h: 250, seed: 9 });
  // Here x is the left edge of the glass, and the frame stands out 12 to both sides. The cut lies
  // outside the shifted view and so stays in the room's coordinates. Frame and glass both run past
  // h, which is why no lower frame shows within the room's height.
  const casement = (x: number, width: number) =>
    rect(x - 12, 26, width + 24, h, 22, C.white) +
    clip(
      rect(x, 38, width, h, 12, '#000'),
      at(x, 0, group(view, { filter: blurBox(2, 0, 0, 300, h) })) +
        rect(x, 38, width, h, 0, C.white, { opacity: 0.16 }),
    ) +
    line(`M${x + width / 2} 38V${h}M${x} 132H${x + width}`, C.white, 8);
  // The cord starts at -above, so it still reaches the top when the room is made higher; y is the
  // upper edge of the shade.
  const lampshade = (x: number, y: number) =>
    line(`M${x} ${-above}V${y}`, C.gold[500], 3) +
    glow(x, y + 40, 110, '#FFF0BE', 0.9) +
    path(`M${x - 12} ${y}H${x + 12}L${x + 44} ${y + 38}H${x - 44}Z`, lin(['#E7A98B', '#C9785F'])) +
    rect(x - 46, y + 36, 92, 6, 3, C.gold[300]) +
    circle(x, y + 46, 9, '#FFFBEA');
  // Only the wall and its stripes grow with `side` and `above`; the furnishings keep to w and h.
  // The stripes count from -side: with side 100 one begins at x 20 instead of 0, so the pattern
  // shifts against the windows unless side is a multiple of 40.
  return (
    rect(-side, -above, w + 2 * side, h + above, 0, lin(['#F9DFC2', '#FDF0DF'])) +
    range(Math.ceil((w + 2 * side) / 40), i =>
      rect(i * 40 - side, -above, 20, h + above, 0, C.white, { opacity: 0.3 }),
    ) +
    casement(38, 214) +
    casement(w - 252, 214) +
    lampshade(w / 2 - 190, 66) +
    lampshade(w / 2 + 190, 66) +
    plant(w - 44, h + 14, DAY, 0.62) +
    glow(w / 2, h * 0.6, 240, '#FFFDF2', 0.9)
  );
}

/** Gingham with a lace hem at its far edge; the hem is 26 high. */
export function tablecloth(w: number, h: number, tone = '#F0B184'): string {
  const s = 40;
  const pale = mix(tone, C.white, 0.62);
  // Rounded up, so the last scallop may pass the edge: w 700 gives 30 scallops, which end at 720.
  const n = Math.ceil(w / 24);
  // Columns and rows are half transparent, so the squares where they cross come out stronger, and
  // that makes the gingham. Both repeat every 2 * s = 80. The hem comes last, to cover the cloth's
  // straight edge at y 12; its scallops rise to y 5.
  return (
    fade(0, 0, w, 30, C.plum[700], [0.2, 0]) +
    rect(0, 12, w, h - 12, 0, '#FFFEFB') +
    range(Math.ceil(w / s / 2), i => rect(i * 2 * s, 12, s, h, 0, pale, { opacity: 0.62 })) +
    range(Math.ceil(h / s / 2), i => rect(0, 12 + i * 2 * s, w, s, 0, pale, { opacity: 0.62 })) +
    rect(
      0,
      12,
      w,
      h,
      0,
      lin([
        [C.white, 0, 0],
        [C.cream[100], 1, 0.28],
      ]),
    ) +
    path(`M0 16${range(n, i => `Q${i * 24 + 12} -6 ${i * 24 + 24} 16`)}V26H0Z`, C.white) +
    range(n, i => circle(i * 24 + 12, 12, 3, pale)) +
    rect(0, 24, w, 2, 0, pale)
  );
}

/** Seen from the player's side. */
export const teacup = (x: number, y: number, s = 1) =>
  at(
    x,
    y,
    oval(0, 6, 66, 17, C.plum[700], { opacity: 0.16 }) +
      oval(0, 0, 64, 17, C.white) +
      oval(0, -1, 58, 14, 'none', { stroke: C.gold[300], 'stroke-width': 2 }) +
      oval(0, -4, 34, 8, C.cream[300]) +
      path('M36-44Q66-48 58-24Q50-8 28-14', 'none', { stroke: C.white, 'stroke-width': 8 }) +
      path('M-42-52H42Q42-4 14-2H-14Q-42-4-42-52Z', lin([C.white, [C.white, 0.5], C.blush[100]])) +
      path('M-38-34Q0-22 38-34L36-26Q0-14-36-26Z', C.blush[200]) +
      oval(0, -52, 42, 10, C.white) +
      oval(0, -51, 36, 7.6, lin(['#C98A5E', '#E9B98A'])) +
      path('M-8-52Q0-57 8-52Q0-46-8-52Z', '#FFF3E2') +
      line('M-12-70Q-20-82-11-94M8-72Q0-86 9-100', C.white, 4, { opacity: 0.75 }),
    s,
  );
/**
 * The order of the list is the order of painting: three on the plate first, then two on top of
 * them. An upper one reaches down to b + 8 = -24 and a lower one up to b - 19 = -27, so they
 * overlap slightly and no gap shows.
 */
export const macarons = (x: number, y: number, s = 1) =>
  at(
    x,
    y,
    oval(0, 5, 62, 14, C.plum[700], { opacity: 0.16 }) +
      oval(0, 0, 60, 14, C.white) +
      oval(0, -1, 54, 11, 'none', { stroke: C.gold[300], 'stroke-width': 2 }) +
      (
        [
          [-26, -8, C.blush[300]],
          [24, -8, C.gold[300]],
          [-2, -10, C.mint[300]],
          [-12, -32, C.lilac[300]],
          [12, -33, C.blush[400]],
        ] as const
      )
        .map(
          ([a, b, tone]) =>
            rect(a - 19, b - 4, 38, 12, 6, mix(tone, C.plum[700], 0.08)) +
            rect(a - 16, b - 7, 32, 5, 2.5, C.white) +
            path(
              `M${a - 19} ${b - 6}Q${a - 18} ${b - 19} ${a} ${b - 19}Q${a + 18} ${b - 19} ${a + 19} ${b - 6}Z`,
              lin([mix(tone, C.white, 0.4), tone]),
            ),
        )
        .join(''),
    s,
  );

/** A guest's order for an outfit: a slip with a stitched edge, under a line for clothes. Stretches below 150. */
export const slip = (w: number, h: number) =>
  rect(6, 12, w - 12, h - 12, 24, C.plum[700], { opacity: 0.16, filter: blurBox(7, 0, 0, w, h + 8) }) +
  rect(0, 0, w, h - 8, 24, lin([C.white, '#FFF9F6'])) +
  ring(0.75, 0.75, w - 1.5, h - 9.5, 23, '#EBC7A6', 1.5) +
  ring(9, 9, w - 18, h - 26, 17, C.blush[400], 2, { 'stroke-dasharray': '9 7' }) +
  path(`M${w - 64} 0H${w - 24}Q${w} 0 ${w} 24V64Z`, C.blush[200]) +
  path(`M${w - 64} 0L${w} 64L${w - 40} 52Q${w - 52} 46 ${w - 54} 36Z`, C.blush[100]);
/** The line with its pegs; what hangs on it comes from the game. */
export const clothesLine = (w: number, pegs: readonly number[], sag = 18) => {
  // Follows the line drawn below, whose control point lies 2 * sag under its ends, so that it
  // hangs down by sag in the middle. With w 400 and sag 18, a peg at x 100 sits at 8 + 0.75 * 18 =
  // 21.5. The two formulas have to change together; w must be above 0 and x within 0 to w.
  const y = (x: number) => 8 + 4 * (x / w) * (1 - x / w) * sag;
  return (
    line(`M0 8Q${w / 2} ${8 + sag * 2} ${w} 8`, C.gold[500], 3) +
    pegs
      .map(x =>
        at(
          x,
          y(x),
          rect(-6, -12, 12, 34, 4, lin(['#F3D2A6', '#D2A273'])) +
            rect(-6, -2, 12, 3, 0, C.plum[500], { opacity: 0.35 }) +
            line('M0 2V20', '#B98560', 1.6),
        ),
      )
      .join('')
  );
};
