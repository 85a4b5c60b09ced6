import { beforeEach, expect, it, vi } from 'vitest';
import { BeginnerTaskConfHelp } from '#config/helpers/BeginnerTaskConfHelp';
import { App } from '#core/App';
import { commands } from '#server/commands';
import { DAY, seconds } from '#server/time';
import { startClient, type TestClient } from '#testing/client';
import type { WeifareView } from '../weifare/WeifareView.ts';
import type { BeginnerTaskList } from './BeginnerTaskList.ts';
import type { BeginnerTaskPanel } from './BeginnerTaskPanel.ts';

let game: TestClient;
const toasts: string[] = [];
const state = () => game.player.state('beginnerTask');

/** Her first week has begun just now. */
beforeEach(async () => {
  vi.restoreAllMocks();
  game = await startClient();
  Object.assign(state(), { openTime: seconds(), begun: {}, claimed: [], points: 15, chests: [] });
  game.server.welcome(game.player);
  vi.spyOn(App.TipsCtrl, 'popTip').mockImplementation(text => void toasts.push(text));
  toasts.length = 0;
});

const openPage = (day?: number): BeginnerTaskPanel => {
  const view = game.openWindow<WeifareView>('WeifareView', [2, day]);
  game.pass(1500);
  return view.viewStack.selectedChild as BeginnerTaskPanel;
};
const rows = (panel: BeginnerTaskPanel) => panel.list.madeRows as unknown as BeginnerTaskList[];
const leaveAwards = () => {
  App.ViewMgr.close('PopupView');
  game.pass(300);
};

it('a task fills the branch until a blossom opens; tomorrow is closed', () => {
  const panel = openPage();
  expect([panel.labTips.visible, panel.labTime.text]).toEqual([true, '6天']);
  const ready = rows(panel).find(row => row.btnGet.visible)!;
  game.tap(ready.btnGet);
  game.pass(100);
  leaveAwards();
  expect([state().claimed.length, Number(panel.labExp.text) >= 20, ready.imgDone.visible]).toEqual([1, true, true]);
  const [first, second] = panel.grpChests.children as unknown as { imgRed: { visible: boolean } }[];
  expect([first!.imgRed.visible, second!.imgRed.visible]).toEqual([true, false]);
  game.tap(panel.grpChests.children[0]!);
  leaveAwards();
  expect([state().chests, first!.imgRed.visible]).toEqual([[1], false]);

  game.tap(panel.tabBar.getRow(2)!);
  expect([toasts, panel.tabBar.selectedIndex]).toEqual([['第3天解锁'], 0]);
  // Nor does the server pay for it.
  App.getCtrl('QuestCtrl').CQuestFinish(2005);
  game.pass(100);
  expect(state().claimed.length).toBe(1);
  game.server.skipDay(game.player);
  game.pass(100);
  game.tap(panel.tabBar.getRow(1)!);
  expect(panel.tabBar.selectedIndex).toBe(1);
});

it('the week begins while she plays, and being here is its first task', async () => {
  game = await startClient({ player: 'new' });
  commands.get('plot')!(game.player, ['6']);
  game.pass(2000);
  App.getCtrl('QuestCtrl').CQuestFinish(2001);
  game.pass(100);
  expect(state().claimed).toEqual([2001]);
});

it('the page opens with the earliest day that has something left, in whatever order the table names them', () => {
  const BeginnerQuestGroupConf = { 2001: { id: 2001, day: 2 }, 2004: { id: 2004, day: 1 } };
  App._C.setTables({ ...App._C.tables, BeginnerQuestGroupConf });
  game.server.skipDay(game.player);
  game.pass(100);
  expect([BeginnerTaskConfHelp.getBeginnerQuestDay(), BeginnerTaskConfHelp.getTabIdx()]).toEqual([2, 0]);
});

it('when the week is over a task is lost, and a chest still opens', () => {
  state().openTime -= 8 * DAY;
  state().points = 45;
  game.server.welcome(game.player);
  const panel = openPage();
  expect([panel.labTips.visible, panel.labTime.text]).toEqual([false, '活动已结束']);
  const ready = rows(panel).find(row => row.btnGet.visible)!;
  game.tap(ready.btnGet);
  expect([toasts, state().claimed]).toEqual([['活动已结束'], []]);
  expect(BeginnerTaskConfHelp.getQuestAllRed()).toBe(true);
  for (const i of [0, 1]) {
    game.tap(panel.grpChests.children[i]!);
    leaveAwards();
  }
  expect([state().chests, BeginnerTaskConfHelp.getQuestAllRed()]).toEqual([[1, 2], false]);
  // Nothing is left to come for: another page takes its place.
  expect(App.getModel('BeginnerTaskModel').getInfoData()?.isOpening).toBe(false);
  App.ViewMgr.close('WeifareView');
  expect(game.openWindow<WeifareView>('WeifareView', [2]).tabBar.selectedIndex).toBe(0);
});

it('she shows the great prize alone until the next tap', () => {
  const panel = openPage();
  game.tap(panel.btnCk);
  game.pass(500);
  const bars = () => [panel.grpPage.visible, game.window<WeifareView>('WeifareView')!.btnBack.visible];
  expect(bars()).toEqual([false, false]);
  game.tap(panel);
  expect(bars()).toEqual([true, true]);
});

it.each([
  ['10:00', '12:00', 0, 1],
  ['10:00', '04:00', 1, 1],
  ['10:00', '06:00', 1, 2],
  ['03:00', '04:00', 0, 1],
  ['03:00', '06:00', 0, 2],
])('begun at %s, it is at %s, %i days later, day %i', (begun, now, days, expected) => {
  const at = (time: string, day: number) => new Date(2026, 3, 10 + day, Number(time.slice(0, 2))).getTime();
  const info = {
    isOpening: true,
    openTime: seconds(at(begun, 0)),
    finishQidList: [],
    activityExp: 0,
    awardedStages: [],
  };
  App.getModel('BeginnerTaskModel').onBeginnerQuestInfoChange(info);
  App.GameLogic.updateServerTime(seconds(at(now, days)));
  expect(BeginnerTaskConfHelp.getBeginnerQuestDay()).toBe(expected);
});
