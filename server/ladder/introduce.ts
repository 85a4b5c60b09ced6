import { copies } from '../game/closet.ts';
import { idOf } from '../neighbours/people.ts';
import { suitFor } from '../neighbours/taste.ts';
import type { Player } from '../Player.ts';
import { HOUR, MINUTE, seconds } from '../time.ts';
import type { Memory } from './fights.ts';
import { type LadderState, ladderLists, rankAt, themesOf } from './ladder.ts';
import { todaysOutfits } from './people.ts';
import { SEEN, SETTLED } from './weeks.ts';

/** Between 南瓜马车 and 三分糖去冰. */
const PLACE = 12;
/** What she wears there, by theme: nice, but not the best that she has. */
const SUITS: Record<number, number> = { 1: 10020, 2: 10017, 3: 10019 };
const CARD = 10020;

/** With whom she has met: who challenged whom, how it ended, and how far that has moved her. */
const FIGHTS: [name: string, flag: Memory['flag'], won: boolean, moved: number, ago: number][] = [
  ['三分糖去冰', 1, true, 1, 40 * MINUTE],
  ['柚子', 2, true, 0, 3 * HOUR],
  ['南瓜马车', 2, false, -1, 26 * HOUR],
  ['袜子只剩左脚', 1, false, 0, 50 * HOUR],
];

/** Who has played for weeks has climbed half of it. */
export function introduce(player: Player, state: LadderState): void {
  const { game, actorId } = player;
  const arena = player.state('arena');
  const themes = themesOf(state.weeks);
  themes.forEach((theme, i) => {
    const clothes = suitFor(SUITS[theme]!, theme).map(({ id }) => id);
    arena.suits[i + 1] = { clothes: clothes.filter(id => copies(player, id)), cards: [{ slotId: 1, cardId: CARD }] };
  });
  state.places.splice(PLACE, 0, actorId);
  const rank = rankAt(PLACE);
  const { week } = ladderLists(game);
  week.list.splice(PLACE, 0, { id: actorId, ...rank, outfits: todaysOutfits(game, actorId) });
  week.list = week.list.map((standing, place) => ({ ...standing, ...rankAt(place) }));
  Object.assign(arena, {
    coins: 1200,
    pastCoins: 60,
    seen: SEEN.season,
    maxDan: rank.dan,
    reachedDan: rank.dan,
    settlements: [{ type: SETTLED.week, ...rank }],
    log: FIGHTS.map(([name, flag, won, moved, ago]): Memory => {
      const id = idOf(name);
      return {
        ...rank,
        won,
        moved,
        flag,
        at: seconds() - ago,
        themes,
        enemy: { id, ...rankAt(state.places.indexOf(id)) },
      };
    }),
  });
}
