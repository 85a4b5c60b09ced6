/*
 * Draws a building site as one SVG string, from back to front: unfinished walls, scaffold, the
 * board for the coming shop, a fence and the offer on it. The house supplies wall colour, accent
 * and the sign to show. The left end of the ground line is the origin, and the bricks on the upper
 * plank end at -288 - 27 = -315, which is what LOT_HEIGHT states.
 */
import { at, C, circle, lin, line, mix, oval, path, range, rect, text } from '../kit/svg.ts';
import { noto } from '../noto.ts';
import { pot } from './green.ts';
import type { House } from './houses.ts';
import type { Light } from './light.ts';

const white = C.white;

/** How high a lot reaches that nobody has rented yet. */
export const LOT_HEIGHT = 315;

/** A shop that is still to come: bare walls behind a scaffold, a board that tells what is to come, and a fence with an offer. */
export function lot(x: number, y: number, s: House, L: Light, { w = 254 } = {}): string {
  const t = L.t;
  // The future wall colour faded towards plaster; walls, stray bricks and openings all derive from
  // it.
  const bare = mix(s.wall, '#EADCD6', 0.55);
  const pole = lin([t('#E9C9A4'), t('#C99C7C')], 'h');
  const plank = (py: number) =>
    rect(-6, py, w + 12, 9, 3, t('#E2B896')) + rect(-6, py + 7, w + 12, 3, 1.5, t('#B98570'));
  // A blocked-up window with a cross set 8 in from its corners. Both openings end at -116, just
  // above the fence's top at -110.
  const opening = (left: number, top: number, width: number, height: number) =>
    rect(left, top, width, height, 5, t(mix(bare, C.plum[500], 0.22))) +
    line(
      `M${left + 8} ${top + 8}L${left + width - 8} ${top + height - 8}M${left + width - 8} ${top + 8}L${left + 8} ${top + height - 8}`,
      t(white),
      4,
      { opacity: 0.5 },
    );
  // Width of a fence board; the colours alternate by index.
  const stripe = 21;
  // Steps in the wall and the openings are fixed numbers reaching 210, so `w` should stay above
  // 218 for the right wall to enclose them. The offer's text sits 2 right of the middle to balance
  // the letter spacing of 4 that trails its last character.
  return at(
    x,
    y,
    oval(w / 2, 2, w * 0.54, 10, t(C.plum[700]), { opacity: 0.16 }) +
      // walls as far as they have come
      path(`M8 0V-214H62V-236H128V-222H190V-246H${w - 8}V0Z`, lin([t(mix(bare, white, 0.3)), t(bare)])) +
      range(9, i =>
        rect(20 + ((i * 71) % (w - 66)), -204 + ((i * 43) % 92), 22, 9, 2, t(mix(bare, C.plum[500], 0.1))),
      ) +
      opening(34, -194, 74, 78) +
      opening(150, -194, 60, 78) +
      // scaffold
      [0, w / 2 - 4, w - 8].map(px => rect(px, -292, 8, 292, 3, pole)).join('') +
      line(`M4-214L${w / 2}-284M${w / 2}-214L${w - 4}-284`, t('#D9AE8C'), 5) +
      plank(-214) +
      plank(-288) +
      at(40, -288, path('M-13 0L-10-20H10L13 0Z', t(C.mint[400])) + rect(-14, -24, 28, 6, 3, t(C.mint[200]))) +
      at(
        w - 58,
        -288,
        range(3, i => rect(-22 + (i % 2) * 4, -9 - i * 9, 40, 8, 2, t(i % 2 ? '#E9B9A6' : '#DDA38F'))),
      ) +
      line(`M${w / 2 + 34}-288V-262`, t(C.gold[500]), 2) +
      circle(w / 2 + 34, -256, 7, L.lit ? '#FFE9B0' : t('#FFF3D2')) +
      // what is to come
      line(`M${w / 2 - 28}-284V-206M${w / 2 + 28}-284V-206`, t(C.gold[500]), 2.5) +
      rect(w / 2 - 44, -210, 88, 88, 14, t(mix(s.accent, white, 0.15))) +
      rect(w / 2 - 39, -205, 78, 78, 11, lin([t(C.cream[50]), t(C.cream[200])])) +
      at(w / 2 - 31, -197, noto(s.sells), 62 / 128) +
      // fence
      range(Math.ceil((w - 8) / stripe), i => {
        // The last board is cut to what remains: at w = 254 there are 12 boards, and the last is
        // 246 - 231 = 15 wide. The extra 0.5 below makes neighbours overlap, so no hairline shows
        // between them.
        const width = Math.min(stripe, w - 8 - i * stripe);
        return rect(4 + i * stripe, -104, width + 0.5, 100, 0, t(i % 2 ? '#FFF8F4' : mix(s.accent, white, 0.5)));
      }) +
      rect(0, -110, w, 10, 4, t(white)) +
      rect(0, -12, w, 12, 3, t(mix(s.accent, C.plum[500], 0.25))) +
      // the offer
      line(`M${w / 2 - 56}-108L${w / 2 - 46}-88M${w / 2 + 56}-108L${w / 2 + 46}-88`, t(C.gold[500]), 2.5) +
      rect(w / 2 - 76, -90, 152, 62, 12, t(C.gold[300])) +
      rect(w / 2 - 72, -86, 144, 54, 9, lin([t(C.cream[50]), t(C.cream[200])])) +
      text(w / 2 + 2, -59, '老店翻新', 'strong', L.lit ? '#FFEDC4' : C.plum[700], {
        anchor: 'middle',
        family: 'display',
        space: 4,
      }) +
      pot(24, 12, L, { s: 0.72, kind: 'grass' }) +
      pot(w - 24, 12, L, { s: 0.72, kind: 'grass' }),
  );
}
