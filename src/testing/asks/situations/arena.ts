/*
 * Changes her stored arena state in place and has the client welcomed again, so that both arena
 * windows open on it.
 */
import type { Situations } from '../Evening.ts';
import { having } from '../having.ts';

export default {
  ArenaView: {
    'nothing is new': having(player => {
      Object.assign(player.state('arena'), { seen: 3, settlements: [], isNew: null });
    }),
  },
  ArenaShopView: {
    'she has stood high': having(player => {
      Object.assign(player.state('arena'), { coins: 9000, maxDan: 9 });
    }),
  },
} satisfies Situations;
