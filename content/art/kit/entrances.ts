/*
 * Draws the pictures that lead on from the main screen, as SVG markup on the same grid of 64 as
 * the emblems. A caller uses entrance, which accepts the names of both tables: an emblem's name
 * goes to emblem, and the others are looked up in ENTRANCES. Some entries are put together from
 * finished emblems, made smaller and laid beside or under another picture. As in emblems.ts, the
 * order of the terms is the order of painting.
 */
import { type Emblem, emblem, emblemNames, hungDress } from './emblems.ts';
import { bronze, gold, mint, pale, pink, rose, sky } from './enamel.ts';
import { heart, sparkle, star } from './marks.ts';
import { at, C, circle, group, lin, line, oval, path, range, rect } from './svg.ts';

/**
 * Three stops, starting from white, where the kit's own cloth colours have two; only outfit wears
 * it.
 */
const dress = lin([C.white, C.lilac[100], C.lilac[300]]);
/**
 * Runs from 200 to 500, deeper than the constant of that name in emblems.ts; here it covers the
 * wrapped gift.
 */
const lilac = lin([C.lilac[200], C.lilac[500]]);

/** Small picture over the lower right of a larger one. */
const beside = (body: string) => at(33, 32, body, 0.48);

/** What the main screen leads to, as emblems on a grid of 64; those of the kit serve here too. */
const ENTRANCES = {
  /** The kit's dress in light colours, for a rose ground. */
  outfit: () => hungDress({ hanger: C.gold[200], cloth: dress, seams: C.lilac[500], shade: 0.4 }),

  /** A dress form with a tape around its neck. */
  sewing: () =>
    rect(30, 44, 4, 14, 0, bronze) +
    path('M19 60Q19 55 32 55Q45 55 45 60Z', bronze) +
    rect(28, 4, 8, 8, 3, bronze) +
    path('M22 12Q32 16 42 12Q50 16 46 26Q42 33 46 46H18Q22 33 18 26Q14 16 22 12Z', pink) +
    path('M22 12Q32 16 42 12L41 17Q32 21 23 17Z', C.white, { opacity: 0.6 }) +
    line('M32 19V45', rose, 2, { opacity: 0.45, 'stroke-dasharray': '3 4' }) +
    line('M24 14Q20 30 27 40M40 14Q45 26 41 36', C.gold[400], 4) +
    circle(27, 40, 3, bronze),

  /** The handbook: a clasped book with a star. */
  handbook: () =>
    rect(11, 7, 42, 50, 6, lin([C.lilac[300], C.lilac[700]])) +
    rect(15, 49, 38, 7, 2, C.cream[50]) +
    rect(11, 7, 8, 50, 4, C.lilac[700], { opacity: 0.5 }) +
    rect(24, 14, 24, 28, 4, pale) +
    star(36, 28, 9.5, gold, bronze) +
    rect(49, 26, 8, 11, 3, gold),

  /** Two hearts on one ribbon. */
  bond: () =>
    line('M8 46Q20 60 32 47Q44 60 56 46', C.gold[400], 4) +
    heart(24, 27, 1.9, lin([C.blush[300], C.blush[500]])) +
    heart(42, 31, 1.6, lin([C.lilac[200], C.lilac[500]])) +
    path('M16 17Q19 12 24 15Q19 18 18 24Q14 21 16 17Z', C.white, { opacity: 0.7 }) +
    path('M32 47L24 42V52ZM32 47L40 42V52Z', gold) +
    circle(32, 47, 3.4, bronze),

  // The handle is drawn first so that the case covers its ends, which reach 1 unit below the upper
  // edge. The straps stand at equal distances from the middle, x 32.
  luggage: () =>
    line('M24 18V11Q24 7 28 7H36Q40 7 40 11V18', bronze, 4) +
    rect(8, 17, 48, 38, 8, mint) +
    rect(15, 17, 6, 38, 0, gold) +
    rect(43, 17, 6, 38, 0, gold) +
    rect(25, 26, 14, 12, 3, C.white, { opacity: 0.75 }) +
    heart(32, 32, 0.5, C.blush[500]) +
    circle(17, 58, 3.6, C.plum[500]) +
    circle(47, 58, 3.6, C.plum[500]),

  /** A cup of tea for whoever sits down. */
  guests: () =>
    line('M24 16Q20 11 24 6M34 16Q30 11 34 6', C.blush[300], 3) +
    oval(29, 54, 27, 5, gold) +
    path('M49 28Q61 27 60 36Q59 45 45 44', 'none', { stroke: rose, 'stroke-width': 4.5 }) +
    path('M7 21H51Q52 40 40 49H18Q6 40 7 21Z', pink) +
    oval(29, 21.5, 22, 4.5, C.cream[50]) +
    oval(29, 22, 18, 3, C.gold[300]) +
    heart(29, 34, 0.7, C.white),

  /** A banner with the guild's flower. */
  guild: () =>
    rect(7, 6, 50, 5, 2.5, bronze) +
    circle(7, 8.5, 4, gold) +
    circle(57, 8.5, 4, gold) +
    path('M13 11H51V50L32 60L13 50Z', pink) +
    path('M17 11H47V47L32 55L17 47Z', 'none', { stroke: C.gold[200], 'stroke-width': 2 }) +
    group(range(5, i => `<g transform="rotate(${i * 72} 32 31)">${oval(32, 23.5, 4.6, 6.4, C.white)}</g>`)) +
    circle(32, 31, 4, gold),

  /** A gift that is there for some hours: they stand above it. */
  hurry: () => at(9, 19, emblem(28, 30, 'welfare', 56) + clock(46, 46), 0.74),

  /** A wrapped gift, and what may be in it. */
  wrapped: () =>
    path('M10 24L32 15L54 24V50L32 60L10 50Z', lilac) +
    path('M10 24L32 33V60L10 50Z', C.white, { opacity: 0.22 }) +
    path('M10 24L32 15L54 24L32 33Z', lin([C.lilac[100], C.lilac[300]])) +
    path('M19 20.4L41 29.4V56L46 53.7V27.3L24 18.2Z', gold) +
    sparkle(21, 8, 7, C.gold[400]) +
    sparkle(46, 9, 9, C.blush[400]),

  // The two blades mirror each other round x 32: an x of 23 in one is 41 in the other. Move a
  // point in one and its partner has to move too. The rivet comes last, over the crossing.
  scissors: () =>
    circle(19, 47, 9, 'none', { stroke: C.blush[500], 'stroke-width': 6 }) +
    circle(45, 47, 9, 'none', { stroke: C.blush[500], 'stroke-width': 6 }) +
    path('M23 39L44 5Q49 9 47 15L30 41Z', lin([C.white, C.sky[200]])) +
    path('M41 39L20 5Q15 9 17 15L34 41Z', lin([C.white, C.sky[300]])) +
    circle(32, 29, 3, bronze),

  // The fin reaches under the hull, and the ropes end 1 unit inside the basket, so no gap shows at
  // the joints; both rely on being drawn before what covers them.
  airship: () =>
    path('M49 27L61 16V40Z', rose) +
    oval(30, 26, 25, 16, pink) +
    path('M8 19Q30 29 52 19Q54 22 55 26Q30 36 5 26Q6 22 8 19Z', C.white, { opacity: 0.65 }) +
    line('M22 41L25 48M38 41L35 48', bronze, 2.4) +
    rect(19, 47, 22, 10, 5, gold) +
    circle(25, 52, 2, C.white) +
    circle(35, 52, 2, C.white),

  // The notches are half circles of radius 6, from y 26 to 38. The inner line spans the same
  // height with radius 9, so its curve is flatter.
  voucher: () =>
    path('M6 18H58V26A6 6 0 0 0 58 38V46H6V38A6 6 0 0 0 6 26Z', mint) +
    path('M10 22H54V26A9 9 0 0 0 54 38V42H10V38A9 9 0 0 0 10 26Z', 'none', {
      stroke: C.white,
      'stroke-width': 1.8,
      opacity: 0.8,
    }) +
    path('M27 25L40 32L27 39Z', C.white),

  monthCard: () =>
    rect(9, 15, 46, 34, 6, gold) +
    rect(9, 21, 46, 7, 0, C.white, { opacity: 0.55 }) +
    sparkle(44, 39, 8, C.white) +
    rect(14, 36, 18, 4, 2, bronze, { opacity: 0.6 }) +
    rect(14, 42, 11, 3, 1.5, bronze, { opacity: 0.4 }) +
    path('M9 21V21Q9 15 15 15H49Q55 15 55 21Z', pink),

  // The gift takes x 0 to 54. The gem is drawn at full size and then shrunk by beside to 0.48,
  // about 31 units from (33, 32), which ends just inside the grid.
  firstCharge: () => emblem(27, 32, 'welfare', 54) + beside(emblem(32, 32, 'gem', 64)),

  megaphone: () =>
    path('M12 26L42 12V50L12 38Z', pink) +
    path('M42 12Q50 12 50 31Q50 50 42 50Q38 50 38 31Q38 12 42 12Z', lin([C.blush[100], C.blush[300]])) +
    rect(7, 25, 9, 14, 4, rose) +
    path('M17 40L26 43L29 55Q25 58 21 56Z', gold) +
    line('M55 22L60 18M56 31H62M55 40L60 44', C.gold[400], 3),

  /** A letter that the player writes. */
  feedback: () =>
    path('M8 12Q8 7 13 7H47Q52 7 52 12V38Q52 43 47 43H27L15 53V43H13Q8 43 8 38Z', sky) +
    line('M17 19H43M17 28H34', C.white, 4) +
    line('M57 27L41 46', C.gold[400], 7) +
    path('M37.6 43.4L43.4 48.4L34 54Z', C.plum[500]) +
    line('M57 27L54.5 30', rose, 7),

  // The liquid repeats the lower outline of the glass. Its surface starts about 1 unit inside the
  // walls and its sides meet them at y 50, so both paths must change together.
  flask: () =>
    path('M25 8H39V24L54 50Q57 57 50 58H14Q7 57 10 50L25 24Z', lin([C.white, C.sky[200]])) +
    path('M18 38H46L54 50Q57 57 50 58H14Q7 57 10 50Z', mint) +
    rect(22, 5, 20, 6, 3, bronze) +
    circle(27, 47, 3, C.white, { opacity: 0.8 }) +
    circle(37, 51, 2, C.white, { opacity: 0.8 }),
};
/**
 * Joins both tables, so a new emblem becomes an entrance without further work.
 */
export type Entrance = keyof typeof ENTRANCES | Emblem;

/**
 * The white disc is 2 wider than the gold one and sets the clock off from what lies beneath. The
 * hands point to about four. In hurry it reaches y 46 + 14 = 60, which the scale of 0.74 and the
 * shift of 19 turn into 63.4, still within 64.
 */
export function clock(x: number, y: number): string {
  return (
    circle(x, y, 14, C.white) +
    circle(x, y, 12, lin([C.gold[300], C.gold[500]])) +
    circle(x, y, 9, C.cream[50]) +
    line(`M${x} ${y - 5.5}V${y}L${x + 4} ${y + 2.5}`, C.plum[700], 2.4)
  );
}

/** Filling a square of that size. */
export function entrance(name: Entrance, size: number): string {
  // Emblems are tested first, so an entry of ENTRANCES with the same name as an emblem would never
  // be drawn. The test doesn't narrow the type, hence the casts. Both branches fill the square
  // from 0 to size: for 128, emblem also ends up at (0, 0) with scale 2.
  if ((emblemNames as string[]).includes(name)) return emblem(size / 2, size / 2, name as Emblem, size);
  return at(0, 0, ENTRANCES[name as keyof typeof ENTRANCES](), size / 64);
}
