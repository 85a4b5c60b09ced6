import type { ArenaAdCouponView } from '#common/advert/ArenaAdCouponView';
import { CommonTipsViewParam } from '#common/tips/CommonTipsViewParam';
import { ViewConf } from '#common/ViewConf';
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { AdType } from '#config/AdType';
import { ArenaConfHelp } from '#config/helpers/ArenaConfHelp';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { ItemDataFactory } from '#config/ItemData';
import { eItemType } from '#config/itemTypes';
import type { ArenaShopConf } from '#config/rows/arena';
import { App } from '#core/App';
import { openAndFill } from '#core/windows/openAndFill';
import type { Parts } from '#engine';
import { badgeOf, danName } from '../ArenaDanList.ts';

const IN_A_ROW = 3;

export interface ArenaShopList extends Parts<'ArenaShopListSkin'> {}

/** A piece of a season's suit, for whoever has once stood high enough. */
export class ArenaShopList extends BaseItemRender<ArenaShopConf> {
  constructor() {
    super();
    this.skinName = 'ArenaShopListSkin';
    this.touchChildren = false;
    this.clickSound = true;
  }

  private get isPast(): boolean {
    return ArenaConfHelp.shopTabIndex > 0;
  }

  /** Those of past seasons help to buy what is of their time. */
  private get coins(): number {
    const model = App.getModel('ArenaModel');
    return this.isPast ? model.getAllArenaCoin() : model.getArenaCoin();
  }

  private get isHighEnough(): boolean {
    return App.getModel('ArenaModel').getMaxWeekDan() >= (this._data?.dan ?? 0);
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    const { clothesId, dan, cost } = this._data;
    const column = this.itemIndex % IN_A_ROW;
    this.imgShelf.source = `assets/ui/places/exchange/shelf_${column}.png`;
    // The shelves' sides take some room from the outer places.
    this.container.horizontalCenter = 5 * (1 - column);
    const row = ClosetConfHelp.getClosetConf(clothesId);
    const isOwned = App.getModel('ClosetModel').getClothesData(clothesId, row.type) !== null;
    const coin = this.isPast ? eItemType.ARENA_PRE_COIN : eItemType.ARENA_COIN;
    this.slotItem.data = { type: eItemType.CLOTHES, id: clothesId, count: 1 };
    this.eNameLabel.text = row.name;
    this.labDanTips.text = `${danName(dan)}可兑换`;
    this.imgDan.source = badgeOf(dan);
    this.eMoneyImage.source = ItemDataFactory.getItemData(0, coin).iconPath;
    this.eCountLabel.text = `${cost}`;
    this.imgYyy.visible = isOwned;
    this.eItemGroup.visible = !isOwned;
    this.eNewImage.visible = !isOwned && this.isHighEnough && this.coins >= cost;
    App.DisplayUtils.setVisibleAndLayout(this.grpBuy, this.eNewImage.visible);
  }

  protected override onClick(): void {
    if (!this._data || !this.eItemGroup.visible) return;
    const { id, dan, cost } = this._data;
    const { _T, ViewMgr } = App;
    if (!this.isHighEnough) App.TipsCtrl.popTip(`${danName(dan)}可兑换`);
    else if (this.coins < cost) {
      ViewMgr.open(ViewConf.CommonTipsView, [new CommonTipsViewParam(_T.find('TITLE1'), _T.find('ArenaTips25'), 1)]);
    } else if (this.isPast && App.getModel('ArenaModel').getArenaCoin(true) < cost) this.offerAdvert(id);
    else App.getCtrl('ArenaCtrl').CShopBuy(id);
  }

  /** Coins of this season can be changed into past ones. */
  private offerAdvert(id: number): void {
    openAndFill<ArenaAdCouponView>(ViewConf.ArenaAdCouponView, [AdType.ARENA_SHOP, `${id}`], dialog => {
      dialog.setTitle(App._T.find('TITLE4'));
      dialog.setDis('观看视频可兑换往期竞技币');
    });
  }
}
