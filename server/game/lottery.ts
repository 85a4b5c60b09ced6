import { AdType } from '#config/AdType';
import { eItemType } from '#config/itemTypes';
import type { Award } from '#config/rows/award';
import { eBonus } from '#config/rules/privilegeCards';
import { SystemInfo } from '#config/SystemInfo';
import { TARGET } from '#content/ids/targets';
import { ProtoMap } from '#proto/ProtoMap';
import { award, pay, tell } from '../belongings.ts';
import { cardBonus } from '../cardBonus.ts';
import { did } from '../deeds.ts';
import { feature, on } from '../feature.ts';
import type { Player } from '../Player.ts';
import { built, isOpen } from '../systems.ts';
import { table } from '../tables.ts';
import { seconds } from '../time.ts';
import { drawFrom, runningPools, STANDING } from '../wishes/pools.ts';
import { newsOfWeek } from '../wishes/weekNews.ts';
import { broadcast } from './chat.ts';
import { addShown } from './closet.ts';
import { adverts } from './comm.ts';

declare module '../feature.ts' {
  interface PlayerState {
    lottery: LotteryState;
  }
}

export interface LotteryState {
  /** Today's free wishes, and those for adverts. */
  freeUsed: number;
  adFreeUsed: number;
  /** What her wishes have brought, one after the other, until she has seen it rise. */
  waiting: Award[][];
}

/** The only kind of draw. */
const WISH = 1;
/** The town hears of these. */
const NEWS = { stars: 5, notice: 2 };

built.add(SystemInfo.WISH);

/** How long a page that has found back may go on showing what it showed, in seconds. */
const PATIENCE = 60;

/** When she came, and how many of her wishes had not been seen then. */
const shows = new WeakMap<Player, { since: number; unseen: number }>();

/** The pools as each player has been told. */
const told = new WeakMap<Player, string>();

/** Wishes. Nothing may tell what has come before she has seen it: her closet, her achievements and the town wait for that. */
export default feature({
  name: 'lottery',
  // After her closet and her achievements: what has waited changes both.
  order: 960,
  create: () => ({ freeUsed: 0, adFreeUsed: 0, waiting: [] }),

  enter(player) {
    tellPools(player);
    tellCounts(player);
    // She may be told everything once more while she looks.
    if (!shows.has(player)) shows.set(player, { since: seconds(), unseen: player.state('lottery').waiting.length });
    // Her page may still tell them, unless it has just been opened.
    if (!player.isBack) tellUnseen(player);
  },

  newDay(player) {
    Object.assign(player.state('lottery'), { freeUsed: 0, adFreeUsed: 0 });
    tellCounts(player);
  },

  beat(player) {
    const { since = 0 } = shows.get(player) ?? {};
    if (seconds() - since >= PATIENCE) tellUnseen(player);
    // A new week may have begun.
    if (told.get(player) === runningPools().join()) return;
    tellPools(player);
    const weekly = runningPools().find(id => id !== STANDING);
    if (weekly) player.push(ProtoMap.commNotice, { displayPos: 1, msg: newsOfWeek(weekly - STANDING - 1) });
  },

  requests: [
    on(ProtoMap.lotteryDo, (player, { type, index }) => {
      if (type !== WISH || !isOpen(player, SystemInfo.WISH)) return tell(player, '祈愿还没有开放');
      const pool = runningPools().find(id => Object.values(table('WishPoolConf')[id]!.indexs).includes(index));
      if (!pool) return tell(player, '这个池子已经换水了');
      const { one, free } = table('WishPoolConf')[pool]!.indexs;
      if (index === free) return wishForNothing(player, pool);
      const { tokenItemId } = table('WishCommConf');
      const times = index === one ? 1 : 10;
      if (!pay(player, { type: eItemType.ITEM, id: tokenItemId, count: times })) return tell(player, '祈愿券不足');
      wish(player, pool, times);
    }),

    /** She has seen what one wish, or ten at once, have brought. */
    on(ProtoMap.lotteryFinish, player => {
      const awards = player.state('lottery').waiting.shift() ?? [];
      const show = shows.get(player);
      if (show) show.unseen--;
      for (const { id } of awards) addShown(player, id);
      count(player, awards);
    }),
  ],
});

adverts.set(AdType.WISH, player => {
  const state = player.state('lottery');
  const most = table('WishCommConf').freeADWishCount + cardBonus(player, eBonus.WISH_ADVERTS);
  if (!isOpen(player, SystemInfo.WISH) || state.adFreeUsed >= most) return false;
  state.adFreeUsed++;
  tellCounts(player);
  wish(player, STANDING, 1);
  return true;
});

function wishForNothing(player: Player, pool: number): void {
  const state = player.state('lottery');
  if (pool !== STANDING || state.freeUsed >= table('WishCommConf').freeWishCount) return tell(player, '今天已经许过了');
  state.freeUsed++;
  tellCounts(player);
  wish(player, pool, 1);
}

function wish(player: Player, pool: number, times: number): void {
  // She is back at the pool, and no older show goes on: she may have logged in again on the same page.
  tellUnseen(player);
  const awards = Array.from({ length: times }, () => drawFrom(table('WishPoolConf')[pool]!));
  player.state('lottery').waiting.push(awards);
  player.push(ProtoMap.lotterySDo, { type: WISH, awards });
}

/** What no show has told her since she came, the award window tells. */
function tellUnseen(player: Player): void {
  const { unseen = 0 } = shows.get(player) ?? {};
  shows.delete(player);
  const awards = player.state('lottery').waiting.splice(0, Math.max(0, unseen)).flat();
  if (!awards.length) return;
  award(player, awards);
  count(player, awards);
}

/** The wishes count, and the town hears of the finest pieces. */
function count(player: Player, awards: readonly Award[]): void {
  if (awards.length) did(player, TARGET.wishes, awards.length);
  for (const { id } of awards) {
    const { quality = 0 } = table('ClosetConf')[id] ?? {};
    if (quality >= NEWS.stars) broadcast(player.game, NEWS.notice, player.file.name, quality, id);
  }
}

function tellPools(player: Player): void {
  const ids = runningPools();
  told.set(player, ids.join());
  player.push(ProtoMap.lotteryWishPoolInfo, { ids });
}

function tellCounts(player: Player): void {
  const { freeUsed, adFreeUsed } = player.state('lottery');
  player.push(ProtoMap.lotteryWishInfo, { freeUsed, adFreeUsed });
}
