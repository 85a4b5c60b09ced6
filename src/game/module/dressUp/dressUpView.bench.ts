import { join, resolve } from 'node:path';
import { createServer } from 'vite';
import type { Figure } from '#tools/bench';
import { collectSkins } from '#tools/skins/collect';
import { buildWorld } from '#tools/world/index';
import type { openFullCloset } from './testing/fullCloset.ts';

const root = resolve(import.meta.dirname, '../../../..');
const median = (times: number[]) => times.sort((a, b) => a - b)[Math.floor(times.length / 2)]!;

/** A thousand dresses in the dress-up screen: each tap answers with the next frame, and the list glides. */
export async function figures(): Promise<Figure[]> {
  await buildWorld({ only: ['skeletons'] });
  // The client's sources find each other by patterns, which Vite knows.
  const vite = await createServer({
    root,
    configFile: false,
    logLevel: 'error',
    optimizeDeps: { noDiscovery: true },
    server: { middlewareMode: true, hmr: false, ws: false, watch: null },
  });
  const { log, warn } = console;
  console.log = console.warn = () => {};
  try {
    const module = await vite.ssrLoadModule('/src/game/module/dressUp/testing/fullCloset.ts');
    await collectSkins(root, file => vite.ssrLoadModule(file));
    const open = module.openFullCloset as typeof openFullCloset;
    const closet = await open(join(root, '.build/world'));
    // What is worn for the first time is read from its file.
    await closet.change(8);
    const { spent, late } = await closet.change(40);
    const frames = closet.scroll();
    return [
      { name: 'dresses', value: closet.owned },
      {
        name: 'ms of script from a tap to the frame that shows the dress, the median',
        value: median(spent),
        most: 8,
      },
      { name: 'the slowest', value: spent.at(-1)! },
      { name: 'dresses that came a frame later', value: late, most: 0 },
      { name: 'tiles made while all of them were scrolled through', value: closet.tiles(), most: 16 },
      { name: 'ms of script in a scrolled frame, the median', value: median(frames) },
      { name: 'the slowest', value: frames.at(-1)! },
    ];
  } finally {
    Object.assign(console, { log, warn });
    await vite.close();
  }
}
