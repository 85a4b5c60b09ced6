import { AD_ITEM_ID } from '#config/AdType';
import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import { eItemType } from '#config/itemTypes';
import { App } from '#core/App';
import type { Component, Group, Image, Label } from '#engine';

/** A window's strip with the player's coupons, where those have taken the place of adverts. */
export function showCoupons(view: Component): void {
  const strip = view.part<Group>('grpItem');
  if (!strip) return;
  strip.visible = strip.includeInLayout = App.getModel('AchieveModel').getIsVoucher();
  const coupon = ItemConfHelp.getItemConf(AD_ITEM_ID);
  view.part<Label>('labName')!.text = `当前${coupon?.name}`;
  view.part<Image>('imgIcon')!.source = ItemConfHelp.getItemIcon(coupon, eItemType.ITEM);
  view.part<Label>('labCount')!.text = `数量：${App.getModel('BagModel').getItemNum(AD_ITEM_ID)}`;
}
