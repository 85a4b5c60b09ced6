import type { Award } from './award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    /** [task id] */
    TaskConfig: Record<number, TaskConfig>;
    /** [kind of target] */
    TaskTypeConf: Record<number, object>;
  }
}

/** A goal or a task. */
export interface TaskConfig {
  id: number;
  /** 1 personal goals, 2 daily tasks, 3 tasks of new players. */
  taskline: 1 | 2 | 3;
  questTitle: string;
  /** "{0}", "{1}" and "{2}" stand for the target's parameter, count and extra. */
  des: string;
  /** Only the first one counts. */
  targets: [kind: number, parameter: number, count: number, extra?: number][];
  award: Award[];
  /** Points towards the chests of the day. */
  activityExp?: number;
  /** Where it is done: a system, or a window of `ViewConf` with its argument. */
  sysId?: number;
  view?: [key: string, param?: unknown];
  /** The goal before it. */
  parentId?: number;
}
