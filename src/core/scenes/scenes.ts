/*
 * Builds the stage for loading, login and the game: each `onEnter` adds its layers in the order of
 * its list and then opens a view. The layers belong to `App.LayerManager`, and the scenes share
 * them.
 */
import type { Group } from '#engine';
import { App } from '../App.ts';
import { BaseScene } from './BaseScene.ts';

export class LoadingScene extends BaseScene {
  override onEnter(): void {
    const { GAME_SCENE, UI_SYSTEM, UI_BEFORE_SYSTEM, UI_GUIDE, UI_TIPS, UI_LOADING, NET_RECONNECT } = App.LayerManager;
    // The lowest first, here as below.
    for (const layer of [GAME_SCENE, UI_SYSTEM, UI_BEFORE_SYSTEM, UI_GUIDE, UI_TIPS, UI_LOADING, NET_RECONNECT]) {
      this.addLayer(layer);
    }
    App.ViewMgr.open(App.ViewConf.LoadingView);
  }
}

export class LoginScene extends BaseScene {
  override onEnter(): void {
    const { UI_SYSTEM, UI_POPUP, UI_TIPS, UI_GUIDE } = App.LayerManager;
    // The guide lies above the tips here; in `LoadingScene` it is the other way round.
    for (const layer of [UI_SYSTEM, UI_POPUP, UI_TIPS, UI_GUIDE]) this.addLayer(layer);
    App.ViewMgr.open(App.ViewConf.LoginView);
  }
}

/** The game itself: the main screen with everything that opens over it. */
export class MainScene extends BaseScene {
  override onEnter(): void {
    const layers = App.LayerManager;
    for (const layer of [
      layers.UI_MAIN,
      layers.UI_SYSTEM,
      layers.UI_BEFORE_SYSTEM,
      layers.UI_BEHIND_POPUP,
      layers.UI_POPUP,
      layers.UI_TIPS,
      layers.UI_GUIDE,
      layers.UI_LOADING,
      layers.GM,
      layers.NET_RECONNECT,
    ]) {
      this.addLayer(layer);
    }
    const main = App.ViewMgr.open(App.ViewConf.MainUIView);
    // `UI_SCENE` isn't in the list above, because it goes inside the main view. Without a view or
    // its group this step is skipped.
    main?.part<Group>('grpViewContent')?.addChild(layers.UI_SCENE);
  }
}
