/** Hats, ribbons and crowns, in the head's frame: hair top -230, hair edge x 153. */
import { CLOTH, type Colour, shades } from '../colour.ts';
import { bow } from '../cut/trim.ts';
import { twice } from '../hair.ts';
import { band, lock, type Point, smooth } from '../line.ts';
import { type ClothOptions, cloth, fill, group, type Paint, see, soft, stroke } from '../paint.ts';
import { flower, PATTERN, star } from '../pattern.ts';
import type { Layers } from '../slots.ts';

/** Lines are drawn at less than half their size here. */
export const felt = (path: string | readonly string[], c: Colour, options: ClothOptions = {}) =>
  cloth(path, c, { line: 2, ...options });
/**
 * Fills only the layer on the head. Hats with a wide brim also need a part behind the head and so
 * build their layers themselves.
 */
export const hat = (draw: () => string): Layers => ({ head: draw });

/**
 * The shape is drawn level, and the group then turns and shifts all of it, so the stalk keeps its
 * place on the cloth.
 */
export const beret = (c: Colour) =>
  hat(() =>
    group(
      'translate(6 14) rotate(5)',
      felt(smooth('-150,-148 -176,-206 -120,-268 -10,-290 104,-262 160,-196 146,-152 60,-176 -60,-178'), c, {
        inside: fill(lock('-130,-170 -40,-220 110,-210', 22), shades(c).dark, see(0.35)),
      }) + felt(band('6,-286 12,-300 10,-312', 9, { round: true }), c),
    ),
  );
/**
 * The brim is split in two so that the head can come between its halves. They must meet at the
 * sides: the back ends at 270,-90 and the front at 272,-92. The darker tone makes the back read as
 * the underside.
 */
export const strawHat = (c: Colour, ribbon: Colour, weave = '#e2bd7c'): Layers => ({
  'head-back': () => felt(smooth('-270,-90 -160,-170 0,-190 160,-170 270,-90 160,-40 0,-30 -160,-40'), shades(c).dark),
  // Crown, ribbon, brim, flower, in that order: the ribbon hides the foot of the crown, and the
  // brim hides the lower edge of the ribbon.
  head: () =>
    felt(smooth('-152,-146 -140,-256 -70,-302 0,-310 70,-306 140,-256 152,-146'), c, {
      pattern: PATTERN.gingham(weave, 0.7),
    }) +
    felt(smooth('-153,-140! 0,-176 153,-140! 150,-184! 0,-216 -150,-184!'), ribbon) +
    felt(smooth('-272,-92 -210,-138 -140,-150 0,-176 140,-150 210,-138 272,-92 170,-116 0,-134 -170,-116'), c, {
      pattern: PATTERN.gingham(weave, 0.7),
    }) +
    flower(110, -172, 17, '#fff', '#ffd873'),
});
/**
 * The brim overlaps the lower crown, so no gap can open between them. Each seam is 16 wider on
 * both sides and 24 lower at its ends than the last, from 146 at y -140 to 178 at y -92, and so
 * follows the widening brim.
 */
export const bucketHat = (c: Colour, print: Paint, seam = '#8d86c9') =>
  hat(
    () =>
      felt(smooth('-150,-130! -130,-262 -66,-292 66,-292 130,-262 150,-130!'), c, { pattern: print }) +
      felt(smooth('-146,-168! 0,-188 146,-168! 206,-58! 114,-82 0,-90 -114,-82 -206,-58!'), c, {
        pattern: print,
        inside: [0, 1, 2]
          .map(i =>
            stroke(
              `M${-146 - i * 16} ${-140 + i * 24}Q0 ${-172 + i * 28} ${146 + i * 16} ${-140 + i * 24}`,
              seam,
              2,
              0.5,
            ),
          )
          .join(''),
      }),
  );
/** A cap with a peak. */
export const cap = (c: Colour, peak: Colour, badge: string = star(0, -212, 20, '#fff6e0')) =>
  hat(
    () =>
      felt(smooth('-152,-120! -150,-206 -98,-276 0,-296 98,-276 150,-206 152,-120! 80,-158 0,-168 -80,-158'), c, {
        inside: stroke('M0 -296V-168M-70 -286Q-96 -220 -92 -152M70 -286Q96 -220 92 -152', shades(c).dark, 3, 0.5),
      }) +
      badge +
      felt(smooth('-128,-146! -60,-168 0,-172 60,-168 128,-146! 116,-104 60,-112 0,-116 -60,-112 -116,-104'), peak),
  );
/** A sailor's round cap with a ribbon. */
export const sailorCap = (c: Colour, ribbon: Colour) =>
  hat(() =>
    group(
      'translate(24 4) rotate(9)',
      felt([band('106,-170 132,-120 120,-60', [10, 16, 18]), band('116,-174 156,-130 156,-76', [10, 16, 18])], ribbon) +
        felt(smooth('-146,-190 -120,-262 0,-286 120,-262 146,-190 0,-206'), c) +
        felt(smooth('-118,-158! 0,-184 118,-158! 124,-204! 0,-234 -124,-204!'), ribbon, {
          inside: stroke('M-120 -196Q0 -224 120 -196', '#fff', 3),
        }),
    ),
  );
/**
 * As with the straw hat, the back of the brim is a darker layer of its own, and its ends at x 256
 * must stay close to those of the front at 258.
 */
export const witchHat = (c: Colour, ribbon: Colour, trinket = '#ffe9a8'): Layers => ({
  'head-back': () => felt(smooth('-256,-84 -150,-160 0,-180 150,-160 256,-84 150,-52 0,-44 -150,-52'), shades(c).dark),
  // The creases and the shine belong to the cone and are given as its inside. The ribbon, the brim
  // and the trinkets follow, each over the one before. The cord starts at the hat's tip, 96,-412,
  // so a new tip needs a new start there.
  head: () =>
    felt(smooth('-146,-150! -116,-236 -66,-310 4,-374 96,-412! 92,-352 100,-300 124,-230 146,-150!'), c, {
      inside:
        soft(band('-90,-180 -44,-280 20,-350', [10, 26, 8]), '#fff', 0.25, 6) +
        fill(lock('-74,-300 10,-290 98,-312', 14) + lock('-34,-344 40,-336 90,-354', 10), shades(c).dark, see(0.5)),
    }) +
    felt(smooth('-147,-146! 0,-184 147,-146! 134,-196! 0,-228 -134,-196!'), ribbon) +
    felt(smooth('-258,-86 -190,-136 -130,-152 0,-180 130,-152 190,-136 258,-86 160,-112 0,-134 -160,-112'), c) +
    star(78, -182, 20, trinket) +
    stroke('M96 -412Q118 -384 114 -356', trinket, 3) +
    star(114, -340, 15, trinket),
});
/**
 * The bow is drawn at 0,0 and then turned and moved by the group, so it turns about its own knot.
 * Placed directly at 126,-108 it would swing round the middle of the head.
 */
export const headscarf = (c: Colour, print?: Paint) =>
  hat(
    () =>
      felt(smooth('-150,-96! -136,-196 -80,-262 0,-276 80,-262 136,-196 150,-96! 92,-166 0,-190 -92,-166'), c, {
        pattern: print,
      }) + group('translate(126 -108) rotate(48)', bow(0, 0, 1.4, c, false)),
  );
/** Soft ears on a band. */
export const catEars = (c: Colour, inner = '#ffc9cf') =>
  hat(
    () =>
      twice(
        () =>
          felt(smooth('44,-206! 66,-276 96,-322! 124,-262 136,-166! 92,-196'), c) +
          fill(smooth('68,-216! 82,-268 97,-296! 112,-256 118,-190!'), inner, see(0.9)),
      ) + felt(band('-142,-120 -86,-190 0,-216 86,-190 142,-120', 15), c),
  );
/**
 * Only the ear on the side of positive x is described, and twice is relied on for the pair. The
 * band comes last to cover the feet of the ears.
 */
export const bunnyEars = (c: Colour, inner = '#ffd0d6') =>
  hat(
    () =>
      twice(
        () =>
          felt(smooth('34,-204 26,-300 48,-392 80,-404 92,-340 84,-250 74,-196'), c) +
          fill(smooth('46,-224 44,-300 56,-362 70,-370 76,-330 70,-260 62,-220'), inner, see(0.9)),
      ) + felt(band('-142,-120 -86,-190 0,-216 86,-190 142,-120', 15), c),
  );

/**
 * The arc peaks at about y -242, because a curve like this climbs three quarters of the way from
 * -10 to -320. That just clears the hair top at -230, so lower the -320 only with care. The muffs
 * follow and hide its ends.
 */
export const earmuffs = (c: Colour, arc = '#d9848f') =>
  hat(
    () =>
      stroke('M-150 -10C-176 -320 176 -320 150 -10', arc, 12) +
      [-1, 1]
        .map(s => {
          // Radii of 54 and 47 in turn give the fluffy rim, and 0.86 makes it narrower than it is
          // high. The count must be even, or two equal points would meet at the join.
          const fluff = Array.from({ length: 26 }, (_, i): Point => {
            const [a, r] = [(i / 26) * 2 * Math.PI, i % 2 ? 47 : 54];
            return [s * 152 + r * 0.86 * Math.cos(a), 24 + r * Math.sin(a)];
          });
          // Two half arcs make a full ellipse centred 10 to the right of the muff and 12 below it.
          // The shift is not multiplied by s, so both muffs are shaded from the same side.
          return felt(smooth(fluff), c, {
            inside: soft(`M${s * 152 - 20} 36a30 32 0 1 0 60 0a30 32 0 1 0 -60 0`, shades(c).dark, 0.35, 8),
          });
        })
        .join(''),
  );
/** A knitted hat with a pompom. */
export const beanie = (c: Colour, pompom: Colour = CLOTH.white) =>
  hat(() => {
    // The same trick of alternating radii, round 0,-322. Even the inner radius of 33 reaches down
    // to -289, past the crown's top at -304, so the pompom sits in the hat and does not float
    // above it.
    const fluff = Array.from({ length: 22 }, (_, i): Point => {
      const [a, r] = [(i / 22) * 2 * Math.PI, i % 2 ? 33 : 39];
      return [r * Math.cos(a), -322 + r * Math.sin(a)];
    });
    // The ribbed edge covers the bottom of the knitted crown, and the pompom comes last to cover
    // its top.
    return (
      felt(smooth('-152,-116! -148,-220 -90,-292 0,-304 90,-292 148,-220 152,-116!'), c, {
        pattern: PATTERN.knit(shades(c).dark, 2),
      }) +
      felt(smooth('-156,-104! -152,-164 0,-192 152,-164 156,-104! 0,-138'), c, {
        pattern: PATTERN.rib(shades(c).dark, 2),
      }) +
      felt(smooth(fluff), pompom)
    );
  });
