import { clock, type DisplayObject, Ease, Ev, Group, Image, stage, Tween, type TweenProps } from '#engine';
import { App } from '../App.ts';
import { getClass } from '../classes.ts';
import { catchSecondTap } from '../stage/doubleTap.ts';

const FADE = 200;
const POPUP_FADE = 120;
const SHRUNK = 0.92;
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
  whenWhole(stage, () => fade(picture));
}

/** Calls back as soon as no picture that shows there is still on its way. */
export function whenWhole(place: DisplayObject, then: () => void): void {
  const end = clock.now + PATIENCE;
  const look = () => {
    if (clock.now < end && lacksPictures(place)) return;
    clock.offTick(look);
    then();
  };
  clock.onTick(look);
}

function lacksPictures(object: DisplayObject): boolean {
  if (!object.visible) return false;
  if (object instanceof Image) return object.isComing;
  return object instanceof Group && object.children.some(lacksPictures);
}

/** The window, or a part of it, fades where it stands. It may go at once. */
export function fadeOutWindow(window: Group, ms = FADE): void {
  // All of the stage may fade already.
  if (window.parent && latest !== clock.now) fade(stay(window, window), {}, ms);
}

/** What windows have shown, as long as they move on. */
const left = new WeakMap<Group, Image>();

/**
 * The place where the window stands moves on by so much, and the window with it into view, as soon as it has its pictures.
 * What it has shown until now moves out at the other side.
 */
export function moveOnWindow(window: Group, by: number, ms: number): void {
  if (!window.parent || latest === clock.now) return;
  left.get(window)?.removeFromParent();
  const picture = stay(window, window);
  left.set(window, picture);
  whenWhole(window, () => {
    // The window has gone, or moves on once more.
    if (!picture.parent) return;
    picture.y += by;
    Tween.get<Group>(picture.parent, { override: true })
      .set({ scrollY: by })
      .to({ scrollY: 0 }, ms, Ease.quadOut)
      .call(() => picture.removeFromParent());
  });
}

/** A popup fades too, and draws back a little. What darkens the game behind it fades by itself. */
export function fadeOutPopup(window: Group): void {
  if (!window.parent) return;
  const Shade = getClass('Shade');
  const shades = window.children.filter(child => child.visible && Shade && child instanceof Shade);
  const fills = (part: DisplayObject) => part.width >= window.width && part.height >= window.height;
  // The edges of what is as large as the screen must not show.
  if (window.children.some(part => !shades.includes(part) && fills(part))) return fadeOutWindow(window);
  for (const shade of shades) shade.visible = false;
  const picture = stay(window, window);
  for (const shade of shades) shade.visible = true;
  const [x, y] = [window.width / 2, window.height / 2];
  Object.assign(picture, { x: picture.x + x, y: picture.y + y, anchorX: x, anchorY: y });
  fade(picture, { scaleX: SHRUNK, scaleY: SHRUNK }, POPUP_FADE);
}

/** What takes another thing's place comes softly. */
export function fadeIn(object: DisplayObject, ms = FADE): void {
  Tween.get(Object.assign(object, { alpha: 0 }), { override: true }).to({ alpha: 1 }, ms, Ease.quadOut);
}

/** A part of a window comes or goes. */
export function showSoftly(part: Group, show: boolean, ms = FADE): void {
  if (part.visible === show) return;
  if (part.stage && show) fadeIn(part, ms);
  else if (part.stage) fadeOutWindow(part, ms);
  part.visible = show;
}

/** The picture lies right above the object given second. Until it fades nobody taps what she doesn't see yet. */
function stay(object: Group, below: Group): Image {
  const texture = App.RenderTextureManager.pop().draw(object);
  const picture = new Image(texture);
  picture.touchEnabled = true;
  picture.includeInLayout = false;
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

function fade(picture: Image, to: TweenProps<Image> = {}, ms = FADE): void {
  picture.touchEnabled = false;
  Tween.get(picture)
    .to({ ...to, alpha: 0 }, ms)
    .call(() => picture.removeFromParent());
}
