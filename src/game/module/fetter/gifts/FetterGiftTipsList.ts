import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { LongPressComponent } from '#common/widgets/touch/LongPressComponent';
import { GiftItemConfHelp } from '#config/helpers/GiftItemConfHelp';
import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import { App } from '#core/App';
import type { Parts } from '#engine';
import type { Item } from '#proto/gen/bag';
import type { FetterView } from '../FetterView.ts';

export interface FetterGiftTipsList extends Parts<'FetterGiftTipsListSkin'> {}

/** A kind of gifts in its paper cup. Whether he likes it shows once he has had one. */
export class FetterGiftTipsList extends BaseItemRender<Item> {
  private press: LongPressComponent | null = null;

  constructor() {
    super();
    this.skinName = 'FetterGiftTipsListSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.press = new LongPressComponent(this, this, this.explain);
  }

  override $onClose(): void {
    this.press?.remove();
    super.$onClose();
  }

  protected override dataChanged(): void {
    const item = ItemConfHelp.getItemConf(this.data?.id ?? 0);
    if (!this.data || !item) return;
    this.name = `item_${item.id}`;
    this.eIconImage.source = ItemConfHelp.getItemIcon(item);
    this.eNumberLabel.text = `${this.data.count}`;
    this.eNameLabel.text = item.name;
    const { id: manId = 0 } = App.ViewMgr.getView<FetterView>('FetterView')?.dataInfo ?? {};
    // The screen may not have heard yet of what he has just got.
    const man = App.getModel('FetterModel').getFetterManData(manId);
    const lover = GiftItemConfHelp.getGiftItemConf(item.id)?.manId ?? 0;
    const wasGiven = man?.sentGifts.includes(item.id) ?? false;
    this.imgXh.visible = wasGiven && lover === man?.id;
    this.imgBxh.visible = wasGiven && lover > 0 && lover !== man?.id;
    this.imgPt.visible = wasGiven && !lover;
    this.imgNew.visible = Boolean(man) && !wasGiven;
  }

  private explain(): void {
    App.ViewMgr.open(App.ViewConf.FetterGiftDetailsTipsView, [this.data]);
  }
}
