import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { registerClasses } from '#core/classes';
import { RoleAttrConst } from '#core/RoleAttrConst';
import { openDiamondNotEnoughView } from '#core/utils/diamonds';
import type { Parts } from '#engine';
import { attributeValue } from './money.ts';
import { QuickBuyPanelEx } from './QuickBuyPanelEx.ts';

export interface DiamondPanelEx extends Parts<'DiamondPanelExSkin'> {}

/** Sells diamonds for red ones. */
export class DiamondPanelEx extends QuickBuyPanelEx {
  protected override initSkin(): void {
    this.skinName = 'DiamondPanelExSkin';
  }

  protected override addModelEvents(): void {
    super.addModelEvents();
    const changed = RoleAttrConst.getAttrEvent(AttrEnum.redDiamond);
    App.getModel('RoleModel').addEventListen(changed, this.updateCount, this);
  }

  protected override setTile(): void {
    this.title = '兑换紫钻';
  }

  override setGoodsInfo(itemId: number, count = 1, most?: number): void {
    super.setGoodsInfo(itemId, count, most);
    this.slotItem.isShowCount(false);
    this.updateCount();
  }

  protected updateCount(): void {
    this.labHasCount.text = `(当前拥有红钻${attributeValue(AttrEnum.redDiamond)})`;
  }

  protected override moneyUnEnough(currency: string): void {
    this.closeSelf();
    if (AppVars.isAd) super.moneyUnEnough(currency);
    else openDiamondNotEnoughView(this);
  }
}

registerClasses({ DiamondPanelEx });
