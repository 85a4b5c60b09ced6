import { AchieveEvents } from '#common/events/AchieveEvents';
import { DayTaskEvents } from '#common/events/DayTaskEvents';
import { QuestEvents } from '#common/events/QuestEvents';
import { RoomView } from '#common/RoomView';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { AchieveConfHelp } from '#config/helpers/AchieveConfHelp';
import { DayTaskConfHelp } from '#config/helpers/DayTaskConfHelp';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { RedPointUtils } from '#core/utils/RedPointUtils';
import { popButtons } from '#core/windows/viewActions';
import { type EngineEvent, Ev, type Group, type Parts } from '#engine';
import { role } from '#engine/skin';
import type { MainUIView } from '../mainUI/MainUIView.ts';
import type { TaskSysManager } from './TaskSysManager.ts';

const PAGES = [
  { tab: '每日', title: '每日任务', ink: role.text },
  { tab: '成就', title: '成 就', ink: '#FFF4DC' },
];
/** The tabs are there by then. */
const SOON = 100;

export interface TaskSysView extends Parts<'TaskSysViewSkin'> {}

/** On board of the airship: by day it brings tasks, by night one sees what has been achieved. */
export class TaskSysView extends RoomView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'TaskSysViewSkin';
    this.__loadGroups = ['DayTaskPanel', 'AchievePanel'].map(skin => `res_ux_${skin}`);
  }

  private get manager(): TaskSysManager {
    return App.TaskSysManager;
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.eBackBtn, this.closeSelf);
    this.addEvent(Ev.CHANGING, this.tabBar, this.onTabTouch);
    UxUtils.setList(
      this.tabBar,
      PAGES.map(({ tab }) => tab),
    );
    App.getCtrl('AchieveCtrl').CAchieveList();
  }

  /** Without a page it is the one on which something waits. `param` may come as the `type` of an object. */
  override open(page = -1, param?: unknown): void {
    super.open();
    this.main?.removeRightFunBtns();
    const wanted = this.manager.getCurTabIdx(page);
    this.tabBar.selectedIndex = wanted;
    this.show(wanted, (param as { type?: unknown } | undefined)?.type ?? param);
    popButtons(this.viewStack.selectedChild as Group);
    App.TimerMgr.doTimer(SOON, 1, this.markTabs, this);
  }

  protected override addModelEvents(): void {
    const achieve = App.getModel('AchieveModel');
    achieve.addEventListen(AchieveEvents.UPDATE_ACHIEVE_LIST, this.markTabs, this);
    achieve.addEventListen(AchieveEvents.PLAY_ADD_STAR, this.markTabs, this);
    App.getModel('DayTaskModel').addEventListen(DayTaskEvents.DAYTASK_UPDATA_RED, this.markTabs, this);
    App.getModel('QuestModel').addEventListen(QuestEvents.ON_MAIN_QUEST_DATA_CHANGED, this.markTabs, this);
  }

  override close(): void {
    super.close();
    this.main?.updateRightFunBtns();
  }

  private get main(): MainUIView | undefined {
    return App.ViewMgr.getView<MainUIView>('MainUIView');
  }

  private onTabTouch(event: EngineEvent): void {
    const page = this.tabBar.selectedIndex;
    if (GameWinManager.getIsOpen(this.manager.sysIdArr[page])) this.show(page);
    else event.preventDefault();
  }

  private show(page: number, param?: unknown): void {
    this.manager.preOpenTabIdx = page;
    // It comes back to this page after a way to elsewhere.
    App.ViewMgr.setViewParam(this.viewKey, [page]);
    this.viewStack.open(page, param);
    Object.assign(this.labTitle, { text: PAGES[page]!.title, textColor: PAGES[page]!.ink });
  }

  private markTabs(): void {
    const reds = [DayTaskConfHelp.getIsAllRedPoint(), AchieveConfHelp.getAchieveRed()];
    for (const tab of this.tabBar.madeRows) {
      RedPointUtils.showRedPoint2(tab as unknown as Group, reds[tab.itemIndex]!, 0, 1, 2, 12);
    }
  }
}
