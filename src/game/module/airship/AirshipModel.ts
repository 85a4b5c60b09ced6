import { BaseModel } from '#core/ctrl/BaseModel';
import type { SInfo } from '#proto/gen/airship';

declare module '#core/App' {
  interface Models {
    AirshipModel: AirshipModel;
  }
}

/** The looks that the player has for her airship, and those that she has chosen. */
export class AirshipModel extends BaseModel {
  static readonly ON_AIR_SHIP_DATA_CHANGED = 'ON_AIR_SHIP_DATA_CHANGED';

  /** Nothing before the server has told it. */
  data: SInfo | null = null;

  /** What a later message leaves empty stays as it was. */
  onAirshipInfo(message: SInfo): void {
    if (!this.data) {
      this.data = message;
      return;
    }
    const told = Object.entries(message).filter(([, value]) => (Array.isArray(value) ? value.length > 0 : value));
    Object.assign(this.data, Object.fromEntries(told));
    this.dispatch(AirshipModel.ON_AIR_SHIP_DATA_CHANGED);
  }
}
