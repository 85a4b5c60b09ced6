import { SingtonClass } from '#core/SingtonClass';

declare module '#core/App' {
  interface Services {
    DayOrNightMgr: DayOrNightMgr;
  }
}

/** Whether it is day or night in the city. */
export class DayOrNightMgr extends SingtonClass {
  /** 0 always day, 1 by the clock, 2 as it is, 3 always night. */
  readonly dayOrNightSetting: number = 0;
}
