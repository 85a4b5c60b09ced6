import type { ViewConf } from '../../ViewConf.ts';

const RULE = '每周一的清晨，小城会换上新的主题。选一套合适的衣服参赛，得分越高，名次越靠前。';

/** What the windows of this folder are opened with by those who only want to see them. */
export default {
  RuleTipsView: () => ['比赛规则', RULE],
} satisfies Partial<Record<keyof typeof ViewConf, () => unknown[]>>;
