import { beforeEach, expect, it, vi } from 'vitest';
import type { SlotItem } from '#common/widgets/slots/SlotItem';
import { eItemType } from '#config/itemTypes';
import type { PassQuestConf } from '#config/rows/passCheck';
import { TARGET } from '#content/ids/targets';
import { App } from '#core/App';
import { RedPointUtils } from '#core/utils/RedPointUtils';
import { award } from '#server/belongings';
import { commands } from '#server/commands';
import { did } from '#server/deeds';
import { startClient, type TestClient } from '#testing/client';
import type { WeifareView } from '../weifare/WeifareView.ts';
import type { PassCheckTaskList } from './homework/PassCheckTaskList.ts';
import type { PassCheckTaskPanel } from './homework/PassCheckTaskPanel.ts';
import type { PassCheckTasksPanel } from './homework/PassCheckTasksPanel.ts';
import type { PassCheckBuyRewardsTipsView } from './offers/PassCheckBuyRewardsTipsView.ts';
import type { PassCheckBuyTipsView } from './offers/PassCheckBuyTipsView.ts';
import type { PassCheckFastUpgradeTipsView } from './offers/PassCheckFastUpgradeTipsView.ts';
import type { PassCheckPanel } from './PassCheckPanel.ts';
import type { PassCheckRewardList } from './rewards/PassCheckRewardList.ts';
import type { PassCheckRewardPanel } from './rewards/PassCheckRewardPanel.ts';

let game: TestClient;
let toasts: string[];
beforeEach(async () => {
  vi.restoreAllMocks();
  game = await startClient();
  toasts = [];
  vi.spyOn(App.TipsCtrl, 'popTip').mockImplementation(text => void toasts.push(text));
});

const state = () => game.player.state('course');
const run = (command: string, ...words: string[]) => {
  commands.get(command)!(game.player, words);
  game.pass(100);
};
function openPanel(...params: unknown[]): PassCheckPanel {
  const view = game.openWindow<WeifareView>('WeifareView', [0, ...params]);
  game.pass(1500);
  return view.viewStack.selectedChild as PassCheckPanel;
}
const track = (panel: PassCheckPanel) => panel.viewStack.selectedChild as PassCheckRewardPanel;
const levelRow = (panel: PassCheckPanel, level: number) =>
  (track(panel).list.madeRows as PassCheckRewardList[]).find(row => row.data?.level === level)!;
const books = (panel: PassCheckPanel) =>
  (panel.viewStack.selectedChild as PassCheckTaskPanel).viewStack.selectedChild as PassCheckTasksPanel;
const order = (panel: PassCheckPanel) => (books(panel).list.items as PassQuestConf[]).map(({ id }) => id);
const book = (panel: PassCheckPanel, id: number) =>
  (books(panel).list.madeRows as PassCheckTaskList[]).find(row => row.data?.id === id)!;

it.each([
  [new Date(2026, 4, 10, 4, 50), '本期剩余：1天'],
  [new Date(2026, 4, 10, 4, 50, 1), '本期剩余：23小时59分59秒'],
  [new Date(2026, 4, 11, 4, 48, 55), '本期剩余：00小时01分05秒'],
])('at %s the board says "%s"', (now, text) => {
  const panel = openPanel();
  App.TimerMgr.clearAll();
  vi.spyOn(App.GameLogic, 'serverTime', 'get').mockReturnValue(now.getTime());
  App.getModel('PassCheckModel').onPassInfoChange(App.getModel('PassCheckModel').getPassInfo()!);
  expect(panel.labDay.text).toBe(text);
});

it('the bar fills once for any number of levels, and goes on though something is done meanwhile', () => {
  const panel = openPanel();
  const { progress } = panel;
  expect([panel.labLevel.text, panel.labPro.text, progress.shownValue]).toEqual(['等级:7', '课程经验:60/100', 60]);
  run('pass', '12');
  game.pass(200);
  const before = progress.shownValue;
  did(game.player, TARGET.giveGifts);
  game.pass(100);
  expect([before > 60, progress.shownValue > before]).toEqual([true, true]);
  game.pass(3000);
  expect([panel.labLevel.text, panel.labPro.text, progress.shownValue]).toEqual(['等级:12', '课程经验:0/200', 0]);
  run('pass', '30');
  game.pass(3000);
  expect([panel.labPro.text, progress.shownValue]).toEqual(['课程经验:300/300', 100]);
});

it('a tap on what everybody gets claims the level, one on what is locked explains it', () => {
  const panel = openPanel(1);
  const row = levelRow(panel, 7);
  const [mine] = row.list1.madeRows as SlotItem[];
  const [theirs] = row.list2.madeRows as SlotItem[];
  game.tap(theirs!);
  expect([game.window('VirtualTips') !== null, state().baseAwarded.includes(7)]).toEqual([true, false]);
  App.ViewMgr.close('VirtualTips');
  game.pass(300);
  game.tap(mine!);
  App.ViewMgr.close('PopupView');
  game.pass(300);
  expect([state().baseAwarded.includes(7), mine!.part('imgGx')!.visible, state().coins]).toEqual([true, true, 340]);
});

it('the fourth purse holds the coins of the course; the newcomers have two', () => {
  openPanel();
  const view = game.window<WeifareView>('WeifareView')!;
  const purses = () => view.bagMoneyTopBar!.moneyData.length;
  award(game.player, [{ type: eItemType.PASS_COIN, id: 0, count: 25 }], false);
  game.pass(100);
  expect([purses(), game.textOf(view.bagMoneyTopBar!).split(' ').at(-1)]).toEqual([4, '325']);
  game.tap(view.tabBar.getItemAt(2)!);
  game.pass(300);
  expect(purses()).toBe(2);
});

it('on her first evening the first level waits, with all its marks', () => {
  Object.assign(state(), { level: 1, baseAwarded: [] });
  game.server.welcome(game.player);
  const slots = levelRow(openPanel(1), 1).list1.madeRows as SlotItem[];
  expect(slots.map(slot => RedPointUtils.getRedPoint(slot).visible)).toEqual([true, true]);
});

it('the track begins where something waits, or with what she looks for, and pins the next great reward', () => {
  const top = (panel: PassCheckPanel) => track(panel).list.scrollY / 145;
  const panel = openPanel(1);
  expect([top(panel), track(panel).nextReward.data!.level]).toEqual([6, 10]);
  App.ViewMgr.close('WeifareView');
  // Her shoes hang at the tenth level.
  expect(top(openPanel(1, 70024))).toBe(9);
  App.ViewMgr.close('WeifareView');
  const last = openPanel(1, 10016);
  const { list, scroller, nextReward } = track(last);
  expect([list.scrollY, nextReward.data!.level]).toEqual([145 * 30 + 20 - scroller.height, 30]);
});

it('the next great reward follows the track, also after a way to another page', () => {
  const panel = openPanel(1);
  const view = game.window<WeifareView>('WeifareView')!;
  game.tap(view.tabBar.getItemAt(1)!);
  game.pass(800);
  expect(openPanel(1)).toBe(panel);
  track(panel).list.scrollY = 145 * 12;
  game.pass(100);
  expect(track(panel).nextReward.data!.level).toBe(20);
});

it('books keep their order while she looks, and lead to the place and back', () => {
  const panel = openPanel();
  expect(order(panel)).toEqual([1, 4, 2, 3, 5, 6]);
  expect([book(panel, 1).grpLock.visible, book(panel, 4).btnReceive.visible]).toEqual([true, true]);
  game.tap(book(panel, 4).btnReceive);
  did(game.player, TARGET.giveGifts, 7);
  game.pass(100);
  expect([order(panel), book(panel, 4).imgYlq.visible]).toEqual([[1, 4, 2, 3, 5, 6], true]);
  expect([book(panel, 3).labDes.text, book(panel, 3).starCom.visible]).toEqual(['送1/1份礼，装路过', true]);

  const tasks = panel.viewStack.selectedChild as PassCheckTaskPanel;
  game.tap(tasks.tabBar.getItemAt(1)!);
  game.pass(800);
  expect(order(panel)).toEqual([11, 13, 12, 14, 15]);
  books(panel).list.scrollY = 300;
  game.pass(50);
  game.tap(book(panel, 15).btnGoto);
  game.pass(600);
  expect([game.window('WeifareView'), game.window('ClothingDecomposeView') !== null]).toEqual([null, true]);
  App.ViewMgr.close('ClothingDecomposeView');
  game.pass(2000);
  const back = game.window<WeifareView>('WeifareView')!.viewStack.selectedChild as PassCheckPanel;
  expect(order(back)).toEqual([11, 13, 12, 14, 15]);
});

it('when the season ends the desk is empty, and nothing is sold any more', () => {
  const panel = openPanel();
  game.tap(panel.btnBuy);
  game.pass(600);
  const offers = game.window<PassCheckBuyTipsView>('PassCheckBuyTipsView')!;
  vi.setSystemTime(new Date(2026, 4, 11, 4, 50, 1));
  game.pass(3000);
  const pay = vi.spyOn(App.getCtrl('ChatCtrl'), 'CChat');
  game.tap(offers.btnBuy1);
  game.pass(300);
  expect([pay.mock.calls, toasts]).toEqual([[], ['不在活动时间内']]);
  expect([panel.labDay.text, order(panel), books(panel).grpBreak.visible]).toEqual(['未开启', [], true]);
  game.tap(panel.btnAllReceive);
  game.tap(panel.btnBuy);
  expect([toasts.length, game.window('PassCheckBuyTipsView')]).toEqual([3, null]);
});

it('the whole course is paid once; the other offer brings ten levels besides', () => {
  const panel = openPanel();
  run('recharge', '19');
  run('recharge', '11');
  expect([state().isPaid, state().level, state().exp, toasts.at(-1)]).toEqual([true, 17, 60, '这件现在买不到了']);
  expect([panel.btnBuy.visible, panel.btnFastUpgrade.visible]).toEqual([false, true]);
  expect(game.player.state('charges')).toEqual([19]);
});

it('an offer shows each thing once, clothes first', () => {
  const view = game.openWindow<PassCheckBuyRewardsTipsView>('PassCheckBuyRewardsTipsView', [1]);
  const awards = view.extraList.items as { type: number; id: number; count: number }[];
  expect([view.grpList.visible, awards.length]).toEqual([false, 9]);
  expect(awards.findIndex(({ type }) => type !== eItemType.CLOTHES)).toBe(7);
  expect(awards.at(-1)).toEqual({ type: eItemType.PASS_COIN, id: 0, count: 11 * 80 });
  App.ViewMgr.close('PassCheckBuyRewardsTipsView');
  const quick = game.openWindow<PassCheckBuyRewardsTipsView>('PassCheckBuyRewardsTipsView', [2]);
  expect([quick.grpList.visible, quick.list.rowCount, quick.extraList.rowCount]).toEqual([true, 5, 6]);
});

it('levels are bought up to the one she chooses, if she can pay', () => {
  state().isPaid = true;
  const open = () => game.openWindow<PassCheckFastUpgradeTipsView>('PassCheckFastUpgradeTipsView');
  let view = open();
  const said = () => [view.labUpLevel.text, view.labMaxLevel.text, view.labCount.text];
  expect(said()).toEqual(['7', '8', 'x20']);
  for (let i = 0; i < 3; i++) game.tap(view.btnAdd);
  game.tap(view.btnReduce);
  expect(said()).toEqual(['7', '10', 'x120']);
  game.player.state('role').diamond = 2000;
  game.tap(view.btnUpgrade);
  game.pass(300);
  expect([state().level, state().exp, state().coins]).toEqual([10, 0, 420]);
  run('pass', '30');
  expect(game.openWindow('PassCheckFastUpgradeTipsView') && game.window('PassCheckFastUpgradeTipsView')).toBe(null);
  run('pass', '1');
  App.getModel('RoleModel').setAttrValue(1, 5);
  view = open();
  game.tap(view.btnUpgrade);
  game.pass(300);
  expect(state().level).toBe(1);
});

it('the price of levels follows the course while she chooses', () => {
  state().isPaid = true;
  run('pass', '20');
  const view = game.openWindow<PassCheckFastUpgradeTipsView>('PassCheckFastUpgradeTipsView');
  for (let i = 0; i < 2; i++) game.tap(view.btnAdd);
  run('pass', '1');
  const said = Number(view.labCount.text.slice(1));
  const { diamond } = game.player.state('role');
  game.tap(view.btnUpgrade);
  game.pass(300);
  expect([toasts, diamond - game.player.state('role').diamond, state().level]).toEqual([[], said, 4]);
});
