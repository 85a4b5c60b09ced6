import type { MessageType } from './message.ts';

/** A request of the client. The reply comes back under the same id; `Reply` is `never` where there is none. */
export interface RequestEntry<Request extends object = object, Reply extends object = object> {
  readonly id: number;
  readonly type: 1;
  readonly request: MessageType<Request>;
  readonly response?: MessageType<Reply>;
}

/** What the server sends unasked. */
export interface PushEntry<Push extends object = object> {
  readonly id: number;
  readonly type: 2;
  readonly response: MessageType<Push>;
}

export type ProtoMapEntry = RequestEntry | PushEntry;

export function request<Q extends object>(id: number, request: MessageType<Q>): RequestEntry<Q, never>;
export function request<Q extends object, R extends object>(
  id: number,
  request: MessageType<Q>,
  response: MessageType<R>,
): RequestEntry<Q, R>;
export function request(id: number, request: MessageType, response?: MessageType): RequestEntry {
  return response ? { id, type: 1, request, response } : { id, type: 1, request };
}

export function push<P extends object>(id: number, response: MessageType<P>): PushEntry<P> {
  return { id, type: 2, response };
}
