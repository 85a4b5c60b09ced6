import { PlotConfHelp } from '#config/helpers/PlotConfHelp';
import { App } from '#core/App';
import type { Situations } from '../Evening.ts';
import { having } from '../having.ts';

/** Her shops have to earn gold for it. */
const BUSINESS = 14;

export default {
  PlotView: {
    'the next chapter is open': having(player => {
      player.state('goals').current = 20;
      player.state('plot').sectionId = 19;
    }),
    'her shops have earned enough': game => {
      having(player => {
        const { chapterId } = PlotConfHelp.getPlotSectionConf(BUSINESS)!;
        Object.assign(player.state('plot'), { sectionId: BUSINESS, chapterId, goldBefore: -1e9 });
      })(game);
      // She has walked there before.
      game.openWindow('PlotView');
      game.pass(5000);
      App.ViewMgr.clear();
    },
  },
} satisfies Situations;
