import { PlotAddSpeedTipsView } from './advice/PlotAddSpeedTipsView.ts';
import { PlotRecommendTipsView } from './advice/PlotRecommendTipsView.ts';
import { PlotGetwayChild, PlotRecommendTipsList } from './advice/rows.ts';
import { PlotChapterList } from './chapter/PlotChapterList.ts';
import { PlotList } from './chapter/PlotList.ts';
import { PlotRewardTipsList, PlotRewardTipsView } from './chapter/PlotRewardTipsView.ts';
import { PlotView } from './chapter/PlotView.ts';
import { PlotClothesTipsView } from './contest/PlotClothesTipsView.ts';
import { PlotNotDressTipsView } from './contest/PlotNotDressTipsView.ts';

export default {
  PlotAddSpeedTipsView,
  PlotChapterList,
  PlotClothesTipsView,
  PlotGetwayChild,
  PlotList,
  PlotNotDressTipsView,
  PlotRecommendTipsList,
  PlotRecommendTipsView,
  PlotRewardTipsList,
  PlotRewardTipsView,
  PlotView,
};
