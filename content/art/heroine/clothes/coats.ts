/** Cuts of coats, jackets and what is laid round the shoulders. */
import { CLOTH, type Colour, GOLD, shades } from '../colour.ts';
import { type CoatOptions, coat } from '../cut/coat.ts';
import { type SleeveOptions, sleeve } from '../cut/sleeve.ts';
import { buttons, hood, lapels, standCollar, stitch } from '../cut/trim.ts';
import { band, type Line, lock, mix, shifted, smooth } from '../line.ts';
import { cloth, fill, type Paint, see, soft, stroke } from '../paint.ts';
import { flower, PATTERN } from '../pattern.ts';
import type { Layers } from '../slots.ts';

/**
 * Taken from what coat returns, so details functions stay in step with that cut without a second
 * definition.
 */
type Cut = ReturnType<typeof coat>;
/**
 * Spreads one garment over four layers so that the body and arms can come between them. The
 * sleeves start with the pattern of the body, and their own options are spread after it: a pattern
 * given in sleeves wins, even one explicitly set to undefined.
 */
export const jacket = (
  c: Colour,
  body: CoatOptions,
  sleeves: SleeveOptions,
  details: (cut: Cut) => string = () => '',
): Layers => ({
  'coat-back': () => coat(c, body).back,
  // The same cut provides the front and is passed to details, which can then use its band method
  // to add a hem that fits this body. Whatever details returns lies over the front.
  coat: () => {
    const cut = coat(c, body);
    return cut.front + details(cut);
  },
  'coat-sleeve-R': () => sleeve('R', c, { pattern: body.pattern, ...sleeves }),
  'coat-sleeve-L': () => sleeve('L', c, { pattern: body.pattern, ...sleeves }),
});

/**
 * The buttons start at 478, below the 452 given to the lapels, and the pocket lines lie at 566,
 * well above the hem at 640. If y or hem changes, these fixed heights have to be checked.
 */
export const blazer = (c: Colour, pattern?: Paint) =>
  jacket(
    c,
    { hem: 640, ease: 8, flare: 12, gap: [16, 30], loose: 0.25, pattern },
    { ease: [8, 11, 11, 9] },
    () =>
      lapels(c, { y: 452 }) +
      buttons(336, [478, 520], GOLD.base, 4) +
      stroke('M300 566H330M394 566H424', shades(c).line, 2, 0.6),
  );
/**
 * The two collar pieces mirror each other about 361: 324 pairs with 398, 346 with 376. A change to
 * one side needs the matching number on the other, which is 722 minus x.
 */
export const trackJacket = (c: Colour, accent: Colour = '#ff8fa6') =>
  jacket(
    c,
    { hem: 506, ease: 9, flare: 2, gap: [26, 34], loose: 0.5 },
    { ease: [8, 10, 10, 7], cuff: { colour: accent, ease: -2 } },
    cut =>
      cut.band(12, accent) +
      cloth([smooth('324,306! 334,276! 346,284 342,322!'), smooth('398,306! 388,276! 376,284 380,322!')], accent),
  );
/**
 * Two columns of buttons share the same heights, the lowest at 620, just above the pocket flaps at
 * 640. One colour argument serves both columns.
 */
export const woolCoat = (c: Colour, pattern?: Paint, button = '#8a5f48') =>
  jacket(
    c,
    { hem: 950, ease: 14, flare: 74, curve: 1.1, gap: [18, 24], loose: 0.62, pattern },
    { ease: [11, 12, 12, 12], cuff: { height: 0.16, ease: 4 } },
    () =>
      lapels(c, { y: 470, width: 42 }) +
      buttons(326, [500, 560, 620], button, 6) +
      buttons(398, [500, 560, 620], button, 6) +
      cloth(['M290 640l40 6v16l-41 -6Z', 'M436 640l-40 6v16l41 -6Z'], c),
  );
/** Belted, for changeable weather. */
export const trench = (c: Colour) =>
  jacket(
    c,
    { hem: 900, ease: 11, flare: 92, curve: 1.1, gap: [14, 20], loose: 0.3 },
    { ease: [10, 11, 11, 11], cuff: { height: 0.1, ease: 3 } },
    () =>
      lapels(c, { y: 440, width: 44, gap: 12 }) +
      buttons(332, [460, 590], '#8a5f48', 5) +
      buttons(392, [460, 590], '#8a5f48', 5) +
      cloth(band('302,506 361,516 420,506', 17), shades(c).shade) +
      '<rect x="348" y="504" width="24" height="22" rx="4" fill="none" stroke="#8a5f48" stroke-width="4"/>' +
      cloth(band('372,516 386,540 384,580', [14, 14, 16]), shades(c).shade),
  );
/**
 * Closed in front, with a gap of 1, so the opening is drawn as a line from 340 to 832, between the
 * neck at 336 and just past the hem at 830. The buttons sit on that line, 70 apart. The lining
 * colour appears twice, in the cuffs and in the hood.
 */
export const raincoat = (c: Colour, lining: Colour = '#fff0c0') =>
  jacket(
    c,
    { hem: 830, ease: 14, flare: 64, curve: 1.1, gap: [1, 1], loose: 0.85, neck: 336 },
    { ease: [12, 14, 15, 14], cuff: { colour: lining, height: 0.1, ease: 3 } },
    () =>
      stroke('M361 340V832', shades(c).line, 1.4, 0.8) +
      buttons(361, [390, 460, 530, 600, 670, 740], '#fff7e0', 6) +
      cloth(['M292 620h46v50q-23 8 -46 0Z', 'M384 620h46v50q-23 8 -46 0Z'], c) +
      hood(lining) +
      soft(band('300,400 290,560 274,780', [6, 12, 10]), '#fff', 0.6, 2),
  );
/**
 * Hem band and cuffs take the same rib colour and pattern. The band is drawn first, so the badge
 * and the two zip lines, which run down to 540, lie over it. The badge is finished markup in
 * picture coordinates, by default at 316,430.
 */
export const bomber = (c: Colour, ribs: Colour, badge = flower(316, 430, 7, '#ffd873', '#fff')) =>
  jacket(
    c,
    { hem: 548, ease: 16, gap: [24, 34], flare: 0, loose: 0.8 },
    { ease: [13, 17, 17, 9], cuff: { colour: ribs, ease: -4, pattern: PATTERN.rib('#fff') } },
    cut => cut.band(16, ribs, PATTERN.rib('#fff')) + badge + stroke('M329 340V540M393 340V540', GOLD.base, 2.4),
  );
/**
 * The denim pattern is given for the body alone and reaches the sleeves through jacket. The hem
 * band covers the lower stitching, and the buttons come last.
 */
export const denimJacket = (c: Colour) =>
  jacket(
    c,
    { hem: 520, ease: 10, flare: 2, gap: [22, 30], loose: 0.45, pattern: PATTERN.denim('#ffffff') },
    { ease: [9, 11, 11, 9], cuff: { height: 0.1, ease: 1 } },
    cut =>
      lapels(c, { y: 380, width: 30, gap: 22 }) +
      stitch('M302 424H334V452Q318 460 302 452ZM388 424H420V452Q404 460 388 452ZM300 400H336M386 400H422') +
      cut.band(14, shades(c).shade) +
      buttons(333, [400, 440, 480], GOLD.base, 3),
  );
/** Long, open and knitted. */
export const cardigan = (c: Colour, { hem = 660, pattern = PATTERN.knit(shades(c).dark), button = '#b9786a' } = {}) =>
  jacket(
    c,
    { hem, ease: 10, flare: 10, gap: [26, 34], loose: 0.7, pattern },
    { ease: [8, 11, 13, 11], cuff: { height: 0.14, ease: -2, pattern: PATTERN.rib(shades(c).dark) } },
    cut =>
      cut.band(16, c, PATTERN.rib(shades(c).dark)) +
      cloth([band(`338,300 336,380 333,${hem}`, 11), band(`384,300 386,380 391,${hem}`, 11)], c, {
        light: 0.3,
        pattern: PATTERN.rib(shades(c).dark),
      }) +
      buttons(334, [440, 490, 540], button, 4.6),
  );
/** A padded jacket with a stand-up collar and knotted buttons. */
export const paddedJacket = (c: Colour, fur: Colour = CLOTH.white, pattern?: Paint) =>
  jacket(
    c,
    { hem: 590, ease: 12, flare: 20, gap: [0, 0], loose: 0.6, neck: 340, pattern },
    { ease: [10, 13, 17, 20], cuff: { height: 0.14, ease: 9, colour: fur } },
    cut =>
      cut.band(16, fur) +
      standCollar(fur) +
      stroke('M362 320V586', shades(fur).base, 9) +
      [360, 410, 460, 510].map(y => stroke(`M346 ${y}h32`, GOLD.base, 3.4) + buttons(362, [y], GOLD.base, 4)).join(''),
  );
/** Short and bright, with cords: for the stage or a parade. */
export const paradeJacket = (c: Colour, trimColour: Colour = GOLD) => {
  // The cords and buttons need one plain paint, so the base shade is taken out here. The cuffs and
  // shoulder pieces get the full trimColour, from which cloth can work out its own shading.
  const gold = shades(trimColour).base;
  // The cords and the buttons belong together: each row has two loops, from 316 to 348 and from
  // 374 to 406, and the buttons sit on the inner ends at 348 and 374. The heights 372, 400 and 428
  // stand in three lists, which must be changed together. The shoulder pieces lie at 286 and 436,
  // each 75 from the middle, with four strands of fringe drawn over their lower edge.
  return jacket(
    c,
    { hem: 470, ease: 7, flare: 4, gap: [12, 22], loose: 0.2, neck: 338 },
    { ease: [7, 7, 6, 5], cuff: { height: 0.14, ease: 3, colour: trimColour } },
    () =>
      standCollar(c) +
      stroke('M339 271Q361 281 382 271M335 302Q361 326 389 302', gold, 3) +
      [372, 400, 428]
        .map(y => stroke(`M316 ${y}Q332 ${y + 8} 348 ${y}M374 ${y}Q390 ${y + 8} 406 ${y}`, gold, 3.4))
        .join('') +
      buttons(348, [372, 400, 428], gold, 4) +
      buttons(374, [372, 400, 428], gold, 4) +
      [
        [286, 326],
        [436, 326],
      ]
        .map(
          ([x, y]) =>
            cloth(smooth(`${x! - 18},${y!} ${x!},${y! - 10} ${x! + 18},${y!} ${x!},${y! + 8}`), trimColour) +
            [-12, -4, 4, 12].map(d => stroke(`M${x! + d} ${y! + 4}v12`, gold, 2.4)).join(''),
        )
        .join(''),
  );
};

/** Falls from the shoulders behind her to the ground. */
export const cape = (
  c: Colour,
  {
    pattern = PATTERN.sparkle('#ffffff', 1.5),
    opacity = 0.9,
    clasp = flower(318, 306, 6, '#f08ba8', GOLD.base) + flower(404, 306, 6, '#f08ba8', GOLD.base),
    width = 1,
  } = {},
): Layers => {
  // Widens or narrows the cape about its middle at 362. With width = 1 nothing changes; with 0.5
  // the corner at 112 moves to 237. The neck points 312 and 410 don't pass through here, so the
  // cape still meets the clasps at any width.
  const x = (v: number) => 362 + (v - 362) * width;
  // The cloth hangs in the layer behind her and the clasps lie in front. The folds start close
  // together near the neck and spread to their full distance at 1190, a little below the hem, so
  // they don't stop short of it. These keys are also used by jacket: when both are spread into one
  // object, the later one replaces the other's back and front.
  return {
    'coat-back': () =>
      cloth(
        smooth(
          `312,314! ${x(262)},390 ${x(214)},560 ${x(150)},860 ${x(112)},1170! ${x(230)},1188 362,1180 ${x(494)},1188 ${x(612)},1170! ${x(574)},860 ${x(510)},560 ${x(462)},390 410,314!`,
        ),
        c,
        {
          pattern,
          opacity,
          inside: [170, 214, 256, 470, 512, 556]
            .map(x)
            .map(v =>
              soft(
                band(`${mix(361, v, 0.45)},360 ${mix(361, v, 0.85)},700 ${v},1190`, [2, 12, 24]),
                shades(c).glaze,
                0.2,
                3,
              ),
            )
            .join(''),
        },
      ),
    // The clasp is finished markup at fixed places on the shoulders. A replacement has to bring
    // its own coordinates, and an empty string leaves the cape without one.
    coat: () => clasp,
  };
};
/** A short cape that covers the shoulders and upper arms. */
export const capelet = (
  c: Colour,
  { pattern, fur, tie = '#f08ba8' }: { pattern?: Paint; fur?: Colour; tie?: string } = {},
): Layers => ({
  'coat-over': () =>
    cloth(
      smooth(
        '330,296 300,306 268,336 250,392 240,452! 300,474 361,480 424,474 482,452! 474,392 456,336 424,306 392,296 361,318',
      ),
      c,
      {
        pattern,
        inside: [
          '300,330 280,400 268,470',
          '336,340 326,410 322,480',
          '388,340 396,410 402,480',
          '424,330 444,400 456,470',
        ]
          .map(l => soft(band(l, [2, 9, 14]), shades(c).glaze, 0.3, 2.5))
          .join(''),
      },
    ) +
    (fur ? cloth(band('240,452 300,474 361,480 424,474 482,452', 18, { round: true }), fur) : '') +
    cloth(smooth('324,292 340,284 361,306 382,284 398,292 392,320 361,336 330,320'), fur ?? shades(c).shade) +
    stroke('M352 330C344 360 350 380 344 400M370 330C378 360 372 380 380 402', tie, 4),
});
/** A long scarf that runs behind her back and over both arms. */
export const stole = (c: Colour, pattern: Paint = PATTERN.sparkle('#ffffff', 1), long = 770): Layers => {
  // One line for each hanging end, left and then right. The third point lies halfway between 530
  // and the tip, so for long = 770 it is at 650. A value below 530 would make the ends turn
  // upwards again. Each line has four points, to match the four widths used when it is drawn.
  const ends: Line[] = [
    [
      [252, 446],
      [216, 530],
      [228, mix(530, long, 0.5)],
      [208, long],
    ],
    [
      [448, 440],
      [490, 530],
      [484, mix(530, long, 0.5)],
      [504, long],
    ],
  ];
  // Two thin copies of the line, moved 8 to the left and 4 to the right, serve as folds. As they
  // come from the line itself, they follow any change of length.
  const folds = (line: Line) => [-8, 4].map(d => fill(lock(shifted(line, d), 5), shades(c).glaze, see(0.3))).join('');
  // The part behind her back is drawn first. The two ends start close to its tips at 250,450 and
  // 450,444 and lie over them, which hides the joins. Everything is in 'coat-back', so no piece of
  // the stole crosses the front of the body, and the key is shared with jacket and cape.
  return {
    'coat-back': () =>
      cloth(band('250,450 300,496 361,514 420,490 450,444', [16, 44, 50, 44, 16]), c, { pattern }) +
      ends.map(line => cloth(band(line, [12, 38, 42, 52]), c, { pattern, inside: folds(line) })).join(''),
  };
};
