import { resolve } from 'node:path';
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { createServer } from 'vite';
import type { playForAnHour, Traces } from '#testing/hourOfPlay';
import type { Figure } from '#tools/bench';
import { seeded } from '#tools/proto/samples';
import { collectSkins } from '#tools/skins/collect';

const root = resolve(import.meta.dirname, '../../..');

/** An hour of opening and closing windows leaves nothing behind. */
export async function figures(): Promise<Figure[]> {
  setFlagsFromString('--expose-gc');
  const gc = runInNewContext('gc') as () => void;
  const heapSize = async () => {
    // What was looked at through a weak reference lasts until the present task has ended.
    for (let i = 0; i < 5; i++) {
      await new Promise(setImmediate);
      gc();
    }
    return process.memoryUsage().heapUsed;
  };
  // The client's sources find each other by patterns, which Vite knows.
  const vite = await createServer({
    root,
    configFile: false,
    logLevel: 'error',
    optimizeDeps: { noDiscovery: true },
    server: { middlewareMode: true, watch: null },
  });
  // The game talks about each window, and about the pictures that it is not given here.
  const { log, warn, error } = console;
  const silent = () => {};
  Object.assign(console, { log: silent, warn: silent, error: silent });
  const errors = new Set<string>();
  const note = (error: Error) => errors.add(error.message);
  process.on('uncaughtException', note);
  try {
    const module = (await vite.ssrLoadModule('/src/testing/hourOfPlay.ts')) as { playForAnHour: typeof playForAnHour };
    await collectSkins(root, file => vite.ssrLoadModule(file));
    const { before, after, opened, kinds } = await module.playForAnHour(seeded(7), heapSize);
    const more = (what: keyof Traces) => after[what] - before[what];
    return [
      { name: 'windows opened', value: opened },
      { name: 'kinds of windows', value: kinds },
      { name: 'different errors', value: errors.size, most: 0 },
      { name: 'objects left on the stage in 40 minutes', value: more('objects'), most: 0 },
      { name: 'listeners left', value: more('listeners'), most: 0 },
      { name: 'callbacks left on the clock', value: more('ticks'), most: 0 },
      { name: 'timers left', value: more('timers'), most: 0 },
      { name: 'memory at the end, in that after 20 minutes', value: after.bytes / before.bytes, most: 1.1 },
    ];
  } finally {
    process.off('uncaughtException', note);
    Object.assign(console, { log, warn, error });
    for (const message of errors) console.log(`  ${message}`);
    await vite.close();
  }
}
