declare module '#config/ConfigUtil' {
  interface Tables {
    ScheduleMiscConf: ScheduleMiscConf;
  }
}

export interface ScheduleMiscConf {
  /** Trips a day. */
  taskNumMax: number;
}
