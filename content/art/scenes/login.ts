import { at, C, each, glow, lin, range, rect } from '../kit/svg.ts';
import { slimTree, tree } from './green.ts';
import type { ShopName } from './houses.ts';
import type { Light } from './light.ts';
import { ground } from './pavement.ts';
import { shop } from './shops.ts';
import { cloud, sky, skyline } from './sky.ts';

/** As wide as the widest interface: phones show the middle, 720 of it. */
export const WIDTH = 960;
const LEFT = (WIDTH - 720) / 2;

/**
 * The street behind the login screen: bright in the middle, fading into a page for the buttons. What moves in it, the
 * airship above all, is a skeleton.
 */
export function loginScene(L: Light, h = 1280): string {
  const shops: ShopName[] = ['books', 'cafe', 'boutique', 'flower', 'sweet'];
  const b = h - 380;
  const page = lin([[C.blush[50], 0, 0], [C.blush[50], 0.34, 0.9], [C.blush[100], 1, 0.98]]); // biome-ignore format: a table
  return (
    rect(0, 0, WIDTH, h, 0, L.sky[0]) +
    // So wide that the sun, at four fifths of it, stands beside the logo.
    at(-360, h - 1280, sky(1320, 1000, L)) +
    cloud(LEFT + 90, b - 570, 0.9, L) +
    cloud(LEFT + 640, b - 500, 0.8, L) +
    skyline(WIDTH, b - 140, L, { seed: 11, tall: 380, tone: '#D9C9E4', depth: 0.62 }) +
    skyline(WIDTH, b - 100, L, { seed: 4, tall: 260, tone: '#E8BFCB', depth: 0.3 }) +
    range(9, i => tree(i * 120, b - 10, L, { h: 290, kind: i % 2 ? 'blossom' : 'green', seed: i })) +
    ground(WIDTH, b, 380, L) +
    each(shops, (name, i) => shop(LEFT - 54 + (i - 1) * 287, b, name, L, { w: 254 })) +
    slimTree(LEFT + 216, b + 48, L) +
    slimTree(LEFT + 504, b + 48, L, { seed: 4 }) +
    glow(LEFT + 360, b - 280, 420, '#FFF6F0', 0.9) +
    rect(0, b - 40, WIDTH, 420, 0, page)
  );
}
