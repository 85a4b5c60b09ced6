/*
 * Builds SVG strings for a spotlight: a dark square with a round opening, a stitched ring with its
 * needle, and a pointing glove. Each drawing depends on its arguments alone, so whoever places
 * them must match the ring's radius to the opening, which is 0.4 of the square's side.
 */
import { sparkle } from '../../kit/marks.ts';
import { at, C, circle, group, lin, line, path, rad, range, rect } from '../../kit/svg.ts';

/** What leads a newcomer: dusk over the game, a ring sewn in golden thread, and a gloved hand. */
export const SHADE = { tone: '#2E1730', alpha: 0.72 } as const;

/** Fills the square of the lit hole: clear in a circle, as dark as the rest at its corners. */
export function lightHole(size: number): string {
  // Size 200 gives a hole of radius 80 between y 20 and y 180. It takes two half arcs, because an
  // arc that ends where it starts draws nothing; the even-odd fill then leaves the circle empty.
  const r = size / 2;
  const mask = `M0 0H${size}V${size}H0ZM${r} ${r * 0.2}A${r * 0.8} ${r * 0.8} 0 1 0 ${r} ${r * 1.8}A${r * 0.8} ${r * 0.8} 0 1 0 ${r} ${r * 0.2}Z`;
  return (
    path(mask, SHADE.tone, { opacity: SHADE.alpha, 'fill-rule': 'evenodd' }) +
    circle(
      r,
      r,
      r * 0.8,
      rad([
        ['#FFF3C4', 0, 0],
        ['#FFF3C4', 0.88, 0],
        ['#FFE9A8', 1, 0.6],
      ]),
    )
  );
}

/** The golden thread about the lit hole, as far as the needle has come: radius r, with 34 px of room. `shine` is a place that glitters. */
export function sewnRing(r: number, sewn = 1, shine = 0): string {
  const m = r + 34;
  // Rounding to whole stitches lets the ring close evenly: radius 100 gives 628 / 30, so 21
  // stitches of about 17 degrees.
  const count = Math.round((2 * Math.PI * r) / 30);
  const turn = (2 * Math.PI) / count;
  // Angles run clockwise from the top, hence sine for x and minus cosine for y.
  const point = (angle: number, by = r) => `${m + by * Math.sin(angle)} ${m - by * Math.cos(angle)}`;
  const stitches = range(Math.round(count * sewn), i => {
    // A stitch fills 0.64 of its step, with 0.18 free on both sides.
    const from = (i + 0.18) * turn;
    return `M${point(from)}A${r} ${r} 0 0 1 ${point(from + 0.64 * turn)}`;
  });
  const thread = (tone: string, width: number, more = {}) =>
    path(stitches, 'none', { stroke: tone, 'stroke-width': width, 'stroke-linecap': 'round', ...more });
  // While sewing, the needle sits at the exact fraction, though stitches come whole; once done it
  // rests at the upper left.
  const end = sewn < 1 ? sewn * 2 * Math.PI : -0.78;
  const [x, y] = [m + r * Math.sin(end), m - r * Math.cos(end)];
  // `shine` counts in turns, so 0.25 is the right-hand side; it shows only on a finished ring.
  const glitter = (at: number, size: number) => {
    const angle = 2 * Math.PI * (shine + at);
    return sparkle(m + r * Math.sin(angle), m - r * Math.cos(angle), size, '#FFF6D2');
  };
  return (
    circle(m, m, r + 2, 'none', { stroke: '#FFE9A8', 'stroke-width': 20, opacity: 0.28 * sewn }) +
    thread('#B98A3E', 8, { opacity: 0.55, transform: 'translate(0 2)' }) +
    thread(lin(['#FFFBEA', '#FFD873']), 7) +
    group(
      path('M-3 0L0-58L3 0Q3 12 0 12Q-3 12-3 0Z', lin([C.white, '#C3D0DB'])) + path('M-1.2 2H1.2V8H-1.2Z', '#6A5470'),
      { transform: `translate(${x} ${y}) rotate(${sewn < 1 ? (end * 180) / Math.PI + 80 : 38})` },
    ) +
    (sewn < 1 ? '' : glitter(0, 15) + glitter(0.35, 10) + glitter(0.68, 8))
  );
}

export function hand(): string {
  const ink = '#B98AA6';
  const glove = lin([C.white, ['#FFFAFB', 0.5], '#F1DCE6']);
  const shape =
    'M52 4C60 4 63 10 63 18V66Q66 58 74 58Q83 59 83 69Q87 63 94 65Q101 67 101 76Q106 73 111 77Q116 81 114 90L108 118Q103 136 88 142H56Q42 138 36 122L21 92Q16 82 23 77Q30 73 36 81L41 89V18C41 10 44 4 52 4Z';
  // The cuff comes last so that its band hides the upper half of the pearls.
  return (
    group(path(shape, C.plum[900]), { transform: 'translate(6 9)', opacity: 0.35 }) +
    path(shape, glove, { stroke: ink, 'stroke-width': 2.6, 'stroke-linejoin': 'round' }) +
    line('M63 66V88M83 69V90M101 76V94', ink, 2.2) +
    line('M54 96V124M68 98V126M82 98V124', '#E3C3D3', 2.2) +
    path('M47 14Q46 30 47 56', 'none', { stroke: C.white, 'stroke-width': 4, 'stroke-linecap': 'round' }) +
    range(6, i => circle(46 + i * 10.4, 150, 8.4, C.white, { stroke: ink, 'stroke-width': 1.6 })) +
    rect(40, 136, 64, 14, 7, lin([C.blush[300], C.blush[500]])) +
    at(
      72,
      143,
      path('M0 0Q-18-16-21 0Q-18 16 0 0Q18 16 21 0Q18-16 0 0Z', lin([C.blush[300], C.blush[600]])) +
        circle(0, 0, 4.6, C.gold[300]),
    )
  );
}
