import { BeginnerLoginEvents } from '#common/events/BeginnerLoginEvents';

declare module '#core/App' {
  interface Models {
    BeginnerLoginModel: BeginnerLoginModel;
  }
}

/** The rewards of the first seven days. */
export class BeginnerLoginModel extends BeginnerLoginEvents {
  /** One waits for the player, who has just come. */
  isOpen = false;
}
