import { App } from '#core/App';
import { BaseUxLayer } from '#core/windows/BaseUxLayer';
import type { BaseUxView } from '#core/windows/BaseUxView';
import { Image, type RenderTexture } from '#engine';

declare module '#core/App' {
  interface Services {
    LayerManager: typeof LayerManager;
  }
}

/** The layers that windows lie on. Scenes put them on the screen; they last for the whole run. */
export class LayerManager {
  /** The worlds beneath the interface: the city, the home. It lies on the stage itself. */
  static readonly GAME_SCENE = layer('GAME_SCENE');
  /** Panels within the main screen, with which it comes and goes. */
  static readonly UI_SCENE = layer('UI_SCENE');
  /** The main screen. */
  static readonly UI_MAIN = layer('UI_MAIN');
  static readonly UI_SYSTEM = layer('UI_SYSTEM');
  /** Windows over a feature's window. */
  static readonly UI_BEFORE_SYSTEM = layer('UI_BEFORE_SYSTEM');
  static readonly UI_POPUP = layer('UI_POPUP');
  /** Panels beneath the popups. */
  static readonly UI_BEHIND_POPUP = layer('UI_BEHIND_POPUP');
  /** Tips and message boxes, and what flies across the interface. */
  static readonly UI_TIPS = layer('UI_TIPS');
  static readonly UI_GUIDE = layer('UI_GUIDE');
  static readonly GM = layer('GM');
  /** The loading screen. It lies on the stage itself, above everything. */
  static readonly UI_LOADING = layer('UI_LOADING');
  static readonly NET_RECONNECT = layer('NET_RECONNECT');

  /** The name of the picture that a window has behind it. */
  static readonly SNAP_IMAGE_NAME = 'Snap_background';

  /** Puts a picture of the game as it is now behind the window, which may not have come to its layer yet. */
  static addSnapTexture(window: BaseUxView): void {
    const { StageUtils, RenderTextureManager } = App;
    const root = LayerManager.GAME_SCENE.children.length ? StageUtils.getStage() : StageUtils.getUIStage();
    const texture = RenderTextureManager.pop();
    const { visible } = window;
    window.visible = false;
    texture.draw(root);
    window.visible = visible;

    LayerManager.removeSnapTexture(window);
    const image = new Image(texture);
    image.name = LayerManager.SNAP_IMAGE_NAME;
    const origin = root.localToStage(0, 0);
    Object.assign(image, window.myParent!.stageToLocal(origin.x, origin.y));
    window.addChildAt(image, 0);
  }

  static removeSnapTexture(window: BaseUxView): void {
    const image = window.getChildByName(LayerManager.SNAP_IMAGE_NAME) as Image | null;
    if (!image) return;
    App.RenderTextureManager.push(image.source as RenderTexture);
    image.source = null;
    image.removeFromParent();
  }
}

function layer(name: string): BaseUxLayer {
  return Object.assign(new BaseUxLayer(), { name });
}
