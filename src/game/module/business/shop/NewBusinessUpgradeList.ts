import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { BusinessConfHelp } from '#config/helpers/BusinessConfHelp';
import { shopPicture } from '#config/shops/shopPicture';
import { formatLang } from '#core/texts/StringUtils';
import type { Parts } from '#engine';
import type { ShopBefore } from '../ShopRecords.ts';

export interface NewBusinessUpgradeList extends Parts<'NewBusinessUpgradeListSkin'> {}

/** A shop that has to come further before the next one can be built. Its place in the list is that of its tab. */
export class NewBusinessUpgradeList extends BaseItemRender<ShopBefore> {
  constructor() {
    super();
    this.skinName = 'NewBusinessUpgradeListSkin';
  }

  protected override dataChanged(): void {
    const { id, data: shop } = this._data!;
    const { source, iconScaleXY } = shopPicture(shop);
    this.house.show(source, iconScaleXY);
    this.labName.text = shop.name || BusinessConfHelp.getBusinessConf(shop.businessId)!.name;
    const target = BusinessConfHelp.getBusinessConf(id)!.preBusinessLevel[this.itemIndex] ?? 0;
    this.labLevel.text = formatLang('等级{0}', shop.level);
    this.labTarget.text = formatLang('解锁目标等级：{0}', target);
    const reached = Math.min(shop.level, target);
    this.bar.maximum = target || 1;
    this.bar.value = target ? reached : 1;
    this.labProgress.text = formatLang('进度:{0}/{1}', reached, target);
    const isDone = shop.level >= target;
    this.imgDone.visible = isDone;
    this.btnGo.visible = !isDone;
  }
}
