import { App } from '#core/App';
import { type DisplayObject, Ease, type Group, Tween } from '#engine';

interface Room {
  grpPattern: DisplayObject;
  grpPieces: DisplayObject;
  grpGarment: DisplayObject;
  grpLock: DisplayObject;
  grpDrawers: Group;
  imgNeedle: DisplayObject;
  imgSeam: DisplayObject;
}

const IN = 500;
const DRAWERS = 160;
const RUN = 900;
const STITCH = 60;
const SOUND = 'sewing';

/** The pattern comes from the left, the pieces from the right. */
export function layOut({ grpPattern, grpPieces, grpGarment, grpLock }: Room): void {
  App.SoundMgr.prepareUIEffect(SOUND);
  slide(grpPattern, -144);
  slide(grpPieces, 143);
  for (const part of [grpGarment, grpLock]) {
    Object.assign(part, { scaleX: 0.7, scaleY: 0.7, alpha: 0 });
    Tween.get(part, { override: true }).to({ scaleX: 1, scaleY: 1, alpha: 1 }, IN, Ease.quadOut);
  }
}

function slide(part: DisplayObject, from: number): void {
  const { x } = part;
  Object.assign(part, { x: x + from, alpha: 0 });
  Tween.get(part, { override: true }).to({ x, alpha: 1 }, IN, Ease.quadOut);
}

/** The drawers close, the needle runs, and the thread follows it. */
export function sew({ grpDrawers, imgNeedle, imgSeam, grpGarment }: Room, done: () => void): void {
  const { y } = imgNeedle;
  const { width, height } = imgSeam;
  const drawers = grpDrawers.y;
  Tween.get(grpDrawers, { override: true })
    .to({ y: drawers + 26, alpha: 0.6 }, DRAWERS, Ease.quadIn)
    .wait(RUN)
    .to({ y: drawers, alpha: 1 }, DRAWERS, Ease.quadOut);

  const stitches = Tween.get(imgNeedle, { override: true })
    .wait(DRAWERS)
    .call(() => App.SoundMgr.playUIEffect(SOUND));
  for (let i = 0; i < RUN / STITCH; i++) stitches.to({ y: y - 12 }, STITCH / 2).to({ y }, STITCH / 2);

  const thread = { part: 0 };
  const pull = () => (imgSeam.clip = { x: 0, y: 0, width: width * thread.part, height });
  pull();
  Tween.get(thread, { onChange: pull }).wait(DRAWERS).to({ part: 1 }, RUN);

  Tween.get(grpGarment, { override: true })
    .wait(DRAWERS)
    .to({ scaleX: 0.94, scaleY: 0.94 }, RUN)
    .to({ scaleX: 1, scaleY: 1 }, 300, Ease.backOut);
  // Also when the player has left meanwhile: she has given the order.
  App.TimerMgr.doTimer(DRAWERS + RUN, 1, done, grpDrawers, null, null, true);
}
