/*
 * Draws a winter fair as SVG text: `fair` is the whole backdrop, while cabins, running lamps,
 * snowman and presents are separate pieces for the caller to place. The backdrop is painted from
 * far to near, from sky and skyline through wheel, huts and snow to the carpet and the flakes.
 * `WHEEL` ties rim, hub and running lamps to one centre and radius, and `SNOW` gives trees, roofs
 * and ground the same whites. The table of cabins supplies both their looks and the list of modes.
 * Several helpers are constants declared below `fair`, so it can be called only once the module
 * has finished loading.
 */
import { type Emblem, emblem } from '../../kit/emblems.ts';
import { heart, sparkle } from '../../kit/marks.ts';
import {
  at,
  BRASS,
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
  pick,
  rad,
  random,
  range,
  rect,
} from '../../kit/svg.ts';
import { AT_HOME, type Light } from '../../scenes/light.ts';
import { skyline } from '../../scenes/sky.ts';
import { brassPlate } from '../brassPlate.ts';
import { fade } from '../fade.ts';
import { standing } from '../figure.ts';

/** The fair in the snow: each game has its own cabin on the wheel, and the one at the foot lets you in. */
export const DUSK: Light = {
  // AT_HOME is spread after the first four entries, so a key it shared with them would win,
  // whereas `lit` comes last and holds in any case.
  t: tone => mix(multiply(tone, '#B9BEEA'), '#7C86CF', 0.2),
  sky: ['#5560B4', '#8590DC', '#C3B9EA', '#FBD9E0'],
  haze: '#C9C2EC',
  cloud: '#E9E4FA',
  ...AT_HOME,
  lit: true,
};
export const SNOW = ['#FFFFFF', '#E9ECFB', '#BFC6EE'] as const;

/** The wheel's hub lies at `WHEEL`; the snow begins at `ground`. */
const WHEEL = { x: 360, y: 282, r: 222 } as const;

/** How far the fair reaches beyond the 720 of phones on either side. */
const SIDE = 120;

/** Its foot stands at (x, y). */
export const fir = (x: number, y: number, s: number, lights = true) =>
  at(
    x,
    y,
    rect(-7, -22, 14, 24, 3, '#6B5486') +
      range(4, i => {
        // Four tiers from the bottom up: half widths 62, 49, 36, 23 and tops -62, -106, -150,
        // -194. The second tier's hem reaches down to -62 while the first one's tip is at -102, so
        // every upper tier covers the tip of the one below.
        const [half, top] = [62 - i * 13, -62 - i * 44];
        // From the tip down the right side, along a scalloped hem and up the left; the left half
        // repeats the right with x negated, in reverse order.
        const d = `M0 ${top - 40}Q${half * 0.5} ${top} ${half} ${top + 44}Q${half * 0.5} ${top + 34} ${half * 0.34} ${top + 48}Q0 ${top + 36} ${-half * 0.34} ${top + 48}Q${-half * 0.5} ${top + 34} ${-half} ${top + 44}Q${-half * 0.5} ${top} 0 ${top - 40}Z`;
        // The snow follows the same outer edges but turns back at the middle near `top + 4`, well
        // above the hem, so a band of green stays visible under it.
        return (
          path(d, lin(['#6FA7AE', '#3D6F8C'])) +
          path(
            `M0 ${top - 40}Q${half * 0.5} ${top} ${half} ${top + 44}Q${half * 0.3} ${top + 16} 0 ${top + 4}Q${-half * 0.5} ${top + 18} ${-half} ${top + 44}Q${-half * 0.5} ${top} 0 ${top - 40}Z`,
            SNOW[0],
            { opacity: 0.82 },
          )
        );
      }) +
      (lights
        ? range(11, i => {
            // The sine scatters the lamps without a generator, so trees with lights all wear them
            // alike. The swing shrinks with height to stay within the tiers: lamp 1 hangs at about
            // 36, -43, lamp 2 at -44, -60, and the last can stray no further than 12.
            const [x0, y0] = [Math.sin(i * 2.3) * (52 - i * 4), -26 - i * 17];
            const tone = pick(['#FFE08A', '#FF9DB0', '#A9E8D4'], i);
            return glow(x0, y0, 13, tone, 0.95) + circle(x0, y0, 3.4, '#FFFDF2');
          }) + sparkle(0, -240, 17, '#FFE9A8')
        : ''),
    s,
  );

/** 960 wide; `lift` more sky above for tall screens. */
export function fair(h: number, lift: number, ground = 902): string {
  // One generator serves first the stars and then the shadows on the snow, so the order of these
  // two loops matters. The flakes have their own.
  const [w, next] = [720, random(31)];
  // 720 + 2 * 120 = 960. Inside, x runs from -120 to 840, and the outer `at` shifts it to 0 to
  // 960.
  const wide = w + 2 * SIDE;
  // Its origin is the middle of the foot, so a `flip` of -1 mirrors the hut in place. Seven awning
  // strips of 24 fill the body's 168 exactly, and the odd number gives both ends the hut's own
  // tone.
  const hut = (x: number, y: number, tone: string, flip = 1) =>
    at(
      x,
      y,
      rect(-84, -104, 168, 104, 4, lin(['#9A6C7E', '#6F4A6C'])) +
        rect(-70, -84, 140, 52, 4, lin(['#FFF0C0', '#FFC882'])) +
        glow(0, -58, 120, '#FFE0A0', 0.75) +
        range(5, i => circle(-52 + i * 26, -44, 9, pick(['#FF9DB0', '#FFE9D0', '#A9E8D4', '#D9B5F0'], i))) +
        rect(-78, -34, 156, 9, 3, '#C58F86') +
        range(7, i => path(`M${-84 + i * 24} -104h24v14a12 11 0 0 1-24 0Z`, i % 2 ? '#FFF8F2' : tone)) +
        path('M-102-100L-64-150H64L102-100Z', lin([SNOW[0], SNOW[1], SNOW[2]])),
      [flip, 1],
    );
  // After the shift by `lift`, y 0 is where the picture starts without extra sky, and its foot
  // lies at `h - lift`. The halos have to follow the wheel to veil its rim, and the hub has to
  // follow the halos: the upper one reaches from 26 to 290 and would dim the hub at 282.
  return at(
    SIDE,
    lift,
    rect(
      -SIDE,
      -lift,
      wide,
      ground + lift,
      0,
      lin([DUSK.sky[0], [DUSK.sky[1], 0.4], [DUSK.sky[2], 0.72], DUSK.sky[3]]),
    ) +
      range(120, () => {
        // A star left out beside the title skips its fourth draw, for opacity. As y depends on
        // `lift`, another `lift` can change which stars are left out, and with that the places of
        // later stars and of the shadows on the snow.
        const [x, y, r] = [next() * wide - SIDE, -lift + next() * (lift + 420), 0.8 + next() * 1.6];
        // none beside the title
        return x < 210 && y < 10 ? '' : circle(x, y, r, C.white, { opacity: 0.35 + next() * 0.6 });
      }) +
      glow(WHEEL.x, WHEEL.y, 400, '#FFDDE8', 0.55) +
      group(at(-SIDE, 0, skyline(wide, ground - 40, DUSK, { seed: 9, tall: 300, tone: '#A6A3DC', depth: 0.45 })), {
        filter: blurBox(1.4, -SIDE, 400, wide, 520),
      }) +
      wheel(ground) +
      HALOS.map(([x, y, r, tone]) => halo(x, y, r, tone)).join('') +
      hub() +
      path(
        `M${-SIDE} ${ground - 20}Q${-SIDE / 2} ${ground - 40} 0 ${ground - 36}Q120 ${ground - 74} 270 ${ground - 34}T560 ${ground - 50}T${w} ${ground - 40}H${w + SIDE}V${ground + 40}H${-SIDE}Z`,
        lin(['#DCDDF6', '#C5CAEF']),
      ) +
      fir(30, ground - 6, 1.05) +
      fir(690, ground - 2, 1.16) +
      fir(612, ground - 22, 0.7, false) +
      fir(112, ground - 26, 0.62, false) +
      group(hut(104, ground + 8, '#E68A9C') + hut(628, ground + 12, '#6FBFB4', -1), {
        filter: blurBox(0.7, -40, ground - 180, w + 80, 240),
      }) +
      path(
        `M${-SIDE} ${ground + 8}L0 ${ground + 4}Q180 ${ground - 22} 360 ${ground + 2}T${w} ${ground - 4}H${w + SIDE}V${h}H${-SIDE}Z`,
        lin([SNOW[0], ['#EDEFFC', 0.4], '#CDD3F3']),
      ) +
      range(34, () => {
        // Flat ovals give the snow its hollows. With h 1400, lift 100 and ground 902 they lie
        // between y 942 and 1340, so the lowest may pass the foot at 1300.
        const [x, y] = [next() * wide - SIDE, ground + 40 + next() * (h - lift - ground)];
        return oval(x, y, 20 + next() * 46, 3 + next() * 4, '#B9C1EA', { opacity: 0.3 });
      }) +
      carpet(ground + 56, h - lift) +
      at(-SIDE, ground - 396, flakes(wide, 420, 56)),
  );
}

/** A carpet leads to the cabin at the foot. */
const carpet = (from: number, to: number) => {
  // Keeps the slope of the edges the same for any length: over 330 each side widens by 120, from
  // 92 to 212, and over 660 by 240, to 332.
  const k = (to - from) / 330;
  const [a, b] = [92, 92 + 120 * k];
  return (
    path(`M${360 - a} ${from}H${360 + a}L${360 + b} ${to}H${360 - b}Z`, '#8F9AD6', {
      opacity: 0.4,
      transform: 'translate(0 7)',
    }) +
    path(`M${360 - a} ${from}H${360 + a}L${360 + b} ${to}H${360 - b}Z`, lin([C.blush[600], C.blush[400]])) +
    path(`M${360 - a + 12} ${from}H${360 + a - 12}L${360 + b - 24} ${to}H${360 - b + 24}Z`, 'none', {
      stroke: '#FFE3B0',
      'stroke-width': 3.4,
    }) +
    range(5, i => {
      // Squaring `u` widens the gaps towards the viewer, as perspective asks. On a carpet 330 long
      // the five sparkles lie about 16, 42, 92, 166 and 263 below its start.
      const u = (i + 0.6) / 5;
      // Drawn at the origin and moved afterwards, so that halving the height flattens the sparkle
      // about its own middle and leaves its place on the carpet alone.
      return group(sparkle(0, 0, 10 + u * 12, '#FFD9D6', { opacity: 0.7 }), {
        transform: `translate(360 ${(from + (to - from) * u * u * 0.9 + 12).toFixed(0)}) scale(1 .5)`,
      });
    })
  );
};

/** Snow in the air catches the light of each cabin, and hides the rim behind it. */
const HALOS = [
  [155, 376, 200, '#A9A6E4'],
  [565, 376, 200, '#A9A6E4'],
  [360, 158, 132, '#8E95DE'],
] as const;
/**
 * Nearly solid up to 0.62 of the radius, then falling to nothing at the edge: with r 200 it covers
 * well to 124 and is gone at 200, without a visible border.
 */
const halo = (x: number, y: number, r: number, tone: string) =>
  circle(x, y, r, rad([[tone, 0, 1], [tone, 0.62, 0.96], [tone, 0.8, 0.6], [tone, 1, 0]])); // biome-ignore format: four stops

/** Rims, spokes and lamps, and the legs down to the snow. */
function wheel(ground: number): string {
  const { x, y, r } = WHEEL;
  // Since y grows downwards, angles run clockwise from the right. The result is text for a path;
  // the lamps below need numbers and work out their own.
  const on = (a: number, radius: number) =>
    `${(x + Math.cos(a) * radius).toFixed(1)} ${(y + Math.sin(a) * radius).toFixed(1)}`;
  // The legs go first so that spokes and rims cross over them, and the lamps last. Legs and outer
  // rim are each a broad dark stroke with a narrower pale one set off centre, which leaves a
  // thicker shaded edge on one side.
  return (
    line(`M${x} ${y}L${x - 190} ${ground}M${x} ${y}L${x + 190} ${ground}`, '#8C90CE', 17) +
    line(`M${x - 3} ${y}L${x - 193} ${ground}M${x - 3} ${y}L${x + 187} ${ground}`, '#E9E6FA', 6) +
    range(16, i => line(`M${x} ${y}L${on((i * Math.PI) / 8, r)}`, '#DCD8F6', 2.6, { opacity: 0.8 })) +
    circle(x, y, r, 'none', { stroke: '#9A9CD8', 'stroke-width': 13 }) +
    circle(x, y, r - 1.5, 'none', { stroke: '#FFF8F0', 'stroke-width': 7 }) +
    circle(x, y, r - 34, 'none', { stroke: '#E9E6FA', 'stroke-width': 5 }) +
    range(32, i => {
      // Lamps are 11.25 degrees apart and spokes 22.5. The 0.1 radians, about 5.7 degrees, are
      // roughly half a lamp's step, so lamps sit on either side of a spoke's end and not on it.
      const a = (i * Math.PI) / 16 + 0.1;
      const [px, py] = [x + Math.cos(a) * r, y + Math.sin(a) * r];
      const tone = pick(['#FFE08A', '#FFA9BA', '#FFE08A', '#B9F0DE'], i);
      return glow(px, py, 19, tone, 0.95) + circle(px, py, 4.6, '#FFFEF6');
    })
  );
}

/** While the wheel turns, light runs along its lamps: 480 x 480 round the hub. */
export const runningLamps = () =>
  range(4, tail =>
    range(7, i => {
      // Four tails start a quarter turn apart, and each bead lies 6 degrees behind the one before,
      // anticlockwise on the screen. The bright head thus leads when the drawing is turned
      // clockwise.
      const a = (tail * Math.PI) / 2 - (i * Math.PI) / 30;
      // The radius is the wheel's own, so the beads fall on its rim when both centres meet. 222
      // plus the glow's 18 makes 240, which just fills the box.
      const [x, y] = [240 + Math.cos(a) * WHEEL.r, 240 + Math.sin(a) * WHEEL.r];
      // The last bead, i = 6, still has a radius of 2.4 and an opacity of 0.28; with more than
      // nine beads the opacity would drop below zero.
      return glow(x, y, 18, '#FFF3C8', 1 - i * 0.13) + circle(x, y, 6 - i * 0.6, C.white, { opacity: 1 - i * 0.12 });
    }),
  );

/**
 * Kept apart from `wheel` so that the halos can go between them; its disc of radius 40 covers the
 * point where spokes and legs meet.
 */
const hub = () =>
  at(
    WHEEL.x,
    WHEEL.y,
    circle(0, 0, 40, BRASS) + circle(0, 0, 33, lin(['#FFFFFF', '#FBE3E8'])) + heart(0, 2, 2.3, C.blush[500]),
  );

type Cabin = [suit: number, hat: number, sign: Emblem, tones: readonly [string, string, string]];
/** Who rides, how high her hat is, the sign, and the cabin's colours: light, base, deep. */
const CABINS = {
  score: [10029, 14, 'store', ['#FFE3A8', '#F4BE62', '#B77F34']],
  arena: [10018, 14, 'arena', ['#D9C4F6', '#A98BDD', '#6B4FA6']],
  tower: [10025, 24, 'rank', ['#BEE6F7', '#7DBFE4', '#3C7FAE']],
  trial: [10012, 2, 'wardrobe', ['#FFC4CC', '#EE8497', '#B04560']],
} satisfies Record<string, Cabin>;
/**
 * `satisfies` checks the table but keeps its keys, so this is the union of the four names and
 * grows with a new entry.
 */
export type Mode = keyof typeof CABINS;
/**
 * Follows the order in which the table is written: score, arena, tower, trial.
 */
export const MODES = Object.keys(CABINS) as Mode[];

/** A cabin, 420 x 460; its name is written on the plate at 62, 346, 296 wide and 74 high. */
export function cabin(mode: Mode): string {
  // The cast gives the four entries one common tuple type to take apart.
  const [suit, hat, sign, [light, base, deep]] = CABINS[mode] as Cabin;
  // Serves three times: moved down 7 as a shadow, as the body, and as the clip for the pale ribs,
  // which run to 446 and would otherwise stick out below the foot at 442.
  const tub = 'M26 292H394Q396 372 356 412Q326 440 270 442H150Q94 440 64 412Q24 372 26 292Z';
  // Fills the roof and clips its stripes. Its lower edge at 118 and the top of the hem at 116 both
  // vanish under the brass strip from 110 to 120.
  const dome = 'M210 20Q330 26 388 118H32Q90 26 210 20Z';
  // Cuts the rider off at y 304. She is placed at 886 plus `hat`, so a larger number sets her
  // lower and makes room for a taller hat: 900 for score, 910 for tower.
  const inside = rect(52, 104, 316, 200, 4, '#000');
  // From back to front: the room and its rider, the posts, the roof, then the tub. The pale sill
  // from 284 to 306 comes after them to hide the seam between room and tub.
  return (
    oval(210, 446, 140, 10, '#4A5296', { opacity: 0.35, filter: blurBox(4, 40, 430, 340, 30) }) +
    // the inside, warm as a lamp
    rect(52, 104, 316, 200, 4, lin(['#FFE0A0', ['#FFF3D2', 0.4], '#FFD9AE'])) +
    clip(
      inside,
      range(9, i => rect(52 + i * 36, 104, 18, 200, 0, C.white, { opacity: 0.26 })) +
        glow(210, 150, 170, '#FFFDF0', 0.95) +
        standing(suit, 210, 886 + hat, 0.67, { mood: 'happy', end: 620 }) +
        fade(52, 104, 316, 26, deep, [0.4, 0]),
    ) +
    [52, 356].map(x => rect(x, 106, 12, 192, 3, lin([C.gold[100], C.gold[500]], 'h'))).join('') +
    // roof with its hem and a cap of snow
    rect(203, 0, 14, 28, 5, BRASS) +
    path(dome, lin([light, base])) +
    clip(
      path(dome, '#000'),
      range(5, i =>
        path(`M210 20Q${70 + i * 70} 60 ${32 + i * 78} 118h39Q${100 + i * 62} 60 210 20Z`, C.white, { opacity: 0.5 }),
      ) + path('M210 20Q330 26 388 118H330Q290 40 210 20Z', deep, { opacity: 0.2 }),
    ) +
    range(9, i =>
      path(`M${25 + i * 41.1} 116h41.1v14a20.5 17 0 0 1-41.1 0Z`, i % 2 ? '#FFF9F2' : base, {
        stroke: deep,
        'stroke-width': 1,
        'stroke-opacity': 0.25,
      }),
    ) +
    rect(22, 110, 376, 10, 5, BRASS) +
    path(
      'M104 62Q140 22 210 17Q284 20 318 62Q304 78 286 64Q270 84 246 66Q226 86 204 67Q182 84 162 66Q140 82 128 64Q112 76 104 62Z',
      lin([SNOW[0], SNOW[1]]),
    ) +
    // the tub
    path(tub, deep, { opacity: 0.35, transform: 'translate(0 7)' }) +
    path(tub, lin([light, [base, 0.5], mix(base, deep, 0.55)])) +
    clip(
      path(tub, '#000'),
      range(8, i =>
        path(
          `M${26 + i * 46} 292h23Q${60 + i * 40} 380 ${92 + i * 33} 446h-18Q${38 + i * 42} 380 ${26 + i * 46} 292Z`,
          C.white,
          { opacity: 0.22 },
        ),
      ) + fade(20, 304, 380, 20, deep, [0.34, 0]),
    ) +
    rect(14, 284, 392, 22, 11, lin(['#FFFFFF', '#F3E0D6'])) +
    rect(20, 300, 380, 3, 1, C.gold[500]) +
    range(13, i => glow(34 + i * 29.4, 312, 12, '#FFE9A0', 0.9) + circle(34 + i * 29.4, 312, 3.8, '#FFFDF0')) +
    // plate for the name
    rect(58, 338, 304, 78, 22, deep, { opacity: 0.35 }) +
    brassPlate(58, 334, 304, 78, 22, ['#FFFFFF', '#FFF4E8']) +
    // its sign on the roof
    circle(210, 73, 37, deep, { opacity: 0.3 }) +
    circle(210, 70, 36, BRASS) +
    circle(210, 70, 31, lin(['#FFFFFF', '#FFF4E8'])) +
    emblem(210, 70, sign, 44)
  );
}

/** Somebody has built a snowman and lent him a hat: 170 x 220. */
export const snowman = () =>
  oval(84, 208, 72, 10, '#8F9AD6', { opacity: 0.5 }) +
  circle(84, 152, 58, lin([SNOW[0], SNOW[1], SNOW[2]], 'd')) +
  circle(84, 76, 42, lin([SNOW[0], SNOW[1], SNOW[2]], 'd')) +
  line('M134 138L160 112M152 120L164 124M152 120L152 106', '#8A6476', 4.4) +
  path('M46 104Q84 126 124 102L126 118Q84 142 44 120Z', lin([C.blush[400], C.blush[600]])) +
  path('M104 116L118 112L126 168L106 172Z', lin([C.blush[400], C.blush[600]])) +
  range(3, i => line(`M${108 + i * 6} 170L${109 + i * 6} 180`, C.blush[600], 3)) +
  circle(70, 70, 4.4, C.plum[700]) +
  circle(96, 70, 4.4, C.plum[700]) +
  path('M82 78L112 86L82 90Z', lin(['#FFC078', '#EE8A4E'])) +
  path('M66 94Q82 106 98 96', 'none', { stroke: C.plum[700], 'stroke-width': 3, 'stroke-linecap': 'round' }) +
  circle(62, 84, 6, '#FFB3BD', { opacity: 0.7 }) +
  path('M44 48Q84 26 124 50L120 58Q84 38 46 58Z', lin(['#FBE7B8', '#D9AF72'])) +
  path('M56 46Q60 12 86 12Q110 14 112 46Q84 34 56 46Z', lin(['#FFF2D2', '#E6C188'])) +
  path('M56 44Q84 32 112 45L112 37Q84 25 57 37Z', C.blush[500]) +
  circle(84, 142, 4, C.plum[500]) +
  circle(84, 164, 4, C.plum[500]);

/** Presents that wait in the snow: 190 x 150. */
export const presents = () => {
  // The lid covers the top of the box, so the band is drawn a second time across it; the bow
  // stands on the lid's upper edge at the same middle.
  const box = (x: number, y: number, w: number, h: number, [light, deep]: readonly [string, string], band: string) =>
    rect(x, y, w, h, 5, lin([light, deep])) +
    rect(x + w / 2 - 6, y, 12, h, 0, band) +
    rect(x - 4, y - 8, w + 8, 16, 5, lin([mix(light, C.white, 0.4), light])) +
    rect(x + w / 2 - 6, y - 8, 12, 16, 0, band) +
    path(`M${x + w / 2} ${y - 8}q-26-22-30-6q8 10 30 6q22 4 30-6q-4-16-30 6Z`, band);
  // The small box comes last because it stands on the large one: its foot at 56 overlaps the lid,
  // which starts at 54, and hides most of the bow there. The snow then covers the feet of the
  // lower two, both at 140.
  return (
    oval(96, 142, 92, 9, '#8F9AD6', { opacity: 0.5 }) +
    box(84, 62, 84, 78, ['#BFEBDD', '#62BFA6'], '#FFF3D8') +
    box(16, 86, 70, 54, ['#FFE3A8', '#EDB55C'], C.blush[500]) +
    box(96, 26, 52, 30, ['#E3D3FA', '#A98BDD'], '#FFE3A8') +
    path('M12 140Q30 128 52 138Q80 126 104 138Q140 126 180 141Q100 152 12 140Z', '#FFFFFF')
  );
};

/** Flakes near enough to touch; higher up they would shine through the pale cabins. */
function flakes(w: number, h: number, count: number): string {
  const next = random(17);
  return range(count, i => {
    // Both branches below take exactly one more draw, an opacity or a turn, so each flake uses
    // four and a change of kind would not shift the others. Every ninth is a crystal, 7 of 56, and
    // three strokes 60 degrees apart give it six arms.
    const [x, y, r] = [next() * w, next() * h, 1.6 + next() * 4];
    return i % 9
      ? circle(x, y, r, C.white, { opacity: 0.4 + next() * 0.5 })
      : group(
          range(3, k =>
            group(line('M0-9V9M-3-6L0-9L3-6M-3 6L0 9L3 6', C.white, 1.8), { transform: `rotate(${k * 60})` }),
          ),
          {
            transform: `translate(${x.toFixed(0)} ${y.toFixed(0)}) rotate(${(next() * 60).toFixed(0)})`,
            opacity: 0.85,
          },
        );
  });
}
