import { AchieveEvents } from '#common/events/AchieveEvents';
import { App } from '#core/App';
import { Tween } from '#engine';
import type { GameSceneView } from '../GameSceneView.ts';
import { GameSceneState } from '../light/GameSceneLight.ts';
import { GameSceneStateObj } from '../light/GameSceneStateObj.ts';

/** With the sky. */
const FADE = 15_000;

/** The player's achievements stand above her city by night. */
export function showStars(map: GameSceneView): void {
  const { scrollerStarrySky: sky, listStars } = map;
  const { StarrySkyMgr } = App;
  sky.alpha = 0;
  sky.visible = false;
  new GameSceneStateObj(
    sky,
    (light, ms, done) => {
      const alpha = light === GameSceneState.NIGHT ? 1 : 0;
      sky.visible = true;
      Tween.get(sky, { override: true })
        .to({ alpha }, ms)
        .set({ visible: alpha > 0 })
        .call(done);
    },
    0,
    FADE,
  );
  StarrySkyMgr.bindStarList(listStars);
  const achievements = App.getModel('AchieveModel');
  const update = () => StarrySkyMgr.initStarByList(achievements.getAchieveList());
  achievements.addEventListen(AchieveEvents.UPDATE_ACHIEVE_LIST, update, map, true);
  achievements.addEventListen(AchieveEvents.PLAY_ADD_STAR, (id: number) => StarrySkyMgr.addStarById(id), map);
}
