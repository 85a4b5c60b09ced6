import { afterEach, expect, it, vi } from 'vitest';
import { seeded } from '#tools/proto/samples';
import { ServerLine } from './ServerLine.ts';
import { Stranger } from './Stranger.ts';
import { line } from './slowLine.ts';
import { WholeGame } from './wholeGame.ts';

// Her script comes in parts, as on the page.
vi.mock('./compose.ts', async () => {
  const { compose } = await import('../compose.ts');
  const { laterScript } = await import('#core/start/laterScript');
  const { travels } = await import('./slowLine.ts');
  const add = laterScript.add.bind(laterScript);
  laterScript.add = (part, load) => add(part, async () => travels('script', load));
  return { composeForTests: compose };
});
// Compiled before time passes: then only the line decides when they are there.
await Promise.all([import('../town.ts'), ...Object.values(import.meta.glob('../windows/*.ts')).map(load => load())]);

let game: WholeGame;
afterEach(() => {
  ServerLine.isDead = false;
  line.become(false);
  game.end();
});

/** Each number leads her another way. To look for faults, try hundreds, and more taps. */
const SEED = Number(process.env.SEED ?? 1);
const TAPS = 100;

it('whoever taps everything comes home, on any line, and so does the next player after her', async () => {
  game = WholeGame.start();
  game.frameTime = 50;
  const stranger = new Stranger(game, 'played', seeded(SEED));
  try {
    await stranger.comesHome();
    await stranger.wanders(TAPS);
    await stranger.logsOut();
    await stranger.comesHome('neu');
    await stranger.wanders(TAPS);
    await stranger.logsOut();
    await stranger.comesHome('played');
  } catch (error) {
    expect.fail(`Seed ${SEED}: ${(error as Error).stack}\nHer way:\n${stranger.way.slice(-40).join('\n')}`);
  }
});
