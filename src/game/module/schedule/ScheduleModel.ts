import { ScheduleEvents } from '#common/events/ScheduleEvents';

declare module '#core/App' {
  interface Models {
    ScheduleModel: ScheduleModel;
  }
}

/** The player's trips. */
export class ScheduleModel extends ScheduleEvents {}
