import { App } from '#core/App';
import type { CallFunc } from '#core/CallFunc';
import { ResourceUtils } from '#core/res/ResourceUtils';
import { SingtonClass } from '#core/SingtonClass';
import { clock } from '#engine';
import { type Bytes, tell } from '#engine/assets/files';
import { resources } from '#engine/assets/ResourceLoader';
import type { ResourceData } from '#engine/assets/sheetFormat';
import { AvatarPartLoading } from '../AvatarPartLoading.ts';
import { DragonBonesFactory } from '../DragonBonesFactory.ts';
import { DragonRes } from './DragonRes.ts';
import { DragonSrcDecoder } from './DragonSrcDecoder.ts';

declare module '#core/App' {
  interface Services {
    ResourceMgr: ResourceMgr;
  }
}

type OnLoaded = (name: string) => void;

interface Waiting {
  callback: OnLoaded;
  receiver: unknown;
  onError: (() => void) | null;
}

/** Kinds of skeletons that come in archives, the avatar's; the others are three loose files. */
const BODY = 1;
const PART = 2;
const ENDINGS = [
  ['_ske', 'json'],
  ['_tex', 'json'],
  ['_tex', 'png'],
] as const;

/** A download that has hung for so long is not waited for: the next request starts another. */
const PATIENCE = 20_000;

/**
 * Obtains the files of skeletons by name, counts who uses each one, and frees it when the last one lets go. Files of
 * the avatar's skeletons stay unpacked in `DragonRes`.
 */
export class ResourceMgr extends SingtonClass {
  readonly _splitStr = '|_|';
  /** Users of skeletons by group name. */
  private _referenceList = new Map<string, number>();
  /** Who waits for a group. */
  private readonly _loadingResList = new Map<string, Waiting[]>();
  /** Archives on their way, and since when. */
  private readonly bLoadingJiaMiFiles = new Map<string, number>();
  private readonly bLoadCompletedJiaMiFiles = new Set<string>();
  private preload: { left: number } | null = null;

  /** Counts the starts of the game: a reference from before the last one is void. */
  era = 0;

  /** Forgets all users but those who still wait. */
  init(): void {
    this.era++;
    this._referenceList = new Map([...this._loadingResList].map(([group, waiting]) => [group, waiting.length]));
  }

  // ---- skeletons

  /**
   * Takes a reference, makes the skeleton's files available and calls back, at once when they are there. When they
   * can't be had, the reference is given back, `onError` is called, and the next request tries again. An archive is
   * unpacked at the pace that frames allow, or `atOnce`.
   */
  loadDragonBone(
    directory: string,
    skeletonName: string,
    dbType: number,
    callback: OnLoaded,
    receiver: unknown,
    onError: (() => void) | null = null,
    atOnce = false,
  ): void {
    this.retain(skeletonName);
    const isPacked = dbType === BODY || dbType === PART;
    if (isPacked ? this.isUnpacked(skeletonName) : isLoaded(filesOf(directory, skeletonName))) {
      callback.call(receiver, skeletonName);
      return;
    }
    const group = this.groupOf(skeletonName);
    const isLoading = this._loadingResList.has(group);
    this.wait(group, { callback, receiver, onError });
    if (isPacked) this.loadArchive(directory, archiveOf(skeletonName), atOnce);
    else if (!isLoading) this.loadGroup(group, filesOf(directory, skeletonName));
  }

  retain(skeletonName: string): void {
    const group = this.groupOf(skeletonName);
    this._referenceList.set(group, (this._referenceList.get(group) ?? 0) + 1);
  }

  /** Frees the skeleton with its last reference. */
  release(skeletonName: string, era = this.era): void {
    if (era !== this.era) return;
    const group = this.groupOf(skeletonName);
    const count = this._referenceList.get(group) ?? 0;
    if (count > 1) this._referenceList.set(group, count - 1);
    else if (count === 1) {
      this._referenceList.delete(group);
      if (!this._loadingResList.has(group)) this.releaseNow(skeletonName);
    }
  }

  /** Frees the skeleton, whoever uses it. */
  releaseNow(skeletonName: string): void {
    const group = this.groupOf(skeletonName);
    resources.releaseGroup(group);
    this.destroyGroup(group);
    DragonBonesFactory.getInstance().removeArmatureFile(skeletonName);
  }

  /** Withdraws someone who waits for a skeleton, with the reference. */
  removeFromLoading(callback: OnLoaded, receiver: unknown, skeletonName: string): void {
    const group = this.groupOf(skeletonName);
    const waiting = this._loadingResList.get(group);
    const at = waiting?.findIndex(w => w.callback === callback && w.receiver === receiver) ?? -1;
    if (at < 0) return;
    waiting!.splice(at, 1);
    this.release(skeletonName);
    if (!waiting!.length) this._loadingResList.delete(group);
  }

  // ---- groups and pictures

  /** Loads resources as a named group and calls back with the name, at once when all are there. */
  loadResGroup(groupName: string, items: readonly ResourceData[], callback: OnLoaded, receiver: unknown): void {
    if (isLoaded(items)) {
      callback.call(receiver, groupName);
      return;
    }
    const isLoading = this._loadingResList.has(groupName);
    this.wait(groupName, { callback, receiver, onError: null });
    if (!isLoading) this.loadGroup(groupName, items);
  }

  /** Forgets who waits for a group. What is loaded stays. */
  destroyGroup(groupName: string): void {
    this._loadingResList.delete(groupName);
  }

  /** Loads pictures and runs the completion when all were tried. A new list takes the place of one under way. */
  preLoaderRes(urls: readonly string[], completion: CallFunc): void {
    const preload = { left: urls.length };
    this.preload = preload;
    const finish = () => {
      if (preload.left === 0 && this.preload === preload) completion.exe();
    };
    if (!urls.length) return finish();
    for (const url of urls) {
      resources.load(url, () => {
        preload.left--;
        finish();
      });
    }
  }

  // ---- archives

  private isUnpacked(skeletonName: string): boolean {
    return (
      this.bLoadCompletedJiaMiFiles.has(archiveOf(skeletonName)) ||
      DragonRes.getRes(`${skeletonName}_ske_json`) !== null
    );
  }

  /** Takes an archive that the start-up has loaded, or fetches it. */
  private loadArchive(directory: string, archive: string, atOnce: boolean): void {
    const since = this.bLoadingJiaMiFiles.get(archive);
    if (since !== undefined && clock.now - since < PATIENCE) return;
    this.bLoadingJiaMiFiles.set(archive, clock.now);
    const url = `${directory}${archive}.bin`;
    const resource = `${archive}_bin`;
    const fail = () => {
      // A broken one must not be taken again.
      resources.release(resource);
      this.archiveFailed(archive);
    };
    const unpack = (bytes: Bytes) =>
      DragonSrcDecoder.getInstance().decode(bytes, url, () => this.archiveUnpacked(archive), this, fail, atOnce);
    const preloaded = resources.get<Bytes>(resource);
    if (preloaded) return unpack(preloaded);
    resources.readBytes(url).then(
      bytes => {
        this.archiveArrived(archive);
        unpack(bytes);
      },
      error => {
        console.error(`${url}: ${error}`);
        this.archiveArrived(archive);
        fail();
      },
    );
  }

  /** For the progress that the player sees, an archive that failed has come to its end too. */
  private archiveArrived(archive: string): void {
    const parts = AvatarPartLoading.getInstance();
    parts.setPartCompleted(archive, true);
    if (parts.checkAllPartCompleted()) App.EasyDragonLoading?.hideLoading();
  }

  private archiveUnpacked(archive: string): void {
    this.bLoadingJiaMiFiles.delete(archive);
    this.bLoadCompletedJiaMiFiles.add(archive);
    for (const group of this.waitingFor(archive)) this.groupLoaded(group);
  }

  private archiveFailed(archive: string): void {
    this.bLoadingJiaMiFiles.delete(archive);
    for (const group of this.waitingFor(archive)) this.groupFailed(group);
  }

  /** The skeletons of an archive that somebody waits for. */
  private waitingFor(archive: string): string[] {
    const start = this.groupOf('');
    return [...this._loadingResList.keys()].filter(
      group => group.startsWith(start) && archiveOf(group.slice(start.length)) === archive,
    );
  }

  // ---- groups

  private groupOf(skeletonName: string): string {
    return `dragonboneGroup${this._splitStr}${skeletonName}`;
  }

  private wait(group: string, waiting: Waiting): void {
    this._loadingResList.set(group, [...(this._loadingResList.get(group) ?? []), waiting]);
  }

  private loadGroup(group: string, items: readonly ResourceData[]): void {
    const utils = ResourceUtils.getInstance();
    for (const { name, type, url } of items) utils.createResource(name, type, url);
    utils.createGroup(
      group,
      items.map(item => item.name),
    );
    utils.loadGroup(group, this.groupLoaded, null, this.groupFailed, this);
  }

  private groupLoaded(group: string): void {
    const waiting = this.takeWaiting(group);
    const name = group.split(this._splitStr).at(-1)!;
    // Everybody has left meanwhile.
    if (name !== group && !waiting.length && !this._referenceList.has(group)) this.releaseNow(name);
    for (const { callback, receiver } of waiting) tell(() => callback.call(receiver, name));
  }

  private groupFailed(group: string): void {
    for (const { receiver, onError } of this.takeWaiting(group)) {
      if (group.includes(this._splitStr)) this.release(group.split(this._splitStr)[1]!);
      tell(() => onError?.call(receiver));
    }
  }

  private takeWaiting(group: string): Waiting[] {
    const waiting = this._loadingResList.get(group) ?? [];
    this._loadingResList.delete(group);
    return waiting;
  }
}

function archiveOf(skeletonName: string): string {
  return DragonSrcDecoder.getInstance().getDragonFileName(skeletonName);
}

function filesOf(directory: string, skeletonName: string): ResourceData[] {
  return ENDINGS.map(([part, ending]) => ({
    name: `${skeletonName}${part}_${ending}`,
    type: ending === 'png' ? 'image' : 'json',
    url: `${directory}${skeletonName}${part}.${ending}`,
  }));
}

function isLoaded(items: readonly ResourceData[]): boolean {
  return items.every(({ name }) => resources.get(name) !== null);
}
