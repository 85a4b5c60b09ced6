/*
 * Drives the message box and the confirm window through a client started afresh for each test, by
 * taps and passing time. The tests read the shown text, the recorded answers and whether the
 * window is still there. They pin down an order that differs between the two: the message box
 * answers while it is still open, the confirm window after it has closed.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import type { DisplayObject } from '#engine';
import { startClient, type TestClient } from '#testing/client';
import type { CommonTipsView } from './CommonTipsView.ts';
import { CommonTipsViewParam } from './CommonTipsViewParam.ts';
import { ConfirmBuyWin, ConfirmWin, type ConfirmWinParams } from './ConfirmWin.ts';

let game: TestClient;
beforeEach(async () => {
  game = await startClient({ player: null });
});

describe('the message box', () => {
  const calls: string[] = [];
  // Records whether the box is still shown at the moment of the call, so "ok true" proves that the
  // answer came before the closing.
  const answer = (name: string) =>
    new CallFunc(() => calls.push(`${name} ${App.ViewMgr.isShow('CommonTipsView')}`), calls);
  const ask = (count: number) =>
    game.openWindow<CommonTipsView>('CommonTipsView', [
      new CommonTipsViewParam('', '<b>删除?', count, [], answer('ok'), answer('cancel')),
    ]);
  beforeEach(() => {
    calls.length = 0;
  });

  // The close button counts as cancel beside two buttons, as OK beside one, and calls nobody when
  // there are none.
  it.each([
    [2, 'eOneBtn', ['ok true']],
    [2, 'eTwoBtn', ['cancel true']],
    [2, 'btnClose', ['cancel true']],
    [1, 'eThreeBtn', ['ok true']],
    [1, 'btnClose', ['ok true']],
    [0, 'btnClose', []],
  ])('with %i buttons answers a tap on %s, then closes', (count, part, answers) => {
    const box = ask(count);
    game.tap(box.part<DisplayObject>(part)!);
    expect(calls).toEqual(answers);
    expect(game.window('CommonTipsView')).toBeNull();
  });

  it('says what it is told, as plain text', () => {
    // The tag stays visible because the text is not parsed. Cancel comes before OK, as in the
    // skin.
    expect(game.textOf(ask(2))).toBe('提示 <b>删除? 取 消 确 定');
    expect(game.textOf(ask(1))).toBe('提示 <b>删除? 确 定');
  });

  it('stays for the question that its answer asks', () => {
    const next = () => void App.ViewMgr.open(App.ViewConf.CommonTipsView, [new CommonTipsViewParam('', '真的吗')]);
    const box = game.openWindow<CommonTipsView>('CommonTipsView', [
      { content: '走吗', cbOk: new CallFunc(next, calls) },
    ]);
    // The answer opens the second question in this window, which changes its param, so the first
    // one must not close it. The second has no callback, and the next tap closes it.
    game.tap(box.eOneBtn);
    expect(game.textOf(game.window('CommonTipsView')!)).toContain('真的吗');
    game.tap(box.eOneBtn);
    expect(game.window('CommonTipsView')).toBeNull();
  });
});

describe('the confirm window', () => {
  const open = (params: ConfirmWinParams, Win = ConfirmWin) => {
    Win.show(params);
    game.pass(600);
    return game.window<ConfirmWin>(Win === ConfirmWin ? 'ConfirmWin' : 'ConfirmBuyWin')!;
  };

  it('has closed when it tells which button was tapped', () => {
    const answers: unknown[] = [];
    const cbFun = (index: number) => answers.push(index, App.ViewMgr.isShow('ConfirmWin'));
    const win = open({ content: '<font color=#e44444>10</font>颗', cbFun });
    expect(game.textOf(win)).toBe('提示 10颗 取消 确定');
    // Child 1 is the confirm button, so the index is 1; the false beside it shows that the window
    // had closed by then.
    game.tap(win.btnGroup.children[1]!);
    expect(answers).toEqual([1, false]);
  });

  it('closes by itself, and with its close button, without telling anybody', () => {
    const cbFun = vi.fn();
    // The gap in the target text takes the seconds left: 3000 milliseconds read as 3秒.
    const win = open({ content: '', btnLabels: ['好'], cdParams: { cdTime: 3000, cdTargetText: '{1}秒' }, cbFun });
    expect(game.textOf(win)).toBe('提示 3秒 好');
    game.pass(3000);
    expect(game.window('ConfirmWin')).toBeNull();
    game.tap(open({ content: '', cbFun }).btnClose);
    // One cbFun served both windows, so the empty list covers the countdown and the close button.
    expect([game.window('ConfirmWin'), cbFun.mock.calls]).toEqual([null, []]);
  });

  it('asks before a purchase, with the goods', () => {
    const win = open({ content: '买吗', packItem: { iconSource: 'hat', addDesc: '一顶帽子' } }, ConfirmBuyWin);
    expect(game.textOf(win)).toBe('提示 买吗 一顶帽子 取消 购买');
  });
});
