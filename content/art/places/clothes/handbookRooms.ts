/*
 * Builds the SVG markup of three fashion rooms and of the work table that goes with each. A room
 * in HANDBOOK_ROOMS joins its pieces into one string and hands it to storey with a pair of
 * colours; HANDBOOK_TABLES answers to the same three names, so one key finds both halves. Nothing
 * is kept between calls, and a drawing is made only when its function is called. The pieces are
 * painted in the order they are joined, so whatever must lie in front has to come later in the
 * sum.
 */
import { attributeMedal } from '../../kit/attributes.ts';
import { star } from '../../kit/marks.ts';
import { at, BRASS, C, circle, group, lin, line, mix, oval, path, pick, range, rect, ring } from '../../kit/svg.ts';
import { hung } from '../../scenes/clothes.ts';
import { fade } from '../fade.ts';
import { sewnButton } from '../people/buttonCounter.ts';
import { rosette } from '../people/cloakroom.ts';
import { COVER, cover } from './covers.ts';
import { H, IVORY, lampshade, OAK, PINE, SHADE, storey, stripes, THREADS, W, workTable } from './dollHouse.ts';

/** The other half of the doll's house: where the town keeps its fashion in mind. */
const WOOD = ['#F0D2AC', '#D2A47C', '#A67754'] as const;

/** A cabinet of small drawers, each with its paper label and a sample sewn on it. */
const cardIndex = (x: number, y: number, columns: number, rows: number) =>
  oval(x + columns * 33, 300, columns * 34, 7, SHADE, { opacity: 0.22 }) +
  rect(x - 6, y - 8, columns * 66 + 12, rows * 46 + 16, 8, lin([WOOD[0], WOOD[1]])) +
  range(columns * rows, i => {
    // The drawers are counted row by row on a grid of 66 by 46. In the archive's cabinet at 44,
    // 158 with 4 columns, drawer 6 is column 2 of row 1, so it starts at 176, 204. The 62 by 42
    // front sits 2 in from that, which leaves 4 between neighbours.
    const [left, top] = [x + (i % columns) * 66, y + Math.floor(i / columns) * 46];
    // Drawers side by side are 3 steps apart in the tones. The row is added so that a column
    // doesn't repeat one tone: with 5 columns the drawer below would otherwise be 15 steps on, a
    // multiple of the five tones. The index runs past the list, up to 35 for twelve drawers.
    const tone = pick(['#F7A3B5', '#8CCBE6', '#F2C45E', '#A48BD6', '#74CDB2'], i * 3 + Math.floor(i / columns));
    return (
      rect(left + 2, top + 2, 62, 42, 5, lin([mix(WOOD[0], C.white, 0.4), WOOD[0]])) +
      ring(left + 2, top + 2, 62, 42, 5, WOOD[2], 1, { opacity: 0.5 }) +
      rect(left + 12, top + 8, 42, 16, 3, C.white) +
      rect(left + 16, top + 12, 12, 8, 1.5, tone) +
      line(`M${left + 32} ${top + 14}h17M${left + 32} ${top + 19}h11`, C.plum[300], 1.6) +
      circle(left + 33, top + 34, 4, C.gold[400])
    );
  });

/** An issue of the magazine on its wire. */
const issue = (suit: number, x: number, y: number, turn: number) =>
  group(at(-COVER.w / 2, 0, cover(suit)), { transform: `translate(${x} ${y}) rotate(${turn}) scale(.42)` });

/** An embroidered banner of one attribute, with as many stars as it has levels. */
const banner = (x: number, name: 'charm' | 'grace' | 'lively', stars: number) => {
  // The stars below hang in a shallow curve centred on x, the outer ones higher. Four stars stand
  // at -25.5, -8.5, 8.5 and 25.5 from the middle, at heights 218.5, 223.5, 223.5 and 218.5. A
  // fifth would push the outer centres to 34, just 2 short of the cloth's edge at 36.
  const tone = { charm: C.blush, grace: C.lilac, lively: C.gold }[name];
  return (
    line(`M${x - 42} 122H${x + 42}`, C.gold[500], 5) +
    path(`M${x - 36} 124H${x + 36}V262L${x} 284L${x - 36} 262Z`, lin([tone[200], tone[500]])) +
    path(`M${x - 30} 130H${x + 30}V258L${x} 277L${x - 30} 258Z`, 'none', {
      stroke: C.white,
      'stroke-width': 1.8,
      'stroke-dasharray': '6 4',
      opacity: 0.9,
    }) +
    attributeMedal(x, 168, name, 54) +
    range(stars, i =>
      star(x + (i - (stars - 1) / 2) * 17, 226 + Math.abs(i - (stars - 1) / 2) * -5, 8, '#FFF3C8', C.white),
    )
  );
};

/**
 * Things that stand on a shelf take from their height what they add to their top, so their feet
 * stay level: the archive's books start at 76, 81 or 86 and all end on the board at 120. The new
 * clothes lie at y 150 because the cabinet, placed at 158, begins 8 higher. At the news stand the
 * list of tilts needs one entry for each suit shown.
 */
export const HANDBOOK_ROOMS = {
  /** Every garment of the town has its card. */
  archive: () =>
    storey(
      rect(0, 0, W, H, 0, lin(['#CDEBDD', '#E6F6EE'])) +
        range(60, i =>
          path('M0 0Q-5-8 0-14Q5-8 0 0Z', '#A7D8C2', {
            transform: `translate(${34 + (i % 12) * 60 + (Math.floor(i / 12) % 2) * 30} ${50 + Math.floor(i / 12) * 50}) rotate(${i * 40})`,
            opacity: 0.7,
          }),
        ) +
        lampshade(360, 60, C.mint[500]) +
        cardIndex(44, 158, 4, 3) +
        // what has just come in waits for its label
        at(
          92,
          150,
          rect(-34, -14, 68, 14, 4, '#F7C7D3') +
            rect(-30, -26, 60, 13, 4, '#CFE5F6') +
            rect(-32, -36, 64, 11, 4, '#FFF1D2'),
        ) +
        line('M170 62V44M262 62V44M160 62H274', C.gold[500], 4) +
        hung(192, 66, 74, 'slip', 'mint') +
        hung(240, 66, 74, 'dress', 'rose') +
        rect(596, 120, 96, 7, 3, lin([IVORY[0], IVORY[2]])) +
        fade(596, 127, 96, 9, SHADE, [0.22, 0]) +
        range(6, i =>
          rect(
            602 + i * 14,
            76 + (i % 3) * 5,
            12,
            44 - (i % 3) * 5,
            2,
            pick([C.mint[400], C.blush[400], C.gold[300], C.lilac[300]], i),
          ),
        ),
      OAK,
    ),
  /** Every suit has its issue. */
  newsStand: () =>
    storey(
      stripes('#DDD0F2', '#EFE7FA') +
        lampshade(74, 54, C.lilac[500]) +
        [118, 246]
          .map(y => line(`M392 ${y}H690`, C.gold[500], 3) + fade(392, y + 2, 298, 10, SHADE, [0.16, 0]))
          .join('') +
        [10020, 10014, 10022].map((suit, i) => issue(suit, 440 + i * 100, 122, [-2, 1.5, -1][i]!)).join('') +
        rect(392, 250, 298, 34, 4, lin([IVORY[0], C.lilac[200]])) +
        range(7, i =>
          rect(
            402 + i * 41,
            226 + (i % 2) * 5,
            34,
            34,
            3,
            lin([C.white, pick(['#F6C2C8', '#A9D6EE', '#EDD4A2', '#93DBC5'], i)]),
          ),
        ) +
        rect(388, 256, 306, 30, 5, lin([C.lilac[100], C.lilac[300]])) +
        range(
          3,
          i =>
            rect(276, 64 + i * 44, 84, 6, 3, '#D9B48E') +
            range(5, k => rect(280 + k * 15, 38 + i * 44 + (k % 2) * 4, 12, 26 - (k % 2) * 4, 2, pick(THREADS, k + i))),
        ),
      ['#D9B7C9', '#B08AA8'],
    ),
  /** And who keeps at it is honoured for it. */
  honours: () =>
    storey(
      stripes('#FBE6C2', '#FFF4DE', 48) +
        lampshade(360, 60, C.gold[500]) +
        banner(86, 'charm', 3) +
        banner(186, 'grace', 2) +
        banner(286, 'lively', 4) +
        at(600, 62, rosette([C.blush[300], C.blush[600]]), 1.2) +
        at(644, 84, rosette([C.lilac[300], C.lilac[700]]), 1) +
        at(602, 136, rosette([C.gold[300], C.gold[500]]), 0.9),
      PINE,
    ),
};

/**
 * The props are drawn upwards from about y 0 and then moved to y 30 of the table, so a new one
 * should have its foot at 0 and its height in negative numbers.
 */
export const HANDBOOK_TABLES = {
  // The cards are painted after their box and overlap its upper edge. In the pile each piece
  // begins where the one above ends: -6, -13, -20.
  archive: () =>
    workTable(['#F4FFF9', '#BFE6D5', '#7FBFA4']) +
    at(
      50,
      30,
      rect(-30, -26, 60, 26, 4, lin([WOOD[0], WOOD[1]])) +
        range(7, i => rect(-25 + i * 7, -36 + (i % 3) * 3, 6, 16, 1.5, pick([C.white, '#FFF1D2', '#FDECEA'], i))),
    ) +
    at(
      312,
      30,
      rect(-40, -6, 66, 6, 2, C.blush[400]) +
        rect(-36, -13, 62, 7, 2, C.mint[500]) +
        rect(-38, -20, 64, 7, 2, C.gold[300]),
    ),
  // The issues are piled from the bottom up, 7 thick, from -8 to -36, with the odd ones pushed 4
  // to the right.
  newsStand: () =>
    workTable(['#FBF7FF', '#D9CBEF', '#A88FD6']) +
    at(
      276,
      30,
      range(5, i => rect(-34 + (i % 2) * 4, -8 - i * 7, 76, 7, 1.5, pick([C.white, '#FADADB', '#CBE7F5'], i))),
    ) +
    at(
      50,
      30,
      rect(-22, -30, 44, 30, 6, lin([C.plum[500], C.plum[700]])) +
        circle(0, -15, 10, '#CFEFF5') +
        circle(0, -15, 5, C.plum[900]) +
        rect(-12, -36, 14, 7, 2, C.plum[700]),
    ),
  // Every third mark on the tape is a long one, beginning with the first. The buttons are set at
  // -14 and -13 to match their sizes 7 and 6, which brings both down to the tape's top at -7.
  honours: () =>
    workTable(['#FFF9EC', '#F0D39A', '#C99E58']) +
    at(
      56,
      30,
      path('M-16-34H16Q16-14 4-11V-5H11V0H-11V-5H-4V-11Q-16-14-16-34Z', BRASS) +
        line('M-16-30Q-26-28-18-18M16-30Q26-28 18-18', C.gold[500], 3),
    ) +
    at(
      300,
      30,
      rect(-44, -7, 80, 7, 2, '#F7DD8B') +
        range(12, i => line(`M${-40 + i * 6.4} -7v${i % 3 ? 3 : 5}`, C.gold[700], 1)) +
        sewnButton(-24, -14, 7, C.blush[400], 4) +
        sewnButton(-8, -13, 6, C.mint[400], 2),
    ),
};
