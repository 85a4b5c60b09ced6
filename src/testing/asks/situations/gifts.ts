import { eFirstCharge } from '#config/chargeTypes';
import type { Situations } from '../Evening.ts';

export default {
  FirstChargeView: {
    'the outfit can be claimed': ({ player, server }) => {
      player.state('firstCharge').state = eFirstCharge.EARNED;
      server.welcome(player);
    },
  },
  PrivilegeTipsView: {
    'two levels are reached': ({ player, server }) => {
      player.state('vip').paid = 24;
      server.welcome(player);
    },
  },
} satisfies Situations;
