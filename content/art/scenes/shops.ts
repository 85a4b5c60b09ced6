/*
 * Assembles a complete shop from wall, roof, upper windows, shop front, awning and decorations.
 * The house record chooses the parts: its `top` selects the roof and its `awning` the awning,
 * while the shop's key selects the goods on show. Inside, x = 0 is the left edge and y = 0 the
 * ground line, with negative y upwards, until `at` moves the whole to its place. The markup
 * collects in one string, and each addition covers the ones before it.
 */
import { at, C, circle, clip, fading, glow, lin, line, mix, oval, path, range, rect, text } from '../kit/svg.ts';
import { AWNING } from './awnings.ts';
import { festive } from './festive.ts';
import { type House, SHOPS, type ShopName } from './houses.ts';
import type { Light } from './light.ts';
import { glassFill, pane, shine } from './panes.ts';
import { ROOF } from './roofs.ts';
import { DISPLAY } from './showWindows.ts';

const white = C.white;
/**
 * This and `FLOOR` also feed `siteBox`, which adds the roof to get the picture's height, so
 * drawing and map agree only while both use the same numbers.
 */
export const GROUND_FLOOR = 236;
export const FLOOR = 132;

/** A shop, w wide (240 to 300). */
export const shop = (
  x: number,
  y: number,
  key: ShopName,
  L: Light,
  { w = 264, house: s = SHOPS[key] as House } = {},
) => {
  const t = L.t;
  const G = GROUND_FLOOR;
  const F = FLOOR;
  // Height of the wall without the roof: two floors give 236 + 2 * 132 = 500.
  const h = G + s.floors * F;
  const n = w > 280 ? 4 : 3;
  const win = 146;
  const wx = 18;
  // The door is measured from the right edge and the show window from the left, so a different `w`
  // changes the gap between them.
  const dx = w - 80;
  let b =
    oval(w / 2, 2, w * 0.54, 10, t(C.plum[700]), { opacity: 0.16 }) +
    rect(0, -h, w, h, 0, lin([t(mix(s.wall, white, 0.25)), [t(s.wall), 0.5], t(mix(s.wall, '#D9A5AE', 0.16))])) +
    rect(w - 16, -h, 16, h, 0, t(C.plum[500]), { opacity: 0.08 }) +
    rect(0, -h, 10, h, 0, white, { opacity: L.lit ? 0.08 : 0.4 });
  b += rect(0, -h, w, 20, 0, fading(C.plum[900], 0.14)) + at(0, -h, ROOF[s.top](w, s, L));
  for (let f = 0; f < s.floors; f++) {
    // Sill line, 26 above the bottom of the floor. f = 0 is the floor directly over the shop.
    const fy = -G - f * F - 26;
    // Windows sit in the middle of `n` equal parts: 44, 132 and 220 with w = 264. The rule for
    // `dark` is fixed, so a house looks the same at each drawing. In a row of three it picks
    // exactly one window, a different one on the next floor.
    b += range(n, i =>
      pane((w / n) * (i + 0.5), fy, L, {
        kind: s.pane,
        trim: s.trim,
        shut: s.shut,
        box: f === 0 || !s.balcony ? s.box : undefined,
        w: s.shut ? 36 : 46,
        dark: (i + f + s.name.length) % 3 === 0,
      }),
    );
    if (f > 0) b += rect(0, -G - f * F - 2, w, 6, 2, t(s.trim), { opacity: 0.9 });
    // Follows the windows of the same floor, so that railing and flowers stand in front of them.
    if (s.balcony && f === 0)
      b +=
        rect(24, fy + 2, w - 48, 8, 3, t(s.trim)) +
        range(Math.floor((w - 56) / 12), i => line(`M${31 + i * 12} ${fy + 2}V${fy - 30}`, t(C.gold[500]), 2.2)) +
        rect(26, fy - 33, w - 52, 4, 2, t(C.gold[500])) +
        [0.26, 0.5, 0.74]
          .map(
            k =>
              rect(w * k - 28, fy - 32, 56, 15, 5, t(s.trim)) +
              range(9, i => circle(w * k - 25 + i * 6.2, fy - 34 - (i % 2) * 4, 7, t(i % 2 ? '#A6DDBF' : '#8FCFAF'))) +
              range(7, i => circle(w * k - 22 + i * 7.4, fy - 38 - (i % 3) * 3, 4, t(i % 2 ? '#F08FA2' : '#FFE9EA'))),
          )
          .join('');
  }
  // shop front: frame, show window, door
  const frontTone = t(s.front);
  b +=
    rect(0, -G, w, G, 0, lin([frontTone, t(mix(s.front, C.plum[700], 0.12))])) +
    rect(-5, -G - 6, w + 10, 12, 4, t(s.trim)) +
    rect(-5, -G + 6, w + 10, 5, 2, t(C.plum[700]), { opacity: 0.12 });
  const wh = 128;
  // Top of the show window, which leaves its lower edge 26 above the ground.
  const wy = -wh - 26;
  // The display draws from 0, 0 at the top left of the opening, and the clip cuts off what sticks
  // out. When lit, it gets a copy of the light whose `t` adds a warm tint in place of the evening
  // tone, while `shine` still receives the original.
  b +=
    rect(wx - 6, wy - 6, win + 12, wh + 12, 10, t(s.trim)) +
    at(
      wx,
      wy,
      clip(
        rect(0, 0, win, wh, 6, '#000'),
        rect(0, 0, win, wh, 0, lin(L.room)) +
          glow(win / 2, 10, 90, white, L.lit ? 0.7 : 0.5) +
          DISPLAY[key](win, wh, L.lit ? { ...L, t: (c: string) => mix(c, '#E8A46A', 0.16) } : L) +
          shine(0, 0, win, wh, L),
      ),
    ) +
    rect(wx - 6, wy + wh + 4, win + 12, 8, 3, t(s.trim)) +
    rect(wx + 4, -18, win - 8, 12, 4, white, { opacity: 0.16 });
  b +=
    path(`M${dx - 5} 0V-122Q${dx - 5}-154 ${dx + 29}-154Q${dx + 63}-154 ${dx + 63}-122V0Z`, t(s.trim)) +
    path(
      `M${dx + 1} 0V-120Q${dx + 1}-148 ${dx + 29}-148Q${dx + 57}-148 ${dx + 57}-120V0Z`,
      lin([t(mix(s.accent, white, 0.15)), t(mix(s.accent, C.plum[700], 0.12))]),
    ) +
    path(`M${dx + 10}-42V-116Q${dx + 10}-139 ${dx + 29}-139Q${dx + 48}-139 ${dx + 48}-116V-42Z`, glassFill(L)) +
    line(`M${dx + 29}-138V-42`, t(s.trim), 2.4) +
    circle(dx + 50, -66, 3.6, t(C.gold[300])) +
    rect(dx - 8, -6, 74, 8, 2, t(C.cream[300]));
  // name board and awning
  b +=
    rect(16, -G + 14, w - 32, 40, 10, t(mix(s.front, C.plum[900], key === 'jewel' ? 0.25 : 0.02))) +
    rect(19, -G + 17, w - 38, 34, 8, lin([t(C.cream[50]), t(C.cream[200])])) +
    text(w / 2, -G + 33.5, s.name, 'strong', L.lit ? '#FFEDC4' : C.plum[700], {
      anchor: 'middle',
      family: 'display',
      space: 5,
    });
  if (L.lit) b += glow(w / 2, -G + 34, 90, '#FFD99A', 0.4);
  // Comes after window and door so that the awning and its shadow fall across them.
  b += at(4, -G + 58, rect(6, 40, w - 20, 22, 0, fading(C.plum[900], 0.18)) + AWNING[s.awning](w - 8, s.cloth, L));
  // Light on the pavement reaches 44 below the ground line, as far as `below` in `PICTURE_MARGIN`.
  if (L.lit) b += path(`M${wx - 20} 0H${wx + win + 20}L${wx + win + 60} 44H${wx - 60}Z`, fading('#FFD796', 0.5));
  if (s.festive) b += festive(w, h, G, L);
  return at(x, y, b);
};
