import { DayTaskEvents } from '#common/events/DayTaskEvents';

declare module '#core/App' {
  interface Models {
    DayTaskModel: DayTaskModel;
  }
}

/** The tasks of the day. */
export class DayTaskModel extends DayTaskEvents {}
