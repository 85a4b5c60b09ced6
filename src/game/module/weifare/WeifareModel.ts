import { WeifareEvents } from '#common/events/WeifareEvents';
import type { SPrivilegeCard, SVipInfo } from '#proto/gen/actor';

declare module '#core/App' {
  interface Models {
    WeifareModel: WeifareModel;
  }
}

/** What the player gets for coming, and for her money. */
export class WeifareModel extends WeifareEvents {
  getVipInfo(): SVipInfo | undefined {
    return undefined;
  }

  /** The days that are left of the privilege cards. */
  getPrivilegeCardInfo(): SPrivilegeCard | undefined {
    return undefined;
  }
}
