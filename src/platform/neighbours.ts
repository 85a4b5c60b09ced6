import type { Reporter } from '#common/report/Reporter';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { getClass } from '#core/classes';
import type { LoginView } from '#game/module/login/LoginView';

/** Events of `Reporter`. */
export const ReportEvent = { loginGame: 0, showAd: 16 } as const;

/** What the platform asks of the rooms above it. In the first moments of the start-up they are not there yet. */
export const neighbours = {
  get Reporter(): typeof Reporter | undefined {
    return getClass('Reporter') as typeof Reporter | undefined;
  },

  get player() {
    const role = App.getModel('RoleModel');
    return {
      id: role?.attrValue(AttrEnum.actorId) ?? 0,
      name: role?.attrValue(AttrEnum.name) ?? '',
      level: role?.attrValue(AttrEnum.level) ?? 0,
      vip: App.getModel('WeifareModel')?.getVipInfo()?.level ?? 0,
    };
  },

  get LoginView(): LoginView | undefined {
    return App.ViewMgr.getView('LoginView');
  },

  popTip(text: string): void {
    App.TipsCtrl?.popTip(text);
  },
};
