/*
 * Draws a half-round clock whose window shows a street passing from day at the left to night at
 * the right. One function turns a number from 0 to 1 into a complete light, blended from the day
 * and night lights, and the street hands a different number to each house, cloud and lamp. The
 * small round choices use the same function for their halves. Rim, shield, sun, moon, body and
 * plates are separate pieces of markup, each in its own box. Scattered details come from seeded
 * sequences or plain remainders.
 */
import { sparkle } from '../../kit/marks.ts';
import {
  at,
  blurBox,
  C,
  circle,
  clip,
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
  ring,
  text,
} from '../../kit/svg.ts';
import { slimTree } from '../../scenes/green.ts';
import type { ShopName } from '../../scenes/houses.ts';
import { DAY, type Light, NIGHT } from '../../scenes/light.ts';
import { lamp } from '../../scenes/pavement.ts';
import { shop } from '../../scenes/shops.ts';
import { cloud, skyline } from '../../scenes/sky.ts';

/** A clock for the light of the city: behind its half dial the street runs from morning into night. */

/** The light between day (0) and night (1): golden before the lamps are lit, rosy when they are. */
export function hour(part: number): Light {
  // The number is expected between 0 and 1 and isn't clamped here.
  const both = (a: string, b: string) => mix(a, b, part);
  // Pairs the colours by position, so the second list must be at least as long as the first.
  const pair = (a: readonly string[], b: readonly string[]) => a.map((tone, i) => both(tone, b[i]!));
  // A tent: 0 at both ends, 1 at the middle, 0.5 at a quarter and at three quarters. It drives the
  // warm tint, which therefore vanishes at full day and full night.
  const low = 1 - Math.abs(part * 2 - 1);
  const sun = mix('#FFFFFF', '#FFC4A2', low);
  // Night holds off until 0.3 and then comes on quickly: 0.5 gives about 0.37, 1 gives 1. The test
  // also keeps a negative base away from the fractional power, which would yield NaN.
  const dark = part < 0.3 ? 0 : ((part - 0.3) / 0.7) ** 0.8;
  // Painted tones take the warm sunlight first and then move towards night by the delayed share,
  // while sky, haze and cloud blend evenly with the number. Glass, room and lamps can't be
  // blended, so all three switch together at 0.4.
  return {
    t: tone => mix(multiply(DAY.t(tone), sun), NIGHT.t(tone), dark),
    sky: pair(DAY.sky, NIGHT.sky) as Light['sky'],
    haze: mix(both(DAY.haze, NIGHT.haze), '#FFB694', low * 0.5),
    cloud: mix(both(DAY.cloud, NIGHT.cloud), '#FFC9B0', low * 0.6),
    glass: (part < 0.4 ? DAY : NIGHT).glass,
    room: (part < 0.4 ? DAY : NIGHT).room,
    lit: part >= 0.4,
  };
}

/**
 * Runs from left to right and is shared by the wide ground and the street. The stars of both start
 * at about 0.6, where the peach has begun to turn violet.
 */
const SKY = lin(
  [
    ['#9BD6F1', 0],
    ['#D3ECF0', 0.24],
    ['#FFE2BE', 0.42],
    ['#F6AF98', 0.54],
    ['#A06FA3', 0.7],
    ['#47407F', 0.86],
    ['#2A2959', 1],
  ],
  'h',
);

/** The ground of the whole place: the same sky, paler, over the clouds on which the clock stands. */
export function longSky(w: number, h: number): string {
  // Used for the stars alone; each bank of clouds has its own seed, so a change in the number of
  // stars leaves the clouds where they are.
  const next = random(12);
  const bank = (y: number, seed: number, alpha: number) => {
    const r = random(seed);
    return range(16, i => {
      // Sixteen puffs at a fourteenth of the width: for 700 they stand 50 apart from -20 to 730,
      // so the row runs past both sides.
      const x = (i * w) / 14 - 20;
      // Clamped because the outer puffs lie beyond the edges and the blend below needs a share
      // from 0 to 1.
      const part = Math.min(1, Math.max(0, x / w));
      // Two blends in a row: white to peach over the left half, then peach to violet over the
      // right. At 0.25 it is half peach, at 0.75 halfway from peach to violet.
      const tone = mix(mix('#FFFFFF', '#FFD2C0', Math.min(1, part * 2)), '#7A6BB0', Math.max(0, part * 2 - 1));
      return circle(x, y + r() * 46, 62 + r() * 40, lin([mix(tone, C.white, 0.5), [tone, 0.55], tone]), {
        opacity: alpha,
      });
    });
  };
  return (
    rect(0, 0, w, h, 0, SKY) +
    rect(0, 0, w, h, 0, '#F3D3E0', { opacity: 0.16 }) +
    range(80, () => {
      const x = w * (0.6 + next() * 0.4);
      return circle(x, next() * h, 0.8 + next() * 1.8, C.white, { opacity: 0.3 + next() * 0.6 });
    }) +
    cloud(104, h * 0.25, 0.7, DAY) +
    cloud(30, h * 0.52, 0.6, DAY) +
    bank(h - 260, 3, 0.6) +
    bank(h - 160, 8, 1) +
    bank(h - 40, 5, 1)
  );
}

/**
 * Each number is the hour at which that house stands, rising from left to right to match the sky.
 * With the switch at 0.4 the first three houses are unlit and the last four lit.
 */
const STREET: [ShopName, number][] = [
  ['flower', 0],
  ['cafe', 0.08],
  ['sweet', 0.26],
  ['boutique', 0.5],
  ['salon', 0.72],
  ['books', 0.9],
  ['jewel', 1],
];
/**
 * Slot width and house scale both follow from this count, so another entry makes all the houses
 * narrower.
 */
const N = STREET.length;
/** What one sees through the half dial, in a box of 2r x r. The street can also keep one light all over. */
export function streetOfHours(r: number, always?: 0 | 1): string {
  const w = 2 * r;
  // A slot holds a house of 254 and a gap of 8, together 262. With r = 458.5 the slot is 131 wide,
  // the scale 0.5 and the house 127.
  const scale = w / N / 262;
  const next = random(4);
  // The fallback applies only when no fixed light is given; 0 is a real choice, all day, and a
  // plain truth test would lose it.
  const light = (part: number) => hour(always ?? part);
  const glare = always === undefined ? glow(r, r * 0.74, r * 0.6, '#FFE3AE', 0.9) : '';
  // Each piece takes the light of the house above it and is 1 wider than its slot, so neighbours
  // overlap without a hairline gap.
  const ground = range(N, i => {
    const L = light(STREET[i]![1]);
    return rect((i * w) / N, r - 34, w / N + 1, 34, 0, lin([L.t('#F3DCD3'), L.t('#D9BFC8')]));
  });
  // Stars are left out for a fixed day, spread across the width for a fixed night, and otherwise
  // kept to the right. The skyline is drawn three times at full width with the same seed and
  // clipped to thirds, so the roofs carry on across the cuts while the light changes.
  return (
    rect(0, 0, w, r, 0, always === undefined ? SKY : lin([...light(0).sky])) +
    (always === 0
      ? ''
      : range(60, () => {
          const x = always ? next() * w : w * (0.62 + next() * 0.38);
          return circle(x, next() * r * 0.7, 0.7 + next() * 1.5, C.white, { opacity: 0.4 + next() * 0.6 });
        })) +
    glare +
    cloud(r * 0.42, r * 0.52, 0.42, light(0)) +
    cloud(r * 0.86, r * 0.34, 0.5, light(0.42), 0.85) +
    cloud(r * 1.5, r * 0.5, 0.4, light(1)) +
    range(3, i =>
      clip(
        rect((i * w) / 3, 0, w / 3 + 1, r, 0, '#000'),
        skyline(w, r - 30, light([0.05, 0.5, 0.95][i]!), { seed: 14, tall: r * 0.56, depth: 0.46 }),
      ),
    ) +
    ground +
    range(N, i => {
      // The middle of the slot less half the scaled house, so the gap is shared by both sides.
      const [name, part] = STREET[i]!;
      return at((i + 0.5) * (w / N) - 127 * scale, r - 30, shop(0, 0, name, light(part), { w: 254 }), scale);
    }) +
    range(N - 1, i => {
      // Trees and lamps alternate on the borders between slots, and their light climbs by fifths
      // from 0 to 1. The lamps get 0.2, 0.6 and 1, so the first is still unlit.
      const L = light(i / (N - 2));
      return at(((i + 1) * w) / N, r - 16, i % 2 ? lamp(0, 0, L) : slimTree(0, 0, L, { h: 190, seed: i + 2 }), 0.34);
    })
  );
}

/** The golden rim of the half dial, inner radius r, its middle at the lower edge's. One hour every 7.5 degrees. */
export function rim(r: number, wide: number): string {
  // The centre lies at c, c on the lower edge, which makes the drawing 2c wide and c high.
  const c = r + wide;
  const arc = (q: number) => `M${c - q} ${c}A${q} ${q} 0 0 1 ${c + q} ${c}`;
  const gold = lin([C.gold[100], [C.gold[400], 0.35], [C.gold[300], 0.6], C.gold[700]], 'd');
  const stroke = (q: number, tone: string, width: number, more = {}) =>
    path(arc(q), 'none', { stroke: tone, 'stroke-width': width, ...more });
  // A stroke is centred on its radius, so the first one fills the band from r to r + wide exactly.
  // The pale face is 18 narrower and leaves 9 of gold on either side; wide must be more than 18.
  return (
    stroke(r + wide / 2, gold, wide) +
    stroke(r + wide - 2, '#FFF4D8', 2.4) +
    stroke(r + 1.5, '#8A6128', 3, { opacity: 0.7 }) +
    stroke(r + wide / 2, '#FFFDF4', wide - 18) +
    stroke(r + 9, '#D0A361', 1.4) +
    range(25, i => {
      // Starts at the left end and moves clockwise over the top to the right, 7.5 degrees a step:
      // 0 is the left end, 12 the top, 24 the right.
      const a = Math.PI - (i * Math.PI) / 24;
      // Every sixth mark is long and dark. With wide = 60 the short ones run from 25 to 35 beyond
      // r, the long ones from 11 to 49.
      const [from, to] = i % 6 ? [r + wide / 2 - 5, r + wide / 2 + 5] : [r + 11, r + wide - 11];
      // The sine is subtracted because y grows downwards in SVG.
      const p = (q: number) => `${(c + Math.cos(a) * q).toFixed(1)} ${(c - Math.sin(a) * q).toFixed(1)}`;
      return i === 12 ? '' : line(`M${p(from)}L${p(to)}`, i % 6 ? '#C49A5C' : '#8A5F2C', i % 6 ? 2.4 : 4);
    })
  );
}
/** The hour at which the light changes, on a shield that sits on the rim: 96 x 56. */
export const hourShield = (word: string) =>
  rect(3, 5, 90, 48, 24, '#5B3560', { opacity: 0.3, filter: blurBox(3, 0, 0, 96, 56) }) +
  rect(3, 2, 90, 48, 24, lin([C.gold[100], C.gold[500]])) +
  rect(7, 6, 82, 40, 20, lin(['#FFFDF6', '#FBEBD0'])) +
  text(48, 26, word, 'label', C.plum[700], { anchor: 'middle', weight: 700 });

/**
 * The sun borrows this face and swaps the eye path by its exact text for arched eyes, so if the
 * curve here changes, the search string there must change with it.
 */
const sleepy = (x: number, y: number, s: number, ink: string) =>
  at(
    x,
    y,
    line('M-17-4Q-11 3-5-4M5-4Q11 3 17-4', ink, 3.4) +
      line('M-6 9Q0 15 6 9', ink, 3) +
      oval(-18, 6, 5, 3.4, '#F58A8A', { opacity: 0.7 }) +
      oval(18, 6, 5, 3.4, '#F58A8A', { opacity: 0.7 }),
    s,
  );
/** The sun of brass, 132 x 132. */
export const brassSun = () =>
  glow(66, 66, 66, '#FFF0B0', 0.9) +
  range(12, i =>
    group(path(i % 2 ? 'M-7-36Q0-56 0-60Q0-56 7-36Z' : 'M-9-34Q-2-46 4-58Q6-44 9-34Z', lin(['#FFE9A8', '#F0A93C'])), {
      transform: `translate(66 66) rotate(${i * 30})`,
    }),
  ) +
  circle(66, 66, 37, lin(['#FFF0B8', ['#FFD367', 0.5], '#F0A93C'])) +
  circle(66, 66, 33, 'none', { stroke: '#FFF8DC', 'stroke-width': 2.4 }) +
  sleepy(66, 66, 1, '#9A5A22').replace('M-17-4Q-11 3-5-4M5-4Q11 3 17-4', 'M-17 0Q-11-8-5 0M5 0Q11-8 17 0');
/** The moon in its nightcap, 132 x 132. */
export const brassMoon = () =>
  glow(66, 66, 66, '#DAD6FF', 0.7) +
  path('M78 24A44 44 0 1 0 108 92A38 38 0 0 1 78 24Z', lin(['#FFFDF0', ['#F3E2B4', 0.6], '#CDA766'])) +
  path('M74 30A38 38 0 0 0 40 94', 'none', {
    stroke: C.white,
    'stroke-width': 3,
    'stroke-linecap': 'round',
    opacity: 0.8,
  }) +
  at(
    52,
    72,
    line('M-12-4Q-7 2-2-4M10-3Q14 2 18-3', '#7A5A3A', 3) +
      line('M0 10Q5 14 10 10', '#7A5A3A', 2.8) +
      oval(-12, 6, 4.6, 3, '#F58A8A', { opacity: 0.7 }),
  ) +
  path('M34 42Q50 8 84 22Q112 30 116 58Q100 38 86 40Q60 28 34 42Z', lin(['#A99AE6', '#6F5FBE'])) +
  path('M30 46Q56 24 90 42L87 50Q56 34 33 54Z', '#FFFDF8') +
  circle(116, 62, 8, '#FFFDF8') +
  sparkle(98, 104, 9, '#FFF3C9') +
  sparkle(20, 22, 6, '#FFF3C9');

/** The body of the clock below its dial, `w` x `h`, of cream lacquer with feet; what it holds comes from the game. */
export const clockBody = (w: number, h: number) =>
  oval(w / 2, h - 12, w * 0.46, 12, '#2C1840', { opacity: 0.4, filter: blurBox(6, 0, h - 30, w, 36) }) +
  [46, w - 118]
    .map(x =>
      path(
        `M${x} ${h - 44}H${x + 72}L${x + 62} ${h - 14}Q${x + 36} ${h - 4} ${x + 10} ${h - 14}Z`,
        lin([C.gold[200], C.gold[700]]),
      ),
    )
    .join('') +
  rect(14, 22, w - 28, h - 56, 30, lin(['#FFFCF5', ['#FBEDDD', 0.6], '#EBCDBB'])) +
  ring(26, 46, w - 52, h - 92, 20, C.gold[400], 2) +
  rect(14, h - 66, w - 28, 26, 12, lin([C.gold[200], [C.gold[400], 0.5], C.gold[700]])) +
  rect(0, 0, w, 38, 14, lin([C.gold[100], [C.gold[400], 0.5], C.gold[700]])) +
  rect(4, 4, w - 8, 6, 3, C.white, { opacity: 0.7 }) +
  range(Math.floor((w - 40) / 26), i => circle(28 + i * 26, 23, 3.4, '#FFF6DE'));

/** A round picture for a choice, 128 x 128: always day, by the clock, as it is now, always night. */
export function choice(kind: 'day' | 'clock' | 'now' | 'night'): string {
  // The hours of the left and the right half. Only the clock has two different ones; now stands at
  // 0.5 on both sides.
  const hours = { day: [0, 0], clock: [0, 1], now: [0.5, 0.5], night: [1, 1] }[kind] as [number, number];
  const half = (i: 0 | 1) => {
    const L = hour(hours[i]);
    // Each half draws the whole 128 wide picture and keeps its own 64, so house and ground meet at
    // the middle. The stars are placed by remainders, hence alike on every call.
    return clip(
      rect(i * 64, 0, 64, 128, 0, '#000'),
      rect(0, 0, 128, 128, 0, kind === 'now' ? lin(['#8A5A92', ['#F7A58B', 0.55], '#FFDDB4']) : lin([...L.sky])) +
        (L.lit && kind !== 'now'
          ? range(9, k => circle(14 + ((k * 43) % 104), 12 + ((k * 29) % 50), 1.3, C.white))
          : '') +
        cloud(34, 58, 0.2, L) +
        rect(0, 106, 128, 30, 0, L.t('#F0D6CF')) +
        at(64 - 127 * 0.2, 108, shop(0, 0, 'flower', L, { w: 254 }), 0.2),
    );
  };
  const sign = {
    day: circle(96, 32, 12, '#FFF3C4') + glow(96, 32, 28, '#FFF3C4', 0.9),
    clock: line('M64 0V128', '#FFF6DE', 3),
    now: glow(64, 74, 50, '#FFEBC0', 0.5),
    night: path('M98 20A14 14 0 1 0 110 40A12 12 0 0 1 98 20Z', '#FFF3DC'),
  }[kind];
  // The picture is clipped to radius 56 on a gold disc of 62, which leaves a rim of 6. The sign is
  // added after both halves, so the clock's dividing line covers their join.
  return (
    circle(64, 66, 62, '#5B3560', { opacity: 0.26, filter: blurBox(3, 0, 0, 128, 128) }) +
    circle(64, 64, 62, lin([C.gold[100], C.gold[500]])) +
    clip(circle(64, 64, 56, '#000'), half(0) + half(1) + sign) +
    circle(64, 64, 56, 'none', { stroke: '#8A6128', 'stroke-width': 1.6, opacity: 0.6 })
  );
}

/** An enamel plate in the light that it stands for, 304 x 184; a round picture and two lines lie on it. */
export const enamel = (kind: 'day' | 'clock' | 'now' | 'night', chosen = false) => {
  const tones = {
    day: ['#F1FAFE', '#C6E6F5'],
    clock: ['#E4F4FB', '#FCE7D6', '#DCCBEE'],
    now: ['#FFF3E4', '#F9CDBB'],
    night: ['#5A5196', '#322F66'],
  }[kind];
  // Being chosen alters only the border, 6 wide around the inner plate. At night the stars keep to
  // the right part and to two bands, 22 to 41 and 136 to 163, leaving the middle free for writing.
  return (
    rect(4, 8, 296, 176, 26, '#7E4B5C', { opacity: 0.3, filter: blurBox(4, 0, 0, 304, 190) }) +
    rect(
      0,
      0,
      304,
      180,
      26,
      chosen ? lin([C.blush[400], C.blush[600]]) : lin([C.gold[200], [C.gold[400], 0.5], C.gold[700]]),
    ) +
    rect(6, 6, 292, 168, 21, lin(tones, kind === 'clock' ? 'h' : 'v')) +
    path('M14 50V27Q14 14 27 14H277Q290 14 290 27V36Q150 30 14 50Z', C.white, {
      opacity: kind === 'night' ? 0.14 : 0.5,
    }) +
    (kind === 'night'
      ? range(14, i =>
          circle(150 + ((i * 53) % 136), i % 2 ? 22 + ((i * 7) % 20) : 136 + ((i * 11) % 28), 1.4, C.white, {
            opacity: 0.7,
          }),
        )
      : '')
  );
};
