import type { Award } from './Award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    ScheduleEventConf: Record<number, ScheduleEventConf>;
  }
}

/** Something that happens on a trip. */
export interface ScheduleEventConf {
  id: number;
  taskId: number;
  title: string;
  des: string;
  /** The first one is shown. */
  awards: Award[];
  /** Once seen, it shows what it has brought. */
  isSpecial?: boolean;
}
