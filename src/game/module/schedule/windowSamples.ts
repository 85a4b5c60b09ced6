import type { ViewConf } from '#common/ViewConf';
import { ScheduleConfHelp } from '#config/helpers/ScheduleConfHelp';

const trip = (id: number) => ScheduleConfHelp.getScheduleTaskConf(id);

/** What the windows of this folder are opened with by those who only want to see them. */
export default {
  ScheduleAddTipsView: () => [2],
  ScheduleExistTipsView: () => [trip(4)],
  ScheduleFinishTipsView: () => [{ id: 11, uniqueId: 0, costTime: 900, endTime: 0, canFinish: true }],
  ScheduleTipsView: () => [null, null, null],
  ScheduleLuckTipsView: () => [1101, true],
  ScheduleLuckTaskTipsView: () => [101],
  ScheduleNewTipsView: () => [[trip(4), trip(5)]],
  ScheduleUpgradeTipsView: () => [2, 4, 5],
} satisfies Partial<Record<keyof typeof ViewConf, () => unknown[]>>;
