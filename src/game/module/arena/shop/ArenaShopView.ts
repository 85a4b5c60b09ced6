import type { AvatarDBEffect } from '#avatar/AvatarDBEffect';
import { newAvatar } from '#avatar/newAvatar';
import { ClosetEvents } from '#common/events/ClosetEvents';
import { DressUpEvents } from '#common/events/DressUpEvents';
import { RoomView } from '#common/RoomView';
import { MoneyCom } from '#common/widgets/money/MoneyCom';
import { ArenaConfHelp } from '#config/helpers/ArenaConfHelp';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { ItemDataFactory } from '#config/ItemData';
import { eItemType } from '#config/itemTypes';
import type { ArenaShopConf } from '#config/rows/arena';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { getClotheAttrIcon } from '#core/res/iconPaths';
import { UxUtils } from '#core/stage/UxUtils';
import { formatLang } from '#core/texts/StringUtils';
import { DateUtils } from '#core/time/DateUtils';
import { updateAvatarDbData } from '#core/utils/dressing';
import { Ev, type Group, type Parts, toRgb } from '#engine';
import { color } from '#engine/skin';
import { ArenaModel } from '../ArenaModel.ts';
import { dateOf } from '../rules.ts';

/** On the counter. */
const SIZE = 0.37;
/** So long before its end the season is counted down. */
const LAST_HOURS = 12 * DateUtils.MS_PER_HOUR;

export interface ArenaShopView extends Parts<'ArenaShopViewSkin'> {}

/** The suits of the seasons, piece by piece, for the coins that the ladder brings. */
export class ArenaShopView extends RoomView {
  private avatar: AvatarDBEffect | null = null;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ArenaShopViewSkin';
  }

  private get model() {
    return App.getModel('ArenaModel');
  }

  private get seasonId(): number {
    return this.model.getArenaInfo()?.base?.seasonId ?? 0;
  }

  protected override initUI(): void {
    super.initUI();
    this.avatar = newAvatar({ scaleX: SIZE, scaleY: SIZE });
    this.addEvent(Ev.CHANGE, this.tabBar, this.sortShop);
    this.addTouchEvent(this.btnBack, this.closeSelf);
  }

  override open(): void {
    super.open();
    // Whoever comes from another shop hasn't been on the ladder today.
    if (!this.model.getArenaInfo()) App.getCtrl('ArenaCtrl').CArenaInfo();
  }

  protected override addModelEvents(): void {
    const [dressUp, closet] = [App.getModel('DressUpModel'), App.getModel('ClosetModel')];
    dressUp.addEventListen(DressUpEvents.SUIT_ID_CHANGED, this.updateDress, this);
    dressUp.addEventListen(DressUpEvents.SUIT_DATA_CHANGED, this.updateDress, this);
    closet.addEventListen(ClosetEvents.ADD_CLOTHE, this.updataList, this);
    closet.addEventListen(ClosetEvents.UPDATE_CLOTHE, this.updataList, this);
    this.model.addEventListen(ArenaModel.ARENA_SHOPINFO_CHANGE, this.updataList, this);
    this.model.addEventListen(ArenaModel.ARENA_UPDATASEASON_CHANGE, this.onSeason, this);
    this.model.addEventListen(ArenaModel.ARENA_INFO_CHANGE, this.updataInfo, this, true);
  }

  override close(): void {
    super.close();
    App.TimerMgr.removeAll(this);
    this.avatar?.release();
    this.avatar = null;
  }

  // ---- seasons, the present one first

  /** The next one has begun: what she looks at costs other coins now. The end of a week changes nothing here. */
  private onSeason(): void {
    if (this.tabBar.items.length !== this.seasonId) this.updataInfo();
  }

  private updataInfo(): void {
    const { seasonId } = this;
    const names = Array.from({ length: seasonId }, (_, i) =>
      i ? formatLang(App._T.find('ArenaTips28'), seasonId - i) : App._T.find('ArenaTips27'),
    );
    UxUtils.setList(this.tabBar, names);
    this.tabBar.selectedIndex = 0;
    this.updataList();
    this.updataLabTime();
  }

  private updataLabTime(): void {
    const row = ArenaConfHelp.getArenaSeasonConf(this.seasonId);
    this.labTime.text = row ? `${dateOf(row.startTime)}-${dateOf(row.endTime)}` : '';
    App.TimerMgr.remove(this.updateEndTime, this);
    if (row) App.TimerMgr.doTimer(1000, 0, this.updateEndTime, this);
    this.updateEndTime();
  }

  private updateEndTime(): void {
    const row = ArenaConfHelp.getArenaSeasonConf(this.seasonId);
    const left = row ? DateUtils.getLeftTime(DateUtils.getDatas(row.endTime).getTime()) : 0;
    const isNear = left > 0 && left <= LAST_HOURS;
    App.DisplayUtils.setVisibleAndLayout(this.grpEndTime, isNear);
    if (isNear) this.labEndTime.text = App.DateUtils.getFormatBySecond(Math.floor(left / DateUtils.MS_PER_SECOND));
  }

  private sortShop(): void {
    this.updataList();
    this.scroller.stop();
    this.dgItemsList.scrollY = 0;
  }

  // ---- what a season sells

  private get offers(): ArenaShopConf[] {
    const tab = Math.max(0, this.tabBar.selectedIndex);
    return ArenaConfHelp.getArenaShopList(this.seasonId - tab) ?? [];
  }

  private updataList(): void {
    ArenaConfHelp.shopTabIndex = Math.max(0, this.tabBar.selectedIndex);
    const offers = this.offers.sort((a, b) => b.dan - a.dan);
    UxUtils.setList(this.dgItemsList, offers);
    this.updateItemCount();
    this.updateDress();
    this.showSuit(offers[0]);
  }

  private showSuit(first: ArenaShopConf | undefined): void {
    const { suitId = 0 } = first ? ClosetConfHelp.getClosetConf(first.clothesId) : {};
    const suit = suitId ? ClosetConfHelp.getSuitConf(suitId) : undefined;
    this.imgType.source = suit ? getClotheAttrIcon(suit.mainAttr) : '';
    this.labSuitName.text = suit?.name ?? '';
    this.labsuitNum.text = '';
    if (!suit) return;
    this.labsuitNum.textFlow = [
      { text: `${App.getModel('ClosetModel').getSuitNum(suitId)}`, style: { textColor: toRgb(color.mint[700]) } },
      { text: `/${ClosetConfHelp.getConfListBySuitId(suitId)?.length ?? 0}` },
    ];
  }

  /** The whole suit, whatever she owns of it. */
  private updateDress(): void {
    const [first] = this.offers;
    this.grpPosition.visible = first !== undefined;
    if (!first || !this.avatar) return;
    const { suitId } = ClosetConfHelp.getClosetConf(first.clothesId);
    const worn = new Map(ClosetConfHelp.getConfListBySuitId(suitId)?.map(({ slot, id }) => [slot, id]));
    updateAvatarDbData(this.avatar.avatarDBData, [...worn.values()]);
    if (!this.avatar.parent) this.grpPosition.addChild(this.avatar);
  }

  // ---- money

  private updateItemCount(): void {
    const kinds = [eItemType.ARENA_COIN, ...(ArenaConfHelp.shopTabIndex ? [eItemType.ARENA_PRE_COIN] : [])];
    const cell = MoneyCom.getMoneyComData;
    this.setMoneyTopBar(
      kinds.map((kind, i) =>
        cell({ specialMoneyUrl: ItemDataFactory.getItemData(0, kind).iconPath, count: this.model.getArenaCoin(i) }),
      ),
    );
    for (const [i, kind] of kinds.entries()) {
      const explain = () => App.ViewMgr.open(App.ViewConf.ItemTips, [0, kind]);
      this.bagMoneyTopBar!.bingSpecialAddBtnCb(i, new CallFunc(explain, this));
    }
  }
}
