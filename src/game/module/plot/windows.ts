import { PlotChapterList } from './chapter/PlotChapterList.ts';
import { PlotList } from './chapter/PlotList.ts';
import { PlotView } from './chapter/PlotView.ts';
import { PlotClothesTipsView } from './contest/PlotClothesTipsView.ts';
import { PlotNotDressTipsView } from './contest/PlotNotDressTipsView.ts';

export default {
  PlotChapterList,
  PlotClothesTipsView,
  PlotList,
  PlotNotDressTipsView,
  PlotView,
};
