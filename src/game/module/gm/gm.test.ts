import { beforeEach, expect, test, vi } from 'vitest';
import { App } from '#core/App';
import { startClient, type TestClient } from '#testing/client';
import { GameCmd } from './GameCmd.ts';
import type { GmView } from './GmView.ts';
import { PerformancePanel } from './PerformancePanel.ts';

let game: TestClient;
let view: GmView;
const say = vi.fn<(text: string) => void>();
const send = (text: string) => {
  view.inputText.text = text;
  game.tap(view.btnSend);
};

beforeEach(async () => {
  game = await startClient();
  view = game.openWindow<GmView>('GmView');
  vi.spyOn(App.TipsCtrl, 'popTip').mockImplementation(say);
  say.mockClear();
});

test('a tab offers its commands; the chosen one can be changed and sent', () => {
  game.tap(view.tabBarTitle.getRow(1)!);
  game.tap(view.listSubCommod.getRow(0)!);
  expect([view.inputText.text, view.txtDesc.text]).toEqual(['@newday', expect.stringContaining('五点')]);
  send('@bag add 1015 7');
  game.pass(200);
  expect(game.player.state('bag').entries.find(entry => entry.id === 1015)?.count).toBe(10);
  expect(say).toHaveBeenLastCalledWith('发送gm @bag add 1015 7');
});

test('what the client knows never reaches the server, and what is no command is refused', () => {
  const heard = vi.spyOn(game.server, 'answer');
  send('@version');
  send('bag add 1015');
  expect(say.mock.calls).toEqual([['无效gm指令']]);
  expect(heard).not.toHaveBeenCalled();
});

test('a command that nobody has names those that there are', () => {
  send('@day 3');
  game.pass(200);
  expect(say).toHaveBeenLastCalledWith(expect.stringMatching(/^没有@day，.*newday/));
});

test('the performance panel comes and goes, and takes lines while it is there', () => {
  GameCmd.trace('nobody looks');
  send('@fps');
  game.pass(1000);
  expect(game.textOf(PerformancePanel.find()!)).toMatch(/GPU .* \d+ FPS/);
  send('@fps');
  expect(PerformancePanel.find()).toBeUndefined();
});

test('a step without an area says so', () => {
  send('@showStepGuideArea 1 1');
  expect(say).toHaveBeenLastCalledWith('指引1 1 未配置点击区');
});

test('a hidden console sends nothing, whatever is typed elsewhere', () => {
  view.inputText.text = '@bag add 1015 7';
  App.ViewMgr.hide(App.ViewConf.GmView);
  game.pass(500);
  view.sendCMd();
  expect(say).not.toHaveBeenCalled();
});
