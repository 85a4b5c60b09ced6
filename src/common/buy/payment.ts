import { eChat } from '#config/chatTypes';
import { App } from '#core/App';
import { pageHook } from '#engine/host/page';

/**
 * Buys what costs real money, by its id in `ChargeConf`. What it brings, the server tells. The web page hears of some
 * purchases too. Gives false when nothing was ordered: see `CChat`.
 */
export function buyForMoney(chargeId: number, tellsPage = false): boolean {
  const isOrdered = App.getCtrl('ChatCtrl').CChat(eChat.Commands, `@recharge ${chargeId}`);
  if (isOrdered && tellsPage) pageHook<[number, number]>('showRecharge')?.(Number(AppVars.appid), chargeId);
  return isOrdered;
}
