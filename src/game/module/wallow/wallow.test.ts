import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { CommonTipsView } from '#common/tips/CommonTipsView';
import { CommonTipsViewParam } from '#common/tips/CommonTipsViewParam';
import { App } from '#core/App';
import { pushEvent } from '#core/ctrl/busEvents';
import { ProtoMap } from '#proto/ProtoMap';
import { Client } from '#server/testing/Client';
import { startClient, type TestClient } from '#testing/client';
import { ServerLine } from '#testing/ServerLine';
import type { WallowRegView } from './WallowRegView.ts';

let game: TestClient;
afterEach(() => {
  ServerLine.isMute = false;
});
let ended: ReturnType<typeof vi.spyOn>;
beforeEach(async () => {
  const FcmConf = {
    forbiddenTime: [
      { hour: 21, min: 5 },
      { hour: 8, min: 0 },
    ],
    visitTime: 5400,
    visitTimeResetDays: 15,
    notHolidayTime: 5400,
    holidayTime: 10_800,
  };
  game = await startClient({ tables: { FcmConf } });
  App.StageUtils.getUIStage().addChild(App.LayerManager.NET_RECONNECT);
  App.WallowMgr.curType = 0;
  ended = vi
    .spyOn(App.Session, 'clientCloseSocket')
    .mockReset()
    .mockImplementation(() => {});
});

/** The example of the standard for the numbers of identity cards. */
const GROWN_UP = '11010519491231002X';

const box = () => game.window<CommonTipsView>('CommonTipsView');
const form = () => game.window<WallowRegView>('WallowRegView');
function limit(type: number): void {
  App.MessageCenter.dispatch(pushEvent(ProtoMap.loginFcmLimit.id), { type });
  game.pass(600);
}
function tellAge(age: number): void {
  App.MessageCenter.dispatch(pushEvent(ProtoMap.loginFcmInfo.id), { isOpen: true, age, monthRecharge: 0 });
  game.pass(600);
}

it.each([
  [1, '在21：05~次日08:00无法登陆游戏，请您下线休息', '确定', 1],
  [3, '今日累积在线时长已满1.5小时，请您下线休息', '确定', 1],
  [4, '节假日每日累积在线时长不能超过3小时，请您下线休息', '确 定', 1],
  [5, '非节假日每日累积在线时长不能超过1.5小时，请您注意休息', '确定', 0],
  [6, '，节假日每日累积在线时长不能超过3小时，请您注意休息', '确定', 0],
])('limit %i says "%s", and its button ends the game or not', (type, text, button, ends) => {
  limit(type);
  expect(box()!.eTips.text).toContain(text);
  expect([box()!.eThreeBtn.label, ended.mock.calls.length]).toEqual([button, 0]);
  game.tap(box()!.eThreeBtn);
  expect([box(), ended.mock.calls.length]).toEqual([null, ends]);
});

it('another message in the box of a limit doesn’t end the limit', () => {
  limit(1);
  App.ViewMgr.open(App.ViewConf.CommonTipsView, [new CommonTipsViewParam('', '你好')]);
  expect(ended).toHaveBeenCalledTimes(1);
});

it('a guest whose time is up registers, or goes', () => {
  limit(2);
  expect(box()!.eTips.text).toContain('15天内最多只能体验游戏1.5小时，当累积在线时长已满1.5小时，');
  game.tap(box()!.eThreeBtn);
  game.pass(600);
  game.tap(form()!.btnGuest);
  expect([form(), ended.mock.calls.length]).toEqual([null, 1]);
});

it('a limit waits while somebody registers', () => {
  tellAge(0);
  limit(5);
  expect([form() === null, box()]).toEqual([false, null]);
  game.tap(form()!.btnGuest);
  expect(box()).not.toBe(null);
});

it('an identity card is looked at by the server', () => {
  const toast = vi.spyOn(App.TipsCtrl, 'popTip');
  tellAge(0);
  const send = (id: string) => {
    form()!.inputName.enter('林小满');
    form()!.inputId.enter(id);
    game.tap(form()!.btnSend);
  };
  send('110101199003070000');
  expect([toast.mock.calls, form() === null]).toEqual([[['身份证信息有误，请重新输入']], false]);
  send(GROWN_UP);
  expect(form()).toBe(null);
});

it('whoever is registered when the line swallows the answer is let in', () => {
  tellAge(0);
  ServerLine.isMute = true;
  form()!.inputName.enter('林小满');
  form()!.inputId.enter(GROWN_UP);
  game.tap(form()!.btnSend);
  game.pass(6000);
  ServerLine.isMute = false;
  game.pass(6000);
  expect(form() === null).toBe(true);
});

it('a child grows older, but not by registering again', () => {
  const child = Client.come(game.server, 'guest');
  const register = (id: string) => child.ask(ProtoMap.loginCheckIdentity, { name: '林小满', id }).ret;
  expect([register('110105201205100026'), register(GROWN_UP)]).toEqual([true, false]);
  expect(child.last(ProtoMap.loginFcmInfo)).toMatchObject({ isOpen: true, age: 13 });
  child.close();
  vi.setSystemTime(new Date(2026, 4, 10, 10));
  expect(Client.come(game.server, 'guest').last(ProtoMap.loginFcmInfo)!.age).toBe(14);
  // His age is known from the start.
  const limited = Client.come(game.server, 'limit5');
  expect(limited.ask(ProtoMap.loginCheckIdentity, { name: '林小满', id: GROWN_UP }).ret).toBe(false);
});

it('where somebody wants to pay, a guest just goes back', () => {
  App.WallowMgr.curType = 2;
  const view = game.openWindow<WallowRegView>('WallowRegView', [false]);
  game.tap(view.btnGuest);
  expect([ended.mock.calls.length, box()]).toEqual([0, null]);
});
