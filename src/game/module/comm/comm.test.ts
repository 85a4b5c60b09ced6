/*
 * Checks how flags, messages and coupons behave by driving a whole client. Pushes are dispatched
 * on the client's own message centre, so they take the path of real ones into the handlers of
 * `CommCtrl`; the outcome is read from the model, from open windows, or from what the server holds
 * for the player. `game` is shared by the helpers and set anew by each `beforeEach` or test, so a
 * helper works only after `startClient` has resolved.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { App } from '#core/App';
import { pushEvent } from '#core/ctrl/busEvents';
import { ProtoMap } from '#proto/ProtoMap';
import type { ProtoMapEntry } from '#proto/ProtoMapEntry';
import { keepers } from '#server/belongings';
import { adverts } from '#server/game/comm';
import { startClient, type TestClient } from '#testing/client';

let game: TestClient;
const model = () => App.getModel('CommModel');
const ctrl = () => App.getCtrl('CommCtrl');
const push = (entry: ProtoMapEntry, body: object) => App.MessageCenter.dispatch(pushEvent(entry.id), body);
/**
 * Months count from 0, so this is a day in April. Only hour and minute vary, which keeps each
 * moment within one calendar date.
 */
const setClock = (...time: [hour: number, minute: number]) =>
  vi.spyOn(App.GameLogic, 'serverTime', 'get').mockReturnValue(new Date(2026, 3, 10, ...time).getTime());

describe('the client’s flags', () => {
  const saves: unknown[] = [];
  beforeEach(async () => {
    game = await startClient({ player: null });
    saves.length = 0;
    // Saves are caught here instead of being sent, and parsed, so that the order of keys in the
    // text doesn't matter.
    vi.spyOn(ctrl(), 'CClientData').mockImplementation(data => void saves.push(JSON.parse(data)));
    setClock(10, 0);
  });

  it('that are set before the server’s copy has come wait for it, and take nothing of it away', () => {
    model().setClientDataByKey('opened_21', 1);
    ctrl().sendClientData();
    // The key is already in `commData`, but both saving and reading wait for `bClientDataInit`.
    expect([saves, model().getClientDataValue('opened_21')]).toEqual([[], undefined]);
    push(ProtoMap.commSClientData, { data: '{"dialogueSpeed":2,"opened_21":0}' });
    // The early 1 wins over the server's 0, `dialogueSpeed` comes from the server, and `oldTime`
    // is added before the one save.
    expect(saves).toEqual([{ dialogueSpeed: 2, opened_21: 1, oldTime: App.GameLogic.serverTime }]);
    expect(model().getClientDataValue('opened_21')).toBe(1);
  });

  // They fail in different ways: the empty text is read as `{}`, the lone brace makes the parser
  // throw, and the other three parse but give no record.
  it.each(['', '{', 'null', '[1]', '7'])('begin anew when the server’s copy is "%s"', data => {
    push(ProtoMap.commSClientData, { data });
    expect(saves).toEqual([{ oldTime: App.GameLogic.serverTime }]);
  });

  it('tell that a new day has begun, at five', () => {
    setClock(4, 0);
    push(ProtoMap.commSClientData, { data: '' });
    // At 4:59 the current day still began at five the day before, which is earlier than the
    // `oldTime` of 4:00. A minute later it begins at 5:00, which is later.
    setClock(4, 59);
    expect(model().IsRecommendOneRed).toBe(false);
    setClock(5, 0);
    expect(model().IsRecommendOneRed).toBe(true);
  });
});

describe('the server’s messages', () => {
  beforeEach(async () => {
    game = await startClient({ player: null });
  });
  const say = (type: number, msg: string) => {
    push(ProtoMap.commTipmsg, { type, msg });
    game.pass(600);
  };

  it('show as their kind says', () => {
    const toast = vi.spyOn(App.TipsCtrl, 'popTip');
    const alert = vi.fn();
    vi.stubGlobal('alert', alert);
    say(1, '保存成功');
    say(2, '重新选择？');
    say(4, '不显示');
    say(8, '出错');
    // Kind 4 matches no branch of `STipmsg`, and the last toast is still that of kind 1.
    expect([toast.mock.lastCall, alert.mock.calls]).toEqual([['保存成功'], [['服务器报错弹窗:出错']]]);
    expect(game.textOf(game.window('ConfirmWin')!)).toBe('提示 重新选择？ 取消 确定');
  });

  it.each([
    ['今天已经领过了', '好的'],
    ['更换家中、剧情展示形象成功', '确定'],
  ])('"%s" asks for "%s"', (msg, button) => {
    // Kind 16 has one button, whose label hangs on the exact wording of the message.
    say(16, msg);
    expect(game.textOf(game.window('CommonTipsView')!)).toBe(`提示 ${msg} ${button}`);
  });
});

it('an advert coupon brings what the advert would, and is gone only then, which she hears', async () => {
  game = await startClient();
  const coupons = () => keepers.get(2)!.count(game.player, 1015);
  const before = coupons();
  const toast = vi.spyOn(App.TipsCtrl, 'popTip');
  const asked: (readonly string[])[] = [];
  let due = true;
  // The server asks this handler whether the advert may bring something; its answer decides if a
  // coupon is spent.
  adverts.set(12, (_player, params) => {
    asked.push(params);
    return due;
  });
  ctrl().CUseADCouponItem(12, ['3']);
  // The first request has to be answered before `due` turns false, or it would be refused as well.
  game.pass(50);
  due = false;
  ctrl().CUseADCouponItem(12);
  ctrl().CUseADCouponItem(99);
  game.pass(50);
  // Three requests cost one coupon. Kind 99 has no handler here, so `asked` holds two entries; the
  // one sent without params arrives as an empty list.
  expect([asked, coupons()]).toEqual([[['3'], []], before - 1]);
  expect(toast.mock.calls.flat().slice(-3)).toEqual(['观影券使用成功', '今日次数已用完', '今日次数已用完']);
});
