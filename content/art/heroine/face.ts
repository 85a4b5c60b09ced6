/** Her face, in the head's own frame: 0,0 lies between the upper lids, 380 units are the whole head. */
import { multiply, type Shades, SKIN } from './colour.ts';
import { band, type Line, mix, type Point, type Points, points, reversed, smooth } from './line.ts';
import { fill, group, oval, ramp, see, soft, stroke, within } from './paint.ts';

/**
 * Applied from right to left: the head is scaled, tilted about 0,0 and then moved, so the point
 * between the lids lands on 361,197 and 380 units become 171.
 */
export const HEAD = 'translate(361 197) rotate(-2.5) scale(.45)';

/** The five moods that the dialogues use. */
export const MOODS = ['idle', 'happy', 'beishang', 'fennu', 'haixuan'] as const;
/**
 * `EXPRESSION` and `MOUTH` are keyed by this type, so a new mood does not compile until both have
 * an entry; `moodBlush` may go without.
 */
export type Mood = (typeof MOODS)[number];

export interface Look {
  iris: readonly [string, string, string, string];
  lash: string;
  brow: string;
  lip: string;
  blush: string;
}
export const LOOK: Look = {
  iris: ['#42222e', '#77403e', '#b5745c', '#f2c49c'],
  lash: '#4a2830',
  brow: '#95625a',
  lip: '#e2727c',
  blush: '#ff9c98',
};
const LID_LINE = '#e7a596';

/**
 * Goes from the crown down the given side and back up its mirror image. The last point given is
 * the chin on the axis, and `slice(1)` keeps it from coming twice.
 */
const halfOutline = (half: Line) =>
  smooth([
    [0, -190],
    ...points(half),
    ...reversed(half)
      .slice(1)
      .map(([x, y]): Point => [-x, y]),
  ]);
export const FACE = halfOutline('80,-162 108,-96 113,-24 112,24 106,60 90,95 61,125 28,146 0,153');
export const onFace = (markup: string) => within(FACE, markup);
export const bothSides = (draw: (side: 1 | -1) => string) => draw(-1) + draw(1);

/** Skin, ears and nose: what no mood and no make-up changes. */
export function head(skin: Shades = SKIN): string {
  const ear = smooth('106,8 122,-4 131,10 126,38 114,54 104,48');
  // Reaches well beyond the outline and is cut to the face by `onFace`. It lies on one side only,
  // so the face is not shaded evenly.
  const jaw = smooth('140,-60 124,30 112,84 80,128 36,160 60,190 150,120');
  // The ears go first, because the face has to cover their inner edges.
  return (
    bothSides(s => group(`scale(${s} 1)`, fill(ear, skin.base) + fill(ear, skin.shade, see(0.6)))) +
    fill(FACE, skin.base) +
    onFace(soft(jaw, skin.shade, 0.6, 9)) +
    stroke('M-3.5 74Q0 77 4.5 74', skin.dark, 2.4, 0.95) +
    soft('M-3.6 65a2.6 3.6 0 1 0 5.2 0a2.6 3.6 0 1 0 -5.2 0', '#ffffff', 0.8, 1)
  );
}

// ---- eyes: lids from the inner to the outer corner; x grows outwards, the other eye is the mirror ----
const LID = {
  open: points('-29,10 -25,-6 -14,-19 1,-25 16,-22.5 27.5,-14.5 35.5,-3.5'),
  low: points('-29,10 -23,18 -12,24 1,26 15,23.5 27,15 35.5,-3.5'),
  shut: points('-31,13 -23,19 -12,23.5 3,25 18,22 29,15 36,7'),
};
/**
 * `x` and `y` place an eye in the head's frame, and `k` scales its drawing. The radii are for the
 * iris before scaling: 24 and 27.5 become 25.92 and 29.7.
 */
const EYE = { x: 57, y: 22, k: 1.08, rx: 24, ry: 27.5 };

interface Expression {
  /** How far the lids are open, how far the lower lid is up, how far the outer corner drops, where she looks. */
  open: number;
  lift?: number;
  /**
   * Plus raises the outer corner and minus lowers it: 7 lifts it by 3.85, -8 sinks it by 4.4.
   */
  drop?: number;
  /**
   * Counted in the head's units and not mirrored, so both eyes turn the same way.
   */
  look?: readonly [number, number];
  /** Heights of the brow's inner end, middle and outer end. */
  brow: readonly [number, number, number];
}
const EXPRESSION: Record<Mood, Expression> = {
  idle: { open: 0.88, lift: 0.2, brow: [-25, -32, -24] },
  happy: { open: 0.94, lift: 0.62, brow: [-31, -41, -32] },
  beishang: { open: 0.74, drop: -8, look: [0, 5], brow: [-44, -34, -17] },
  fennu: { open: 0.84, drop: 7, lift: 0.25, brow: [-8, -25, -31] },
  haixuan: { open: 0.76, drop: -5, look: [9, 7], brow: [-42, -36, -19] },
};

export type Lids = 'open' | 'half' | 'shut';

/** Both lid lines of an eye, from the nose outwards. */
function lids(mood: Mood, state: Lids) {
  const { open, lift = 0, drop = 0 } = EXPRESSION[mood];
  // 0 is shut and 1 the full `LID.open`. A half-open eye keeps 0.3 of the mood's own opening, so
  // idle goes from 0.88 to 0.264.
  const o = state === 'open' ? open : state === 'half' ? open * 0.3 : 0;
  // Tilts both lids about a point 0.45 of the way out, so the inner corner moves a little against
  // the outer one.
  const slant = (i: number, y: number) => y - drop * (i / 6 - 0.45);
  // Point by point between the shut and the open lid, so the lists in `LID` must keep the same
  // count, seven, and the same order.
  const top = LID.open.map(([x, y], i): Point => {
    const [sx, sy] = LID.shut[i]!;
    return [mix(sx, x, o), slant(i, mix(sy, y, o))];
  });
  // `lift` pushes the middle up and leaves the corners alone: 0.62 raises it by 7.44. The factor
  // 1.8 brings the lower lid to its place once `o` passes about 0.56, so in a half-open eye it is
  // still on its way.
  const low = LID.low.map(([x, y], i): Point => {
    const raised = y - lift * 12 * Math.sin((i / 6) * Math.PI);
    return [x, slant(i, mix(LID.shut[i]![1], raised, Math.min(1, o * 1.8)))];
  });
  return { o, top, low };
}

/**
 * Works in the head's frame rather than the mirrored one of the eye, so the gleam is on the upper
 * left in both eyes. That is why the radii are scaled here by `EYE.k`.
 */
function iris(x: number, y: number, { iris: tones }: Look): string {
  const [rx, ry] = [EYE.rx * EYE.k, EYE.ry * EYE.k];
  const [dark, deep, mid, light] = tones;
  const gleam: Point = [x - rx * 0.32, y - ry * 0.33];
  const bottom = `M${x - rx * 0.66} ${y + ry * 0.52}a${rx * 0.66} ${ry * 0.34} 0 1 0 ${rx * 1.32} 0a${rx * 0.66} ${ry * 0.34} 0 1 0 ${-rx * 1.32} 0`;
  const pupil = `M${x - rx * 0.4} ${y - ry * 0.04}a${rx * 0.4} ${ry * 0.42} 0 1 0 ${rx * 0.8} 0a${rx * 0.4} ${ry * 0.42} 0 1 0 ${-rx * 0.8} 0`;
  return (
    oval(x, y, rx, ry, ramp(`0 ${dark}, 0.3 ${deep}, 0.68 ${mid}, 1 ${light}`)) +
    soft(bottom, light, 0.6, 2.2) +
    soft(pupil, dark, 0.9, 0.9) +
    oval(x, y, rx - 1, ry - 1, 'none', `stroke="${dark}" stroke-width="2.2" stroke-opacity=".55"`) +
    oval(
      ...(gleam.slice(0, 2) as [number, number]),
      rx * 0.3,
      ry * 0.31,
      '#fff',
      `transform="rotate(-18 ${gleam[0]} ${gleam[1]})"`,
    ) +
    oval(x + rx * 0.38, y + ry * 0.36, rx * 0.17, ry * 0.15, '#fff', see(0.95))
  );
}

function eye(side: 1 | -1, mood: Mood, state: Lids, look: Look): string {
  const { o, top, low } = lids(mood, state);
  const place = `translate(${side * EYE.x} ${EYE.y}) scale(${side * EYE.k} ${EYE.k})`;
  const corner = ([x, y]: Point, i: number): Point => (i === 0 || i === 6 ? [x, y, 1] : [x, y]);
  // The upper lid brings both corners, so the lower one adds only its five points between, in
  // reverse to close the path.
  const white = smooth([...top.map(corner), ...reversed(low).slice(1, 6)]);
  const [dx, dy] = EXPRESSION[mood].look ?? [0, 0];
  // The lash line: thin at the nose, full over the outer third, drawn out into a short wing.
  const [ex, ey] = top[6]!;
  // The last lid point gives way to two others that draw the wing out. Its lift shrinks with `o`,
  // so the wing lies flatter on a shut eye.
  const lashes: Points = [
    ...top.slice(0, 6).map(([x, y]): Point => [x, y - 1.8]),
    [ex - 1, ey - 4.5 * o],
    [ex + 8, ey - 2],
  ];
  const lash = fill(band(lashes, [0.2, 2, 4.2, 5.8, 6.8, 6.8, 5, 0.2], { n: 28 }), look.lash);
  const fold = top.slice(1, 6).map(([x, y], i): Point => [x + 1, y - 8 - 2 * Math.sin(((i + 1) / 6) * Math.PI)]);
  const underLid = soft(
    band(
      top.map(([x, y]): Point => [x, y + 3]),
      [6, 11, 14, 14, 10],
      { n: 10 },
    ),
    '#8a5a6e',
    0.28,
    1.5,
  );
  // White and lid shade are drawn inside `place`. The iris is not, so the clip has to carry the
  // same transform to match it. Below 0.05 there is no eyeball to show and just the lines remain.
  const ball =
    o < 0.05
      ? ''
      : group(place, fill(white, '#fff6f3')) +
        within(
          white,
          iris(side * (EYE.x + 0.5) + dx, EYE.y - 0.5 + dy, look) + group(place, underLid),
          `transform="${place}"`,
        );
  // The limits decide what a half-open eye keeps: at 0.264 idle has the lid fold but no lower
  // line, and beishang, at 0.222, has neither.
  const lines =
    lash +
    (o > 0.3
      ? stroke(
          smooth(
            low.slice(1).map(([x, y]): Point => [x, y + 0.6]),
            false,
          ),
          look.lash,
          1.2,
          0.3,
        )
      : '') +
    (o > 0.25 ? stroke(smooth(fold, false), LID_LINE, 1.8, 0.75) : '');
  // Also in the head's frame: the 10 is added on both sides, so it sits to the right in each eye.
  const tear = mood === 'beishang' && state === 'open' ? oval(side * 57 + 10, 44, 5, 3.2, '#fff', see(0.9)) : '';
  return ball + group(place, lines) + tear;
}
export const eyes = (mood: Mood, state: Lids = 'open', look: Look = LOOK) => bothSides(s => eye(s, mood, state, look));

/** The lid itself, above the eye: where eye shadow goes. */
export function lidArea(reach = 13): string {
  const { top } = lids('idle', 'open');
  // The upper edge rises by about `reach` in the middle and far less at the corners, and drifts
  // outwards by 0.6 a point. The lower edge lies 4 below the lid line, so no gap shows along it.
  // The path is in the eye's frame and needs `atEyes` to place it.
  const rise = top.map(([x, y], i): Point => [x + i * 0.6, y - reach * Math.sin(((i + 0.6) / 7) * Math.PI)]);
  return smooth([...rise, ...reversed(top.map(([x, y]): Point => [x, y + 4]))]);
}
export const atEyes = (markup: string) =>
  bothSides(s => group(`translate(${s * EYE.x} ${EYE.y}) scale(${s * EYE.k} ${EYE.k})`, markup));

export function brows(mood: Mood, colour = LOOK.brow): string {
  const [inner, mid, outer] = EXPRESSION[mood].brow;
  // Expression heights are used as they are, since brows skip the eye's scale. The second point is
  // 0.7 of the way to the middle: idle's -25 and -32 give -29.9.
  const line: Points = [
    [-21, inner],
    [-6, mix(inner, mid, 0.7)],
    [9, mid],
    [27, outer],
  ];
  const one = fill(band(line, [2, 4.6, 4.8, 0.6], { round: true }), colour, see(0.9));
  return bothSides(s => group(`translate(${s * 58} 0) scale(${s} 1)`, one));
}

// ---- cheeks ----

export const cheeks = (colour: string, strength: number) =>
  onFace(bothSides(s => soft(`M${s * 76 - 26} 68a26 15 0 1 0 52 0a26 15 0 1 0 -52 0`, colour, strength, 9)));
/**
 * The mirror moves the strokes but does not flip them: they start at 68, 78, 88 and at -92, -82,
 * -72, and all lean to the right.
 */
const blushLines = () =>
  bothSides(s => [0, 1, 2].map(i => stroke(`M${s * 80 - 12 + i * 10} 78l5 -11`, '#f0757a', 2.2, 0.5)).join(''));
/** Colour that a mood brings to her cheeks. */
export const moodBlush: Partial<Record<Mood, () => string>> = {
  happy: () => cheeks(LOOK.blush, 0.24),
  fennu: () => cheeks(LOOK.blush, 0.2),
  haixuan: () => cheeks(LOOK.blush, 0.5) + blushLines(),
};

// ---- mouth ----

/** Closed lips: half width, corners (minus is a smile), fullness. */
function lips(lip: string, w: number, c: number, full = 1): string {
  const y = 106;
  // Since y grows downwards, a negative `c` lifts the corners: idle's -7.5 puts them at 98.5, with
  // the middle at 107.2.
  const line: Points = [
    [-w, y + c],
    [-w * 0.55, y + c * 0.16 + 0.8],
    [0, y + 1.2],
    [w * 0.55, y + c * 0.16 + 0.8],
    [w, y + c],
  ];
  const upper = smooth([
    [-w * 0.82, y + c * 0.6, 1],
    [-w * 0.3, y - 4.6 * full],
    [0, y - 3 * full],
    [w * 0.3, y - 4.6 * full],
    [w * 0.82, y + c * 0.6, 1],
    [0, y + 2],
  ]);
  // Starts 1 above the lower edge of the upper lip, so the two overlap at the middle and the mouth
  // line covers the join.
  const lower = smooth([
    [-w * 0.8, y + c * 0.5 + 1, 1],
    [0, y + 1],
    [w * 0.8, y + c * 0.5 + 1, 1],
    [w * 0.44, y + 6.4 * full],
    [0, y + 9.4 * full],
    [-w * 0.44, y + 6.4 * full],
  ]);
  return (
    fill(lower, lip, see(0.55)) +
    fill(upper, lip, see(0.6)) +
    oval(1, y + 5.4 * full, w * 0.22, 1.5, '#fff', see(0.6)) +
    stroke(smooth(line, false), multiply(lip, '#b87878'), 1.9, 0.85)
  );
}
/** A closed mouth as one soft line: half width, bend (minus is a frown). */
const pout = (lip: string, w: number, b: number) =>
  soft(`M${-w * 0.5} ${113 - b * 0.2}a${w * 0.5} 3.4 0 1 0 ${w} 0a${w * 0.5} 3.4 0 1 0 ${-w} 0`, lip, 0.45, 1.2) +
  stroke(`M${-w} ${106 - b}Q0 ${106 + b * 1.2} ${w} ${106 - b}`, multiply(lip, '#c08080'), 2.6, 0.95);
/** An open mouth: half width, height, bend of the upper edge (plus is a smile). */
function openMouth(lip: string, w: number, h: number, b: number, teeth = true): string {
  // The ends move against the bend so that the mouth keeps its place: a bend of 6 puts them at
  // 98.6 and the middle of the edge at 103.1.
  const y = 101 - b * 0.4;
  const path = `M${-w} ${y}C${-w * 0.5} ${y + b} ${w * 0.5} ${y + b} ${w} ${y}C${w * 0.98} ${y + h * 0.6} ${w * 0.55} ${y + h} 0 ${y + h}C${-w * 0.55} ${y + h} ${-w * 0.98} ${y + h * 0.6} ${-w} ${y}Z`;
  // Begins 9 above the mouth and relies on the clip to trim it to the upper edge.
  const row = `M${-w} ${y - 9}H${w}V${y + h * 0.2}C${w * 0.5} ${y + b + h * 0.3} ${-w * 0.5} ${y + b + h * 0.3} ${-w} ${y + h * 0.2}Z`;
  return (
    fill(path, '#a9434f') +
    within(path, oval(0, y + h + 1, w * 0.62, h * 0.4, '#f78f92') + (teeth ? fill(row, '#fffaf6') : '')) +
    stroke(path, multiply(lip, '#d89090'), 2.2, 0.9) +
    stroke(`M${-w * 0.3} ${y + h + 6}Q0 ${y + h + 8} ${w * 0.3} ${y + h + 6}`, SKIN.dark, 2, 0.4)
  );
}
/**
 * The order in each pair matters, as `mouth` picks by index: 0 still, 1 talking. Happy is open in
 * both.
 */
const MOUTH: Record<Mood, readonly [still: (lip: string) => string, talking: (lip: string) => string]> = {
  idle: [c => lips(c, 25, -7.5), c => openMouth(c, 14, 15, 3)],
  happy: [c => openMouth(c, 25, 21, 6), c => openMouth(c, 27, 31, 6)],
  beishang: [c => pout(c, 12, -5), c => openMouth(c, 11, 12, -4, false)],
  fennu: [c => pout(c, 10, -6.5), c => openMouth(c, 18, 19, -5)],
  haixuan: [c => pout(c, 9, 3), c => openMouth(c, 8, 9, 0, false)],
};
export const mouth = (mood: Mood, talking = false, lip = LOOK.lip) => MOUTH[mood][talking ? 1 : 0](lip);
