import { ClosetCatalogue } from '#config/outfits/ClosetCatalogue';
import { AvatarDBsManager } from '../AvatarDBsManager.ts';
import { CommonDBEffect } from '../entities/CommonDBEffect.ts';
import { eDragonType } from '../entities/DBEffectData.ts';
import { isSpecial } from './outfit.ts';

/** The skeletons that an avatar has loaded for its parts, each part's main one first. They stay with the avatar. */
export class PartEntities {
  private readonly _avatarDBs = new Map<number, readonly CommonDBEffect[]>();

  get(part: number): readonly CommonDBEffect[] {
    return this._avatarDBs.get(part) ?? [];
  }

  /** Whether the part can be drawn at once: the avatar has it, or another one has loaded it before. */
  take(part: number): boolean {
    if (!this._avatarDBs.has(part)) {
      const copies = AvatarDBsManager.getInstance().getAvatarDBs(part, isSpecial(part));
      if (copies) this._avatarDBs.set(part, copies);
    }
    return this.isReady(part);
  }

  isReady(part: number): boolean {
    const entities = this.get(part);
    return entities.length > 0 && entities.every(entity => entity.dbAni);
  }

  /** Something of the part can't be had for now. */
  hasFailed(part: number): boolean {
    return this.get(part).some(entity => entity.bLoadFailed);
  }

  /** Asks for what is missing of a part, be it again. */
  load(part: number): void {
    const entities = this._avatarDBs.get(part) ?? this.make(part);
    this._avatarDBs.set(part, entities);
    for (const entity of entities) {
      if (entity.dbAni) continue;
      entity.clearDBAni();
      entity.init();
    }
  }

  /** Gives up all of them. */
  release(): void {
    for (const entity of [...this._avatarDBs.values()].flat()) entity.release();
    this._avatarDBs.clear();
  }

  private make(part: number): CommonDBEffect[] {
    const names = ClosetCatalogue.getClotheAllArmature(part, isSpecial(part));
    return names.map(dbName => new CommonDBEffect({ dbName, dbType: eDragonType.PART, autoClean: false }, false));
  }
}
