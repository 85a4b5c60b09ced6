import { registerClasses } from '#core/classes';

export class ScheduleConfHelp {
  /** A trip has ended, or another can begin. */
  static getScheduleRed(): boolean {
    return false;
  }
}

registerClasses({ ScheduleConfHelp });
