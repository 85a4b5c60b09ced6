import { BusinessScoreList } from './BusinessScoreList.ts';
import { BusinessScoreRewardList } from './BusinessScoreRewardList.ts';
import { BusinessScoreRewardTipsView } from './BusinessScoreRewardTipsView.ts';
import { BusinessScoreTipsInfo } from './BusinessScoreTipsInfo.ts';
import { BusinessScoreTipsView } from './BusinessScoreTipsView.ts';
import { BusinessScoreView } from './BusinessScoreView.ts';
import { BusinessScoreRewardItemList, BusinessScoreTipsInfoItemList } from './cells.ts';
import { BusinessScoreAnimTipsView } from './show/BusinessScoreAnimTipsView.ts';
import { NewBusinessScoreAnimTipsView } from './show/NewBusinessScoreAnimTipsView.ts';
import { ScoreDrums } from './show/ScoreDrums.ts';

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
