import { App } from '#core/App';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import { type Parts, Tween } from '#engine';
import { BIG_REWARD_SCRIPT_ID } from '../GiftOpenLinesMgr.ts';
import { fadeLine, hideLine, lineOf, STANDS, showLine } from './speak.ts';

export interface GiftGameBigBox extends Parts<'bigGiftSkin'> {}

/** The great box, for whoever gets far enough. */
export class GiftGameBigBox extends BaseUxComponent {
  static readonly BIG_REWARD_SCRIPT_ID = BIG_REWARD_SCRIPT_ID;

  shakes = 0;

  constructor() {
    super();
    this.skinName = 'bigGiftSkin';
  }

  say(script: number, personality: number, delay = 0): void {
    const line = lineOf(script, personality);
    App.TimerMgr.doTimer(Math.max(1, delay), 1, () => this.speak(line), this);
  }

  private speak(line: string): void {
    this.shock();
    if (!line) return;
    showLine(this, line);
    App.TimerMgr.doTimer(STANDS, 1, () => fadeLine(this), this);
  }

  hideTalk(): void {
    App.TimerMgr.removeAll(this);
    hideLine(this);
  }

  shock(): void {
    this.shakes++;
    App.EffectUtils.shake(this.imgBox, 3, 10, 50);
  }

  reset(): void {
    this.hideTalk();
    Tween.removeTweens(this.imgBox);
    Object.assign(this.imgBox, { visible: true, rotation: 0 });
    this.shakes = 0;
  }
}
