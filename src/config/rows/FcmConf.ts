declare module '#config/ConfigUtil' {
  interface Tables {
    FcmConf: FcmConf;
  }
}

/** The limits for minors. */
export interface FcmConf {
  /** From when to when, on the next day, minors may not play. */
  forbiddenTime: [from: { hour: number; min: number }, to: { hour: number; min: number }];
  /** Seconds that somebody unregistered may play within so many days. */
  visitTime: number;
  visitTimeResetDays: number;
  /** Seconds that a minor may play on an ordinary day and on a holiday. */
  notHolidayTime: number;
  holidayTime: number;
}
