import { expect, it, vi } from 'vitest';
import { Group } from '#engine';
import { exportTheme } from '#engine/skin/theme';
import { tables } from '#server/tables';
import { firstSkins } from '#tools/world/steps/first';
import { compose } from './compose.ts';
import { App } from './core/App.ts';
import { getClass } from './core/classes.ts';
import { ctrlKeys } from './core/ctrl/ctrlKeys.ts';
import { laterScript } from './core/start/laterScript.ts';
import type { BaseUxView } from './core/windows/BaseUxView.ts';

const sources = import.meta.glob<string>(['./{config,avatar,common}/**/*.ts', '!./**/*.test.ts'], {
  query: '?raw',
  import: 'default',
});

const skins = import.meta.glob('./{common,game}/**/*.skin.tsx');
/** Those of the first windows that follow the main screen, and what several features share. */
const early = import.meta.glob<string>(['./common/skins/*.tsx', './game/module/[a-c]*/**/*.skin.tsx'], {
  query: '?raw',
  import: 'default',
});

it('the windows of the login are whole before the features have come', async () => {
  compose();
  await Promise.all(Object.values(skins).map(read => read()));
  App._C.setTables(tables() as object);
  App.CtrlMgr.initControl();
  vi.stubGlobal('AppVars', {});
  const keys = ['LoadingView', 'LoginView', 'LoginServerTipsView', 'UserAgreementView', 'CommonTipsView'];
  const first = firstSkins(exportTheme());
  for (const key of keys) expect(first).toHaveProperty(new (getClass(key) as typeof BaseUxView)(new Group()).skinName);
});

it('the features join those of the login, in their order, and find the tables that were there before them', async () => {
  compose();
  App._C.setTables(tables() as object);
  App.CtrlMgr.initControl();
  const first = { ...App.ctrls };
  expect(Object.keys(first)).toEqual(['LoadingCtrl', 'RoleCtrl', 'LoginCtrl']);
  await laterScript.load(['town']);
  expect(Object.keys(App.ctrls)).toEqual(ctrlKeys);
  for (const [name, controller] of Object.entries(first)) expect(App.ctrls[name]).toBe(controller);
  expect(App.getModel('MailModel')).toBe(App.getCtrl('MailCtrl').getModel());
  const { GiftGameAwardConfHelp } = await import('#config/helpers/GiftGameAwardConfHelp');
  expect(GiftGameAwardConfHelp.maxLv).toBeGreaterThan(0);
});

it('the first windows that follow the main screen have all their pages and rows, also those of other features', async () => {
  compose();
  await laterScript.load(['town', 'firstWindows', 'aToCWindows']);
  const texts = await Promise.all(Object.values(early).map(read => read()));
  const names = [...texts.join('\n').matchAll(/\b(?:itemRenderer="|t: ')(\w+)/g)].map(([, name]) => name!);
  expect(names).toContain('GuestItemView');
  expect(names.filter(name => !getClass(name))).toEqual([]);
});

it('windows don’t come without the pages that another part lends them: the next try fetches both', async () => {
  compose();
  laterScript.add('aToCWindows', () => Promise.reject(new Error('503')));
  await expect(laterScript.load(['dToLWindows'])).rejects.toThrow('503');
  expect(laterScript.missing).toEqual(expect.arrayContaining(['aToCWindows', 'dToLWindows']));
});

it('once all of the script has come, every class is there that skins and windows find by its name', async () => {
  compose();
  await laterScript.load();
  const texts = await Promise.all(Object.values(sources).map(read => read()));
  const lists = texts.join('\n').matchAll(/^registerClasses\(\{([^}]*)\}\);/gm);
  const names = [...lists].flatMap(([, list]) => list!.match(/\w+/g) ?? []);
  expect(names).toContain('MoneyTopBar');
  expect(names.filter(name => !getClass(name))).toEqual([]);
});
