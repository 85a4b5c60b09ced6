import { Button, type DisplayObject, type StageTouch, stage } from '#engine';
import { SoundMgr } from '../sound/SoundMgr.ts';
import { spareTime } from '../time/spareTime.ts';
import { addTouchEff, type TouchMarks } from '../utils/touch.ts';
import { touchBegan } from './doubleTap.ts';

/** The finger is on something that can be pressed. When the tap is over, that may have gone with its window. */
let isOnButton = false;

/** Every tap shows where it was, and clicks on what can be pressed. */
export function listenToTaps(): void {
  stage.onFinger = (x, y, target) => {
    touchBegan(x, y, target);
    isOnButton = clicks(target);
  };
  stage.onTap = onTap;
}

function onTap(touch: StageTouch): void {
  const sound = SoundMgr.getInstance();
  // Browsers play nothing before the player's first touch.
  sound.bGetFocus = true;
  spareTime.tapped();
  if (isOnButton) sound.playUIClick();
  addTouchEff(touch);
}

/** A picture is touched for what it lies in. */
function clicks(target: DisplayObject): boolean {
  for (let object: (DisplayObject & TouchMarks) | null = target; object; object = object.parent) {
    if (object instanceof Button || object.clickSound) return true;
    if (object.touchEnabled) return false;
  }
  return false;
}
