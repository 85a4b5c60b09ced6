import { clock } from '#engine';
import type { Bytes } from '#engine/assets/files';
import type { Figure } from '#tools/bench';
import { encodeArchive } from '#tools/world/archives/cfg';
import { CfgDecoder } from './CfgDecoder.ts';

/** As many rows as a game has after some years. */
const ROWS = 20_000;
const tables = {
  ClosetConf: byId(ROWS, id => ({
    id,
    name: `霓裳${id}`,
    des: `第${id}件衣裳，裙摆像傍晚的云。`,
    icon: String(id),
    quality: (id % 5) + 1,
    charm: (id * 7) % 400,
    grace: (id * 11) % 400,
    lively: (id * 13) % 400,
    armatureName: String(id),
    getWay: [id % 9, id % 31],
    bonus: (id % 100) / 8,
  })),
  ShopGoodsConf: byId(9, type =>
    byId(ROWS / 10, id => ({
      id,
      type,
      goods: [{ type: 6, id: id + 10000, count: 1 }],
      price: { type: 1, id: 1, count: id * 5 },
      isShow: id % 2,
    })),
  ),
};

function byId<T>(count: number, row: (id: number) => T): Record<number, T> {
  return Object.fromEntries(Array.from({ length: count }, (_, i) => [i + 1, row(i + 1)]));
}

/** Milliseconds of each tick, with what its promises do. */
async function decode(archive: Bytes): Promise<number[]> {
  const ticks: number[] = [];
  let isDone = false;
  new CfgDecoder(archive).getData(() => {
    isDone = true;
  });
  while (!isDone) {
    const start = performance.now();
    clock.step(16);
    await Promise.resolve();
    ticks.push(performance.now() - start);
    await new Promise(resolve => setImmediate(resolve));
  }
  return ticks;
}

const sum = (list: number[]) => list.reduce((total, one) => total + one, 0);

export async function figures(): Promise<Figure[]> {
  const archive = encodeArchive(tables) as Bytes;
  const json = JSON.stringify(tables);
  const ratios: number[] = [];
  const longest: number[] = [];
  for (let i = 0; i < 9; i++) {
    const start = performance.now();
    JSON.parse(json);
    const parsed = performance.now() - start;
    const ticks = await decode(archive);
    ratios.push(sum(ticks) / parsed);
    longest.push(Math.max(...ticks));
  }
  ratios.sort((a, b) => a - b);
  return [
    { name: 'time to decode the tables, in that of JSON.parse', value: ratios[4]!, most: 3 },
    // The least disturbed of the runs tells what the decoder itself takes.
    { name: 'ms of the longest frame meanwhile (4)', value: Math.min(...longest) },
    { name: 'KiB of JSON decoded', value: json.length / 1024 },
  ];
}
