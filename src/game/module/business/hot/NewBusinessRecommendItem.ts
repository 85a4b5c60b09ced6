import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { BusinessConfHelp } from '#config/helpers/BusinessConfHelp';
import { App } from '#core/App';
import { formatLang } from '#core/texts/StringUtils';
import { type Parts, Tween } from '#engine';
import type { PromoteEntry } from '../ShopRecords.ts';

const FADE = 200;

export interface NewBusinessRecommendItem extends Parts<'NewBusinessRecommendItemSkin'> {}

/** A place for a promoted product: with the product, free, or still closed. */
export class NewBusinessRecommendItem extends BaseItemRender<PromoteEntry> {
  /** The shop that it showed before. */
  private businessId = 0;
  private place = 'normal';

  constructor() {
    super();
    this.wear();
  }

  protected wear(): void {
    this.skinName = 'NewBusinessRecommendItemSkin';
  }

  override getCurrentState(): string {
    return this.place;
  }

  protected override dataChanged(): void {
    const { businessId, id, data, isRecommend } = this._data!;
    const shop = App.getModel('BusinessModel').getBusinessData(businessId);
    const stage = BusinessConfHelp.getBusinessConfDressList(businessId).find(({ proPos }) => proPos.includes(id));
    if (!shop || !stage) return;
    const isSameShop = this.businessId === businessId;
    this.businessId = businessId;
    const isOpen = shop.decoration >= stage.id;
    const product = BusinessConfHelp.getBusinessProductConf(data?.productId ?? 0);
    Tween.removeTweens(this.grpLock);
    if (isOpen && !product && this.place === 'lock' && isSameShop) return this.unlock();
    this.turnTo(!isOpen ? 'lock' : product ? 'normal' : 'add');
    this.imgIcon.source = product ? `product_${product.icon}_png` : '';
    this.imgHot.visible = this.labHot.visible = isOpen && Boolean(isRecommend);
    this.imgStand.source = `business_view_json.pedestal${this.imgHot.visible ? '_hot' : ''}`;
    this.labHot.text = `${BusinessConfHelp.getBusinessDecorateConf(shop.decoration)?.proPosHotBuff ?? 100}%`;
    this.labLock.text = formatLang(App._T.find('BusinessRecommendTips4'), stage.name);
  }

  /** The empty stand lights up twice. */
  setAnim(): void {
    const show = (light: boolean, add: boolean) => () => {
      this.imgQuality.visible = light;
      this.imgAdd.visible = add;
    };
    show(true, false)();
    Tween.get(this.imgQuality, { override: true })
      .wait(200)
      .call(show(false, false))
      .wait(100)
      .call(show(true, false))
      .wait(200)
      .call(show(false, true));
  }

  private turnTo(place: string): void {
    this.place = place;
    this.grpLock.alpha = 1;
    this.imgAdd.visible = true;
    this.invalidateState();
  }

  /** The place has opened before her eyes. */
  private unlock(): void {
    Tween.get(this.grpLock)
      .to({ alpha: 0 }, FADE)
      .call(() => {
        this.turnTo('add');
        this.setAnim();
      });
  }
}
