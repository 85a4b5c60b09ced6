import { beforeEach, expect, it, vi } from 'vitest';
import { Group } from '#engine';
import { resources } from '#engine/assets/ResourceLoader';
import { App } from '../App.ts';
import { registerClasses } from '../classes.ts';
import { MessageCenter } from '../ctrl/MessageCenter.ts';
import { coreServices } from '../services.ts';
import { Keyboard } from '../stage/Keyboard.ts';
import { KeyboardUtils } from '../stage/KeyboardUtils.ts';

const files: Record<string, string> = {
  'global.json': '{"IsDebug":true}',
  'found_name.json': '[{"name2":"丽","name3":"王"}]',
  'filterword.txt': '坏、很坏',
};
resources.readFile = url => new TextEncoder().encode(files[url]);
resources.addList({
  resources: [
    { name: 'global_json', url: 'global.json', type: 'json' },
    { name: 'found_name_json', url: 'found_name.json', type: 'json' },
    { name: 'filterword_txt', url: 'filterword.txt', type: 'text' },
  ],
  groups: { start: ['global_json', 'found_name_json', 'filterword_txt'] },
});

let steps: string[] = [];
const step = (name: string) => () => steps.push(name);
const gm = Object.assign(new Group(), { sendCMd: vi.fn() });
const above = {
  _C: { init: step('tables') },
  _T: { init: step('texts') },
  ResourceMgr: { init: step('resources') },
  DeviceUtils: { isLocation: true },
  Http: { initServer: (url: string) => steps.push(url) },
  TipsCtrl: { popTip: vi.fn() },
  LayerManager: { GM: new Group() },
  ViewConf: { GmView: { key: 'GmView' }, ShopBJXPView: { key: 'ShopBJXPView' }, RuleTipsView: { key: 'RuleTipsView' } },
  ViewMgr: {
    getView: () => (steps.includes('open') ? gm : undefined),
    open: vi.fn((..._: unknown[]): unknown => steps.push('open') && gm),
    hide: () => {
      gm.visible = false;
    },
  },
};

beforeEach(() => {
  steps = [];
  vi.clearAllMocks();
  App.provide(coreServices);
  App.provide(Object.fromEntries(Object.entries(above).map(([name, service]) => [name, () => service])));
});

it('offers every service once, and two buses', () => {
  for (const name of Object.keys(coreServices) as (keyof typeof coreServices)[]) expect(App[name]).toBe(App[name]);
  expect(App.MessageCenter).toBe(MessageCenter.getInstance());
  expect(App.NotificationCenter).not.toBe(App.MessageCenter);
});

it('sets up what the start-up group has brought, twice without doubling anything', () => {
  globalThis.AppVars = { phpUrl: 'http://back/' };
  for (let i = 0; i < 2; i++) {
    steps = [];
    resources.loadGroup('start');
    App.Init();
    expect(steps).toEqual(['tables', 'texts', 'resources', 'http://back/']);
  }
  expect([App.GlobalData, App.DebugUtils.isDebug, resources.get('global_json')]).toEqual([
    { IsDebug: true },
    true,
    null,
  ]);
  expect(App.NameUtil.getRandomName()).toBe('王丽');
  expect(App.WordFilter.filterWord('很坏').filteredWord).toBe('**');
  expect(App.TimerMgr.count).toBe(1);

  KeyboardUtils.getInstance().press(Keyboard.ENTER);
  KeyboardUtils.getInstance().press(Keyboard.BACK_QUOTE);
  expect(above.ViewMgr.open).toHaveBeenCalledTimes(1);
  KeyboardUtils.getInstance().press(Keyboard.ENTER);
  expect(gm.sendCMd).toHaveBeenCalledTimes(1);
  KeyboardUtils.getInstance().press(Keyboard.BACK_QUOTE);
  expect(gm.visible).toBe(false);
});

it('offers a free supply until the day is used up', () => {
  const setAdInfo = vi.fn();
  above.ViewMgr.open.mockReturnValueOnce({ setAdInfo });
  let bought = 1;
  const row = { id: 3, max: 2, tips: '看广告' };
  App.models.ShopModel = { getSpShopList: () => [row], getSpBought: () => bought } as never;
  registerClasses({ ShopConfHelp: Object.assign(class {}, { getSpShopCount: (at: number) => at * 10 }) });
  App.spShopExchange(3);
  expect(above.ViewMgr.open).toHaveBeenCalledWith(above.ViewConf.ShopBJXPView, [6, 3], null);
  expect(setAdInfo).toHaveBeenCalledWith(row, '看广告', 20, '免费补给');

  bought = 2;
  App.spShopExchange(3);
  App.spShopExchange(9, true);
  expect(above.TipsCtrl.popTip).not.toHaveBeenCalled();
  App.spShopExchange(3, true);
  expect(above.TipsCtrl.popTip).toHaveBeenCalledWith('今日次数已用完');
  expect(above.ViewMgr.open).toHaveBeenCalledTimes(1);
});

it('shows rules by their text or their id', () => {
  registerClasses({
    RuleDesConfHelp: Object.assign(class {}, { getConf: () => ({ title: '规则', content: '说明' }) }),
  });
  App.showRuleTipsById(1);
  expect(above.ViewMgr.open).toHaveBeenCalledWith(above.ViewConf.RuleTipsView, ['规则', '说明']);
});
