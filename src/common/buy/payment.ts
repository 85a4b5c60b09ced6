import { eChat } from '#config/chatTypes';
import { App } from '#core/App';
import { pageHook } from '#engine/host/page';

/**
 * Buys what costs real money, by its id in `ChargeConf`. What it brings, the server tells. The web page hears of some
 * purchases too; of none that the law keeps the player from.
 */
export function buyForMoney(chargeId: number, tellsPage = false): void {
  const isOrdered = App.getCtrl('ChatCtrl').CChat(eChat.Commands, `@recharge ${chargeId}`);
  if (isOrdered && tellsPage) pageHook<[number, number]>('showRecharge')?.(Number(AppVars.appid), chargeId);
}
