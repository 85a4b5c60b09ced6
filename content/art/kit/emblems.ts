/*
 * Draws the kit's small pictures as strings of SVG markup, on a grid of 64 by 64. The EMBLEMS
 * table maps a name to a function without arguments; emblem looks it up, calls it and passes the
 * result to at, which places and scales it. Shapes are joined with +, and SVG paints in that
 * order, so later terms lie on top and swapping two can hide a part. At size 32 round (100, 100)
 * the scale is 0.5 and the top left corner lands on (84, 84).
 */
import { bronze, gold, mint, pale, pink, rose, sky } from './enamel.ts';
import { heart, sparkle } from './marks.ts';
import { at, C, circle, lin, line, mix, path, range, rect } from './svg.ts';

/**
 * One flat tone for the ticks of signin and task, so both change together.
 */
const leaf = C.mint[500];
/**
 * Serves the skirt alone. The constant of the same name in entrances.ts ends deeper, at 500 in
 * place of 300, so the two are not interchangeable.
 */
const lilac = lin([C.lilac[200], C.lilac[300]]);

/** A dress on its hanger. */
export const hungDress = ({
  hanger,
  cloth,
  seams,
  shade,
}: Record<'hanger' | 'cloth' | 'seams', string> & { shade: number }) =>
  line('M32 14V11A4 4 0 1 0 28 7.5', hanger, 3) +
  line('M32 13L18 21M32 13L46 21', hanger, 3.4) +
  path('M23 19Q26 24 32 24Q38 24 41 19L45 24Q41 29 41 34L52 57Q32 63 12 57L23 34Q23 29 19 24Z', cloth) +
  path('M23 34H41L42 37.6H21.4Z', gold) +
  line('M27 41L23 56M37 41L41 56M32 41V57', seams, 2, { opacity: shade });

/**
 * Entries are functions, so a picture is put together only when it is asked for. The keys are the
 * public names: Emblem and emblemNames are taken from them, and entrances.ts asks for 'welfare'
 * and 'gem' by name.
 */
const EMBLEMS = {
  // The shade is the opacity of the seams. The belt inside hungDress is fixed to gold, so a caller
  // can't recolour it.
  wardrobe: () => hungDress({ hanger: bronze, cloth: pink, seams: rose, shade: 0.45 }),
  story: () =>
    path('M32 16Q20 9 6 12V50Q20 47 32 54Q44 47 58 50V12Q44 9 32 16Z', lin([C.lilac[300], C.lilac[500]])) +
    path('M32 17Q21 10 10 13V45Q22 43 32 49Z', pale) +
    path('M32 17Q43 10 54 13V45Q42 43 32 49Z', lin([C.cream[50], C.cream[300]])) +
    line('M15 22Q21 21 26 24M15 30Q21 29 26 32', C.lilac[300], 2.6) +
    path('M40 11.5H48V31L44 27L40 31Z', pink),
  // The five scallops are 10.8 wide and fill the roof's lower edge from 5 to 59: the last starts
  // at 5 + 4 * 10.8 = 48.2. The arc radius 5.4 is half that width, which makes each a half circle,
  // so the two numbers must change together.
  city: () =>
    rect(9, 26, 46, 31, 4, pale) +
    rect(14, 36, 16, 13, 2, sky) +
    rect(36, 36, 12, 21, 2, lin([C.mint[300], C.mint[500]])) +
    circle(45, 47, 1.4, C.gold[200]) +
    rect(7, 55, 50, 4, 2, bronze) +
    path('M12 10H52L59 26H5Z', pink) +
    path('M20 10H28L25.5 26H15.6Z', C.white, { opacity: 0.85 }) +
    path('M36 10H44L48.4 26H38.5Z', C.white, { opacity: 0.85 }) +
    range(5, i =>
      path(
        `M${5 + i * 10.8} 26H${15.8 + i * 10.8}A5.4 5.4 0 0 1 ${5 + i * 10.8} 26Z`,
        i % 2 ? C.blush[100] : C.blush[500],
      ),
    ),
  home: () =>
    rect(40, 11, 7, 16, 1.5, bronze) +
    path('M12 28H52V54Q52 57 49 57H15Q12 57 12 54Z', pale) +
    path('M32 8L59 31Q60 35 55 34L32 15.5L9 34Q4 35 5 31Z', pink) +
    path('M25 57V43Q25 36 32 36Q39 36 39 43V57Z', mint) +
    circle(35.5, 47, 1.5, C.gold[200]) +
    heart(32, 28, 0.5, C.blush[500]) +
    rect(7, 55, 50, 4, 2, bronze),
  arena: () =>
    path('M14 14H6Q5 30 19 31M50 14H58Q59 30 45 31', 'none', {
      stroke: bronze,
      'stroke-width': 4,
      'stroke-linejoin': 'round',
    }) +
    path('M14 8H50Q51 34 36 39V47H28V39Q13 34 14 8Z', gold) +
    path('M20 12H25Q25 27 30 34Q20 29 20 12Z', C.white, { opacity: 0.7 }) +
    path('M22 47H42L45 56H19Z', pink) +
    heart(34, 21, 0.9, C.blush[500]),
  store: () =>
    line('M22 24V17A10 10 0 0 1 42 17V24', bronze, 3.6) +
    path('M11 21H53L57 57H7Z', pink) +
    path('M11 21H53L53.6 26H10.4Z', C.white, { opacity: 0.45 }) +
    heart(32, 41, 1.15, C.white),
  mail: () =>
    rect(6, 14, 52, 38, 6, pale) +
    path('M7 49L26 32H38L57 49Q56 52 52 52H12Q8 52 7 49Z', lin([C.blush[200], C.blush[300]])) +
    path('M7 17Q8 14 12 14H52Q56 14 57 17L36 35Q32 38 28 35Z', pink) +
    circle(32, 34, 7, gold) +
    heart(32, 34.4, 0.42, C.white),
  welfare: () =>
    rect(9, 27, 46, 30, 4, pale) +
    rect(6, 19, 52, 11, 3, pink) +
    rect(27, 19, 10, 38, 0, gold) +
    path('M32 19C24 3 9 8 14 15Q18 20 32 19C40 3 55 8 50 15Q46 20 32 19Z', gold) +
    circle(32, 18, 4, bronze),
  // The coloured head turns its upper corners within the same 7 units as the sheet's radius, so
  // that it follows the sheet's outline.
  signin: () =>
    rect(8, 12, 48, 45, 7, pale) +
    path('M8 25V19Q8 12 15 12H49Q56 12 56 19V25Z', pink) +
    line('M20 8V16M44 8V16', bronze, 4) +
    line('M21 41L29 49L44 32', leaf, 5),
  task: () =>
    rect(11, 10, 42, 49, 6, lin([C.gold[200], C.gold[300]])) +
    rect(16, 16, 32, 38, 3, C.white) +
    rect(22, 6, 20, 11, 4, pink) +
    line('M21 27L24 30L29 24M21 41L24 44L29 38', leaf, 3) +
    line('M34 28H43M34 42H43', C.plum[300], 3),
  // The second bubble covers part of the first. It starts at y 23, and the two dots end at 19 +
  // 2.4 = 21.4, so they stay in view.
  friend: () =>
    path('M8 14Q8 8 14 8H42Q48 8 48 14V32Q48 38 42 38H24L14 46V38Q8 38 8 32Z', pink) +
    path('M24 28Q24 23 29 23H52Q57 23 57 28V43Q57 48 53 48V56L44 48H29Q24 48 24 43Z', pale) +
    heart(40.5, 35.5, 0.75, C.blush[500]) +
    range(2, i => circle(18 + i * 9, 19, 2.4, C.white)),
  // The gold shape is the whole ticket; the pink one covers it up to x 44 and leaves the rest as
  // the stub, with the dashed tear line on the border. Both repeat the same left notch, or gold
  // would show through there.
  event: () =>
    path('M8 20H56V28A5 5 0 0 0 56 38V46H8V38A5 5 0 0 0 8 28Z', gold) +
    path('M8 20H44V46H8V38A5 5 0 0 0 8 28Z', pink) +
    sparkle(26, 33, 10, C.white) +
    line('M44 23V43', C.white, 2, { 'stroke-dasharray': '3 5' }),
  rank: () =>
    rect(7, 35, 17, 22, 2, sky) +
    rect(24, 24, 17, 33, 2, gold) +
    rect(41, 41, 16, 16, 2, pink) +
    path('M22 8L28 13L32.5 5L37 13L43 8L41 19H24Z', bronze),
  album: () =>
    rect(6, 10, 52, 44, 6, gold) +
    rect(11, 15, 42, 34, 3, sky) +
    circle(43, 23, 4, C.white) +
    path('M11 44L24 28L34 40L40 34L53 46Q53 49 50 49H14Q11 49 11 46Z', mint),
  wish: () =>
    line('M12 55L38 27', bronze, 5) +
    sparkle(42, 22, 19, pink) +
    sparkle(42, 22, 9, C.white) +
    sparkle(16, 18, 8, gold) +
    sparkle(51, 47, 7, gold),
  // The face sits 1.5 higher than the rim and is 1 smaller, so the rim shows below, from 56.5 to
  // 59, and not at the top: that gives the coin its thickness. The four dots take their column
  // from i % 2 and their row from i > 1, so i = 2 lands on (26, 36.5); together they are centred
  // on the face, not on the rim.
  coin: () =>
    circle(32, 32, 27, C.gold[500]) +
    circle(32, 30.5, 26, gold) +
    circle(32, 30.5, 20, lin([C.gold[400], C.gold[300]])) +
    range(4, i => circle(i % 2 ? 38 : 26, i > 1 ? 36.5 : 24.5, 3.6, C.gold[700], { opacity: 0.75 })) +
    path('M13 22Q18 10 31 8Q20 14 17 25Z', C.white, { opacity: 0.75 }),
  // The first path is the whole stone and the next five are facets laid over it. The lower right
  // facet has no path of its own: the gradient of the first shows there.
  gem: () =>
    path('M18 9H46L58 25L32 57L6 25Z', lin([C.blush[300], C.blush[600]])) +
    path('M18 9L22 25H6Z', C.blush[200]) +
    path('M46 9L42 25H58Z', C.blush[400]) +
    path('M18 9H46L42 25H22Z', C.blush[100]) +
    path('M22 25H42L32 57Z', C.blush[400]) +
    path('M22 25L32 57L6 25Z', C.blush[300]) +
    path('M21 11H31L27 22H23.5Z', C.white, { opacity: 0.8 }),
  // The same seven outlines as gem in other colours, so a change of shape belongs in both. The
  // middle facet takes a tone halfway between its neighbours in the scale.
  diamond: () =>
    path('M18 9H46L58 25L32 57L6 25Z', lin([C.lilac[300], C.lilac[700]])) +
    path('M18 9L22 25H6Z', C.lilac[200]) +
    path('M46 9L42 25H58Z', C.lilac[500]) +
    path('M18 9H46L42 25H22Z', C.lilac[100]) +
    path('M22 25H42L32 57Z', mix(C.lilac[300], C.lilac[500], 0.5)) +
    path('M22 25L32 57L6 25Z', C.lilac[300]) +
    path('M21 11H31L27 22H23.5Z', C.white, { opacity: 0.8 }),
  heartCoin: () =>
    circle(32, 32, 27, C.blush[700]) +
    circle(32, 30.5, 26, lin([C.blush[300], C.blush[600]])) +
    circle(32, 30.5, 20.5, lin([C.blush[500], C.blush[400]])) +
    heart(32, 31.5, 1.45, lin(['#FFF3D0', C.gold[300]])) +
    path('M13 22Q18 10 31 8Q20 14 17 25Z', C.white, { opacity: 0.75 }),
  energy: () => circle(32, 32, 27, lin([C.mint[200], C.mint[500]])) + path('M36 10L17 36H29L26 54L47 27H34Z', C.white),
  exp: () => sparkle(32, 32, 29, lin([C.lilac[300], C.lilac[500]])) + sparkle(32, 32, 13, C.white),
  hair: () =>
    path(
      'M32 7Q55 8 54 34Q54 50 58 56Q46 58 43 47Q46 34 42 27Q30 27 23 20Q21 28 20 36Q20 50 14 56Q6 52 10 40Q8 9 32 7Z',
      lin([C.plum[400], C.plum[700]]),
    ) + line('M16 32Q15 18 29 12M49 30Q50 44 51 50', C.white, 2.4, { opacity: 0.45 }),
  shirt: () =>
    path('M22 10Q32 18 42 10L56 18L51 32L45 30V55H19V30L13 32L8 18Z', lin([C.sky[200], C.sky[300]])) +
    path('M22 10Q32 18 42 10L40 20L32 17L24 20Z', C.white) +
    line('M32 19V54', C.sky[500], 2, { opacity: 0.6 }) +
    range(3, i => circle(32, 28 + i * 9, 1.8, C.white)),
  skirt: () =>
    path('M20 12H44L56 52Q32 60 8 52Z', lilac) +
    rect(19, 9, 26, 7, 2, lin([C.lilac[300], C.lilac[500]])) +
    line('M27 18L20 53M37 18L44 53M32 18V55', C.lilac[500], 2, { opacity: 0.4 }),
  coat: () =>
    path('M22 8H42L54 18L52 44L46 44L47 57H17L18 44L12 44L10 18Z', lin([C.gold[200], C.gold[300]])) +
    path('M22 8L32 30L42 8L47 12L34 36V57H30V36L17 12Z', C.gold[100]) +
    line('M32 34V57', C.gold[500], 2) +
    range(2, i => circle(37, 40 + i * 8, 2, C.gold[700])),
  shoe: () =>
    path('M8 22Q16 30 25 33Q38 38 52 43Q58 46 57 51H36Q26 48 18 38L16 52H12Z', pink) +
    path('M10 26Q18 34 27 37L18 38L12.6 33Z', C.blush[600], { opacity: 0.5 }),
  bag: () =>
    line('M20 29V22A12 12 0 0 1 44 22V29', bronze, 3.4) +
    path('M11 27H53L56 50Q56 55 51 55H13Q8 55 8 50Z', mint) +
    path('M11 27H53L53 34Q43 43 32 43Q21 43 11 34Z', lin([C.mint[300], C.mint[500]])) +
    rect(27, 38, 10, 8, 3, gold),
  // The list holds one height for each pearl, and the ! only quiets the type checker: a count
  // above five would put undefined into a coordinate. The pearls mirror round x 32, the first at
  // 15 and the last at 49.
  jewel: () =>
    line('M10 10Q12 40 32 42Q52 40 54 10', gold, 3.4) +
    range(5, i => circle(15 + i * 8.5, [27, 36, 40, 36, 27][i]!, 3.2, C.white)) +
    path('M32 40L40 48L32 60L24 48Z', pink) +
    path('M32 40L36 48H28Z', C.white, { opacity: 0.6 }),
  // One tooth, drawn at the top, is turned about the centre in eight steps of 45 degrees. It runs
  // from y 4 to 20 and the disc begins at 11, so 7 units stand out and the rest is hidden as its
  // root.
  gear: () =>
    range(8, i => `<g transform="rotate(${i * 45} 32 32)">${rect(26, 4, 12, 16, 4, pink)}</g>`) +
    circle(32, 32, 21, pink) +
    circle(32, 32, 13.5, pale) +
    circle(32, 32, 7.5, gold) +
    path('M15 29Q18 17 29 14Q21 21 18.5 31Z', C.white, { opacity: 0.6 }),
  /** A head in a round frame. */
  portrait: () =>
    circle(32, 32, 27, gold) +
    circle(32, 32, 21.5, sky) +
    path('M15.5 45.8Q19 37 32 37Q45 37 48.5 45.8A21.5 21.5 0 0 1 15.5 45.8Z', pink) +
    circle(32, 27.5, 9.5, lin([C.white, C.blush[200]])) +
    range(3, i => circle([48, 54, 46.5][i]!, [47, 42, 54][i]!, 5, C.blush[i === 0 ? 500 : 300])) +
    circle(48, 47, 2, C.gold[200]),
  phone: () =>
    rect(15, 4, 34, 56, 8, lin([C.lilac[300], C.lilac[500]])) +
    rect(19, 11, 26, 40, 3, sky) +
    rect(28, 6.5, 8, 2, 1, C.white, { opacity: 0.7 }) +
    circle(32, 55.5, 2.2, C.gold[200]) +
    line('M32 18V44M26.5 23.5L32 18L37.5 23.5M26.5 38.5L32 44L37.5 38.5', C.white, 3.6),
  /** A gift card, with a code to rub free. */
  giftCard: () =>
    rect(5, 17, 54, 38, 6, pink) +
    rect(17, 17, 8, 38, 0, gold) +
    path('M21 17C14 5 3 9 7 14Q10 18 21 17C28 5 39 9 35 14Q32 18 21 17Z', gold) +
    circle(21, 16.5, 3.4, bronze) +
    rect(30, 37, 24, 11, 3, C.white, { opacity: 0.9 }) +
    range(4, i => circle(34.5 + i * 5, 42.5, 1.7, rose)) +
    sparkle(46, 27, 6, C.white),
  /** A card with the player's name. */
  nameCard: () =>
    rect(5, 13, 54, 38, 6, pale) +
    path('M5 23V19Q5 13 11 13H53Q59 13 59 19V23Z', pink) +
    circle(19, 33, 5, C.blush[400]) +
    path('M10 46Q11 39 19 39Q27 39 28 46Z', C.blush[400]) +
    line('M35 32H52', C.plum[300], 3.4) +
    line('M35 40H46', C.gold[400], 3.4),
  // The two caps come after glass and sand and overlap them by 2 units, which hides their flat
  // ends.
  hourglass: () =>
    path('M17 10H47Q47 24 36 32Q47 40 47 54H17Q17 40 28 32Q17 24 17 10Z', lin([C.white, C.sky[200]])) +
    path('M21 19H43Q40 26 32 31.5Q24 26 21 19Z', gold) +
    path('M32 38Q42 44 43 54H21Q22 44 32 38Z', gold) +
    line('M32 31V40', C.gold[400], 2) +
    rect(12, 5, 40, 7, 3.5, pink) +
    rect(12, 52, 40, 7, 3.5, pink) +
    line('M22 15Q22 22 27 27', C.white, 2.4, { opacity: 0.8 }),
  brush: () => line('M46 12L28 34', bronze, 5) + path('M14 52Q12 38 22 33Q30 30 34 38Q35 49 14 52Z', pink),
};
export type Emblem = keyof typeof EMBLEMS;
/**
 * Object.keys is typed as plain strings, hence the cast. The names come in the order of the table.
 */
export const emblemNames = Object.keys(EMBLEMS) as Emblem[];

/** Centred on (x, y). */
export const emblem = (x: number, y: number, name: Emblem, size = 64) =>
  at(x - size / 2, y - size / 2, EMBLEMS[name](), size / 64);
