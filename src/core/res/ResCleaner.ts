import type { EngineEvent, Texture } from '#engine';
import { ResourceEvent, resources } from '#engine/assets/ResourceLoader';
import type { SpriteSheet } from '#engine/assets/SpriteSheet';
import type { ResourceData } from '#engine/assets/sheetFormat';
import { picturesInUse } from '#engine/assets/usage';
import { TimerMgr } from '../time/TimerMgr.ts';
import { RES_DIR_DB, RES_DIR_FONT, RES_DIR_SHEET } from './directories.ts';

const MIB = 1024 * 1024;
const WARN_SIZE = 1000 * MIB;
/** Milliseconds between two collections that the host asks for. */
const PAUSE = 3000;

declare global {
  /** The host may call it, for example when the phone runs out of memory. */
  var __gc: (() => void) | undefined;
}

/** Counts the memory that loaded pictures take, and gives up those that nothing on the stage shows. */
export class ResCleaner {
  /** Pictures whose address holds one of these are never given up. */
  readonly filterPaths: string[] = [];

  /** Loaded pictures and sheets by their address. */
  private readonly textures = new Map<string, { item: ResourceData; bytes: number }>();
  private readonly sheets = new Map<string, ResourceData>();
  private bytes = 0;
  private warnSize = WARN_SIZE;
  private marks: ResourceData[] = [];
  private _preSize = 0;

  constructor() {
    resources.on(ResourceEvent.STORED, this.onStored, this);
    resources.on(ResourceEvent.REMOVED, this.onRemoved, this);
  }

  /** Bytes of all loaded pictures. */
  getGPUMemory(): number {
    return this.bytes;
  }

  /**
   * Looks after the memory from now on. Once it is large, what is unused at one check and still at the next is given up;
   * skeletons are spared.
   */
  keepClean(intervalMs = 5000, warnBytes = 0): void {
    this.warnSize = warnBytes || WARN_SIZE;
    const timers = TimerMgr.getInstance();
    timers.remove(this.check, this);
    timers.doTimer(intervalMs, 0, this.check, this);
  }

  /** Gives up everything unused at once, skeletons' pictures too, when more than this is held. Gives the bytes left. */
  gc(limitMiB = WARN_SIZE / MIB): number {
    const before = this.bytes;
    if (before > limitMiB * MIB) {
      this.mark(true);
      this.sweep();
    }
    if (before !== this.bytes) console.log(`gc ${((this.bytes - before) / 1024).toFixed(3)} K`);
    return this.bytes;
  }

  private check(): void {
    if (this.bytes >= this.warnSize) {
      this.sweep();
      this.mark(false);
    }
    const size = Math.ceil(this.bytes / MIB);
    if (size === this._preSize) return;
    this._preSize = size;
    console.log(`当前内存:${size}M`);
  }

  private mark(withSkeletons: boolean): void {
    const used = picturesInUse();
    const spared = [RES_DIR_FONT, RES_DIR_SHEET, ...this.filterPaths];
    this.marks = [...this.textures.values()]
      .map(({ item }) => item)
      .filter(item => withSkeletons || !item.url.startsWith(RES_DIR_DB))
      .filter(item => !spared.some(path => item.url.includes(path)))
      .filter(item => !used.has(textureOf(item).source));
  }

  private sweep(): void {
    const marked = this.marks;
    this.marks = [];
    if (!marked.length) return;
    const used = picturesInUse();
    const ofSheets = new Set([...this.sheets.values()].map(sheet => resources.get<SpriteSheet>(sheet.name)?.picture));
    for (const item of marked) {
      // One that was given up meanwhile may be there again, or not.
      const texture = resources.get<Texture>(item.name);
      if (texture && !used.has(texture.source) && !ofSheets.has(item.name)) resources.release(item.name);
    }
  }

  private onStored({ data }: EngineEvent): void {
    const item = data as ResourceData;
    if (item.type === 'sheet') this.sheets.set(item.url, item);
    if (item.type !== 'image' || this.textures.has(item.url)) return;
    const { width, height, resolution } = textureOf(item).source;
    const bytes = width * height * resolution ** 2 * 4;
    this.textures.set(item.url, { item, bytes });
    this.bytes += bytes;
  }

  private onRemoved({ data }: EngineEvent): void {
    const item = data as ResourceData;
    if (item.type === 'sheet') this.sheets.delete(item.url);
    const entry = this.textures.get(item.url);
    if (entry?.item !== item) return;
    this.textures.delete(item.url);
    this.bytes -= entry.bytes;
  }
}

function textureOf(item: ResourceData): Texture {
  return resources.get<Texture>(item.name)!;
}

/** Made with the code, so that it misses no picture. */
export const resCleaner = new ResCleaner();

let lastCall = Number.NEGATIVE_INFINITY;
globalThis.__gc = () => {
  if (Date.now() - lastCall < PAUSE) return;
  lastCall = Date.now();
  resCleaner.gc(0);
};
