/*
 * Fills the show windows, with one function for each kind of shop, looked up by the shop's key.
 * Each gets the size of the opening and returns SVG markup drawn from its top left corner, with y
 * downwards, so goods are placed upwards from the bottom edge `h`. `shop` clips the result and, in
 * the evening, hands over a light that warms the colours passed through `L.t`. Colours given
 * directly, such as the sparkles, stay as they are. The worked numbers below use its opening of
 * 146 by 128.
 */
import { sparkle } from '../kit/marks.ts';
import { at, C, circle, lin, line, oval, path, range, rect } from '../kit/svg.ts';
import { handbag, hung } from './clothes.ts';
import { flowers } from './green.ts';
import type { Light } from './light.ts';

const white = C.white;

export const DISPLAY = {
  boutique: (w: number, h: number, L: Light) =>
    range(2, i => {
      // One figure on either side, at 40.9 and 105.1, with the handbag on its stand between them.
      const x = w * (i ? 0.72 : 0.28);
      return (
        line(`M${x} ${h - 6}V${h - 40}`, L.t(C.gold[500]), 3) +
        oval(x, h - 5, 18, 4, L.t(C.gold[500])) +
        circle(x, h - 111, 7, L.t('#F2DCCB')) +
        rect(x - 3, h - 106, 6, 12, 2, L.t('#F2DCCB')) +
        hung(x, h - 104, 88, i ? 'gown' : 'dress', i ? 'lilac' : 'rose')
      );
    }) +
    rect(w / 2 - 14, h - 36, 28, 30, 3, L.t(C.cream[200])) +
    handbag(w / 2, h - 36, 26),
  // Three pieces stand on the counter at x = 24, 73 and 122. Each is drawn around its own foot and
  // picked from the list by `i`, so the count and the list have to match.
  cafe: (w: number, h: number, L: Light) =>
    rect(0, h - 44, w, 44, 0, L.t('#C99C82')) +
    rect(0, h - 48, w, 7, 2, L.t('#E6C4A6')) +
    range(3, i =>
      at(
        24 + (i * (w - 48)) / 2,
        h - 48,
        [
          path('M-20 0H20M-14-2Q-14-20 0-20Q14-20 14-2Z', L.t('#F6C2C8')) + circle(0, -23, 4, L.t(C.blush[600])),
          path('M-12-22H12L9 0H-9Z', L.t(white)) +
            line('M12-18Q20-16 11-8', L.t(white), 3) +
            line('M-4-28Q-8-34-3-40M4-28Q0-34 5-40', L.t(C.plum[300]), 2.4, { opacity: 0.7 }),
          path('M-16 0V-12H16V0ZM-12-12V-22H12V-12Z', L.t('#FBEBD2')) +
            line('M-16-12H16', L.t(C.blush[400]), 4) +
            circle(0, -25, 4, L.t(C.blush[500])),
        ][i]!,
      ),
    ) +
    rect(8, 26, w - 16, 5, 2, L.t('#C99C82')) +
    range(7, i =>
      rect(14 + (i * (w - 28)) / 7, 12, 11, 14, 3, L.t([C.mint[300], white, C.blush[300], C.gold[300]][i % 4]!)),
    ),
  // Two shelves, 46 apart, with four boxes each. The colours move on by one on the upper shelf, so
  // the same pair never stands directly above itself.
  flower: (w: number, h: number, L: Light) =>
    range(
      2,
      k =>
        rect(0, h - 12 - k * 46, w, 6, 2, L.t('#D9B38F')) +
        range(4, i => {
          // Left edges at 8, 42.5, 77 and 111.5.
          const x = 8 + (i * (w - 8)) / 4;
          // Box width, with a gap of 8 taken off: 26.5 here. The last box ends at 138, which
          // leaves 8 free on the right as on the left.
          const bw = (w - 8) / 4 - 8;
          // The box is painted over its flowers and hides their lower ends. The last argument of
          // `flowers`, i * 9 + k, is different for all eight boxes.
          return (
            flowers(
              x,
              h - 32 - k * 46,
              bw,
              L,
              [
                [C.blush[400], C.blush[200]],
                [C.gold[300], white],
                [C.lilac[300], C.lilac[100]],
                [C.blush[600], C.blush[300]],
              ][(i + k) % 4]!,
              i * 9 + k,
            ) +
            path(
              `M${x - 2} ${h - 34 - k * 46}H${x + bw + 2}L${x + bw - 2} ${h - 12 - k * 46}H${x + 2}Z`,
              L.t(k ? C.cream[300] : C.sky[300]),
            )
          );
        }),
    ),
  salon: (w: number, h: number, L: Light) =>
    range(2, i => {
      // Two places, each with a mirror and a chair before it.
      const x = w * (i ? 0.74 : 0.26);
      // Five bulbs follow the upper half of the mirror, from the left (k = 0) over the top (k = 2)
      // to the right (k = 4). Their radii, 30 and 38, are 5 more than the rim's. The chair comes
      // last, since it stands in front.
      return (
        oval(x, h - 84, 25, 33, L.t(C.gold[400])) +
        oval(x, h - 84, 21, 29, L.lit ? '#FFF6DF' : '#F2FBFE') +
        range(5, k =>
          circle(
            x + Math.cos(Math.PI * (1 + k / 4)) * 30,
            h - 84 + Math.sin(Math.PI * (1 + k / 4)) * 38,
            3.4,
            '#FFF1C9',
          ),
        ) +
        path(
          `M${x - 18} ${h - 52}Q${x} ${h - 62} ${x + 18} ${h - 52}L${x + 15} ${h - 24}H${x - 15}Z`,
          L.t(i ? C.mint[400] : C.blush[400]),
        ) +
        rect(x - 24, h - 30, 48, 11, 5, L.t(i ? C.mint[500] : C.blush[600])) +
        line(`M${x} ${h - 18}V${h - 5}M${x - 14} ${h - 4}H${x + 14}`, L.t(C.plum[400]), 4)
      );
    }),
  // A necklace on its bust takes the middle place, and ring boxes stand on both sides of it.
  // Inside the second branch `i` is only 0 or 2, so testing it for truth tells left from right.
  jewel: (w: number, h: number, L: Light) =>
    range(3, i =>
      at(
        w * (0.2 + i * 0.3),
        h - 8,
        i === 1
          ? path('M-22 0L-16-40Q-22-60-9-68V-84H9V-68Q22-60 16-40L22 0Z', lin([L.t(C.plum[500]), L.t(C.plum[900])])) +
              line('M-12-62Q0-34 12-62', '#FFE9B0', 3) +
              sparkle(0, -42, 10, white)
          : rect(-17, -22, 34, 22, 5, L.t(i ? C.mint[400] : C.blush[500])) +
              rect(-13, -27, 26, 9, 4, L.t(white)) +
              circle(0, -35, 8, 'none', { stroke: L.lit ? '#FFE39C' : C.gold[500], 'stroke-width': 3 }) +
              sparkle(0, -46, 8, i ? C.sky[300] : '#FFB3C4'),
      ),
    ) +
    sparkle(w * 0.14, h * 0.2, 6, white) +
    sparkle(w * 0.86, h * 0.28, 6, white) +
    sparkle(w * 0.66, h * 0.14, 6, white),
  sweet: (w: number, h: number, L: Light) => {
    const candy = [C.mint[300], C.blush[300], C.gold[300], C.lilac[300]];
    // A stack of three that grows upwards from `y`, 10 for each piece. `first` shifts the colours,
    // so neighbouring stacks differ. The remainder wraps the index, and the fifth stack has the
    // colours of the first.
    const macarons = (x: number, y: number, first: number) =>
      range(3, k => {
        // The shell is 9 high in a step of 10, which leaves a thin gap between the pieces.
        const shell = rect(x - 9, y - 9 - k * 10, 18, 9, 4.5, L.t(candy[(first + k) % 4]!));
        return shell + rect(x - 8, y - 5.6 - k * 10, 16, 2.2, 1, L.t(white));
      });
    // Stands on `y`. The layers of cream follow from wide to narrow, each covering part of the one
    // below, and the cherry closes the top.
    const cupcake = (x: number, y: number, cup: string, cream: string) =>
      path(`M${x - 12} ${y - 16}H${x + 12}L${x + 9} ${y}H${x - 9}Z`, L.t(cup)) +
      oval(x, y - 19, 14, 7, L.t(cream)) +
      oval(x, y - 25, 9, 6, L.t(cream)) +
      circle(x, y - 32, 3.6, L.t(C.blush[600]));
    // The stacks are spread from 17 to w - 17, that is 28 apart, on the upper shelf. Below, the
    // cake on its stand takes the middle and the cupcakes keep 22 from either side.
    return (
      rect(0, h - 56, w, 6, 2, L.t('#E6C4A6')) +
      range(5, i => macarons(17 + (i * (w - 34)) / 4, h - 56, i)) +
      rect(0, h - 10, w, 10, 0, L.t('#E6C4A6')) +
      cupcake(22, h - 10, C.gold[300], C.blush[300]) +
      cupcake(w - 22, h - 10, C.mint[300], '#FFF6EC') +
      at(
        w / 2,
        h - 10,
        path('M-16 0H16L4-5V-9H-4V-5Z', L.t(white)) +
          rect(-33, -12, 66, 4, 2, L.t(white)) +
          rect(-26, -32, 52, 20, 4, L.t('#FFF1E2')) +
          path(
            'M-26-26V-30Q-26-36-19-36H19Q26-36 26-30V-26Q20-20 13-26Q6-20 0-26Q-6-20-13-26Q-20-20-26-26Z',
            L.t(C.blush[400]),
          ) +
          range(3, i => circle(-14 + i * 14, -38, 3.6, L.t(C.blush[600]))),
      )
    );
  },
  books: (w: number, h: number, L: Light) => {
    // Colours of the spines. `row` takes the length from the list, but steps through it by 3, so a
    // length divisible by 3 would leave some colours out of a row.
    const tones = [C.blush[500], C.mint[400], C.gold[400], C.lilac[500], '#F4E6D4', C.sky[500], C.blush[300]];
    // Books side by side, 11 apart, standing on `y`. `seed` varies heights and colours from row to
    // row without any randomness.
    const row = (x: number, y: number, count: number, seed: number) =>
      range(count, i => {
        // Between 24 and 34: with seed 1 the first three are 29, 25 and 32 high. The shelves leave
        // 36 clear, so taller books would run into the board above.
        const tall = 24 + ((i * 7 + seed * 5) % 11);
        // With seven colours and steps of 3, any seven books in a row are all different.
        const back = rect(x + i * 11, y - tall, 10, tall, 1.5, L.t(tones[(i * 3 + seed) % tones.length]!));
        return back + rect(x + i * 11 + 2, y - tall + 5, 6, 2.4, 1, L.t(white), { opacity: 0.7 });
      });
    // The lower shelf holds two rows of five, which end at x = 59 and begin again at 86. The lying
    // pile fills the gap between them, from 60 to 84.
    return (
      rect(0, 0, w, h, 0, L.t('#C99C82'), { opacity: 0.45 }) +
      range(2, k => rect(0, h - 50 - k * 42, w, 6, 1, L.t('#A5735E'))) +
      row(5, h - 50, 5, 1) +
      row(86, h - 50, 5, 4) +
      row(5, h - 92, 12, 2) +
      range(3, i =>
        rect(62 - (i % 2) * 2, h - 58 - i * 8, 22, 7, 1.5, L.t([C.mint[400], C.gold[300], C.blush[400]][i]!)),
      ) +
      rect(0, h - 8, w, 8, 0, L.t('#A5735E')) +
      // an open book, and a bunch of roses beside it
      at(
        w * 0.34,
        h - 7,
        path('M0-3Q-14-12-30-6V-23Q-14-29 0-20Q14-29 30-23V-6Q14-12 0-3Z', L.t(white)) +
          line(
            'M0-3V-20M-23-17Q-14-21-6-16M-23-11Q-14-15-6-10M23-17Q14-21 6-16M23-11Q14-15 6-10',
            L.t(C.plum[300]),
            1.6,
          ),
      )
    );
  },
};
