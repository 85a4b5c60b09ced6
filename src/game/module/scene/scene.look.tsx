import { App } from '#core/App';
import { Ev } from '#engine';
import type { Scenes } from '#look';
import { GameSceneView } from './GameSceneView.ts';
import { GameSceneLight } from './light/GameSceneLight.ts';

/** `npm run look -- GameSceneView --args '[720,2]'` shows the map from there on, by night. */
export default {
  GameSceneView(x = 0, light = 1) {
    const map = new GameSceneView(App.LayerManager.GAME_SCENE);
    map.once(Ev.CREATED, () => {
      GameSceneLight.setGameSceneState(light, true);
      map.enterScene();
      App.TimerMgr.delayFrame(3, () => map.setCapture(x, 0), map);
      // The tasks that it leads to may not be open yet.
      App.TimerMgr.delayFrame(6, () => Object.assign(map.airShipObj, { visible: true }), map);
    });
    return map;
  },
} satisfies Scenes;
