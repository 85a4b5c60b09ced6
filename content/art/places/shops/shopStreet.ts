import { at, blurBox, C, circle, glow, group, lin, line, mix, oval, range, rect } from '../../kit/svg.ts';
import { slimTree, tree } from '../../scenes/green.ts';
import { grown, SHOPS, type ShopName } from '../../scenes/houses.ts';
import type { Light } from '../../scenes/light.ts';
import { lot } from '../../scenes/lot.ts';
import { ground } from '../../scenes/pavement.ts';
import { shop } from '../../scenes/shops.ts';
import { cloud, sky, skyline } from '../../scenes/sky.ts';

/** The place before a shop: its neighbours out of focus, the middle free for the house itself. Ground line at y. */
export function beforeShop(L: Light, [left, right]: [ShopName, ShopName], { w = 720, h = 760, y = 566 } = {}): string {
  const far =
    at(0, 0, sky(w, y + 60, L, [w * 0.17, 190])) +
    cloud(610, 236, 0.62, L) +
    cloud(96, 330, 0.5, L) +
    skyline(w, y - 60, L, { seed: 11, tall: 300, tone: '#D9C9E4', depth: 0.62 }) +
    skyline(w, y - 30, L, { seed: 4, tall: 210, tone: '#E8BFCB', depth: 0.3 });
  // Phones show the middle of what tablets see.
  const x = w / 2;
  const near =
    tree(x - 210, y - 6, L, { h: 300, kind: 'blossom', seed: 3 }) +
    tree(x + 210, y - 6, L, { h: 290, kind: 'green', seed: 8 }) +
    shop(x - 526, y, left, L, { w: 254 }) +
    shop(x + 272, y, right, L, { w: 254 });
  return (
    far +
    group(near, { filter: blurBox(2.4, 0, 0, w, y) }) +
    rect(
      0,
      0,
      w,
      y,
      0,
      lin([
        [C.white, 0, 0],
        [C.white, 0.4, 0.12],
        [C.white, 1, 0.26],
      ]),
    ) +
    glow(w / 2, y - 200, 330, '#FFF9EC', 0.85) +
    ground(w, y - 2, 300, L) +
    slimTree(x - 184, y + 26, L, { seed: 2, h: 220 }) +
    slimTree(x + 184, y + 26, L, { seed: 5, h: 220, kind: 'blossom' }) +
    rect(
      0,
      y + 60,
      w,
      h - y,
      0,
      lin([
        [C.cream[50], 0, 0],
        [C.cream[50], 0.25, 0.2],
        [C.cream[100], 1, 0.9],
      ]),
    )
  );
}

/** A tab of the shop window: the shop as a miniature on the kerb, 112 x 150. The next one to build is a lot. */
export const TAB = { w: 112, h: 150 } as const;
export function streetTab(name: ShopName, L: Light, { chosen = false, built = true } = {}): string {
  // At this size the offer on the fence is a sign, not words.
  const plus = rect(55, -86, 144, 54, 9, C.cream[50]) + line('M127-76V-42M110-59H144', C.gold[500], 9);
  const scale = chosen ? 0.335 : 0.28;
  const base = 118;
  const house = built
    ? shop(0, 0, name, L, { w: 254, house: { ...grown(name, 1), name: '' } })
    : lot(0, 0, SHOPS[name], L, { w: 254 }) + plus;
  const halo = chosen
    ? glow(56, base - 48, 66, '#FFF3C9', 1) +
      oval(56, base + 1, 54, 9, '#FFF6DC') +
      oval(56, base + 1, 50, 7, mix(SHOPS[name].accent, C.white, 0.45))
    : '';
  return halo + at(56 - 127 * scale, base, house, scale);
}

/** What the miniatures stand on; it repeats every 120 px. */
export const kerb = (w: number, L: Light) =>
  rect(0, 0, w, 160, 0, lin(['#D9EEF6', [mix('#D9EEF6', '#FFF3EC', 0.7), 0.7], '#FFF3EC'])) +
  range(Math.ceil(w / 120), i => cloud(i * 120 + 40, 40 + (i % 2) * 16, 0.2, L)) +
  range(Math.ceil(w / 30), i => circle(i * 30 + 10, 112 - (i % 3) * 3, 18, i % 3 ? '#BCE3CC' : '#F9D3D8')) +
  rect(0, 110, w, 50, 0, lin(['#F4E2DC', '#FDF3EC'])) +
  rect(0, 109, w, 3, 0, C.white) +
  range(Math.ceil(w / 60), i => line(`M${i * 60} 114V160`, C.white, 2, { opacity: 0.6 })) +
  rect(0, 0, w, 2, 0, C.gold[300]);
