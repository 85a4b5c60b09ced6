import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { resCleaner } from '#core/res/ResCleaner';
import { SceneConsts } from '#core/scenes/SceneConsts';
import { spareTime } from '#core/time/spareTime';
import { BaseUxView } from '#core/windows/BaseUxView';
import { clock, countObjects, frame, pass, stage } from '#engine';
import { resources } from '#engine/assets/ResourceLoader';
import { FakeShell } from '#engine/host/FakeShell';
import type { LoadingView } from '#game/module/loading/LoadingView';
import { useBareMain } from '#testing/bareMain';
import { composeForTests } from '#testing/compose';
import { ServerLine } from '#testing/ServerLine';
import { WorldFiles } from '#testing/worldFiles';
import { Main } from './Main.ts';

await composeForTests();
useBareMain();
registerClasses({
  LoginView: class LoginView extends BaseUxView {},
  DialogueCommonView: class DialogueCommonView extends BaseUxView {},
});

let world: WorldFiles;
beforeEach(() => {
  world = new WorldFiles();
  resources.readFile = world.read;
  vi.stubGlobal('AppVars', { res: '' });
  vi.stubGlobal('WebSocket', ServerLine);
});
afterEach(() => {
  App.SceneMgr.clear();
  App.TimerMgr.clearAll();
  stage.removeChildren();
  // The next one taps anew.
  pass(300);
});

/** Frames pass until it is so. Archives are unpacked beside the game's own thread, in no time of the clock. */
async function until(isSo: () => boolean): Promise<void> {
  const patience = performance.now() + 30_000;
  while (!isSo() && performance.now() < patience) {
    await new Promise(setImmediate);
    frame(16);
  }
  expect(isSo(), String(isSo)).toBe(true);
}
const isOpen = (key: string) => () => App.ViewMgr.isShow(key);
const loadingView = () => App.ViewMgr.getView('LoadingView') as LoadingView;

describe('the client starts', () => {
  it('in a page that gives it nothing, and comes to the login screen', async () => {
    stage.addChild(new Main());
    await until(isOpen('LoadingView'));
    expect([App.SceneMgr.getCurrScene(), Object.keys(App.ctrls).length]).toEqual([SceneConsts.LOADING, 48]);
    await until(isOpen('LoginView'));
    expect([App.SceneMgr.getCurrScene(), App.ViewMgr.openViews()]).toEqual([SceneConsts.LoginScene, ['LoginView']]);
    expect(AppVars).toMatchObject({ srvport: 9001, pf: 'k2pilot', pfid: 0, srvname: '', app_openid: '' });
    expect(App._T.find('CONFIRM')).toBe('确定');
  });

  it('in the shell with what that gives it, and nothing else', async () => {
    const shell = new FakeShell({ vars: { user: 'lin', res: 'x' }, version: { debug: true }, login: { openid: '1' } });
    shell.install();
    stage.addChild(new Main());
    await until(isOpen('LoginView'));
    expect(AppVars).toEqual({ user: 'lin', res: '', dbg: true, pf: 'k2pilot' });
    expect(shell.calls.map(call => call.name)).toEqual(['getInitJSData', 'initSDK', 'hideLoading']);
    shell.remove();
  });
});

describe('with the account’s roles', () => {
  const roles = async (role: object | null) => {
    stage.addChild(new Main());
    await until(isOpen('LoginView'));
    Object.assign(App.models.LoginModel!, { getActorInfo: () => role, isRelogin: false, bCreateStep: false });
    App.models.LoginModel!.dispatch('S_ACTOR_LIST');
    await until(isOpen('MainUIView'));
  };

  it('the main screen is built behind the loading screen, and shows when it is complete', async () => {
    await roles({ actorId: 1 });
    const main = App.ViewMgr.getView('MainUIView')!;
    expect([isOpen('LoadingView')(), main.visible, main.parent]).toEqual([true, false, App.LayerManager.UI_MAIN]);
    await until(() => main.visible);
    await until(() => !isOpen('LoadingView')());
    App.Session.reLogin();
    // Else what is still being unpacked would lead the next player out of the game.
    await until(isOpen('LoginView'));
  });

  it('a new player comes to her story, with the main screen hidden beneath it', async () => {
    const conf = () => ({ script: 7, defaultCloths: [40052] });
    registerClasses({ CreateRoleConfHelp: Object.assign(class {}, { conf }) });
    await roles(null);
    const { UI_MAIN, GAME_SCENE } = App.LayerManager;
    expect([App.models.LoginModel, UI_MAIN.visible, GAME_SCENE.visible]).toMatchObject([
      { bCreateStep: true },
      false,
      false,
    ]);
    const story = { id: 7, step: 1, clothesArr: [40052] };
    expect(App.ViewMgr.getViewParam('DialogueCommonView')).toEqual([story]);
    UI_MAIN.visible = GAME_SCENE.visible = true;
  });

  it('a reconnect changes no scene, unless the roles were still missing', async () => {
    await roles({ actorId: 1 });
    const model = App.models.LoginModel!;
    Object.assign(model, { isRelogin: true });
    model.dispatch('S_ACTOR_LIST');
    expect(App.SceneMgr.getCurrScene()).toBe(SceneConsts.Main);
    App.Session.reLogin();
    await until(isOpen('LoginView'));
    Object.assign(App.models.LoginModel!, { isRelogin: true });
    App.models.LoginModel!.dispatch('S_ACTOR_LIST');
    expect(App.SceneMgr.getCurrScene()).not.toBe(SceneConsts.LoginScene);
  });
});

describe('files that don’t come as they should', () => {
  const config = 'assets/config/config.cfg';
  const global = 'config/global.json';

  it.each([
    ['a broken archive', config, new Uint8Array(100)],
    ['a missing archive', config, null],
    ['a missing file', global, null],
  ])('%s is told on the loading screen, where the player tries again', async (_, url, content) => {
    vi.spyOn(console, 'error').mockImplementation(() => {});
    world.instead[url] = content;
    stage.addChild(new Main());
    await until(() => loadingView()?.grpRetry.visible);
    delete world.instead[url];
    const { btnRetry } = loadingView();
    const { x, y } = btnRetry.localToStage(20, 20);
    stage.tap(x, y);
    await until(isOpen('LoginView'));
  });

  it('one that never comes doesn’t keep her waiting for ever; one that comes late is still welcome', async () => {
    let arrive = () => {};
    const whole = world.read(config) as Uint8Array<ArrayBuffer>;
    world.instead[config] = new Promise(resolve => {
      arrive = () => resolve(whole);
    });
    stage.addChild(new Main());
    await until(isOpen('LoadingView'));
    pass(59_000);
    expect(loadingView().grpRetry.visible).toBe(false);
    pass(2000);
    expect(loadingView().grpRetry.visible).toBe(true);
    arrive();
    await until(isOpen('LoginView'));
  });
});

it('logs in anew ten times, and leaves nothing behind', async () => {
  stage.addChild(new Main());
  await until(isOpen('LoginView'));
  const traces = () => ({
    objects: countObjects(),
    ticks: clock.listenerCount,
    listeners: stage.listenerCount + resources.listenerCount,
    timers: App.TimerMgr.count,
    pictures: resCleaner.getGPUMemory(),
    windows: App.ViewMgr.openViews(),
  });
  const relogin = async () => {
    App.Session.reLogin();
    expect(App.SceneMgr.getCurrScene()).toBe(SceneConsts.LOADING);
    await until(isOpen('LoginView'));
    pass(1000);
    await until(() => spareTime.isDone);
  };
  await relogin();
  const before = traces();
  for (let i = 0; i < 10; i++) await relogin();
  expect(traces()).toEqual(before);
});
