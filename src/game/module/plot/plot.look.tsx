import { ViewConf } from '#common/ViewConf';
import { PlotConfHelp } from '#config/helpers/PlotConfHelp';
import { App } from '#core/App';
import { before, type Scenes } from '#look';
import type { PlotList } from './chapter/PlotList.ts';
import type { PlotView } from './chapter/PlotView.ts';
import type { PlotClothesTipsView } from './contest/PlotClothesTipsView.ts';

/** The chapter with one of its sections unfolded. */
const unfolded = (chapter: number, section: number) =>
  before(1900, () => {
    const view = App.ViewMgr.open<PlotView>(ViewConf.PlotView, [chapter])!;
    App.TimerMgr.doTimer(600, 1, () => (view.list.getRow(section - 1) as unknown as PlotList).unfold(), view);
  });

/** She has put on what she has for a contest. */
const dressed = (contest: number) =>
  before(1900, () => {
    const view = App.ViewMgr.open<PlotClothesTipsView>(ViewConf.PlotClothesTipsView, [
      PlotConfHelp.getPlotMatchRuleConf(contest),
    ])!;
    const best = App.getModel('ClosetModel').getClotheMaxList(1);
    App.TimerMgr.doTimer(300, 1, () => App.getModel('DressUpModel').tempModel.selectMaxClosets(best), view);
  });

export default {
  'contest-mirror': dressed(18),

  'plot-contest': unfolded(3, 6),
  'plot-read': unfolded(1, 2),
} satisfies Scenes;
