import { ShopConfHelp } from '#config/helpers/ShopConfHelp';
import { eItemType } from '#config/itemTypes';
import type { SpShopConf } from '#config/rows/shop';
import { App } from '#core/App';
import { ColorUtil } from '#core/utils/ColorUtil';
import { DiamondOffer } from './DiamondOffer.ts';

/** A supply of the special shop: for an advert or a coupon, or for diamonds. */
export class ShopAdPanel extends DiamondOffer {
  private row!: SpShopConf;

  setAdInfo(row: SpShopConf, tips: string, amount: number | string, title: string): void {
    this.row = row;
    this.setTitle(title);
    const { id, max, isAD } = row;
    const bought = App.getModel('ShopModel').getSpBought(id);
    const take = ShopConfHelp.getSpShopCountConf(id, Math.min(bought + 1, max))!;
    const [gift] = take.reward;
    const green = (text: number) => `<font color=${ColorUtil.COMMON_BUY_GREEN}>${text}</font>`;
    const left = max - bought;
    this.showGoods(gift!, amount);
    if (left <= 0) {
      this.currentState = 'notCount';
      this.setItemCount(`（每天自动恢复${green(max)}次）`);
      this.offerNothing();
    } else if (isAD) {
      this.currentState = 'readAd';
      this.setItemCount(`（今日免费次数：${green(left)}/${max}）`);
      const how = this.isVoucher ? '使用1张观影券兑换获得' : '观看视频可免费获得';
      this.setDis(gift!.type === eItemType.ACCELERATE_TIME ? tips : how);
    } else {
      this.setItemCount(`(今日剩余次数：${green(left)}/${max})`);
      this.askPrice(take.cost[0]!.count, '紫钻');
    }
  }

  protected order(): void {
    App.getCtrl('ShopCtrl').CShopSpBuy(this.row.id);
  }
}
