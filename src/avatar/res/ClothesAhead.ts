import { ClosetCatalogue } from '#config/outfits/ClosetCatalogue';
import { DEFAULT_HAND, DEFAULT_PART_IDS, HAND_1 } from '#config/outfits/closetTypes';
import { getDragonPath } from '#core/res/directories';
import { SingtonClass } from '#core/SingtonClass';
import { AvatarDBsManager } from '../AvatarDBsManager.ts';
import { CommonDBEffect } from '../entities/CommonDBEffect.ts';
import { eDragonType } from '../entities/DBEffectData.ts';
import { ResourceMgr } from './ResourceMgr.ts';

/** Offered garments that travel at a time, and how many others wait for their turn. */
const OFFERED = 2;
const WAITING = 24;

/**
 * Clothes whose files come before an avatar asks for them. Dressing has a pace of its own, which spares slow phones; what
 * is at hand is put on in one step, whatever the pace.
 */
export class ClothesAhead extends SingtonClass {
  /** What may be wanted soon, the latest last. */
  private readonly offered: number[] = [];
  private travelling = 0;

  /** Somebody is about to wear these: all at once. Tells how many of their files have come, or can't be had. */
  fetch(parts: Iterable<number>, progress: (done: number, total: number) => void = () => {}): void {
    const names = new Set([...parts].flatMap(skeletonsOf));
    let done = 0;
    if (!names.size) progress(0, 0);
    for (const name of names) load(name, () => progress(++done, names.size));
  }

  /** What every heroine is made of. */
  fetchBody(): void {
    unpack('body', eDragonType.BODY, () => {});
    this.fetch(DEFAULT_PART_IDS);
  }

  /** The player sees this garment, and may put it on next. */
  offer(garment: number): void {
    const at = this.offered.indexOf(garment);
    if (at >= 0) this.offered.splice(at, 1);
    this.offered.push(garment);
    if (this.offered.length > WAITING) this.offered.shift();
    this.next();
  }

  private next(): void {
    while (this.travelling < OFFERED && this.offered.length) {
      this.travelling++;
      this.fetch([this.offered.pop()!], (done, total) => {
        if (done < total) return;
        this.travelling--;
        this.next();
      });
    }
  }
}

/** Both shapes of what is worn on a hand, and the closed hand of what it holds. */
function skeletonsOf(part: number): string[] {
  const { id, specialArmatureName, bChangeHand } = ClosetCatalogue.getClosetConf(part);
  const names = ClosetCatalogue.getClotheAllArmature(id);
  if (specialArmatureName) names.push(specialArmatureName);
  if (bChangeHand) names.push(...[HAND_1, DEFAULT_HAND].flatMap(hand => ClosetCatalogue.getClotheAllArmature(hand)));
  return names;
}

/** Ends with an entity in the avatars' cache, or without one when the skeleton can't be had. */
function load(dbName: string, done: () => void): void {
  const cache = AvatarDBsManager.getInstance();
  if (cache.has(dbName)) return done();
  const dbType = eDragonType.PART;
  unpack(dbName, dbType, isThere => {
    if (isThere && !cache.has(dbName)) new CommonDBEffect({ dbName, dbType, autoClean: false }, false).init();
    done();
  });
}

function unpack(name: string, kind: number, done: (isThere: boolean) => void): void {
  const manager = ResourceMgr.getInstance();
  const finish = () => {
    done(true);
    manager.release(name);
  };
  manager.loadDragonBone(getDragonPath(kind), name, kind, finish, null, () => done(false), true);
}
