import type { Player } from '#server/Player';
import type { Situation } from './Evening.ts';

/** Something is different for her, on the server, and the client has heard of it. The window opens with `params`. */
export function having(change: (player: Player) => void, params?: () => unknown[]): Situation {
  return ({ player, server }) => {
    change(player);
    server.welcome(player);
    return params?.();
  };
}
