import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import type { TreasureGroup } from '#config/helpers/WishConfHelp';
import { GoodsType } from '#config/itemTypes';
import { App } from '#core/App';
import { getClotheAttrIcon } from '#core/res/iconPaths';
import { UxUtils } from '#core/stage/UxUtils';
import { Ev, type ItemTap, type Parts } from '#engine';
import type { Treasure } from './TreasureItem.ts';

const NUMERALS = ['', '一', '二', '三', '四', '五'];
/** The title begins after the icon, or in its place. */
const [AFTER_ICON, ALONE] = [62, 22];
/** Above the pieces, and below them. */
const ROOM = 72 + 14;

export interface TreasureListView extends Parts<'TreasureListViewSkin'> {}

/** Treasures that belong together. */
export class TreasureListView extends BaseItemRender<TreasureGroup> {
  constructor() {
    super();
    this.skinName = 'TreasureListViewSkin';
    this.addEvent(Ev.ITEM_TAP, this.listItems, this.explain);
    this.listItems.on(Ev.RESIZE, this.fit, this);
  }

  protected override dataChanged(): void {
    const { data } = this;
    if (!data) return;
    const { title, quality, mainAttr } = data;
    this.imgAttr.visible = title !== undefined;
    this.imgAttr.source = title === undefined ? '' : getClotheAttrIcon(mainAttr);
    this.labTitle.text = title ?? `${NUMERALS[quality]}星衣服`;
    this.labTitle.left = title === undefined ? ALONE : AFTER_ICON;
    const treasures = data.items.map((goods): Treasure => {
      const row = ClosetConfHelp.getClosetConf(goods.id);
      return { ...goods, quality: row?.quality ?? 0, mainAttr: row?.mainAttr ?? 0 };
    });
    treasures.sort((a, b) => b.quality - a.quality || b.mainAttr - a.mainAttr);
    UxUtils.setList(this.listItems, treasures);
  }

  private fit(): void {
    this.height = this.listItems.height + ROOM;
  }

  private explain({ item: { type, id } }: ItemTap<Treasure>): void {
    const row = type === GoodsType.Clothes && ClosetConfHelp.getClosetConf(id);
    if (row) App.ViewMgr.open(App.ViewConf.ClotheTipsView, [row]);
  }
}
