import { beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import { ScheduleConfHelp as Help } from '#config/helpers/ScheduleConfHelp';
import type { ScheduleTaskConf } from '#config/rows/schedule';
import { App } from '#core/App';
import type { BaseUxView } from '#core/windows/BaseUxView';
import { type Button, type DisplayObject, stage } from '#engine';
import { SInfo, type Task } from '#proto/gen/schedule';
import { startClient, type TestClient } from '#testing/client';
import { ServerLine } from '#testing/ServerLine';
import type { ScheduleAddTipsView } from './dialogs/ScheduleAddTipsView.ts';
import type { ScheduleCountAdView } from './dialogs/ScheduleCountAdView.ts';
import type { ScheduleLuckTaskTipsView } from './news/ScheduleLuckTaskTipsView.ts';
import type { ScheduleLuckTipsView } from './news/ScheduleLuckTipsView.ts';
import type { ScheduleLevelPanel } from './pages/ScheduleLevelPanel.ts';
import type { ScheduleTripListItem } from './pages/ScheduleTripListItem.ts';
import type { ScheduleTripListPanel } from './pages/ScheduleTripListPanel.ts';
import type { ScheduleTripOneList } from './plan/ScheduleTripOneList.ts';
import type { ScheduleTripPlanPanel } from './plan/ScheduleTripPlanPanel.ts';
import type { ScheduleView } from './ScheduleView.ts';

const NEWS = ['ScheduleFinishTipsView', 'ScheduleLuckTipsView', 'PopupView', 'ScheduleUpgradeTipsView', 'ScheduleNewTipsView'] as const; // biome-ignore format: in their order

let game: TestClient;
const toasts: string[] = [];
beforeEach(async () => {
  game = await startClient();
  toasts.length = 0;
  vi.spyOn(App.TipsCtrl, 'popTip').mockImplementation(text => void toasts.push(String(text)));
});

const trips = () => App.getModel('ScheduleModel');
const onServer = () => game.player.state('schedule');
function openPage<P>(page: number): P {
  const view = game.openWindow<ScheduleView>('ScheduleView', [page]);
  game.pass(800);
  return view.viewStack.selectedChild as P;
}
const track = (page: ScheduleTripPlanPanel, slot: number) => page.list.getRow<ScheduleTripOneList>(slot)!;
/** Only one of them is ever to be seen. */
const news = () => NEWS.filter(key => game.window(key)?.isShow());
function leave(): void {
  const top = App.ViewMgr.getStageTopView() as BaseUxView & { btnOk?: Button };
  if (top.btnOk) game.tap(top.btnOk);
  else top.closeSelf();
  game.pass(1500);
}

it('home again: the stamp, the story, its award and the new level, one after the other', () => {
  const page = openPage<ScheduleTripPlanPanel>(0);
  const before = trips().getClothesBuff(2);
  game.tap(track(page, 0).btnComplete);
  const seen = [];
  for (game.pass(1000); news().length && seen.length < 9; leave()) seen.push(...news());
  expect(seen).toEqual(NEWS.slice(0, 4));
  expect([before, trips().getClothesBuff(2)]).toEqual([5, 6]);
  expect(game.textOf(page.levels)).toContain('学习  5级 +6%');
});

it('she hears all of it, too, when the line swallows the answer', () => {
  ServerLine.isMute = true;
  onTestFinished(() => {
    ServerLine.isMute = false;
  });
  App.getCtrl('ScheduleCtrl').CScheduleFinishTask(0);
  for (let i = 0; i < 30; i++) game.pass(200);
  ServerLine.isMute = false;
  for (let i = 0; i < 30; i++) game.pass(200);
  const seen = [];
  for (; news().length && seen.length < 9; leave()) seen.push(...news());
  expect(seen).toEqual(NEWS.slice(0, 4));
});

it('trips that have opened are told last, though the server names them first', () => {
  const cinema = trips().cntLists!.find(({ taskId }) => taskId === 7)!;
  cinema.cntList = [{ taskId: 4, cnt: 2 }];
  onServer().queue[1]!.isHome = true;
  App.getCtrl('ScheduleCtrl').CScheduleFinishTask(1);
  const seen = [];
  for (game.pass(1000); news().length && seen.length < 9; leave()) seen.push(...news());
  expect(seen).toEqual(NEWS.filter(key => key !== 'ScheduleUpgradeTipsView'));
});

it('when a way to elsewhere has closed all windows, the next news still comes', () => {
  App.getCtrl('ScheduleCtrl').CScheduleFinishTask(0);
  game.pass(1000);
  App.ViewMgr.closeAllView();
  trips().scheduleData!.charmLevel = 4;
  App.getCtrl('ScheduleCtrl').CExchangeTaskTimes();
  game.pass(1000);
  expect(news()).toEqual(['ScheduleLuckTipsView']);
});

it('two levels that come at once are both told; those that she has when she comes are not', () => {
  const open = vi.spyOn(App.ViewMgr, 'open');
  const now = SInfo.create({ ...trips().getScheduleData()!, charmLevel: 6, energyLevel: 8 });
  const { SScheduleInfo } = App.getCtrl('ScheduleCtrl') as unknown as { SScheduleInfo(state: SInfo): void };
  SScheduleInfo.call(App.getCtrl('ScheduleCtrl'), now);
  game.pass(1000);
  expect(open.mock.lastCall?.[1]).toEqual([1, 5, 6]);
  leave();
  expect(open.mock.lastCall?.[1]).toEqual([3, 6, 8]);
});

it('the award is hers however she leaves the card', () => {
  onServer().owed = 1101;
  const card = game.openWindow<ScheduleLuckTipsView>('ScheduleLuckTipsView', [1101, true]);
  App.ViewMgr.closeAllView();
  game.pass(200);
  expect([card.grpNew.visible, onServer().owed]).toEqual([true, 0]);
});

it('a track shows what its trip does', () => {
  const page = openPage<ScheduleTripPlanPanel>(0);
  const states = () => [0, 1, 2].map(slot => track(page, slot).getCurrentState());
  expect(states()).toEqual(['home', 'running', 'empty']);
  App.getCtrl('ScheduleCtrl').CScheduleAddTask(1, 2, 60);
  game.pass(800);
  expect([states()[2], track(page, 2).labTime.text]).toEqual(['waiting', '等待中...']);
  game.tap(track(page, 2).btnRemove);
  game.pass(600);
  expect([states()[2], trips().getScheduleData()!.remainCnt]).toEqual(['empty', 7]);
  onServer().left = 0;
  trips().scheduleData!.remainCnt = 0;
  game.tap(track(page, 2));
  expect([toasts.at(-1), Boolean(game.window('ItemTips'))]).toEqual(['行程安排剩余次数不足，可使用饮料或05:00重置增加次数。', true]); // biome-ignore format: one line
});

it('the end of the way needs no word from the server', () => {
  const page = openPage<ScheduleTripPlanPanel>(0);
  const trip = trips().getTaskList()[1] as Task;
  trip.endTime -= 12 * 60;
  game.pass(9000);
  expect(track(page, 1).getCurrentState()).toBe('home');
});

// ---- choosing

const choose = () => {
  const view = game.openWindow<ScheduleAddTipsView>('ScheduleAddTipsView', [2]);
  game.pass(200);
  return view;
};
const rowOf = (view: ScheduleAddTipsView, id: number) =>
  view.list.getRow(view.list.items.findIndex(trip => (trip as ScheduleTaskConf).id === id)) as unknown as DisplayObject;

it('she chooses a trip and its length, and sets out', () => {
  const view = choose();
  expect([view.labName.text, game.textOf(view.listTime)]).toEqual(['河堤骑行', '900秒 运动经验+70']);
  game.tap(view.listTime.getRow(0)!);
  game.pass(100);
  game.tap(view.listTime.getRow(3)!);
  expect(toasts).toEqual(['解锁4个运动行程后可选']);
  game.tap(view.listTime.getRow(1)!);
  game.tap(view.btnOk);
  game.pass(200);
  expect(onServer().queue.at(-1)).toMatchObject({ id: 3, slot: 2, length: 300 });
});

it('a track that the trip before has taken meanwhile gives way to the next free one', () => {
  onServer().queue = [];
  trips().getScheduleData()!.taskList = [];
  ServerLine.isSlow = true;
  onTestFinished(() => {
    ServerLine.isSlow = false;
  });
  game.tap(choose().btnOk);
  game.pass(600);
  const next = choose();
  ServerLine.isSlow = false;
  game.pass(600);
  game.tap(next.btnOk);
  game.pass(600);
  expect([onServer().queue.map(({ slot }) => slot), toasts]).toEqual([[2, 0], []]);
});

it('nobody can be on two trains for one trip', () => {
  const view = choose();
  view.list.validateNow();
  const last = Help.getScheduleTaskAllList().at(-1)!;
  view.list.scrollY = 140;
  game.pass(50);
  game.tap(rowOf(view, last.id));
  expect([last.ongoing, toasts]).toEqual([1, ['此行程已在队列中']]);
});

it('recommended first, those under way last; what soon opens another trip before the rest', () => {
  const order = Help.getScheduleTaskAllList().map(({ id, recommend, ongoing }) => [id, recommend, ongoing]);
  // The market (1) has been made often enough: the wheel only waits for the cinema (7).
  expect(order.slice(0, 3)).toEqual([[3, 1, 0], [7, 1, 0], [2, 1, 0]]); // biome-ignore format: a table
  expect(order.slice(-2)).toEqual([[4, 0, 1], [11, 0, 1]]); // biome-ignore format: a table
  // Three times to the cinema, and the wheel opens.
  expect([Help.getIsNewTask(7, 1), Help.getPreTaskMinCount(7), Help.getIsNewTask(1, 1)]).toEqual([1, 3, 1]);
});

it('more trips are bought where the limits of the day allow it', () => {
  const view = game.openWindow<ScheduleCountAdView>('ScheduleCountAdView');
  for (const _ of [1, 2, 3, 4]) game.tap(view.btnBuy);
  expect([onServer().paid, toasts.splice(0)]).toEqual([3, ['兑换次数已用完']]);
  trips().scheduleData!.freeExchangeCnt = 2;
  game.tap(view.btnAd);
  expect([onServer().free, toasts]).toEqual([0, ['当日免费兑换次数已用完']]);
});

// ---- the other pages

it('a poster tells its stories, a closed one what it waits for', () => {
  const page = openPage<ScheduleTripListPanel>(1);
  const poster = (i: number) => page.list.getRow<ScheduleTripListItem>(i)!;
  expect(game.textOf(poster(3))).toBe('摩天轮 老电影院3次');
  game.tap(poster(0));
  game.pass(300);
  expect([page.grpTrip.visible, page.grpLock.visible, game.textOf(page.grpTrip)]).toEqual([true, false, expect.stringContaining('左手的摊子 ？？？？')]); // biome-ignore format: one line
  game.tap(page.listEvents.getRow(1)!);
  expect([toasts, game.window('ScheduleLuckTaskTipsView')]).toEqual([['暂未经历该奇遇'], null]);
  game.tap(page.labOpen);
  game.tap(poster(3));
  game.pass(300);
  expect([page.grpTrip.visible, game.textOf(page.grpLock)]).toEqual([false, '先把这几趟走完 完成老电影院3次']);
});

it('the cards of a trip lie one behind the other', () => {
  trips().scheduleData!.eventIds.push(103, 104);
  // The finger that opens it turns none.
  stage.touchBegin(360, 600);
  const view = game.openWindow<ScheduleLuckTaskTipsView>('ScheduleLuckTaskTipsView', [103]);
  stage.touchEnd(360, 600);
  const arrows = () => [view.labPage.text, view.btnLeft.visible, view.btnRight.visible];
  expect(arrows()).toEqual(['2/3', true, true]);
  game.tap(view.btnRight);
  game.pass(500);
  expect(arrows()).toEqual(['3/3', true, false]);
});

it('at the top there is nothing more to come', () => {
  Object.assign(trips().scheduleDataMap, { 1: { level: 10, exp: 0 } });
  const page = openPage<ScheduleLevelPanel>(2);
  const text = game.textOf(page.list.getRow(0) as unknown as DisplayObject);
  expect([text, text.includes('下一级')]).toEqual([expect.stringContaining('10级 +15% 满级'), false]);
});
