/*
 * Puts a cell with the player's speed-up time before a window's other currencies and keeps it
 * current. The cell has neither attribute nor item, so the bar can't follow it by itself: a
 * listener rewrites its text by index, and a tied callback gives its "+" an action.
 */
import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import { ItemData } from '#config/ItemData';
import { eItemType } from '#config/itemTypes';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import type { BaseUxView } from '#core/windows/BaseUxView';
import { eSpShopType } from '../../buy/eSpShopType.ts';
import { TimeSpeedUpEvents } from '../../events/TimeSpeedUpEvents.ts';
import { GameWinManager } from '../../unlock/GameWinManager.ts';
import type { MoneyComData } from './MoneyCom.ts';

const TIME = 0;

/** The purse of a window in which things take time: first the time by which they can be hurried. */
export function showTimePurse(view: BaseUxView, others: readonly MoneyComData[]): void {
  const icon = new ItemData({ type: eItemType.ACCELERATE_TIME }).itemConfig;
  const specialMoneyUrl = ItemConfHelp.getItemIcon(icon, eItemType.ACCELERATE_TIME);
  view.setMoneyTopBar([{ specialMoneyUrl, count: timeText() }, ...others]);
  const bar = view.bagMoneyTopBar!;
  // Tied after the cells are set, because `setShow` forgets earlier callbacks.
  bar.bingSpecialAddBtnCb(TIME, new CallFunc(moreTime, view));
  const update = () => bar.updateSpecialMoney(TIME, timeText());
  App.getModel('TimeSpeedUpModel').addEventListen(TimeSpeedUpEvents.TIMEACCELERATE_INFO_CHANGE, update, view);
}

/**
 * A string is shown as it stands, without shortening; a missing total gives "0秒".
 */
const timeText = () => `${App.getModel('TimeSpeedUpModel').getAllTime() ?? 0}秒`;

function moreTime(): void {
  if (GameWinManager.getIsOpen(SystemInfo.WEIFARE_SP_SHOP)) App.spShopExchange(eSpShopType.adExchangeTime, true);
}
