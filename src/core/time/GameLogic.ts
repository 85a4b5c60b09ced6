import { clock } from '#engine';
import { tell } from '#engine/assets/files';
import type { CallFunc } from '../CallFunc.ts';
import { SingtonClass } from '../SingtonClass.ts';
import { ArrayUtils } from '../utils/ArrayUtils.ts';
import { clientTime, startOfDay, timeOfDay } from './localTime.ts';

declare module '#core/App' {
  interface Services {
    GameLogic: GameLogic;
  }
}

/** Something to call at a time of day, or within `timeArea` milliseconds after it. */
export class TimingObj {
  key!: string;
  hours!: number;
  minutes!: number;
  seconds!: number;
  timeArea!: number;
  /** Every day, instead of once. */
  bLoop!: boolean;
  cb!: CallFunc;

  /** Kept by `GameLogic`: when it is due on the current day, and whether it has run on that day. */
  exeTime?: number;
  todayHasDid?: boolean;
}

/** The server's clock: what it last said, and the time that has passed since. */
export class GameLogic extends SingtonClass {
  private _serverTime = 0;
  private clientPreUpdateTick = Number.NaN;
  private readonly timingArr: TimingObj[] = [];

  /** Milliseconds since 1970; not a number before the server has told the time. */
  get serverTime(): number {
    if (Number.isNaN(this.clientPreUpdateTick)) console.warn('此时尚未获得服务器时间，数据不准确');
    return this._serverTime + Math.max(0, clock.now - this.clientPreUpdateTick);
  }

  /** Takes the server's seconds since 2010, and runs the timed callbacks that are due. */
  updateServerTime(seconds: number): void {
    this.clientPreUpdateTick = clock.now + clock.sinceStep();
    this._serverTime = clientTime(seconds);
    for (const timing of [...this.timingArr].reverse()) tell(() => this.runIfDue(timing));
  }

  /** One entry a key: an equal one stays as it is, another takes its place. */
  addTimingCb(timing: TimingObj): void {
    timing.exeTime = timeOfDay(this.serverTime, timing.hours, timing.minutes, timing.seconds);
    ArrayUtils.getInstance().updateByKey(this.timingArr, 'key', timing);
  }

  removeTimingCb(key: string): void {
    ArrayUtils.getInstance().delByKey(this.timingArr, 'key', key);
  }

  removeAllTiming(): void {
    this.timingArr.length = 0;
  }

  private runIfDue(timing: TimingObj): void {
    const now = this._serverTime;
    const { hours, minutes, seconds, exeTime } = timing;
    // Days are told apart by their dates: a phone may sleep for more than one, and the server's clock may step back.
    const newDay = timing.bLoop && startOfDay(now) > startOfDay(exeTime!);
    if (newDay) timing.todayHasDid = false;
    // Registered before the server told the time, it has no day yet.
    if (newDay || Number.isNaN(exeTime)) timing.exeTime = timeOfDay(now, hours, minutes, seconds);

    const due = timing.exeTime!;
    if (timing.todayHasDid || now < due || now >= due + timing.timeArea) return;
    if (timing.bLoop) {
      timing.todayHasDid = true;
      timing.cb.exen();
    } else {
      this.removeTimingCb(timing.key);
      timing.cb.exe();
    }
  }
}
