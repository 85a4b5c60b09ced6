import type { Fields } from '#proto/message';
import type { PushEntry, RequestEntry } from '#proto/ProtoMapEntry';
import { App } from '../App.ts';
import type { Callback, CallFunc } from '../CallFunc.ts';
import { Log } from '../Log.ts';
import type { BaseModel } from './BaseModel.ts';
import { httpEvent, listenOnce, listenToReplyOnce, pushEvent } from './busEvents.ts';
import { MessageCenter } from './MessageCenter.ts';

/**
 * Base of the feature controllers. A controller subscribes to its feature's pushes in its constructor, sends the
 * feature's requests and hands results to its model. Constructors must not look at other features' models: at the
 * first start there are none yet, after a re-login only the old ones.
 */
export class BaseController<M extends BaseModel = BaseModel> {
  private model!: M;
  private readonly functions = new Map<string, { method: Callback; receiver: unknown }>();

  /** The server has let the player into the game. */
  onEnterGame(): void {}
  /** The player's first attributes are there. */
  afterRoleAttrInit(): void {}

  setModel(model: BaseModel): void {
    this.model = model as M;
  }

  getModel(): M {
    return this.model;
  }

  addS2CPushEvent<P extends object>(entry: PushEntry<P>, handler: (push: P) => void, receiver: unknown): void {
    MessageCenter.getInstance().addListener(pushOf(entry), handler, receiver);
  }

  /** Only the next push of that kind. */
  addS2CPushEventOnce<P extends object>(entry: PushEntry<P>, handler: (push: P) => void, receiver: unknown): void {
    listenOnce(pushOf(entry), handler, receiver);
  }

  removeServerMsg(event: string, handler: Callback, receiver: unknown): void {
    MessageCenter.getInstance().removeListener(event, handler, receiver);
  }

  addServerHttpUpdateMsg(path: string, handler: Callback, receiver: unknown): void {
    MessageCenter.getInstance().addListener(httpEvent(path), handler, receiver);
  }

  removeServerHttpUpdateMsg(path: string, handler: Callback, receiver: unknown): void {
    MessageCenter.getInstance().removeListener(httpEvent(path), handler, receiver);
  }

  /** Only the next reply of that path, which gets `param` as a member. */
  addServerHttpUpdateMsgOnce = listenToReplyOnce<HttpReply>;

  /** The handler gets the reply, and `reqParam` where one was given. A request without a connection is dropped. */
  sendRequest<Q extends object, R extends object, P = undefined>(
    entry: RequestEntry<Q, R>,
    body: Fields<Q> | null = null,
    handler: ((reply: R, reqParam: P) => void) | null = null,
    receiver: object | null = null,
    reqParam: P | null = null,
    hasView = false,
  ): void {
    App.Session.request(entry, body, receiver, handler, reqParam, hasView);
  }

  /** Asks the web back end with one field `data`: the parameters as JSON. */
  sendHttpMsg(path: string, params: object | null = null, callback: CallFunc | null = null, param: unknown = null) {
    App.Http.sendHttpMsg(path, { data: JSON.stringify(params ?? {}) }, callback, param);
  }

  registerFunc(name: string, method: Callback, receiver: unknown): void {
    this.functions.set(name, { method, receiver });
  }

  applyFunc(name: string, ...args: unknown[]): unknown {
    const found = this.functions.get(name);
    if (found) return Reflect.apply(found.method, found.receiver, args);
    Log.trace(`消息${name}不存在侦听`);
  }

  applyControllerFunc(controller: string, name: string, ...args: unknown[]): unknown {
    return App.CtrlMgr.applyFunc(controller, name, ...args);
  }
}

export type HttpReply = Record<string, unknown>;

function pushOf(entry: PushEntry): string {
  // Callers without types reach this too: a push that never comes would be hard to find.
  if (entry.type !== 2) throw new Error('只能监听ProtoMap中type为2的类型');
  return pushEvent(entry.id);
}
