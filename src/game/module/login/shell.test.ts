import { afterEach, expect, it } from 'vitest';
import type { CommonTipsView } from '#common/tips/CommonTipsView';
import { App } from '#core/App';
import { FakeShell } from '#engine/host/FakeShell';
import { ADMgr } from '#platform/ADMgr';
import { NativeJSBridge } from '#platform/NativeJSBridge';
import { NativePlatform } from '#platform/NativePlatform';
import { PhpRechargeInfo } from '#platform/PhpRechargeInfo';
import { useBareMain } from '#testing/bareMain';
import { WholeGame } from '#testing/wholeGame';
import type { NoticeTipsView } from '../horseRaceLamp/NoticeTipsView.ts';
import type { LoginView } from './LoginView.ts';
import type { UserAgreementView } from './papers/UserAgreementView.ts';

/** The app with its account kit. */
const shell = new FakeShell({
  vars: { hasSDK: true, phpUrl: 'http://web.test/', loadurl: 'http://reports.test/?', srvport: 9001 },
  version: { debug: true },
  login: { openid: 'o1', account: 'played' },
}).install();
const platform = new NativePlatform();
App.provide({ platform: () => platform });
const called = (name: string) => shell.calls.filter(call => call.name === name).length;

useBareMain();
let game: WholeGame;
afterEach(() => {
  game.end();
  shell.install();
});
const isHome = () => game.isHome();

it('an account of the shell comes home, pays, watches an advert and logs out', async () => {
  game = WholeGame.start();
  const login = await game.sees<LoginView>('LoginView');
  expect([login.grpAccount.stage, called('sdkLogin')]).toEqual([null, 1]);
  // What is new comes first.
  game.tap((await game.sees<NoticeTipsView>('NoticeTipsView')).btnClose);
  const agreement = await game.sees<UserAgreementView>('UserAgreementView');
  // Whoever refuses may leave the app.
  game.tap(agreement.btnCancel);
  game.tap((await game.sees<CommonTipsView>('CommonTipsView')).eTwoBtn);
  expect([called('exitGame'), game.window('UserAgreementView')]).toEqual([1, agreement]);
  game.tap(agreement.btnOk);
  expect(game.textOf(login.btnServer)).toBe('春风一区 ·  花语大道 换区');
  game.tap(login.btnStart);
  await game.until(isHome);

  const heard: unknown[] = [];
  const listen = ({ data }: { data: unknown }) => heard.push(data);
  const { CLIENT_PAY_CALLBACK, CLIENT_SHOW_AD_CALLBACK, dispatcher } = NativeJSBridge;
  for (const event of [CLIENT_PAY_CALLBACK, CLIENT_SHOW_AD_CALLBACK]) dispatcher.on(event, listen, heard);
  App.platform.recharge(new PhpRechargeInfo(6));
  await game.webAnswers();
  ADMgr.showAd({ adPosId: 'p', clientParams: '1|2|11|5', rewardName: '', count: 1 });
  game.pass(100);
  expect(heard).toEqual([{ isOk: true }, { param: [11, 5], result: 1 }]);

  globalThis.onNativeShell('onSdkLogout', '');
  const again = await game.sees<LoginView>('LoginView');
  await game.until(() => called('sdkLogin') === 2 && again.grpStart.visible);
  expect([AppVars.user, again.btnGou.selected]).toEqual(['played', true]);
});

it('who could not log in at the shell tries again', async () => {
  const { sdkLogin } = shell.answers;
  shell.answers.sdkLogin = () => [['onSdkLoginBack', '']];
  game = WholeGame.start();
  const login = await game.sees<LoginView>('LoginView');
  expect(login.grpStart.visible).toBe(false);
  await game.until(() => login.grpStart.visible);
  // As after a log-out.
  AppVars.srvid = 1;
  shell.answers.sdkLogin = sdkLogin!;
  game.tap(login.btnStart);
  await game.until(() => AppVars.user === 'played');
  expect(game.toasts).toEqual(['SDK登录失败']);
});
