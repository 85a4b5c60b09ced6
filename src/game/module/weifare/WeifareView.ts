import { AchieveEvents } from '#common/events/AchieveEvents';
import { BeginnerTaskEvents } from '#common/events/BeginnerTaskEvents';
import { QuestEvents } from '#common/events/QuestEvents';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { BeginnerTaskConfHelp } from '#config/helpers/BeginnerTaskConfHelp';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { delayFrame } from '#core/time/wrappers';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Collection, type EngineEvent, type Group, type Parts } from '#engine';
import type { MainUIView } from '../mainUI/MainUIView.ts';

const BEGINNERS = 2;
/** In the order of the pages. */
const TABS = [
  { sysId: SystemInfo.WEIFARE_PASS_CHECK, label: '通行证', ruleId: 10 },
  { sysId: SystemInfo.WEIFARE_SIGN_IN, label: '签到', ruleId: 11 },
  { sysId: SystemInfo.BEGINNER_TASK, label: '萌新任务', ruleId: 38 },
  { sysId: SystemInfo.WEIFARE_DAILY_GIFT, label: '每日好礼', ruleId: 12 },
] as const;
const MONEY = [{ attrEnum: AttrEnum.diamond, bRunNum: true }, { attrEnum: AttrEnum.starCoin }];

export interface WeifareView extends Parts<'WeifareViewSkin'> {}

/** What the player gets for coming, page by page. */
export class WeifareView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'WeifareViewSkin';
    this.__loadGroups = ['res_ux_BeginnerTaskPanel'];
    this.viewStack.removeForDelay();
  }

  protected override initUI(): void {
    super.initUI();
    this.viewStack.addBack();
    this.addTouchEvent(this.btnBack, this.closeSelf);
    this.tabBar.data = new Collection([...TABS]);
    this.tabBar.setCallback(this.onTabTouch, this);
    this.setTabs();
  }

  /** A page that the player can't see gives way to the first one that she can. */
  override open(tab = 0, ...params: unknown[]): void {
    super.open();
    const canSee = ({ sysId }: (typeof TABS)[number]) =>
      GameWinManager.getIsOpen(sysId, false) && GameWinManager.getIsShow(sysId);
    const index = canSee(TABS[tab]!) ? tab : TABS.findIndex(canSee);
    // Its entrance stays on the main screen until she sees it go.
    if (index < 0) {
      App.TipsCtrl.popTip('活动已结束');
      return this.closeSelf();
    }
    this.tabBar.selectedIndex = index;
    this.show(index, params);
  }

  /** What has ended goes from the main screen. */
  override close(): void {
    super.close();
    App.ViewMgr.getView<MainUIView>('MainUIView')?.updataLeftList(true);
  }

  protected override addModelEvents(): void {
    App.getModel('AchieveModel').addEventListen(AchieveEvents.NEW_DAY, this.updateRed2, this);
    App.getModel('BeginnerTaskModel').addEventListen(
      BeginnerTaskEvents.BEGINNER_QUEST_INFO_CHANGE,
      this.updateRed2,
      this,
    );
    App.getModel('QuestModel').addEventListen(QuestEvents.ON_MAIN_QUEST_DATA_CHANGED, this.updateRed2, this, true);
  }

  // ---- tabs

  @delayFrame(3)
  private setTabs(): void {
    for (const [i, { sysId }] of TABS.entries()) {
      this.tabBar.setItemShow(i, GameWinManager.getIsShow(sysId));
      this.tabBar.setItemGray(i, GameWinManager.getWinIsPreview(sysId));
    }
    this.showBars(true);
  }

  /** A single page needs no tabs. */
  private showBars(show: boolean): void {
    this.grpBottom.visible = show && TABS.filter(({ sysId }) => GameWinManager.getIsShow(sysId)).length > 1;
    this.viewStack.bottom = this.grpBottom.visible ? this.grpBottom.height : 0;
  }

  private updateRed2(): void {
    this.tabBar.setItemRed(BEGINNERS, BeginnerTaskConfHelp.getQuestAllRed());
  }

  private onTabTouch(event: EngineEvent): void {
    const index = this.tabBar.selectedIndex;
    if (GameWinManager.getIsOpen(TABS[index]!.sysId)) this.show(index);
    else event.preventDefault();
  }

  private show(index: number, params: unknown[] = []): void {
    // It comes back to this page after a way to elsewhere.
    App.ViewMgr.setViewParam(this.viewKey, [index, ...params]);
    this.viewStack.open(index, ...params);
    const { label, ruleId } = TABS[index]!;
    this.labTitle.text = label;
    this.ruleBtn.ruleId = ruleId;
    this.setMoneyTopBar(MONEY);
    // The newcomers' page has a heading of its own.
    this.grpTop.visible = index !== BEGINNERS;
  }

  // ---- while the newcomers' page shows a suit

  showBeginnerPosition(): void {
    this.clear(true);
  }

  hideBeginnerPosition(): void {
    this.clear(false);
  }

  private clear(isClear: boolean): void {
    this.showBars(!isClear);
    for (const part of [this.ruleBtn, this.btnBack, this.bagMoneyTopBar]) if (part) part.visible = !isClear;
  }
}
