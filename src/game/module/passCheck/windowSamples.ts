import type { ViewConf } from '#common/ViewConf';

/** What the windows of this folder are opened with by those who only want to see them. */
export default {
  PassCheckBuyRewardsTipsView: () => [2],
  PassCheckPositionTipsView: () => [10024],
} satisfies Partial<Record<keyof typeof ViewConf, () => unknown[]>>;
