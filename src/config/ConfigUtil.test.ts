import { strToU8 } from 'fflate';
import { afterEach, expect, test, vi } from 'vitest';
import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { MessageCenter } from '#core/ctrl/MessageCenter';
import { clock } from '#engine';
import type { Bytes } from '#engine/assets/files';
import { resources } from '#engine/assets/ResourceLoader';
import { encodeArchive } from '#tools/world/archives/cfg';
import { ConfigUtil } from './ConfigUtil.ts';
import { I18NUtil } from './I18NUtil.ts';

const files: Record<string, Uint8Array> = {};
resources.readFile = url => {
  if (!files[url]) throw new Error('404');
  return files[url] as Bytes;
};
resources.queue.retries = 0;
resources.createResource({ name: 'config_cfg', type: 'bin', url: 'config.cfg' });
resources.createResource({ name: 'i18n_cn_json', type: 'json', url: 'i18n.json' });
resources.createGroup('core', ['config_cfg', 'i18n_cn_json']);

async function settle() {
  for (let i = 0; i < 8; i++) {
    clock.step(16);
    await new Promise(resolve => setImmediate(resolve));
  }
}

const fakerLoadingCompeted = vi.fn();
App.ctrls.LoadingCtrl = { fakerLoadingCompeted } as never;
const config = new ConfigUtil();
afterEach(() => fakerLoadingCompeted.mockClear());

test('tables that cannot be loaded or read are reported, and the next try is a fresh one', async () => {
  const onError = vi.fn();
  MessageCenter.getInstance().addListener(ConfigUtil.EVENT_ERROR, onError, null);
  vi.spyOn(console, 'error').mockReturnValue();
  for (const broken of [undefined, strToU8('<html>')]) {
    if (broken) files['config.cfg'] = broken;
    config.init();
    await settle();
    expect([onError.mock.lastCall?.[0], config.bInited()]).toEqual([expect.any(Error), false]);
  }
  expect(onError).toHaveBeenCalledTimes(2);

  files['config.cfg'] = encodeArchive({ ItemConf: { 1001: { name: '剪刀' } } });
  config.init();
  expect(config.find('ItemConf')).toBeNull();
  await settle();
  expect(config.find('ItemConf')[1001]).toEqual({ name: '剪刀' });
  expect(fakerLoadingCompeted.mock.calls).toEqual([[2]]);
  expect(resources.get('config_cfg')).toBeNull();
});

test('earlier tables stay until the new ones are there, as after a re-login', async () => {
  files['config.cfg'] = encodeArchive({ ItemConf: { 1002: { name: '针线' } } });
  resources.loadGroup('core');
  config.init();
  clock.step(16);
  expect(config.find('ItemConf')[1001]).toBeDefined();
  await settle();
  expect(Object.keys(config.find('ItemConf'))).toEqual(['1002']);
});

test('helpers build their lookups in their order, and one that fails keeps nobody from it', async () => {
  const order: string[] = [];
  const failures: unknown[] = [];
  const note = (error: unknown) => failures.push(error);
  registerClasses({
    ScheduleConfHelp: Object.assign(class {}, { initConf: () => order.push('schedule') }),
    CreateRoleConfHelp: Object.assign(class {}, {
      initConf: () => {
        throw new Error('no clothes');
      },
    }),
    ClosetConfHelp: Object.assign(class {}, { initClothesConf: () => order.push('closet') }),
  });
  process.on('uncaughtException', note);
  config.setTables({});
  await settle();
  process.off('uncaughtException', note);
  expect([order, failures]).toEqual([['closet', 'schedule'], [new Error('no clothes')]]);
});

test('texts are found by their key, and kept when there are no new ones', () => {
  const texts = new I18NUtil();
  expect(texts.find('CONFIRM')).toBeUndefined();
  files['i18n.json'] = strToU8(JSON.stringify({ CONFIRM: '确定' }));
  resources.loadGroup('core');
  texts.init();
  texts.init();
  expect([texts.find('CONFIRM'), texts.find('NONE')]).toEqual(['确定', undefined]);
});
