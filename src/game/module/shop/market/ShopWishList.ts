import { buyForMoney } from '#common/buy/payment';
import { WeifareConfHelp } from '#config/helpers/WeifareConfHelp';
import type { ChargeConf } from '#config/rows/welfare';
import { App } from '#core/App';
import { RES_DIR_SHOP_WISH_ICON } from '#core/res/directories';
import { showLeft } from './limits.ts';
import { WideCrate } from './WideCrate.ts';

/** A pack of the day. */
export class ShopWishList extends WideCrate<ChargeConf> {
  constructor() {
    super();
    this.skinName = 'ShopWishListSkin';
  }

  protected override dataChanged(): void {
    const row = this._data;
    if (!row) return;
    const left = this.leftOf(row);
    this.showThings(row.awards ?? []);
    this.imgIcon.source = `${RES_DIR_SHOP_WISH_ICON}icon-qybj_${row.idx}.png`;
    this.labName.text = row.name ?? '';
    this.labNote.text = `购买可获得${row.money * WeifareConfHelp.getChargeMiscConf().moneyToVipExp}充值经验`;
    showLeft(this.labLimit, 'ShopTips14', left, row.countLimit ?? 0);
    this.btnBuy.label = `￥${row.money}元`;
    this.btnBuy.enabled = left > 0;
    this.noteLeft(left);
  }

  private leftOf({ id, countLimit = 0 }: ChargeConf): number {
    return countLimit - App.getModel('ShopModel').getWishShopData(id);
  }

  protected buy(row: ChargeConf): void {
    if (this.leftOf(row) < 1) App.TipsCtrl.popTip('今日次数已用完');
    else buyForMoney(row.id);
  }
}
