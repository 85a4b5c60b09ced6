import { afterEach, expect, it } from 'vitest';
import { App } from '#core/App';
import { eLoadingStep } from '#core/start/eLoadingStep';
import { laterScript } from '#core/start/laterScript';
import { WholeGame } from '#testing/wholeGame';
import type { LoginView } from './LoginView.ts';

let game: WholeGame;
afterEach(() => game.end());

it('the server is asked for nothing before every feature is there to hear its answers', async () => {
  let arrive = () => {};
  const travel = new Promise<void>(resolve => {
    arrive = resolve;
  });
  laterScript.add('town', () => travel.then(() => App.CtrlMgr.initLateControl()));
  game = WholeGame.start();
  const login = await game.sees<LoginView>('LoginView');
  login.inputAccount.enter('played');
  game.tap(login.btnGou);
  game.tap(login.btnStart);
  await game.until(() => AppVars.srvaddr !== undefined);
  await game.webAnswers();
  expect(App.Session.isUnderWay).toBe(false);
  arrive();
  await game.until(() => game.isHome());
});

it('a script that arrives after the player has gone back to the login leads nowhere', async () => {
  let arrive = () => {};
  const travel = new Promise<void>(resolve => {
    arrive = resolve;
  });
  laterScript.add('firstWindows', () => travel);
  game = WholeGame.start();
  const login = await game.sees<LoginView>('LoginView');
  login.inputAccount.enter('played');
  if (!login.btnGou.selected) game.tap(login.btnGou);
  game.tap(login.btnStart);
  await game.until(() => App.getModel('LoadingModel').progressInfo?.loadingStep === eLoadingStep.createMainUI);
  App.Session.reLogin();
  await game.sees('LoginView');
  arrive();
  await game.until(() => true);
  game.pass(1000);
  expect([game.window('CreateRoleView'), game.window('LoginView')?.isShow()]).toEqual([null, true]);
});
