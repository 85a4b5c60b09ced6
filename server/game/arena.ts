import { AdType } from '#config/AdType';
import { eItemType } from '#config/itemTypes';
import { awardsFor, UNRANKED } from '#config/rules/ladder';
import { SystemInfo } from '#config/SystemInfo';
import { TARGET } from '#content/ids/targets';
import type { BaseInfo, SGetAward, SInfo, Suit } from '#proto/gen/arena';
import type { Fields } from '#proto/message';
import { ProtoMap } from '#proto/ProtoMap';
import { award, keepers, pay, tell } from '../belongings.ts';
import { commands } from '../commands.ts';
import { total } from '../deeds.ts';
import { feature, on, type Start, whenOpen } from '../feature.ts';
import { challenge, claim, conf, logMessage, type Memory, mostChallenges } from '../ladder/fights.ts';
import { introduce } from '../ladder/introduce.ts';
import { isClosed, ladderLists, placeOf, rankAt, themesOf } from '../ladder/ladder.ts';
import { opponents, tellOpponents } from '../ladder/opponents.ts';
import { actorMessage, fighter, type Outfit, suitMessage } from '../ladder/people.ts';
import { buy } from '../ladder/shop.ts';
import * as weeks from '../ladder/weeks.ts';
import { isAdmitted, worthOf } from '../outfits.ts';
import type { Player } from '../Player.ts';
import { built, isOpen } from '../systems.ts';
import { table } from '../tables.ts';
import { adverts } from './comm.ts';

declare module '../feature.ts' {
  interface PlayerState {
    arena: ArenaState;
  }
}

export interface ArenaState {
  /** She hasn't seen the ladder yet that she has climbed for weeks. */
  isNew: Start | null;
  /** By the theme of the week that they are for, 1 and 2. */
  suits: Record<number, Outfit>;
  coins: number;
  pastCoins: number;
  challenges: number;
  /** Today: challenges bought, those that have brought coins, and looks at new opponents. */
  bought: number;
  paid: number;
  refreshes: number;
  /** The notices of the season and of the week that she has seen. */
  seen: number;
  /** The highest dan that she has ever had, and that of this season. */
  maxDan: number;
  reachedDan: number;
  /** What she will hear when she asks. */
  settlements: SGetAward[];
  /** The coins of fights whose end she hasn't seen yet, and the dans that they have brought. */
  unclaimed: number[];
  promotions: number[];
  /** Whom she was offered, and where they stood; how often she has asked for others since she came to her place. */
  opponents: { id: number; place: number }[];
  turn: number;
  log: Memory[];
}

built.add(SystemInfo.ARENA);

/** A ladder for outfits: two themes a week, and whoever beats somebody higher takes her place. */
export default feature({
  name: 'arena',
  // Her clothes and cards are known by then.
  order: 70,
  create: isNew => ({
    isNew,
    suits: {},
    coins: 0,
    pastCoins: 0,
    challenges: conf().challengeCountMax,
    bought: 0,
    paid: 0,
    refreshes: 0,
    seen: 0,
    maxDan: 0,
    reachedDan: 0,
    settlements: [],
    unclaimed: [],
    promotions: [],
    opponents: [],
    turn: 0,
    log: [],
  }),

  age({ log }, passed) {
    for (const fight of log) fight.at -= passed;
  },

  enter(player) {
    const state = weeks.ladder(player.game);
    const arena = player.state('arena');
    if (arena.isNew === 'played') introduce(player, state);
    arena.isNew = null;
    weeks.tellCoins(player);
    tellCounts(player);
    weeks.tellSeason(player, state);
  },

  beat: ({ game }) => void weeks.ladder(game),

  newDay(player) {
    const arena = player.state('arena');
    const challenges = Math.max(arena.challenges, mostChallenges(player));
    Object.assign(arena, { challenges, bought: 0, paid: 0, refreshes: 0 });
    tellCounts(player);
  },

  requests: [
    whenOpen(SystemInfo.ARENA, ProtoMap.arenaInfo, info),
    whenOpen(SystemInfo.ARENA, ProtoMap.arenaSuit, (player, { suit }) => save(player, suit)),

    whenOpen(SystemInfo.ARENA, ProtoMap.arenaCRefresh, player => {
      const arena = player.state('arena');
      const state = weeks.ladder(player.game);
      if (isClosed(state)) return tell(player, CLOSED);
      const { freeRefreshCount, refreshCost } = conf();
      if (arena.refreshes >= freeRefreshCount && !pay(player, refreshCost)) return tell(player, '金币不足');
      arena.refreshes++;
      arena.turn++;
      player.push(ProtoMap.arenaSUpdateRefreshCount, { refreshCount: arena.refreshes });
      tellOpponents(player, state);
    }),

    whenOpen(SystemInfo.ARENA, ProtoMap.arenaChallenge, (player, { index }) => {
      const reply = challenge(player, index);
      if (!reply) tell(player, isClosed(weeks.ladder(player.game)) ? CLOSED : '现在不能挑战');
      return reply;
    }),
    /** Always answered: whoever shows a result waits for it. */
    on(ProtoMap.arenaGetChallengeAward, player => ({ isDanAward: claim(player).length > 0 })),

    whenOpen(SystemInfo.ARENA, ProtoMap.arenaCBuyChallengeCount, player => {
      const arena = player.state('arena');
      if (arena.challenges >= mostChallenges(player)) return tell(player, '次数已满');
      if (arena.bought >= conf().buyChallengeMax) return tell(player, '今日购买次数已用完');
      if (!pay(player, conf().buyChallengeCountCost)) return tell(player, '紫钻不足');
      player.push(ProtoMap.arenaSUpdateBuyCount, { buyCount: ++arena.bought });
      player.push(ProtoMap.arenaSUpdateSurplusChallenge, { surplusChallenge: ++arena.challenges });
    }),

    whenOpen(SystemInfo.ARENA, ProtoMap.arenaRankList, (player, { type }) => rankList(player, type)),
    whenOpen(SystemInfo.ARENA, ProtoMap.arenaChallengeLog, player => ({ log: logMessage(player) })),

    /** Their gifts come without a word: the client shows them with the settlement. */
    whenOpen(SystemInfo.ARENA, ProtoMap.arenaCGetAward, player => {
      for (const settlement of player.state('arena').settlements.splice(0)) {
        const { type, dan, rank } = settlement;
        const rows = table(type === weeks.SETTLED.week ? 'ArenaWeekAwardConf' : 'ArenaSeasonAwardConf')[dan];
        award(player, awardsFor(rows, rank), false);
        player.push(ProtoMap.arenaSGetAward, settlement);
      }
      // She has left in the middle of a show, and may have lost her place since.
      for (const dan of claim(player)) {
        const { rank = UNRANKED } = player.state('arena').log.find(fight => fight.dan === dan) ?? {};
        player.push(ProtoMap.arenaSGetAward, { type: weeks.SETTLED.promotion, dan, rank });
      }
    }),
    whenOpen(SystemInfo.ARENA, ProtoMap.arenaCWeekConfirm, player => {
      player.state('arena').seen = weeks.SEEN.all;
    }),

    whenOpen(SystemInfo.ARENA, ProtoMap.arenaShopBuy, (player, { id }) => void buy(player, id)),
  ],
});

const CLOSED = '时尚天梯结算中';

function tellCounts(player: Player): void {
  const { bought, paid, refreshes, challenges } = player.state('arena');
  player.push(ProtoMap.arenaSUpdateBuyCount, { buyCount: bought });
  player.push(ProtoMap.arenaSUpdateAwardCount, { awardCount: paid });
  player.push(ProtoMap.arenaSUpdateRefreshCount, { refreshCount: refreshes });
  player.push(ProtoMap.arenaSUpdateSurplusChallenge, { surplusChallenge: challenges });
}

// ---- what clients ask for

function info(player: Player): Fields<SInfo> {
  const { game, actorId } = player;
  const arena = player.state('arena');
  const state = weeks.ladder(game);
  const theme = themesOf(state.weeks);
  const { attr, power } = fighter(game, { id: actorId }, theme);
  const base: Fields<BaseInfo> = {
    theme,
    seasonId: state.season,
    isEnd: state.isEnd,
    weekEnding: state.weekEnding,
    surplusChallenge: arena.challenges,
    buyCount: arena.bought,
    awardCount: arena.paid,
    refreshCount: arena.refreshes,
    totalChallengeCount: total(player, TARGET.arenaFights),
    isTipsConfirmed: arena.seen,
  };
  const rank = { ...rankAt(placeOf(state, actorId)), power };
  return { base, rank, suitList: attr.suitList, enemy: opponents(player, state) };
}

/** With her second outfit she has a place: the last. */
function save(player: Player, suit: Suit | null) {
  if (!isAdmitted(player, suit) || ![1, 2].includes(suit.index)) return tell(player, '这套搭配不能参加比赛');
  const clothes = suit.clothesList.map(({ id }) => id);
  const cards = suit.cardSlots.map(({ slotId, cardId }) => ({ slotId, cardId }));
  const { suits, ...arena } = player.state('arena');
  suits[suit.index] = { clothes, cards };
  const { places } = weeks.ladder(player.game);
  if (suits[1] && suits[2] && !places.includes(player.actorId)) {
    places.push(player.actorId);
    const { dan } = rankAt(places.length - 1);
    Object.assign(player.state('arena'), { maxDan: Math.max(arena.maxDan, dan), reachedDan: dan });
    weeks.tellCoins(player);
  }
  return { suit: suitMessage(suit.index, worthOf(player, clothes, cards), cards) };
}

const [THIS_SEASON, LAST_SEASON, LAST_WEEK] = [1, 2, 3];

function rankList(player: Player, type: number) {
  const { game, actorId } = player;
  const { places, weeks: passed } = weeks.ladder(game);
  const ends = ladderLists(game);
  const kept = { [LAST_SEASON]: ends.season, [LAST_WEEK]: ends.week }[type];
  if (!kept && type !== THIS_SEASON) return undefined;
  const { list, themes } = kept ?? { list: places.map((id, i) => ({ id, ...rankAt(i) })), themes: themesOf(passed) };
  const actors = list.map(standing => actorMessage(game, standing, themes)).filter(actor => actor !== undefined);
  return { type, list: actors, self: actors.find(actor => actor.actorId === actorId), theme: themes };
}

// ---- coins

const [COIN, PAST_COIN] = [eItemType.ARENA_COIN, eItemType.ARENA_PRE_COIN];
for (const [kind, purse] of [
  [COIN, 'coins'],
  [PAST_COIN, 'pastCoins'],
] as const) {
  keepers.set(kind, {
    count: player => player.state('arena')[purse],
    change(player, _id, by) {
      player.state('arena')[purse] += by;
      weeks.tellCoins(player);
    },
  });
}

adverts.set(
  AdType.ARENA_SHOP,
  (player, [goods]) => isOpen(player, SystemInfo.ARENA) && buy(player, Number(goods), true),
);

/** "@arena week" and "@arena season" settle and go on at once; "@arena coins 500". */
commands.set('arena', (player, [what, count]) => {
  if (what === 'week') weeks.endWeek(player.game);
  if (what === 'season') weeks.nextSeason(player.game);
  if (what === 'coins') keepers.get(COIN)!.change(player, 0, Number(count ?? 500), false);
});
