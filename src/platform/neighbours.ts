import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import type { BaseUxView } from '#core/BaseUxView';
import { getClass } from '#core/classes';

/** Events of `Reporter`. */
export const ReportEvent = { loginGame: 0, showAd: 16 } as const;

interface Reporter {
  log(event: number, value?: number, text?: string): void;
  error(text: string): void;
}

/** What the platform asks of the rooms above it. In the first moments of the start-up they are not there yet. */
export const neighbours = {
  get Reporter(): Reporter | undefined {
    return getClass('Reporter') as unknown as Reporter | undefined;
  },

  get player() {
    const role = App.models.RoleModel as { attrValue?(id: number): unknown } | undefined;
    const welfare = App.models.WeifareModel as { getVipInfo?(): { level: number } | undefined } | undefined;
    return {
      id: role?.attrValue?.(AttrEnum.actorId) ?? 0,
      name: role?.attrValue?.(AttrEnum.name) ?? '',
      level: role?.attrValue?.(AttrEnum.level) ?? 0,
      vip: welfare?.getVipInfo?.()?.level ?? 0,
    };
  },

  get LoginView(): (BaseUxView & { onSDKInitComplete(): void }) | undefined {
    return App.ViewMgr.getView('LoginView');
  },

  popTip(text: string): void {
    (App as { TipsCtrl?: { popTip(text: string): void } }).TipsCtrl?.popTip(text);
  },
};
