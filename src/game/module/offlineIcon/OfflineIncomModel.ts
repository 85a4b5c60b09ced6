import { BaseModel } from '#core/BaseModel';

declare module '#core/App' {
  interface Models {
    OfflineIncomModel: OfflineIncomModel;
  }
}

/** What the shops have earned while the player was away. */
export class OfflineIncomModel extends BaseModel {
  /** It waits to be shown. */
  isOpen = false;
}
