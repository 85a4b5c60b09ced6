import { beforeEach, expect, it, vi } from 'vitest';
import { DayTaskConfHelp } from '#config/helpers/DayTaskConfHelp';
import { SystemInfo } from '#config/SystemInfo';
import { TARGET } from '#content/ids/targets';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { RedPointUtils } from '#core/utils/RedPointUtils';
import type { Group } from '#engine';
import { did } from '#server/deeds';
import { startClient, type TestClient } from '#testing/client';
import type { MainUIView } from '../mainUI/MainUIView.ts';
import type { DayTaskList } from './DayTaskList.ts';
import type { DayTaskPanel } from './DayTaskPanel.ts';
import { stagesReached } from './stagesReached.ts';
import type { TaskSysView } from './TaskSysView.ts';
import type { VoucherTipsView } from './VoucherTipsView.ts';

let game: TestClient;
const toasts: string[] = [];
beforeEach(async () => {
  vi.restoreAllMocks();
  game = await startClient();
  vi.spyOn(App.TipsCtrl, 'popTip').mockImplementation(text => void toasts.push(text));
  toasts.length = 0;
});

const state = () => game.player.state('dayTask');
const openTasks = (): DayTaskPanel => {
  const view = game.openWindow<TaskSysView>('TaskSysView', [0]);
  game.pass(2000);
  return view.viewStack.selectedChild as DayTaskPanel;
};
const rows = (panel: DayTaskPanel) => panel.list.madeRows as unknown as DayTaskList[];
const says = (panel: DayTaskPanel) =>
  rows(panel).map(row => (row.btnGet.visible ? '!' : row.btnGo.visible ? '>' : row.imgDone.visible ? 'x' : '.'));
/** What was awarded lies over the tasks. */
const leaveAwards = () => {
  for (const key of ['PopupView', 'CommRewardTips']) App.ViewMgr.close(key);
  game.pass(600);
};

it('she claims one task, then all, then the chest, and finds it so when she comes again', () => {
  const panel = openTasks();
  expect(says(panel).join('').slice(0, 5)).toBe('!!!>>');
  game.tap(rows(panel)[1]!.btnGet);
  game.pass(1500);
  leaveAwards();
  expect([state().claimed, state().points, says(panel)[2]]).toEqual([[1003, 1005], 25, '>']);

  game.tap(panel.btnAll);
  game.pass(2500);
  leaveAwards();
  expect([state().claimed.length, state().points, panel.btnAll.enabled]).toEqual([4, 50, false]);
  expect(panel.labActivity.text).toBe('活跃度 50/100');

  game.tap(panel.com1);
  game.pass(100);
  leaveAwards();
  expect([state().chests, panel.com1.rewardState, panel.com2.rewardState]).toEqual([[1], 2, 1]);
  game.server.welcome(game.player);
  game.pass(100);
  expect([panel.com1.rewardState, says(panel)[0]]).toEqual([2, '>']);
});

it('whatever a client sends, only what has been earned is paid', () => {
  const { diamond } = game.player.state('role');
  App.getCtrl('DayTaskCtrl').CQuestDailyQuestStageAward(4);
  App.getCtrl('QuestCtrl').CQuestFinish(1002);
  App.getCtrl('QuestCtrl').CQuestFinish(1003);
  game.pass(200);
  expect([state().chests, state().points, game.player.state('role').diamond]).toEqual([[], 15, diamond]);
});

it('the way to a task and back: she dresses at home, and the task can be claimed', () => {
  App.StageUtils.getUIStage().addChildAt(App.LayerManager.GAME_SCENE, 0);
  const main = game.openWindow<MainUIView>('MainUIView');
  main.setVisible(true);
  const panel = openTasks();
  const dressing = rows(panel).find(row => row.data?.id === 1002)!;
  game.tap(dressing.btnGo);
  game.pass(800);
  expect([game.window('TaskSysView'), game.window('DressUpView') !== null]).toEqual([null, true]);
  expect(game.window('ClothesWallSceneView')?.isShow()).toBe(true);
  did(game.player, TARGET.saveOutfit);
  App.ViewMgr.close('DressUpView');
  game.pass(2000);
  const back = game.window<TaskSysView>('TaskSysView')!.viewStack.selectedChild as DayTaskPanel;
  expect(rows(back).find(row => row.data?.id === 1002)!.btnGet.visible).toBe(true);
  App.ViewMgr.close('TaskSysView');
  game.pass(600);
  expect(main.grpUp.visible).toBe(true);
});

it('a shop that is too young to promote anything is named, and nothing opens', () => {
  state().claimed.length = 0;
  state().begun![1003] = 0;
  game.server.welcome(game.player);
  App.getModel('BusinessModel').getBusinessData(1)!.level = 9;
  const panel = openTasks();
  UxUtils.scrollToIndex(panel.scroller, panel.list, 3);
  game.pass(100);
  game.tap(rows(panel).find(row => row.data?.id === 1003)!.btnGo);
  expect([toasts, game.window('TaskSysView') !== null]).toEqual([['时装屋10级后开启主推功能'], true]);
});

it('without an answer the rows follow the news again after a while', () => {
  const panel = openTasks();
  vi.spyOn(App.getCtrl('DayTaskCtrl'), 'CQuestDailyQuestFinishAll').mockImplementation(() => {});
  game.tap(panel.btnAll);
  App.getCtrl('QuestCtrl').CQuestFinish(1001);
  game.pass(1000);
  leaveAwards();
  expect(says(panel)[0]).toBe('!');
  game.pass(5000);
  expect([panel.list.selectedIndex, says(panel).slice(0, 3)]).toEqual([0, ['!', '!', '>']]);
});

it('a new day begins with nothing done', () => {
  state().chests.push(1);
  game.server.skipDay(game.player);
  game.pass(100);
  const model = App.getModel('DayTaskModel');
  expect([model.getIsQuestFinish(1003), model.getIsAwarded(1), model.getAllActivity()]).toEqual([false, false, 0]);
  // She is here: that alone is a task.
  expect(DayTaskConfHelp.getDayTaskList()[0]!.id).toBe(1001);
});

it('a new day that begins while she looks at her tasks marks their tab', () => {
  const panel = openTasks();
  const { tabBar } = App.ViewMgr.getView<TaskSysView>('TaskSysView')!;
  const isMarked = () => RedPointUtils.getRedPoint(tabBar.madeRows[0] as unknown as Group).visible;
  for (const button of [panel.btnAll, panel.com1, panel.com2]) {
    game.tap(button);
    game.pass(2500);
    leaveAwards();
  }
  expect(isMarked()).toBe(false);
  game.server.skipDay(game.player);
  game.pass(1500);
  expect(isMarked()).toBe(true);
});

it('on her first evening nothing is asked for that is still closed; it comes as soon as the story opens it', async () => {
  game = await startClient({ player: 'new' });
  const asksFor = (section: number) => {
    App.getCtrl('ChatCtrl').CChat(0, `@plot ${section}`);
    game.pass(100);
    return DayTaskConfHelp.getDayTaskList().map(({ id }) => id - 1000);
  };
  expect(asksFor(7).sort()).toEqual([1, 2, 3, 4, 6]);
  expect(asksFor(13).sort()).toEqual([1, 2, 3, 4, 5, 6, 7, 8]);
});

it('what she has claimed on another day doesn’t hide what she can do today', () => {
  const isDone = (id: number) => App.getModel('DayTaskModel').getIsQuestFinish(id);
  expect(isDone(1003)).toBe(true);
  // She has played elsewhere, while this phone lay in a drawer.
  state().claimed = [1001];
  game.server.welcome(game.player);
  game.pass(100);
  expect([isDone(1001), isDone(1003)]).toEqual([true, false]);
});

it('the window opens where something waits, else where she was last', () => {
  const { TaskSysManager } = App;
  TaskSysManager.preOpenTabIdx = 0;
  expect([TaskSysManager.getCurTabIdx(-1), TaskSysManager.getCurTabIdx(1)]).toEqual([0, 1]);
  vi.spyOn(DayTaskConfHelp, 'getIsAllRedPoint').mockReturnValue(false);
  expect(TaskSysManager.getCurTabIdx(-1)).toBe(1);
  const view = game.openWindow<TaskSysView>('TaskSysView', [1]);
  expect([view.labTitle.text, TaskSysManager.preOpenTabIdx]).toEqual(['成 就', 1]);
});

it.each([
  [0, [20, 45], { reached: 0, fraction: 0 }],
  [150, [100, 200, 300, 400], { reached: 1, fraction: 0.5 }],
  [100, [100, 200], { reached: 1, fraction: 0 }],
  [900, [100, 200], { reached: 2, fraction: 0 }],
])('%i points of %j', (points, thresholds, expected) => {
  expect(stagesReached(points, thresholds)).toEqual(expected);
});

it('coupons come for the points of the day, once', () => {
  state().points = 50;
  game.server.welcome(game.player);
  const view = game.openWindow<VoucherTipsView>('VoucherTipsView');
  const coupons = () => game.player.state('bag').entries.find(({ id }) => id === 1015)?.count;
  const before = coupons()!;
  expect(view.labExp.text).toBe('50/100');
  expect(view.progress.value).toBeCloseTo(92.5 + 122 * (1 + 5 / 30));
  game.tap(view.slot2);
  leaveAwards();
  game.tap(view.btnAll);
  leaveAwards();
  expect([coupons(), state().vouchers, view.btnAll.enabled]).toEqual([before + 2, [2, 1], false]);
  game.tap(view.btnJump);
  game.pass(600);
  expect(game.window('TaskSysView')).not.toBeNull();
  expect(App.ViewConf.TaskSysView.viewId).toBe(SystemInfo.TASKSYS);
});
