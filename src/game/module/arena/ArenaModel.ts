import { ArenaEvents } from '#common/events/ArenaEvents';
import type { SInfo } from '#proto/gen/arena';

declare module '#core/App' {
  interface Models {
    ArenaModel: ArenaModel;
  }
}

/** The contests of the season. */
export class ArenaModel extends ArenaEvents {
  getArenaInfo(): SInfo | undefined {
    return undefined;
  }

  /** The player's coins of this season, or of the one before. */
  getArenaCoin(_previous = false): number {
    return 0;
  }
}
