import { moveTo } from '#common/tips/moveTo';
import { leaveBy } from '#common/tips/ways/GainWayView';
import type { GetWayEntry } from '#config/getWays';
import { GetWayConfHelp } from '#config/helpers/GetWayConfHelp';
import { ItemDataFactory, type ItemRecord } from '#config/ItemData';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Ev, type Group, type ItemTap, type Parts } from '#engine';

/** Where scraps come from. */
const WAYS = 4;
/** How high the popup is, and how much each way adds. */
const WITHOUT_WAYS = 392;
const WAY = 108;

export interface ClothingDecomposeTipsView extends Parts<'ClothingDecomposeTipsViewSkin'> {}

/** What salvage brings: how much of it the player has, and where there is more. */
export class ClothingDecomposeTipsView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ClothingDecomposeTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addEvent(Ev.ITEM_TAP, this.listGetWay, ({ item }: ItemTap<GetWayEntry>) => leaveBy(item, this));
  }

  override open(item: ItemRecord & { name: string }, x?: number, y?: number): void {
    super.open();
    moveTo(this.grpShowAction, x, y);
    this.imgShow.source = ItemDataFactory.getItemDataBySerData(item).iconPath;
    this.labNone.visible = !item.count;
    this.labSerialNum.text = `${App._T.find('ShopClothes1')}:${item.count ?? 0}`;
    this.labName.text = item.name;
    const ways = GetWayConfHelp.createGetWayList(WAYS);
    UxUtils.setList(this.listGetWay, ways);
    this.grpShowAction.height = WITHOUT_WAYS + WAY * ways.length;
  }
}
