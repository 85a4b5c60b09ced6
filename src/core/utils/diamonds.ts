import type { DisplayObject } from '#engine';
import { App } from '../App.ts';
import { AttrEnum } from '../AttrEnum.ts';
import { CallFunc } from '../CallFunc.ts';
import { formatLang } from '../texts/StringUtils.ts';
import type { BaseUxView } from '../windows/BaseUxView.ts';
import { openAndFill } from '../windows/openAndFill.ts';
import { getItemName } from './itemName.ts';

declare module '../AppVars.ts' {
  interface LaunchParams {
    /** The edition that lives on adverts instead of recharges. */
    isAd?: boolean | number;
  }
}

/** Diamonds as an item: of the kind "virtual money", the first. */
const VIRTUAL_MONEY = 1;
const DIAMOND_ITEM = 1;

/**
 * Helps a player who wants to spend more diamonds than she has: to recharge, or to exchange red diamonds where these
 * suffice. The callback, which closes the buying window as a rule, runs only then.
 */
export function openDiamonds(cost: number, callback: CallFunc | null = null): void {
  const player = App.getModel('RoleModel');
  const diamonds = player.attrValue(AttrEnum.diamond) ?? 0;
  if (cost <= diamonds) return;
  if (cost > diamonds + (player.attrValue(AttrEnum.redDiamond) ?? 0)) {
    if (AppVars.isAd) tellShort();
    else App.ViewMgr.open(App.ViewConf.DiamondNotEnoughView, [null, 'diamond']);
  } else {
    tellShort();
    openAndFill<ExchangePanel>(App.ViewConf.DiamondPanelEx, null, panel =>
      panel.setGoodsInfo(DIAMOND_ITEM, cost - diamonds),
    );
  }
  callback?.exe();
}

type ExchangePanel = DisplayObject & { setGoodsInfo(itemId: number, count: number): void };

function tellShort(): void {
  const name = getItemName(DIAMOND_ITEM, VIRTUAL_MONEY);
  App.TipsCtrl.popTip(formatLang(App._T.find('PopTips25'), name));
}

/** Tells that red diamonds are short; the window closes when the player goes to recharge. */
export function openDiamondNotEnoughView(view: BaseUxView): void {
  const answered = (recharge: number) => {
    if (recharge !== 0) App.ViewMgr.closeView(view);
  };
  App.ViewMgr.open(App.ViewConf.DiamondNotEnoughView, [new CallFunc(answered, view), 'redDiamond']);
}
