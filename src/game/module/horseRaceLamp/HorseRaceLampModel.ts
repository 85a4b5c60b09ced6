import { BaseModel, type EventName } from '#core/ctrl/BaseModel';
import type { SNotice } from '#proto/gen/comm';

declare module '#core/App' {
  interface Models {
    HorseRaceLampModel: HorseRaceLampModel;
  }
}

/** What hangs on the notice board. Both texts are marked up. */
export interface Notice {
  title: string;
  content: string;
}

/** What the operator tells everybody. */
export class HorseRaceLampModel extends BaseModel {
  static readonly COMM_NOTICE_CHANGE: EventName<[SNotice]> = 'COMM_NOTICE_CHANGE';
  static readonly NOTICE_CHANGE: EventName<[readonly object[]]> = 'NOTICE_CHANGE';

  /** The line that runs over the screen. */
  private rolling: SNotice | null = null;
  private notices: readonly Notice[] = [];

  onCommNoticeChange(push: SNotice): void {
    this.rolling = push;
    this.dispatch(HorseRaceLampModel.COMM_NOTICE_CHANGE, push);
  }

  /** With what the web back end announces at the login. */
  onNoticesChange(notices: readonly object[]): void {
    this.notices = notices as readonly Notice[];
    this.dispatch(HorseRaceLampModel.NOTICE_CHANGE, notices);
  }

  getRollingNotice(): SNotice | null {
    return this.rolling;
  }

  getNotice(): readonly Notice[] {
    return this.notices;
  }
}
