import { App } from '#core/App';
import { before, type Scenes } from '#look';

/** Before the lighthouses, as in the game. */
const door = (tower: number) =>
  before(1900, () => {
    App.ViewMgr.open(App.ViewConf.TowerView);
    App.TimerMgr.doTimer(700, 1, () => App.ViewMgr.open(App.ViewConf.TowerChallengeTipsView, [tower]), App);
  });

export default { 'tower-door': door(1), 'tower-door-new': door(2) } satisfies Scenes;
