import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { RES_DIR_CLOSET_ICON, RES_DIR_DRESS_UP } from '#core/res/directories';
import { type Parts, Tween } from '#engine';
import type { GuestSearch } from '#game/module/dressUp/DressUpModel';
import { garmentOf, marksOf } from './wishNames.ts';

export interface CustomerWishList extends Parts<'CustomerWishListSkin'> {}

/** On the line: what the guest would like to wear, or a piece that she has been given. */
export class CustomerWishList extends BaseItemRender<GuestSearch | number> {
  constructor() {
    super();
    this.skinName = 'CustomerWishListSkin';
  }

  protected override dataChanged(): void {
    const { data } = this;
    if (!data) return;
    if (typeof data === 'number') {
      const { icon, name } = ClosetConfHelp.getClosetConf(data)!;
      this.imgWish.source = `${RES_DIR_CLOSET_ICON}${icon}.png`;
      this.labName.text = name;
      this.labMarks.text = '';
      return;
    }
    this.imgWish.source = `${RES_DIR_DRESS_UP}dress_type_${data.type}_g.png`;
    this.labName.text = garmentOf(data);
    this.labMarks.text = marksOf(data);
  }

  /** It still swings from being hung up. */
  override initData(): void {
    const { container } = this;
    container.rotation = this.itemIndex % 2 ? 3 : -3;
    Tween.get(container, { override: true })
      .to({ rotation: -container.rotation / 2 }, 400)
      .to({ rotation: 0 }, 500);
  }
}
