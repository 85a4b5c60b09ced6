import { beforeEach, describe, expect, it, vi } from 'vitest';
import { clock } from '#engine';
import type { PushEntry, RequestEntry } from '#proto/ProtoMapEntry';
import { App } from '../App.ts';
import { registerClasses } from '../classes.ts';
import { coreServices } from '../services.ts';
import { TimerMgr } from '../time/TimerMgr.ts';
import { BaseController } from './BaseController.ts';
import { BaseModel } from './BaseModel.ts';
import { BaseProxy } from './BaseProxy.ts';
import { httpEvent, pushEvent } from './busEvents.ts';
import { CtrlMgr } from './CtrlMgr.ts';
import { ctrlKeys } from './ctrlKeys.ts';
import { MessageCenter } from './MessageCenter.ts';

const mails = { id: 157, type: 2 } as PushEntry<{ title: string }>;
const manager = CtrlMgr.getInstance();
const bus = MessageCenter.getInstance();
let log: unknown[] = [];

class MailModel extends BaseModel {}
class MailCtrl extends BaseController<MailModel> {
  constructor() {
    super();
    new MailModel(this);
    this.addS2CPushEvent(mails, this.onMails, this);
  }

  private onMails(push: { title: string }): void {
    log.push(push.title);
    this.getModel().dispatch('changed');
  }
}
registerClasses({ MailCtrl, MailModel });

beforeEach(() => {
  log = [];
  manager.clear();
  bus.clear();
});

describe('the controllers', () => {
  it('are all there, in their order, with their models, built or not', () => {
    manager.initControl();
    expect(Object.keys(App.ctrls)).toEqual(ctrlKeys);
    expect(Object.keys(App.models)).toHaveLength(48);
    expect(App.getModel(MailModel)).toBe(App.getCtrl(MailCtrl).getModel());
    expect(App.models.WishModel).toBe(App.ctrls.LotteryCtrl!.getModel());
  });

  it('are deaf after the end of a session, and their successors hear in their place', () => {
    manager.initControl();
    const old = App.getModel(MailModel);
    TimerMgr.getInstance().doTimer(10, 0, () => log.push('timer'), old);
    App.getCtrl(MailCtrl).addS2CPushEvent(mails, () => log.push('model'), old);
    manager.clear();
    expect(App.getModel(MailModel)).toBe(old);
    bus.dispatch(pushEvent(157), { title: 'lost' });
    clock.step(10);
    expect(log).toEqual([]);
    manager.initControl();
    expect(App.getModel(MailModel)).not.toBe(old);
    bus.dispatch(pushEvent(157), { title: 'heard once' });
    expect(log).toEqual(['heard once']);
  });

  it('refuse to wait for the push of a request', () => {
    const request = { id: 1, type: 1 } as unknown as PushEntry;
    expect(() => new MailCtrl().addS2CPushEvent(request, () => {}, {})).toThrow('只能监听ProtoMap中type为2的类型');
  });

  it('all hear the news of the start, even when one of them throws', () => {
    manager.initControl();
    vi.spyOn(App.ctrls.RoleCtrl!, 'onEnterGame').mockImplementation(() => expect.fail('broken'));
    vi.spyOn(App.ctrls.TowerCtrl!, 'onEnterGame').mockImplementation(() => log.push('last'));
    expect(() => manager.onEnterGameCtrl()).toThrow('broken');
    expect(log).toEqual(['last']);
  });

  it('call each other by name', () => {
    App.provide(coreServices);
    manager.initControl();
    App.getCtrl(MailCtrl).registerFunc('add', (a: number, b: number) => a + b, null);
    expect(App.ctrls.ChatCtrl!.applyControllerFunc('MailCtrl', 'add', 1, 2)).toBe(3);
    expect(manager.applyFunc('NoCtrl', 'add')).toBeUndefined();
    expect(manager.applyFunc('MailCtrl', 'subtract')).toBeUndefined();
  });
});

describe('what a controller sends and hears', () => {
  const controller = new BaseController();

  it('goes to the session and to the web back end', () => {
    const request = vi.fn();
    const send = vi.fn();
    App.provide({ Session: () => ({ request }) as never, Http: () => ({ sendHttpMsg: send, send }) as never });
    const collect = { id: 159, type: 1 } as unknown as RequestEntry<{ mailIds: bigint[] }, { result: number }>;
    const onReply = () => {};
    controller.sendRequest(collect, { mailIds: [1n] }, onReply, controller, 7);
    expect(request).toHaveBeenCalledWith(collect, { mailIds: [1n] }, controller, onReply, 7, false);
    controller.sendHttpMsg('/head', { a: 1 });
    new BaseProxy(controller).sendHttpMsg('mail.read', { id: 1 });
    expect(send.mock.calls).toEqual([
      ['/head', { data: '{"a":1}' }, null, null],
      ['mail.read', { data: '{"mod":"mail","do":"read","p":{"id":1}}', h: '' }],
    ]);
  });

  it('is heard only once where once was asked for', () => {
    controller.addS2CPushEventOnce(mails, ({ title }) => log.push(title), log);
    controller.addServerHttpUpdateMsgOnce('/head', reply => log.push(reply), log, 'mine');
    for (const title of ['first', 'second']) {
      bus.dispatch(pushEvent(157), { title });
      bus.dispatch(httpEvent('/head'), { s: 0 });
    }
    expect(log).toEqual(['first', { s: 0, param: 'mine' }]);
  });
});

describe("a model's listeners", () => {
  const say = (text: string) => () => log.push(text);

  it('hear the newest first; one removed before its turn no longer, one added from the next time on', () => {
    const model = new MailModel(new BaseController());
    const doomed = say('doomed');
    model.addEventListen('changed', doomed, log);
    model.addEventListen('changed', say('first'), log);
    const last = () => {
      log.push('last');
      model.removeListener('changed', last, log);
      model.removeListener('changed', doomed, log);
      model.addEventListen('changed', say('new'), log);
    };
    model.addEventListen('changed', last, log);
    model.dispatch('changed');
    expect(log.splice(0)).toEqual(['last', 'first']);
    model.dispatch('changed');
    expect(log.splice(0)).toEqual(['new', 'first']);
  });

  it('are called at once on request, but only when they are new, and tell their owner of the model', () => {
    const model = new MailModel(new BaseController());
    const window = { setEventModel: vi.fn() };
    const show = say('shown');
    model.addEventListen('changed', show, window, true);
    model.addEventListen('changed', show, window, true);
    expect(log).toEqual(['shown']);
    expect(window.setEventModel).toHaveBeenCalledWith(model);
    model.removeAll(window);
    model.dispatch('changed');
    expect(log).toEqual(['shown']);
  });
});
