import { BaseModel } from '#core/BaseModel';

declare module '#core/App' {
  interface Models {
    HorseRaceLampModel: HorseRaceLampModel;
  }
}

/** What the operator announces. */
export class HorseRaceLampModel extends BaseModel {
  /** With what the web back end announces at the login. */
  onNoticesChange(_notices: readonly object[]): void {}

  /** What hangs on the notice board. */
  getNotice(): readonly object[] {
    return [];
  }
}
