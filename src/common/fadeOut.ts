import { App } from '#core/App';
import { Ev, type Group, Image, stage, Tween } from '#engine';

const FADE = 200;

/** All that shows now stays as a picture for a moment, and fades while the next place shows beneath it. */
export function fadeOutStage(): void {
  fadeOut(stage, App.StageUtils.getUIStage());
}

/** The window fades where it stands. It may close at once. */
export function fadeOutWindow(window: Group): void {
  if (window.parent) fadeOut(window, window);
}

/** The picture lies right above the object that is given second. */
function fadeOut(object: Group, below: Group): void {
  const texture = App.RenderTextureManager.pop().draw(object);
  const picture = new Image(texture);
  picture.touchEnabled = false;
  const host = below.parent!;
  const origin = object.localToStage(0, 0);
  Object.assign(picture, host.stageToLocal(origin.x, origin.y));
  picture.once(Ev.REMOVED, () => {
    Tween.removeTweens(picture);
    picture.source = null;
    App.RenderTextureManager.push(texture);
  });
  host.addChildAt(picture, host.children.indexOf(below) + 1);
  Tween.get(picture)
    .to({ alpha: 0 }, FADE)
    .call(() => picture.removeFromParent());
}
