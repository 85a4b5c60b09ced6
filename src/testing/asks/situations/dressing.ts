import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { GuardHeartConfHelp } from '#config/helpers/GuardHeartConfHelp';
import { PlotConfHelp } from '#config/helpers/PlotConfHelp';
import type { ClosetConf } from '#config/rows/closet';
import { App } from '#core/App';
import type { Situations } from '../Evening.ts';

const TEA_PARTY = 10020;
const CONTEST = 18;

/** She puts this on, and again whenever a button has undressed her. */
function wears(putOn: () => void): void {
  App.TimerMgr.doTimer(300, 0, putOn, App.getModel('DressUpModel').tempModel);
}

function wearsHerBest(must: ClosetConf | null = null): void {
  const { tempModel } = App.getModel('DressUpModel');
  wears(() => tempModel.selectMaxClosets(App.getModel('ClosetModel').getClotheMaxList(1, must), true));
}

export default {
  DressUpView: { 'she has changed': () => wears(() => App.getModel('DressUpModel').tempModel.selectSuit(10018)) },
  ArenaClothesTipsView: { 'she changes both outfits': () => wearsHerBest() },
  PlotClothesTipsView: {
    'she is dressed': () => {
      const rule = PlotConfHelp.getPlotMatchRuleConf(CONTEST)!;
      wearsHerBest(ClosetConfHelp.getClosetConf(rule.clothes));
      return [rule];
    },
  },
  GuardHeartInfoView: { 'her skills': () => [GuardHeartConfHelp.getGuardHeartConf(TEA_PARTY), 1] },
} satisfies Situations;
