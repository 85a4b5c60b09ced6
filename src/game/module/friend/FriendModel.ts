import { FriendEvents } from '#common/events/FriendEvents';
import type { Actor } from '#proto/gen/friend';

declare module '#core/App' {
  interface Models {
    FriendModel: FriendModel;
  }
}

/** The player's friends. */
export class FriendModel extends FriendEvents {
  getFriendData(_actorId: number): Actor | undefined {
    return undefined;
  }

  getIsFriend(_actorId: number): boolean {
    return false;
  }

  /** Those who want to be her friends. */
  getFriendQueryList(): readonly Actor[] {
    return [];
  }
}
