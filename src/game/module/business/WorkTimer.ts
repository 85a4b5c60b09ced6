import { shopTips } from '#common/shopTips';
import { secondsUntil } from '#config/helpers/BusinessConfHelp';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { TimeFormat } from '#core/time/dateTexts';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import { type Parts, Tween } from '#engine';

export interface Work {
  /** "装修中" */
  name: string;
  /** When it ends, in the server's seconds. */
  end: number;
  /** How many seconds it takes as a whole. */
  total: number;
  /** Asks the server to end it now; the player has agreed to the price. */
  hurry(): void;
  ended(): void;
}

export interface WorkTimer extends Parts<'WorkTimerSkin'> {}

/** Counts down what is being built or made, and offers to end it now. Three marks hop meanwhile, one after the other. */
export class WorkTimer extends BaseUxComponent {
  private work: Work | null = null;
  private nextMark = 1;

  constructor() {
    super();
    this.skinName = 'WorkTimerSkin';
    this.visible = false;
  }

  protected override initUI(): void {
    this.addTouchEvent(this.eTimeSpeedUpBtn, this.speedUp);
  }

  watch(work: Work): void {
    this.stop();
    this.work = work;
    this.visible = true;
    this.labWork.text = work.name;
    this.bar.maximum = work.total;
    this.showTime();
    App.TimerMgr.doTimer(100, 0, this.hop, this);
    if (this.secondsLeft >= 1) App.TimerMgr.doTimer(1000, 0, this.tick, this);
  }

  stop(): void {
    App.TimerMgr.removeAll(this);
    this.work = null;
    this.visible = false;
    this.nextMark = 1;
  }

  private get secondsLeft(): number {
    return this.work ? secondsUntil(this.work.end) : 0;
  }

  private showTime(): void {
    const left = this.secondsLeft;
    this.labTime.text = App.DateUtils.getFormatBySecond(left, TimeFormat.UNITS);
    this.bar.value = this.bar.maximum - left;
    this.eTimeSpeedUpBtn.visible = left >= 1;
  }

  private tick(): void {
    this.showTime();
    if (this.secondsLeft >= 1) return;
    const { work } = this;
    this.stop();
    work?.ended();
  }

  private hop(): void {
    const marks = this.grpWaiting.children;
    const mark = marks[this.nextMark]!;
    const rest = 17;
    Tween.get(mark, { override: true })
      .to({ y: rest - 5 * this.nextMark }, 300)
      .to({ y: rest }, 200);
    this.nextMark = this.nextMark + 1 < marks.length ? this.nextMark + 1 : 1;
  }

  private speedUp(): void {
    const { work } = this;
    if (work) shopTips(work.end, new CallFunc(work.hurry, work));
  }
}
