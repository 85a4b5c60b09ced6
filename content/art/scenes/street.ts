import { at, C, each, lin, range, rect } from '../kit/svg.ts';
import { car } from './cars.ts';
import { type Foliage, hedge, pot, slimTree, tree } from './green.ts';
import type { Light } from './light.ts';
import { bench, buckets, crossing, ground, lamp, table } from './pavement.ts';
import { type ShopName, shop } from './shops.ts';
import { airship, cloud, sky, skyline } from './sky.ts';

/** The ground line of the houses, and where cars stand on the two lanes. */
const BASE = 968;
export const LANES = { left: 1122, right: 1212 } as const;
const HOUSE = 254;
const STEP = 288;
const ORDER: ShopName[] = ['cafe', 'boutique', 'flower', 'salon', 'jewel'];

/** Five shops on a street, 1440 x 1280. Its layers stand alone too, so that they can move at their own speed. */
export const street = (L: Light) =>
  heaven(L) + towers(L) + airship(760, 170, L, { scale: 0.95 }) + park(L) + houses(L) + traffic(L) + front(L);

export const heaven = (L: Light, w = 1440) =>
  sky(w, 985, L) +
  cloud(220, 250, 1.1, L) +
  cloud(820, 130, 0.8, L, 0.8) +
  cloud(1330, 330, 1, L, 0.8) +
  cloud(560, 370, 0.7, L, 0.7);

export const towers = (L: Light, w = 1440) =>
  skyline(w, 800, L, { seed: 11, tall: 400, tone: '#D9C9E4', depth: 0.62 }) +
  skyline(w, 850, L, { seed: 4, tall: 300, tone: '#E8BFCB', depth: 0.3 });

/** Two of the shops near by, for a picture from x 361 to 826. */
export const corner = (L: Light) =>
  at(341, 0, sky(505, 985, L) + skyline(505, 850, L, { seed: 4, tall: 300, tone: '#E8BFCB', depth: 0.3 })) +
  range(4, i => tree(380 + i * 140, BASE - 12, L, { h: 300, kind: PARK[i % 3], seed: i + 20 })) +
  at(341, 0, ground(505, BASE - 2, 314, L)) +
  shop(305, BASE, 'boutique', L, { w: HOUSE }) +
  shop(593, BASE, 'flower', L, { w: HOUSE }) +
  buckets(685, BASE + 24, L) +
  lamp(576, BASE + 50, L);

const PARK: Foliage[] = ['green', 'blossom', 'sage'];
export const park = (L: Light, w = 1440) =>
  range(Math.ceil((w * 2) / STEP) + 1, i =>
    tree((i * STEP) / 2, BASE - 12, L, { h: 290 + (i % 3) * 30, kind: PARK[i % 3], seed: i + 20 }),
  );

/** The shops with the pavement before them, and the road. */
export function houses(L: Light, h = 1280): string {
  const left = (i: number) => (STEP - HOUSE) / 2 + i * STEP;
  const sunlight = lin([['#FFF3DA', 0, 0], ['#FFF3DA', 0.35, 0.14], ['#FFF3DA', 1, 0]]); // biome-ignore format: a table
  return (
    ground(1440, BASE - 2, h - BASE + 2, L) +
    crossing(1020, BASE + 96, L) +
    each(ORDER, (name, i) => shop(left(i), BASE, name, L, { w: HOUSE })) +
    table(left(0) + 92, BASE + 30, L) +
    buckets(left(2) + 92, BASE + 24, L) +
    pot(left(1) + 176, BASE + 14, L, { s: 0.8, kind: 'grass' }) +
    pot(left(4) + 172, BASE + 14, L, { s: 0.8, tone: C.gold[400], kind: 'grass' }) +
    bench(left(3) + 92, BASE + 32, L) +
    each([0, 2, 4], i => lamp(i * STEP, BASE + 50, L)) +
    each([1, 3, 5], i => slimTree(i * STEP, BASE + 50, L, { seed: i, kind: i === 3 ? 'green' : 'blossom' })) +
    (L.lit ? '' : rect(0, 240, 1440, BASE - 240, 0, sunlight))
  );
}

export const traffic = (L: Light) =>
  car(330, LANES.left, L, { tone: C.mint[300], kind: 'van', flip: true }) +
  car(860, LANES.left, L, { tone: C.gold[300], kind: 'cab', flip: true }) +
  car(630, LANES.right, L, { tone: C.blush[400], kind: 'mini' });

/** The hedge before everything. */
export const front = (L: Light, w = 1440, h = 1280) =>
  rect(0, h - 34, w, 34, 0, L.t('#F4E2DC')) + hedge(0, h + 4, w, L, { h: 56 });
