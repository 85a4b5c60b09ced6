/*
 * Draws windows as strings of SVG markup, in which whatever is joined later lies on top. `pane`
 * makes a whole upper window, while `glassFill` and `shine` supply its glass and reflections and
 * serve the shop fronts as well. The `Light` passed in tones the colours through `t`, and its
 * `lit` flag turns the reflections off and lets single windows stay dark.
 */
import { C, circle, clip, lin, line, mix, path, range, rect } from '../kit/svg.ts';
import type { Light } from './light.ts';

const white = C.white;

export const glassFill = (L: Light) => lin(L.glass, 'd');
/**
 * Two slanted bands lean from bottom left to top right, the second much narrower. When `L.lit` is
 * set the result is an empty string, so callers can join it without a test.
 */
export const shine = (x: number, y: number, w: number, h: number, L: Light) =>
  L.lit
    ? ''
    : path(
        `M${x + w * 0.1} ${y + h}L${x + w * 0.5} ${y}H${x + w * 0.72}L${x + w * 0.32} ${y + h}ZM${x + w * 0.42} ${y + h}L${x + w * 0.82} ${y}H${x + w * 0.88}L${x + w * 0.48} ${y + h}Z`,
        white,
        { opacity: 0.28 },
      );
export interface Pane {
  /**
   * A `round` window ignores `shut` and `box` and has no curtains or sill. Its `w` is the
   * diameter, and `h` merely places the centre at y - h / 2.
   */
  kind?: 'arch' | 'rect' | 'round';
  w?: number;
  h?: number;
  trim?: string;
  /** Colour of the shutters, of the flower box. */
  shut?: string;
  box?: string;
  /** Nobody is at home tonight. */
  dark?: boolean;
}
/** Upper window, centre x, sill at y. */
export function pane(
  x: number,
  y: number,
  L: Light,
  { kind = 'arch', w = 46, h = 82, trim = white, shut, box, dark }: Pane = {},
): string {
  const a = x - w / 2;
  const t = L.t;
  // The arch is a half circle of radius w / 2 on straight sides: with 46 by 82 it springs at y -
  // 59 and peaks at y - 82.
  const d =
    kind === 'arch'
      ? `M${a} ${y}V${y - h + w / 2}A${w / 2} ${w / 2} 0 0 1 ${a + w} ${y - h + w / 2}V${y}Z`
      : `M${a} ${y}V${y - h}H${a + w}V${y}Z`;
  // `dark` counts only while `L.lit` is set.
  const lightOff = L.lit && dark;
  const g = lightOff ? lin([t('#8FA7C9'), t('#B9C4DD')]) : glassFill(L);
  if (kind === 'round')
    return (
      circle(x, y - h / 2, w / 2 + 7, t(trim)) +
      circle(x, y - h / 2, w / 2, g) +
      line(`M${x - w / 2} ${y - h / 2}H${x + w / 2}M${x} ${y - h / 2 - w / 2}V${y - h / 2 + w / 2}`, t(trim), 4)
    );
  // The shutters come first, so that the frame overlaps their inner edges. The frame is an 11 wide
  // stroke on the outline, and the glass then covers its inner half, leaving 5.5 in view.
  return (
    (shut
      ? [-1, 1]
          .map(
            k =>
              rect(
                x + k * (w / 2 + 12) - 9,
                y - h + (kind === 'arch' ? 14 : 0),
                18,
                h - (kind === 'arch' ? 14 : 0),
                3,
                lin([t(shut), t(mix(shut, C.plum[700], 0.16))]),
              ) +
              range(6, i => rect(x + k * (w / 2 + 12) - 6, y - h + 22 + i * 10, 12, 2, 1, t(white), { opacity: 0.4 })),
          )
          .join('')
      : '') +
    path(d, t(trim), { stroke: t(trim), 'stroke-width': 11, 'stroke-linejoin': 'round' }) +
    path(d, g) +
    clip(
      `<path d="${d}"/>`,
      path(
        `M${a} ${y - h}H${a + w * 0.34}Q${a + w * 0.3} ${y - h * 0.4} ${a} ${y - h * 0.24}ZM${a + w} ${y - h}H${a + w * 0.66}Q${a + w * 0.7} ${y - h * 0.4} ${a + w} ${y - h * 0.24}Z`,
        white,
        { opacity: L.lit ? 0.35 : 0.75 },
      ) + shine(a, y - h, w, h, L),
    ) +
    line(`M${x} ${y - h + 2}V${y}M${a} ${y - h * 0.42}H${a + w}`, t(trim), 3.4) +
    rect(a - 10, y, w + 20, 7, 3, t(trim)) +
    rect(a - 8, y + 7, w + 16, 4, 2, t(C.plum[700]), { opacity: 0.14 }) +
    (box
      ? rect(a - 6, y - 10, w + 12, 15, 4, t(box)) +
        range(8, i => circle(a - 3 + (i * (w + 6)) / 7, y - 13 - (i % 2) * 4, 7, t(i % 3 ? '#8FCFAF' : '#B6E0C5'))) +
        range(6, i => circle(a + 2 + (i * (w - 4)) / 5, y - 16 - (i % 3) * 3, 4.2, t(i % 2 ? '#F08FA2' : '#FFE4E6')))
      : '')
  );
}
