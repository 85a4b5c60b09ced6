import { GuardHeartConfHelp } from '#config/helpers/GuardHeartConfHelp';
import { App } from '#core/App';
import { before, Sample, Samples, type Scenes, scene } from '#look';
import type { GuardHeartCard } from './album/GuardHeartCard.ts';

/** A card's page, as it is after the first time. */
const page = (id: number, tab: number, change = {}) =>
  before(400, () => {
    App.getModel('CommModel').setClientDataByKey('opened_GuardHeartInfoView', 1);
    Object.assign(App.getModel('GuardHeartModel').getCardData(id)!, change);
    App.ViewMgr.open(App.ViewConf.GuardHeartInfoView, [GuardHeartConfHelp.getGuardHeartConf(id), tab]);
  });

/** The scarf that she knits is the last piece of its suit. */
const asleep = before(1950, () => {
  App.getCtrl('ClothesMakeCtrl').CMakeClothesMake(110012);
  const wake = () => App.ViewMgr.open(App.ViewConf.NewGuardHeartActivationTipsView);
  App.TimerMgr.doTimer(400, 1, wake, App);
});

export default {
  'card-asleep': asleep,
  'card-level': page(10023, 0),
  'card-held-back': page(10009, 0),
  'card-complete': page(10020, 0, { level: 15 }),
  'card-skill-complete': page(10020, 1, { skills: [{ index: 1, skillLevel: 5 }] }),
  'cards-carried': scene<Record<'gold' | 'lilac' | 'silver', GuardHeartCard>>(
    <Samples>
      <Sample name="GuardHeartCard">
        <component id="gold" class="GuardHeartCard" />
        <component id="lilac" class="GuardHeartCard" />
        <component id="silver" class="GuardHeartCard" />
      </Sample>
    </Samples>,
    cards => {
      const show = () => {
        for (const [name, id] of [
          ['gold', 10023],
          ['lilac', 10020],
          ['silver', 10009],
        ] as const) {
          // biome-ignore format: a table
          cards[name].data = App.getModel('GuardHeartModel').getCardData(id)!;
        }
      };
      App.TimerMgr.doTimer(800, 1, show, cards);
    },
  ),
} satisfies Scenes;
