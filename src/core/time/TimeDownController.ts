import { clock, type DisplayObject, Emitter, Ev, Label } from '#engine';
import { StringUtils } from '../texts/StringUtils.ts';
import { fillTimeToStr } from './dateTexts.ts';
import { TimerMgr } from './TimerMgr.ts';

/** What can show a countdown: a text, or a button with its label. */
export type CountdownTarget = DisplayObject & ({ text: string } | { label: string });
type Step = (target: CountdownTarget | null, left: number) => void;
type End = (target: CountdownTarget | null) => void;

/**
 * Counts a span down on one label, a second a step, and rests while the label is off the stage. The count goes on when
 * the label comes back, even one that was over: it then reports its end once more.
 */
export class TimeDownController extends Emitter {
  targetText = '{3}:{2}:{1}';
  /** The template's numbers get two digits. */
  needFill = true;
  /** The text is markup. */
  isHtml = false;
  formatFunc: ((left: number) => string) | null = null;

  totalTime = 0;
  showTime = 0;
  /** The target has left the stage. */
  alreadyRemove = false;

  private $startTime = Number.NaN;
  /** How often it was started. */
  private starts = 0;
  private $timerFun: Step | null = null;
  private $otherFun: Step | null = null;
  private $complete: End | null = null;
  private $callBackObj: unknown = null;

  constructor(
    private readonly $target: CountdownTarget | null = null,
    watchStage = true,
  ) {
    super();
    if (!watchStage) return;
    $target?.on(Ev.REMOVED, this.onRemoved, this);
    $target?.on(Ev.ADDED, this.onAdded, this);
  }

  get target(): CountdownTarget | null {
    return this.$target;
  }

  get isRuning(): boolean {
    return TimerMgr.getInstance().isExists(this.step, this);
  }

  start(
    span: number,
    onStep: Step | null = null,
    onEnd: End | null = null,
    receiver: unknown = null,
    otherStep: Step | null = null,
    startTime = clock.now,
  ): void {
    this.stop();
    this.starts++;
    this.totalTime = span;
    this.$timerFun = onStep;
    this.$complete = onEnd;
    this.$callBackObj = receiver;
    this.$otherFun = otherStep;
    this.$startTime = startTime;
    this.showTime = span + 1000;
    TimerMgr.getInstance().doTimer(1000, 0, this.step, this);
    this.step();
  }

  stop(): void {
    this.alreadyRemove = false;
    TimerMgr.getInstance().remove(this.step, this);
  }

  /**
   * Takes the next value to show: one second less than the last, or the time that is really left where the steps have
   * fallen behind it or run ahead.
   */
  get leftTime(): number {
    const next = Math.ceil(this.showTime / 1000) - 1;
    const real = Math.max(0, Math.ceil((this.totalTime - (clock.now - this.$startTime)) / 1000));
    this.showTime = Math.max(0, Math.abs(next - real) > 1 ? real : next) * 1000;
    return this.showTime;
  }

  setFormatFunc(format: ((left: number) => string) | null): void {
    this.formatFunc = format;
  }

  setTargetText(template: string): void {
    this.targetText = template;
  }

  private step(): void {
    const left = this.leftTime;
    this.show(this.formatFunc?.(left) || fillTimeToStr(left, this.targetText, this.needFill));
    const { starts } = this;
    this.$timerFun?.call(this.$callBackObj, this.$target, left);
    this.$otherFun?.call(this.$callBackObj, this.$target, left);
    // A callback that starts the next count keeps it.
    if (left > 0 || starts !== this.starts) return;
    this.stop();
    this.$complete?.call(this.$callBackObj, this.$target);
  }

  private show(text: string): void {
    const target = this.$target;
    if (!target) return;
    if (this.isHtml && target instanceof Label) target.textFlow = StringUtils.parseHtmlText(text);
    else if ('label' in target) target.label = text;
    else target.text = text;
  }

  private onRemoved(): void {
    this.stop();
    this.alreadyRemove = true;
  }

  private onAdded(): void {
    if (!this.alreadyRemove || Number.isNaN(this.$startTime)) return;
    this.start(this.totalTime, this.$timerFun, this.$complete, this.$callBackObj, this.$otherFun, this.$startTime);
  }
}
