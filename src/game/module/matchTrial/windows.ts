import { MatchTrialChallengeNumTipsView } from './MatchTrialChallengeNumTipsView.ts';
import { MatchTrialCheckList } from './MatchTrialCheckList.ts';
import { MatchTrialClothesTipsView } from './MatchTrialClothesTipsView.ts';
import { MatchTrialItemList } from './MatchTrialItemList.ts';
import { MatchTrialView } from './MatchTrialView.ts';
import { ScentTab } from './ScentTab.ts';

export default {
  MatchTrialChallengeNumTipsView,
  MatchTrialCheckList,
  MatchTrialClothesTipsView,
  MatchTrialItemList,
  MatchTrialView,
  ScentTab,
};
