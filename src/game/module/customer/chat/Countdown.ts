import { App } from '#core/App';
import { formatLang } from '#core/texts/StringUtils';
import { DateUtils } from '#core/time/DateUtils';
import { TimeFormat } from '#core/time/dateTexts';
import { type Group, type Label, Tween } from '#engine';
import { type MessageRow, secondsLeft } from '../CustomerModel.ts';

/** From then on one sees the guest write. */
const WRITING = 5;
const HOUR = 3600;
const HOP = { rest: 10, height: 10, ms: 150 };

interface Parts {
  labWait: Label;
  btnAdd: Group;
  grpDots: Group;
}

/** Tells when the guest will answer, and shows her writing just before. */
export class Countdown {
  private message: MessageRow | null = null;

  constructor(
    private readonly parts: Parts,
    private readonly done: () => void,
  ) {}

  start(message: MessageRow): void {
    this.stop();
    this.message = message;
    this.tick();
    if (this.message) App.TimerMgr.doTimer(DateUtils.MS_PER_SECOND, 0, this.tick, this);
  }

  stop(): void {
    this.message = null;
    App.TimerMgr.removeAll(this);
    const { grpDots } = this.parts;
    grpDots.visible = false;
    for (const dot of grpDots.children) {
      Tween.removeTweens(dot);
      dot.y = HOP.rest;
    }
  }

  private tick(): void {
    const { labWait, btnAdd, grpDots } = this.parts;
    const left = secondsLeft(this.message!);
    const isWriting = left <= WRITING;
    if (isWriting && !grpDots.visible) this.hop(0);
    grpDots.visible = isWriting;
    labWait.visible = btnAdd.visible = !isWriting;
    const wait = left - WRITING;
    const time = App.DateUtils.getFormatBySecond(wait, wait < HOUR ? TimeFormat.MINUTES : TimeFormat.CLOCK);
    labWait.text = isWriting ? '' : formatLang(App._T.find('CustomerTips1'), time);
    if (left > 0) return;
    this.stop();
    this.done();
  }

  /** One dot after the other, without end. */
  private hop(index: number): void {
    const { children } = this.parts.grpDots;
    const dot = children[index]!;
    const { rest, height, ms } = HOP;
    Tween.get(dot, { override: true })
      .to({ y: rest - height }, ms)
      .wait(ms)
      .to({ y: rest }, ms)
      .call(() => this.message && this.hop((index + 1) % children.length));
  }
}
