import { beforeEach, expect, it, vi } from 'vitest';
import { App } from '#core/App';
import { storage } from '#engine/host/storage';
import { ProtoMap } from '#proto/ProtoMap';
import { startClient, type TestClient } from '#testing/client';
import type { HorseRaceLampPanel } from './HorseRaceLampPanel.ts';
import type { NoticeTipsView } from './NoticeTipsView.ts';

const KEY = 'NOTICE_NEXT_TIME';

let game: TestClient;
beforeEach(async () => {
  game = await startClient();
  storage.removeItem(KEY);
});

it.each([
  ['23:00', new Date(2026, 3, 10, 23), new Date(2026, 3, 11, 5)],
  ['3:00', new Date(2026, 3, 10, 3), new Date(2026, 3, 10, 5)],
  ['5:00', new Date(2026, 3, 10, 5), new Date(2026, 3, 11, 5)],
])('a board closed at %s with its tick stays away until five', (_, now, until) => {
  const board = game.openWindow<NoticeTipsView>('NoticeTipsView');
  game.tap(board.grpTick);
  vi.setSystemTime(now);
  App.ViewMgr.close('NoticeTipsView');
  expect(Number(storage.getItem(KEY))).toBe(until.getTime());
  const again = game.openWindow<NoticeTipsView>('NoticeTipsView');
  expect(again.imgTick.visible).toBe(true);
  game.tap(again.grpTick);
  App.ViewMgr.close('NoticeTipsView');
  expect(storage.getItem(KEY)).toBe('0');
});

it('a note shows its poster', () => {
  const notices = ['一', '二'].map(title => ({ title, content: `第<font color=#E47F93>${title}</font>张` }));
  App.getModel('HorseRaceLampModel').onNoticesChange(notices);
  const board = game.openWindow<NoticeTipsView>('NoticeTipsView');
  expect([board.labTitle.text, board.labContent.text]).toEqual(['一', '第一张']);
  game.tap(board.list.getRow(1)!);
  game.pass(300);
  expect([board.labTitle.text, board.labContent.text]).toEqual(['二', '第二张']);
});

it('a line runs for ten seconds, and a newer one takes its place; taps go through', () => {
  const say = (msg: string) => game.player.push(ProtoMap.commNotice, { msg });
  const mail = game.openWindow('MailView');
  say('猫找到了');
  game.pass(3000);
  const banner = game.window<HorseRaceLampPanel>('HorseRaceLampPanel')!;
  say('猫又丢了');
  game.pass(9000);
  expect([banner.labText.text, game.window('HorseRaceLampPanel')]).toEqual(['猫又丢了', banner]);
  const stage = App.StageUtils.getStage();
  const { x, y } = banner.labText.parent!.localToStage(10, 10);
  expect(stage.objectAt(x, y).isWithin(mail)).toBe(true);
  game.pass(1100);
  expect(game.window('HorseRaceLampPanel')).toBeNull();
});
