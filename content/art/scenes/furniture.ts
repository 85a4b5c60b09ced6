/*
 * Draws furniture for a shop's interior as SVG strings, standing on a floor line at y = 0 with a
 * flat shadow painted first. For the rail and the dressing table x is the left end, for the plant
 * and the stool it is the middle. Most colours go through the light's `t`, but the garments from
 * `hung` receive no light and the mirror's bulbs glow by day as well.
 */
import { at, C, circle, each, glow, lin, line, oval, type Point, path, range, rect } from '../kit/svg.ts';
import { hung } from './clothes.ts';
import type { Light } from './light.ts';

const white = C.white;
/**
 * Tips of the fronds, in painting order: the two low ones come last and lie over the rest. The
 * index also alternates the two greens, so reordering recolours the plant.
 */
const FRONDS: Point[] = [[-58, -200], [-34, -244], [0, -262], [36, -240], [60, -196], [-46, -150], [48, -146]]; // biome-ignore format: a table
const BLOSSOMS: Point[] = [[-9, -46], [3, -54], [12, -42]]; // biome-ignore format: a table

/** Rail with clothes. */
export const rail = (x: number, y: number, L: Light, w = 180) =>
  at(
    x,
    y,
    oval(w / 2, 0, w * 0.56, 9, L.t(C.plum[700]), { opacity: 0.16 }) +
      line(
        `M8 0V-300Q8-314 22-314H${w - 22}Q${w - 8}-314 ${w - 8}-300V0M-6 0H22M${w - 22} 0H${w + 6}M8-34H${w - 8}`,
        L.t(C.gold[500]),
        6,
      ) +
      line('M10-40V-300Q10-311 22-311', L.t(C.gold[200]), 2) +
      hung(38, -290, 176, 'coat', 'gold') +
      hung(72, -290, 168, 'dress', 'rose') +
      hung(108, -290, 176, 'slip', 'mint') +
      hung(140, -290, 186, 'gown', 'lilac') +
      range(4, i => {
        // Hangers fall at 38, 72, 106 and 140 to meet the garments placed by hand above, so move
        // both together. None of them depends on `w`, which only stretches the rail and shifts the
        // right-hand box. Below a width of 174 the lids of the two boxes overlap.
        const cx = 38 + i * 34;
        return line(
          `M${cx}-300V-314Q${cx + 8}-320 ${cx + 6}-310M${cx - 18}-282L${cx}-298L${cx + 18}-282`,
          L.t(C.plum[400]),
          3,
        );
      }) +
      rect(30, -62, 54, 28, 5, L.t(C.mint[300])) +
      rect(27, -70, 60, 12, 4, L.t(C.mint[200])) +
      rect(w - 84, -56, 50, 22, 5, L.t(C.blush[300])) +
      rect(w - 87, -62, 56, 11, 4, L.t(C.blush[200])),
  );
export const plant = (x: number, y: number, L: Light, s = 1) =>
  at(
    x,
    y,
    oval(0, 0, 46, 8, L.t(C.plum[700]), { opacity: 0.16 }) +
      each(FRONDS, ([a, b], i) => {
        // Out to the tip along one curve and back along another that bulges further. The + 10
        // gives the upright frond, where a = 0, its width; without it both curves would lie on one
        // line. The roots at -70 disappear behind the pot, which is painted afterwards.
        const frond = `M0-70Q${a * 0.3} ${b * 0.7} ${a} ${b}Q${a * 1.25 + 10} ${b * 0.72} 0-70Z`;
        const vein = `M0-70Q${a * 0.5} ${b * 0.72} ${a} ${b}`;
        return path(frond, L.t(i % 2 ? '#8FCFAF' : '#74BE9C')) + line(vein, L.t('#CDEBD7'), 2, { opacity: 0.7 });
      }) +
      path('M-38-78H38L28 0H-28Z', lin([L.t(white), L.t('#EBD3C6')])) +
      rect(-42, -84, 84, 14, 6, L.t(white)) +
      rect(-34, -50, 68, 5, 2, L.t(C.gold[300])),
    s,
  );
/** Dressing table with round mirror. */
export const vanity = (x: number, y: number, L: Light) =>
  at(
    x,
    y,
    oval(95, 0, 110, 10, L.t(C.plum[700]), { opacity: 0.16 }) +
      line('M18 0L24-60M172 0L166-60', L.t(C.gold[500]), 7) +
      circle(95, -250, 80, L.t(C.gold[400])) +
      circle(95, -250, 73, lin(L.lit ? ['#8F8AC0', '#C6BEDF'] : ['#E2F2F8', '#FFF7F3'], 'd')) +
      path('M44-210L120-312L142-296L66-190Z', white, { opacity: 0.35 }) +
      range(9, i => {
        // Nine bulbs from 0.9π to 2.1π. As y points down, the arc passes over the top, with i = 4
        // at 1.5π, the point (95, -338), and leaves a gap at the bottom where the table stands.
        const a = Math.PI * (0.9 + i * 0.15);
        const [p, q] = [95 + Math.cos(a) * 88, -250 + Math.sin(a) * 88];
        return glow(p, q, 20, '#FFE7AE', 0.8) + circle(p, q, 7, '#FFF6DD');
      }) +
      rect(0, -160, 190, 14, 6, L.t(white)) +
      rect(8, -148, 174, 88, 10, lin([L.t('#FFF6F1'), L.t('#F4D8D2')])) +
      range(
        2,
        i =>
          rect(18 + i * 80, -138, 74, 66, 7, 'none', { stroke: L.t(C.gold[300]), 'stroke-width': 2 }) +
          circle(55 + i * 80, -106, 5, L.t(C.gold[500])),
      ) +
      at(40, -160, rect(-10, -32, 20, 32, 5, L.t(C.blush[300])) + rect(-5, -42, 10, 11, 2, L.t(C.gold[400]))) +
      at(66, -160, rect(-7, -24, 14, 24, 3, L.t(C.lilac[300])) + circle(0, -28, 6, L.t(C.gold[400]))) +
      at(
        150,
        -160,
        rect(-12, -26, 24, 26, 6, L.t(C.sky[200])) +
          each(BLOSSOMS, ([a, b]) => {
            const head = circle(a, b, 9, L.t(C.blush[400])) + circle(a - 2, b - 2, 4, L.t(C.blush[200]));
            // Stalk first, so that the blossom covers its end.
            return line(`M0-24L${a} ${b}`, L.t('#7DBE9F'), 3) + head;
          }),
      ),
  );
/**
 * The legs run up to -44, behind the cushion whose lower edge is at -36, so no gap shows between
 * them.
 */
export const stool = (x: number, y: number, L: Light) =>
  at(
    x,
    y,
    oval(0, 0, 58, 8, L.t(C.plum[700]), { opacity: 0.16 }) +
      line('M-36-4L-30-44M36-4L30-44', L.t(C.gold[500]), 6) +
      path(
        'M-52-66Q-52-86 0-86Q52-86 52-66V-46Q52-36 0-36Q-52-36-52-46Z',
        lin([L.t(C.blush[300]), L.t(C.blush[500])]),
      ) +
      oval(0, -70, 50, 14, L.t(C.blush[200])),
  );
