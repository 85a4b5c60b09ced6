import { beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import { tryingOn, useSheet } from '#common/dressUp/testing/useSheet';
import { GuardHeartEvents } from '#common/events/GuardHeartEvents';
import { ScheduleEvents } from '#common/events/ScheduleEvents';
import type { CommonTipsView } from '#common/tips/CommonTipsView';
import { App } from '#core/App';
import type { Player } from '#server/Player';
import { startClient, type TestClient } from '#testing/client';
import { ServerLine } from '#testing/ServerLine';
import type { MatchTrialBattleTipsView } from '../battle/MatchTrialBattleTipsView.ts';
import type { StoryBattleSceneView } from '../battle/StoryBattleSceneView.ts';
import type { GuardHeartCarryTipsView } from '../guardHeart/carry/GuardHeartCarryTipsView.ts';
import type { MatchTrialClothesTipsView } from './MatchTrialClothesTipsView.ts';
import type { MatchTrialView } from './MatchTrialView.ts';

let game: TestClient;
let salon: MatchTrialView;
let player: Player;

async function begin(who: 'new' | 'played' = 'played'): Promise<void> {
  game = await startClient({ player: who });
  player = game.player;
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  if (who === 'new') return;
  trial().passed = { 1: 3, 2: 3, 3: 3 };
  App.getCtrl('MatchTrialCtrl').CMatchTrialInfo();
  game.pass(100);
  salon = game.openWindow('MatchTrialView');
}
beforeEach(() => begin());

const trial = () => player.state('trial');
const count = (item: number) => App.getModel('BagModel').getItemNum(item);
const toasts = () => vi.spyOn(App.TipsCtrl, 'popTip').mockClear();
const command = (line: string) => {
  App.getCtrl('ChatCtrl').CChat(0, line);
  game.pass(300);
};
function until(isSo: () => boolean): void {
  for (let i = 0; i < 800 && !isSo(); i++) game.pass(50);
  expect(isSo(), String(isSo)).toBe(true);
}
function closePopups(): void {
  for (let i = 0; i < 30; i++) {
    for (const key of App.ViewMgr.openViews()) if (key !== 'MatchTrialView') App.ViewMgr.close(key);
    game.pass(200);
  }
}
function dressUp(): MatchTrialClothesTipsView {
  game.tap(salon.btnSuit);
  game.pass(800);
  return game.window<MatchTrialClothesTipsView>('MatchTrialClothesTipsView')!;
}
/** Saves it with the card that is offered. */
function save(editor: MatchTrialClothesTipsView): void {
  game.tap(editor.btnCard);
  game.pass(600);
  game.tap(game.window<GuardHeartCarryTipsView>('GuardHeartCarryTipsView')!.btnOk);
}

it('she wins a level before the examiners, is paid after the verdict, and the next one opens', async () => {
  game.tap(salon.list.getRow(3)!);
  const own = count(2017);
  game.tap(salon.btnChallenge);
  until(() => game.window('StoryBattleSceneView') !== null);
  await game.webAnswers();
  expect(count(2017)).toBe(own);
  until(() => game.window('MatchTrialBattleTipsView') !== null);
  game.pass(700);
  game.tap(game.window<MatchTrialBattleTipsView>('MatchTrialBattleTipsView')!);
  game.pass(300);
  expect([count(2017), trial().passed, trial().left]).toEqual([own + 2, { 1: 4, 2: 3, 3: 3 }, 5]);
  closePopups();
  game.tap(salon.tabBar.getRow(1)!);
  expect([salon.labNeed.text, game.textOf(salon.list1.getRow(0)!)]).toEqual(['1300', '第5关 空电梯']);
});

it('who leaves the stage before its end finds her level passed, and is paid', async () => {
  game.tap(salon.list.getRow(3)!);
  const own = count(2017);
  game.tap(salon.btnChallenge);
  until(() => game.window('StoryBattleSceneView') !== null);
  await game.webAnswers();
  game.pass(3000);
  expect(count(2017)).toBe(own);
  game.tap(game.window<StoryBattleSceneView>('StoryBattleSceneView')!.eBackBtn);
  game.pass(1500);
  expect([count(2017), salon.labCount.text]).toEqual([own + 2, '5']);
});

it.each([
  ['as she begins', 0],
  ['during the show', 3000],
])('a line that breaks %s keeps her reward until the verdict', async (_, after) => {
  game.tap(salon.list.getRow(3)!);
  const own = count(2017);
  onTestFinished(() => {
    ServerLine.isMute = false;
  });
  ServerLine.isMute = !after;
  game.tap(salon.btnChallenge);
  game.pass(after);
  ServerLine.isMute = true;
  game.pass(6000);
  ServerLine.isMute = false;
  until(() => game.window('StoryBattleSceneView') !== null);
  await game.webAnswers();
  until(() => game.window('MatchTrialBattleTipsView') !== null);
  game.pass(700);
  expect([count(2017), game.window('PopupView')]).toEqual([own, null]);
  game.tap(game.window<MatchTrialBattleTipsView>('MatchTrialBattleTipsView')!);
  game.pass(300);
  expect(count(2017)).toBe(own + 2);
});

it('without the show the verdict comes at once, measured by the level that was fought for', () => {
  game.tap(salon.grpFast);
  game.tap(salon.list.getRow(0)!);
  ServerLine.isSlow = true;
  onTestFinished(() => {
    ServerLine.isSlow = false;
  });
  game.tap(salon.btnChallenge);
  game.tap(salon.list.getRow(2)!);
  ServerLine.isSlow = false;
  game.pass(800);
  expect(game.window<MatchTrialBattleTipsView>('MatchTrialBattleTipsView')!.labScore.text).toBe('300');
});

/** Challenges, and does something else before the answer comes. */
function challengeAnd(act: () => void): void {
  ServerLine.delay = 300;
  onTestFinished(() => {
    ServerLine.delay = 0;
  });
  game.tap(salon.list.getRow(3)!);
  game.tap(salon.btnChallenge);
  act();
}

it('who taps another level before the answer is judged once, by the level that she has tapped first', () => {
  game.tap(salon.grpFast);
  challengeAnd(() => {
    game.tap(salon.list.getRow(0)!);
    game.tap(salon.btnChallenge);
  });
  game.pass(3000);
  const verdict = game.window<MatchTrialBattleTipsView>('MatchTrialBattleTipsView')!;
  expect([verdict.labScore.text, trial().left]).toEqual(['1000', 5]);
});

it('who leaves before the answer has her reward at once, and once', () => {
  const own = count(2017);
  challengeAnd(() => game.tap(salon.btnBack));
  game.pass(2000);
  expect([game.window('MatchTrialView'), count(2017)]).toEqual([null, own + 2]);
  salon = game.openWindow('MatchTrialView');
  game.pass(2000);
  expect(count(2017)).toBe(own + 2);
});

it('who looks at her clothes before the answer sees the verdict first, and then her reward', async () => {
  const own = count(2017);
  challengeAnd(() => game.tap(salon.btnSuit));
  until(() => game.window('StoryBattleSceneView') !== null);
  await game.webAnswers();
  until(() => game.window('MatchTrialBattleTipsView') !== null);
  expect([game.window('MatchTrialClothesTipsView'), count(2017)]).toEqual([null, own]);
  game.pass(700);
  game.tap(game.window<MatchTrialBattleTipsView>('MatchTrialBattleTipsView')!);
  game.pass(1000);
  expect(count(2017)).toBe(own + 2);
});

it('a new day asks for another theme, of which she has passed other levels', () => {
  trial().passed[1] = 5;
  App.getCtrl('MatchTrialCtrl').CMatchTrialInfo();
  game.pass(100);
  game.tap(salon.tabBar.getRow(1)!);
  expect(salon.labNeed.text).toBe('1300');
  command('@newday');
  expect([salon.tabBar.selectedIndex, salon.list.selectedIndex, salon.labNeed.text]).toEqual([0, 2, '720']);
});

it('a new day leaves on her what she is trying on', () => {
  const editor = dressUp();
  const sheet = useSheet(game, editor.viewItemSelector);
  sheet.open('连衣裙');
  sheet.tap('潮汐鳞裙');
  const before = tryingOn();
  const charm = Number(editor.labThemeNum.text);
  command('@newday');
  expect(tryingOn()).toEqual(before);
  expect([Number(editor.labThemeNum.text) === charm, editor.labStrength.text]).toEqual([false, '需要 720']);
});

/** Puts on other shoes than those that are saved. */
function changeShoes(editor: MatchTrialClothesTipsView): void {
  const sheet = useSheet(game, editor.viewItemSelector);
  sheet.open('鞋子');
  sheet.tap(sheet.names().find(name => !tryingOn().includes(name))!);
}

it('an outfit that a broken line swallows is saved as soon as there is another', () => {
  const editor = dressUp();
  changeShoes(editor);
  const told = toasts();
  ServerLine.isDead = true;
  onTestFinished(() => {
    ServerLine.isDead = false;
  });
  save(editor);
  game.pass(3000);
  expect(told).not.toHaveBeenCalled();
  ServerLine.isDead = false;
  game.pass(6000);
  expect(told.mock.calls.flat()).toEqual(['保存成功']);
  expect(trial().outfit.clothesList.map(({ id }) => id)).toEqual(editor.clothes);
});

it('an outfit that isn’t taken stays on her, and the next tap sends it again', () => {
  const editor = dressUp();
  changeShoes(editor);
  const worn = tryingOn();
  const told = toasts();
  const { pieces } = player.state('closet');
  player.state('closet').pieces = [];
  save(editor);
  // Meanwhile the trial is told anew.
  App.getCtrl('MatchTrialCtrl').CMatchTrialInfo();
  game.pass(9000);
  expect(told.mock.calls.flat()).toContain('保存失败，请重试');
  expect(told.mock.calls.flat()).not.toContain('保存成功');
  expect(tryingOn()).toEqual(worn);
  player.state('closet').pieces = pieces;
  save(editor);
  game.pass(600);
  expect(told.mock.calls.flat()).toContain('保存成功');
});

it('a fourth accessory is one too many, and half a dress isn’t enough', () => {
  const editor = dressUp();
  const { tempModel } = App.getModel('DressUpModel');
  tempModel.selectCloset(110010);
  game.pass(500);
  expect(game.textOf(game.window<CommonTipsView>('CommonTipsView')!)).toMatch(/提示 本关最多可穿戴3个饰品哦 确 定$/);
  expect(editor.labJewelryNum.text).toBe('饰品 3/3');
  App.ViewMgr.close('CommonTipsView');
  tempModel.clearData();
  tempModel.selectCloset(40002);
  game.pass(500);
  game.tap(editor.btnCard);
  game.pass(500);
  expect(game.textOf(game.window<CommonTipsView>('CommonTipsView')!)).toMatch(/过关提示 需要换好上下装.* 好的$/);
});

it('the card that her outfit carries leads to the others', () => {
  game.tap(dressUp().list.getRow(0)!);
  game.pass(600);
  expect(game.window('GuardHeartCarryTipsView')).not.toBeNull();
});

it('a newcomer finds an empty flacon, and dresses before she is judged', async () => {
  await begin('new');
  command('@plot 12');
  salon = game.openWindow('MatchTrialView');
  closePopups();
  expect([salon.labPower.text, salon.grpEssence.visible, salon.grpFast.visible]).toEqual(['——', false, false]);
  game.tap(salon.btnChallenge);
  game.pass(600);
  expect([game.window('MatchTrialClothesTipsView') !== null, tryingOn().length > 0]).toEqual([true, true]);
});

it.each([
  ['her card has grown', [[10020]], 1],
  ['another one has', [[10021]], 0],
  ['hers has, and right after it another', [[10020], [10021]], 0],
])('%s: her strength is asked for anew, or not', (_, risen, times) => {
  const ask = vi.spyOn(App.getCtrl('MatchTrialCtrl'), 'CMatchTrialInfo').mockClear();
  for (const cards of risen) App.getModel('GuardHeartModel').dispatch(GuardHeartEvents.GUARDHEART_CARDS_UPGRADE, cards);
  game.pass(200);
  expect(ask).toHaveBeenCalledTimes(times);
});

it('nobody who hasn’t heard of the trial is told that it is closed', async () => {
  await begin('new');
  const told = toasts();
  App.getModel('ScheduleModel').dispatch(ScheduleEvents.SCHEDULE_THEME_LVUP, [trial().theme]);
  game.pass(500);
  expect(told).not.toHaveBeenCalled();
});

it('the trial calls when she would win the next level, and each morning until she has looked in', () => {
  const model = App.getModel('MatchTrialModel');
  expect([model.isPowerRed(), model.isTimeRed()]).toEqual([true, false]);
  trial().left = 0;
  App.ViewMgr.close('MatchTrialView');
  App.getCtrl('MatchTrialCtrl').CMatchTrialInfo();
  game.pass(200);
  expect(model.isRed()).toBe(false);
  App.getModel('SettingModel').setMatchTrialTime(App.GameLogic.serverTime - 24 * 3600_000);
  expect(model.isRed()).toBe(true);
});
