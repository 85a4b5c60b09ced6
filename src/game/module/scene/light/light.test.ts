import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { LayerManager } from '#common/LayerManager';
import { App } from '#core/App';
import type { BaseUxView } from '#core/windows/BaseUxView';
import { type Image, stage } from '#engine';
import { startClient, type TestClient } from '#testing/client';
import type { GameSceneView } from '../GameSceneView.ts';
import { LightMode } from './DayOrNightMgr.ts';
import type { DayOrNightSettingView } from './DayOrNightSettingView.ts';
import { BUSY, GameSceneLight, GameSceneState } from './GameSceneLight.ts';

const { DAY, NIGHT } = GameSceneState;
const CITY = 1;

let game: TestClient;
let map: GameSceneView;
let toast: ReturnType<typeof vi.spyOn>;

/** The map as the player sees it when she comes at this hour, having chosen this light before. */
async function come(stored?: LightMode, hour = 10): Promise<void> {
  game = await startClient();
  vi.setSystemTime(new Date(2026, 3, 10, hour));
  App.getCtrl('CommCtrl').SClientData({ data: stored === undefined ? '{}' : `{"dayOrNightSetting":${stored}}` });
  tick();
  stage.addChildAt(LayerManager.GAME_SCENE, 0);
  const main = game.openWindow<BaseUxView>('MainUIView', [CITY]);
  main.setVisible(true);
  map = App.ViewMgr.getView<GameSceneView>('GameSceneView')!;
  toast = vi.spyOn(App.TipsCtrl, 'popTip');
}

/** The server tells the time each second. */
function tick(): void {
  App.GameLogic.updateServerTime(Math.floor((Date.now() - new Date(2010, 0, 1).getTime()) / 1000));
}
const light = () => GameSceneLight.currGameSceneState;
const stored = () => App.getModel('CommModel').getClientDataValue('dayOrNightSetting');
/** The pictures in the place of this one, by how much of them shows. */
const pictures = (part: Image) =>
  part
    .parent!.children.filter(child => child === part || (child as Image).horizontalCenter === part.horizontalCenter)
    .filter(child => /scene_sky/.test(String((child as Image).source)))
    .map(child => [String((child as Image).source).match(/\d(?=\/)/)?.[0] ?? '1', child.alpha]);

function choose(mode: LightMode): void {
  const window = game.openWindow<DayOrNightSettingView>('DayOrNightSettingView', [App.DayOrNightMgr.dayOrNightSetting]);
  game.tap(window.part(`item_${mode}`)!);
  game.tap(window.btnSave);
}

beforeEach(() => come());
afterEach(() => vi.restoreAllMocks());

it('fades within 20 seconds, and lets nothing interrupt it', () => {
  choose(LightMode.NIGHT);
  expect([light(), stored(), toast.mock.lastCall]).toEqual([NIGHT, 3, ['昼夜设置保存成功']]);
  game.pass(4000);
  const [night, day] = pictures(map.imgSky) as [[string, number], [string, number]];
  expect([night[0], day[0]]).toEqual(['2', '1']);
  expect(day[1]).toBeGreaterThan(0.5);
  game.pass(5000);
  choose(LightMode.DAY);
  expect([light(), stored(), toast.mock.lastCall]).toEqual([NIGHT, 3, [BUSY]]);
  game.pass(12_000);
  expect([GameSceneLight.bChangeGameSceneState, pictures(map.imgSky)]).toEqual([false, [['2', 1]]]);
  choose(LightMode.DAY);
  expect([light(), stored()]).toEqual([DAY, 0]);
});

it('a light that is tapped twice is chosen as by a single tap', () => {
  const window = game.openWindow<DayOrNightSettingView>('DayOrNightSettingView', [LightMode.DAY]);
  for (let i = 0; i < 2; i++) {
    game.tap(window.part(`item_${LightMode.NIGHT}`)!);
    game.pass(900);
  }
  game.tap(window.btnSave);
  expect([stored(), toast.mock.lastCall]).toEqual([3, ['昼夜设置保存成功']]);
});

it.each([
  ['always night', LightMode.NIGHT, 10, NIGHT],
  ['by the clock, at noon', LightMode.CLOCK, 12, DAY],
  ['by the clock, in the evening', LightMode.CLOCK, 20, NIGHT],
  ['by the clock, before sunrise', LightMode.CLOCK, 3, NIGHT],
  ['without a wish', undefined, 22, DAY],
])('is there from the start: %s', async (_, mode, hour, expected) => {
  await come(mode, hour);
  tick();
  game.pass(1500);
  expect([light(), GameSceneLight.bChangeGameSceneState, toast.mock.calls]).toEqual([expected, false, []]);
});

it('is not changed by a line that broke off during a change', () => {
  choose(LightMode.NIGHT);
  toast.mockClear();
  App.getCtrl('CommCtrl').SClientData({ data: '{"dayOrNightSetting":3}' });
  expect([light(), toast.mock.calls]).toEqual([NIGHT, []]);
});

it('begins anew with the next player', async () => {
  choose(LightMode.CLOCK);
  game.pass(100);
  App.ViewMgr.clear();
  expect([light(), App.DayOrNightMgr.dayOrNightSetting, GameSceneLight.gameSceneStateObjArr]).toEqual([DAY, 0, []]);
  vi.setSystemTime(new Date(2026, 3, 10, 20));
  tick();
  expect(light()).toBe(DAY);
  await come();
  choose(LightMode.CLOCK);
  expect(stored()).toBe(LightMode.CLOCK);
});

it('doesn’t bring clouds to a map that the player has left', () => {
  const main = App.ViewMgr.getView<BaseUxView>('MainUIView')!;
  GameSceneLight.setGameSceneState(NIGHT, true);
  game.pass(1500);
  GameSceneLight.setGameSceneState(DAY, true);
  main.open(...([0] as never[]));
  const start = vi.spyOn(map, 'startMovers');
  game.pass(5000);
  expect(start).not.toHaveBeenCalled();
});
