import { type DisplayObject, type StageTouch, stage } from '#engine';
import { App } from '../App.ts';
import { needClass } from '../findClass.ts';
import { Log } from '../Log.ts';
import { ObjectPool } from '../ObjectPool.ts';
import { TimerMgr } from '../time/TimerMgr.ts';
import { AnchorUtil } from './AnchorUtil.ts';

type ButtonShader = InstanceType<ReturnType<typeof needClass<'ButtonShader'>>>;

/** Marks that the window base, list rows and the tap on the stage look for. */
export interface TouchMarks {
  /** A tap on it makes the click sound. */
  clickSound?: boolean;
  buttonShader?: ButtonShader | null;
}

/** Nothing in the stage takes touches until `unlock`, however often it was locked. */
export function lock(): void {
  setTouchable(false);
  Log.trace('锁定~~~~');
}

export function unlock(): void {
  setTouchable(true);
  Log.trace('解锁~~~~');
}

function setTouchable(on: boolean): void {
  stage.touchChildren = App.StageUtils.getUIStage().touchChildren = on;
}

/** The button turns grey while it is pressed. */
export function addButtonShader(button: DisplayObject & TouchMarks): void {
  if (button.buttonShader) button.buttonShader.unbindDisplayObj(false);
  else button.buttonShader = ObjectPool.pop(needClass('ButtonShader'));
  button.buttonShader.bindDisplayObj(button);
}

/** For a part whose window listens to itself; what `addTouchEvent` listens to clicks anyway. */
export function addButtonClickSound(object: DisplayObject & TouchMarks): void {
  object.clickSound = true;
}

/** Shows where the finger tapped; of several taps within a tick only the last. */
export function addTouchEff(touch: StageTouch): void {
  const timer = TimerMgr.getInstance();
  timer.removeDelayFrame(showTap, stage);
  timer.setDelayFrame(1, showTap, stage, [touch.stageX, touch.stageY]);
}

function showTap(x: number, y: number): void {
  const clip = new (needClass('MovieClip'))();
  clip.useHitTest = clip.touchEnabled = false;
  clip.x = x;
  clip.y = y;
  AnchorUtil.setAnchor(clip, 0.5);
  stage.addChild(clip);
  clip.playFile('assets/mc/eff_click', 1, null, true);
}
