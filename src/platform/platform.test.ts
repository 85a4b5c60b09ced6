import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { registerClasses } from '#core/classes';
import { stage } from '#engine';
import { FakeShell } from '#engine/host/FakeShell';
import { startClient, type TestClient } from '#testing/client';
import { ADMgr } from './ADMgr.ts';
import { hookErrors } from './errorHook.ts';
import { NativeJSBridge } from './NativeJSBridge.ts';
import { NativePlatform } from './NativePlatform.ts';
import { PhpRechargeInfo } from './PhpRechargeInfo.ts';
import { WebPlatform } from './WebPlatform.ts';

let game: TestClient;
let heard: unknown[];
const tips = vi.fn();
const reports = { log: vi.fn(), error: vi.fn() };
const hear = () => new CallFunc((reply: object) => heard.push(reply), {});
NativeJSBridge.dispatcher.on(NativeJSBridge.CLIENT_SHOW_AD_CALLBACK, event => heard.push(event.data));
beforeEach(async () => {
  game = await startClient({ player: null });
  heard = [];
  vi.clearAllMocks();
  App.provide({ TipsCtrl: () => ({ popTip: tips }) } as never);
  registerClasses({ Reporter: Object.assign(class {}, reports) });
});

describe('the interface on the stage', () => {
  afterEach(() => stage.resize(720, 1280));

  it.each([
    [720, 1280, { x: 0, y: 0, width: 720, height: 1280 }],
    [720, 1560, { x: 0, y: 0, width: 720, height: 1560 }],
    [720, 1600, { x: 0, y: 20, width: 720, height: 1560 }],
    [720, 960, { x: 0, y: -160, width: 720, height: 1280 }],
    [720, 900, { x: -120, y: -190, width: 960, height: 1280 }],
    [720, 1270, { x: 0, y: -5, width: 720, height: 1280 }],
  ])('of %i x %i', (width, height, place) => {
    stage.resize(width, height);
    new WebPlatform().autoFitScreen();
    expect(App.StageUtils.getUIStage()).toMatchObject(place);
    expect(App.LayerManager.UI_LOADING).toMatchObject(place);
  });

  it('keeps clear of a notch and a bar', () => {
    const platform = new WebPlatform();
    const root = App.StageUtils.getUIStage();
    for (const [on, top, bottom, y, height] of [
      [true, 40, 30, 40, 1210],
      [false, 0, 30, 0, 1250],
    ] as const) {
      platform.autoFitScreen();
      platform.fitScreen(on, top, bottom);
      expect([root.y, root.height]).toEqual([y, height]);
    }
  });
});

describe('the web back end', () => {
  it('offers a server, lets the account in, and completes the launch parameters', async () => {
    const platform = new WebPlatform();
    platform.login(hear());
    await game.webAnswers();
    AppVars.headTextureSevPath = 'https://before/';
    platform.loginGame(hear());
    await game.webAnswers();
    expect(heard).toMatchObject([{ server: { server_id: 1 }, params: 'account=webTest' }, { srvaddr: '127.0.0.1' }]);
    expect(AppVars).toMatchObject({ srvid: 1, srvname: '花语大道', headTextureSevPath: 'http://127.0.0.1:0/heads/' });
    expect(AppVars.pwd).toMatch(/^[0-9a-f]{32}$/);
    expect(reports.log).toHaveBeenCalledTimes(1);
  });

  it('says that an account is frozen, which changes nothing', async () => {
    Object.assign(AppVars, { srvid: 1, loginParams: 'account=banned&=x', pwd: 'old' });
    new WebPlatform().loginGame(hear());
    await game.webAnswers();
    expect([tips.mock.calls, heard, AppVars.pwd]).toEqual([[['该账号已冻结']], [], 'old']);
  });

  it.each([
    [undefined, '服务器停机维护中'],
    [{ server_id: 2, name: '', server_status: 3 }, '服务器维护中'],
  ])('offers no server: %j', async (server, text) => {
    vi.stubGlobal('fetch', async () => new Response(JSON.stringify({ server })));
    new WebPlatform().login(hear());
    await game.webAnswers();
    expect([tips.mock.calls, heard, AppVars.srvid]).toEqual([[[text]], [], undefined]);
  });
});

describe('the app around the client', () => {
  let shell: FakeShell;
  let platform: NativePlatform;
  beforeEach(() => {
    shell = new FakeShell({ vars: {}, version: {}, login: { openid: 'o1' } }).install();
    platform = new NativePlatform();
    NativeJSBridge.init();
  });
  afterEach(() => shell.remove());
  const last = () => shell.calls.at(-1)!;

  it('logs in; without a login the player may try again', async () => {
    shell.answers.sdkLogin = () => [['onSdkLoginBack', '']];
    platform.login(hear());
    game.pass(16);
    expect(tips).toHaveBeenCalledWith('SDK登录失败');
    shell.answers.sdkLogin = () => [['onSdkLoginBack', '{"openid":"o1","account":"lin"}']];
    platform.login(hear());
    game.pass(16);
    await game.webAnswers();
    expect([heard.length, AppVars.app_openid, AppVars.loginParams]).toEqual([1, 'o1', 'account=lin']);
  });

  it('pays an order, copies and opens addresses', async () => {
    const order = new PhpRechargeInfo(5);
    expect(Object.keys(order).join()).toBe('roleLevel,openid,payIndex,roleId,roleName,serverId,serverName,vip');
    platform.recharge(order);
    await game.webAnswers();
    expect(last()).toEqual({ name: 'sdkPay', argument: '{}' });
    const copied = vi.fn();
    platform.copy({ data: 7, success: copied });
    expect([last(), copied.mock.calls.length]).toEqual([{ name: 'copyText', argument: '7' }, 1]);
  });

  it('shows an advert, but not two at once, and tells who waits for its reward', () => {
    const request = { adPosId: 'p', clientParams: '1|77|11|500|3', rewardName: '', count: 1 };
    ADMgr.preTick = 0;
    ADMgr.showAd(request);
    game.pass(2999);
    ADMgr.showAd(request);
    expect([shell.calls.length, tips.mock.calls]).toEqual([1, [['视频准备中，请稍等。']]]);
    game.pass(2);
    ADMgr.showAd(request);
    expect([shell.calls.length, heard]).toEqual([2, [{ param: [11, 500, 3], result: 1 }]]);
    expect(reports.log.mock.calls.map(call => call[2])).toEqual([2, 7, 3].map(state => `p_1_77_11_500_3_${state}`));
  });

  it.each([
    [{ errCode: 5005 }, [{ param: [11], result: 0 }], [['请求超限，明天再试']]],
    [{ errCode: 1 }, [{ param: [11], result: 0 }], [['还未准备好:1']]],
    [{}, [], []],
  ])('tells of an advert that failed: %j', (failure, told, texts) => {
    globalThis.onNativeShell('onShowAD', JSON.stringify({ content: 'x', ext: '1|2|11', ...failure }));
    expect([heard, tips.mock.calls, reports.error.mock.calls]).toEqual([told, texts, [['x|1|2|11']]]);
  });

  it('logs the player out', () => {
    AppVars.user = 'lin';
    const again = vi.spyOn(App.Session, 'reLogin').mockImplementation(() => {});
    globalThis.onNativeShell('onSdkLogout', '');
    expect([AppVars.user, again.mock.calls.length]).toEqual(['', 1]);
    again.mockRestore();
  });
});

it('errors of the client’s own code are reported and shown, each once; those of packages and of the page are not', () => {
  const hooks: Record<string, (event: object) => void> = {};
  const shown = vi.fn();
  vi.stubGlobal('addEventListener', (type: string, hook: () => void) => (hooks[type] = hook));
  vi.stubGlobal('alert', shown);
  const { isLocation } = App.DeviceUtils;
  App.DeviceUtils.isLocation = false;
  hookErrors();
  const at = (...files: string[]) =>
    `Error: x${files.map(file => `\n at f (https://a.b/game/js/${file}:1:20)`).join('')}`;
  for (const stack of [at('main.js'), at('main.js'), at('packages.js', 'main.js'), at('host.js')]) {
    hooks.error!({ message: 'x', error: { stack } });
  }
  hooks.error!({ message: 'y', filename: 'https://a.b/windows-role.js', lineno: 3, colno: 4 });
  App.DeviceUtils.isLocation = isLocation;
  const texts = [['Error: x\n at f (/js/main.js:1:20)'], ['y (/a.b/windows-role.js:3:4)']];
  expect([reports.error.mock.calls, shown.mock.calls]).toEqual([texts, texts]);
});
