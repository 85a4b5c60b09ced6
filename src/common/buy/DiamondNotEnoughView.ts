import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import { eItemType, eVirtualType } from '#config/itemTypes';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import type { CallFunc } from '#core/CallFunc';
import { registerClasses } from '#core/classes';
import { StringUtils } from '#core/texts/StringUtils';
import { ColorUtil } from '#core/utils/ColorUtil';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';
import { GameWinManager } from '../unlock/GameWinManager.ts';
import { balanceOf, currencyItem, shortOf } from './money.ts';

const DECLINED = 0;
const RECHARGES = 1;

export interface DiamondNotEnoughView extends Parts<'DiamondNotEnoughSkin'> {}

/** Tells that diamonds are short, and leads to the recharge. The callback hears 1 when the player goes there, else 0. */
export class DiamondNotEnoughView extends BaseUxView {
  protected cb: CallFunc | null = null;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'DiamondNotEnoughSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btnGo, this.recharge);
    this.addTouchEvent(this.btnBack, () => this.answer(DECLINED));
  }

  override open(cb?: CallFunc | null, currency: 'diamond' | 'redDiamond' = 'diamond'): void {
    super.open();
    this.cb = cb ?? null;
    const id = eVirtualType[currency];
    const { itemConfig } = currencyItem(id);
    const name = itemConfig?.name ?? '';
    const owned = balanceOf({ type: eItemType.VIRTUAL_MONEY, id });
    const amount = `<font color=${ColorUtil.getConditionColor1(owned > 0)}>${owned}</font>`;
    this.imgIcon.source = ItemConfHelp.getItemIcon(itemConfig, eItemType.VIRTUAL_MONEY);
    this.title = this.labTile.text = shortOf(name);
    this.labHasNum.textFlow = StringUtils.parseHtmlText(`(当前拥有${name}: ${amount})`);
  }

  private recharge(): void {
    // The exchange window may be open already, on another page: whoever waits for its end goes on waiting.
    const { closeCb = null } = App.ViewMgr.getView('ExchangeSysView') ?? {};
    GameWinManager.setWinID(SystemInfo.WEIFARE_RECHARGE, null, closeCb);
    this.answer(RECHARGES);
  }

  private answer(value: number): void {
    this.cb?.exep([value]);
    this.closeSelf();
  }
}

registerClasses({ DiamondNotEnoughView });
