import { App } from '#core/App';

const first = () => [App.getModel('BusinessScoreModel').getProcessesList()[0]];

/** The first shop's score. */
export default {
  BusinessScoreRewardTipsView: first,
  BusinessScoreAnimTipsView: first,
  NewBusinessScoreAnimTipsView: first,
};
