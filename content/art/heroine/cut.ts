/** The cuts that garments start from. All follow the landmarks, so they fit, and fit over each other. */
import { type Colour, shades } from './colour.ts';
import {
  arm,
  edge,
  edgeLine,
  FORE_WIDTH,
  hang,
  innerEdge,
  middle,
  outward,
  SIDES,
  type Side,
  UPPER_WIDTH,
} from './form.ts';
import { atArmhole, outside } from './limbs.ts';
import {
  along,
  band,
  type Line,
  lock,
  mix,
  type Point,
  type Profile,
  points,
  reversed,
  scatter,
  shifted,
  smooth,
  stretch,
} from './line.ts';
import { blurred, type ClothOptions, cloth, fill, type Paint, see, soft } from './paint.ts';

/**
 * Copies a point with 1 as its third entry, whatever stood there before; skirt() gives the points
 * between the ends of its hem a 0 in that place.
 */
const corner = ([x, y]: Point): Point => [x, y, 1];
/** n + 1 points down a side, x given by height and by the way done. */
const down = (y0: number, y1: number, x: (y: number, t: number) => number, n = 8): Point[] =>
  Array.from({ length: n + 1 }, (_, i) => [x(mix(y0, y1, i / n), i / n), mix(y0, y1, i / n)]);

// ---- tops ----

/** Necklines, from her right shoulder to her left one. */
export const NECKLINE = {
  round: '318,303! 324,326 342,341 361,346 382,341 400,326 405,303!',
  crew: '331,296! 338,312 361,320 384,312 391,296!',
  v: '324,300! 340,342 361,378! 383,342 398,300!',
  boat: '300,310! 330,324 361,327 394,324 423,310!',
  square: '312,311! 315,356! 361,360 407,356! 410,311!',
  sweet: '302,370! 322,354 344,358 361,374! 378,358 400,354 420,370!',
  straight: '302,366! 330,362 361,363 392,362 420,366!',
} as const;
/**
 * Taken from the keys of NECKLINE, so a new entry is accepted at once. bodice() picks out the
 * strapless cuts by name, though, and a new one without shoulders has to join that test.
 */
export type Neckline = keyof typeof NECKLINE;

export interface BodiceOptions {
  neck?: Neckline;
  hem?: number;
  ease?: number;
  /** 0 hugs the waist, 1 falls straight. */
  loose?: number;
  /**
   * How much lower the middle of the hem lies than its two ends.
   */
  drop?: number;
  /** How far it reaches out over the shoulder. */
  shoulder?: number;
}
/**
 * Runs round the body once: along the neckline from her right to her left, down the left side,
 * across the hem and up the right side. The sides start at 384, so hem has to be larger than that.
 */
export function bodice({ neck = 'round', hem = 518, ease = 3, loose = 0, drop = 4, shoulder = 0 }: BodiceOptions) {
  const side = (s: Side) =>
    down(384, hem, (y, t) => {
      // A close cut loses room on the way down and a loose one gains it. With ease 3 and loose 0
      // it is 3 at the top, 2.875 halfway and 2 at the hem; with loose 1 it grows from 3 to 9.
      const room = loose ? ease + loose * 6 * t : mix(ease, Math.min(ease, 2), t ** 3);
      return mix(edge(s, y), hang(s, y, 380), loose) + outward(s, room);
    });
  const [right, left] = [side('R'), side('L')];
  // These two necklines end at the chest, near 370, so the outline goes straight on to the sides
  // at 384. The shoulder points at 312 to 345 would pull it back up.
  const isBare = neck === 'sweet' || neck === 'straight';
  const overLeft: Point[] = isBare
    ? []
    : [
        [423 + shoulder, 312],
        [437 + shoulder, 325],
        [441 + shoulder, 345],
      ];
  const overRight: Point[] = isBare
    ? []
    : [
        [281 - shoulder, 345],
        [285 - shoulder, 325],
        [299 - shoulder, 312],
      ];
  // Both hem ends come in once, as corners: the left side leaves out its last point and the
  // reversed right side its first. The order matters, or the outline would cross itself.
  return smooth([
    ...points(NECKLINE[neck]),
    ...overLeft,
    ...left.slice(0, -1),
    corner(left.at(-1)!),
    [middle(hem), hem + drop],
    corner(right.at(-1)!),
    ...reversed(right).slice(1),
    ...overRight,
  ]);
}

/** Soft forms of the chest and creases at the waist. */
export function chestShade(colour: Colour, k = 1): string {
  const { glaze } = shades(colour);
  const creases = [
    '310,476 326,486 344,488',
    '412,470 396,482 378,484',
    '412,494 394,501 372,498',
    '304,392 310,414 322,432',
    '419,392 413,414 402,432',
  ];
  // k scales the strengths together and leaves the shapes alone. These stand at fixed coordinates
  // and follow neither hem nor ease.
  return (
    soft(smooth('312,424 334,436 360,424 388,436 412,424 410,446 361,448 314,446'), glaze, 0.17 * k, 6) +
    soft(smooth('318,374 334,368 344,384 332,402 316,396'), '#fffaf2', 0.34 * k, 7) +
    creases.map(line => soft(lock(line, 5.5), glaze, 0.2 * k, 1.2)).join('')
  );
}

// ---- sleeves ----

export interface SleeveOptions extends Pick<ClothOptions, 'pattern' | 'line' | 'opacity'> {
  /** 1 ends at the elbow, 2 at the wrist. */
  length?: number;
  /** Room at the shoulder, above and below the elbow, at the wrist. */
  ease?: readonly number[];
  /**
   * The height is a share of the arm half the cuff sits on, 0.13 if not given; the ease is added
   * once to the whole width, not per side.
   */
  cuff?: { height?: number; ease?: number; colour?: Colour; pattern?: Paint };
}
/**
 * Builds the sleeve from a band on the upper arm and, if length is above 1, a second one on the
 * forearm. Shadows and creases go inside that cloth, a cuff is laid over it, and atArmhole() gets
 * both together.
 */
export function sleeve(side: Side, colour: Colour, options: SleeveOptions = {}): string {
  const { length = 1.96, ease = [4, 4, 4, 4], pattern, cuff, line = 0.9, opacity } = options;
  const { glaze } = shades(colour);
  const { upper, fore } = arm(side);
  // t counts 0 at the shoulder, 1 at the elbow and 2 at the wrist, and is halved to span the whole
  // ease list. The widths below add the room twice, once for each side of the arm.
  const room = (t: number) => along(ease, t / 2);
  const wide = UPPER_WIDTH.map((w, i) => w + 1 + 2 * room(i / 3));
  const narrow = FORE_WIDTH.map((w, i) => w + 2 + 2 * room(1 + i / 3));
  const isLong = length > 1;
  const upperTo = Math.min(1, length);
  // A long sleeve rounds the upper band at both ends, so that the elbow stays filled where the
  // forearm band joins at an angle. A length of exactly 1 still counts as short.
  const shapes = [band(upper, wide, { round: isLong ? true : 'start', to: upperTo })];
  if (isLong) shapes.push(band(fore, narrow, { round: 'start', to: length - 1 }));
  // Creases run across the sleeve where it bends.
  const k = side === 'R' ? 1 : -1;
  // Gives three points square to the line at share t. A second point 0.04 further on supplies the
  // direction, which is turned by a right angle and divided by its length d, so the two must not
  // coincide. a and b count in half widths: 1 is the edge, and 1.15 on a width of 40 lies 23 from
  // the centre.
  const across = (l: Line, width: number, t: number, a: number, b: number): Point[] => {
    const [[x, y], [u, v]] = stretch(l, t, t + 0.04, 2) as [Point, Point];
    const d = Math.hypot(u - x, v - y);
    const at = (q: number, sag = 0): Point => [
      x + (-(v - y) / d) * (width / 2) * q,
      y + ((u - x) / d) * (width / 2) * q + sag,
    ];
    return [at(a), at((a + b) / 2, 3), at(b)];
  };
  const creases = isLong
    ? [
        across(upper, wide[3]!, 0.88, k * -0.2, k * 1.15),
        across(fore, narrow[0]!, 0.04, k * -0.3, k * 1.15),
        across(upper, wide[1]!, 0.34, k * 1.2, k * -0.2),
      ]
    : [];
  const underArm = upper.map(([x, y], i): Point => [x + wide[i]! * (side === 'R' ? 0.34 : 0.3), y + 4]);
  // On the right forearm the shadow moves to smaller x and down, on the left one only to larger x.
  // The right one also starts with width 0 further below, so it swells gradually from the elbow.
  const underFore = fore.map(
    ([x, y], i): Point => (side === 'R' ? [x - narrow[i]! * 0.26, y + narrow[i]! * 0.26] : [x + narrow[i]! * 0.3, y]),
  );
  const dim = (l: Line, widths: Profile) => soft(band(l, widths), glaze, 0.24, 2.5);
  const body = cloth(shapes, colour, {
    light: 'body',
    pattern,
    line,
    opacity,
    lineWithin: outside(side, upper, 0.36),
    inside:
      dim(
        underArm,
        wide.map(w => w * 0.42),
      ) +
      dim(
        underFore,
        narrow.map((w, i) => (i || side === 'L' ? w * 0.45 : 0)),
      ) +
      creases.map(l => soft(lock(l, 5.6), glaze, 0.25, 1.1)).join(''),
  });
  if (!cuff) return atArmhole(side, 48, body);
  // The cuff ends where the sleeve does, measured on the half that holds the end. The default
  // length 1.96 gives 0.96 on the forearm, and a height of 0.13 lets the cuff start at 0.83. The
  // limits keep it from running past either end of that half.
  const to = Math.min(1, isLong ? length - 1 : length);
  const from = Math.max(0, to - (cuff.height ?? 0.13));
  const widths = (isLong ? narrow : wide).map(w => w + (cuff.ease ?? 1));
  return atArmhole(
    side,
    48,
    body +
      cloth(band(isLong ? fore : upper, widths, { from, to, n: 3 }), cuff.colour ?? colour, {
        light: 0,
        pattern: cuff.pattern,
        line,
      }),
  );
}
export interface PuffOptions extends Pick<ClothOptions, 'pattern' | 'opacity'> {
  /**
   * Unit for the widths and for the spacing of the folds: at 27 the sleeve is about 55 wide at its
   * fullest.
   */
  size?: number;
  length?: number;
}
/** A short gathered sleeve with a band. */
export function puff(
  side: Side,
  colour: Colour,
  { size = 27, length = 0.42, pattern, opacity }: PuffOptions = {},
): string {
  const line = arm(side).upper;
  const { dark } = shades(colour);
  // At size 27 the folds lie between -16.2 and 12.15 from the middle of the arm. They run 0.02
  // past the sleeve's end, where the band, painted last, covers them.
  const folds = [-0.6, -0.25, 0.1, 0.45].map(k => lock(stretch(shifted(line, k * size), 0.02, length + 0.02), 5));
  return (
    cloth(
      band(stretch(line, 0, length), [size * 1.3, size * 2, size * 2.05, size * 1.15], { round: 'start', n: 10 }),
      colour,
      { pattern, opacity, inside: folds.map(d => fill(d, dark, see(0.45))).join('') },
    ) + cloth(band(line, 36, { from: length - 0.03, to: length + 0.05, n: 3 }), colour, { light: 0 })
  );
}

// ---- skirts ----

export interface SkirtOptions extends Pick<ClothOptions, 'pattern' | 'fill' | 'opacity' | 'line' | 'inside'> {
  top?: number;
  hem?: number;
  ease?: number;
  /** Extra width at the hem on each side; `curve` below 1 swells early, above 1 late. */
  flare?: number;
  curve?: number;
  folds?: number;
  /** Depth of the hem's waves, and of its bow. */
  wave?: number;
  sag?: number;
  /** Follows the legs in place of falling straight. */
  slim?: boolean;
  /** Strength of the folds. */
  depth?: number;
}
export interface Skirt {
  front: string;
  /** The inside of the back, seen below the hem. */
  back: string;
  hemR: Point;
  hemL: Point;
  /** Both edges at a height. */
  at(y: number): [right: number, left: number];
}
export function skirt(colour: Colour, options: SkirtOptions = {}): Skirt {
  const { top = 508, hem = 800, ease = 3, flare = 60, curve = 1.5, folds = 6, wave = 7, sag = 12, depth = 1 } = options;
  const c = shades(colour);
  // The x of one edge at height y, with t the share of the way from top to hem. With ease 3, flare
  // 60 and curve 1.5 it stands out by 3 at the top, about 24 halfway and 63 at the hem.
  const x = (s: Side) => (y: number, t: number) =>
    (options.slim ? edge(s, y) : hang(s, y, top)) + outward(s, ease + flare * t ** curve);
  // down() makes nine points by default. Index 8 as the hem, index 4 as halfway and the slices
  // below rely on that number.
  const [right, left] = [down(top, hem, x('R')), down(top, hem, x('L'))];
  const [hemR, hemL] = [right[8]!, left[8]!];
  const n = Math.max(2, folds * 2);
  // Goes from the left end to the right one, so it carries on from the left side. Odd points are
  // pushed down and even ones up, two steps to a fold. The ends keep their exact x, so that they
  // meet the sides.
  const hemLine = Array.from({ length: n + 1 }, (_, i): Point => {
    const isEnd = i === 0 || i === n;
    const t = isEnd ? i / n : (i + (scatter(i * 3 + folds) - 0.5) * 0.5) / n;
    const ripple = i % 2 ? wave * (0.35 + scatter(i + folds)) : -wave * 0.5 * scatter(i + 2);
    return [mix(hemL[0], hemR[0], t), hem + sag * Math.sin(t * Math.PI) + ripple, isEnd ? 1 : 0];
  });
  // The sides give only their points 1 to 7. Points 0 are the waist corners and points 8 are
  // already the ends of hemLine; adding them again would double the corners.
  const shape = smooth([
    corner(right[0]!),
    [middle(top), top + 4],
    corner(left[0]!),
    ...left.slice(1, 8),
    ...hemLine,
    ...reversed(right).slice(1, 8),
  ]);
  const gap = (hemL[0] - hemR[0]) / folds;
  // A depth of 0 gives no pleats, and then the blurred group is left out as well. With no folds
  // the gap is a division by zero, but this list is empty too and nothing reads it.
  const pleats = Array.from({ length: depth ? folds : 0 }, (_, i) => {
    const t = (i + 0.5) / folds;
    const waist = mix(right[0]![0], left[0]![0], mix(t, 0.5, 0.1));
    const line: Point[] = [
      [waist, top + 6 + 26 * scatter(i)],
      [mix(mix(right[4]![0], left[4]![0], t), waist, 0.25), mix(top, hem, 0.45)],
      [mix(hemR[0], hemL[0], t), hem + sag + wave],
    ];
    // A dark wedge with a narrower light one shifted beside it, both starting from width 0 at the
    // waist. For a gap of 60 they end 27.6 and 16.8 wide, 21.6 apart. Even folds are darker than
    // odd ones.
    return (
      fill(band(line, [0, gap * 0.2, gap * 0.46]), c.glaze, see((i % 2 ? 0.22 : 0.34) * depth)) +
      fill(band(shifted(line, -gap * 0.36), [0, gap * 0.1, gap * 0.28]), '#fffaf2', see(0.36 * depth))
    );
  }).join('');
  const back = smooth(
    `${hemR[0] + 2},${hem - 4}! ${middle(hem)},${hem - 12 - sag} ${hemL[0] - 2},${hem - 4}! ${middle(hem)},${hem + sag + 2}`,
  );
  // In front, inside has to follow the spread of the options, or the caller's value would replace
  // the pleats; this way it is added after them. A flare of 20 or less gives an empty back.
  return {
    front: cloth(shape, colour, {
      ...options,
      inside: (pleats ? `<g ${blurred(1.6)}>${pleats}</g>` : '') + (options.inside ?? ''),
    }),
    back: flare > 20 ? fill(back, c.dark) : '',
    hemR,
    hemL,
    // Below the hem the flare simply goes on widening, but y must not lie above top: t turns
    // negative there, and a negative number to a power such as 1.5 is NaN.
    at: y => [x('R')(y, (y - top) / (hem - top)), x('L')(y, (y - top) / (hem - top))],
  };
}

// ---- trousers ----

export interface TrouserOptions extends Pick<ClothOptions, 'pattern' | 'line' | 'inside'> {
  top?: number;
  hem?: number;
  /** Room at hip, knee and hem. */
  ease?: readonly [number, number, number];
  seam?: boolean;
}
export function trousers(colour: Colour, options: TrouserOptions = {}): string {
  const { top = 512, hem = 1112, ease = [3, 4, 6], pattern, line, inside = '', seam = true } = options;
  const { dark, line: rim } = shades(colour);
  const leg = (side: Side) => {
    const room = (t: number) => along(ease, t);
    const outer = edgeLine(side, top, hem, [0, 0.25, 0.5, 0.75, 1].map(room), 50);
    // The inner edge starts at 690, just below the fork, so its room is read from a quarter of the
    // way on. It gets four fifths of the outer room: 4.8 at the hem where the outside has 6.
    const inner = edgeLine(
      innerEdge(side),
      690,
      hem,
      [0.25, 0.5, 0.75, 1].map(t => room(t) * 0.8),
      50,
    );
    const [o, i] = [outer.at(-1)!, inner.at(-1)!];
    // A leg is closed on its own, through the middle of the waist and the fork at 362,672. Both
    // legs use these two points, so the halves meet there.
    return smooth([
      [middle(top), top + 3, 1],
      corner(outer[0]!),
      ...outer.slice(1, -1),
      corner(o),
      [(o[0] + i[0]) / 2, hem + 5],
      corner(i),
      ...reversed(inner).slice(1),
      [362, 672, 1],
    ]);
  };
  const fold = (l: Line, width: number, opacity: number) => fill(lock(l, width), dark, see(opacity));
  // The creases at the knee reach down to 918, so they are drawn only when the hem lies below 930.
  const creases =
    fold('350,664 330,676 306,678', 7, 0.5) +
    fold('374,664 396,676 420,678', 7, 0.5) +
    fold('354,676 338,700 318,710', 6, 0.35) +
    fold('370,676 388,700 408,710', 6, 0.35) +
    (hem > 930
      ? [306, 372]
          .map(
            x => fold(shifted('-4,896 16,904 40,898', x), 5, 0.4) + fold(shifted('-4,914 14,918 34,914', x), 4, 0.35),
          )
          .join('')
      : '');
  return (
    SIDES.map(side => cloth(leg(side), colour, { pattern, line, inside: creases + inside })).join('') +
    (seam ? `<path d="M362 520C363 560 362 620 362 668" fill="none" stroke="${rim}" stroke-opacity=".6"/>` : '')
  );
}

// ---- coats ----

export interface CoatOptions extends Pick<ClothOptions, 'pattern' | 'line' | 'inside'> {
  hem?: number;
  ease?: number;
  flare?: number;
  /** 1 widens evenly, more only towards the hem. */
  curve?: number;
  /** Half the opening at the chest and at the hem. */
  gap?: readonly [number, number];
  loose?: number;
  /** Where the fronts begin at the neck, x on her right side. */
  neck?: number;
}
/** An open coat: two front panels and the lining of the back. */
export function coat(colour: Colour, options: CoatOptions = {}) {
  const {
    hem = 900,
    ease = 8,
    flare = 20,
    curve = 1.4,
    gap = [20, 30],
    loose = 0.6,
    neck = 332,
    pattern,
    line,
    inside = '',
  } = options;
  const c = shades(colour);
  const x = (s: Side) => (y: number, t: number) =>
    mix(edge(s, y), hang(s, y, 380), loose) + outward(s, ease + flare * t ** curve);
  const panel = (s: Side) => {
    // Nine steps in place of the usual eight, so the hem is at index 9 and the slice below stops
    // before it.
    const side = down(384, hem, x(s), 9);
    const end = side[9]!;
    const k = outward(s, 1);
    // Leads from the neck over the shoulder, down the side, along the hem and up the open front.
    // The offsets count from the middle at 361 and k mirrors them; 722 is twice 361, so a neck of
    // 332 becomes 390 on the left.
    return smooth([
      [s === 'R' ? neck : 722 - neck, 299, 1],
      [361 + k * 62, 311],
      [361 + k * 77, 325],
      [361 + k * 81, 346],
      ...side.slice(0, 9),
      corner(end),
      [mix(end[0], middle(hem) + k * gap[1], 0.5), hem + 7],
      [middle(hem) + k * gap[1], hem + 5, 1],
      [361 + k * mix(gap[0], gap[1], 0.4), mix(400, hem, 0.5)],
      [361 + k * gap[0], 396],
      [361 + k * (gap[0] + 1), 350],
    ]);
  };
  const shade =
    soft(band(`306,400 312,500 300,640 290,${hem}`, [4, 9, 10, 22]), c.shade, 0.7, 3) +
    soft(band(`404,420 398,520 410,660 414,${hem}`, [6, 12, 10, 20]), c.shade, 0.8, 3) +
    fill(lock('298,480 312,492 330,494', 6) + lock('424,476 410,490 392,492', 6), c.dark, see(0.5));
  const [endR, endL] = [x('R')(hem, 1), x('L')(hem, 1)];
  // The upper pair of hem-bound corners stays 30 above the hem: 480 for a hem of 900, but 470 for
  // a jacket ending at 500. Otherwise they could drop below the lower corners at hem - 8.
  const lining = smooth(
    `310,330! 412,330! 412,${Math.min(480, hem - 30)}! ${endL - 6},${hem - 8}! 361,${hem - 18} ${endR + 6},${hem - 8}! 310,${Math.min(480, hem - 30)}!`,
  );
  return {
    front: SIDES.map(s => cloth(panel(s), colour, { pattern, line, light: 'body', inside: shade + inside })).join(''),
    back: cloth(lining, c.dark, { light: 0 }),
    /** A border along the hem. */
    band: (height: number, bandColour: Colour, bandPattern?: Paint) =>
      SIDES.map(s => {
        const k = outward(s, 1);
        const [e, i] = [s === 'R' ? endR : endL, middle(hem) + k * gap[1]];
        // Reaches one unit lower than the panel at the opening and in the middle, 6 and 8 against
        // 5 and 7, so that no coat cloth shows under the border.
        const shape: Point[] = [
          [e + k, hem - height, 1],
          [(e + i) / 2, hem - height + 6],
          [i, hem - height + 4, 1],
          [i, hem + 6, 1],
          [(e + i) / 2, hem + 8],
          [e - k * 2, hem + 2, 1],
        ];
        return cloth(smooth(shape), bandColour, { pattern: bandPattern });
      }).join(''),
  };
}
