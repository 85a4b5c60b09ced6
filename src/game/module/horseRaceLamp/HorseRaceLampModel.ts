import { BaseModel } from '#core/BaseModel';

declare module '#core/App' {
  interface Models {
    HorseRaceLampModel: HorseRaceLampModel;
  }
}

/** What the operator announces. */
export class HorseRaceLampModel extends BaseModel {
  /** What hangs on the notice board. */
  getNotice(): readonly object[] {
    return [];
  }
}
