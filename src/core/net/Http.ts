import { clock } from '#engine';
import { httpLoad } from '#engine/net/HttpClient';
import type { CallFunc } from '../CallFunc.ts';
import { HTTP_FAILED, httpEvent } from '../ctrl/busEvents.ts';
import { MessageCenter } from '../ctrl/MessageCenter.ts';
import { SingtonClass } from '../SingtonClass.ts';

export type HttpReply = Record<string, unknown>;

interface HttpRequest {
  path: string;
  query: string;
  post: boolean;
  /** Told of the reply to this very request. */
  callback: CallFunc | null;
  /** What the callback finds as `param` in its reply. */
  extra: unknown;
}

/**
 * Asks the web back end, one request at a time. A good reply goes out on the bus as the path followed by "_HttpUpdate".
 * Of a failed one only those hear who listen to `HTTP_FAILED`, which comes with its path.
 */
export class Http extends SingtonClass {
  /** Free for whoever asks the web back end to keep something with it. */
  Data: unknown = null;
  private _serverUrl = '';
  /** The oldest first. It stays until it has ended. */
  private readonly _cache: HttpRequest[] = [];
  private _isRequesting = false;

  /** The query text of a parameter set: "name=value", joined by "&", with the values percent-encoded. */
  static Obj2Str(params: object | null | undefined): string {
    // Half an emoji, as a cut name may end in, can't be encoded.
    const text = (value: unknown) => encodeURIComponent(String(value).replace(/\p{Surrogate}/gu, '\ufffd'));
    return Object.entries(params ?? {})
      .map(([name, value]) => `${name}=${text(value)}`)
      .join('&');
  }

  initServer(url: string): void {
    this._serverUrl = url;
  }

  /** Queues a request. The caller's own parameter set gets the time as `t`. */
  send(path: string, params: object | null = null, post: boolean | number = false): void {
    this.queue(path, params, post, null, null);
  }

  /** Whether such a request, with this `extra`, has neither been answered nor failed yet. */
  isWaitingFor(path: string, extra: unknown): boolean {
    return this._cache.some(request => request.path === path && request.extra === extra);
  }

  protected queue(
    path: string,
    params: object | null,
    post: boolean | number,
    callback: CallFunc | null,
    extra: unknown,
  ): void {
    const query = Http.Obj2Str(Object.assign(params ?? {}, { t: Math.floor(clock.now) }));
    this._cache.push({ path, query, post: Boolean(post), callback, extra });
    this.next();
  }

  private next(): void {
    if (this._isRequesting) return;
    const [request] = this._cache;
    if (!request) return;
    this._isRequesting = true;
    const { path, query, post } = request;
    const url = this._serverUrl + path;
    // Never the parameters or the reply: passwords and signatures travel in them.
    console.log(`http ${post ? 'post' : 'get'}:${url}`);
    httpLoad(post ? url : `${url}?${query}`, post ? query : null, {
      onText: text => this.ended(() => this.onReply(request, text)),
      onError: () => this.ended(() => fail(path)),
    });
  }

  /** Whatever a listener does, the next request has its turn. */
  private ended(tell?: () => void): void {
    try {
      tell?.();
    } finally {
      this._cache.shift();
      this._isRequesting = false;
      this.next();
    }
  }

  private onReply({ path, callback, extra }: HttpRequest, text: string): void {
    const reply = parse(text);
    if (!reply) return fail(path);
    console.log(`http loaderCompleted:${path}`);
    if (Number(reply.s ?? 0) !== 0) {
      console.error(`Http错误:${reply.s}`);
      return fail(path);
    }
    try {
      MessageCenter.getInstance().dispatch(httpEvent(path), reply);
    } finally {
      callback?.exepn([Object.assign(reply, { param: extra })]);
    }
  }
}

function fail(path: string): void {
  MessageCenter.getInstance().dispatch(HTTP_FAILED, path);
}

function parse(text: string): HttpReply | null {
  try {
    const reply: unknown = JSON.parse(text);
    return typeof reply === 'object' ? (reply as HttpReply | null) : null;
  } catch {
    return null;
  }
}
