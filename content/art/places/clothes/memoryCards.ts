/*
 * Paints memory cards in layers of SVG markup: the picture of a suit, the frame that lies over it,
 * the card's back, its name plate and the velvet of the album. The picture depends on the suit,
 * its tags and the chosen pose, while frame, back and plate take their colours from one table of
 * metals by quality. The picture knows nothing of its quality, so the caller has to put it and the
 * frame together, with the picture underneath at 20, 40.
 */
import { rose } from '../../kit/flowers.ts';
import { gem, heart, sparkle } from '../../kit/marks.ts';
import { at, blurBox, C, clip, glow, group, lin, line, oval, path, range, rect, ring } from '../../kit/svg.ts';
import { standing, suitOf } from '../figure.ts';
import { drift, H, isNight, memory, W } from './cardScenes.ts';

/**
 * A memory card is a painting of 600 x 800: the place by the suit's tags, she in the suit, blossoms before her. Its frame
 * tells the quality. Names, levels and stars come from the game.
 */
export interface Portrait {
  mood?: 'idle' | 'happy' | 'haixuan';
  /** How near she is: 1 shows her to the knees. */
  near?: number;
  /**
   * The glow behind her and the nearest drift are given the same x, so they move along with her.
   */
  x?: number;
  turn?: number;
  flip?: boolean;
}
export function painting(
  suit: number,
  { mood = 'happy', near = 1, x = W / 2, turn = -2, flip = false }: Portrait = {},
): string {
  const { tags } = suitOf(suit);
  // The order of the tags matters: the second chooses the scene and whether it is night, the third
  // what drifts through the air.
  const [colour, style, motif] = tags;
  const night = isNight(style);
  const scale = 0.8 * near;
  // Her eyes stay at the same height, however near she is.
  const feet = 236 + (1206 - 205) * scale;
  // She is cut off 60 below the picture, so no edge shows. With near at 1 the scale is 0.8 and the
  // feet fall at 1036.8, so end is 1206 - 176.8 / 0.8 = 985, which lands at y 860. Her eyes, at
  // 205 of the figure, stay at 236 for any scale.
  const her = standing(
    suit,
    x,
    feet,
    scale,
    { mood, turn, flip, end: 1206 - (feet - H - 60) / scale },
    /effect|front|ornament/,
  );
  // Takes a little red and more green away and lifts blue slightly: a grey of 0.5 becomes 0.49,
  // 0.47, 0.51. Without the sRGB setting the filter would reckon in linear light and the tint
  // would come out differently.
  const moonlit =
    '<filter id="moonlit" color-interpolation-filters="sRGB"><feColorMatrix type="matrix" values=".98 0 0 0 0 0 .94 0 0 0 0 0 1 0 .01 0 0 0 1 0"/></filter>';
  const bloom = (i: number) =>
    [
      ['#FFF3EE', '#F3B7BF'],
      ['#FFD9DF', '#E8718A'],
      ['#FFFFFF', '#EED7E4'],
    ][i % 3] as [string, string];
  // From back to front: the place, a glow, the far drift, she, the light from the corner, the
  // leaves and roses along the lower edge, and the near drift. The roses must follow her, since
  // they cover where she leaves the picture.
  return (
    memory(style, colour) +
    glow(x, 330, 300, night ? '#FFF0D8' : C.white, 0.75) +
    drift(motif, 16, suit) +
    (night ? `${moonlit}<g filter="url(#moonlit)">${her}</g>` : her) +
    glow(20, 10, 420, '#FFF8E2', night ? 0.25 : 0.6) +
    group(
      range(9, i => oval(i * 76, 800 - (i % 3) * 14, 60, 44, i % 2 ? '#8FCFAF' : '#6FB997')) +
        range(10, i => rose(i * 66 + 6, 778 + (i % 3) * 13, 28 + (i % 4) * 5, bloom(i))),
      { filter: blurBox(3, 0, 640, W, 180) },
    ) +
    drift(motif, 10, suit + 7, [x, 300, 120])
  );
}

/**
 * From light to dark, a to c, and the stone. The keys are also the type of a quality, so a new row
 * is accepted everywhere at once, yet cardFrame would give it the corners of 4 and no crown.
 */
const METAL = {
  3: { a: '#F4FAFE', b: '#A9C8DE', c: '#6F9CBD', gem: '#5AA3CB' },
  4: { a: '#F8F2FF', b: '#C3A9EA', c: '#8A69C0', gem: '#9478C4' },
  5: { a: '#FFF6DC', b: '#E9C27A', c: '#B98A3E', gem: '#E4688A' },
} as const;
export type CardQuality = keyof typeof METAL;

/** Silver, lilac or gold, each richer than the last, 600 x 800 and 14 px beyond. */
function cardFrame(quality: CardQuality): string {
  const m = METAL[quality];
  const bar = lin([m.a, m.b, m.c, m.b, m.a], 'd');
  // Drawn round the top left corner and mirrored into the other three, so the light in its
  // gradient is mirrored too.
  const corner = (x: number, y: number, sx: number, sy: number) =>
    at(
      x,
      y,
      quality === 3
        ? path('M-9 10Q-9-9 10-9H92Q50 4 34 34Q4 50-9 92Z', bar, { stroke: m.c, 'stroke-width': 1.2 }) +
            gem(14, 14, 11, m.gem) +
            gem(14, 14, 5, m.a)
        : path('M-9 8Q-9-9 8-9H132Q112 6 84 9Q70 12 62 30Q54 46 40 40Q46 54 30 62Q12 70 9 84Q6 112-9 132Z', bar, {
            stroke: m.c,
            'stroke-width': 1.4,
          }) +
            line('M3 104Q6 62 26 52M104 3Q62 6 52 26', m.a, 2.4) +
            (quality === 5
              ? rose(26, 26, 22, ['#FFE6EA', m.gem]) +
                oval(58, 14, 13, 7, '#8FCFAF') +
                oval(14, 58, 7, 13, '#8FCFAF') +
                rose(66, 20, 11, [C.white, '#F3B7BF']) +
                rose(20, 66, 11, [C.white, '#F3B7BF'])
              : gem(26, 26, 15, m.gem) + gem(26, 26, 8, m.a)),
      [sx, sy],
    );
  // The sparkles sit at y -26 of the frame, within the 40 that framed leaves above it.
  const crown =
    quality === 5
      ? at(
          W / 2,
          2,
          path('M-86 6Q-60-12-40-4L-22-26L0-6L22-26L40-4Q60-12 86 6Q40 20 0 20Q-40 20-86 6Z', bar, {
            stroke: m.c,
            'stroke-width': 1.4,
          }) +
            heart(0, 4, 1.5, m.gem) +
            sparkle(-22, -28, 7, m.a) +
            sparkle(22, -28, 7, m.a),
        )
      : quality === 4
        ? at(W / 2, 4, path('M-60 2Q-30-16 0-16Q30-16 60 2Q30 12 0 12Q-30 12-60 2Z', bar) + gem(0, -2, 9, m.gem))
        : '';
  // The dark ring is 22 wide and the metal over it 18, so 2 of the dark stay visible on each side
  // as an edge. Corners and crown come last to cover the rings.
  return (
    ring(0, 0, W, H, 30, m.c, 22) +
    ring(0, 0, W, H, 30, bar, 18) +
    ring(-7, -7, W + 14, H + 14, 36, m.a, 2.4) +
    ring(9, 9, W - 18, H - 18, 22, m.a, 2, { opacity: 0.9 }) +
    ring(15, 15, W - 30, H - 30, 17, m.b, 1.6, { opacity: 0.9 }) +
    corner(0, 0, 1, 1) +
    corner(W, 0, -1, 1) +
    corner(0, H, 1, -1) +
    corner(W, H, -1, -1) +
    crown
  );
}
/** The frame with its shadow, 640 x 880; the painting lies below it at 20, 40. */
export const framed = (quality: CardQuality) =>
  clip(
    `<path clip-rule="evenodd" d="M0 0H640V880H0ZM30 50H610V830H30Z"/>`,
    rect(28, 62, W - 16, H - 10, 34, '#1C0F22', { opacity: 0.45, filter: blurBox(14, 20, 40, W, H + 20) }),
  ) + at(20, 40, cardFrame(quality));

/** A card that sleeps shows its back: velvet, a wreath of roses, and a keyhole. */
export function cardBack(quality: CardQuality): string {
  const m = METAL[quality];
  return (
    rect(0, 0, W, H, 0, lin(['#5A2E58', ['#44224C', 0.5], '#2E1738'])) +
    range(18, r =>
      range(14, i =>
        group(path('M0-16Q12 0 0 16Q-12 0 0-16Z', m.b, { opacity: 0.14 }), {
          transform: `translate(${i * 48 + (r % 2) * 24} ${r * 48}) rotate(${(i + r) % 2 ? 45 : -45})`,
        }),
      ),
    ) +
    ring(36, 36, W - 72, H - 72, 22, m.b, 3, { opacity: 0.8 }) +
    ring(46, 46, W - 92, H - 92, 16, m.a, 1.4, { opacity: 0.7 }) +
    glow(W / 2, H / 2, 260, m.b, 0.5) +
    range(16, i => {
      // Sixteen steps of an eighth of pi close the circle; rose 4 lies straight below the middle,
      // at 300, 550. The number must stay even, or two roses of the same kind would meet where the
      // wreath closes.
      const angle = (i * Math.PI) / 8;
      return rose(W / 2 + Math.cos(angle) * 150, H / 2 + Math.sin(angle) * 150, i % 2 ? 30 : 38, i % 2 ? [C.white, m.b] : [m.a, m.gem]); // biome-ignore format: one flower
    }) +
    heart(W / 2, H / 2 + 8, 5.2, lin([m.a, m.b, m.c])) +
    oval(W / 2, H / 2 - 8, 15, 15, '#3A1B44') +
    path(`M${W / 2 - 9} ${H / 2}L${W / 2 - 15} ${H / 2 + 42}H${W / 2 + 15}L${W / 2 + 9} ${H / 2}Z`, '#3A1B44')
  );
}

/** A name plate in the frame's metal. */
export const plate = (quality: CardQuality, w: number, h: number) => {
  const m = METAL[quality];
  // A bar with a point at each end, half the height deep: 200 by 40 runs from 20 to 180 along the
  // top and comes to its points at 0, 20 and 200, 20. The width must exceed the height by more
  // than 8, or the white line inside folds back on itself.
  const d = `M${h / 2} 0H${w - h / 2}L${w} ${h / 2}L${w - h / 2} ${h}H${h / 2}L0 ${h / 2}Z`;
  return (
    path(d, lin([m.a, m.b]), { stroke: m.c, 'stroke-width': 2 }) +
    path(
      `M${h / 2 + 4} 5H${w - h / 2 - 4}L${w - 9} ${h / 2}L${w - h / 2 - 4} ${h - 5}H${h / 2 + 4}L9 ${h / 2}Z`,
      'none',
      { stroke: C.white, 'stroke-width': 1.6, opacity: 0.9 },
    ) +
    gem(13, h / 2, 5, m.gem) +
    gem(w - 13, h / 2, 5, m.gem)
  );
};

/** The album's velvet. */
export const velvet = (w: number, h: number) =>
  rect(0, 0, w, h, 0, lin(['#4A2E52', ['#3B2446', 0.5], '#2C1A38'])) +
  range(Math.ceil(h / 90) + 1, r =>
    range(Math.ceil(w / 90) + 1, i =>
      at(
        i * 90 + (r % 2 ? 45 : 0),
        r * 90,
        range(
          4,
          k =>
            `<g transform="rotate(${k * 90})">${path('M0-6Q-14-22 0-38Q14-22 0-6Z', '#8A6A9A', { opacity: 0.16 })}</g>`,
        ) + gem(0, 0, 4, '#D9B46A'),
      ),
    ),
  ) +
  glow(w / 2, h * 0.3, w * 0.9, '#B98AC9', 0.32);
