import { at, C, each, glow, lin, range, rect } from '../kit/svg.ts';
import { slimTree, tree } from './green.ts';
import type { ShopName } from './houses.ts';
import type { Light } from './light.ts';
import { ground } from './pavement.ts';
import { shop } from './shops.ts';
import { cloud, sky, skyline } from './sky.ts';

/**
 * The street behind the login screen: bright in the middle, fading into a page for the buttons. 720 wide. What moves in
 * it, the airship above all, is a skeleton.
 */
export function loginScene(L: Light, h = 1280): string {
  const shops: ShopName[] = ['cafe', 'boutique', 'flower'];
  const b = h - 380;
  const page = lin([[C.blush[50], 0, 0], [C.blush[50], 0.34, 0.9], [C.blush[100], 1, 0.98]]); // biome-ignore format: a table
  return (
    rect(0, 0, 720, h, 0, L.sky[0]) +
    at(0, h - 1280, sky(720, 1000, L)) +
    cloud(90, b - 570, 0.9, L) +
    cloud(640, b - 500, 0.8, L) +
    skyline(720, b - 140, L, { seed: 11, tall: 380, tone: '#D9C9E4', depth: 0.62 }) +
    skyline(720, b - 100, L, { seed: 4, tall: 260, tone: '#E8BFCB', depth: 0.3 }) +
    range(7, i => tree(i * 120, b - 10, L, { h: 290, kind: i % 2 ? 'green' : 'blossom', seed: i })) +
    ground(720, b, 380, L) +
    each(shops, (name, i) => shop(-54 + i * 287, b, name, L, { w: 254 })) +
    slimTree(216, b + 48, L) +
    slimTree(504, b + 48, L, { seed: 4 }) +
    glow(360, b - 280, 420, '#FFF6F0', 0.9) +
    rect(0, b - 40, 720, 420, 0, page)
  );
}
