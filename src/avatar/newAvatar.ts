import { ActionStateConst } from './ActionStateConst.ts';
import { AvatarDBData } from './AvatarDBData.ts';
import { AvatarDBEffect } from './AvatarDBEffect.ts';
import { eDragonType } from './entities/DBEffectData.ts';

/**
 * The heroine as most screens want her: she breathes where she stands, and shows once all that she is to wear is on. Where
 * that is told later, put her in her place only then: before, she would show in default parts.
 */
export function newAvatar(look: { scaleX?: number; scaleY?: number } = {}): AvatarDBEffect {
  const data = new AvatarDBData();
  data.initData({ dbName: 'body', autoClean: false, dbType: eDragonType.BODY, autoPlayEffect: ActionStateConst.IDLE });
  return Object.assign(new AvatarDBEffect(data), { ...look, bShowAfterDressAll: true });
}
