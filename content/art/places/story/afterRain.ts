/*
 * Makes the pictures for a rainy scene as SVG strings: a wet street, slices of a rainbow, a
 * standing figure, and controls that look like raincoat cloth. The street hands one rainy light to
 * the clouds, skyline, shops and lamp, so that they share its tones, and scatters its reflections
 * and drops from one seeded sequence. The cloth pieces take their colours as a light, base and
 * deep triple, so a row and its stud match when they get the same one.
 */
import {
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
} from '../../kit/svg.ts';
import { AT_HOME, type Light } from '../../scenes/light.ts';
import { lamp } from '../../scenes/pavement.ts';
import { shop } from '../../scenes/shops.ts';
import { cloud, skyline } from '../../scenes/sky.ts';
import { fade } from '../fade.ts';
import { standing } from '../figure.ts';
import { floorJoints } from '../floorJoints.ts';

/** After a lost contest it rains. Then the clouds open, and a rainbow grows as far as she has come. */
const RAIN: Light = {
  // Multiplying by a grey blue darkens a tone, and the small share of a second one then pulls
  // different colours closer together, as in dull weather.
  t: tone => mix(multiply(tone, '#C3D0E0'), '#A9BACD', 0.16),
  sky: ['#8DA3BC', '#B7C7D6', '#E6E6E4', '#FCE8D2'],
  haze: '#DCE2E8',
  cloud: '#F4F7FA',
  glass: ['#FFE7B4', '#FFD398'],
  room: AT_HOME.room,
  lit: false,
};

/** 720 wide; the pavement begins at `ground`. */
export function wetStreet(w: number, h: number, ground: number): string {
  // Reflections and drops draw from this one sequence in turn. One more or one fewer call in the
  // reflections moves all the drops that follow.
  const next = random(12);
  // The pavement is painted after the blurred houses and so covers whatever of them reaches below
  // `ground`. Its cross joints lie at 24, 33, 60 and so on below that line, up to 600: the gaps
  // widen by the square of r, which gives the depth. The three lists for the puddles are read by
  // the same index and must stay equally long.
  return (
    rect(0, 0, w, ground, 0, lin([RAIN.sky[0], [RAIN.sky[1], 0.4], [RAIN.sky[2], 0.72], RAIN.sky[3]])) +
    glow(70, ground - 420, 420, '#FFF6E0', 0.95) +
    range(5, i =>
      path(`M${-200 + i * 26} 0L${40 + i * 120} ${ground}H${110 + i * 130}L${-150 + i * 30} 0Z`, '#FFFBEF', {
        opacity: 0.16,
      }),
    ) +
    group(
      cloud(600, 120, 1.5, { ...RAIN, cloud: '#7D92AC' }, 0.8) +
        cloud(430, 70, 1.3, { ...RAIN, cloud: '#8AA0B8' }, 0.7) +
        cloud(700, 230, 1.1, { ...RAIN, cloud: '#9DB0C5' }, 0.7) +
        cloud(90, 110, 1, { ...RAIN, cloud: '#F2F5F8' }, 0.8),
      { filter: blurBox(3, -120, -60, w + 240, 400) },
    ) +
    skyline(w, ground - 24, RAIN, { seed: 21, tall: 250, tone: '#B9C3D8', depth: 0.5 }) +
    group(
      shop(-206, ground, 'flower', RAIN, { w: 254 }) +
        shop(w - 104, ground, 'cafe', RAIN, { w: 254 }) +
        lamp(112, ground + 16, RAIN) +
        glow(112, ground - 200, 90, '#FFE7B0', 0.9),
      { filter: blurBox(1.8, -180, 0, w + 360, ground + 40) },
    ) +
    // the pavement shines, and gives everything back
    rect(0, ground, w, h - ground, 0, lin(['#B4C2D2', ['#8FA3BB', 0.3], '#71869F'])) +
    group(
      range(26, () => {
        const x = next() * w;
        // Warm light belongs below the lamp and the two shops, which stand at the edges: with w
        // 720 that is left of 150 and right of 590.
        const warm = x < 150 || x > w - 130;
        // The longest streak ends at 4 + 30 + 350 = 384 below `ground`, within the 420 of the
        // blur's box. Longer ones would need a higher box.
        return rect(x, ground + 4 + next() * 30, 8 + next() * 26, 90 + next() * 260, 8, warm ? '#FFDDA6' : '#E9EEF4', {
          opacity: 0.16 + next() * 0.2,
        });
      }),
      { filter: blurBox(5, 0, ground, w, 420) },
    ) +
    range(9, r => line(`M0 ${ground + 24 + r * r * 9}H${w}`, '#64799A', 1.6, { opacity: 0.28 })) +
    floorJoints(13, 360, { y: ground, step: 74 }, { y: h, step: 260 }, { tone: '#64799A', width: 1.6, opacity: 0.25 }) +
    range(5, i =>
      puddle([110, 590, 340, 80, 660][i]!, ground + [60, 76, 128, 210, 290][i]!, [74, 92, 120, 90, 80][i]!),
    ) +
    // the last drops
    range(46, () => {
      const [x, y] = [next() * w, next() * ground];
      // No drops fall on the left, where the sky has opened. A drop left out has used two numbers
      // of the sequence and a drawn one uses four, so moving the 250 also changes the drops after
      // it.
      return x > 250 ? line(`M${x} ${y}l-3 ${16 + next() * 16}`, C.white, 1.8, { opacity: 0.25 + next() * 0.4 }) : '';
    })
  );
}

const puddle = (x: number, y: number, r: number) => {
  // `grow` moves the outer tips but leaves some inner points where they are, so it is not an even
  // scaling. With r 100, a grow of 1.04 takes the left tip from 100 to 104 from the centre and the
  // right one from 84 to 87.4.
  const shape = (grow: number) =>
    `M${x - r * grow} ${y}Q${x - r * 0.9 * grow} ${y - r * 0.2 * grow} ${x - r * 0.3} ${y - r * 0.15 * grow}Q${x + r * 0.2} ${y - r * 0.27 * grow} ${x + r * 0.7} ${y - r * 0.14 * grow}Q${x + r * 1.16 * grow} ${y - r * 0.06} ${x + r * 0.84 * grow} ${y + r * 0.11 * grow}Q${x + r * 0.3} ${y + r * 0.2 * grow} ${x - r * 0.2} ${y + r * 0.13 * grow}Q${x - r * 0.8} ${y + r * 0.2 * grow} ${x - r * grow} ${y}Z`;
  // The larger, darker shape goes first and shows only as a thin rim. The ripples are flattened to
  // 0.15 of their width, to lie on the ground: with r 120 the outer one is 48 by 7.2.
  return (
    path(shape(1.04), '#5C7291', { opacity: 0.3 }) +
    path(shape(1), lin(['#F9EADB', ['#D5E0EA', 0.5], '#A9BED6'])) +
    oval(x - r * 0.2, y, r * 0.4, r * 0.06, 'none', { stroke: C.white, 'stroke-width': 1.5, opacity: 0.9 }) +
    oval(x - r * 0.2, y, r * 0.2, r * 0.03, 'none', { stroke: C.white, 'stroke-width': 1.3, opacity: 0.9 })
  );
};

/**
 * From the outermost band inwards. The length sets how many bands a slice has, and with them how
 * far it reaches towards the centre.
 */
const BANDS = ['#F58FA3', '#FBB877', '#FFE08A', '#8FDDBD', '#8EC5EE', '#B9A2E8'];
/** A slice of the rainbow: to be turned round (0, 330), which lies in the middle of its lower edge. */
export function slice(here: boolean, r = 322, band = 11, degrees = 6.3): string {
  // Half the angle in radians, hence 360 and not 180. With 6.3 degrees it is about 0.055, which
  // makes the outer edge some 35 px wide at radius 322.
  const half = (degrees * Math.PI) / 360;
  return range(BANDS.length, i => {
    // The extra 0.4 lets a band reach under the next one, which is painted later, so no hairline
    // shows between them: the first covers 322 to 310.6, the second starts at 311.
    const [far, near] = [r - i * band, r - (i + 1) * band - 0.4];
    // A point on a circle round (40, 330), with `side` -1 for the left end and 1 for the right.
    // The first band's upper corners lie at about y 8.5.
    const p = (radius: number, side: number) =>
      `${(40 + side * Math.sin(half) * radius).toFixed(2)} ${(330 - Math.cos(half) * radius).toFixed(2)}`;
    // Out along the far arc and back along the near one, so the second arc has the opposite sweep.
    // Both use the small-arc flag, which holds for less than 180 degrees. A white slice alternates
    // between two opacities, to keep its bands apart without colour.
    return path(
      `M${p(far, -1)}A${far} ${far} 0 0 1 ${p(far, 1)}L${p(near, 1)}A${near} ${near} 0 0 0 ${p(near, -1)}Z`,
      here ? BANDS[i]! : C.white,
      { opacity: here ? 0.9 : i % 2 ? 0.26 : 0.4 },
    );
  });
}

/** She has put on her yellow raincoat and looks up already; drops fall from her umbrella. Her soles at y 1206 of 1280. */
export const undaunted = () => standing(10007, 361, 1206, 1, { mood: 'happy' });

/** A row in raincoat cloth, with its seam and the shine of wet vinyl. It stretches between the edges. */
export const raincoat = ([light, base, deep]: readonly [string, string, string], w = 672, h = 82) =>
  rect(0, 5, w, h - 3, 20, '#3D4F6B', { opacity: 0.3, filter: blurBox(4, 0, 0, w, h + 8) }) +
  rect(0, 0, w, h, 20, lin([light, [base, 0.55], mix(base, deep, 0.3)])) +
  clip(
    rect(0, 0, w, h, 20, '#000'),
    path(
      `M${w - 190} 0H${w - 130}L${w - 170} ${h}H${w - 230}ZM${w - 116} 0H${w - 100}L${w - 140} ${h}H${w - 156}Z`,
      C.white,
      {
        opacity: 0.24,
      },
    ) + fade(0, 0, w, 12, C.white, [0.6, 0]),
  ) +
  rect(6, 6, w - 12, h - 12, 15, 'none', {
    stroke: deep,
    'stroke-width': 1.8,
    'stroke-dasharray': '9 6',
    'stroke-opacity': 0.5,
  });

/** The press stud at its left end carries a sign: 72 x 72. */
export const stud = ([light, base, deep]: readonly [string, string, string]) =>
  circle(36, 39, 30, '#3D4F6B', { opacity: 0.34, filter: blurBox(2.5, 0, 0, 72, 76) }) +
  circle(36, 36, 31, lin([light, mix(base, deep, 0.5)])) +
  circle(36, 36, 27.5, lin([mix(base, deep, 0.35), light])) +
  circle(36, 36, 25.5, lin([C.white, '#FFF8F2']));

/** A pocket of the opened coat, w wide: a way to go. */
export const pocket = (w: number, h: number, [light, base, deep]: readonly [string, string, string]) => {
  // The outline, moved in by i, with square corners above and round ones below. With i 0, w 300
  // and h 200, the right corner bends from (300, 174) to (274, 200). Below a width of 52 the two
  // lower corners would cross.
  const d = (i: number) =>
    `M${i} ${i}H${w - i}V${h - 26}Q${w - i} ${h - i} ${w - 26} ${h - i}H26Q${i} ${h - i} ${i} ${h - 26}Z`;
  // The shadow is the same outline 4 lower, so the drawing needs room down to h + 4. The seam
  // stays open at the top, where the hem runs across; the hem's shadow, from y 9 to 16, falls over
  // the first stitches.
  return (
    path(d(0), deep, { opacity: 0.26, transform: 'translate(0 4)' }) +
    path(d(0), lin([C.white, mix(light, C.white, 0.62)])) +
    line(`M7 14V${h - 28}Q7 ${h - 7} 28 ${h - 7}H${w - 28}Q${w - 7} ${h - 7} ${w - 7} ${h - 28}V14`, base, 1.8, {
      'stroke-dasharray': '9 6',
    }) +
    rect(0, 0, w, 9, 3, lin([mix(base, deep, 0.12), base])) +
    fade(0, 9, w, 7, deep, [0.2, 0])
  );
};
