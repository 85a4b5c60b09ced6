declare module '#config/ConfigUtil' {
  interface Tables {
    ScheduleTaskConf: Record<number, ScheduleTaskConf>;
  }
}

/** A trip. */
export interface ScheduleTaskConf {
  id: number;
  /** The theme that it serves: 1 charm, 2 grace, 3 lively. */
  type: number;
  name: string;
  des: string;
  /** The seconds that stand beside its name: those of the shortest one. */
  costTime: number;
  /** It opens when each of these trips has been made so many times. */
  preTasks?: Record<number, number>;
}
