import type { Game } from '../Game.ts';
import { write } from '../game/chat.ts';
import { ask, befriend } from '../game/friend.ts';
import type { Player } from '../Player.ts';
import { table } from '../tables.ts';
import { DAY, seconds } from '../time.ts';
import { idOf, NEIGHBOURS } from './people.ts';

/** Clothes of other people count less each: nobody has as many as the next, and the last still has some. */
const FEWER = 8;

/** Gives every neighbour her clothes, her picture and her last visit. */
export function moveIn(game: Game): void {
  const suits = Object.values(table('SuitConf'));
  const clothes = Object.values(table('ClosetConf'));
  NEIGHBOURS.forEach(([name, sign, suit, headFrame, seen], i) => {
    const { state } = game.settle(idOf(name), name);
    const suitId = suits.find(row => row.name === suit)?.id;
    const worn = clothes.filter(row => row.suitId === suitId).map(({ id }) => id);
    Object.assign(state.role ?? {}, { sign, headFrame, head: 1 });
    Object.assign(state.profile ?? {}, { headClothes: worn });
    const { closet } = state;
    if (closet) {
      closet.pieces = closet.pieces.slice(0, -FEWER * (i + 1));
      closet.plans[0]!.clotheIds = worn;
    }
    if (state.friend) state.friend.seenAt = seen && seconds() - seen;
  });
}

const FRIENDS = ['月光便利店', '七号试衣间', '三分糖去冰', '柚子', '在逃裙摆'];
const ASKING = ['一米五九点五', '奶奶让我早睡'];
/** So long ago that nobody expects an answer any more. */
const FORGOTTEN = '今天周几';
const LONG_AGO = 8 * DAY;

/** Whoever has lived here for weeks knows some of them. */
export function introduce(player: Player): void {
  const neighbour = (name: string) => player.game.anyone(idOf(name))!;
  for (const name of FRIENDS) befriend(player, neighbour(name));
  for (const name of [FORGOTTEN, ...ASKING]) ask(neighbour(name), player);
  player.state('friend').requests[0]!.at -= LONG_AGO;
  const [closest] = FRIENDS;
  for (const text of ['原来是你！我天天在你橱窗外面照镜子。', '这事得坐下来说。你带瓜子，我带耳朵。']) {
    write(neighbour(closest!), player.actorId, text);
  }
}
