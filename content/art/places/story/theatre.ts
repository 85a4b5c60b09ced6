/*
 * Draws the parts of a theatre stage as strings of SVG, one function to a part, so a caller can
 * layer and move them separately. The functions keep no state of their own; what ties them
 * together is the shared velvet and gold. Within a part the pieces are joined from back to front,
 * since SVG paints later markup over earlier, and several joins rely on that to hide an edge. The
 * y axis runs down, so angles between 0 and pi lie on the lower, nearer side of a circle. Where
 * things vary, numbers are drawn from a generator in a fixed order, and an extra draw shifts those
 * after it.
 */
import { type Attribute, attributeMedal } from '../../kit/attributes.ts';
import { rose } from '../../kit/flowers.ts';
import {
  at,
  BRASS,
  blurBox,
  C,
  circle,
  clip,
  fading,
  glow,
  group,
  lin,
  line,
  mix,
  oval,
  path,
  random,
  range,
  rect,
} from '../../kit/svg.ts';
import { stars } from '../../scenes/sky.ts';
import { fade } from '../fade.ts';
import { floorJoints } from '../floorJoints.ts';

/** The stage of the outfit contest: a rose theatre with gold, seen from the stalls. Its parts move apart from each other. */
const VELVET = ['#E2708A', '#B83F5E', '#7E2443'] as const;

/** Behind the players: a painted garden wall with an arch of light. */
export function backdrop(w: number, h: number, floor = 930): string {
  const next = random(4);
  // The boards have to come after the rings of light. With the default floor they start at y 870,
  // while the outermost ring reaches down to 900, so they cut it off like an arch standing behind
  // the stage.
  return (
    rect(0, 0, w, h, 0, lin(['#5B2A57', ['#93466F', 0.4], ['#E39A9C', 0.72], '#F6C3AE'])) +
    stars(next, 60, [w, 460], { tone: '#FFF3D2', size: [1, 2], alpha: [0.3, 0.7] }) +
    glow(w / 2, 560, 430, '#FFE7C2', 0.9) +
    range(3, i =>
      circle(w / 2, 600, 300 - i * 56, 'none', {
        stroke: ['#FFE9C4', '#FFD3C4', '#FFF6E6'][i]!,
        'stroke-width': 12 - i * 3,
        opacity: 0.55,
      }),
    ) +
    range(28, i => {
      // Runs from pi at the left over the top to 2 pi at the right. Dividing by 27 for 28 lamps
      // puts one on each end, and the radius of 300 is that of the outermost ring, so the lamps
      // sit on its line.
      const a = Math.PI * (1 + i / 27);
      return (
        glow(w / 2 + Math.cos(a) * 300, 600 + Math.sin(a) * 300, 20, '#FFF2C4', 1) +
        circle(w / 2 + Math.cos(a) * 300, 600 + Math.sin(a) * 300, 5.4, '#FFFCEE')
      );
    }) +
    // boards
    path(`M0 ${floor - 60}H${w}V${h}H0Z`, lin(['#B96C62', ['#DE9C80', 0.25], '#8E4A4C'])) +
    floorJoints(
      13,
      w / 2,
      { y: floor - 60, step: 62 },
      { y: h, step: 150 },
      { tone: '#7E3F45', width: 2, opacity: 0.45 },
    ) +
    rect(0, floor - 62, w, 5, 0, '#FFE0C0', { opacity: 0.7 }) +
    oval(w / 2, floor + 30, 330, 60, '#FFE9CF', { opacity: 0.28, filter: blurBox(14, 0, floor - 60, w, 200) })
  );
}

/** One half of the curtain, drawn aside and tied; its inner edge is at the right. 250 wide when open. */
export function curtain(w: number, h: number): string {
  const tie = h * 0.64;
  // The inner edge swings in to 0.3 of the width at the tie and falls back out to 0.48 at the hem.
  // The folds repeat these same factors, so a change here has to be made in fold and back too.
  const edge = `M0 0H${w}C${w} ${h * 0.26} ${w * 0.82} ${h * 0.46} ${w * 0.3} ${tie}C${w * 0.44} ${h * 0.78} ${w * 0.5} ${h * 0.9} ${w * 0.48} ${h}H0Z`;
  const folds = 7;
  const fold = (i: number, part: number) => {
    // The share of the width at which this line starts at the top. Scaling every x of the edge by
    // it makes the folds gather at the tie: for w 250 and u 0.5 the line passes x 125 at the top,
    // 37.5 at the tie and 60 at the hem. With i 6 and part 1, u is 1 and the line is the edge
    // itself.
    const u = (i + part) / folds;
    return `${w * u} 0C${w * u} ${h * 0.26} ${w * u * 0.82} ${h * 0.46} ${w * u * 0.3} ${tie}C${w * u * 0.44} ${h * 0.78} ${w * u * 0.5} ${h * 0.9} ${w * u * 0.48} ${h}`;
  };
  // The same curve as fold, walked from the hem up, with its control points in reverse order. Fold
  // begins without a move command and back ends by closing the path, so M, a fold and a back make
  // one closed strip.
  const back = (i: number, part: number) => {
    const u = (i + part) / folds;
    return `L${w * u * 0.48} ${h}C${w * u * 0.5} ${h * 0.9} ${w * u * 0.44} ${h * 0.78} ${w * u * 0.3} ${tie}C${w * u * 0.82} ${h * 0.46} ${w * u} ${h * 0.26} ${w * u} 0Z`;
  };
  // Each fold is a light strip, a narrow shine inside it and a shadow that ends where the next
  // fold begins. The gold braid is broken off between the tie and 26 below it, where the brass
  // band is laid over the gap.
  return (
    group(path(edge, '#2B0E22'), { transform: 'translate(12 6)', opacity: 0.35, filter: blurBox(8, 0, 0, w + 20, h) }) +
    path(edge, lin([VELVET[1], [VELVET[1], 0.5], VELVET[2]])) +
    range(
      folds,
      i =>
        path(`M${fold(i, 0.1)}${back(i, 0.52)}`, VELVET[0], { opacity: 0.62 }) +
        path(`M${fold(i, 0.2)}${back(i, 0.32)}`, '#FFC0C9', { opacity: 0.4 }) +
        path(`M${fold(i, 0.78)}${back(i, 1)}`, VELVET[2], { opacity: 0.55 }),
    ) +
    line(
      `M${w - 4} 0C${w - 4} ${h * 0.26} ${w * 0.8} ${h * 0.46} ${w * 0.29} ${tie}M${w * 0.3} ${tie + 26}C${w * 0.43} ${h * 0.78} ${w * 0.49} ${h * 0.9} ${w * 0.47} ${h}`,
      C.gold[400],
      6,
    ) +
    // tie with its tassel
    path(
      `M-4 ${tie - 20}Q${w * 0.2} ${tie + 6} ${w * 0.36} ${tie - 14}L${w * 0.36} ${tie + 16}Q${w * 0.18} ${tie + 36} -4 ${tie + 14}Z`,
      BRASS,
    ) +
    at(
      w * 0.33,
      tie + 8,
      circle(0, 0, 12, BRASS) +
        path('M-9 10H9L15 66H-15Z', lin([C.gold[300], C.gold[500]])) +
        range(5, i => line(`M${-8 + i * 4} 14L${-12 + i * 6} 64`, C.gold[700], 1.4, { opacity: 0.5 })),
    )
  );
}

/** The pelmet hangs over everything, with fringe; 150 high in the middle. */
export function pelmet(w: number): string {
  const n = 4;
  const s = w / n;
  const swag = (x: number) => {
    // Serves both as the filled cloth and as the clip for its creases. The creases start 4 units
    // outside at either side, so without the clip they would run into the neighbouring swag.
    const d = `M${x} 0H${x + s}V64Q${x + s / 2} 156 ${x} 64Z`;
    return (
      path(d, lin([VELVET[0], VELVET[1], VELVET[2]])) +
      clip(
        `<path d="${d}"/>`,
        range(4, i =>
          line(
            `M${x - 4} ${14 + i * 15}Q${x + s / 2} ${72 + i * 25} ${x + s + 4} ${14 + i * 15}`,
            i % 2 ? '#FFB9C4' : VELVET[2],
            9,
            { opacity: i % 2 ? 0.32 : 0.38 },
          ),
        ),
      ) +
      range(17, i => {
        const u = i / 16;
        // Height of the hem at u, so that each thread starts exactly on the curve. A quadratic
        // curve from 64 to 64 with its control at 156 gives 64 + 2u(1 - u) * 92, which is this
        // formula: 64 at the ends, 110 in the middle. As the control point lies halfway across, x
        // is simply x + u * s. Change 64 or 156 in the path and this must follow.
        const y = 64 + 4 * u * (1 - u) * 46;
        return line(`M${x + u * s} ${y}V${y + 20}`, i % 2 ? C.gold[300] : C.gold[500], 5);
      }) +
      line(`M${x} 64Q${x + s / 2} 156 ${x + s} 64`, C.gold[300], 7)
    );
  };
  // One more ornament than there are swags, so that every joint and both outer ends are covered.
  // The brass rail comes after them and hides their upper ends.
  return (
    range(n, i => swag(i * s)) +
    range(n + 1, i =>
      at(
        i * s,
        60,
        path('M-13-60H13L17 34Q0 52-17 34Z', lin([VELVET[0], VELVET[2]])) +
          rose(0, -8, 15, ['#FFE9C4', '#E2AE62']) +
          path('M-7 38H7L11 76H-11Z', C.gold[400]),
      ),
    ) +
    rect(0, -2, w, 22, 0, BRASS) +
    range(Math.ceil(w / 30), i => circle(i * 30 + 15, 9, 4.4, '#FFFBEA'))
  );
}

/** A round stand with a rim of light; its top at (x, y). */
export const podium = (x: number, y: number, rx: number, tone: string) =>
  oval(x, y + 42, rx * 1.1, rx * 0.2, '#3A1530', { opacity: 0.35 }) +
  path(
    `M${x - rx} ${y}V${y + 26}A${rx} ${rx * 0.17} 0 0 0 ${x + rx} ${y + 26}V${y}Z`,
    lin([mix(tone, C.white, 0.75), [tone, 0.5], mix(tone, C.plum[900], 0.35)], 'h'),
  ) +
  oval(x, y, rx, rx * 0.17, lin([C.white, mix(tone, C.white, 0.7)])) +
  oval(x, y, rx - 7, rx * 0.17 - 3, 'none', { stroke: C.gold[400], 'stroke-width': 2 }) +
  range(11, i => {
    // From 0.08 pi to 0.92 pi, which is symmetrical about the front: lamp 5 of 0 to 10 stands at
    // 0.5 pi, in the middle. The sines are positive, so the lamps keep to the visible front,
    // halfway down the wall of 26.
    const a = Math.PI * (0.08 + i * 0.084);
    return (
      glow(x + Math.cos(a) * rx, y + 13 + Math.sin(a) * rx * 0.17, 13, '#FFF2C0', 1) +
      circle(x + Math.cos(a) * rx, y + 13 + Math.sin(a) * rx * 0.17, 4.6, '#FFFCEE')
    );
  });

/** A beam from the gallery, from (x, y) to a disc at (tx, ty). */
export const beam = (x: number, y: number, tx: number, ty: number, r: number, tone = '#FFF4D8') =>
  path(
    `M${x - 8} ${y}H${x + 8}L${tx + r} ${ty}H${tx - r}Z`,
    lin([
      [tone, 0, 0.62],
      [tone, 0.7, 0.24],
      [tone, 1, 0.1],
    ]),
  ) + oval(tx, ty, r, r * 0.2, tone, { opacity: 0.35 });

/** Shells with lamps along the edge of the stage. */
export const footlights = (w: number) =>
  rect(0, 34, w, 26, 0, lin([C.gold[300], C.gold[700]])) +
  rect(0, 58, w, 40, 0, lin([VELVET[1], VELVET[2]])) +
  range(9, i => {
    // The middle of each ninth of the width: for w 900 the lamps stand at 50, 150 and so on to
    // 850.
    const x = (i + 0.5) * (w / 9);
    return (
      glow(x, 18, 52, '#FFEDB8', 0.85) +
      path(`M${x - 24} 40Q${x - 24} 10 ${x} 8Q${x + 24} 10 ${x + 24} 40Z`, lin([C.gold[100], C.gold[400]])) +
      range(4, k => line(`M${x} 40L${x - 16 + k * 10.6} 14`, C.gold[700], 1.4, { opacity: 0.5 }))
    );
  });

/** The first rows: heads in the dark, and the lights they wave. */
export function audience(w: number, h: number): string {
  const next = random(8);
  const person = (x: number, y: number, s: number, tone: string, i: number) => {
    const hair = [
      circle(0, -52, 25, tone) + circle(0, -80, 11, tone),
      path('M-26-48Q-28-80 0-80Q28-80 26-48L30-6H-30Z', tone),
      circle(0, -52, 25, tone) + circle(-27, -62, 11, tone) + circle(27, -62, 11, tone),
      circle(0, -54, 24, tone) + path('M14-70Q44-74 40-30Q34-40 20-48Z', tone),
    ][i % 4]!;
    // Body and hair share one tone and melt into a single silhouette. The figure is drawn round
    // its own origin, so s scales it without moving it from (x, y).
    return at(x, y, path('M-46 40Q-46-20-16-26H16Q46-20 46 40Z', tone) + hair, s);
  };
  // The origin lies in the dark handle, so the turn swings the light about the hand.
  const stick = (x: number, y: number, turn: number, tone: string) =>
    group(
      glow(0, -34, 42, tone, 0.85) +
        rect(-4, -62, 8, 54, 4, mix(tone, C.white, 0.6)) +
        rect(-4.5, -10, 9, 26, 4, '#3A1530'),
      { transform: `translate(${x} ${y}) rotate(${turn})` },
    );
  const tones = ['#FF9DB4', '#9BE8CF', '#FFE08A', '#C9B2FF'];
  // Back lights, back heads, front lights, front heads: each row of heads hides the lower ends of
  // the sticks behind it. The back row starts its hairstyles one further on, so the two rows don't
  // begin alike. Spacing is fixed, with the last heads at 710 and 724, and w stretches only the
  // closing shade.
  return (
    range(9, i => (i % 2 ? '' : stick(30 + i * 84, h - 130 + next() * 20, next() * 50 - 25, tones[i % 4]!))) +
    range(9, i => person(i * 88 + 6, h - 62 + (i % 2) * 10, 0.94, '#6A2B50', i + 1)) +
    range(7, i => stick(70 + i * 100, h - 60 + next() * 16, next() * 56 - 28, tones[(i + 1) % 4]!)) +
    range(7, i => person(i * 122 - 8, h + 8, 1.22, '#46193A', i)) +
    fade(0, h - 70, w, 70, '#2B0E22', [0, 0.6])
  );
}

/** The theme of the evening on a rosette. */
export const rosette = (x: number, y: number, s: number, theme: Attribute) =>
  at(
    x,
    y,
    path('M-26 24L-44 92L-22 80L-8 98L0 40ZM26 24L44 92L22 80L8 98L0 40Z', lin([C.gold[300], C.gold[500]])) +
      range(16, i =>
        group(path('M-11-34L0-58L11-34Z', i % 2 ? '#FFF6E2' : C.gold[300]), { transform: `rotate(${i * 22.5})` }),
      ) +
      circle(0, 0, 44, BRASS) +
      attributeMedal(0, 0, theme, 78),
    s,
  );

/** Behind the winner: rays, a wreath of laurel and roses, round (0, 0), about 560 wide. */
export function triumph(): string {
  // The base of the leaf is at the origin and its tip at y -46, so it turns about the point where
  // it is fixed to the ring.
  const leafPath = 'M0 0Q-17-20 0-46Q17-20 0 0Z';
  return (
    glow(0, 0, 420, '#FFF0C0', 1) +
    range(24, i =>
      group(path('M0-60L-24-470H24Z', fading(i % 2 ? '#FFF6DC' : '#FFD9C4', 0, 0.55)), {
        transform: `rotate(${i * 15})`,
      }),
    ) +
    circle(0, 0, 236, 'none', { stroke: C.gold[300], 'stroke-width': 7 }) +
    [-1, 1]
      .map(side =>
        range(15, i => {
          // Starts near the bottom and climbs, side 1 along the left and side -1 along the right.
          // The last leaf is 2.33 radians from the bottom, which leaves the wreath open at the
          // top; the gap at the bottom is covered by the roses, painted last.
          const a = Math.PI / 2 + side * (0.16 + i * 0.155);
          const [x, y] = [Math.cos(a) * 236, Math.sin(a) * 236];
          // Points a leaf along the ring in the direction of growth. At the far left a is 180
          // degrees and the turn 360, at the far right both are 0: upright in either case.
          const turn = (a * 180) / Math.PI + (side > 0 ? 180 : 0);
          // Multiplying the tilt by side mirrors the pair: the paler leaf leans into the ring, the
          // darker one out of it.
          return (
            group(path(leafPath, lin(['#FFF0C4', C.gold[500]])), {
              transform: `translate(${x} ${y}) rotate(${turn + 30 * side})`,
            }) +
            group(path(leafPath, lin([C.gold[200], '#B98A3E'])), {
              transform: `translate(${x} ${y}) rotate(${turn - 34 * side})`,
            })
          );
        }),
      )
      .join('') +
    [-2, -1, 0, 1, 2]
      .map(i =>
        rose(
          i * 40,
          232 - Math.abs(i) * 9,
          i ? 25 - Math.abs(i) * 3 : 32,
          i % 2 ? ['#FFF3EE', '#F3B7BF'] : ['#FFB3C0', '#C9486A'],
        ),
      )
      .join('')
  );
}
/** A wide ribbon for the verdict, 620 x 130; its words come from the game. */
export const verdict = (
  w = 620,
  [light, mid, deep]: readonly [string, string, string] = [C.blush[400], C.blush[600], C.blush[700]],
) =>
  path(`M0 44H110V120H0L30 82Z`, lin([mid, deep])) +
  path(`M${w} 44H${w - 110}V120H${w}L${w - 30} 82Z`, lin([mid, deep])) +
  path(`M66 98L110 120V98ZM${w - 66} 98L${w - 110} 120V98Z`, mix(deep, C.plum[900], 0.4)) +
  path(`M66 20Q${w / 2} -10 ${w - 66} 20V98Q${w / 2} 68 66 98Z`, lin([light, mid])) +
  path(`M76 25Q${w / 2} -4 ${w - 76} 25M76 91Q${w / 2} 62 ${w - 76} 91`, 'none', {
    stroke: '#FFF0DC',
    'stroke-width': 2.4,
    'stroke-dasharray': '11 8',
  });
/** Paper and petals in the air. */
export function confetti(w: number, h: number, count = 76, seed = 3): string {
  const next = random(seed);
  return range(count, i => {
    const tone = ['#FFE49A', C.white, '#FFA9BA', '#A9EBD4', '#D3BFFF'][i % 5]!;
    const k = 0.7 + next() * 1.1;
    // This at is a number and hides the imported helper of that name within the callback.
    const [at, y] = [next() * w, next() * h];
    // Nothing flies before the winner.
    const x = Math.abs(at - w / 2) < w * 0.22 && y > h * 0.2 ? (at * 2) % w : at;
    // Drops pieces that were moved and still landed in the middle. For w 1000, 400 goes to 800 and
    // stays, but 300 goes to 600 and is left out, so count is an upper limit.
    if (Math.abs(x - w / 2) < w * 0.2 && y > h * 0.2) return '';
    return group(i % 3 ? rect(-5, -10, 10, 20, 3, tone) : path('M0 0Q12-10 20 0Q10 12 0 0Z', tone), {
      transform: `translate(${x} ${y}) rotate(${next() * 360}) scale(${k})`,
    });
  });
}
