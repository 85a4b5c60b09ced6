import { opacity, radius as R } from '#engine/skin/tokens';
import { BRASS, C, circle, lin, line, mix, path, rect, ring, shadow } from './svg.ts';

/** White card for rows and groups on a page. */
export const card = (x: number, y: number, w: number, h: number, { r = R.m as number, raised = false } = {}) =>
  shadow(x, y, w, h, r, raised ? 'raised' : 'rest') + rect(x, y, w, h, r, lin([C.white, C.cream[50]]));

/** Sunk bed that holds slots inside a card. */
export const well = (x: number, y: number, w: number, h: number, r: number = R.m) =>
  rect(x, y, w, h, r, C.cream[200]) + ring(x + 1, y + 1, w - 2, h - 2, r - 1, C.cream[300]);

/** Translucent plate over a scene. */
export const glass = (
  x: number,
  y: number,
  w: number,
  h: number,
  { r = R.l as number, alpha = opacity.glass as number } = {},
) =>
  shadow(x, y, w, h, r) +
  rect(x, y, w, h, r, C.cream[50], { opacity: alpha }) +
  ring(x + 1, y + 1, w - 2, h - 2, r - 1, C.white, 2, { opacity: 0.9 });

/** Popup in the shape of a swing tag: the top corners are cut. Its ribbon is a picture of its own. */
export function tag(x: number, y: number, w: number, h: number): string {
  const outline = (inset: number) => {
    const cut = 52 + inset * 0.414;
    const soft = 12;
    const slant = soft * Math.SQRT1_2;
    const r = R.l - inset;
    const [left, top, right, bottom] = [x + inset, y + inset, x + w - inset, y + h - inset];
    const [a, b, side] = [x + cut, x + w - cut, y + cut];
    return [
      `M${a + soft} ${top}H${b - soft}Q${b} ${top} ${b + slant} ${top + slant}`,
      `L${right - slant} ${side - slant}Q${right} ${side} ${right} ${side + soft}`,
      `V${bottom - r}Q${right} ${bottom} ${right - r} ${bottom}H${left + r}Q${left} ${bottom} ${left} ${bottom - r}`,
      `V${side + soft}Q${left} ${side} ${left + slant} ${side - slant}L${a - slant} ${top + slant}Q${a} ${top} ${a + soft} ${top}Z`,
    ].join('');
  };
  return (
    shadow(x + 8, y + 30, w - 16, h - 30, R.l, 'float') +
    path(outline(0), lin([C.white, [C.cream[50], 0.5], C.blush[50]])) +
    path(outline(9), 'none', { stroke: C.gold[300], 'stroke-width': 1.5 })
  );
}

/** Ribbon and eyelet of a swing tag, centred on its top edge. */
export const tagRibbon = (x: number, y: number) =>
  line(
    `M${x - 2} ${y + 30}C${x - 40} ${y - 6} ${x - 34} ${y - 58} ${x - 2} ${y - 58}C${x + 34} ${y - 58} ${x + 38} ${y - 6} ${x + 2} ${y + 30}`,
    C.blush[500],
    5,
  ) +
  line(`M${x - 4} ${y + 26}C${x - 38} ${y - 8} ${x - 32} ${y - 56} ${x - 2} ${y - 56}`, C.blush[300], 1.6) +
  circle(x, y + 32, 13, BRASS) +
  circle(x, y + 32, 7.5, mix(C.scrim, C.plum[500], 0.3)) +
  path(`M${x - 5} ${y + 26}Q${x} ${y + 22} ${x + 5} ${y + 26}L${x + 2} ${y + 34}H${x - 2}Z`, C.blush[500]);

/** Text box of the story player. */
export const dialogueBox = (x: number, y: number, w: number, h: number) =>
  glass(x, y, w, h, { r: 36, alpha: 0.94 }) + ring(x + 10, y + 10, w - 20, h - 20, 27, C.gold[300]);

/** Dark pill of a short message. */
export const toast = (x: number, y: number, w: number, h = 72) =>
  shadow(x, y, w, h, h / 2, 'raised') +
  rect(x, y, w, h, h / 2, C.plum[900], { opacity: 0.9 }) +
  ring(x + 4, y + 4, w - 8, h - 8, h / 2 - 4, C.gold[400], 1.2, { opacity: 0.6 });
