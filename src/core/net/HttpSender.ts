import type { Callback, CallFunc } from '../CallFunc.ts';
import { httpEvent, listenToReplyOnce } from '../ctrl/busEvents.ts';
import { MessageCenter } from '../ctrl/MessageCenter.ts';
import { Http, type HttpReply } from './Http.ts';

declare module '#core/App' {
  interface Services {
    Http: HttpSender;
  }
}

/** The usual way to ask the web back end: with a callback. */
export class HttpSender extends Http {
  /**
   * The callback gets the reply to this request, with `extra` as its member `param`. A request that fails takes its
   * callback with it.
   */
  sendHttpMsg(
    path: string,
    params: object | null = null,
    callback: CallFunc | null = null,
    extra: unknown = null,
    post: boolean | number = false,
  ): void {
    this.queue(path, params, post, callback, extra);
  }

  addServerHttpUpdateMsg(path: string, handler: (reply: HttpReply) => void, receiver: unknown): void {
    MessageCenter.getInstance().addListener(httpEvent(path), handler, receiver);
  }

  /** Hears only the next good reply of that path, whoever asked. */
  addServerHttpUpdateMsgOnce = listenToReplyOnce<HttpReply>;

  removeServerHttpUpdateMsg(path: string, handler: Callback, receiver: unknown): void {
    MessageCenter.getInstance().removeListener(httpEvent(path), handler, receiver);
  }

  getURLVariables(_path: string, params: object | null = null): { data: string } {
    return { data: JSON.stringify(params ?? {}) };
  }
}
