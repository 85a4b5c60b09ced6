import { AchieveEvents } from '#common/events/AchieveEvents';
import { BeginnerTaskEvents } from '#common/events/BeginnerTaskEvents';
import { PassCheckEvents } from '#common/events/PassCheckEvents';
import { QuestEvents } from '#common/events/QuestEvents';
import { WeifareEvents } from '#common/events/WeifareEvents';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { BeginnerTaskConfHelp } from '#config/helpers/BeginnerTaskConfHelp';
import { PassCheckConfHelp } from '#config/helpers/PassCheckConfHelp';
import { WeifareConfHelp } from '#config/helpers/WeifareConfHelp';
import { App } from '#core/App';
import { delayFrame } from '#core/time/wrappers';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Collection, type EngineEvent, type Group, type Parts } from '#engine';
import type { MainUIView } from '../mainUI/MainUIView.ts';
import {
  BEGINNERS,
  COURSE,
  DAILY_GIFTS,
  PAGES,
  SIGN_IN,
  showPurses,
  updateCourseCoins,
  type WelfarePage,
} from './pages.ts';

/** Where the purses stand: above the way back. */
const PURSES = 0;
const SECOND = 1000;

export interface WeifareView extends Parts<'WeifareViewSkin'> {}

/** What the player gets for coming, page by page. */
export class WeifareView extends BaseUxView {
  constructor(layer: Group, tab = 0) {
    super(layer);
    this.skinName = 'WeifareViewSkin';
    this.__loadGroups = PAGES[tab]!.skins.map(skin => `res_ux_${skin}`);
    this.viewStack.removeForDelay();
  }

  protected override initUI(): void {
    super.initUI();
    this.viewStack.addBack();
    this.addTouchEvent(this.btnBack, this.onBask);
    this.tabBar.itemRenderer = 'WelfareCloth';
    this.tabBar.itemMargin = 5.5;
    this.tabBar.data = new Collection([...PAGES]);
    this.tabBar.setCallback(this.onTabTouch, this);
    this.setTabs();
  }

  /** A page that the player can't see gives way to the first one that she can. */
  override open(tab = 0, ...params: unknown[]): void {
    super.open();
    const canSee = ({ sysId }: WelfarePage) =>
      GameWinManager.getIsOpen(sysId, false) && GameWinManager.getIsShow(sysId);
    const index = canSee(PAGES[tab]!) ? tab : PAGES.findIndex(canSee);
    // Its entrance stays on the main screen until she sees it go.
    if (index < 0) {
      App.TipsCtrl.popTip('活动已结束');
      return this.closeSelf();
    }
    this.tabBar.selectedIndex = index;
    this.show(index, params);
  }

  /** Whoever leaves by herself begins with today's homework again. */
  private onBask(): void {
    App.getModel('WeifareModel').taskIndex = 0;
    this.closeSelf();
  }

  /** What has ended goes from the main screen. */
  override close(): void {
    super.close();
    App.TimerMgr.remove(this.updateRed3, this);
    App.ViewMgr.getView<MainUIView>('MainUIView')?.updataLeftList(true);
  }

  protected override addModelEvents(): void {
    const course = App.getModel('PassCheckModel');
    course.addEventListen(PassCheckEvents.PASS_INFO_CHANGE, this.updateRed0, this);
    course.addEventListen(PassCheckEvents.PASS_UPDATA_QUEST_CHANGE, this.updateRed0, this, true);
    App.getModel('AchieveModel').addEventListen(AchieveEvents.NEW_DAY, this.updateRed2, this);
    App.getModel('BeginnerTaskModel').addEventListen(
      BeginnerTaskEvents.BEGINNER_QUEST_INFO_CHANGE,
      this.updateRed2,
      this,
    );
    App.getModel('QuestModel').addEventListen(QuestEvents.ON_MAIN_QUEST_DATA_CHANGED, this.updateRed2, this, true);
    const welfare = App.getModel('WeifareModel');
    welfare.addEventListen(WeifareEvents.WELFARE_SIGNIN_INFO_CHANGE, this.updateRed1, this, true);
    welfare.addEventListen(WeifareEvents.WELFARE_DAILYAWARD_INFO_CHANGE, this.updateRed3, this, true);
    // A gift that is laid out calls by itself.
    App.TimerMgr.doTimer(SECOND, 0, this.updateRed3, this);
  }

  // ---- the cloths on the line

  @delayFrame(3)
  private setTabs(): void {
    for (const [i, { sysId }] of PAGES.entries()) {
      this.tabBar.setItemShow(i, GameWinManager.getIsShow(sysId));
      this.tabBar.setItemGray(i, GameWinManager.getWinIsPreview(sysId));
    }
    this.tabBar.visible = true;
  }

  private updateRed0(): void {
    this.tabBar.setItemRed(COURSE, PassCheckConfHelp.getPassAllRed());
  }

  private updateRed1(): void {
    const isOpen = GameWinManager.getIsOpen(PAGES[SIGN_IN]!.sysId, false);
    this.tabBar.setItemRed(SIGN_IN, isOpen && WeifareConfHelp.getSignInRed());
  }

  private updateRed2(): void {
    this.tabBar.setItemRed(BEGINNERS, BeginnerTaskConfHelp.getQuestAllRed());
  }

  private updateRed3(): void {
    this.tabBar.setItemRed(DAILY_GIFTS, WeifareConfHelp.getDailyAllRed());
  }

  private onTabTouch(event: EngineEvent): void {
    const index = this.tabBar.selectedIndex;
    if (GameWinManager.getIsOpen(PAGES[index]!.sysId)) this.show(index);
    else event.preventDefault();
  }

  private show(index: number, params: unknown[] = []): void {
    // It comes back to this page after a way to elsewhere.
    App.ViewMgr.setViewParam(this.viewKey, [index, ...params]);
    this.viewStack.open(index, ...params);
    const { label, ruleId } = PAGES[index]!;
    this.labTitle.text = label;
    // The newcomers' page has a heading of its own.
    this.labTitle.visible = index !== BEGINNERS;
    this.ruleBtn.ruleId = ruleId;
    showPurses(this, index);
    this.bagMoneyTopBar!.top = PURSES;
    const course = App.getModel('PassCheckModel');
    course.removeListener(PassCheckEvents.PASS_INFO_CHANGE, this.updateCoins, this);
    if (index === COURSE) course.addEventListen(PassCheckEvents.PASS_INFO_CHANGE, this.updateCoins, this);
  }

  private updateCoins(): void {
    updateCourseCoins(this);
  }

  // ---- while the newcomers' page shows a suit

  showBeginnerPosition(): void {
    this.clear(true);
  }

  hideBeginnerPosition(): void {
    this.clear(false);
  }

  private clear(isClear: boolean): void {
    const { grpLine, grpHead, btnBack, bagMoneyTopBar } = this;
    for (const part of [grpLine, grpHead, btnBack, bagMoneyTopBar]) if (part) part.visible = !isClear;
  }
}
