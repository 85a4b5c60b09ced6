import { GuildEvents } from '#common/events/GuildEvents';

declare module '#core/App' {
  interface Models {
    GuildModel: GuildModel;
  }
}

/** The player's guild. */
export class GuildModel extends GuildEvents {
  getMemberInfo(_actorId: number): { actorName: string } | undefined {
    return undefined;
  }
}
