import { App } from '../App.ts';
import type { Callback } from '../CallFunc.ts';
import type { BaseController } from './BaseController.ts';
import { httpEvent, listenOnce } from './busEvents.ts';
import { MessageCenter } from './MessageCenter.ts';

/** Sends and receives on behalf of a controller, for a feature that keeps its requests apart. */
export class BaseProxy {
  constructor(private readonly controller: BaseController) {}

  applyFunc(name: string, ...args: unknown[]): unknown {
    return this.controller.applyFunc(name, ...args);
  }

  applyControllerFunc(controller: string, name: string, ...args: unknown[]): unknown {
    return this.controller.applyControllerFunc(controller, name, ...args);
  }

  receiveServerMsg(event: string, handler: Callback, receiver: unknown): void {
    MessageCenter.getInstance().addListener(event, handler, receiver);
  }

  receiveServerMsgOnce(event: string, handler: (data: unknown) => void, receiver: unknown): void {
    listenOnce(event, handler, receiver);
  }

  removeServerMsg(event: string, handler: Callback, receiver: unknown): void {
    MessageCenter.getInstance().removeListener(event, handler, receiver);
  }

  receiveServerHttpUpdateMsg(path: string, handler: Callback, receiver: unknown): void {
    this.receiveServerMsg(httpEvent(path), handler, receiver);
  }

  receiveServerHttpUpdateMsgOnce(path: string, handler: (data: unknown) => void, receiver: unknown): void {
    this.receiveServerMsgOnce(httpEvent(path), handler, receiver);
  }

  removeServerHttpUpdateMsg(path: string, handler: Callback, receiver: unknown): void {
    this.removeServerMsg(httpEvent(path), handler, receiver);
  }

  sendSocketMsg(message: Parameters<typeof App.Socket.send>[0]): void {
    App.Socket.send(message);
  }

  /** Asks the web back end for "module.action". */
  sendHttpMsg(key: string, params: object | null = null): void {
    const [mod, action] = key.split('.');
    const data = JSON.stringify({ mod, do: action, ...(params && { p: params }) });
    App.Http.send(key, { data, h: App.ProxyUserFlag });
  }
}
