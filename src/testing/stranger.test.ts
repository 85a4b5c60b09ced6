import { afterEach, expect, it } from 'vitest';
import { seeded } from '#tools/proto/samples';
import { ServerLine } from './ServerLine.ts';
import { Stranger } from './Stranger.ts';
import { WholeGame } from './wholeGame.ts';

let game: WholeGame;
afterEach(() => {
  ServerLine.isDead = false;
  game.end();
});

/** Each one leads another way. To look for faults, try hundreds, and more taps. */
const SEEDS = [1];
const TAPS = 100;

it.each(SEEDS)('whoever taps everything comes home, and so does the next player after her: %i', async seed => {
  game = WholeGame.start();
  game.frameTime = 50;
  game.server.create('ann', '晴天', 'new');
  const stranger = new Stranger(game, 'played', seeded(seed));
  try {
    await stranger.comesHome();
    await stranger.wanders(TAPS);
    await stranger.logsOut();
    await stranger.comesHome('ann');
    await stranger.wanders(TAPS);
    await stranger.logsOut();
    await stranger.comesHome('played');
  } catch (error) {
    expect.fail(`Seed ${seed}: ${(error as Error).stack}\nHer way:\n${stranger.way.slice(-40).join('\n')}`);
  }
});
