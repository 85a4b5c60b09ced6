import { Box, clock, type DisplayObject, Ease, Group, Image, stage, Tween } from '#engine';
import { RES_DIR_UI } from '../res/directories.ts';
import { lastTouched } from './doubleTap.ts';

/** So long nobody wonders whether the tap has arrived. */
const SOON = 300;
const [SIZE, TURN] = [56, 1600];
/** The place of a mark on what is wider is where the finger was. */
const WIDE = 420;

let end: (() => void) | null = null;

/**
 * Where the answer to a tap takes its time, a reel of thread turns on what was tapped, or on another button: what was tapped
 * may have closed with its window.
 */
export function showSlowTap(isWaiting: () => boolean, other?: DisplayObject): void {
  const touched = other ? { button: other, x: 0, y: 0 } : lastTouched();
  if (!touched) return;
  const { button, x, y } = touched;
  const since = clock.now;
  let sign: DisplayObject | null = null;
  const look = () => {
    if (!isWaiting() || !button.stage || !button.visible) return stop();
    if (sign || clock.now - since < SOON) return;
    const middle = button.localToStage(button.width / 2, button.height / 2);
    sign = newSign(button.width > WIDE ? { x, y } : middle);
    stage.addChild(sign);
  };
  const stop = () => {
    clock.offTick(look);
    sign?.removeFromParent();
    end = null;
  };
  end?.();
  end = stop;
  clock.onTick(look);
}

function newSign({ x, y }: { x: number; y: number }): Group {
  const half = SIZE / 2;
  const ground = Object.assign(new Box({ fill: 0xffffff, fillAlpha: 0.96 }, half), { width: SIZE, height: SIZE });
  const reel = Object.assign(new Image(`${RES_DIR_UI}login/com_load_reel.png`), {
    width: SIZE - 16,
    height: SIZE - 16,
  });
  Object.assign(reel, { anchorX: reel.width / 2, anchorY: reel.height / 2, x: half, y: half });
  const sign = Object.assign(new Group(), { touchEnabled: false, touchChildren: false, x: x - half, y: y - half });
  sign.addChild(ground);
  sign.addChild(reel);
  Tween.get<DisplayObject>(reel, { loop: true }).to({ rotation: 360 }, TURN, Ease.linear);
  return sign;
}
