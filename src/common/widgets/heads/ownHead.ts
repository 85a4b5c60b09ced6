import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import type { RoleHead } from './RoleHeadCom.ts';

/** The player's own picture in her frame, for a `RoleHeadCom`. */
export function ownHead(): RoleHead {
  const role = App.getModel('RoleModel');
  return {
    actorId: role.attrValue(AttrEnum.actorId) ?? 0,
    head: role.roleHeadBitmapData ?? role.attrValue(AttrEnum.head) ?? 0,
    headFrame: role.attrValue(AttrEnum.headFrame) ?? 1,
  };
}
