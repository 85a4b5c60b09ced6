import { ClosetCatalogue } from '#config/outfits/ClosetCatalogue';
import { SingtonClass } from '#core/SingtonClass';
import { copyCommonDBEffect } from '#core/utils/dressing';
import type { CommonDBEffect } from './entities/CommonDBEffect.ts';

/** One loaded entity of each avatar part: any avatar gets copies of it at once, in place of loading the part itself. */
export class AvatarDBsManager extends SingtonClass {
  /** By skeleton. */
  private readonly _avatarDBs = new Map<string, CommonDBEffect>();

  pushAvatarDB(entity: CommonDBEffect): void {
    if (!this._avatarDBs.has(entity.dbName)) this._avatarDBs.set(entity.dbName, entity);
  }

  has(skeleton: string): boolean {
    return this._avatarDBs.has(skeleton);
  }

  /** New entities for all skeletons of a garment, its main one first; null while one of them has never been loaded. */
  getAvatarDBs(closetId: number, special = false): CommonDBEffect[] | null {
    const names = ClosetCatalogue.getClotheAllArmature(closetId, special);
    const templates = names.map(name => this._avatarDBs.get(name));
    if (templates.includes(undefined)) return null;
    return templates.map(template => copyCommonDBEffect(template!.dBEffectData!));
  }
}
