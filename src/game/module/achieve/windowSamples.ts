import type { ViewConf } from '#common/ViewConf';

/** What the windows of this folder are opened with by those who only want to see them. */
export default {
  AchieveNewTaskTips: () => [{ id: 10, process: 5, awardedStage: 2 }],
} satisfies Partial<Record<keyof typeof ViewConf, () => unknown[]>>;
