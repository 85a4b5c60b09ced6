import { BusinessScoreAnimTipsView } from './BusinessScoreAnimTipsView.ts';
import { BusinessScoreList } from './BusinessScoreList.ts';
import { BusinessScoreRewardList } from './BusinessScoreRewardList.ts';
import { BusinessScoreRewardTipsView } from './BusinessScoreRewardTipsView.ts';
import { BusinessScoreTipsInfo } from './BusinessScoreTipsInfo.ts';
import { BusinessScoreTipsView } from './BusinessScoreTipsView.ts';
import { BusinessScoreView } from './BusinessScoreView.ts';
import { BusinessScoreRewardItemList, BusinessScoreTipsInfoItemList } from './cells.ts';
import { NewBusinessScoreAnimTipsView } from './NewBusinessScoreAnimTipsView.ts';
import { ScoreDrums } from './ScoreDrums.ts';

export default {
  BusinessScoreAnimTipsView,
  BusinessScoreList,
  BusinessScoreRewardItemList,
  BusinessScoreRewardList,
  BusinessScoreRewardTipsView,
  BusinessScoreTipsInfo,
  BusinessScoreTipsInfoItemList,
  BusinessScoreTipsView,
  BusinessScoreView,
  NewBusinessScoreAnimTipsView,
  ScoreDrums,
};
