import { MessageCenter } from './MessageCenter.ts';

/** The event under which the bus brings a push of the game server, by its message id. */
export function pushEvent(id: number): string {
  return `ServerPush${id}`;
}

/** The event under which the bus brings the web back end's replies to a path. */
export function httpEvent(path: string): string {
  return `${path}_HttpUpdate`;
}

/** Hears only the next good reply of that path, which gets `param` as a member. */
export function listenToReplyOnce<R extends object>(
  path: string,
  handler: (reply: R) => void,
  receiver: unknown,
  param: unknown = null,
): void {
  listenOnce<R>(httpEvent(path), reply => handler.call(receiver, Object.assign(reply, { param })), receiver);
}

/** The web back end has not answered, or not as it should. Comes with the path that was asked. */
export const HTTP_FAILED = 'HttpFailed';

/** Hears only the next event of that name. */
export function listenOnce<T>(event: string, handler: (data: T) => void, receiver: unknown): void {
  const bus = MessageCenter.getInstance();
  const once = (data: T) => {
    bus.removeListener(event, once, receiver);
    handler.call(receiver, data);
  };
  bus.addListener(event, once, receiver);
}
