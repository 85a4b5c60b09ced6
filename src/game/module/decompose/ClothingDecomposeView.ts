import { ClosetEvents } from '#common/events/ClosetEvents';
import { SettingEvents } from '#common/events/SettingEvents';
import { RoomView } from '#common/RoomView';
import type { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { SlotItem } from '#common/widgets/slots/SlotItem';
import { ClothingDecomposeConfHelp, FIRST_QUALITY } from '#config/helpers/ClothingDecomposeConfHelp';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { SettingKey } from '#core/SettingKey';
import { UxUtils } from '#core/stage/UxUtils';
import { StringUtils } from '#core/texts/StringUtils';
import { delayFrame } from '#core/time/wrappers';
import { RedPointUtils } from '#core/utils/RedPointUtils';
import { Ev, type Group, type ItemTap, type Parts } from '#engine';
import { ProtoMap } from '#proto/ProtoMap';
import { ClothingDecomposeModel } from './ClothingDecomposeModel.ts';
import { unravel } from './unravel.ts';

export interface ClothingDecomposeView extends Parts<'ClothingDecomposeViewSkin'> {}

/** Clothes that the player has more than once become scraps again, with a little help. */
export class ClothingDecomposeView extends RoomView {
  private isUnravelling = false;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ClothingDecomposeViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.setMoneyTopBar([{ attrEnum: AttrEnum.starCoin }]);
    this.addTouchEvent(this.btnBack, this.closeSelf);
    this.addTouchEvent(this.eDecomposeBtn, this.decompose);
    this.addEvent(Ev.CHANGE, this.tabBar, this.showTab);
    this.addEvent(Ev.CHANGE, this.grpGou, this.chooseAll);
    this.addEvent(Ev.ITEM_TAP, this.listAward, this.explain);
  }

  override open(): void {
    const tabs = this.tabBar.items.map((_, tab) => tab);
    const red = tabs.find(ClothingDecomposeConfHelp.getIdxRed);
    const plenty = tabs.find(tab => ClothingDecomposeConfHelp.isPlenty(tab + FIRST_QUALITY));
    this.tabBar.selectedIndex = red ?? plenty ?? 0;
    super.open();
    this.begin();
  }

  protected override addModelEvents(): void {
    const reds = SettingEvents.createEventName(SettingKey.CLOTHING_DECOMPOSE_REDS);
    App.getModel('SettingModel').addEventListen(reds, this.showReds, this, true);
    const closet = App.getModel('ClosetModel');
    closet.addEventListen(ClosetEvents.ADD_CLOTHE, this.refresh, this);
    closet.addEventListen(ClosetEvents.UPDATE_CLOTHE, this.updatePiece, this);
    const decompose = App.getModel('ClothingDecomposeModel');
    decompose.addEventListen(ClothingDecomposeModel.UPDATA_DECOMPOSE, this.refresh, this);
  }

  override close(): void {
    super.close();
    this.showAwards();
  }

  /** The cat is at work: what comes of it lies in the basket until the player has got it. */
  private get isBusy(): boolean {
    return this.isUnravelling || App.Session.isWaitingFor(ProtoMap.closetDecompose);
  }

  private get quality(): number {
    return this.tabBar.selectedIndex + FIRST_QUALITY;
  }

  // ---- tabs

  private showTab(): void {
    App.SoundMgr.playUIClick();
    this.scroller.stop();
    this.list.scrollY = 0;
    this.begin();
  }

  /** Where there is plenty, all of it is chosen at once, and the cat says how much. */
  private begin(): void {
    const count = ClothingDecomposeConfHelp.getDecomposeAllNumber(this.quality);
    const isPlenty = ClothingDecomposeConfHelp.isPlenty(this.quality);
    this.grpTips.visible = this.grpGou.selected = isPlenty;
    this.labTips.text = `已有${count}件啦`;
    ClothingDecomposeConfHelp.updataAllDecompose(isPlenty ? 1 : 0, this.quality);
  }

  @delayFrame(3)
  private showReds(): void {
    for (const tab of this.tabBar.items.keys()) {
      const row = this.tabBar.getRow<BaseItemRender>(tab);
      if (row) RedPointUtils.showRedPoint2(row, ClothingDecomposeConfHelp.getIdxRed(tab), 0, 1, 14, 8);
    }
  }

  // ---- what is there, and what comes of it

  /** There are more or fewer copies than the cat has counted. */
  private updatePiece(): void {
    this.grpTips.visible = this.grpGou.selected = false;
    this.refresh();
  }

  /** One salvage changes dozens of pieces. No tab calls the player who looks at it. */
  @delayFrame(1)
  private refresh(): void {
    const { selectedIndex } = this.tabBar;
    if (ClothingDecomposeConfHelp.getIdxRed(selectedIndex)) ClothingDecomposeConfHelp.setVisit(selectedIndex);
    const spare = ClothingDecomposeConfHelp.getDecomposeTypeList(this.quality);
    const rewards = ClothingDecomposeConfHelp.getDecomposeAllReward(this.quality);
    const chosen = ClothingDecomposeConfHelp.getDecomposeNumber();
    UxUtils.setList(this.list, spare);
    if (!this.isBusy) {
      UxUtils.setList(this.listAward, rewards);
      UxUtils.setList(this.listGoods, rewards);
    }
    this.grpEmpty.visible = !spare.length;
    const text = `已选中<font color=${chosen ? '#1bae2d' : '#d34141'}>${chosen}</font>件衣服`;
    this.eTips1Label.textFlow = StringUtils.parseHtmlText(text);
    this.eDecomposeBtn.enabled = Boolean(rewards[0]?.count) && !this.isBusy;
    this.showReds();
  }

  private chooseAll(): void {
    App.SoundMgr.playUIClick();
    this.grpTips.visible = false;
    ClothingDecomposeConfHelp.updataAllDecompose(this.grpGou.selected ? 1 : 0, this.quality);
  }

  private explain({ row }: ItemTap): void {
    App.SoundMgr.playUIClick();
    (row as SlotItem).popupItemTips();
  }

  /** What it brings is shown when the cat has done its work. Until the server has answered, the same are still chosen. */
  private decompose(): void {
    const chosen = ClothingDecomposeConfHelp.getDecomposeArr();
    if (!chosen.length || this.isBusy) return;
    App.getCtrl('CommCtrl').isPopup = false;
    App.getCtrl('ClothingDecomposeCtrl').CDecompose(chosen, isDone => {
      if (isDone) this.grpTips.visible = this.grpGou.selected = false;
      this.isUnravelling = isDone && this.stage !== null;
      if (this.isUnravelling) unravel(this, () => this.showAwards());
      else this.showAwards();
    });
    this.eDecomposeBtn.enabled = false;
  }

  private showAwards(): void {
    this.isUnravelling = false;
    const comm = App.getCtrl('CommCtrl');
    if (comm.isPopup) return;
    comm.isPopup = true;
    App.RewardPopupViewCtrl.popupView();
    this.refresh();
  }
}
