import { eItemType } from '#config/itemTypes';
import type { Award } from '#config/rows/award';
import { eBonus } from '#config/rules/privilegeCards';
import { TARGET } from '#content/ids/targets';
import type { ChallengeLog, SChallenge } from '#proto/gen/arena';
import type { Fields } from '#proto/message';
import { ProtoMap } from '#proto/ProtoMap';
import { award } from '../belongings.ts';
import { cardBonus } from '../cardBonus.ts';
import { did, total } from '../deeds.ts';
import type { Player } from '../Player.ts';
import { table } from '../tables.ts';
import { seconds } from '../time.ts';
import { isClosed, placeOf, type Rank, rankAt, themesOf } from './ladder.ts';
import { tellOpponents } from './opponents.ts';
import { actorMessage, fighter, type Outfit, todaysOutfits } from './people.ts';
import { ladder, tellSeason } from './weeks.ts';

/** A fight as it is remembered by one of the two. */
export interface Memory extends Rank {
  won: boolean;
  /** Whether she has come up (more than 0) or down by it. */
  moved: number;
  /** 1 when she was the one who challenged. */
  flag: number;
  at: number;
  themes: number[];
  enemy: Rank & { id: number; outfits?: Outfit[] | undefined };
}

const REMEMBERED = 20;
const [CHALLENGED, WAS_CHALLENGED] = [1, 2];
const PRIZE = { won: 30, lost: 10 };

export const conf = () => table('ArenaCommConf');
export const mostChallenges = (player: Player) =>
  conf().challengeCountMax + cardBonus(player, eBonus.LADDER_CHALLENGES);

/** Somebody who has moved since she was told of her is nobody's opponent: that costs nothing. */
export function challenge(player: Player, index: number): Fields<SChallenge> | undefined {
  const { game, actorId } = player;
  const arena = player.state('arena');
  const state = ladder(game);
  const opponent = arena.opponents[index - 1];
  const place = placeOf(state, actorId);
  if (isClosed(state) || place < 0 || arena.challenges < 1 || !opponent) return undefined;
  if (state.places[opponent.place] !== opponent.id) {
    player.afterReply.push(() => tellOpponents(player, state));
    return {};
  }
  const themes = themesOf(state.weeks);
  const [self, enemy] = [actorId, opponent.id].map(id => fighter(game, { id }, themes));
  const result = self!.power >= enemy!.power;
  const moves = result && opponent.place < place;
  if (moves) {
    state.places[opponent.place] = actorId;
    state.places[place] = opponent.id;
  }
  const now = placeOf(state, actorId);
  remember(player, opponent.id, { won: result, moved: place - now, flag: CHALLENGED, themes });
  const other = game.anyone(opponent.id)!;
  remember(other, actorId, { won: !result, moved: now - place, flag: WAS_CHALLENGED, themes });

  arena.challenges--;
  arena.unclaimed.push(result ? PRIZE.won : PRIZE.lost);
  const { dan } = rankAt(now);
  if (dan > arena.reachedDan) arena.promotions.push(dan);
  arena.reachedDan = Math.max(arena.reachedDan, dan);
  arena.maxDan = Math.max(arena.maxDan, dan);
  player.push(ProtoMap.arenaSUpdateSurplusChallenge, { surplusChallenge: arena.challenges });
  did(player, TARGET.arenaFights);
  if (moves) {
    arena.turn = 0;
    player.afterReply.push(() => tellOpponents(player, state));
    // An open ladder asks anew then.
    if (other.isOnline) tellSeason(other, state);
  }
  return {
    result,
    rank: { ...rankAt(now), power: self!.power },
    self: self!.attr,
    enemy: enemy!.attr,
    totalChallengeCount: total(player, TARGET.arenaFights),
  };
}

function remember(player: Player, id: number, fight: Pick<Memory, 'won' | 'moved' | 'flag' | 'themes'>): void {
  const { game, actorId } = player;
  const rankOf = (who: number) => rankAt(placeOf(ladder(game), who));
  const enemy = { id, ...rankOf(id), outfits: todaysOutfits(game, id) };
  const arena = player.state('arena');
  arena.log = [{ ...fight, ...rankOf(actorId), at: seconds(), enemy }, ...arena.log].slice(0, REMEMBERED);
}

export function logMessage(player: Player): Fields<ChallengeLog>[] {
  return player.state('arena').log.flatMap(({ won, dan, rank, moved, flag, at, themes, enemy }) => {
    const actor = actorMessage(player.game, enemy, themes);
    return actor ? [{ result: won, dan, rank, rankStatus: moved, flag, logTime: at, theme: themes, enemy: actor }] : [];
  });
}

// ---- what fights bring

const coins = (count: number): Award => ({ type: eItemType.ARENA_COIN, id: 0, count });

/** So many a day bring coins. New dans are told of by whoever asks: their gifts come without a word. */
export function claim(player: Player): number[] {
  const arena = player.state('arena');
  const left = conf().challengeAwardCount + cardBonus(player, eBonus.LADDER_PRIZES) - arena.paid;
  const prizes = arena.unclaimed.splice(0).slice(0, Math.max(0, left));
  if (prizes.length) {
    award(player, [coins(prizes.reduce((sum, prize) => sum + prize, 0))]);
    arena.paid += prizes.length;
    player.push(ProtoMap.arenaSUpdateAwardCount, { awardCount: arena.paid });
  }
  const dans = arena.promotions.splice(0);
  for (const dan of dans) award(player, table('ArenaDanUpAwardConf')[dan]?.awards ?? [], false);
  return dans;
}
