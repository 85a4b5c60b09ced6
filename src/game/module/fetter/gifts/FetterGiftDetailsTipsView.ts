import { GiftItemConfHelp } from '#config/helpers/GiftItemConfHelp';
import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import { App } from '#core/App';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';
import type { Item } from '#proto/gen/bag';

export interface FetterGiftDetailsTipsView extends Parts<'FetterGiftDetailsTipsViewSkin'> {}

/** What a gift is, and how much it does for a bond. */
export class FetterGiftDetailsTipsView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'FetterGiftDetailsTipsViewSkin';
  }

  override open(gift?: Pick<Item, 'id' | 'count'>): void {
    super.open();
    const item = ItemConfHelp.getItemConf(gift?.id ?? 0);
    if (!gift || !item) return;
    const say = (key: string, value: number) => App.StringUtils.formatLang(App._T.find(key), value);
    this.imgIcon.source = ItemConfHelp.getItemIcon(item);
    this.labName.text = item.name;
    this.labCount.text = say('FetterTips2', gift.count);
    this.labFetter.text = say('JIBAN', GiftItemConfHelp.getGiftItemConf(item.id)?.fetter ?? 0);
    this.labDes.text = item.des;
  }
}
