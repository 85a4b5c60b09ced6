declare module '#config/ConfigUtil' {
  interface Tables {
    AccelerateCommConf: AccelerateCommConf;
  }
}

/** The speed-up of the shops' income: the hours that one pays, and how many there are a day. */
export interface AccelerateCommConf {
  rewardHour: number;
  accelerateCount: number;
}
