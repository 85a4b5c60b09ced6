import { sparkle } from '../kit/marks.ts';
import { at, C, circle, lin, line, oval, path, range, rect } from '../kit/svg.ts';
import { handbag, hung } from './clothes.ts';
import { flowers } from './green.ts';
import type { Light } from './light.ts';

const white = C.white;

export const DISPLAY = {
  boutique: (w: number, h: number, L: Light) =>
    range(2, i => {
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
  flower: (w: number, h: number, L: Light) =>
    range(
      2,
      k =>
        rect(0, h - 12 - k * 46, w, 6, 2, L.t('#D9B38F')) +
        range(4, i => {
          const x = 8 + (i * (w - 8)) / 4;
          const bw = (w - 8) / 4 - 8;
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
      const x = w * (i ? 0.74 : 0.26);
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
};
