import { TimeSpeedUpEvents } from '#common/events/TimeSpeedUpEvents';
import type { STimeaccelerate } from '#proto/gen/comm';

declare module '#core/App' {
  interface Models {
    TimeSpeedUpModel: TimeSpeedUpModel;
  }
}

/** The time by which the player can finish things early. */
export class TimeSpeedUpModel extends TimeSpeedUpEvents {
  /** She is not asked any more, until something ends by itself while she is. */
  bUseAuto = false;
  private timeNum: number | undefined;

  /** In seconds; nothing before the server has told it. */
  getAllTime(): number | undefined {
    return this.timeNum;
  }

  onTimeAccelerateInfoChange({ time }: STimeaccelerate): void {
    const isFirst = this.timeNum === undefined;
    this.timeNum = time;
    if (!isFirst) this.dispatch(TimeSpeedUpModel.TIMEACCELERATE_INFO_CHANGE, time);
  }
}
