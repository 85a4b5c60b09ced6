import { C, lin, mix, path, range, rect, ring, shadow } from '../../kit/svg.ts';

/** What is told: dark glass under a gold hairline. */
export const toldBox = (w: number, h: number) =>
  shadow(0, 0, w, h, 36) +
  rect(0, 0, w, h, 36, C.plum[900], { opacity: 0.82 }) +
  ring(10, 10, w - 20, h - 20, 27, C.gold[400], 1.5, { opacity: 0.75 });

/** What is shouted: cloth that was cut in anger, its teeth all around. */
export function shoutedBox(w: number, h: number): string {
  const tooth = 14;
  const side = (count: number, dx: number, dy: number, out: string) => range(count, () => `l${out}l${dx} ${dy}`);
  const [columns, rows] = [Math.floor(w / tooth / 2), Math.floor(h / tooth / 2)];
  const [x, y] = [w / columns / 2, h / rows / 2];
  const shape = `M0 0${side(columns, x, 9, `${x} -9`)}${side(rows, -9, y, `9 ${y}`)}${side(columns, -x, -9, `${-x} 9`)}${side(rows, 9, -y, `-9 ${-y}`)}Z`;
  return (
    path(shape, C.scrim, { opacity: 0.24, transform: 'translate(0 7)' }) +
    path(shape, lin([C.blush[400], C.blush[500]])) +
    rect(9, 9, w - 18, h - 18, 26, C.cream[50]) +
    rect(17, 17, w - 34, h - 34, 19, 'none', { stroke: C.blush[300], 'stroke-width': 2.5, 'stroke-dasharray': '11 7' })
  );
}

/** The edge of the screen while she thinks; its hem is below. It is stretched, so nothing in it may be upright. */
export const thoughtBar = (w: number, h: number) =>
  rect(0, 0, w, h - 6, 0, lin([C.plum[900], mix(C.plum[900], C.lilac[700], 0.35)])) +
  rect(0, h - 16, w, 2, 0, C.gold[400], { opacity: 0.8 }) +
  rect(0, h - 6, w, 3, 0, C.gold[400]);

/** The passepartout behind a full picture, whose edge is `edge` wide. */
export const pictureFrame = (w: number, h: number, edge: number) =>
  shadow(0, 0, w, h, 22, 'float') +
  rect(0, 0, w, h, 22, lin([C.cream[50], C.cream[200]])) +
  ring(11, 11, w - 22, h - 22, 14, C.gold[300], 2.5) +
  rect(edge - 8, edge - 8, w - 2 * edge + 16, h - 2 * edge + 16, 0, 'none', { stroke: C.gold[400], 'stroke-width': 2 });
