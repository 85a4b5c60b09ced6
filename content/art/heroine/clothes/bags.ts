/** Bags hang from her left hand, on a bone of their own: drawn with the handle's top at 231,420. */
import { CLOTH, type Colour, GOLD, shades } from '../colour.ts';
import { bow, frill, stitch } from '../cut/trim.ts';
import { JOINT } from '../form.ts';
import { band, smooth } from '../line.ts';
import { cloth, dot, fill, group, type Paint, stroke } from '../paint.ts';
import { flower, PATTERN } from '../pattern.ts';
import type { Layers } from '../slots.ts';

/**
 * Transforms apply from the innermost outwards: the drawing is first moved so that 231,420 lies on
 * the origin, then tilted by 4 degrees, then carried to a point 38 below the left wrist. Because
 * the handle's top is on the origin when the tilt happens, it stays in the hand; tilting before
 * the shift would swing the bag round the corner of the picture.
 */
const inHand = (draw: () => string): Layers => ({
  bag: () =>
    group(`translate(${JOINT.wristL[0]} ${JOINT.wristL[1] + 38})`, group('rotate(-4) translate(-231 -420)', draw())),
});

export const handbag = (c: Colour, print?: Paint) =>
  inHand(
    () =>
      stroke('M214 506C206 430 222 414 234 420C246 428 250 450 248 506', shades(c).dark, 5) +
      cloth(smooth('186,506! 276,506! 284,560 278,578! 184,578! 178,560'), c, {
        pattern: print,
        inside: fill('M170 500H290V530Q231 552 170 530Z', shades(c).shade),
      }) +
      cloth('M222 528h18v16q-9 7 -18 0Z', GOLD),
  );
/**
 * The handle is drawn first and ends at 508, two units below the tote's upper edge at 506, so the
 * cloth hides its ends. The picture must use the same coordinates as the bag, near 231,560 for the
 * middle.
 */
export const tote = (c: Colour, picture: string = flower(231, 560, 13, '#f29aac', '#ffd873'), handle = '#d9848f') =>
  inHand(
    () =>
      stroke('M210 508C204 430 220 414 232 420C246 428 254 450 252 508', handle, 6) +
      cloth(smooth('180,506! 282,506! 276,612! 186,612!'), c, { inside: picture }),
  );
const loaves = () =>
  [200, 222, 244, 262]
    .map((x, i) => {
      // Neighbours lean opposite ways. The first loaf, at 200 with a lean of -5, passes through
      // 200,520, then 195,496, then 190,470.
      const lean = i % 2 ? 6 : -5;
      const crust = [0, 1].map(k => stroke(`M${x - 6} ${500 - k * 14}l14 -6`, '#c98a54', 2.4)).join('');
      const loaf = band(`${x},520 ${x + lean},496 ${x + 2 * lean},470`, [15, 17, 12], { round: true });
      return cloth(loaf, '#f2c48c', { inside: crust });
    })
    .join('');
/** Letters that wait for an answer, and what grew on the way to the beach. */
export const letters = () =>
  cloth('M192 486L238 472L250 514L202 520Z', '#fffaf2', {
    inside: stroke('M192 486L226 500L238 472', '#e3c8b4', 1.6),
  }) +
  dot(226, 499, 4, '#e0626f') +
  flower(256, 490, 12, '#ffb3a0', '#fff3cf') +
  flower(272, 502, 9, '#fff6ef', '#ffd873') +
  flower(186, 504, 9, '#ffd27a', '#fff3cf');
/**
 * Order matters here: handle, content, wicker, frill. The loaves reach down to 520 while the rim
 * lies at 512, so their lower ends vanish behind the wicker, and the frill then covers the rim.
 * Other content, such as letters, should also reach below the rim. It is passed as a function and
 * runs when the layer is drawn.
 */
export const basket = (c: Colour = '#e2bd8c', content = loaves) =>
  inHand(
    () =>
      stroke('M184 516C180 440 214 414 231 420C250 414 284 440 278 516', shades(c).dark, 7) +
      content() +
      cloth(smooth('176,512! 286,512! 276,582! 186,582!'), c, { pattern: PATTERN.gingham('#b98a54', 0.8) }) +
      frill(CLOTH.white, '174,508 231,516 288,508', 14, 10),
  );
export const lunchBox = (c: Colour) =>
  inHand(
    () =>
      stroke('M206 520C200 440 222 414 232 420C246 414 262 440 256 520', shades(c).dark, 5) +
      cloth('M184 518h94q8 0 8 8v46q0 8 -8 8h-94q-8 0 -8 -8v-46q0 -8 8 -8Z', c) +
      stitch('M180 540H282', '#fff') +
      bow(231, 540, 0.7, CLOTH.white, false),
  );
export const starPurse = (c: Colour) =>
  inHand(
    () =>
      stroke('M231 522V424', GOLD.base, 3) +
      cloth('M231 510L246 542L282 546L255 570L263 606L231 588L199 606L207 570L180 546L216 542Z', c, {
        pattern: PATTERN.sparkle('#fff', 0.8),
      }) +
      dot(231, 512, 5, GOLD.base),
  );
/**
 * The ribs fan out from one point at 231,588. For d = -34 the curve bends towards 197 and ends at
 * 180, for d = 34 it ends at 282, and d = 0 gives the straight middle rib.
 */
export const shellPurse = (c: Colour) =>
  inHand(
    () =>
      stroke('M196 530C200 440 222 414 232 420C246 414 264 440 266 530', '#fffaf2', 3.4) +
      cloth(smooth('222,586! 186,566 176,532 192,508 231,498 270,508 286,532 276,566 240,586!'), c, {
        inside: [-34, -18, 0, 18, 34]
          .map(d => stroke(`M231 588Q${231 + d} 550 ${231 + d * 1.5} 500`, shades(c).dark, 2.4, 0.6))
          .join(''),
      }),
  );
