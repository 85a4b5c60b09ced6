/*
 * Builds the embroidered patches of a guild from a table: the id picks a row, and the row names a
 * shape, two colours and a sign. The shape's outline serves three times, for the shadow, the cloth
 * and the stitched edge, so they fit each other. The signs are functions, so only the chosen one
 * is sewn. Everything shares one ground of 128 with its middle at 64, 64, which `satin` relies on
 * when it turns its threads.
 */
import { blurBox, C, mix, path, range } from '../../kit/svg.ts';
import { backstitch, knot, overlock, satin } from './embroidery.ts';

/** The emblems that a guild can choose: embroidered patches, 128 x 128. Each has a cloth, an edge, and one sign. */

const SHAPES = {
  round: 'M64 6A58 58 0 0 1 64 122A58 58 0 0 1 64 6Z',
  shield: 'M14 22Q40 22 64 8Q88 22 114 22Q118 84 64 121Q10 84 14 22Z',
  flower: `M64 15${range(8, i => {
    const a = ((i + 1) * Math.PI) / 4 - Math.PI / 2;
    return `A21 21 0 0 1 ${(64 + 49 * Math.cos(a)).toFixed(1)} ${(64 + 49 * Math.sin(a)).toFixed(1)}`;
  })}Z`,
  lozenge: 'M56 10Q64 3 72 10L118 56Q125 64 118 72L72 118Q64 125 56 118L10 72Q3 64 10 56Z',
} as const;

/**
 * A flower of `n` petals round `x`, `y`, with `turn` in radians. Later petals overlap earlier
 * ones, so the last lies on both its neighbours.
 */
const petals = (x: number, y: number, r: number, n: number, tone: string, turn = 0) =>
  range(n, i => {
    const a = (i / n) * Math.PI * 2 + turn;
    const [c, s] = [Math.cos(a), Math.sin(a)];
    // A petal is described once, along its axis and across it, in parts of `r`; this turns it by
    // `a` and moves it into place. For the rose's first petal, at 64, 60 with `r` 34 and pointing
    // up, the tip `p(1, 0)` comes to 64, 26.
    const p = (along: number, across: number) =>
      `${(x + (c * along - s * across) * r).toFixed(1)} ${(y + (s * along + c * across) * r).toFixed(1)}`;
    // The threads run along the petal, so they turn with it; `satin` wants degrees where `a` is in
    // radians.
    return satin(
      `M${p(0.1, 0)}C${p(0.3, -0.52)} ${p(0.9, -0.5)} ${p(1, 0)}C${p(0.9, 0.5)} ${p(0.3, 0.52)} ${p(0.1, 0)}Z`,
      i % 2 ? tone : mix(tone, C.white, 0.16),
      (a * 180) / Math.PI,
      2.6,
    );
  });

/**
 * Within a sign the order is the order of sewing: later pieces lie on top. Small pieces get a
 * `gap` below the usual 2.6, which sets their threads closer.
 */
const SIGNS = {
  // The inner ring is turned by 0.62, about 35.5 degrees and so nearly half the step of 72 between
  // five petals: its petals lie over the gaps of the outer ring.
  rose: () =>
    satin('M34 80Q16 74 18 92Q36 100 52 88Z', '#6DB894', 20) +
    satin('M94 80Q112 74 110 92Q92 100 76 88Z', '#7FC7A2', -20) +
    petals(64, 60, 34, 5, '#F7A9B8', -Math.PI / 2) +
    petals(64, 60, 21, 5, '#EE7F97', -Math.PI / 2 + 0.62) +
    satin('M64 50A10 10 0 0 1 64 70A10 10 0 0 1 64 50Z', '#C9506D', 60, 2.1),
  swan: () =>
    satin('M34 90Q64 78 95 90Q88 100 64 100Q41 100 34 90Z', '#8FC4E4', 0) +
    satin(
      'M43 40Q43 27 54 27Q65 28 61 42Q54 54 58 62Q76 46 99 58Q98 87 69 89Q41 89 42 67Q43 55 50 46Q52 38 43 40Z',
      '#FFFFFF',
      28,
    ) +
    satin('M64 70Q77 55 97 61Q92 79 71 79Z', '#E3ECF8', 58, 2.3) +
    satin('M43 34L31 39L43 43Z', '#F2A45A', 0, 2.1) +
    knot(51, 35, '#3F2338', 2.1),
  crown: () =>
    satin('M38 80L31 49L50 61L64 38L78 61L97 49L90 80Z', '#F6CF74', 90) +
    satin('M38 82H90V92Q64 97 38 92Z', '#E3A93F', 0) +
    knot(31, 46, '#F28FA5', 4.4) +
    knot(64, 34, '#F28FA5', 5.4) +
    knot(97, 46, '#F28FA5', 4.4) +
    range(3, i => knot(48 + i * 16, 88, i % 2 ? '#FFFFFF' : '#F28FA5', 3)),
  // The right wings mirror the left, x becoming 128 - x and the turn of the threads changing its
  // sign. Change both sides together; the body comes later and covers the join.
  butterfly: () =>
    satin('M62 58Q40 18 20 32Q14 62 60 68Z', '#B99BEA', 40) +
    satin('M66 58Q88 18 108 32Q114 62 68 68Z', '#B99BEA', -40) +
    satin('M60 68Q30 70 32 94Q52 104 63 74Z', '#F7B4CB', 60) +
    satin('M68 68Q98 70 96 94Q76 104 65 74Z', '#F7B4CB', -60) +
    knot(34, 44, '#FFF3CF', 4.4) +
    knot(94, 44, '#FFF3CF', 4.4) +
    knot(46, 88, '#FFFFFF', 3.4) +
    knot(82, 88, '#FFFFFF', 3.4) +
    satin('M64 46Q69 50 68 70L64 96L60 70Q59 50 64 46Z', '#5C4470', 0, 2.2) +
    backstitch('M62 46Q56 34 46 32M66 46Q72 34 82 32', '#5C4470', 2.4, '4 1.6'),
  // Two arcs between the same ends leave the crescent. The ends are about 52.8 apart, so the inner
  // radius of 27 is just enough: below half that distance SVG would enlarge the arc by itself.
  moon: () =>
    satin('M66 31A31 31 0 1 0 90 78A27 27 0 0 1 66 31Z', '#FFE7A3', 62) +
    satin('M82 38L85.5 48.5L96 52L85.5 55.5L82 66L78.5 55.5L68 52L78.5 48.5Z', '#FFFFFF', 0, 2.1) +
    knot(94, 68, '#FFFFFF', 2.2) +
    knot(30, 40, '#FFFFFF', 2.1) +
    knot(64, 104, '#FFFFFF', 2.2),
  // The handles are edges without a filling, so the cloth shows through the loops. The knot comes
  // last, over the crossing of the blades.
  scissors: () =>
    satin('M58 66L75 26Q82 25 80 33L68 70Z', '#DDE6F0', 66, 2.2) +
    satin('M70 66L53 26Q46 25 48 33L60 70Z', '#FFFFFF', -66, 2.2) +
    overlock('M56 74A11 13 20 1 0 52 97A11 13 20 0 0 61 77Z', '#F2899F', 6) +
    overlock('M72 74A11 13 -20 1 1 76 97A11 13 -20 0 1 67 77Z', '#F2899F', 6) +
    knot(64, 66, '#E3A93F', 4.6),
  cat: () =>
    satin(
      'M36 34Q46 36 54 46Q64 43 74 46Q82 36 92 34Q95 46 93 56Q99 64 97 72Q92 95 64 95Q36 95 31 72Q29 64 35 56Q33 46 36 34Z',
      '#6B5684',
      90,
    ) +
    satin('M41 42Q46 45 48 50L41 55Z', '#F7B4CB', 30, 2.1) +
    satin('M87 42Q82 45 80 50L87 55Z', '#F7B4CB', -30, 2.1) +
    satin('M50 59A6 7.5 0 0 1 50 74A6 7.5 0 0 1 50 59Z', '#FFE7A3', 0, 2.1) +
    satin('M78 59A6 7.5 0 0 1 78 74A6 7.5 0 0 1 78 59Z', '#FFE7A3', 0, 2.1) +
    knot(51, 67, '#3F2338', 2.3) +
    knot(77, 67, '#3F2338', 2.3) +
    knot(64, 77, '#F7B4CB', 3) +
    backstitch('M64 80Q59 87 54 82M64 80Q69 87 74 82', '#F7DCE6', 2, '4 1.2') +
    backstitch('M36 75L20 72M37 80L22 82M92 75L108 72M91 80L106 82', '#8F7AA8', 1.8, '5 1.2'),
  bow: () =>
    satin('M60 66L40 104L54 98L62 108L66 68Z', '#E9728B', 60) +
    satin('M68 66L88 104L74 98L66 108L62 68Z', '#E9728B', -60) +
    satin('M62 56Q36 24 20 38Q14 60 24 76Q42 80 62 64Z', '#F59CAF', 10) +
    satin('M66 56Q92 24 108 38Q114 60 104 76Q86 80 66 64Z', '#F59CAF', -10) +
    satin('M56 50H72Q78 60 72 72H56Q50 60 56 50Z', '#D9587A', 90),
  bird: () =>
    satin('M24 84L40 66Q44 38 70 38Q88 38 92 56L104 62L92 66Q90 92 62 92Q46 92 42 82Z', '#7DB9E8', 12) +
    satin('M50 66Q66 54 82 64Q74 84 54 82Z', '#4F8FC6', 40, 2.3) +
    satin('M58 92Q80 92 88 76Q74 76 64 86Z', '#FFF2DA', 0, 2.2) +
    satin('M92 54L106 61L92 66Z', '#F2A45A', 0, 2.1) +
    knot(80, 54, '#3F2338', 2.2) +
    backstitch('M60 92V104M70 92V104', '#E08E45', 2.4, '5 1.4'),
  hat: () =>
    satin('M28 72Q64 56 100 72Q96 85 64 85Q32 85 28 72Z', '#F6DDA6', 0) +
    satin('M45 69Q43 38 64 38Q85 38 83 69Q64 62 45 69Z', '#FBE8BE', 90) +
    satin('M44.5 59Q64 52 83.5 59L83 69Q64 62 45 69Z', '#E9728B', 0, 2.3) +
    petals(80, 62, 11, 5, '#FFFFFF') +
    knot(80, 62, '#F2B33D', 3.4),
  // The circles are two half arcs each, because an SVG arc that ends where it starts draws
  // nothing.
  button: () =>
    satin('M64 24A38 38 0 0 1 64 100A38 38 0 0 1 64 24Z', '#7FD0B5', 24) +
    overlock('M64 30A32 32 0 0 1 64 94A32 32 0 0 1 64 30Z', '#4FB394', 4) +
    range(4, i => knot(i % 2 ? 74 : 54, i > 1 ? 72 : 52, '#1D6B58', 5)) +
    backstitch('M54 52L74 72M74 52L54 72', '#FFF2DA', 3.6, '26 1'),
  heart: () =>
    satin('M64 102C14 70 18 34 40 30C54 28 62 38 64 46C66 38 74 28 88 30C110 34 114 70 64 102Z', '#F0788F', 35) +
    backstitch(
      'M64 90C30 66 30 42 43 39C54 37 61 46 64 54C67 46 74 37 85 39C98 42 98 66 64 90Z',
      '#FFE3E8',
      2.4,
      '6 3',
    ),
};

type Emblem = [shape: keyof typeof SHAPES, cloth: string, edge: string, sign: keyof typeof SIGNS];
/** By the id of the emblem, from 1 on. */
const EMBLEMS: Emblem[] = [
  ['round', '#FFF1EC', '#D9587A', 'rose'],
  ['shield', '#4F6FA8', '#F0C777', 'swan'],
  ['flower', '#B6496A', '#F6CF74', 'crown'],
  ['round', '#FFF6DF', '#8F6CC4', 'butterfly'],
  ['shield', '#4A3F7C', '#B7A5E8', 'moon'],
  ['lozenge', '#2F8A75', '#F0DFB4', 'scissors'],
  ['flower', '#F8D9E2', '#6B5684', 'cat'],
  ['round', '#FDE9C9', '#D9587A', 'bow'],
  ['lozenge', '#FFF4E4', '#4F8FC6', 'bird'],
  ['shield', '#7FC3B0', '#FFF4E4', 'hat'],
  ['round', '#FFF1D6', '#2F8A75', 'button'],
  ['flower', '#FFF1EC', '#8F6CC4', 'heart'],
];
/**
 * Valid ids run from 1 to this number. An id is a place in the table, so new rows belong at the
 * end; one put in between would give later ids another emblem.
 */
export const emblemCount = EMBLEMS.length;

/** 128 x 128. */
export function guildEmblem(id: number): string {
  // Id 6 reads row 5: the lozenge with the scissors. The `!` checks nothing at run time, so an id
  // outside the table throws here.
  const [shape, cloth, edge, sign] = EMBLEMS[id - 1]!;
  const d = SHAPES[shape];
  // The stroke widens the shadow by 4 on each side, since the sewn edge also reaches beyond the
  // outline, by 5.3. Moved down by 3.6, the shadow shows below the patch.
  const shadow = path(d, C.plum[900], {
    stroke: C.plum[900],
    'stroke-width': 8,
    'stroke-linejoin': 'round',
    opacity: 0.42,
    filter: blurBox(2.2, 0, 0, 128, 128),
    transform: 'translate(0.6 3.6)',
  });
  // The edge is sewn last: it runs along the line where the cloth is clipped and hides the cut
  // ends of the threads.
  return shadow + satin(d, cloth, -45, 2.9) + SIGNS[sign]() + overlock(d, edge);
}
