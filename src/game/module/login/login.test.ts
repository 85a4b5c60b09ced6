import { afterEach, describe, expect, it, vi } from 'vitest';
import { TurnAreaLoadingCom } from '#common/loading/TurnAreaLoadingCom';
import type { CommonTipsView } from '#common/tips/CommonTipsView';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { SceneConsts } from '#core/scenes/SceneConsts';
import { stage } from '#engine';
import { storage } from '#engine/host/storage';
import { settings } from '#platform/settings';
import { ProtoMap } from '#proto/ProtoMap';
import type { ProtoMapEntry } from '#proto/ProtoMapEntry';
import { useBareMain } from '#testing/bareMain';
import { ServerLine } from '#testing/ServerLine';
import { WholeGame } from '#testing/wholeGame';
import type { DialogueCommonView } from '../dialogue/DialogueCommonView.ts';
import { LoadingView } from '../loading/LoadingView.ts';
import { consent } from './account.ts';
import type { CreateRoleView } from './CreateRoleView.ts';
import { LoginErrorCode } from './errors.ts';
import type { LoginView } from './LoginView.ts';
import type { UserAgreementView } from './papers/UserAgreementView.ts';

useBareMain();
let game: WholeGame;
afterEach(() => {
  game.end();
  App.Socket.setIsNeedReconnect(false);
});

/** As far as the login screen, with a name typed and the agreements accepted. */
async function comeIn(account: string, vars?: object): Promise<LoginView> {
  game = WholeGame.start(vars);
  const login = await game.sees<LoginView>('LoginView');
  login.inputAccount.enter(account);
  if (!login.btnGou.selected) game.tap(login.btnGou);
  return login;
}

async function start(account: string): Promise<void> {
  const { btnStart } = await comeIn(account);
  game.tap(btnStart);
}

/** Somebody new has read as far as the question for her name. */
async function comesToNaming(): Promise<CreateRoleView> {
  const story = await game.sees<DialogueCommonView>('DialogueCommonView');
  const { script, createRoleStep } = App._C.find('CreateRoleConf');
  story.setStep(script, createRoleStep);
  await game.until(() => story.isIdle);
  game.tap(story);
  const create = await game.sees<CreateRoleView>('CreateRoleView');
  await game.until(() => create.btnCreate.visible);
  // Her first second belongs to the tag that swings in.
  game.pass(1000);
  return create;
}

const isHome = () => game.isHome();
/** The start button takes a second tap after three seconds. */
const PAUSE = 3000;

describe('the way into the game', () => {
  it('leads somebody who has played home, and remembers what she has accepted', async () => {
    game = WholeGame.start();
    const login = await game.sees<LoginView>('LoginView');
    login.inputAccount.enter('played');
    game.tap(login.btnStart);
    game.tap((await game.sees<UserAgreementView>('UserAgreementView')).btnOk);
    // What moves in the background goes on there.
    const loading = await game.sees<LoadingView>('LoadingView');
    expect([loading.grpScene.children.length, LoadingView.sceneTime > 0]).toEqual([1, true]);
    await game.until(isHome);
    expect([App.getModel('RoleModel').attrValue(1001), App.SceneMgr.getCurrScene()]).toEqual([
      '林小满',
      SceneConsts.Main,
    ]);

    App.Session.reLogin();
    const again = await game.sees<LoginView>('LoginView');
    expect([again.btnGou.selected, again.inputAccount.text]).toEqual([true, 'played']);
    game.tap(again.btnGou);
    game.tap((await game.sees<CommonTipsView>('CommonTipsView')).eOneBtn);
    expect(again.btnGou.selected).toBe(true);
    game.tap(again.btnGou);
    game.tap((await game.sees<CommonTipsView>('CommonTipsView')).eTwoBtn);
    game.tap(again.btnStart);
    expect(game.toasts).toEqual(['您需要接受用户协议和隐私保密协议才可以进行游戏哦']);
    again.inputAccount.enter('somebody else');
    game.pass(PAUSE);
    game.tap(again.btnStart);
    expect(game.window('UserAgreementView')).not.toBe(null);
  });

  it('asks the next player on the same phone to accept the agreements too', async () => {
    await start('played');
    await game.until(isHome);
    App.Session.reLogin();
    const login = await game.sees<LoginView>('LoginView');
    const isTicked = ['somebody else', 'played', 'somebody else'].map(name => {
      login.inputAccount.enter(name);
      return login.btnGou.selected;
    });
    expect(isTicked).toEqual([false, true, false]);
    game.tap(login.btnStart);
    expect(game.window('UserAgreementView')).not.toBe(null);
  });

  it('lets a new player give herself a name, and another one when that is taken', async () => {
    await start('小雨天');
    const create = await comesToNaming();
    const { text } = create.inputName;
    create.inputName.enter('');
    game.tap(create.btnCreate);
    create.inputName.enter('苏晚');
    game.tap(create.btnCreate);
    expect(game.toasts).toEqual(['输入名字后才可创建角色', '角色名称重复']);
    game.tap(create.btnRefresh);
    expect([text.length, create.inputName.text.length]).toEqual([3, 3]);
    const send = vi.spyOn(App.Socket, 'send');
    const { x, y } = create.btnCreate.localToStage(20, 20);
    // Impatiently: before the answer, and while the window fades.
    for (let i = 0; i < 4; i++) {
      stage.tap(x, y);
      game.pass(i * 32);
    }
    expect(send.mock.calls.filter(([{ proto }]) => proto === ProtoMap.loginCreateActor)).toHaveLength(1);
    await game.until(isHome);
    game.pass(400);
    const story = game.window<DialogueCommonView>('DialogueCommonView');
    expect([game.window('CreateRoleView'), story?.row?.step]).toEqual([null, 9]);
    expect(App.getModel('RoleModel').attrValue(1001)).toBe(create.inputName.text);
  });

  it('takes one tap for two when they follow each other closely', async () => {
    const login = await comeIn('');
    const count = (ms: number) => {
      game.pass(ms);
      game.tap(login.btnStart);
      return game.toasts.length;
    };
    // Each tap takes a tenth of a second.
    expect([count(0), count(900), count(2400), count(0)]).toEqual([1, 1, 2, 3]);
    expect(new Set(game.toasts)).toEqual(new Set(['账号不能为空']));
  });

  /** From now on the web back end answers a log-in only when it is let. */
  function holdAnswers(): () => Promise<void> {
    const { fetch } = globalThis;
    const held: (() => void)[] = [];
    vi.stubGlobal('fetch', async (url: string) => {
      if (url.includes('/login')) await new Promise<void>(answer => held.push(answer));
      return fetch(url);
    });
    return () => {
      held.shift()?.();
      return game.webAnswers();
    };
  }

  it('is open to whoever taps faster than the web back end answers', async () => {
    const { btnStart } = await comeIn('played');
    const answer = holdAnswers();
    for (let i = 0; i < 5 && !App.Session.isUnderWay; i++) {
      game.pass(PAUSE);
      await game.taps(btnStart);
      await answer();
    }
    await game.until(isHome);
  });

  it('gives nobody the token of the account before', async () => {
    storage.setItem(`${consent.KEY}_played`, '1');
    const login = await comeIn('played');
    const answer = holdAnswers();
    await game.taps(login.btnStart);
    login.inputAccount.enter('played8');
    game.pass(PAUSE);
    game.tap(login.btnStart);
    for (let i = 0; i < 3; i++) await answer();
    game.tap((await game.sees<UserAgreementView>('UserAgreementView')).btnOk);
    for (let i = 0; i < 3; i++) await answer();
    await game.until(isHome);
    expect(game.toasts).toEqual([]);
  });

  it('is open again to whoever has tapped in the moment in which the line broke off, and got no new token', async () => {
    const { btnStart } = await comeIn('played');
    ServerLine.isSlow = true;
    game.tap(btnStart);
    await game.until(() => App.Session.isConnected);
    await game.until(() => !App.Session.isConnected);
    const { fetch } = globalThis;
    vi.stubGlobal('fetch', () => Promise.reject(new Error('no network')));
    const { x, y } = btnStart.localToStage(20, 20);
    stage.tap(x, y);
    await game.until(() => App.Session.isConnected);
    vi.stubGlobal('fetch', fetch);
    ServerLine.isSlow = false;
    game.tap(btnStart);
    await game.until(isHome);
  });

  it('asks nobody for an account whom the page knows', async () => {
    game = WholeGame.start({ user: 'played7' });
    const login = await game.sees<LoginView>('LoginView');
    expect(login.grpAccount.visible).toBe(false);
    game.tap((await game.sees<UserAgreementView>('UserAgreementView')).btnOk);
    game.tap(login.btnStart);
    await game.until(isHome);
    // Her token has run out since.
    AppVars.pwd = 'old';
    App.Session.reLogin();
    game.tap((await game.sees<LoginView>('LoginView')).btnStart);
    await game.until(isHome);
  });
});

it('hidden places switch the GM mode on, where the build says in which order', async () => {
  const gm = { isOpen: false };
  App.provide({ GmMgr: () => gm } as never);
  settings.gmTaps = '31';
  const login = await comeIn('');
  const tap = (...places: number[]) => {
    for (const place of places) game.tap(login.grpGm.children[place - 1]!);
    return gm.isOpen;
  };
  expect([tap(1, 3, 3, 1), tap(3, 1), game.toasts]).toEqual([false, true, ['开启GM功能']]);
  settings.gmTaps = '';
  App.Session.reLogin();
  expect((await game.sees<LoginView>('LoginView')).grpGm.visible).toBe(false);
});

describe('who isn’t let in is told why, and may try again', () => {
  it.each([
    ['closed', '服务器停机维护中'],
    ['repair', '服务器维护中'],
    ['banned', '该账号已冻结'],
    ['wrong', '账号或密码错误'],
    ['crowded', '服务器忙'],
  ])('%s: %s', async (account, text) => {
    const login = await comeIn(account);
    game.tap(login.btnStart);
    await game.until(() => game.toasts.length > 0);
    expect(game.toasts).toEqual([text]);
    login.inputAccount.enter('played');
    game.pass(PAUSE);
    game.tap(login.btnStart);
    await game.until(isHome);
  });

  it('for a reason that has no words of its own', async () => {
    await comeIn('');
    expect([3, 99].map(LoginErrorCode.getErrStr)).toEqual(['已经在线', '登录失败，请稍后再试']);
  });

  it('without a network for the web back end, or for the game', async () => {
    const login = await comeIn('played');
    const web = globalThis.fetch;
    vi.stubGlobal('fetch', async () => {
      throw new Error('no network');
    });
    game.tap(login.btnStart);
    await game.until(() => game.toasts.length > 0);
    vi.stubGlobal('fetch', web);
    const server = ServerLine.game;
    ServerLine.game = null;
    game.pass(PAUSE);
    game.tap(login.btnStart);
    await game.until(() => game.toasts.length > 1);
    expect(game.toasts).toEqual(['网络连接失败，请检查网络后重试', '连接服务器失败，请检查网络后重试']);
    ServerLine.game = server;
    game.tap(login.btnStart);
    await game.until(isHome);
  });
});

describe('a connection that breaks off', () => {
  /** Once, when the client asks that. */
  function breakAt(moment: ProtoMapEntry): { broken: boolean } {
    const state = { broken: false };
    const host = ServerLine.game!;
    ServerLine.game = {
      connect(link) {
        const visitor = host.connect(link);
        return {
          receive(entry, body, serial) {
            if (state.broken || entry.id !== moment.id) return visitor.receive(entry, body, serial);
            state.broken = true;
            link.close();
          },
          replied: entry => visitor.replied(entry),
          close: () => visitor.close(),
        };
      },
    };
    return state;
  }

  /** She taps whatever there is to tap; while the client tries by itself there is nothing. */
  function goOn(): void {
    if (App.StageUtils.getStage().children.some(child => child instanceof TurnAreaLoadingCom)) return;
    const loading = game.window<LoadingView>('LoadingView');
    const lost = game.window<CommonTipsView>('NetConnectTipsView');
    const login = game.window<LoginView>('LoginView');
    const button = loading?.grpRetry.visible
      ? loading.btnRetry
      : lost?.stage && !loading
        ? lost.eThreeBtn
        : login?.btnStart;
    // It may go, or be covered, just now: then she looks again.
    if (button) game.tryTap(button);
  }

  it.each([
    ['the password is checked', ProtoMap.loginCheckPwd],
    ['the roles are asked for', ProtoMap.loginActorList],
    ['she enters', ProtoMap.loginEnterGame],
    ['the game has begun', ProtoMap.commCClientData],
  ])('while %s leads home in the end, whether the client connects anew by itself or not', async (_, moment) => {
    for (const anew of [false, true]) {
      const login = await comeIn('played');
      App.Socket.setIsNeedReconnect(anew);
      const state = breakAt(moment);
      game.tap(login.btnStart);
      await game.until(() => state.broken);
      for (let i = 0; i < 20 && !isHome(); i++) {
        await game.webAnswers();
        game.pass(1000);
        goOn();
      }
      await game.until(isHome);
      game.end();
    }
  });

  it('while she gives herself a name lets her go on with that', async () => {
    const { btnStart } = await comeIn('new');
    App.Socket.setIsNeedReconnect(true);
    const state = breakAt(ProtoMap.loginCreateActor);
    game.tap(btnStart);
    const create = await comesToNaming();
    game.tap(create.btnCreate);
    await game.until(() => state.broken && App.Socket.isConnecting());
    game.pass(500);
    game.tap(create.btnCreate);
    await game.until(isHome);
  });

  it('after the server has named her goes on with the story', async () => {
    const { btnStart } = await comeIn('new');
    game.tap(btnStart);
    const create = await comesToNaming();
    ServerLine.isMute = true;
    game.tap(create.btnCreate);
    game.pass(6000);
    ServerLine.isMute = false;
    // The story greets her by it at once.
    let greeted: unknown;
    vi.spyOn(create, 'outOfCreate').mockImplementationOnce(() => {
      greeted = App.getModel('RoleModel').attrValue(AttrEnum.name);
      create.outOfCreate();
    });
    await game.until(isHome);
    expect(greeted).toBe(game.player.file.name);
  });

  it('finds her again, though she has tapped on while she came in', async () => {
    const { btnStart } = await comeIn('played');
    game.tap(btnStart);
    game.pass(PAUSE);
    await game.until(() => App.Session.isConnected);
    // The web back end takes its time from here on.
    vi.stubGlobal('fetch', () => new Promise(() => {}));
    game.tap(btnStart);
    await game.until(isHome);
    App.Socket.setIsNeedReconnect(true);
    game.player.link.close();
    game.pass(3000);
    await game.until(isHome);
  });

  it('at home is told, and ends at the login screen', async () => {
    await start('played');
    await game.until(isHome);
    game.player.link.close();
    const lost = await game.sees<CommonTipsView>('NetConnectTipsView');
    expect(lost.eTips.text).toBe('服务器连接已断开');
    game.tap(lost.eThreeBtn);
    await game.sees('LoginView');
  });

  it('and a server that then refuses her don’t leave her in a game that has ended', async () => {
    await start('played');
    await game.until(isHome);
    App.Socket.setIsNeedReconnect(true);
    AppVars.pwd = 'old';
    game.player.link.close();
    game.tap((await game.sees<CommonTipsView>('NetConnectTipsView')).eThreeBtn);
    await game.sees('LoginView');
    expect(game.toasts).toEqual(['账号或密码错误']);
  });
});

it('no token comes to the console, into storage or into a report', async () => {
  const { btnStart } = await comeIn('played', { dbg: true });
  const said: unknown[] = [];
  for (const method of ['log', 'warn', 'error', 'info'] as const) {
    vi.spyOn(console, method).mockImplementation((...values) => void said.push(...values));
  }
  const stored = vi.fn();
  vi.stubGlobal('localStorage', { getItem: () => null, setItem: stored, removeItem() {} });
  const web = vi.spyOn(globalThis, 'fetch');
  game.tap(btnStart);
  await game.until(isHome);
  const { pwd } = AppVars;
  const reports = web.mock.calls.map(([url]) => String(url)).filter(url => url.includes('counter='));
  expect(reports.length).toBeGreaterThan(1);
  expect(pwd).toHaveLength(32);
  expect(JSON.stringify([said, reports, stored.mock.calls])).not.toContain(pwd);
});
