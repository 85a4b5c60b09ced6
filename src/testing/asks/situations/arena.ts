import type { TestClient } from '../../client.ts';
import type { Situations } from '../Evening.ts';

/** She has heard all that the ladder had to tell. */
function knowsNews({ player, server }: TestClient): void {
  Object.assign(player.state('arena'), { seen: 3, settlements: [], isNew: null });
  server.welcome(player);
}

export default {
  ArenaView: { 'nothing is new': knowsNews },
} satisfies Situations;
