/**
 * What she holds in her right hand at the hip. The hand closes round a point that all these things run through:
 * its palm lies behind them, the fingers in front.
 */
import { CLOTH, type Colour, GOLD, shades } from '../colour.ts';
import { bow } from '../cut/trim.ts';
import { band, lock, mix, type Point, points, smooth } from '../line.ts';
import { cloth, dot, fill, group, halo, type Paint, see, soft, stroke } from '../paint.ts';
import { flower, heart, sparkle, star } from '../pattern.ts';
import type { Layers } from '../slots.ts';
import type { Look } from '../wearing.ts';

/** The middle of the closed hand. */
const GRIP: Point = [291, 573];
/**
 * Taken apart for use in path strings. Things drawn in page coordinates build on these two, so
 * they move along when the grip is moved.
 */
const [GX, GY] = GRIP;
/**
 * Every look in this file is made here, so each of them closes the hand. Pass an icon only where
 * the layers alone would not make a good small picture.
 */
const held = (layers: Layers, icon?: () => string): Look => ({ layers, closesHand: true, icon });
/** Drawn upright with the hand at 0,0, then leaned. */
const upright = (lean: number, draw: () => string) => () => group(`translate(${GX} ${GY}) rotate(${lean})`, draw());

/** Pictures for a fan, above the hand that holds it. */
const blossoms = () =>
  stroke('M-30 -66C-22 -96 0 -106 24 -126', '#b98a72', 2.5) +
  flower(-12, -104, 10, '#f08ba0', '#ffe3a0') +
  flower(14, -86, 7, '#f6a9b5', '#fff') +
  flower(-22, -76, 6, '#f6a9b5', '#fff');
/**
 * Drawn in the same frame as blossoms, with the hand at 0,0, so it can be given to roundFan as its
 * picture. Anything used that way should keep to the fan's face, from y -148 to -46 and x -54 to
 * 54.
 */
export const bamboo = () =>
  stroke('M-16 -54V-138M14 -52V-120', '#7fb09c', 4) +
  stroke('M-19 -84h6M-19 -112h6M11 -78h6M11 -102h6', '#5f8f7c', 2) +
  ['-16,-112 4,-122 22,-114', '-16,-84 -34,-90 -46,-82', '14,-102 30,-110 42,-102', '14,-78 0,-72 -8,-62']
    .map(leaf => fill(lock(leaf, 7), '#8fc09a'))
    .join('');

/** Where the ribs of the parasol end, from left to right, and where they meet. */
const RIM = points('110,196 176,214 250,226 330,230 410,224 478,208 540,186');
const TOP = [334, 40] as const;
/**
 * Repeats all seven points of RIM, so a rib end moved there must be moved here as well. The points
 * between them lift the edge into scallops: halfway from 330,230 to 250,226 it passes through
 * 290,220, 8 above the straight line.
 */
const DOME =
  '110,196! 150,108 236,52 334,40 430,54 504,102 540,186! 508,190 478,208! 444,208 410,224! 370,220 330,230! 290,220 250,226! 212,212 176,214! 142,200';
/** A row of small lace loops from rib to rib. */
const loops = (lace: Colour) => {
  const { base, dark } = shades(lace);
  // The last rib end has no neighbour to its right, so it is left out and i + 1 always exists. Six
  // gaps of four loops make 24.
  return RIM.slice(0, -1)
    .flatMap(([x, y], i) => {
      const [u, v] = RIM[i + 1]!;
      // The sine lifts the loops in the middle of a gap to follow the scallop, and the 6 lowers
      // them all onto the edge. From 330,230 to 410,224, t 0.38 gives about 360,227.
      return [0.15, 0.38, 0.62, 0.85].map(t => [mix(x, u, t), mix(y, v, t) - 7 * Math.sin(t * Math.PI) + 6] as const);
    })
    .map(([x, y]) => dot(x, y, 7, base, `stroke="${dark}" stroke-width=".7"`))
    .join('');
};
/**
 * Everything may be left out: without lace no loops are drawn, and without a print the cloth stays
 * plain.
 */
export interface ParasolOptions {
  print?: Paint;
  lace?: Colour;
  handle?: string;
}
/** Over the shoulder, open behind her head. */
export function parasol(c: Colour, { print, lace, handle = '#b9786a' }: ParasolOptions = {}): Look {
  const { line, dark } = shades(c);
  const [tx, ty] = TOP;
  // The bend lies 0.8 of the way out but only 0.3 of the way down, so the rib arches like the
  // dome. For the end at 176,214 that is about 208,92.
  const rib = ([x, y]: Point) => stroke(`M${tx} ${ty}Q${mix(tx, x, 0.8)} ${mix(ty, y, 0.3)} ${x} ${y}`, line, 1.6, 0.6);
  const shade = fill(smooth('334,40! 420,100 478,208! 540,186! 504,102 430,54'), dark, see(0.3));
  // Shared by the worn layer and the icon. The first and last ribs are dropped because they would
  // run along the outline.
  const canopy = () =>
    cloth(smooth(DOME), c, { pattern: print, inside: RIM.slice(1, -1).map(rib).join('') + shade }) +
    (lace ? loops(lace) : '') +
    stroke(`M${tx} ${ty}l2 -16`, GOLD.dark, 5);
  // Only the tail of a path: it starts with a curve command and needs a path already standing at
  // GX - 2, GY + 20, as the handle below provides.
  const crook = `C${GX - 6} ${GY + 54} ${GX - 32} ${GY + 48} ${GX - 28} ${GY + 28}`;
  // The stick is split over two layers, with nothing drawn between y 320 and 398. The upper part
  // follows the canopy, so it shows against the inside. The icon draws one unbroken stick instead,
  // with the canopy over its top.
  return held(
    {
      'hold-back': () => canopy() + stroke(`M${tx} 60L316 320`, handle, 6),
      'hold-under': () => stroke(`M306 398L${GX - 2} ${GY + 20}${crook}`, handle, 6),
    },
    () => stroke(`M${tx - 6} 230L${GX - 2} ${GY + 24}`, handle, 6) + canopy(),
  );
}

/**
 * picture is a function, called only when the fan is drawn. Its result leans with the fan, so it
 * should be drawn upright.
 */
export const roundFan = (c: Colour, picture = blossoms): Look =>
  held({
    hold: upright(
      26,
      () =>
        stroke('M0 22V-50', '#b9786a', 6) +
        cloth(smooth('0,-46 -40,-60 -54,-98 -34,-136 0,-148 34,-136 54,-98 40,-60'), c, {
          line: 2.2,
          inside: picture(),
        }) +
        [-3, 0, 3].map(d => stroke(`M${d} 24L${d * 2} 62`, '#e58c9d', 2.4)).join(''),
    ),
  });
export function bouquet(c: string, second = '#ffd0d6', third = '#fff6ef', wrap: Colour = CLOTH.cream): Look {
  const leaves = ['-14,-50 -37,-60 -38,-84', '14,-50 38,-64 42,-88', '0,-50 0,-106 0,-130'];
  // Later flowers cover earlier ones, so the small ones in the middle come last. Inside this
  // function the name hides the fan picture of the same name.
  const blossoms = [
    ['-34,-70', 16, c],
    ['0,-96', 18, second],
    ['34,-74', 16, c],
    ['-14,-58', 14, third],
    ['18,-52', 14, second],
    ['-2,-74', 12, c],
  ] as const;
  // Painted from back to front: wrapping, leaves, flowers, then the bow at 0,0, where the hand
  // holds the stems.
  const all = () =>
    cloth(smooth('-10,26! 10,26! 50,-62 0,-78 -50,-62'), wrap) +
    leaves.map(leaf => fill(lock(leaf, 18), '#9cc3a0')).join('') +
    blossoms
      .map(([at, r, colour]) =>
        points(at)
          .map(([x, y]) => flower(x, y, r, colour, '#ffe9a8'))
          .join(''),
      )
      .join('') +
    bow(0, 4, 0.8, c);
  return held({ hold: upright(14, all) });
}
/**
 * The half-clear white starts at y -14 and makes the lower part look filled. It reaches 24 to each
 * side while the bottle reaches 18, so the look depends on how cloth confines what is put inside.
 */
export const bottle = (c: Colour, lid: Colour = '#ff8fa6'): Look =>
  held({
    hold: upright(
      8,
      () =>
        cloth('M-14 -52h28q4 6 4 14v62q0 8 -8 8h-20q-8 0 -8 -8v-62q0 -8 4 -14Z', c, {
          inside: fill('M-24 -14H24V40H-24Z', '#fff', see(0.5)),
        }) + cloth('M-11 -68h22v17h-22Z', lid),
    ),
  });
/**
 * title is finished markup in the book's own frame, not text. It comes after the dark spine, which
 * takes up the 10 at the left edge.
 */
export const book = (c: Colour, title: string = star(0, -34, 9, GOLD.base)): Look =>
  held({
    'hold-under': upright(
      -14,
      () =>
        cloth('M-34 -70h66v98h-66Z', '#fff6ea') +
        cloth('M-38 -74h66q5 0 5 5v94q0 5 -5 5h-66Z', c, {
          inside:
            fill('M-38 -74h10v104h-10Z', shades(c).dark) + title + stroke('M-14 -4h34M-10 6h26', '#fff3e0', 2.6, 0.9),
        }),
    ),
  });
/**
 * The default top uses c, so the star takes the wand's colour. Another top should be drawn round
 * 0,-128, where the stick ends and the sparkles gather. The stick is a stroke of 3 over one of 6,
 * which leaves a pale rim of 1.5 on each side.
 */
export const wand = (
  c: string = GOLD.base,
  top = () => star(0, -128, 22, c, `stroke="${GOLD.line}" stroke-width="1.4" stroke-linejoin="round"`),
): Look =>
  held({
    hold: upright(
      -34,
      () =>
        stroke('M0 30V-108', '#fff3e4', 6) +
        stroke('M0 30V-108', c, 3) +
        bow(0, -100, 0.7, '#f6a9bb') +
        top() +
        [
          [-30, -150, 4],
          [30, -160, 5],
          [38, -118, 3],
        ]
          .map(([x, y, r]) => sparkle(x!, y!, r!, '#fff3cf'))
          .join(''),
    ),
  });
/**
 * The handle widens from 12 to 19 towards the head. The head is exactly half an ellipse, because
 * its flat side of 30 is twice the radius of 15; change one and the other must follow.
 */
export const microphone = (c: Colour = '#f6a9bb'): Look =>
  held({
    hold: upright(
      24,
      () =>
        cloth(band('0,36 0,0 0,-38', [12, 15, 19]), c, { inside: stroke('M-10 -20H10', '#fff', 4) }) +
        cloth('M-15 -40a15 17 0 1 1 30 0Z', '#d8d4e2', {
          inside: stroke('M-16 -48H16M-14 -56H14M-6 -62V-36M6 -62V-36', '#9a94ae', 1.4),
        }) +
        heart(0, 4, 4.4, '#fff'),
    ),
  });
/** A paper lantern on a stick, with its own light. */
export const lantern = (c: string, cord = '#d9606a'): Look =>
  held({
    // Drawn in page coordinates and not through upright, so that the lantern hangs straight down
    // from its slanting stick. The glow comes before the paper body and therefore shines out from
    // behind it.
    hold: () =>
      stroke(`M${GX + 10} ${GY + 12}L212 528`, '#8a5f50', 5) +
      stroke('M212 528V556', cord, 2) +
      dot(212, 600, 74, halo('0 #ffe9a8 0.75, 0.5 #ffe9a8 0.28, 1 #ffe9a8 0')) +
      cloth(smooth('196,562! 228,562! 246,600 228,638! 196,638! 178,600'), c, {
        // c is written into the list of colour stops, so it has to be a plain colour string and
        // not a set of tones.
        fill: () => halo(`0 #fff6d8, 1 ${c}`),
        inside: [188, 200, 212, 224, 236]
          .map(x =>
            stroke(
              `M${mix(212, x, 0.6)} 560Q${x + (x - 212) * 0.6} 600 ${mix(212, x, 0.6)} 640`,
              shades(c).dark,
              1.4,
              0.6,
            ),
          )
          .join(''),
      }) +
      cloth(['M194 556h36v8h-36Z', 'M194 636h36v8h-36Z'], GOLD, { line: 0.7 }) +
      [-4, 0, 4].map(d => stroke(`M${212 + d} 646L${212 + d * 1.6} 690`, cord, 2.4)).join(''),
  });
/**
 * Colours are dealt out in turn and start again when they run out: with two tones the third
 * balloon takes the first. The list must hold at least one.
 */
export const balloons = (tones: readonly string[]): Look => {
  const places = [
    [150, 190, 46],
    [206, 130, 50],
    [112, 288, 40],
  ] as const;
  // The balloon's lower tip is 1.2 radii below its middle, and the cords start from the same
  // point. For 150,190 with radius 46 that is about y 245, so keep the two factors equal.
  const one = ([x, y, r]: (typeof places)[number], c: string) =>
    cloth(
      smooth(
        `${x},${y - r * 1.15} ${x + r},${y - r * 0.3} ${x + r * 0.6},${y + r * 0.8} ${x},${y + r * 1.2}! ${x - r * 0.6},${y + r * 0.8} ${x - r},${y - r * 0.3}`,
      ),
      c,
      {
        opacity: 0.92,
        inside: soft(
          band(`${x - r * 0.5},${y - r * 0.1} ${x - r * 0.36},${y - r * 0.6}`, r * 0.3, { round: true }),
          '#fff',
          0.85,
          2,
        ),
      },
    );
  // All cords meet 20 below the middle of the hand, so they seem to pass through the fist.
  const cords = () =>
    places
      .map(([x, y, r]) => stroke(`M${x} ${y + r * 1.2}Q${mix(x, GX, 0.5)} 440 ${GX} ${GY + 20}`, '#b98f9c', 1.3))
      .join('');
  return held(
    { 'hold-back': () => places.map((place, i) => one(place, tones[i % tones.length]!)).join(''), 'hold-under': cords },
    () => cords() + places.map((place, i) => one(place, tones[i % tones.length]!)).join(''),
  );
};
/**
 * The fruits stand 23 apart and are 26 across, so they overlap slightly and hide the stick between
 * them.
 */
export const candyFruit = (c = '#e0525f'): Look =>
  held({
    hold: upright(
      -40,
      () =>
        stroke('M0 40V-140', '#d9b48c', 5) +
        [0, 1, 2, 3, 4]
          .map(
            i =>
              dot(0, -44 - i * 23, 13, halo(`0 #ffb0a8, 0.6 ${c}, 1 ${shades(c).dark}`, 0.35, 0.3, 0.8)) +
              dot(-4, -50 - i * 23, 3, '#fff', see(0.85)),
          )
          .join(''),
    ),
  });
export const tray = (): Look =>
  held({
    // Kept out of upright so that the tray stays level. Everything is placed from its middle at
    // 265,569, and the plate is drawn first so that cup and cake stand on it.
    hold: () => {
      const [x, y] = [GX - 26, GY - 4];
      return (
        cloth(smooth(`${x - 66},${y} ${x},${y - 9} ${x + 66},${y} ${x},${y + 11}`), '#dfe0ec', { line: 1.2 }) +
        cloth(`M${x - 44} ${y - 32}h34q0 30 -8 32h-18q-8 -2 -8 -32Z`, '#fffaf4') +
        stroke(`M${x - 11} ${y - 26}q12 2 2 16`, '#e6d3cc', 3) +
        cloth(`M${x + 4} ${y - 3}L${x + 10} ${y - 30}L${x + 44} ${y - 24}L${x + 42} ${y - 2}Z`, '#fff3e4', {
          inside: fill(`M${x} ${y - 18}h50v6h-50Z`, '#f29aac'),
        }) +
        dot(x + 26, y - 33, 6, '#e0525f')
      );
    },
  });
/**
 * The body reaches from x -41 to 35, which puts its middle at -3, where the lens rings are
 * centred. Move them together if the width changes.
 */
export const camera = (c: Colour = '#6b5a6e'): Look =>
  held({
    hold: upright(
      10,
      () =>
        cloth('M-34 -34h62q7 0 7 7v34q0 7 -7 7h-62q-7 0 -7 -7v-34q0 -7 7 -7Z', c) +
        cloth('M-16 -42h28v9h-28Z', c) +
        dot(-3, -11, 16, '#3d3240') +
        dot(-3, -11, 11, halo('0 #c9b6e9, 0.6 #5a5690, 1 #2e2838', 0.4, 0.35, 0.7)) +
        dot(-8, -16, 3, '#fff', see(0.8)) +
        dot(24, -27, 3, '#ffd873'),
    ),
  });
