import { ClosetCatalogue } from '#config/outfits/ClosetCatalogue';
import { clock } from '#engine';
import { AvatarPartLoading, type PartLoadEntry } from '../AvatarPartLoading.ts';
import { ZipObjQueue } from '../res/ZipObjQueue.ts';
import { isSpecial, type Outfit } from './outfit.ts';
import type { PartEntities } from './PartEntities.ts';

/** Milliseconds without any new part until what loads is given up, and until that is asked for again. */
const PATIENCE = 8_000;
const RETRY = 10_000;

/**
 * Gets the parts of a change: first those at hand, then the others, one at a time. One that doesn't come is given up;
 * it is asked for again from time to time, and may come after all.
 */
export class PartQueue {
  /** Parts given up, and when to ask for them again. */
  readonly missing = new Map<number, number>();
  /** Parts that are there or were given up. */
  private readonly settled = new Set<number>();
  private readonly loading = new Set<number>();
  private isHurried = false;
  /** When a part came last. */
  private since = 0;

  constructor(
    private readonly avatarKey: number,
    private readonly parts: PartEntities,
  ) {}

  /**
   * Forgets an earlier change. What that one had begun to load goes on, and is there when it is wanted again; what was
   * given up has another chance once it is put on anew.
   */
  begin(worn: Outfit): void {
    this.end();
    this.since = clock.now;
    const parts = new Set(worn.values());
    for (const part of this.missing.keys()) if (!parts.has(part)) this.missing.delete(part);
  }

  /** Adds the parts that are not in the change yet. */
  require(parts: Iterable<number>): void {
    const list = AvatarPartLoading.getInstance();
    for (const part of parts) {
      if (!list.hasSetting(this.avatarKey, part)) list.setCompleted(this.avatarKey, part, false, skeletonOf(part));
    }
    list.sortLoadingList(this.avatarKey);
  }

  end(): void {
    AvatarPartLoading.getInstance().removeListener(this.avatarKey);
    this.settled.clear();
    this.loading.clear();
    this.isHurried = false;
  }

  /** The share of the parts that have settled, from 0 to 1. */
  get progress(): number {
    return this.settled.size / Math.max(1, this.entries.length);
  }

  get isDone(): boolean {
    return this.entries.every(entry => this.settled.has(entry.id));
  }

  /** What is still awaited. */
  get open(): number[] {
    return this.entries.map(entry => entry.id).filter(part => !this.settled.has(part));
  }

  /** Goes on; true when another part has settled. */
  advance(): boolean {
    const { open } = this;
    const ready = open.find(part => this.parts.take(part));
    if (ready !== undefined) {
      this.since = clock.now;
      return this.settle(ready);
    }
    const [...loading] = this.loading;
    const lost = this.isStalled ? loading : loading.filter(part => this.parts.hasFailed(part));
    if (lost.length) {
      // Of the others no one is waited for alone again.
      this.isHurried ||= this.isStalled;
      this.since = clock.now;
      for (const part of lost) this.giveUp(part);
      return true;
    }
    for (const part of this.isHurried ? open : open.slice(0, 1)) {
      if (this.loading.has(part)) continue;
      this.loading.add(part);
      this.parts.load(part);
    }
    return false;
  }

  /** Whether a part that had been given up is there now. */
  recover(): boolean {
    let hasCome = false;
    for (const [part, retryAt] of this.missing) {
      if (this.parts.isReady(part)) {
        this.missing.delete(part);
        hasCome = true;
      } else if (clock.now >= retryAt) {
        this.missing.set(part, clock.now + RETRY);
        this.parts.load(part);
      }
    }
    return hasCome;
  }

  /** On a slow device the parts of other avatars may come first. */
  private get isStalled(): boolean {
    return clock.now - Math.max(this.since, ZipObjQueue.getInstance().doneAt) >= PATIENCE;
  }

  private get entries(): readonly PartLoadEntry[] {
    return AvatarPartLoading.getInstance().getInfo(this.avatarKey) ?? [];
  }

  private giveUp(part: number): void {
    console.warn(`${skeletonOf(part)} is not drawn: it could not be loaded`);
    this.missing.set(part, clock.now + RETRY);
    this.settle(part);
  }

  private settle(part: number): true {
    this.loading.delete(part);
    this.settled.add(part);
    AvatarPartLoading.getInstance().setCompleted(this.avatarKey, part, true, skeletonOf(part));
    return true;
  }
}

function skeletonOf(part: number): string {
  return ClosetCatalogue.getClotheAllArmature(part, isSpecial(part))[0]!;
}
