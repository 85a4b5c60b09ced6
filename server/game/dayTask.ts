import { SystemInfo } from '#config/SystemInfo';
import { TARGET } from '#content/ids/targets';
import { ProtoMap } from '#proto/ProtoMap';
import { award } from '../belongings.ts';
import { feature, on, type Start } from '../feature.ts';
import type { Player } from '../Player.ts';
import { type Begun, begin, isReached, questsOf, tellAllQuests, updateQuests } from '../quests.ts';
import { built, isOpen } from '../systems.ts';
import { table } from '../tables.ts';
import { COUPON } from './comm.ts';

declare module '../feature.ts' {
  interface PlayerState {
    dayTask: DayTaskState;
  }
}

export interface DayTaskState {
  /** Nothing before her first day here. */
  begun: Begun | null;
  claimed: number[];
  points: number;
  chests: number[];
  /** Coupons take the place of adverts, and the points of the day bring some. */
  hasVouchers: boolean;
  vouchers: number[];
}

const DAILY = 2;
const daily = () => questsOf(DAILY);
/** What is done at a place that is still closed to her isn't asked for. */
const tasks = (player: Player) => daily().filter(({ sysId }) => !sysId || isOpen(player, sysId));

for (const system of [SystemInfo.TASKSYS, SystemInfo.DAY_TASK, SystemInfo.VOUCHER]) built.add(system);

/** After some weeks: what the player has done already when she first comes. */
const PROMOTED = { id: 1003, points: 15 };
const AHEAD = { [PROMOTED.id]: 1, 1005: 1, 1006: 2000 };

/** The tasks of the day, whose points open chests and bring coupons. */
export default feature({
  name: 'dayTask',
  // After the goals.
  order: 1,
  create: (start: Start): DayTaskState => ({
    begun: null,
    claimed: start === 'new' ? [] : [PROMOTED.id],
    points: start === 'new' ? 0 : PROMOTED.points,
    chests: [],
    hasVouchers: start !== 'new',
    vouchers: [],
  }),

  enter(player) {
    const state = player.state('dayTask');
    state.begun ??= begin(player, daily(), state.points ? AHEAD : {});
    tellAllQuests(player, tasks(player), state.begun);
    // Clients only add to their lists until an empty one comes: this one may still hold those of another day.
    player.push(ProtoMap.questDailyQuestInfo, {});
    tellDay(player);
    tellVouchers(player);
  },

  newDay(player) {
    const state = player.state('dayTask');
    Object.assign(state, { begun: begin(player, daily()), claimed: [], points: 0, chests: [], vouchers: [] });
    tellAllQuests(player, tasks(player), state.begun!);
    tellDay(player);
    tellVouchers(player);
  },

  heardOf(player, kind) {
    const { begun, claimed } = player.state('dayTask');
    if (!begun) return;
    // The story opens places.
    if (kind === TARGET.story) tellAllQuests(player, tasks(player), begun);
    else updateQuests(player, kind, tasks(player), { begun, claimed });
  },

  requests: [
    on(ProtoMap.questFinish, (player, { id }) => {
      claim(
        player,
        claimable(player).filter(task => task.id === id),
      );
    }),

    // First what has changed, then which tasks it were: the other way round they would come back.
    on(ProtoMap.questDailyQuestFinishAll, player => {
      const reached = claimable(player);
      claim(player, reached);
      return { ids: reached.map(({ id }) => id) };
    }),

    on(ProtoMap.questDailyQuestStageAward, (player, { stage }) => {
      const { points, chests } = player.state('dayTask');
      const row = table('DailyQuestStageConf')[stage];
      if (!row || points < row.activityExp || chests.includes(stage)) return;
      chests.push(stage);
      tellDay(player);
      award(player, row.award);
    }),

    on(ProtoMap.actorVoucherAward, (player, { id }) => {
      const { points, vouchers, hasVouchers } = player.state('dayTask');
      const reached = Object.values(table('VoucherConf')).filter(
        row => (!id || row.id === id) && points >= row.exp && !vouchers.includes(row.id),
      );
      if (!hasVouchers || !reached.length) return;
      vouchers.push(...reached.map(row => row.id));
      tellVouchers(player);
      award(player, [{ ...COUPON, count: reached.reduce((sum, row) => sum + row.voucherNum, 0) }]);
    }),
  ],
});

function claimable(player: Player) {
  const { begun, claimed } = player.state('dayTask');
  return tasks(player).filter(task => begun && !claimed.includes(task.id) && isReached(player, task, begun));
}

function claim(player: Player, reached: ReturnType<typeof tasks>): void {
  if (!reached.length) return;
  const state = player.state('dayTask');
  for (const { id, activityExp = 0 } of reached) {
    state.claimed.push(id);
    state.points += activityExp;
  }
  tellDay(player);
  for (const { id } of reached) player.push(ProtoMap.questSFinish, { id });
  award(
    player,
    reached.flatMap(task => task.award),
  );
}

/** Always all of it: what is left out counts as undone. */
function tellDay(player: Player): void {
  const { claimed: finishQidList, points: activityExp, chests: awardedStages } = player.state('dayTask');
  player.push(ProtoMap.questDailyQuestInfo, { finishQidList, activityExp, awardedStages });
}

function tellVouchers(player: Player): void {
  const { hasVouchers: isEnabled, vouchers: awardedIds } = player.state('dayTask');
  player.push(ProtoMap.actorVoucher, { isEnabled, awardedIds });
}
