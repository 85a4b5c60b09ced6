import { Emitter } from '../display/Emitter.ts';
import type { Texture } from '../display/Texture.ts';
import { httpBytes, NoAnswer } from '../net/HttpClient.ts';
import { decodeContent, type ResourceContent, typeOfUrl } from './contents.ts';
import { FilePacks } from './FilePacks.ts';
import { type Bytes, type Later, type ReadFile, tell, toText, whenThere } from './files.ts';
import { LoadQueue } from './LoadQueue.ts';
import { SpriteSheet } from './SpriteSheet.ts';
import type { ResourceData, ResourceList, SheetData } from './sheetFormat.ts';

/** The events of the loader; their data stands beside them. */
export const ResourceEvent = {
  /** GroupProgress; a group that is complete already reports at once. */
  GROUP_PROGRESS: 'groupProgress',
  GROUP_COMPLETE: 'groupComplete',
  /** Every resource was tried, and some failed. */
  GROUP_ERROR: 'groupError',
  /** ResourceData: its content came into the store, is about to leave it, or could not be loaded. */
  STORED: 'stored',
  REMOVED: 'removed',
  ITEM_ERROR: 'itemError',
  /** ResourceData: nobody has answered any more. Later it may be had. */
  UNANSWERED: 'unanswered',
} as const;

export interface GroupProgress {
  group: string;
  /** Resources that have ended, well or not. */
  loaded: number;
  total: number;
}

export interface VersionController {
  init(): void;
  getVirtualUrl(url: string): string;
}

/** The content is null when the source could not be loaded. */
// biome-ignore lint/suspicious/noExplicitAny: callers know what they asked for
export type LoadCallback = (content: any, source: string) => void;

interface Resource {
  readonly item: ResourceData;
  content: ResourceContent | null;
  /** Who waits while it loads. */
  waiting: Waiting[] | null;
}
type Waiting = (content: ResourceContent | null) => void;

/**
 * Loads files once and keeps what became of them, by the resource names of the lists, by sprite names
 * ("<sheet>_json.<sprite>") or by URL.
 */
export class ResourceLoader extends Emitter {
  readonly queue = new LoadQueue();
  /** The higher, the sooner. */
  priority: (item: ResourceData) => number = () => 0;
  readFile: ReadFile = httpBytes;

  private versions: VersionController | null = null;
  private readonly resources = new Map<string, Resource>();
  private readonly byUrl = new Map<string, Resource>();
  private readonly groups = new Map<string, readonly string[]>();
  private readonly loadingGroups = new Set<string>();
  private readonly loadedGroups = new Set<string>();
  private readonly packs = new FilePacks();

  /** Turns the paths of all resources into addresses from now on. */
  useVersions(versions: VersionController | null): void {
    versions?.init();
    this.versions = versions;
  }

  /** The address of a path. Complete addresses, of other servers or of data, have no versions. */
  getVirtualUrl(url: string): string {
    return /^([a-z][a-z\d+.-]*:|\/\/)/i.test(url) ? url : (this.versions?.getVirtualUrl(url) ?? url);
  }

  // ---- what there is to load

  /** Fetches a list and adds what it names. */
  async loadList(url: string): Promise<void> {
    this.addList(JSON.parse(toText(await this.readBytes(url))));
  }

  /** Fetches files that travel together: whatever is in the pack need not be fetched any more. */
  openPack(url: string): Promise<void> {
    return this.packs.open(url, this.fetchFile);
  }

  addList({ resources, groups, packs = {} }: ResourceList): void {
    for (const [pack, files] of Object.entries(packs)) this.packs.add(pack, files);
    for (const item of resources) this.createResource(item);
    for (const [name, members] of Object.entries(groups)) this.createGroup(name, members);
  }

  /** One that exists already stays as it is. */
  createResource(item: ResourceData): void {
    if (this.resources.has(item.name)) return;
    const resource = { item, content: null, waiting: null };
    this.resources.set(item.name, resource);
    if (!this.byUrl.has(item.url)) this.byUrl.set(item.url, resource);
  }

  createGroup(name: string, members: readonly string[]): void {
    this.groups.set(name, members);
    this.loadedGroups.delete(name);
  }

  getItem(name: string): ResourceData | null {
    return this.resources.get(name)?.item ?? null;
  }

  /** The names of a group's resources. */
  getGroup(name: string): readonly string[] | null {
    return this.groups.get(name) ?? null;
  }

  // ---- contents

  /** What is loaded under this name, sprite name or URL; null when nothing is. */
  get<T = ResourceContent>(source: string): T | null {
    const found = this.find(source);
    if (!found) return null;
    const { resource, sprite } = found;
    const rest = restOf(resource.content, sprite);
    return rest ? this.get(rest) : (pick(resource.content, sprite) as T | null);
  }

  /**
   * Calls back with the content and the source: at once when it is loaded. A source that nobody knows is loaded as a
   * URL, by the given type or that of its ending.
   */
  load(source: string, callback: LoadCallback, receiver?: unknown, type = typeOfUrl(source)): void {
    if (!this.find(source)) this.createResource({ name: source, url: source, type });
    const { resource, sprite } = this.find(source)!;
    this.fetch(resource, content => {
      const rest = restOf(content, sprite);
      if (rest) this.load(rest, texture => callback.call(receiver, texture, source));
      else callback.call(receiver, pick(content, sprite), source);
    });
  }

  /** Loads what the group lacks, and reports with the group events: at once when it lacks nothing. */
  loadGroup(group: string): void {
    if (this.loadingGroups.has(group)) return;
    const members = this.groups.get(group);
    const progress = { group, loaded: 0, total: members?.length ?? 0 };
    let failed = members ? 0 : 1;
    const finish = () => {
      this.loadingGroups.delete(group);
      if (!failed) this.loadedGroups.add(group);
      this.tellOf(failed ? ResourceEvent.GROUP_ERROR : ResourceEvent.GROUP_COMPLETE, progress);
    };
    const settle: Waiting = content => {
      if (content === null) failed++;
      progress.loaded++;
      this.tellOf(ResourceEvent.GROUP_PROGRESS, { ...progress });
      if (progress.loaded === progress.total) finish();
    };
    if (!progress.total) return finish();
    this.loadingGroups.add(group);
    for (const name of members!) {
      const resource = this.resources.get(name);
      if (resource) this.fetch(resource, settle);
      else settle(null);
    }
  }

  /** Gives up a loaded resource, by its name or URL. Asked for again, it is loaded again; one that is loading now stays. */
  release(name: string): void {
    const resource = this.resources.get(name) ?? this.byUrl.get(name);
    if (!resource || resource.content === null) return;
    const { content } = resource;
    this.tellOf(ResourceEvent.REMOVED, resource.item);
    resource.content = null;
    if (content instanceof SpriteSheet) this.release(content.picture);
    else if (resource.item.type === 'image') (content as Texture).source.release();
  }

  /** Gives up what no other loaded group needs. */
  releaseGroup(group: string): void {
    this.loadedGroups.delete(group);
    const needed = new Set([...this.loadedGroups].flatMap(other => this.groups.get(other)!));
    for (const name of this.groups.get(group) ?? []) if (!needed.has(name)) this.release(name);
  }

  /** A file's bytes, which are not kept. */
  async readBytes(url: string): Promise<Bytes> {
    return this.read(url);
  }

  private read(url: string): Later<Bytes> {
    return this.packs.has(url) ? this.packs.read(url, this.fetchFile) : this.fetchFile(url);
  }

  private readonly fetchFile = (url: string): Later<Bytes> => this.readFile(this.getVirtualUrl(url));

  private find(source: string): { resource: Resource; sprite: string | null } | null {
    const resource = this.resources.get(source) ?? this.byUrl.get(source);
    if (resource) return { resource, sprite: null };
    const point = source.indexOf('.');
    const sheet = this.resources.get(source.slice(0, point));
    return sheet?.item.type === 'sheet' ? { resource: sheet, sprite: source.slice(point + 1) } : null;
  }

  private fetch(resource: Resource, callback: Waiting): void {
    if (resource.content !== null) return tell(() => callback(resource.content));
    if (resource.waiting) return void resource.waiting.push(callback);
    resource.waiting = [callback];
    const { item } = resource;
    let content: unknown = null;
    let isUnanswered = false;
    this.queue.add({
      priority: this.priority(item),
      run: done => {
        isUnanswered = false;
        const fail = () => done(false);
        const decode = (bytes: Bytes) => whenThere(() => decodeContent(item, bytes), finish, fail);
        const finish = (value: unknown) => {
          content = value;
          done(value !== null);
        };
        whenThere(
          () => this.read(item.url),
          decode,
          reason => {
            isUnanswered = reason instanceof NoAnswer;
            done(false, isUnanswered);
          },
        );
      },
      end: () => {
        if (content && item.type === 'sheet') this.loadSheet(resource, content as SheetData);
        else this.store(resource, content as ResourceContent | null);
        if (!content && isUnanswered) this.tellOf(ResourceEvent.UNANSWERED, item);
      },
    });
  }

  /** A sheet's picture lies beside it, and is a resource of its own. */
  private loadSheet(sheet: Resource, data: SheetData): void {
    const { url } = sheet.item;
    const picture = url.slice(0, url.lastIndexOf('/') + 1) + data.file;
    this.createResource({ name: picture, url: picture, type: 'image', density: data.density });
    this.load(picture, (texture: Texture | null) =>
      this.store(sheet, texture && new SpriteSheet(data, picture, texture.source)),
    );
  }

  private store(resource: Resource, content: ResourceContent | null): void {
    const waiting = resource.waiting ?? [];
    resource.waiting = null;
    resource.content = content;
    this.tellOf(content === null ? ResourceEvent.ITEM_ERROR : ResourceEvent.STORED, resource.item);
    for (const callback of waiting) tell(() => callback(content));
  }

  private tellOf(event: string, data: ResourceData | GroupProgress): void {
    tell(() => this.emit(event, data));
  }
}

/** The name of a sprite that the sheet leaves to another one. */
function restOf(content: ResourceContent | null, sprite: string | null): string | null {
  if (sprite === null || !(content instanceof SpriteSheet) || content.getTexture(sprite)) return null;
  return content.rest ? `${content.rest}.${sprite}` : null;
}

function pick(content: ResourceContent | null, sprite: string | null): ResourceContent | null {
  return sprite === null ? content : ((content as SpriteSheet | null)?.getTexture(sprite) ?? null);
}

export const resources = new ResourceLoader();
