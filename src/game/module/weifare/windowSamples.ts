import type { ViewConf } from '#common/ViewConf';

/** What the windows of this folder are opened with by those who only want to see them. */
export default {
  WeifareView: () => [2],
  RechargeVipUpTipsView: () => [3, 4],
  WeifareMakeUpTipsView: () => [2, { type: 1, id: 1, count: 40 }, [1, 2], [2, 2], () => {}, {}, 1],
} satisfies Partial<Record<keyof typeof ViewConf, () => unknown[]>>;
