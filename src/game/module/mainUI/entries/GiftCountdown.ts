import { TimeLimitGiftEvents } from '#common/events/TimeLimitGiftEvents';
import { App } from '#core/App';
import { DateUtils } from '#core/time/DateUtils';
import { TimeFormat } from '#core/time/dateTexts';
import type { Group, Label } from '#engine';

/** What an entry has for it. */
interface Clock {
  grpTime: Group;
  labTime: Label;
  /** Its picture and its name. */
  grpInfo: Group;
}

/** They make room for the time below them. */
const RAISED = 8;

/** How long the first of the running gifts can still be bought. */
export class GiftCountdown {
  constructor(private readonly clock: Clock) {}

  start(): void {
    App.getModel('TimeLimitGiftModel').addEventListen(
      TimeLimitGiftEvents.ACTOR_TIME_LIMIT_GIFT_CHANGE,
      this.restart,
      this,
      true,
    );
  }

  stop(): void {
    App.getModel('TimeLimitGiftModel').removeAll(this);
    App.TimerMgr.removeAll(this);
    this.show(false);
  }

  private restart(): void {
    App.TimerMgr.remove(this.tick, this);
    this.show(this.left > 0);
    if (!this.clock.grpTime.visible) return;
    App.TimerMgr.doTimer(1000, 0, this.tick, this);
    this.tick();
  }

  /** In seconds. */
  private get left(): number {
    const end = App.getModel('TimeLimitGiftModel').getEndTime();
    return end ? (DateUtils.formatClientTime(end) - App.GameLogic.serverTime) / 1000 : 0;
  }

  private tick(): void {
    const { left } = this;
    if (left <= 0) return this.restart();
    this.clock.labTime.text = `剩余:${App.DateUtils.getFormatBySecond(left, TimeFormat.ROUGH, true)}`;
  }

  private show(on: boolean): void {
    const { grpTime, grpInfo } = this.clock;
    grpTime.visible = grpTime.includeInLayout = on;
    grpInfo.top = on ? -RAISED : 0;
  }
}
