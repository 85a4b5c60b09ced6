import { commands } from '#server/commands';
import type { TestClient } from '../../client.ts';
import type { Situations } from '../Evening.ts';

/** She is on the fifth floor; where a box is open, its bomb is pending. */
const inRun =
  (opened: number[] = [], params: unknown[] = []) =>
  (game: TestClient) => {
    commands.get('giftgame')!(game.player, ['5']);
    Object.assign(game.player.state('giftGame').run!, { opened, isPending: opened.length > 0 });
    game.server.welcome(game.player);
    game.pass(100);
    return params;
  };

export default {
  GiftOpenMiniGame: { 'a run': inRun(), 'a bomb': inRun([1]) },
  GiftMiniGameAd: { '': inRun([1], [1]) },
  GiftMiniGameExit: { 'to leave': inRun([], ['outBySelf']) },
} satisfies Situations;
