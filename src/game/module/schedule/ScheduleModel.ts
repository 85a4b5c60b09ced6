import { ScheduleEvents } from '#common/events/ScheduleEvents';
import type { SInfo } from '#proto/gen/schedule';

declare module '#core/App' {
  interface Models {
    ScheduleModel: ScheduleModel;
  }
}

/** The player's trips. */
export class ScheduleModel extends ScheduleEvents {
  getScheduleData(): SInfo | undefined {
    return undefined;
  }

  /** How far her trips for a theme have brought her. */
  getScheduleLevel(_theme: number): number {
    return 0;
  }

  /** The percent by which trips raise clothes for a theme. */
  getClothesBuff(_theme: number): number {
    return 0;
  }
}
