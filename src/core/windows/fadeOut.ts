import { clock, type DisplayObject, Ev, Group, Image, stage, Tween } from '#engine';
import { App } from '../App.ts';
import { catchSecondTap } from '../stage/doubleTap.ts';

const FADE = 200;
/** On a slow line the next place shows as far as it has come. */
const PATIENCE = 600;

let latest = Number.NaN;

/** All that shows now stays as a picture until the next place has its own, and fades over that. */
export function fadeOutStage(): void {
  // One place may lead on to another at once: what the player has seen was before both.
  if (latest === clock.now) return;
  latest = clock.now;
  catchSecondTap();
  const picture = stay(stage, App.StageUtils.getUIStage());
  const end = clock.now + PATIENCE;
  const look = () => {
    if (clock.now < end && lacksPictures(stage)) return;
    clock.offTick(look);
    fade(picture);
  };
  clock.onTick(look);
}

function lacksPictures(object: DisplayObject): boolean {
  if (!object.visible) return false;
  if (object instanceof Image) return object.isComing;
  return object instanceof Group && object.children.some(lacksPictures);
}

/** The window fades where it stands. It may close at once. */
export function fadeOutWindow(window: Group): void {
  if (window.parent) fade(stay(window, window));
}

/** The picture lies right above the object that is given second. */
function stay(object: Group, below: Group): Image {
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
  return host.addChildAt(picture, host.children.indexOf(below) + 1);
}

function fade(picture: Image): void {
  Tween.get(picture)
    .to({ alpha: 0 }, FADE)
    .call(() => picture.removeFromParent());
}
