import type { EngineEvent } from '#engine';
import { tell } from '#engine/assets/files';
import { type GroupProgress, ResourceEvent, resources } from '#engine/assets/ResourceLoader';
import type { ResourceData } from '#engine/assets/sheetFormat';
import { Log } from '../Log.ts';
import { SingtonClass } from '../SingtonClass.ts';

declare module '#core/App' {
  interface Services {
    ResourceUtils: ResourceUtils;
  }
}

/** With the group's name, for who asked for it by that name. */
type OnEnd = ((group: string) => void) | null;
type OnProgress = ((loaded: number, total: number) => void) | null;

/** Someone who waits for a group. */
interface Request {
  onComplete: OnEnd;
  onProgress: OnProgress;
  onError: OnEnd;
  receiver: unknown;
}

/** Loads groups of resources for windows and loading screens. */
export class ResourceUtils extends SingtonClass {
  private readonly requests = new Map<string, Request[]>();

  constructor() {
    super();
    resources.queue.width = 4;
    resources.queue.retries = 3;
    resources.on(ResourceEvent.GROUP_PROGRESS, this.onProgress, this);
    resources.on(ResourceEvent.GROUP_COMPLETE, this.onComplete, this);
    resources.on(ResourceEvent.GROUP_ERROR, this.onError, this);
  }

  /** Loads several groups as one of the given name. */
  loadGroups(
    name: string,
    groupNames: readonly string[],
    onComplete: (() => void) | null = null,
    onProgress: OnProgress = null,
    onError: OnEnd = null,
    receiver: unknown = null,
  ): void {
    this.createGroup(name, groupNames);
    this.loadGroup(name, onComplete, onProgress, onError, receiver);
  }

  loadGroup(
    groupName: string,
    onComplete: OnEnd = null,
    onProgress: OnProgress = null,
    onError: OnEnd = null,
    receiver: unknown = null,
  ): void {
    const waiting = this.requests.get(groupName) ?? [];
    this.requests.set(groupName, [...waiting, { onComplete, onProgress, onError, receiver }]);
    resources.loadGroup(groupName);
  }

  /** Loads resources and groups together; gives the name of the group that they make. */
  loadResource(
    resourceNames: readonly string[],
    groupNames: readonly string[] = [],
    onComplete: (() => void) | null = null,
    onProgress: OnProgress = null,
    onError: OnEnd = null,
    receiver: unknown = null,
  ): string {
    const names = [...resourceNames, ...groupNames];
    // The same wish makes the same group, so that they don't pile up.
    const name = `loadResource:${names}`;
    this.loadGroups(name, names, onComplete, onProgress, onError, receiver);
    return name;
  }

  /** A group of resources and of what other groups hold. */
  createGroup(groupName: string, names: readonly string[]): void {
    const members = names.flatMap(name => resources.getGroup(name) ?? name);
    resources.createGroup(groupName, [...new Set(members)]);
  }

  createResource(name: string, type: ResourceData['type'], url: string): void {
    resources.createResource({ name, type, url });
  }

  private onProgress({ data }: EngineEvent): void {
    const { group, loaded, total } = data as GroupProgress;
    for (const { onProgress, receiver } of this.requests.get(group) ?? []) onProgress?.call(receiver, loaded, total);
  }

  private onComplete({ data }: EngineEvent): void {
    const { group } = data as GroupProgress;
    for (const { onComplete, receiver } of this.take(group)) tell(() => onComplete?.call(receiver, group));
  }

  private onError({ data }: EngineEvent): void {
    const { group } = data as GroupProgress;
    Log.trace(`${group}资源组有资源加载失败`);
    for (const { onError, receiver } of this.take(group)) tell(() => onError?.call(receiver, group));
  }

  private take(group: string): Request[] {
    const waiting = this.requests.get(group) ?? [];
    this.requests.delete(group);
    return waiting;
  }
}
