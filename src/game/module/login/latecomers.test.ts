import { afterEach, expect, it, vi } from 'vitest';
import { App } from '#core/App';
import { eLoadingStep } from '#core/start/eLoadingStep';
import { laterScript } from '#core/start/laterScript';
import { WholeGame } from '#testing/wholeGame';
import type { LoadingView } from '../loading/LoadingView.ts';
import type { LoginView } from './LoginView.ts';

let game: WholeGame;
afterEach(() => game.end());

/** A part of the script that travels until the function is called. */
function holdBack(part: string, whenThere = () => {}): () => void {
  let arrive = () => {};
  const travel = new Promise<void>(resolve => {
    arrive = resolve;
  });
  laterScript.add(part, () => travel.then(whenThere));
  return arrive;
}

async function logsIn(): Promise<void> {
  game = WholeGame.start();
  await game.logsIn('played');
}

const isDressed = () => App.getModel('LoadingModel').progressInfo?.loadingStep === eLoadingStep.loadingClothes;

it('the server is asked for nothing before every feature is there to hear its answers', async () => {
  const arrive = holdBack('town', () => App.CtrlMgr.initLateControl());
  await logsIn();
  await game.until(() => AppVars.srvaddr !== undefined);
  await game.webAnswers();
  expect(App.Session.isUnderWay).toBe(false);
  arrive();
  await game.until(() => game.isHome());
});

it('who can’t have the features is told so; only the second time the page is loaded anew', async () => {
  const reload = vi.fn();
  vi.stubGlobal('location', { reload });
  laterScript.add('town', () => Promise.reject(new Error('503')));
  await logsIn();
  await game.until(() => game.toasts.length > 0);
  const before = reload.mock.calls.length;
  game.pass(3000);
  game.tap(game.window<LoginView>('LoginView')!.btnStart);
  await game.until(() => reload.mock.calls.length > 0);
  expect([game.toasts, before]).toEqual([['连接服务器失败，请检查网络后重试'], 0]);
  laterScript.add('town', async () => {});
});

it('the main screen shows, though its script is the last to come', async () => {
  const arrive = holdBack('firstWindows');
  await logsIn();
  await game.until(isDressed);
  game.pass(15_000);
  arrive();
  await game.until(() => game.isHome());
});

it('a script that can’t be had is told at once, and the offer to reload stays', async () => {
  laterScript.add('firstWindows', async () => {
    throw new Error('404');
  });
  await logsIn();
  await game.until(isDressed);
  await game.webAnswers();
  game.pass(5000);
  expect(game.window<LoadingView>('LoadingView')!.grpRetry.visible).toBe(true);
});

it('a script that arrives after the player has gone back to the login leads nowhere', async () => {
  const arrive = holdBack('firstWindows');
  await logsIn();
  await game.until(isDressed);
  App.Session.reLogin();
  await game.sees('LoginView');
  arrive();
  await game.webAnswers();
  game.pass(1000);
  expect(App.ViewMgr.openViews()).not.toContain('DialogueCommonView');
  expect(game.window('LoginView')?.isShow()).toBe(true);
});
