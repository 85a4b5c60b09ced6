/** Jewels and scarves: at her ears, round her neck and wrists. */
import { type Colour, GOLD, shades } from '../colour.ts';
import { bow } from '../cut/trim.ts';
import { arm, isLaidOut, type Side } from '../form.ts';
import { band, lock, type Point, smooth, stretch } from '../line.ts';
import { cloth, dot, fill, group, halo, type Paint, ramp, see, stroke } from '../paint.ts';
import { flower, heart, PATTERN, sparkle } from '../pattern.ts';
import type { Layers } from '../slots.ts';
import type { Look } from '../wearing.ts';

/**
 * The stops run from white through cream to a dusky pink, so one paint gives the bead both its
 * gleam and its darker tone. The radii asked for here run from 3.2 on the bracelet to 10 at the
 * ear.
 */
export const pearl = (x: number, y: number, r: number) =>
  dot(x, y, r, halo('0 #fff, 0.7 #fffaf2, 1 #e3c8c4', 0.35, 0.3, 0.8));

// ---- ears: one earring in the head's frame, drawn at 0,0 below the lobe ----

export const earrings = (drop: () => string): Look => ({
  layers: { ear: () => [-1, 1].map(s => group(`translate(${s * 133} 62) scale(${s} 1)`, drop())).join('') },
  // The icon reuses the drawing, with the second copy 34 to the right and 8 lower, painted over
  // the first. Neither is mirrored, unlike on the head, where an s of -1 also flips the earring.
  icon: () => drop() + group('translate(34 8)', drop()),
});
/**
 * The gold ball ends at y 9 and the pearl begins at y 8, so they overlap by 1 and no gap shows.
 * The pearl comes last to lie on top.
 */
export const studPearls = () => earrings(() => dot(0, 2, 7, GOLD.base) + pearl(0, 18, 10));
/**
 * The stem runs to y 24 while the stone's upper point is at 22, so the stone covers the join. Its
 * steps trace a lozenge from y 22 to 64, widest at 42.
 */
export const drops = (stone = '#ff9dbb') =>
  earrings(
    () =>
      stroke('M0 0V24', GOLD.dark, 3) +
      fill('M0 22l10 20l-10 22l-10 -22Z', stone, `stroke="${GOLD.base}" stroke-width="3"`),
  );
export const hoops = (metal = GOLD.base) =>
  earrings(() => `<circle cx="0" cy="20" r="17" fill="none" stroke="${metal}" stroke-width="4.4"/>`);
export const starDrops = (c = '#ffd873') =>
  earrings(() => stroke('M0 0V20', GOLD.dark, 2.4) + sparkle(0, 34, 8.4, c) + dot(0, 58, 4, '#fffaf2'));
export const flowerStuds = (c = '#f08ba8') =>
  earrings(() => flower(0, 12, 9, c, '#ffe9a8') + stroke('M0 22V40', GOLD.base, 2) + pearl(0, 46, 6));
/**
 * Five threads start close together and fan out: the outer ones go from 2.8 off the middle at y 12
 * to 7 off it at y 62. The last ball is painted after them to hide their gathered tops.
 */
export const tassels = (c: string) =>
  earrings(
    () =>
      dot(0, 4, 6, GOLD.base) +
      [-7, -3.5, 0, 3.5, 7].map(d => stroke(`M${d * 0.4} 12L${d} 62`, c, 3.4)).join('') +
      dot(0, 14, 6, c),
  );
/**
 * Each row is x, top and size h. The crystal is 1.1 times h tall, since the path goes down by 0.5
 * and then 0.6 of it: the first, with h 22, reaches from y 10 to 34.2.
 */
export const crystals = (c = '#cfeaf8') =>
  earrings(() =>
    [
      [0, 10, 22],
      [-8, 30, 15],
      [8, 30, 15],
      [0, 44, 24],
    ]
      .map(([x, y, h]) =>
        fill(`M${x} ${y}l7 ${h! * 0.5}l-7 ${h! * 0.6}l-7 ${-h! * 0.6}Z`, c, 'stroke="#fff" stroke-width="2"'),
      )
      .join(''),
  );

// ---- neck ----

const onNeck = (draw: () => string): Layers => ({ neck: draw });
/**
 * The chain hangs lowest at 361,338, and the default stone, radius 5 at y 342, just covers that
 * point. A replacement stone has to be drawn at the same place in the figure's coordinates, as the
 * pendants below do.
 */
export const necklace = (
  stone: () => string = () => dot(361, 342, 5, '#ff9dbb', `stroke="${GOLD.base}" stroke-width="1.5"`),
  metal: string = GOLD.shade,
) => onNeck(() => stroke('M336 304C342 326 352 336 361 338C370 336 380 326 386 304', metal, 1.8) + stone());
export const heartPendant = (c: string) =>
  necklace(() => heart(361, 343, 5.6, c, `stroke="${GOLD.base}" stroke-width="1.4"`));
/**
 * Two arcs bulging the same way between the same points leave a crescent. The points are about
 * 14.2 apart, slightly more than twice 7, so SVG enlarges the inner radius just enough to reach.
 */
export const moonPendant = () =>
  necklace(() =>
    fill('M357 336a8 8 0 1 0 9 11a7 7 0 0 1 -9 -11Z', GOLD.base, `stroke="${GOLD.line}" stroke-width=".8"`),
  );
/**
 * Measured straight from point to point the strand is about 75 long, so 15 beads sit some 5.4
 * apart and, being 7 wide, overlap like a strung row. A longer line needs a higher count to stay
 * closed.
 */
export const pearls = () =>
  onNeck(() =>
    stretch('338,296 346,316 361,322 376,316 384,296', 0, 1, 15)
      .map(([x, y]) => pearl(x, y, 3.5))
      .join(''),
  );
export const longPearls = () =>
  onNeck(() =>
    [
      stretch('338,296 346,316 361,322 376,316 384,296', 0, 1, 15),
      stretch('334,300 330,360 346,420 361,434 376,420 392,360 388,300', 0, 1, 34),
    ]
      .flat()
      .map(([x, y]) => pearl(x, y, 3.3))
      .join(''),
  );
/**
 * The charm is called after the band and so lies over it; one that returns an empty string leaves
 * the band plain.
 */
export const choker = (c: Colour, charm: () => string = () => heart(361, 300, 4.6, GOLD.base)) =>
  onNeck(() => cloth(band('344,282 361,290 378,282', 10), c) + charm());
/**
 * The same curve is stroked twice, 7 wide and then 5, which leaves a dark rim of 1 on both sides,
 * so the two paths must change together. The lock covers the ring's lowest point at y 374. The
 * middle pendant hangs 5 lower than its neighbours because i % 2 is 1 only there.
 */
export const lockRing = () =>
  onNeck(
    () =>
      `<path d="M330 300C332 352 346 374 361 374C376 374 390 352 392 300" fill="none" stroke="${GOLD.line}" stroke-width="7"/><path d="M330 300C332 352 346 374 361 374C376 374 390 352 392 300" fill="none" stroke="${GOLD.base}" stroke-width="5"/>` +
      cloth('M346 368h30l6 10l-9 12h-24l-9 -12Z', GOLD) +
      [352, 361, 370]
        .map(
          (x, i) => stroke(`M${x} 390v${10 + (i % 2) * 5}`, GOLD.base, 1.6) + dot(x, 402 + (i % 2) * 5, 3, '#e8707c'),
        )
        .join(''),
  );
/**
 * Painting order matters: first the hanging end, then its fringe from y 540, where the cloth
 * stops, and last the loop round the neck, which hides the top of the hanging end at y 310.
 */
export const scarf = (c: Colour, print: Paint) =>
  onNeck(
    () =>
      cloth(band('386,310 398,380 392,460 398,540', [30, 32, 32, 34]), c, { pattern: print }) +
      [388, 394, 400, 406, 412].map(x => stroke(`M${x} 540v14`, shades(c).base, 3)).join('') +
      cloth(smooth('322,284 340,272 361,282 384,272 402,284 408,312 384,334 340,334 316,312'), c, {
        pattern: print,
        inside: fill(lock('324,300 361,322 400,298', 7), shades(c).dark, see(0.5)),
      }),
  );
/**
 * The two ends taper to a width of 0 and are painted after the fold, so they seem to come out of a
 * knot at about y 336.
 */
export const neckerchief = (c: Colour, print?: Paint) =>
  onNeck(
    () =>
      cloth(smooth('330,290 361,304 392,290 400,308 378,334 361,342 344,334 322,308'), c, { pattern: print }) +
      cloth([band('358,336 342,356 330,380', [9, 16, 0]), band('364,336 380,354 394,374', [9, 16, 0])], c, {
        pattern: print,
      }),
  );

// ---- wrists: her left one, or both ----

/** A ring round the forearm at t, 0 the elbow, 1 the wrist. */
const cuff = (side: Side, t: number, height: number, c: Colour, wide = 6, print?: Paint) =>
  cloth(band(stretch(arm(side).fore, t, t + height, 2), 15 + wide, { n: 2 }), c, { line: 0.6, pattern: print });
/** Worn on the left, it stays as it is whatever her right hand does. */
const onLeft = (draw: () => string, icon?: () => string): Look => ({
  layers: { 'wrist-L': draw },
  gripping: { 'wrist-L': draw },
  icon,
});
/**
 * Each ring is an outline 13 wide under a gold stroke 11 wide. The stones sit on the front of the
 * lower ring: its centre is at y 56, so its bottom is at 83, and 30 to either side, with rx 50, it
 * is at about 77.6. Their places are fixed, so another rx would leave the outer two slightly off
 * the curve.
 */
const ringPair = (rx = 50, stones = '#ff9dbb') =>
  [0, 22]
    .map(
      y =>
        `<ellipse cx="56" cy="${34 + y}" rx="${rx}" ry="27" fill="none" stroke="${GOLD.line}" stroke-width="13"/><ellipse cx="56" cy="${34 + y}" rx="${rx}" ry="27" fill="none" stroke="${ramp(
          `0 ${GOLD.shade}, 0.45 #fff0c4, 1 ${GOLD.base}`,
        )}" stroke-width="11"/>`,
    )
    .join('') +
  [26, 56, 86].map((x, i) => dot(x, i === 1 ? 83 : 77, 6, stones, 'stroke="#fff" stroke-width="2"')).join('');
/**
 * The cuffs cover 0.8 to 0.835 and 0.87 to 0.905 of the forearm, which leaves a strip between them
 * as wide as one bangle. The stones colour goes to the icon; at the wrist the rings are plain
 * gold.
 */
export const bangles = (stones = '#ff9dbb') =>
  onLeft(
    () => [0.8, 0.87].map(t => cuff('L', t, 0.035, GOLD)).join(''),
    () => ringPair(50, stones),
  );
/**
 * The beads at the wrist have fixed coordinates, not ones taken from the arm, so they must be
 * moved by hand if the left arm's drawing changes. In the icon 18 steps of 20 degrees close the
 * oval; a nineteenth pearl would land on the first.
 */
export const pearlBracelet = () =>
  onLeft(
    () =>
      stretch('451,586 462,592 473,586', 0, 1, 7)
        .map(([x, y]) => pearl(x, y, 3.2))
        .join(''),
    () =>
      Array.from({ length: 18 }, (_, i) =>
        pearl(50 + 40 * Math.cos((i / 18) * 6.283), 40 + 26 * Math.sin((i / 18) * 6.283), 8),
      ).join(''),
  );
/**
 * The dial at 470,588 is a fixed spot over a strap that does follow the arm. In the icon the discs
 * go from large to small so that each leaves a ring of the one before. The hour dots use sine for
 * x and minus cosine for y, so i = 0 is at the top and i = 1 a quarter turn to the right.
 */
export const watch = (strap: Colour = '#b9786a') =>
  onLeft(
    () => cuff('L', 0.84, 0.08, strap, 5) + dot(470, 588, 7, GOLD.base) + dot(470, 588, 5, '#fff'),
    () =>
      cloth('M34 0H62Q66 46 62 122H34Q30 60 34 0Z', strap) +
      dot(48, 60, 35, GOLD.line) +
      dot(48, 60, 33.6, ramp(`0 #fff0c4, 1 ${GOLD.base}`)) +
      dot(48, 60, 26, '#fffaf4') +
      stroke('M48 60V43M48 60L60 66', '#6b3f55', 4) +
      dot(48, 60, 3.4, GOLD.dark) +
      [0, 1, 2, 3].map(i => dot(48 + 21 * Math.sin(i * 1.571), 60 - 21 * Math.cos(i * 1.571), 1.8, GOLD.dark)).join(''),
  );
/** On both wrists: they slip off when her right hand takes hold of something. */
const bothCuffs = (draw: (side: Side) => string): Layers => ({
  'wrist-R': () => (isLaidOut() ? '' : draw('R')),
  'wrist-L': () => draw('L'),
});
export const laceCuffs = (c: Colour, tie: Colour) =>
  bothCuffs(side => {
    // Only the first of the two points is used, the one at 0.9 of the forearm. The arm is read
    // while drawing, so the bow goes where the arm is in that pose.
    const [[x, y]] = stretch(arm(side).fore, 0.9, 1, 2) as [Point, Point];
    // The lace covers 0.82 to 0.98, so the bow at 0.9 sits in its middle.
    return cuff(side, 0.82, 0.16, c, 8, PATTERN.lace(shades(c).dark, 0.4)) + bow(x, y, 0.42, tie, false);
  });
export const flowerCuffs = (c: string, leaf = '#8fc09a') =>
  bothCuffs(side => {
    // The flowers are set out from this point, 7 to either side, with the middle one 3 lower and
    // in cream.
    const [[x, y]] = stretch(arm(side).fore, 0.9, 1, 2) as [Point, Point];
    return (
      cuff(side, 0.88, 0.05, leaf, 4) +
      [-7, 0, 7].map((d, i) => flower(x + d, y + (i % 2) * 3, 4.6, i % 2 ? '#fff6ef' : c, '#ffe9a8')).join('')
    );
  });
