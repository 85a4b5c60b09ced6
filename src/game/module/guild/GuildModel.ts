import { GuildEvents } from '#common/events/GuildEvents';
import type { Member } from '#proto/gen/guild';

declare module '#core/App' {
  interface Models {
    GuildModel: GuildModel;
  }
}

/** The player's guild. */
export class GuildModel extends GuildEvents {
  getMemberInfo(_actorId: number): Member | undefined {
    return undefined;
  }

  getGuildCoin(): number {
    return 0;
  }
}
