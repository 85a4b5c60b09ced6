import { table } from '#config/ConfigUtil';
import { WishConfHelp } from '#config/helpers/WishConfHelp';
import { eItemType } from '#config/itemTypes';
import { App } from '#core/App';
import type { ShopAdPanel } from '#game/module/shop/offers/ShopAdPanel';
import { pay } from '#server/belongings';
import type { Situations } from '../Evening.ts';
import { having } from '../having.ts';

const DRINK = 1016;

export default {
  ItemTips: {
    'a drink from the bag': ({ player }) => {
      const drink = player.state('bag').entries.find(({ id }) => id === DRINK)!;
      return [DRINK, eItemType.ITEM, BigInt(drink.series), true];
    },
  },
  ScheduleView: {
    'another trip waits': having(player => {
      const waiting = { id: 1, slot: 2, length: 900, stateFinishTime: 0, isHome: false };
      player.state('schedule').queue.push(waiting);
    }),
  },
  ShopAdPanel: {
    'for diamonds': () => {
      const row = Object.values(table('SpShopConf')).find(({ isAD }) => !isAD)!;
      const fill = () => App.ViewMgr.getView<ShopAdPanel>('ShopAdPanel')?.setAdInfo(row, '', 1, '');
      App.TimerMgr.doTimer(300, 1, fill, row);
    },
  },
  WishView: {
    'neither tokens nor purple diamonds': having(player => {
      pay(player, { type: eItemType.ITEM, id: WishConfHelp.getWishCommConf().tokenItemId, count: 12 });
      Object.assign(player.state('role'), { diamond: 0, redDiamond: 9000 });
      Object.assign(player.state('lottery'), { freeUsed: 9, adFreeUsed: 9 });
    }),
  },
} satisfies Situations;
