import { App } from '#core/App';
import { Ev } from '#engine';
import type { Scenes } from '#look';
import { GameSceneView } from './GameSceneView.ts';

/** `npm run look -- GameSceneView --args '[720]'` shows the map from there on. */
export default {
  GameSceneView(x = 0) {
    const map = new GameSceneView(App.LayerManager.GAME_SCENE);
    map.enterScene();
    map.once(Ev.CREATED, () => map.setCapture(x, 0));
    return map;
  },
} satisfies Scenes;
