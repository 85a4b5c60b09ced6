/*
 * Builds round frames as SVG strings: a ring with ornaments set on it. An ornament is drawn about
 * its own origin; `on` moves it to the top of the ring, then turns it about the middle by its
 * angle, and hands `draw` the index in the list, not the angle. Later parts cover earlier ones, so
 * the band comes first. The table's type takes any string as a key, so a name that is not in it
 * gives undefined.
 */
import { gem, heart, sparkle, star } from '../kit/marks.ts';
import { at, C, circle, group, lin, line, oval, path, pick, range } from '../kit/svg.ts';

/** Frames around a round head picture of 200 pixels; each fills 260 x 260. */
const M = 130;
/**
 * With the default width of 15 the band reaches from 97.5 to 112.5 and so covers the picture's
 * edge at 100. Beyond this radius 25 are left before the drawing ends.
 */
const R = 105;

/** The ring itself, with a light line inside. */
const band = (tones: string[], width = 15, light = '#FFFFFF') =>
  circle(M, M, R, 'none', { stroke: lin(tones, 'd'), 'stroke-width': width }) +
  circle(M, M, R - width / 2 + 2.5, 'none', { stroke: light, 'stroke-width': 1.8, opacity: 0.8 }) +
  circle(M, M, R + width / 2 - 2, 'none', { stroke: light, 'stroke-width': 1.2, opacity: 0.5 });

/** Draws something, upright to the ring, at angles in degrees; 0 is at the top, 90 at the right. */
const on = (angles: readonly number[], draw: (i: number) => string, radius = R) =>
  angles.map((angle, i) => group(at(M, M - radius, draw(i)), { transform: `rotate(${angle} ${M} ${M})` })).join('');
/**
 * `from` shifts the whole row: round(12, 15) gives 15, 45 and so on to 345, which keeps 0 free.
 */
const round = (count: number, from = 0) => Array.from({ length: count }, (_, i) => from + (i * 360) / count);

/**
 * A petal reaches out to 1.14 times `size`, so size 19 makes a flower of nearly 22 in radius. The
 * core hides where the petals meet.
 */
const blossom = (size: number, petal: string, core: string) =>
  range(5, i =>
    group(oval(0, -size * 0.58, size * 0.42, size * 0.56, lin(['#FFFFFF', petal])), { transform: `rotate(${i * 72})` }),
  ) + circle(0, 0, size * 0.24, core);

/**
 * `size` is half the length. The curve gets half as far out as its control points, so size 15
 * gives a leaf 30 long and 9.3 wide.
 */
const leaf = (size: number, tone: string, deep: string) =>
  path(
    `M0 ${-size}Q${size * 0.62} ${-size * 0.3} 0 ${size}Q${-size * 0.62} ${-size * 0.3} 0 ${-size}Z`,
    lin([tone, deep]),
  ) + line(`M0 ${-size * 0.6}V${size * 0.8}`, '#FFFFFF', 1.2, { opacity: 0.6 });

const bow = (light: string, deep: string) =>
  path('M-4 4L-26 34L-12 32L-6 42L4 8ZM4 4L26 34L12 32L6 42L-4 8Z', deep) +
  path('M0 0C-20 -26 -46 -20 -42 2Q-40 22 0 6ZM0 0C20 -26 46 -20 42 2Q40 22 0 6Z', lin([light, deep])) +
  path('M-6 0Q-22 -12 -34 -6M6 0Q22 -12 34 -6', 'none', {
    stroke: '#FFFFFF',
    'stroke-width': 2.4,
    opacity: 0.6,
    'stroke-linecap': 'round',
  }) +
  circle(0, 3, 9, lin([light, deep])) +
  circle(-2, 0, 3, '#FFFFFF', { opacity: 0.6 });

const pearl = (r: number) =>
  circle(0, 0, r, lin(['#FFFFFF', '#E6D6DF'])) + circle(-r * 0.3, -r * 0.35, r * 0.3, '#FFFFFF');

const flake = (r: number) =>
  range(6, i =>
    group(
      line(`M0 0V${-r}M0 ${-r * 0.6}L${r * 0.28} ${-r * 0.86}M0 ${-r * 0.6}L${-r * 0.28} ${-r * 0.86}`, '#FFFFFF', 2.6),
      {
        transform: `rotate(${i * 60})`,
      },
    ),
  );

const crown =
  path('M-30 12L-34 -20L-15 -4L0 -30L15 -4L34 -20L30 12Q0 20 -30 12Z', lin(['#FFE9A8', '#E0A63A'])) +
  path('M-29 6Q0 14 29 6L30 12Q0 20 -30 12Z', C.gold[500]) +
  gem(0, 0, 6, C.blush[500]) +
  circle(-34, -21, 4, C.gold[300]) +
  circle(34, -21, 4, C.gold[300]) +
  circle(0, -31, 4.6, C.gold[300]);

/** By the picture's name. */
export const HEAD_FRAMES: Record<string, () => string> = {
  plain: () => band(['#FFE9BF', '#E3B565', '#FFE2A6'], 11),
  // The sizes are looked up by index, so a list needs as many of them as there are angles.
  sakura: () =>
    band(['#FFE1E8', '#F7A9BE']) +
    on([-64, -46, -30], i => blossom([13, 19, 12][i]!, '#FBB4C6', '#F2D06B')) +
    on([118, 136, 154], i => blossom([12, 20, 13][i]!, '#FBB4C6', '#F2D06B')) +
    on([20, 200], () => oval(0, 0, 4, 7, '#FBB4C6')),
  mint: () =>
    band(['#DDF7EC', '#83CFB1']) +
    on([-78, -64, -50, -36, -22], i =>
      group(leaf(15, '#A9E5CB', '#4FAF89'), { transform: `rotate(${i % 2 ? 46 : 118})` }),
    ) +
    on([102, 116, 130, 144, 158], i =>
      group(leaf(15, '#A9E5CB', '#4FAF89'), { transform: `rotate(${i % 2 ? 46 : 118})` }),
    ) +
    on([-8, 172], () => pearl(6)),
  // At 180 degrees the bow would hang upside down, so it is turned by another 180. Radius 91 puts
  // its middle at y 221, and the tails, reaching 42 * 0.92 below it, end at 259.6, just inside
  // 260.
  ribbon: () =>
    band(['#FFF6F1', '#F5C6CF']) +
    range(28, i => on([(i * 360) / 28], () => circle(0, 0, 2, C.blush[400], { opacity: 0.7 }))) +
    on([180], () => group(bow('#FFB7C7', '#E2587E'), { transform: 'rotate(180) scale(0.92)' }), R - 14),
  // An even count keeps large and small pearls in turn all round; the heart comes last and covers
  // the pearl at 0.
  pearls: () =>
    band(['#F3E7DA', '#D9BFA6'], 6) +
    on(round(26), i => pearl(i % 2 ? 7.4 : 9.6)) +
    on([0], () => heart(0, 0, 1.5, C.blush[500]), R + 4),
  galaxy: () =>
    band(['#4A4D96', '#262A5E', '#6C5FB0'], 18, '#BFC4FF') +
    on(round(22, 7), i => sparkle(0, (i % 3) * 4 - 4, i % 4 ? 3 : 6, pick(['#FFFFFF', '#FFE9A8', '#C9D2FF'], i))) +
    on([38], () => path('M-15 -2A15 15 0 1 0 8 -13A12 12 0 1 1 -15 -2Z', '#FFE9A8')) +
    on([216], () => star(0, 0, 13, '#FFE9A8', '#E0A63A')),
  // The sides mirror each other: both the angles and the tilt of the leaves change sign. They
  // leave 0 and 180 free for crown and gem.
  laurel: () =>
    band(['#FFF0C4', '#D99A2B', '#FFE6A1'], 9) +
    on([24, 40, 56, 72, 88, 104, 120, 136], () => group(leaf(17, '#FFE7A0', '#D59A30'), { transform: 'rotate(-52)' })) +
    on([-24, -40, -56, -72, -88, -104, -120, -136], () =>
      group(leaf(17, '#FFE7A0', '#D59A30'), { transform: 'rotate(52)' }),
    ) +
    on([0], () => group(crown, { transform: 'scale(0.85)' }), R - 2) +
    on([180], () => gem(0, 0, 12, C.blush[500])),
  starlight: () =>
    band(['#E8F3FF', '#8FBDF2', '#D9EAFF']) +
    on([-42, -24, 138, 156], i => star(0, 0, i % 2 ? 10 : 15, '#FFFFFF', '#6FA3E0')) +
    on([180], () => gem(0, 0, 13, '#6FA3E0')),
  starblaze: () =>
    band(['#FFE2EC', '#E86E97', '#F8B55C'], 17) +
    on(round(12, 15), i => sparkle(0, 0, i % 2 ? 5 : 8, '#FFF6D8')) +
    on([0], () => star(0, 0, 22, '#FFE9A8', '#E08A2B')) +
    on([-22, 22], () => star(0, 0, 12, '#FFF6D8', '#E08A2B')),
  guild: () =>
    band(['#F2E3FF', '#A983DB']) +
    on([150, 165, 180, 195, 210], i => blossom([11, 15, 21, 15, 11][i]!, '#C9A8F0', '#F6D36B')) +
    on([-30, 30], () => heart(0, 0, 1, '#B58AE6')),
  // Nine flakes with every third one large put the large ones at 0, 120 and 240.
  snow: () => band(['#F4FBFF', '#A8D3F0', '#E3F4FF'], 16) + on(round(9), i => flake(i % 3 ? 8 : 14)),
  awning: () => {
    // Steps of 15 degrees at radius 108 are about 28 apart, close to the stripe's width of 26 to
    // 30, so the stripes lie side by side. With nine of them both ends are pink.
    const stripe = (i: number) =>
      path('M-15 -13H15L13 9A13 13 0 0 1 -13 9Z', i % 2 ? '#FFFFFF' : lin(['#F8A3B4', '#E2587E']), {
        stroke: '#E2587E',
        'stroke-width': 0.8,
      });
    return (
      band(['#FFF1E0', '#E3B98A'], 9) +
      on([-60, -45, -30, -15, 0, 15, 30, 45, 60], stripe, R + 3) +
      on([180], () => heart(0, 0, 1.3, C.blush[500]))
    );
  },
};
