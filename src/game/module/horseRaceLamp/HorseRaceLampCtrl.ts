import { ViewConf } from '#common/ViewConf';
import { App } from '#core/App';
import { BaseController } from '#core/ctrl/BaseController';
import type { SNotice } from '#proto/gen/comm';
import { ProtoMap } from '#proto/ProtoMap';
import { HorseRaceLampModel } from './HorseRaceLampModel.ts';

declare module '#core/App' {
  interface Ctrls {
    HorseRaceLampCtrl: HorseRaceLampCtrl;
  }
}

export class HorseRaceLampCtrl extends BaseController<HorseRaceLampModel> {
  constructor() {
    super();
    new HorseRaceLampModel(this);
    this.addS2CPushEvent(ProtoMap.commNotice, this.SCommNotice, this);
  }

  private SCommNotice(push: SNotice): void {
    this.getModel().onCommNoticeChange(push);
    App.ViewMgr.open(ViewConf.HorseRaceLampPanel);
  }
}
