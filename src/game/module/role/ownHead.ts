import type { RoleHead } from '#common/widgets/RoleHeadCom';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';

/** The player's own picture in her frame, for a `RoleHeadCom`. */
export function ownHead(): RoleHead {
  const role = App.getModel('RoleModel');
  return {
    head: role.roleHeadBitmapData ?? role.attrValue(AttrEnum.head) ?? 0,
    headFrame: role.attrValue(AttrEnum.headFrame) ?? 1,
  };
}

/** Takes a player's number to the clipboard. */
export function copyId(actorId: number | undefined): void {
  const success = () => App.TipsCtrl.popTip(App._T.find('PopTips35'));
  App.platform.copy({ data: String(actorId), success });
}

export function collectionText(owned: number, all: number): string {
  return `收集度:${owned}/${all}`;
}
