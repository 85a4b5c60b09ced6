import { afterEach, expect, it } from 'vitest';
import { ProtoMap } from '#proto/ProtoMap';
import { WholeGame } from './wholeGame.ts';

let game: WholeGame;
afterEach(() => game.end());

it.each(['a game', 'the game after it'])('in %s the interface lies over the city, and news come once', async () => {
  game = WholeGame.start();
  const main = await game.comesHome('played');
  main.gotoCity();
  game.pass(600);
  game.tap(main.btnChangeScene);
  expect(main.getViewStackIdx()).toBe(0);
  game.player.push(ProtoMap.commTipmsg, { type: 1, msg: '你好' });
  game.pass(100);
  expect(game.toasts.filter(text => text === '你好')).toHaveLength(1);
});
