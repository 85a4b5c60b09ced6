import { beforeEach, expect, it, vi } from 'vitest';
import { ClothesAhead } from '#avatar/res/ClothesAhead';
import { App } from '#core/App';
import { eLoadingStep } from '#core/start/eLoadingStep';
import { startClient, type TestClient } from '#testing/client';
import type { LoadingCtrl } from './LoadingCtrl.ts';
import { LoadingModel } from './LoadingModel.ts';
import type { LoadingView } from './LoadingView.ts';

let game: TestClient;
let ctrl: LoadingCtrl;
let screen: LoadingView;
let done: eLoadingStep[];
beforeEach(async () => {
  game = await startClient({ player: null });
  ctrl = App.getCtrl('LoadingCtrl');
  App.StageUtils.getStage().addChild(App.LayerManager.UI_LOADING);
  screen = game.openWindow<LoadingView>('LoadingView');
  done = [];
  App.getModel('LoadingModel').addEventListen(
    LoadingModel.EVENT_STEP_COMPLETED,
    ({ step }: { step: eLoadingStep }) => done.push(step),
    done,
  );
});

it.each([
  [eLoadingStep.loadingGameCfg, 1, 3, '游戏配置加载中33%'],
  [eLoadingStep.unZip, 7, 11, '正在解压游戏配置 .'],
  [eLoadingStep.unZip, 9, 11, '正在解压游戏配置 . . .'],
  [eLoadingStep.unZip, 10, 11, '正在解压游戏配置'],
  [eLoadingStep.loadingClothes, 1, 100, '等待服装数据..'],
  [eLoadingStep.loadingClothes, 50, 100, '加载服装中50%'],
  [eLoadingStep.createMainUI, 3, 10, '正在载入游戏场景 . .'],
])('step %i at %i of %i says %s', (step, current, total, text) => {
  ctrl.setProgress(step, current, total);
  expect(screen.labProgress.text).toBe(text);
});

it('the first steps follow each other; the tables’ end comes from the tables', () => {
  ctrl.setProgress(eLoadingStep.loadingGameCfg, 4, 4);
  expect(screen.labProgress.text).toBe('配置加载完成');
  game.pass(5000);
  expect([done, screen.bar.value, screen.bar.maximum]).toEqual([[eLoadingStep.loadingGameCfg], 1000, 1100]);
  ctrl.fakerLoadingCompeted(eLoadingStep.unZip);
  game.pass(600);
  expect([done.at(-1), screen.labProgress.text]).toEqual([eLoadingStep.unZip, '解压完毕']);
  expect(screen.imgBird.x).toBe(554);
});

it('a player without a role waits for no outfit', () => {
  ctrl.setProgress(eLoadingStep.loadingMainUiRes, 1, 1);
  game.pass(1200);
  expect(done).toEqual([eLoadingStep.loadingClothes, eLoadingStep.loadingMainUiRes, eLoadingStep.createMainUI]);
  game.pass(700);
  expect(game.window('LoadingView')).not.toBe(null);
  game.pass(400);
  expect(game.window('LoadingView')).toBe(null);
});

it('a lost connection is told here, where its box cannot be seen, and nothing leads on', () => {
  const again = vi.spyOn(App.Session, 'reLogin').mockImplementation(() => {});
  ctrl.setProgress(eLoadingStep.createMainUI, 1, 10);
  App.ViewMgr.open(App.ViewConf.NetConnectTipsView, [{ content: '' }]);
  ctrl.setProgress(eLoadingStep.createMainUI, 2, 10);
  game.pass(3000);
  game.tap(screen.btnRetry);
  expect(again).toHaveBeenCalledTimes(1);
});

it('what she wears is fetched, for ten seconds at most', () => {
  let arrive: (done: number, total: number) => void = () => {};
  const fetch = vi.spyOn(ClothesAhead.getInstance(), 'fetch').mockImplementation((_, progress) => {
    if (progress) arrive = progress;
  });
  Object.assign(App.models.LoginModel!, { getActorInfo: () => ({}) });
  Object.assign(App.models.DressUpModel!, { data: null, getSuitClothes: () => [40052] });
  ctrl.setProgress(eLoadingStep.loadingMainUiRes, 1, 1);
  game.pass(1000);
  expect(screen.labProgress.text).toBe('等待服装数据..');
  Object.assign(App.models.DressUpModel!, { data: { suitId: 1 } });
  game.pass(50);
  arrive(1, 2);
  expect([fetch.mock.lastCall![0], screen.labProgress.text]).toEqual([[40052], '加载服装中50%']);
  game.pass(9000);
  expect(done.at(-1)).toBe(eLoadingStep.loadingClothes);
});
