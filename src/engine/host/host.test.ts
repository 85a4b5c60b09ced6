import { afterEach, expect, test, vi } from 'vitest';
import { clock } from '#engine';
import { onTopLevelError } from './errors.ts';
import { FakeShell } from './FakeShell.ts';
import { nativeShell } from './nativeShell.ts';
import { pageHook, switchConsoleLog } from './page.ts';
import { storage } from './storage.ts';

afterEach(() => vi.unstubAllGlobals());

test('what the page cannot store lasts until it closes', () => {
  const stored = new Map<string, string>();
  let isFull = false;
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored.get(key) ?? null,
    removeItem: (key: string) => stored.delete(key),
    setItem(key: string, value: string) {
      if (isFull) throw new Error('full');
      stored.set(key, value);
    },
  });
  storage.setItem('a', 'old');
  isFull = true;
  storage.setItem('a', 'new');
  expect([stored.get('a'), storage.getItem('a')]).toEqual(['old', 'new']);
  storage.removeItem('a');
  expect([storage.getItem('a'), stored.size]).toEqual([null, 0]);
  vi.stubGlobal('localStorage', undefined);
  storage.setItem('b', '');
  expect(storage.getItem('b')).toBe('');
});

test('errors that nobody caught are heard, whatever was thrown', () => {
  const page = new EventTarget();
  vi.stubGlobal('addEventListener', page.addEventListener.bind(page));
  const heard: unknown[] = [];
  onTopLevelError(error => heard.push(error));
  const place = { message: 'Uncaught 7', filename: 'main.js', lineno: 1, colno: 2 };
  page.dispatchEvent(Object.assign(new Event('error'), place));
  page.dispatchEvent(Object.assign(new Event('unhandledrejection'), { reason: new Error('late') }));
  expect(heard).toMatchObject([
    { message: 'Uncaught 7', source: 'main.js', line: 1, column: 2 },
    { message: 'late', stack: expect.stringContaining('late') },
  ]);
});

test('the console log can be switched off, and hooks of the page are used only where they exist', () => {
  const warn = console.warn;
  const log = console.log;
  switchConsoleLog(false);
  expect([console.log === log, console.warn === warn]).toEqual([false, true]);
  switchConsoleLog(true);
  expect(console.log).toBe(log);
  vi.stubGlobal('checkWord', (text: string) => text.length);
  expect([pageHook('checkWord')?.('ab'), pageHook('showConsole')]).toEqual([2, null]);
});

test('the stand-in for the app answers with the next tick', () => {
  const shell = new FakeShell({ vars: { pf: 'x' }, version: { debug: true }, login: { openid: '1' } }).install();
  const heard: string[] = [];
  for (const name of ['onInitJSData', 'onShowAD', 'onSdkLoginBack']) {
    nativeShell.setCallback(name, argument => heard.push(`${name} ${argument}`));
  }
  shell.answers.sdkLogin = () => [['onSdkLoginBack', '']];
  nativeShell.call('getInitJSData');
  nativeShell.call('showAD', JSON.stringify({ adPosId: 'p', clientParams: '1|2|11|5' }));
  nativeShell.call('sdkLogin');
  expect([nativeShell.isPresent, heard]).toEqual([true, []]);
  clock.step(16);
  expect(heard).toEqual([
    'onInitJSData {"pf":"x"}|||{"debug":true}',
    ...[2, 7, 3].map(n => `onShowAD {"type":true,"content":"${n}","ext":"1|2|11|5","adPostId":"p"}`),
    'onSdkLoginBack ',
  ]);
  shell.remove();
  nativeShell.call('exitGame');
  expect([nativeShell.isPresent, shell.calls.length]).toEqual([false, 3]);
});
