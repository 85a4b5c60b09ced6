import { ArenaConfHelp } from '#config/helpers/ArenaConfHelp';
import { App } from '#core/App';
import { DateUtils } from '#core/time/DateUtils';

const NOON = 12 * DateUtils.MS_PER_HOUR;

/** Counts down to the moment at which the ladder opens again. */
export class Reopening {
  private isRunning = false;

  /** `show` gets the time that is left; nothing where nobody knows when. */
  constructor(private readonly show: (left: string | null) => void) {}

  /** False when the ladder should have been open for a while. */
  start(): boolean {
    if (this.isRunning) return true;
    const now = new Date(App.GameLogic.serverTime);
    const { weekEnding } = App.getModel('ArenaModel').getArenaInfo()?.base ?? {};
    if (weekEnding && now.getDay() === 0 && now.getHours() >= 12) {
      console.error('时尚天梯结算超时,当前时间超过周日12点');
      return false;
    }
    this.isRunning = true;
    App.TimerMgr.doTimer(1000, 0, this.tick, this);
    this.tick();
    return true;
  }

  stop(): void {
    this.isRunning = false;
    App.TimerMgr.remove(this.tick, this);
  }

  private tick(): void {
    const target = this.target();
    if (target === null) {
      this.show(null);
      return this.stop();
    }
    const left = target - App.GameLogic.serverTime;
    this.show(App.DateUtils.getFormatBySecond(Math.max(0, Math.floor(left / DateUtils.MS_PER_SECOND))));
    if (left <= 0) this.stop();
  }

  /** The next season's first moment, or Sunday at noon. */
  private target(): number | null {
    const { isEnd, weekEnding, seasonId = 0 } = App.getModel('ArenaModel').getArenaInfo()?.base ?? {};
    if (isEnd) {
      const next = ArenaConfHelp.getArenaSeasonConf(seasonId + 1);
      return next ? DateUtils.getDatas(next.startTime).getTime() : null;
    }
    if (!weekEnding) return null;
    const today = new Date(App.GameLogic.serverTime);
    const isSunday = today.getDay() === 0;
    return today.setHours(0, 0, 0, 0) + NOON + (isSunday ? 0 : DateUtils.MS_PER_DAY);
  }
}
