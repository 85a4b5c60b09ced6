import { FriendEvents } from '#common/events/FriendEvents';

declare module '#core/App' {
  interface Models {
    FriendModel: FriendModel;
  }
}

/** The player's friends. */
export class FriendModel extends FriendEvents {
  getFriendData(_actorId: number): { name: string } | undefined {
    return undefined;
  }

  /** Those who want to be her friends. */
  getFriendQueryList(): readonly object[] {
    return [];
  }
}
