import { type DisplayObject, Ease, Tween } from '#engine';

/** How far the panel reaches up from the lower edge. */
const HEIGHT = 675;
/** Its birds sit above it, and its sky goes on below the edge. */
const BEYOND = 180;
const SLIDE = 500;

/** What the player can use of the screen. */
const edge = (panel: DisplayObject) => panel.parent!.height;

export function slideIn(panel: DisplayObject): void {
  // The window has just come onto the stage.
  panel.parent!.validateNow();
  panel.y = edge(panel) + BEYOND;
  Tween.get(panel, { override: true }).to({ y: edge(panel) - HEIGHT }, SLIDE, Ease.quadOut);
}

export function slideOut(panel: DisplayObject, done: () => void): void {
  Tween.get(panel, { override: true })
    .to({ y: edge(panel) + BEYOND }, SLIDE, Ease.quadIn)
    .call(done);
}

/** The screen has another size. */
export function putDown(panel: DisplayObject): void {
  Tween.removeTweens(panel);
  panel.y = edge(panel) - HEIGHT;
}
