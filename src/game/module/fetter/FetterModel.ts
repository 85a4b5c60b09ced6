import { FetterEvents } from '#common/events/FetterEvents';

declare module '#core/App' {
  interface Models {
    FetterModel: FetterModel;
  }
}

/** The player's bonds with the people of the city. */
export class FetterModel extends FetterEvents {
  /** Her favourite; nobody at 0 or less. */
  getFetterLikeId(): number {
    return 0;
  }
}
