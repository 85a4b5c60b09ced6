import { clock } from '#engine';
import { ProtoMap } from '#proto/ProtoMap';
import type { RequestEntry } from '#proto/ProtoMapEntry';
import { App } from '../App.ts';
import type { Callback } from '../CallFunc.ts';

/** A request that waits for its reply. */
export interface PendingRequest {
  /** The message id, under which the reply comes back too. */
  pid: number;
  methodObj: object;
  method: Callback;
  /** Handed to the handler beside the reply; null means none. */
  reqParam: unknown;
  /** When the request was sent, by the engine's clock. */
  time: number;
  /** Whether it asked for the busy sign. */
  hasView: boolean;
}

/** Their answers count however late they come: each beat, and the way into the game, which nobody would go again. */
const LASTING: readonly RequestEntry[] = [
  ProtoMap.actorBeatTime,
  ProtoMap.loginCheckPwd,
  ProtoMap.loginActorList,
  ProtoMap.loginEnterGame,
  ProtoMap.loginCreateActor,
];

/** The waiting requests in the order in which they were sent. */
export class PendingRequests {
  private list: PendingRequest[] = [];

  push(request: PendingRequest): void {
    this.list.push(request);
  }

  /** A reply belongs to the newest request of its id. */
  pop(id: number): PendingRequest | undefined {
    const at = this.list.findLastIndex(request => request.pid === id);
    const request = this.list[at];
    if (!request) return undefined;
    this.list.splice(at, 1);
    ended(request);
    return request;
  }

  /** Forgets the requests that have waited for so long. Their handlers are never called. */
  dropOlderThan(ms: number): void {
    const isStale = ({ pid, time }: PendingRequest) => clock.now - time >= ms && !LASTING.some(({ id }) => id === pid);
    const stale = this.list.filter(isStale);
    this.list = this.list.filter(request => !stale.includes(request));
    stale.forEach(ended);
  }

  clear(): void {
    this.list = [];
  }

  has(id: number): boolean {
    return this.list.some(request => request.pid === id);
  }

  get count(): number {
    return this.list.length;
  }
}

export function began(request: PendingRequest): void {
  if (request.hasView) App.EasyLoading?.showLoading();
}

export function ended(request: PendingRequest): void {
  if (request.hasView) App.EasyLoading?.hideLoading();
}
