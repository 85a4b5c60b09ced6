import { eBagType, eItemType } from '#config/itemTypes';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { registerClasses } from '#core/classes';
import { UxUtils } from '#core/stage/UxUtils';
import { Collection, Ev, type Group, type ItemTap, type Parts } from '#engine';
import type { Item } from '#proto/gen/bag';
import { BagEvents } from '../events/BagEvents.ts';
import { RoomView } from '../RoomView.ts';
import { ViewConf } from '../ViewConf.ts';

const COLUMNS = 4;
/** So many places there are at least. */
const PLACES = 20;

export interface GiftView extends Parts<'GiftViewSkin'> {}

/** The player's bag. */
export class GiftView extends RoomView {
  private readonly items = new Collection<Item | null>();

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'GiftViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.dgGiftItemList.collection = this.items;
    this.addEvent(Ev.ITEM_TAP, this.dgGiftItemList, this.onClickItem);
    this.addTouchEvent(this.eBackBtn, this.closeSelf);
    const { redDiamond, diamond, starCoin, goldCoin } = AttrEnum;
    this.setMoneyTopBar([
      { attrEnum: redDiamond, bRunNum: true },
      { attrEnum: diamond, bRunNum: true },
      { attrEnum: starCoin },
      { attrEnum: goldCoin },
    ]);
    // Four of them need a line of their own, and all of its width.
    Object.assign(this.bagMoneyTopBar ?? {}, { top: 118, scaleX: 0.92, scaleY: 0.92 });
  }

  protected override addModelEvents(): void {
    const bag = App.getModel('BagModel');
    for (const event of [BagEvents.ADD_ITEMS, BagEvents.DEL_ITEM, BagEvents.UPDATE_ITEMS])
      bag.addEventListen(bag.getSubEvent(event, eBagType.ipBag), this.updateItemList, this);
    bag.addEventListen(BagEvents.UPDATE_BAG_LIST, this.updateItemList, this, true);
    bag.addEventListen(BagEvents.USE_ITEM, this.useItem, this);
  }

  /** Behind the items the line is filled with empty places, or a new one begun. */
  protected updateItemList(): void {
    const items = App.getModel('BagModel').getItemsByType(eBagType.ipBag);
    const free = items.length < PLACES ? PLACES - items.length : COLUMNS - (items.length % COLUMNS);
    UxUtils.replaceAC(this.items, [...items, ...Array.from({ length: free }, () => null)]);
  }

  protected useItem(): void {
    App.TipsCtrl.popTip(App._T.find('PopTips21'));
    App.ViewMgr.close(ViewConf.ItemTips.key);
  }

  protected onClickItem({ item }: ItemTap<Item | null>): void {
    if (item) App.ViewMgr.open(ViewConf.ItemTips, [item.id, eItemType.ITEM, item.series]);
  }
}

registerClasses({ GiftView });
