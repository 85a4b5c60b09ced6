import { beforeEach, describe, expect, it, vi } from 'vitest';
import { type OpenedSystem, RoleEvents } from '#common/events/RoleEvents';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { pushEvent } from '#core/ctrl/busEvents';
import { RoleAttrConst } from '#core/RoleAttrConst';
import { ProtoMap } from '#proto/ProtoMap';
import { startClient, type TestClient } from '#testing/client';

const { diamond, goldCoin, name, sign, sysPreview, nextSysPreview } = AttrEnum;
const model = () => App.getModel('RoleModel');
const says = (entry: { id: number }, message: object) => App.MessageCenter.dispatch(pushEvent(entry.id), message);
const begins = (low = 0, high = 0) =>
  says(ProtoMap.actorInit, {
    propSet: [1, 2, 4, 5, 6, low, high, 11],
    propSetDouble: [3.5, 7e12, 8],
    openServerTime: 99,
  });
const systems = (list: readonly OpenedSystem[]) => list.map(({ sysId, opened }) => (opened ? sysId : -sysId));

describe('attributes', () => {
  let heard: [string, unknown?][];
  beforeEach(async () => {
    await startClient({ player: null });
    heard = [];
    for (const event of [RoleEvents.ROLE_ATTR_CHANGE, ...[diamond, goldCoin].map(RoleAttrConst.getAttrEvent)]) {
      model().addEventListen(event, (...told: unknown[]) => heard.push([event, ...told] as never), heard);
    }
  });

  it('come by their places, whole and real numbers apart, and only changes are told', () => {
    expect(model().attrValue(diamond)).toBeUndefined();
    begins();
    begins();
    expect(heard).toEqual([
      ['diamond_attr_change_event', 1],
      ['goldCoin_attr_change_event', 7e12],
      ['role_attr_change'],
    ]);
    const all = [...Array(11).keys(), AttrEnum.openServerTime - 1].map(i =>
      model().attrValue((i + 1) as AttrEnum.diamond),
    );
    expect(all).toEqual([1, 2, 3.5, 4, 5, 6, 7e12, 8, 0, 0, 11, 99]);
  });

  it('change one by one, each with the number that its kind has', () => {
    const values = [diamond, goldCoin].map(type => ({ type, value: 5, vDouble: 0.5 }));
    const error = vi.spyOn(console, 'error').mockReturnValue();
    says(ProtoMap.actorUpdateProp, { values: [...values, { type: 77, value: 1, vDouble: 0 }] });
    expect([model().attrValue(diamond), model().attrValue(goldCoin)]).toEqual([5, 0.5]);
    expect(error.mock.calls).toEqual([['发现未定义的属性：77']]);
  });

  it('tell which systems have opened, the last bit like any other', () => {
    const told: number[][] = [];
    const hear = (list: readonly OpenedSystem[]) => told.push(systems(list));
    model().addEventListen(RoleEvents.UPDATE_SYS_OPEN_STATE, hear, told);
    begins(0b101);
    expect([told, model().cacheOpenedSysIds]).toEqual([[[1, 3]], []]);
    model().setAttrValue(sysPreview, (0b100 | (1 << 31)) as number);
    model().setAttrValue(nextSysPreview, 1);
    expect([told.slice(1), model().cacheOpenedSysIds]).toEqual([
      [[-1, 32], [33]],
      [1, 32, 33],
    ]);
  });
});

describe('who she is', () => {
  let game: TestClient;
  let toasts: string[];
  beforeEach(async () => {
    toasts = [];
    vi.spyOn(App.TipsCtrl, 'popTip').mockImplementation(text => void toasts.push(text));
    game = await startClient();
  });
  const ctrl = () => App.getCtrl('RoleCtrl');
  const who = () => [model().attrValue(name), model().attrValue(sign)];

  it('is hers to change, and nothing empty wipes it out', () => {
    expect([who(), toasts]).toEqual([['林小满', '今天也要穿得开心'], []]);
    ctrl().CRename('新名字');
    ctrl().CUpdateSign('你好');
    game.pass(50);
    says(ProtoMap.actorUpdateActor, { name: '', sign: '', head: 0, headFrame: 0 });
    expect([who(), toasts]).toEqual([
      ['新名字', '你好'],
      ['改名成功', '签名修改成功'],
    ]);
    expect(game.player.file.name).toBe('新名字');
  });

  it('costs a card, and a refusal takes none', () => {
    for (const wish of ['<b>', '甲', '晴天', '雨天']) {
      ctrl().CRename(wish);
      game.pass(50);
    }
    expect(toasts).toEqual(['名字里有不能使用的字符', '名字太短了', '改名成功', '改名卡不足']);
    expect(who()[0]).toBe('晴天');
  });

  it('is shown to others, with what can be done about her or without', () => {
    const { actorId } = game.player;
    ctrl().CActorInfo(actorId, 1);
    game.pass(50);
    expect(game.window('OtherRoleInfoPanel')).toBeNull();
    ctrl().CActorInfo(actorId, 2);
    game.pass(700);
    const card = game.window('OtherRoleInfoPanel')!;
    expect(game.textOf(card)).toContain(`林小满 id:${actorId}`);
    expect(game.textOf(card)).not.toContain('好友');
  });

  it('of the test player opens for testers, who name nobody', () => {
    App.ViewMgr.open(App.ViewConf.OtherRoleInfoPanel);
    game.pass(700);
    expect(game.textOf(game.window('OtherRoleInfoPanel')!)).toContain('id:10001');
  });
});
