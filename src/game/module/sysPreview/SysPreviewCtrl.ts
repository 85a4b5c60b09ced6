import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { BaseController } from '#core/ctrl/BaseController';
import { ProtoMap } from '#proto/ProtoMap';
import { SysPreviewModel } from './SysPreviewModel.ts';

declare module '#core/App' {
  interface Ctrls {
    SysPreviewCtrl: SysPreviewCtrl;
  }
}

/** The announced systems as the server tells them, and the notices of those that have opened. */
export class SysPreviewCtrl extends BaseController<SysPreviewModel> {
  constructor() {
    super();
    const model = new SysPreviewModel(this);
    this.addS2CPushEvent(ProtoMap.actorDelSysPreview, push => model.onDelSysPreviewChange(push), this);
    this.addS2CPushEvent(ProtoMap.actorUpdateSysPreview, push => model.onUpdateSysPreviewChange(push), this);
    this.addS2CPushEvent(ProtoMap.actorSysPreviewList, push => model.onSysPreviewListChange(push), this);
  }

  /**
   * Shows one notice after another, then calls back. A step of the reward popups: awards that come meanwhile begin
   * those anew, and whoever asks during a notice leaves the rest to the one who shows it.
   */
  sysOpenTips(callback: CallFunc): void {
    if (App.ViewMgr.isShow('SysOpenTipsView')) return;
    const [system] = this.getModel().getSysNewOpenList();
    if (!system) return callback.exe();
    const next = new CallFunc(() => this.sysOpenTips(callback), this);
    // First, since a notice that can't open calls back at once.
    this.getModel().delSysNewOpenList(system.sysId);
    App.ViewMgr.open(App.ViewConf.SysOpenTipsView, [system], next);
  }
}
