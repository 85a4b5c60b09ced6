import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { PlotConfHelp } from '#config/helpers/PlotConfHelp';
import type { ClosetConf } from '#config/rows/closet';
import { App } from '#core/App';
import type { Situations } from '../Evening.ts';

/** She puts this on, and again whenever a button has undressed her. */
function wears(pieces: () => readonly ClosetConf[]): void {
  const { tempModel } = App.getModel('DressUpModel');
  App.TimerMgr.doTimer(300, 0, () => tempModel.selectMaxClosets(pieces(), true), tempModel);
}

const CHARM = 1;
const best = (must: ClosetConf | null = null) => App.getModel('ClosetModel').getClotheMaxList(CHARM, must);

export default {
  DressUpView: { 'she has changed': () => wears(() => ClosetConfHelp.getConfListBySuitId(10018)!) },
  PlotClothesTipsView: {
    'dressed for the stage': () => {
      const rule = PlotConfHelp.getPlotMatchRuleConf(18)!;
      wears(() => best(ClosetConfHelp.getClosetConf(rule.clothes)));
      return [rule];
    },
  },
} satisfies Situations;
