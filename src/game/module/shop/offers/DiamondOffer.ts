import { AdCouponBaseView } from '#common/advert/AdCouponBaseView';
import { attributeValue } from '#common/buy/money';
import { ItemDataFactory } from '#config/ItemData';
import { eItemType } from '#config/itemTypes';
import type { Award } from '#config/rows/award';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { StringUtils } from '#core/texts/StringUtils';
import { ColorUtil } from '#core/utils/ColorUtil';
import type { Parts, StageTouch } from '#engine';

type Own = Pick<Parts<'ShopAdSkin'>, 'imgGoods' | 'labAmount'>;
export interface DiamondOffer extends Own {}

/** Sells one thing for diamonds, in its state "buyState". The others are those of adverts. */
export abstract class DiamondOffer extends AdCouponBaseView {
  private cost = 0;

  protected override initSkin(): void {
    this.skinName = 'ShopAdSkin';
  }

  protected abstract order(): void;

  protected showGoods(goods: Award, amount: number | string): void {
    this.imgGoods.source = ItemDataFactory.getItemDataBySerData(goods).iconPath;
    const isTime = goods.type === eItemType.ACCELERATE_TIME;
    this.labAmount.text = isTime ? `${Number.parseInt(String(amount), 10)}秒` : String(amount);
  }

  protected askPrice(cost: number, currency: string): void {
    this.currentState = 'buyState';
    this.cost = cost;
    const price = `<font color=${ColorUtil.COMMON_BUY_GREEN}>${cost}</font>`;
    this.labDis.textFlow = StringUtils.parseHtmlText(`是否使用${price}${currency}兑换`);
    this.cboxAd.visible = this.cboxAd.includeInLayout = false;
    this.btnAd.skinName = 'ComBtn2Skin';
    this.btnAd.label = '确定';
  }

  protected override onClick(event: StageTouch): void {
    if (event.target !== this.btnAd || this.currentState !== 'buyState') return super.onClick(event);
    if (this.cost > attributeValue(AttrEnum.diamond)) {
      return App.TipsCtrl.popTip(App._T.find('DIAMOND') + App._T.find('NOT_ENOUGH'));
    }
    this.order();
    this.closeSelf();
  }
}
