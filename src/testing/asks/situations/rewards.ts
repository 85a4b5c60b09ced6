import { eFirstCharge } from '#config/chargeTypes';
import { App } from '#core/App';
import type { Situations } from '../Evening.ts';
import { having } from '../having.ts';

const CARDS = 3;
const [COURSE, BEGINNERS] = [0, 2];
/** Of the course's pages. */
const REWARDS = 1;

/** What waits for those who have come far enough. */
export default {
  FirstChargeView: {
    'the outfit can be claimed': having(player => {
      player.state('firstCharge').state = eFirstCharge.EARNED;
    }),
  },
  VoucherTipsView: {
    'a busy day': having(player => {
      player.state('dayTask').points = 100;
    }),
  },
  BeginnerLoginView: {
    'a morning of the first week': having(player => {
      Object.assign(player.state('beginnerLogin'), { loginDays: 3, awardDays: 2 });
    }),
  },
  WeifareView: {
    'a blossom is ready': having(
      player => {
        player.state('beginnerTask').chests = [];
      },
      () => [BEGINNERS],
    ),
    'the rewards of the course': having(
      player => {
        player.state('course').isPaid = true;
      },
      () => [COURSE, REWARDS],
    ),
  },
  ExchangeSysView: {
    'her cards bring gifts': having(
      player => {
        Object.assign(player.state('privilegeCards'), { weekCardDays: 5, monthCardDays: 20 });
      },
      () => [CARDS],
    ),
  },
  MonthCardExView: {
    'her card runs': having(player => {
      player.state('privilegeCards').monthCardDays = 20;
    }),
  },
  IllustratedDetailsView: {
    'a suit is complete': having(
      player => {
        player.state('handbook').awarded = [];
      },
      () => [10018],
    ),
  },
  ClothesMakeView: {
    'a suit is sewn': having(player => {
      player.state('drawings').awarded = [];
    }),
  },
  NewGuardHeartActivationTipsView: {
    'a card sleeps': having(player => {
      player.state('cards')[0]!.state = 0;
    }),
  },
  PrivilegeTipsView: {
    'two levels are reached': game => {
      having(player => {
        player.state('vip').paid = 24;
      })(game);
      game.pass(1200);
      App.ViewMgr.clear();
    },
  },
} satisfies Situations;
