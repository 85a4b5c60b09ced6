import { emblem } from '../../kit/emblems.ts';
import { BRASS, blurBox, C, circle, clip, glow, group, lin, line, mix, oval, path, pick, random, range, rect } from '../../kit/svg.ts'; // biome-ignore format: the pencils
import { skyline } from '../../scenes/sky.ts';
import { brassPlate } from '../brassPlate.ts';
import { fade } from '../fade.ts';
import { DUSK, fir, SNOW } from './winterFair.ts';

/** The lane at the winter fair where the town's shops have their stalls, as one looks out of the golden cabin. */
const GOLD = ['#FFE3A8', '#F4BE62', '#B77F34'] as const;

/** `ground` is where the snow begins. */
export function lane(w: number, h: number, ground: number): string {
  const next = random(12);
  const strand = (y: number, sag: number, shift: number) => {
    const at = (u: number) => y + sag * 4 * u * (1 - u);
    return range(3, part => {
      const [x, long] = [(part * w) / 3 - shift, w / 3];
      return (
        line(`M${x} ${y}Q${x + long / 2} ${y + 2 * sag} ${x + long} ${y}`, '#5C66B4', 2.4) +
        range(9, i => {
          const u = (i + 0.5) / 9;
          const tone = pick(['#FFE08A', '#FF9DB0', '#FFE08A', '#A9E8D4'], i);
          return glow(x + u * long, at(u) + 8, 22, tone, 0.9) + circle(x + u * long, at(u) + 7, 4.6, '#FFFDF2');
        })
      );
    });
  };
  return (
    rect(0, 0, w, ground + 40, 0, lin([DUSK.sky[0], [DUSK.sky[1], 0.4], [DUSK.sky[2], 0.74], DUSK.sky[3]])) +
    range(90, () =>
      circle(next() * w, next() * ground * 0.7, 0.8 + next() * 1.6, C.white, { opacity: 0.35 + next() * 0.6 }),
    ) +
    group(skyline(w, ground, DUSK, { seed: 4, tall: 330, tone: '#A6A3DC', depth: 0.45 }), {
      filter: blurBox(1.4, 0, ground - 400, w, 420),
    }) +
    glow(w / 2, ground - 60, 420, '#FFE3D0', 0.7) +
    strand(196, 40, 60) +
    strand(430, 46, 170) +
    path(
      `M0 ${ground - 24}Q${w * 0.22} ${ground - 62} ${w * 0.5} ${ground - 30}T${w} ${ground - 34}V${ground + 40}H0Z`,
      lin(['#DCDDF6', '#C5CAEF']),
    ) + // biome-ignore format: a hill
    [
      [40, 0.9],
      [150, 1.25],
      [w - 150, 1.3],
      [w - 44, 0.95],
    ]
      .map(([x, s]) => fir(x!, ground + 4, s!))
      .join('') + // biome-ignore format: four trees
    path(
      `M0 ${ground + 6}Q${w / 4} ${ground - 18} ${w / 2} ${ground + 2}T${w} ${ground}V${h}H0Z`,
      lin([SNOW[0], ['#EDEFFC', 0.4], '#CDD3F3']),
    ) + // biome-ignore format: the snow
    range(40, () =>
      oval(next() * w, ground + 40 + next() * (h - ground), 20 + next() * 46, 3 + next() * 4, '#B9C1EA', {
        opacity: 0.3,
      }),
    )
  );
}

/** Scallops along the lower edge of an awning. */
const hem = (x: number, y: number, w: number, n: number, drop: number, tones: readonly string[], edge: string) =>
  range(n, i => {
    const step = w / n;
    return path(`M${x + i * step} ${y}h${step}v${drop - step / 2.4}a${step / 2} ${step / 2.4} 0 0 1-${step} 0Z`, pick(tones, i), { stroke: edge, 'stroke-width': 1, 'stroke-opacity': 0.25 }); // biome-ignore format: a scallop
  });

/** Snow that lies on an edge from x on, `w` wide. */
function drift(x: number, y: number, w: number, seed: number): string {
  const next = random(seed);
  const n = Math.round(w / 60);
  const waves = range(n, () => `q${-w / n / 2} ${10 + next() * 14} ${-w / n} 0`);
  return path(`M${x} ${y}Q${x + 6} ${y - 12} ${x + 26} ${y - 12}H${x + w - 26}Q${x + w - 6} ${y - 12} ${x + w} ${y}${waves}Z`, lin([SNOW[0], SNOW[1]])); // biome-ignore format: a drift
}

/** The cabin's own awning hangs over the lane, with its sign: `w` x `h`, and the hem below. */
export const cabinAwning = (w: number, h: number) => {
  const n = 20;
  const step = w / n;
  return (
    fade(0, h + 18, w, 34, '#3D4690', [0.3, 0]) +
    hem(0, h - 4, w, n, 30, [GOLD[1], '#FFF9F2'], GOLD[2]) +
    rect(0, 0, w, h, 0, lin([GOLD[0], GOLD[1]])) +
    range(n, i => (i % 2 ? rect(i * step, 0, step, h, 0, C.white, { opacity: 0.5 }) : '')) +
    fade(0, 0, w, h, GOLD[2], [0.3, 0]) +
    rect(0, h - 8, w, 10, 0, BRASS)
  );
};

/** The cabin's sign, 268 x 84: its name stands on the plate. */
export const shopsSign = () =>
  rect(4, 12, 230, 68, 18, GOLD[2], { opacity: 0.4 }) +
  brassPlate(2, 7, 232, 68, 18, ['#FFFFFF', '#FFF4E8']) +
  circle(228, 46, 34, GOLD[2], { opacity: 0.4 }) +
  circle(228, 43, 34, BRASS) +
  circle(228, 43, 29, lin(['#FFFFFF', '#FFF4E8'])) +
  emblem(228, 43, 'store', 40);

/** A stall, 688 x 204, with lamps along its counter; between that and the awning lies 56 to 172. */
export function stall(isOpen: boolean): string {
  const inside = rect(18, 30, 652, 150, 4, '#000');
  return (
    rect(18, 40, 652, 156, 10, '#3D4690', { opacity: 0.4, filter: blurBox(6, 0, 30, 688, 190) }) +
    rect(18, 30, 652, 150, 4, lin(isOpen ? ['#FFE9C4', ['#FFFAEE', 0.4], '#FFF1DC'] : ['#D3D1EA', '#ECEBF6'])) +
    clip(
      inside,
      range(20, i => rect(18 + i * 33, 30, 1.6, 150, 0, GOLD[2], { opacity: 0.14 })) +
        fade(18, 50, 652, 26, '#6B4A5E', [0.3, 0]),
    ) +
    [10, 666].map(x => rect(x, 34, 12, 146, 3, lin([C.gold[100], C.gold[500]], 'h'))).join('') +
    rect(0, 176, 688, 22, 11, '#3D4690', { opacity: 0.35 }) +
    rect(0, 172, 688, 22, 11, lin(['#FFFFFF', '#F3E0D6'])) +
    rect(8, 188, 672, 3, 1, C.gold[500]) +
    (isOpen ? range(21, i => glow(24 + i * 32, 196, 9, '#FFE9A0', 0.9) + circle(24 + i * 32, 195, 3.6, '#FFFDF0')) : '')
  );
}

/** The awning over a stall, in the shop's cloth: 688 x 64. */
export function stallAwning(tone: string): string {
  const deep = mix(tone, C.plum[700], 0.45);
  const roof = 'M34 6H654L688 34H0Z';
  const stripe = (i: number) => path(`M${34 + i * 62} 6h31l${(i - 5) * 3.4} 28h-34.4Z`, C.white, { opacity: 0.5 });
  return (
    path(roof, lin([mix(tone, C.white, 0.35), tone])) +
    clip(path(roof, '#000'), range(10, stripe)) +
    hem(0, 32, 688, 20, 26, [tone, '#FFF9F2'], deep) +
    rect(0, 29, 688, 6, 3, BRASS) +
    drift(26, 12, 636, tone.charCodeAt(2))
  );
}

/** All lamps of a stall shine: 688 x 204. */
export const stallGlow = () =>
  range(21, i => glow(24 + i * 32, 197, 26, '#FFD96A', 1) + circle(24 + i * 32, 197, 5, C.white)) +
  rect(20, 34, 648, 142, 6, 'none', { stroke: '#FFC94A', 'stroke-width': 5 });
