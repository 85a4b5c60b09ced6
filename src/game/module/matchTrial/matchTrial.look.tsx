import { App } from '#core/App';
import { before, Sample, Samples, type Scenes, scene } from '#look';
import type { MatchTrialCheckList } from './MatchTrialCheckList.ts';

/** The salon the morning after. */
const tomorrow = before(1900, () => {
  App.getCtrl('ChatCtrl').CChat(0, '@newday');
  App.ViewMgr.open(App.ViewConf.MatchTrialView);
});

export default {
  'trial-tomorrow': tomorrow,
  'trial-levels': scene<Record<'passed' | 'next' | 'closed', MatchTrialCheckList>>(
    <Samples>
      <Sample name="MatchTrialCheckList">
        <component id="passed" class="MatchTrialCheckList" />
        <component id="next" class="MatchTrialCheckList" />
        <component id="closed" class="MatchTrialCheckList" />
      </Sample>
    </Samples>,
    levels => {
      for (const [i, name] of (['passed', 'next', 'closed'] as const).entries()) levels[name].data = { num: i + 3 };
    },
  ),
} satisfies Scenes;
