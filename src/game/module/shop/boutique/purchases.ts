import { AdType } from '#config/AdType';
import { ShopConfHelp, type ShopGarment } from '#config/helpers/ShopConfHelp';
import type { ClothesShopConf } from '#config/rows/shop';
import { App } from '#core/App';
import { formatLang } from '#core/texts/StringUtils';
import { ColorUtil } from '#core/utils/ColorUtil';
import { openAndFill } from '#core/windows/openAndFill';
import type { TextRun } from '#engine';
import type { ShopAdCouponView } from './ShopAdCouponView.ts';

/** The rules of the limited group. */
export const EARRINGS = 45;

const colorOf = (left: number) => (left > 0 ? ColorUtil.COMMON_BUY_GREEN : ColorUtil.COMMON_BUY_RED);

/** Whoever has coupons in place of adverts pays for the clothes that adverts bring. */
export const isForAdvert = ({ isAD }: ClothesShopConf) => Boolean(isAD) && !App.getModel('AchieveModel').getIsVoucher();

export const countOwned = ({ id, type }: ShopGarment['closetConf']) =>
  App.getModel('ClosetModel').getClothesData(id, type)?.count ?? 0;

/** Purchases that are left today in a limited group. */
export const surplusOf = (groupId: number) => App.getModel('ShopModel').getGroupBuyCnt(groupId)?.surplusCnt ?? 0;

/** So many pieces she can still buy now. Nothing or less when a limit is missing, or nothing is left. */
export function leftOf({ id, isSp, dailyBuyLimit, totalBuyLimit }: ClothesShopConf): number {
  const shop = App.getModel('ShopModel');
  const total = totalBuyLimit - shop.getTotalBuyCnt(id);
  if (!isSp) return Math.min(dailyBuyLimit - shop.getDailyBuyCnt(id), total);
  return totalBuyLimit ? Math.min(surplusOf(isSp), total) : surplusOf(isSp);
}

/** Leads her to the dialog that sells the garment, or shows the advert for it. */
export function offer(garment: ShopGarment, count?: number): void {
  const { clothesShopConf: row, closetConf } = garment;
  if (!isForAdvert(row)) {
    App.ViewMgr.open(App.ViewConf.ShopClothesBuyTipsView, count === undefined ? [garment] : [garment, count]);
    return;
  }
  openAndFill<ShopAdCouponView>(App.ViewConf.ShopAdCouponView, [AdType.CLOTHES_SHOP, row.id], dialog => {
    dialog.setDis('观看视频可免费获得此衣服');
    dialog.setClothId(closetConf);
  });
}

/** The group's purchases are used up for today: more of them cost diamonds, as long as there are any. */
export function offerMore(groupId: number): void {
  const added = App.getModel('ShopModel').getGroupBuyCnt(groupId)?.addCnt ?? 0;
  const isOver = added >= ShopConfHelp.getShopGroupCntMaxBuy();
  App.TipsCtrl.popTip(App._T.find(isOver ? 'ShopClothesTip5' : 'ShopClothesTip9'));
  if (!isOver) App.ViewMgr.open(App.ViewConf.ShopClothesBuyGroupCntView, [groupId]);
}

/** "今日剩余购买次数: 3/5" */
export function surplusText(groupId: number): TextRun[] {
  const left = surplusOf(groupId);
  const { groupCntLimit } = ShopConfHelp.getClothesShopMiscConf();
  const text = formatLang(App._T.find('ShopClothesTip4'), colorOf(left), left, groupCntLimit);
  return App.TextFlowMaker.generateTextFlow(text);
}

/** A number among words: green while something is left. */
export function leftText(before: string, left: number, after: string): TextRun[] {
  return App.TextFlowMaker.generateTextFlow(`${before}|C=${colorOf(left)}&T=${left}|${after}`);
}
