/*
 * Paints the backgrounds of memory pictures and the small things that drift over them, all as SVG
 * strings. `memory` looks up a scene by style and hands it the hue for the colour; most scenes
 * turn that hue into a tinted light and pass it to the shared scenery, while the castle mixes its
 * own palette. `drift` is a separate layer, chosen by motif and scattered over the same 600 x 800
 * area. Randomness comes from fixed seeds, so the same arguments give the same picture.
 */
import { rose } from '../../kit/flowers.ts';
import { sparkle, star } from '../../kit/marks.ts';
import {
  at,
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
  multiply,
  oval,
  path,
  random,
  range,
  rect,
} from '../../kit/svg.ts';
import { hedge, tree } from '../../scenes/green.ts';
import { DAY, type Light, NIGHT } from '../../scenes/light.ts';
import { lamp } from '../../scenes/pavement.ts';
import { shop } from '../../scenes/shops.ts';
import { cloud, sky, skyline, stars } from '../../scenes/sky.ts';

/** Where memories take place, 600 x 800: the suit's style tells the place, its colour the light, its motif the weather. */
export const W = 600;
export const H = 800;

/**
 * Wraps a light so that scenery drawn with it takes on the hue without knowing of it. The spread
 * keeps the base's other fields, and `base` itself stays unchanged.
 */
const tinted = (tone: string, part: number, base: Light = DAY): Light => ({
  ...base,
  // `part` 0 leaves a colour as it was and 1 gives the full product with the tone. The sky gets
  // only 0.45 of that share: with `part` 0.5 it moves 0.225 of the way to the tone.
  t: c => mix(base.t(c), multiply(base.t(c), tone), part),
  sky: base.sky.map(c => mix(c, tone, part * 0.45)) as Light['sky'],
});
/**
 * The filter area reaches 40 beyond the picture on each side, so blurred shapes at the border
 * aren't cut off inside it.
 */
const out = (amount: number, body: string) => group(body, { filter: blurBox(amount, -40, -40, W + 80, H + 80) });

/** The hue that lies over everything. */
const LIGHT: Record<string, string> = {
  pink: '#FFC2CC',
  red: '#FFB3A6',
  yellow: '#FFD58A',
  green: '#B6E6C8',
  blue: '#AFCFFF',
  purple: '#CDB6FA',
  white: '#DCE4FF',
  dark: '#E9C7A9',
};

const street = (tone: string) => {
  const L = tinted(tone, 0.5);
  // Painted from back to front. The ground comes after the trees and café and starts at 636, which
  // hides their feet; the lamp follows with a weaker blur, so it seems nearer.
  return (
    sky(W, 640, L, [430, 170]) +
    skyline(W, 590, L, { seed: 4, tall: 330, tone: '#E8BFCB', depth: 0.3 }) +
    out(
      3,
      tree(60, 640, L, { h: 470, kind: 'blossom', seed: 4 }) +
        at(330, 650, shop(0, 0, 'cafe', L, { w: 254 }), 1.25) +
        tree(560, 660, L, { h: 330, kind: 'gold', seed: 9 }),
    ) +
    rect(0, 636, W, 170, 0, lin([L.t('#F4E2DC'), L.t('#E3C6BE')])) +
    out(1.2, at(96, 690, lamp(0, 0, L), 1.8))
  );
};
const library = (tone: string) => {
  const L = tinted(tone, 0.45);
  // (x, y) is the upper left corner of one compartment. Books stand on y + 100, where the board is
  // laid over their feet. A width of 170 gives floor(170 / 17) = 10 books.
  const shelf = (x: number, y: number, w: number) =>
    rect(x, y, w, 108, 0, L.t('#B98664')) +
    range(Math.floor(w / 17), i => {
      // Heights run from 58 to 89 without a random source: book 1 gets 58 + 23 = 81, book 2 gets
      // 58 + 46 % 32 = 72.
      const tall = 58 + ((i * 23) % 32);
      // Steps of 5 through six colours keep neighbours different. The row's y shifts the start, so
      // y must not be negative, or the index could miss the list.
      return (
        rect(
          x + 4 + i * 17,
          y + 100 - tall,
          14,
          tall,
          2,
          L.t(
            [C.blush[500], C.mint[400], C.gold[400], C.lilac[500], '#F4E6D4', C.sky[500]][(i * 5 + Math.round(y)) % 6]!,
          ),
        ) + rect(x + 7 + i * 17, y + 108 - tall, 8, 3, 1, L.t(C.white), { opacity: 0.7 })
      );
    }) +
    rect(x - 6, y + 100, w + 12, 10, 2, L.t('#E2B58E'));
  return (
    rect(0, 0, W, H, 0, lin([L.t('#E9C9A8'), L.t('#D3A27E')])) +
    out(
      1.6,
      range(6, i => shelf(-10, 20 + i * 116, 170) + shelf(440, 20 + i * 116, 170)),
    ) +
    rect(168, -60, 264, 700, 130, L.t(C.white)) +
    clip(
      rect(182, -46, 236, 680, 118, '#000'),
      at(150, 0, sky(300, 640, L, [210, 180])) +
        cloud(260, 330, 0.6, L) +
        out(2, tree(230, 660, L, { h: 320, seed: 6 }) + tree(380, 670, L, { h: 350, kind: 'blossom', seed: 2 })),
    ) +
    line('M300 0V640M182 250H418M182 440H418', L.t(C.white), 9) +
    rect(0, 640, W, 170, 0, lin([L.t('#C99770'), L.t('#E2B58E')])) +
    path('M182 640H418L560 800H60Z', fading('#FFF6D8', 0.6, 0.1))
  );
};
const garden = (tone: string) => {
  const L = tinted(tone, 0.4);
  // Leaves and roses draw from this one sequence, and how many numbers each takes depends on its
  // branch. One more or one fewer `next()` changes everything after it.
  const next = random(12);
  const arch = 'M70 700V330Q70 70 300 70Q530 70 530 330V700H478V340Q478 124 300 124Q122 124 122 340V700Z';
  return (
    sky(W, 660, L, [300, 260]) +
    cloud(470, 190, 0.7, L) +
    out(
      3,
      tree(40, 640, L, { h: 380, seed: 3 }) +
        tree(560, 640, L, { h: 400, kind: 'sage', seed: 5 }) +
        at(0, 640, hedge(0, 0, W, L, { h: 120 })),
    ) +
    rect(0, 630, W, 180, 0, lin([L.t('#CBE8D2'), L.t('#9FD3B4')])) +
    path('M210 640H390L520 800H80Z', L.t('#FBEBDD')) +
    path(arch, L.t('#8FCFAF')) +
    range(150, () => {
      const u = next();
      // The angle runs from 1.02 π down to -0.02 π, slightly more than a half circle, so the
      // leaves reach a little past the ends of the bow. A draw of 0.5 gives π / 2, the top.
      const a = Math.PI * (1.02 - u * 1.04);
      const onArc = next() > 0.42;
      // A piece sits either on the bow or on one of the posts at 96 and 504, up to 28 to either
      // side. `y` has to test the same `onArc`, or pieces would land between the two.
      const x = onArc ? 300 + Math.cos(a) * (204 + next() * 40 - 20) : (next() > 0.5 ? 96 : 504) + next() * 56 - 28;
      const y = onArc ? 312 - Math.sin(a) * (212 + next() * 40 - 20) : 300 + next() * 400;
      return next() > 0.36
        ? oval(x, y, 13, 9, L.t(next() > 0.5 ? '#7CC5A4' : '#B5E2C6'), {
            transform: `rotate(${next() * 180} ${x} ${y})`,
          })
        : rose(x, y, 9 + next() * 10, [L.t('#FFE3E6'), L.t(next() > 0.5 ? '#E8718A' : '#F4A9B4')]);
    })
  );
};
const moonGate = (tone: string) => {
  const L = tinted(tone, 0.4);
  // `y` is the base line and `tall` scales the humps. The second gradient stop is the same colour
  // at opacity 0, so the foot of the hill dissolves into what lies behind.
  const hill = (y: number, tall: number, c: string) =>
    path(
      `M0 ${y}Q90 ${y - tall} 190 ${y - tall * 0.4}Q300 ${y - tall * 1.3} 420 ${y - tall * 0.3}Q510 ${y - tall} 600 ${y - tall * 0.2}V700H0Z`,
      lin([c, [c, 1, 0]]),
    );
  // The branch is drawn growing to the right from its origin; `flip` -1 mirrors it through a
  // negative x scale, so the one at 640 reaches in from beyond the right edge.
  const branch = (x: number, y: number, s: number, flip: 1 | -1) =>
    at(
      x,
      y,
      line('M0 0Q60 26 120 16Q180 8 230 54M84 20Q110 56 150 66M150 12Q176-20 214-22', L.t('#8A5F5B'), 8) +
        range(26, i => {
          // Steps of 37 modulo 230 spread the blossoms along the branch without repeating a place:
          // number 7 lands at 259 - 230 = 29.
          const u = (i * 37) % 230;
          const v = 16 + Math.sin(i * 2.3) * 34;
          return (
            range(
              5,
              k =>
                `<g transform="translate(${u} ${v}) rotate(${k * 72 + i * 20})">${oval(0, -7, 5, 7, L.t(i % 3 ? '#FFD3DA' : '#FFF1F0'))}</g>`,
            ) + circle(u, v, 3, L.t('#E47F93'))
          );
        }),
      [s * flip, s],
    );
  // `y` is where the cord ends, not the middle: with y 120 the body is centred at 160 and the
  // tassel ends at 232.
  const lantern = (x: number, y: number) =>
    line(`M${x} 0V${y}`, L.t(C.gold[500]), 3) +
    glow(x, y + 40, 90, '#FFD79A', 0.9) +
    oval(x, y + 40, 34, 38, lin([L.t('#F58C7E'), L.t('#D8574F')])) +
    line(
      `M${x} ${y + 2}V${y + 78}M${x - 18} ${y + 8}Q${x - 30} ${y + 40} ${x - 18} ${y + 72}M${x + 18} ${y + 8}Q${x + 30} ${y + 40} ${x + 18} ${y + 72}`,
      L.t(C.gold[300]),
      2,
    ) +
    rect(x - 14, y - 2, 28, 8, 3, L.t(C.gold[400])) +
    rect(x - 14, y + 74, 28, 8, 3, L.t(C.gold[400])) +
    line(`M${x} ${y + 82}V${y + 112}`, L.t('#D8574F'), 6);
  return (
    rect(0, 0, W, H, 0, lin([L.t('#FFF3EA'), L.t('#F3DCD0')])) +
    circle(300, 330, 272, L.t('#C78F78')) +
    circle(300, 330, 258, L.t('#F6E0C9')) +
    clip(
      circle(300, 330, 246, '#000'),
      rect(0, 0, W, 700, 0, lin([L.t('#CDE6F2'), L.t('#FCEFE4')])) +
        circle(390, 200, 46, '#FFF9E6') +
        glow(390, 200, 160, '#FFF9E6', 0.9) +
        hill(430, 150, L.t('#B9D3D9')) +
        hill(500, 130, L.t('#A5CBBE')) +
        rect(0, 500, W, 120, 0, L.t('#CFE9EC')) +
        range(5, i => line(`M${110 + i * 70} ${528 + (i % 3) * 18}h70`, C.white, 3, { opacity: 0.8 })),
    ) +
    rect(0, 640, W, 170, 0, lin([L.t('#E3C6B2'), L.t('#F6E6D8')])) +
    lantern(76, 120) +
    lantern(528, 70) +
    branch(-20, 90, 1.25, 1) +
    branch(640, 250, 1, -1)
  );
};
const ballroom = (tone: string) => {
  const L = tinted(tone, 0.35, NIGHT);
  // `x` is the window's middle. Its sky is 200 wide and moved to x - 100, so positions inside it
  // are local: only the window at 490 gets 96, within its opening, and the others get -300, out of
  // sight. If 490 changes in the lists below, this comparison must change too.
  const tall = (x: number) =>
    path(`M${x - 62} 640V230A62 62 0 0 1 ${x + 62} 230V640Z`, L.t('#F3D9C8')) +
    clip(
      path(`M${x - 50} 640V232A50 50 0 0 1 ${x + 50} 232V640Z`, '#000'),
      at(
        x - 100,
        0,
        sky(200, 660, { ...NIGHT, sky: ['#2A2A66', '#4B4390', '#8B63A4', '#E0A0A6'] }, [x === 490 ? 96 : -300, 260]),
      ) + at(x - 100, 0, skyline(200, 600, NIGHT, { seed: Math.round(x), tall: 200 })),
    ) +
    line(`M${x} 180V640M${x - 50} 380H${x + 50}`, L.t('#F3D9C8'), 6);
  // Folds are 22 apart at the top but 12 at the foot, so the cloth gathers towards the wall. Each
  // is 2 wider than its step at both ends, which leaves no gap there. `d` is the direction into
  // the room.
  const curtainSide = (x: number, d: 1 | -1) =>
    range(5, i =>
      path(
        `M${x + d * i * 22} 0Q${x + d * (i * 22 + 26)} 300 ${x + d * i * 12} 660H${x + d * (i * 12 + 14)}Q${x + d * (i * 22 + 52)} 300 ${x + d * (i * 22 + 24)} 0Z`,
        lin([L.t('#C9536E'), L.t('#8E3350')]),
        { opacity: i % 2 ? 0.95 : 0.8 },
      ),
    );
  return (
    rect(0, 0, W, H, 0, lin(['#7A5384', '#B07C92'])) +
    [110, 300, 490].map(tall).join('') +
    curtainSide(-14, 1) +
    curtainSide(614, -1) +
    glow(300, 130, 330, '#FFE2A6', 0.85) +
    line('M300 0V70', C.gold[500], 5) +
    range(
      3,
      k =>
        oval(300, 76 + k * 34, 130 - k * 38, 16 - k * 3, 'none', { stroke: C.gold[400], 'stroke-width': 5 }) +
        range(9 - k * 2, i => {
          // Spreads the candles over a full turn of their ring. The three rings carry 9, 7 and 5
          // on radii of 130, 92 and 54, and the formulas here must match the oval above.
          const a = (i * 6.283) / (9 - k * 2);
          const x = 300 + Math.cos(a) * (130 - k * 38);
          const y = 76 + k * 34 + Math.sin(a) * (16 - k * 3);
          return (
            glow(x, y - 14, 26, '#FFEFC0', 0.95) +
            rect(x - 3, y - 18, 6, 18, 2, '#FFF6E2') +
            path(`M${x - 4} ${y + 8}L${x} ${y + 26}L${x + 4} ${y + 8}Z`, C.white, { opacity: 0.8 })
          );
        }),
    ) +
    rect(0, 636, W, 170, 0, lin(['#A66F84', '#E3B3A4'])) +
    range(7, i =>
      path(`M${300 + (i - 3.5) * 70} 636L${300 + (i - 3.5) * 170} 800`, 'none', {
        stroke: '#F6D3BE',
        'stroke-width': 2,
        opacity: 0.5,
      }),
    ) +
    [110, 300, 490]
      .map(x =>
        path(
          `M${x - 40} 640H${x + 40}L${x + 76 + (x - 300) * 0.4} 800H${x - 76 + (x - 300) * 0.4}Z`,
          fading('#FFE6C0', 0.4),
        ),
      )
      .join('')
  );
};
const castle = (tone: string) => {
  const low = mix(tone, '#FFF3EC', 0.35);
  const deep = mix(tone, '#3D3776', 0.55);
  const next = random(9);
  // `x` is the middle and `y` the foot. For (80, 600, 54, 240) the wall ends at 360 and the roof's
  // tip is at 360 - 81 = 279. The windows need 102 below the wall's top, so `h` should stay above
  // that.
  const tower = (x: number, y: number, w: number, h: number) =>
    rect(x - w / 2, y - h, w, h, 2, mix(low, deep, 0.18)) +
    path(`M${x - w * 0.68} ${y - h + 2}L${x} ${y - h - w * 1.5}L${x + w * 0.68} ${y - h + 2}Z`, mix(tone, deep, 0.5)) +
    line(`M${x} ${y - h - w * 1.5}v-22`, C.gold[400], 2) +
    path(`M${x} ${y - h - w * 1.5 - 22}l18 6l-18 6Z`, C.gold[300]) +
    range(3, i => rect(x - w * 0.12, y - h + 18 + i * 34, w * 0.24, 16, w * 0.12, '#FFE9B0'));
  // The clouds come last and lie in front of the towers. The first row takes its colour from the
  // tone, the second keeps plain daylight.
  return (
    rect(0, 0, W, H, 0, lin([deep, [mix(deep, tone, 0.6), 0.42], [low, 0.8], '#FFF1EA'])) +
    stars(next, 70, [W, 420], { size: [0.8, 1.8], alpha: [0.4, 0.6] }) +
    glow(300, 250, 330, '#FFF6DE', 0.8) +
    circle(300, 250, 176, lin(['#FFFDF4', '#FFEFD6'])) +
    circle(240, 200, 26, '#F3DFC8', { opacity: 0.5 }) +
    circle(352, 306, 36, '#F3DFC8', { opacity: 0.4 }) +
    circle(330, 180, 14, '#F3DFC8', { opacity: 0.5 }) +
    out(
      0.8,
      tower(80, 600, 54, 240) +
        tower(134, 600, 40, 160) +
        tower(36, 600, 38, 180) +
        tower(520, 600, 54, 270) +
        tower(464, 600, 38, 170) +
        tower(566, 600, 40, 150),
    ) +
    range(9, i =>
      cloud(i * 78 - 10, 640 + (i % 3) * 34, 0.9 + (i % 2) * 0.3, { ...DAY, cloud: mix(low, C.white, 0.65) }, 1),
    ) +
    range(8, i => cloud(i * 90, 760 + (i % 2) * 24, 1.2, DAY, 1))
  );
};

const PLACE: Record<string, (tone: string) => string> = {
  daily: street,
  office: street,
  sport: street,
  school: library,
  sweet: garden,
  oriental: moonGate,
  evening: ballroom,
  fantasy: castle,
};
/**
 * Both lookups are only asserted: an unknown style throws when it is called, and an unknown colour
 * passes undefined on as the tone. New styles need an entry in `PLACE`, and dark ones in `isNight`
 * as well.
 */
export const memory = (style: string, colour: string) => PLACE[style]!(LIGHT[colour]!);
export const isNight = (style: string) => style === 'evening' || style === 'fantasy';

/** What drifts through the picture, some of it close to the eye. */
const DRIFT: Record<string, (r: number, i: number) => string> = {
  // Each entry draws round the origin at about size `r`; `drift` does the moving and turning
  // afterwards.
  flowers: (r, i) =>
    path(`M0 0Q${r * 0.9}-${r * 0.5} ${r * 1.2} 0Q${r * 0.7} ${r * 0.7} 0 0Z`, i % 2 ? '#FFD3DA' : '#FFF0F0', {
      opacity: 0.95,
    }),
  lace: r => circle(0, 0, r * 0.8, C.white, { opacity: 0.35 }),
  checks: r => path(`M0 0Q${r * 0.6}-${r} ${r * 1.3} 0Q${r * 0.6} ${r} 0 0Z`, '#F2B46C'),
  // Every third piece is a star. The near ones have i = 8, 17 and so on, which leave 2 when
  // divided by 3, so they come out as sparkles.
  stars: (r, i) => (i % 3 ? sparkle(0, 0, r, '#FFF6D2') : star(0, 0, r * 0.7, '#FFE9A8', '#FFF6D2')),
  knit: r => circle(0, 0, r * 0.42, C.white, { opacity: 0.95 }),
  stripes: r =>
    path(`M${-r} 0L${r} ${-r * 0.6}L${r * 0.3} ${r * 0.7}L0 ${r * 0.2}Z`, C.white, { opacity: 0.95 }) +
    path(`M0 ${r * 0.2}L${r} ${-r * 0.6}L${r * 0.3} ${r * 0.7}Z`, '#C9D8F0'),
  // `T` mirrors the control point, so the ribbon rises in its first half and dips in its second.
  bows: (r, i) =>
    path(`M${-r} 0Q${-r * 0.4} ${-r * 0.9} 0 0T${r} 0`, 'none', {
      stroke: ['#FFB9C6', '#FFE6A8', C.white][i % 3]!,
      'stroke-width': 4,
      'stroke-linecap': 'round',
    }),
  nature: r =>
    circle(0, 0, r * 0.8, fading(C.white, 0.55, 0.08)) +
    circle(0, 0, r * 0.8, 'none', { stroke: C.white, 'stroke-width': 1.6, opacity: 0.9 }) +
    circle(-r * 0.28, -r * 0.3, r * 0.16, C.white),
};
/** `free` is where nothing may fly: her face. */
export function drift(motif: string, count = 26, seed = 3, free?: readonly [x: number, y: number, r: number]): string {
  const next = random(seed);
  return range(count, i => {
    // One piece in nine is large and slightly transparent; the default 26 gives two, numbers 8 and
    // 17.
    const near = i % 9 === 8;
    const r = near ? 26 + next() * 10 : 7 + next() * 9;
    let [x, y] = [20 + next() * (W - 40), 30 + next() * (H - 90)];
    // Scaling the height by 0.6 makes the free area an upright ellipse. A piece inside is pushed
    // to the nearer side: with `free` [300, 200, 120], one at x 250, y 200 and r 10 moves to 75.
    if (free && Math.hypot(x - free[0], (y - free[1]) * 0.6) < free[2] + r)
      x = x < free[0] ? x * 0.3 : W - (W - x) * 0.3;
    // If the sideways push wasn't enough, the piece drops to 740, the lower limit of the scatter.
    // That place isn't tested again, so `free` must stay clear of it.
    if (free && Math.hypot(x - free[0], (y - free[1]) * 0.6) < free[2] + r) y = 740;
    // The turn is the fourth and last draw of each piece, whether or not it was moved, so changing
    // `free` doesn't disturb the others.
    return group(DRIFT[motif]!(r, i), {
      transform: `translate(${x} ${y}) rotate(${next() * 180 - 90})`,
      ...(near ? { opacity: 0.7 } : {}),
    });
  });
}
