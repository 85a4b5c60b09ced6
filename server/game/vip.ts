import { ProtoMap } from '#proto/ProtoMap';
import { award, tell } from '../belongings.ts';
import { feature, on } from '../feature.ts';
import type { Player } from '../Player.ts';
import { table } from '../tables.ts';
import { isNewWeek } from '../time.ts';

declare module '../feature.ts' {
  interface PlayerState {
    vip: VipState;
  }
}

export interface VipState {
  /** What she has ever paid, in yuan. */
  paid: number;
  /** The levels whose gift she has taken, and those whose weekly gift she has taken this week. */
  awarded: number[];
  weekly: { levels: number[] };
}

const NOT_YET = '还没到这一级';

/** Who pays rises by levels, each with a gift of its own and one a week. */
export default feature({
  name: 'vip',
  create: () => ({ paid: 0, awarded: [], weekly: { levels: [] } }),

  enter: tellVip,
  /** On Mondays the weekly gifts are there again. */
  newDay(player, days) {
    if (isNewWeek(days)) player.state('vip').weekly.levels = [];
    tellVip(player);
  },

  requests: [
    on(ProtoMap.actorVipAward, (player, { level }) => {
      const { awarded } = player.state('vip');
      const row = table('VipConf')[level];
      if (!row || level > levelOf(player)) return tell(player, NOT_YET);
      if (awarded.includes(level)) return;
      awarded.push(level);
      tellVip(player);
      award(player, row.awards);
    }),
    on(ProtoMap.actorVipWeekAward, (player, { level }) => {
      const row = table('VipConf')[level];
      if (!row || level > levelOf(player)) return tell(player, NOT_YET);
      const { levels } = player.state('vip').weekly;
      if (levels.includes(level)) return;
      levels.push(level);
      tellVip(player);
      award(player, row.weekAwards);
    }),
  ],
});

const expOf = (player: Player) => player.state('vip').paid * table('ChargeMiscConf').moneyToVipExp;
const reached = (player: Player) => Object.values(table('VipConf')).filter(({ exp }) => exp <= expOf(player));
const levelOf = (player: Player) => reached(player).at(-1)?.level ?? 0;

function waitingThisWeek(player: Player): number[] {
  const { levels: taken } = player.state('vip').weekly;
  return reached(player)
    .map(({ level }) => level)
    .filter(level => !taken.includes(level));
}

function tellVip(player: Player): void {
  const { paid, awarded } = player.state('vip');
  player.push(ProtoMap.actorVipInfo, {
    level: levelOf(player),
    exp: expOf(player),
    awardedLevels: awarded,
    weekAwardableLevels: waitingThisWeek(player),
    chargeTotal: paid,
  });
}

export function riseBy(player: Player, money: number): void {
  player.state('vip').paid += money;
  tellVip(player);
}
