/*
 * Shows an item's count and description above a lower half that is either a list of places or the
 * panel for using it. open() stores its arguments, then updateInfo() fills the upper half and
 * updateBtnList() picks the lower one from the tab, the series and _use. Bag events run
 * updateInfo() again, and a change of tab runs updateBtnList(). A tap on a place goes through
 * onClickItem() to followWay(), while the use button hands buyCount to BagCtrl.
 */
import { eChat } from '#config/chatTypes';
import type { GetWayEntry } from '#config/getWays';
import { GetWayConfHelp } from '#config/helpers/GetWayConfHelp';
import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import { ScheduleConfHelp } from '#config/helpers/ScheduleConfHelp';
import { UseWayConfHelp } from '#config/helpers/UseWayConfHelp';
import { WeifareConfHelp } from '#config/helpers/WeifareConfHelp';
import { type ItemData, ItemDataFactory } from '#config/ItemData';
import { eBagType, eItemType } from '#config/itemTypes';
import type { ItemConf } from '#config/rows/item';
import { eBonus } from '#config/rules/privilegeCards';
import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { overLengthChangeEx } from '#core/numbers/numberTexts';
import { UxUtils } from '#core/stage/UxUtils';
import { StringUtils } from '#core/texts/StringUtils';
import { ColorUtil } from '#core/utils/ColorUtil';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Ev, type Group, type ItemTap, type Parts } from '#engine';
import { describeItem } from '../describeItem.ts';
import { BagEvents } from '../events/BagEvents.ts';
import { InputNumCom } from '../widgets/numbers/InputNumCom.ts';
import { followWay, isWayOpen } from './ways/followWay.ts';

export interface ItemTips extends Parts<'ItemTipsSkin'> {}

/** An item, with the places where it is used and where it is got, or with what it takes to use it from the bag. */
export class ItemTips extends BaseUxView {
  protected type = eItemType.ITEM;
  /** Its number in the bag, when it was opened from there. */
  protected series: bigint | null = null;
  /**
   * Lets an item be used whose row has no "use"; without a series it has no effect.
   */
  protected _use = false;
  protected _itemData!: ItemData;
  /**
   * How many to use, kept equal to inputNumCon.num by showUse() and updatePrice().
   */
  protected buyCount = 0;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ItemTipsSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addEvent(Ev.CHANGE, this.tabBar, this.updateBtnList);
    this.addEvent(Ev.ITEM_TAP, this.listGetWay, this.onClickItem);
    this.addEvent(InputNumCom.NUMBER_CHANGE_EVENT, this.inputNumCon, this.updatePrice);
    this.addTouchEvent(this.btnUse, this.onTouchUse);
    this.addEvent(Ev.TAP, this.grpClick, this.addOne);
  }

  protected override addModelEvents(): void {
    const bag = App.getModel('BagModel');
    for (const event of [BagEvents.ADD_ITEMS, BagEvents.UPDATE_ITEMS])
      bag.addEventListen(bag.getSubEvent(event, eBagType.ipBag), this.updateInfo, this);
  }

  /** `tab` 1 shows where the item is got. */
  override open(id: number, type: eItemType, series?: bigint | null, use?: boolean | null, tab?: number | null): void {
    super.open();
    this.title = App._T.find('TITLE2');
    this.type = type;
    this.series = series ?? null;
    this._use = Boolean(use);
    this._itemData = ItemDataFactory.getItemData(id, type);
    // Whoever is shopping wants to get things.
    this.tabBar.selectedIndex = tab || Number(App.ViewMgr.getView('ExchangeSysView')?.isShow() ?? false);
    this.updateInfo();
    // Reads the tab, the series and _use, so these must be set first.
    this.updateBtnList();
  }

  protected updateInfo(): void {
    const row = this.row;
    const count = this.getCount();
    this.imgShow.source = ItemConfHelp.getItemIcon(row, this.type);
    this.labName.text = row?.name ?? '';
    this.labDes.text = describeItem(this._itemData);
    this.labNum.text = count ? `已拥有:${overLengthChangeEx(count)}` : '尚未拥有';
    // The group carries the tap listener of addOne(), so hiding it takes the command away too.
    this.grpClick.visible = App.DeviceUtils.isLocation || App.GmMgr.isOpen;
    this.labId.text = `ID:${this._itemData.id}`;
  }

  private get row(): ItemConf | undefined {
    return this._itemData.itemConfig as ItemConf | undefined;
  }

  /** Only the coins of features are counted here: the others stand at the top of the screen. */
  protected getCount(): number {
    switch (this.type) {
      case eItemType.PASS_COIN:
        return App.getModel('PassCheckModel').getPassCoin();
      case eItemType.ARENA_COIN:
        return App.getModel('ArenaModel').getArenaCoin();
      case eItemType.GUILD_COIN:
        return App.getModel('GuildModel').getGuildCoin();
      default:
        // Other virtual items count as 0, so labNum calls them not owned and haveNoJump does not
        // hold them back.
        return this._itemData.isVirtualItem ? 0 : App.getModel('BagModel').getItemNum(this._itemData.id);
    }
  }

  protected updateBtnList(): void {
    // A scroll still under way could move the new list away from its top.
    this.eScroller.stop();
    this.listGetWay.scrollY = 0;
    const { row } = this;
    const uses = this.tabBar.selectedIndex === 0;
    // Without a series there is no stack to use, so even a usable item gets the list. The test is
    // against null because a series of 0n is falsy.
    const fromBag = uses && (row?.use || this._use) && this.series !== null;
    this.grpUse.visible = Boolean(fromBag);
    this.eScroller.visible = !fromBag;
    if (fromBag) return this.showUse();
    const ways = uses
      ? UseWayConfHelp.createUseWayList(row?.useWayId ?? 0)
      : GetWayConfHelp.createGetWayList(row?.getWayId ?? 0);
    // An empty list gets one row with a text alone. It has neither sysId nor view, so
    // onClickItem() ignores a tap on it.
    UxUtils.setList(this.listGetWay, ways.length ? ways : [{ text: uses ? '暂无使用途径' : '暂无获取途径' }]);
  }

  /** What is used from the bag brings trips. */
  private showUse(): void {
    const left = App.getModel('ScheduleModel').getScheduleData()?.remainCnt ?? 0;
    // A missing table counts as 0. With remainCnt 3, taskNumMax 5 and a card bonus of 2 the line
    // ends in 3/7.
    const most =
      (ScheduleConfHelp.getScheduleMiscConf()?.taskNumMax ?? 0) + WeifareConfHelp.getMonthCardBuff(eBonus.TRIPS);
    const count = `<font color=${ColorUtil.getConditionColor1(left > 0)}>${left}</font>/${most}`;
    this.useTips.textFlow = StringUtils.parseHtmlText(`当前行程次数剩余：${count}`);
    this.inputNumCon.maxNum = App.getModel('BagModel').getItemByUID(this.series!)?.count ?? 0;
    // Sets buyCount too, so that it is right before any change event arrives.
    this.inputNumCon.num = this.buyCount = 1;
  }

  protected updatePrice(): void {
    this.buyCount = this.inputNumCon.num;
  }

  protected onTouchUse(): void {
    // The negated form refuses NaN as well as 0, and the window stays open for another number.
    if (!(this.buyCount > 0)) return App.TipsCtrl.popTip(App._T.find('PopTips1'));
    App.getCtrl('BagCtrl').CUseItem(this.series!, this.buyCount);
    this.closeSelf();
  }

  protected onClickItem({ item: way }: ItemTap<GetWayEntry>): void {
    if (!(way.sysId || way.view) || !isWayOpen(way)) return;
    // Blocks the trip only once some are owned; with a count of 0 the place still opens.
    if (this.row?.haveNoJump && this.getCount()) return App.TipsCtrl.popTip('无法重复获得');
    followWay(way, { tip: this, item: this._itemData });
  }

  /** For testers. */
  private addOne(): void {
    App.getCtrl('ChatCtrl').CChat(eChat.Commands, `@bag add ${this._itemData.id} 1`);
  }
}

registerClasses({ ItemTips });
