import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';

/** Who plays, as the shell and the shop are told. In the first moments of the start-up that is nobody. */
export function player(): { id: number; name: string; level: number; vip: number } {
  const role = App.getModel('RoleModel');
  return {
    id: role?.attrValue(AttrEnum.actorId) ?? 0,
    name: role?.attrValue(AttrEnum.name) ?? '',
    level: role?.attrValue(AttrEnum.level) ?? 0,
    vip: App.getModel('WeifareModel')?.getVipInfo()?.level ?? 0,
  };
}
