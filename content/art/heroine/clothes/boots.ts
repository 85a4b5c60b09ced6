/** Boots, socks and tights. */
import { type Colour, shades } from '../colour.ts';
import { bow, frill } from '../cut/trim.ts';
import { trousers } from '../cut/trousers.ts';
import { edgeLine, innerEdge, JOINT, SIDES, type Side } from '../form.ts';
import { band, type Line, lock, mix, type Point, points, reversed, shifted, smooth } from '../line.ts';
import { type ClothOptions, cloth, fill, type Paint, see, soft, stroke } from '../paint.ts';
import type { Look } from '../wearing.ts';
import { feet, pairOf } from './shoes.ts';

// ---- boots ----

/** A shaft from the height y down to the sole, or only to the toes of a sock. */
const shaft = (s: Side, y: number, ease = 5): string => {
  // Both edges are followed from the upper rim down to 1120, the inner one with one unit less
  // ease. Below that the foot takes over, measured from the ankle joint.
  const outer = edgeLine(s, y, 1120, ease, 40);
  const inner = edgeLine(innerEdge(s), y, 1120, ease - 1, 40);
  const [o, i] = [outer[0]!, inner[0]!];
  // The foot's points are written for the right foot, from its inner side round under the sole to
  // the outer side. The factor -1 mirrors them for the left.
  const k = s === 'R' ? 1 : -1;
  const [ax, ay] = s === 'R' ? JOINT.ankleR : JOINT.ankleL;
  const foot = points('15,36 17,58 12,76 -4,80 -20,76 -23,58 -17,34').map(([x, dy]): Point => [ax + k * x, ay + dy]);
  // One closed outline: across the rim, which sags by 7 in the middle, down the inner edge, round
  // the foot and back up the outer edge. The two rim corners are entered by hand with a third
  // value of 1, so the first point of each edge is left out further on; otherwise it would appear
  // twice.
  return smooth([
    [o[0], o[1], 1],
    [mix(o[0], i[0], 0.5), y + 7],
    [i[0], i[1], 1],
    ...inner.slice(1),
    ...foot,
    ...reversed(outer).slice(0, -1),
  ]);
};
export interface BootOptions extends Pick<ClothOptions, 'pattern'> {
  /** Height of the upper edge. */
  top?: number;
  soleColour?: Colour;
  cuff?: Colour;
  laces?: string;
}
/**
 * Gives two separate drawings: the layer shows the boots on her legs from the front, the icon
 * shows a pair from the side. A new option has to be handled in both, as laces and cuff are.
 */
export function boots(c: Colour, { top = 920, soleColour, cuff, laces, pattern }: BootOptions = {}): Look {
  const { dark } = shades(c);
  const details = (s: Side) => {
    const x = s === 'R' ? 306 : 380;
    return (
      soft(band(`${x + 2},${top + 20} ${x},${mix(top, 1100, 0.5)} ${x + 6},1100`, [6, 9, 5]), '#fff', 0.4, 2) +
      [1090, 1102].map(y => fill(lock(shifted('-6,0 8,6 24,0', x, y), 5), dark, see(0.5))).join('')
    );
  };
  // Rows are 20 apart and thin out with the height of the boot. For top = 920 there are 9, the
  // last starting at 1098; from just below 1094 on there are none. It is called when laces is set,
  // which is what the exclamation mark after laces relies on.
  const lacing = (s: Side) => {
    const x = s === 'R' ? 314 : 388;
    const rows = Math.floor((1130 - top - 16) / 20);
    return Array.from({ length: rows }, (_, i) =>
      stroke(`M${x - 7} ${top + 18 + i * 20}l16 7M${x + 9} ${top + 18 + i * 20}l-16 7`, laces!, 2),
    ).join('');
  };
  // The edge is asked for along a single unit, just to learn where it lies at the rim. An ease of
  // 8 and 7 against the shaft's 5 and 4 makes the cuff stand out by 3 on either side.
  const cuffBand = (s: Side) => {
    const [o, i] = [edgeLine(s, top, top + 1, 8)[0]!, edgeLine(innerEdge(s), top, top + 1, 7)[0]!];
    return cloth(band([o, [mix(o[0], i[0], 0.5), top + 6], i], 20, { round: true }), cuff!);
  };
  const side = () => {
    // Turns the height on the leg into one for the icon. The default top of 920 gives about 126.5,
    // and a top of 900 would give 134.9 and is held at 130, so tall boots still fit.
    const height = Math.min(130, 40 + (1126 - top) * 0.42);
    const y = 66 - height;
    return (
      cloth(`M4 66C8 54 30 52 44 44C52 36 52 ${y + 16} 50 ${y}H98C100 ${y + 30} 96 40 104 66Z`, c, { pattern }) +
      soft(band(`60,${y + 10} 62,30 56,50`, [8, 10, 4]), '#fff', 0.4, 2) +
      (laces
        ? Array.from({ length: Math.floor(height / 16) }, (_, i) =>
            stroke(`M50 ${y + 12 + i * 14}l14 5`, laces, 3),
          ).join('')
        : '') +
      (cuff ? cloth(band(`48,${y} 74,${y + 4} 100,${y}`, 20, { round: true }), cuff) : '') +
      cloth('M3 64H106Q110 78 102 78H10Q0 78 3 64Z', soleColour ?? dark)
    );
  };
  return {
    layers: {
      // Laces and cuff lie over the shaft of their own leg. The soles follow after both legs and
      // cover the lower edge of the feet.
      boots: () =>
        SIDES.map(
          s =>
            cloth(shaft(s, top), c, { pattern, inside: details(s) }) +
            (laces ? lacing(s) : '') +
            (cuff ? cuffBand(s) : ''),
        ).join('') + feet(() => cloth(smooth('-24,70 -4,77 17,70 18,80 -4,84 -25,80'), soleColour ?? dark)),
    },
    icon: () => pairOf(side(), 22, -10),
  };
}

// ---- socks ----

const sock = (s: Side, top: number) => shaft(s, top, 2.5);
/**
 * The same shaft as for boots, with half the ease. The stripes are bars from 270 to 450, wide
 * enough for either leg, and are handed over as inside of the sock. laceTop stands further down,
 * which works because it is first reached when the layer is drawn.
 */
export const socks = (
  c: Colour,
  { top = 950, pattern, stripes = '', lace }: { top?: number; pattern?: Paint; stripes?: string; lace?: Colour } = {},
): Look => ({
  layers: {
    socks: () =>
      SIDES.map(
        s =>
          cloth(sock(s, top), c, {
            pattern,
            inside: stripes
              ? fill(`M270 ${top + 8}H450V${top + 14}H270ZM270 ${top + 20}H450V${top + 24}H270Z`, stripes)
              : '',
          }) + (lace ? laceTop(s, top, lace) : ''),
      ).join(''),
  },
});
const laceTop = (s: Side, top: number, c: Colour) => {
  const [o, i] = [edgeLine(s, top, top + 1, 3)[0]!, edgeLine(innerEdge(s), top, top + 1, 2)[0]!];
  // On the right leg the outer edge is on the left of the picture, on the left leg the inner one.
  // Swapping the ends makes the line run from left to right for both.
  const line: Line = s === 'R' ? [o, [mix(o[0], i[0], 0.5), top + 5], i] : [i, [mix(o[0], i[0], 0.5), top + 5], o];
  return frill(c, shifted(line, 0, -5), 13, 5);
};
export const ankleSocks = (c: Colour): Look => ({
  layers: {
    socks: () =>
      feet(
        () =>
          frill(c, '-13,-6 -4,-3 4,-3 13,-6', 10, 4) +
          cloth(smooth('-12,2 12,2 14,44 9,70 -5,76 -19,70 -19,50 -13,24'), c),
      ),
  },
  icon: () =>
    pairOf(
      cloth('M14 20H50V44Q62 60 88 62Q104 66 98 80Q94 86 84 86H42Q14 84 14 56Z', c, {
        inside: fill('M78 58Q110 60 104 90H78Q90 76 78 58Z', shades(c).dark, see(0.4)),
      }) + frill(c, '11,14 32,18 53,14', 13, 6),
      24,
      -14,
    ),
});
export const tights = (c: Colour, pattern?: Paint, opacity = 1): Look => ({
  layers: {
    // The opacity sits on a group round legs and feet together. Set on the single shapes, it would
    // show a darker patch where the feet overlap the legs.
    socks: () =>
      `<g opacity="${opacity}">${
        trousers(c, { top: 540, hem: 1126, ease: [0.6, 0.6, 0.6], seam: false, creased: false, pattern }) +
        feet(() =>
          cloth(smooth('-9,-6 9,-6 9,20 12,46 8,68 -5,75 -16,69 -17,50 -10,22'), c, { light: 0.5, line: 0, pattern }),
        )
      }</g>`,
  },
});
/**
 * Shoes ask for this bow twice, and the flag chooses the coordinates: the side view of the icon,
 * or the smaller front view placed relative to the foot.
 */
export const toeBow = (c: Colour) => (isIcon: boolean) =>
  isIcon ? bow(38, 50, 0.5, c, false) : bow(-4, 58, 0.32, c, false);
