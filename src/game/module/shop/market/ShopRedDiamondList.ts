import { attributeValue, currencyItem, shortOf } from '#common/buy/money';
import { eVirtualType } from '#config/itemTypes';
import { eShopGoodsLimitType, type ShopGoodsConf } from '#config/rows/shop';
import { goodsPrice } from '#config/rules/goodsPrice';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { RES_DIR_SHOP_REDDIAMOND_ICON } from '#core/res/directories';
import { isResting, letRest } from '#core/stage/resting';
import { showLeft } from './limits.ts';
import { WideCrate } from './WideCrate.ts';

/** A crate for red diamonds. */
export class ShopRedDiamondList extends WideCrate<ShopGoodsConf> {
  constructor() {
    super();
    this.skinName = 'ShopRedDiamondListSkin';
  }

  protected override dataChanged(): void {
    const row = this._data;
    if (!row) return;
    this.showThings(row.goods);
    this.imgIcon.source = `${RES_DIR_SHOP_REDDIAMOND_ICON}icon-zs_${String(row.id).padStart(2, '0')}.png`;
    this.labNote.text = row.des ?? '';
    const [period, limit] = row.buyLimitCount ?? [];
    this.labLimit.visible = limit !== undefined;
    if (limit === undefined) return;
    const left = this.leftOf(row);
    showLeft(this.labLimit, period === eShopGoodsLimitType.Week ? 'ShopTips15' : 'ShopTips14', left, limit);
    this.btnBuy.enabled = left > 0;
    this.noteLeft(left);
    this.btnBuy.label = left > 0 ? String(goodsPrice(row).count) : '已购买';
  }

  private leftOf({ type, id, buyLimitCount }: ShopGoodsConf): number {
    return (buyLimitCount?.[1] ?? 0) - (App.getModel('StoreModel').getGoodsData(type, id)?.buyCount ?? 0);
  }

  protected buy(row: ShopGoodsConf): void {
    if (isResting(this.btnBuy)) return;
    if (this.leftOf(row) < 1) return App.TipsCtrl.popTip('购买次数已用完');
    if (goodsPrice(row).count <= attributeValue(AttrEnum.redDiamond)) {
      App.getCtrl('StoreCtrl').CBuyGoods(row.type, row.id, 1);
      return letRest(this.btnBuy);
    }
    if (AppVars.isAd) App.TipsCtrl.popTip(shortOf(currencyItem(eVirtualType.redDiamond).itemConfig!.name));
    else App.ViewMgr.open(App.ViewConf.DiamondNotEnoughView, [null, 'redDiamond']);
  }
}
