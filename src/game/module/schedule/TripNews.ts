import type { ViewConf } from '#common/ViewConf';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';

/** In the order in which they are shown, whatever comes first. */
const WINDOWS = [
  'ScheduleFinishTipsView',
  'ScheduleLuckTipsView',
  'ScheduleUpgradeTipsView',
  'ScheduleNewTipsView',
] as const;
type Window = (typeof WINDOWS)[number] & keyof typeof ViewConf;

interface News {
  window: Window;
  params: unknown[];
}

/** What trips bring home, one popup after the other. */
export class TripNews {
  private readonly waiting: News[] = [];
  private current: Window | null = null;

  constructor(private readonly owner: object) {}

  add(window: Window, ...params: unknown[]): void {
    this.waiting.push({ window, params });
    this.waiting.sort((a, b) => WINDOWS.indexOf(a.window) - WINDOWS.indexOf(b.window));
    if (!this.isShowing) this.showNext();
  }

  /**
   * Behind an award a popup waits until that has closed. When a way to elsewhere has closed all windows at once, nobody
   * goes on with them: the next news does.
   */
  private get isShowing(): boolean {
    const { ViewMgr } = App;
    return this.current !== null && (ViewMgr.isShow(this.current) || ViewMgr.isShow('PopupView'));
  }

  private showNext(): void {
    // A log-out closes the window that shows; what else there was belongs to who has left.
    if (this.isShowing || App.ctrls.ScheduleCtrl !== this.owner) return;
    const next = this.waiting.shift();
    this.current = next?.window ?? null;
    if (next) App.ViewMgr.open(App.ViewConf[next.window], next.params, new CallFunc(this.closed, this));
  }

  /** What an event brings is asked for as its card closes, and has the screen first. */
  private closed(): void {
    this.current = null;
    // A tick later: the window manager has not finished with the closed window yet.
    App.Session.whenOver(() => App.TimerMgr.delayFrame(1, this.showNext, this));
  }
}
