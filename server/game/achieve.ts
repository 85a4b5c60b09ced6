import type { AchieveConf, AchieveStageConf } from '#config/rows/achieve';
import { SystemInfo } from '#config/SystemInfo';
import type { Achieve } from '#proto/gen/achieve';
import { ProtoMap } from '#proto/ProtoMap';
import { award } from '../belongings.ts';
import { total } from '../deeds.ts';
import { feature, on, type Start } from '../feature.ts';
import { postcard } from '../neighbours/postcards.ts';
import type { Player } from '../Player.ts';
import { built, isOpen } from '../systems.ts';
import { table } from '../tables.ts';
import { sendMail } from './mail.ts';

declare module '../feature.ts' {
  interface PlayerState {
    achieve: AchieveState;
  }
}

export interface AchieveState {
  /** The last stage that was claimed, by the achievements' ids. */
  awarded: Record<number, number>;
  /** The last stage that she has been told of. Nothing as long as achievements are closed to her. */
  told: Record<number, number> | null;
}

built.add(SystemInfo.ACHIEVE);

/** Whose list is open: she wants to see her gold grow. */
const watching = new WeakSet<Player>();
const achievements = () => Object.values(table('AchieveConf'));

/** What players have done in all their days here. */
export default feature({
  name: 'achieve',
  // When all others know what she has.
  order: 950,
  create: (start: Start): AchieveState => ({ awarded: start === 'new' ? {} : { ...CLAIMED }, told: null }),

  enter: noticeOpening,
  beat: noticeOpening,

  heardOf(player, kind) {
    const { told } = player.state('achieve');
    if (!told) return;
    for (const row of achievements().filter(({ targets: [target] }) => target![0] === kind)) {
      const stage = reachedStage(player, row);
      const isNew = stage > (told[row.id] ?? 0);
      if (isNew || watching.has(player)) tell(player, [row]);
      if (!isNew) continue;
      told[row.id] = stage;
      player.push(ProtoMap.achieveNewFinish, recordOf(player, row));
    }
  },

  requests: [
    on(ProtoMap.achieveCList, player => tell(player, achievements())),

    on(ProtoMap.achieveGoldProcessSwitch, (player, { enable }) => {
      if (enable) watching.add(player);
      else watching.delete(player);
    }),

    on(ProtoMap.achieveGetAward, (player, { id }) => {
      const row = table('AchieveConf')[id];
      const { awarded } = player.state('achieve');
      const next = row && stagesOf(row)[awarded[id] ?? 0];
      if (!next || !isOpen(player, SystemInfo.ACHIEVE) || processOf(player, row) < next.targetCounts[0]!) return;
      awarded[id] = next.stage;
      tell(player, [row]);
      award(player, next.awards);
      const card = next.stage === 1 && postcard(row.title);
      if (card) sendMail(player, card);
    }),
  ],
});

/** What was reached before she could know of it needs no word of its own. */
function noticeOpening(player: Player): void {
  const state = player.state('achieve');
  if (state.told || !isOpen(player, SystemInfo.ACHIEVE)) return;
  state.told = Object.fromEntries(achievements().map(row => [row.id, reachedStage(player, row)]));
  tell(player, achievements());
}

/** One without stages has a single one. */
function stagesOf({ id, hasStage, targets, awards }: AchieveConf): AchieveStageConf[] {
  if (hasStage) return Object.values(table('AchieveStageConf')[id]!);
  return [{ stage: 1, targetCounts: [targets[0]![2]], awards }];
}

function processOf(player: Player, { targets: [target] }: AchieveConf): number {
  return total(player, target![0], target![1]);
}

function reachedStage(player: Player, row: AchieveConf): number {
  const process = processOf(player, row);
  return stagesOf(row).filter(({ targetCounts }) => process >= targetCounts[0]!).length;
}

function recordOf(player: Player, row: AchieveConf): Achieve {
  const awardedStage = player.state('achieve').awarded[row.id] ?? 0;
  return { id: row.id, process: processOf(player, row), awardedStage };
}

function tell(player: Player, rows: readonly AchieveConf[]): void {
  player.push(ProtoMap.achieveList, { list: rows.map(row => recordOf(player, row)) });
}

/** After some weeks. */
const CLAIMED = { 1: 4, 2: 1, 3: 4, 4: 1, 5: 1, 8: 2, 9: 2, 10: 3, 11: 1, 12: 1, 16: 2, 19: 1 };
