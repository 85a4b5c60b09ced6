import { BaseController } from '#core/ctrl/BaseController';
import type { SLoginInfo } from '#proto/gen/beginner';
import { ProtoMap } from '#proto/ProtoMap';
import { BeginnerLoginModel } from './BeginnerLoginModel.ts';

declare module '#core/App' {
  interface Ctrls {
    BeginnerLoginCtrl: BeginnerLoginCtrl;
  }
}

export class BeginnerLoginCtrl extends BaseController<BeginnerLoginModel> {
  constructor() {
    super();
    new BeginnerLoginModel(this);
    this.addS2CPushEvent(ProtoMap.beginnerLoginInfo, this.SBeginnerLoginInfo, this);
  }

  private SBeginnerLoginInfo(info: SLoginInfo): void {
    this.getModel().onBeginnerLoginInfoChange(info);
  }

  CBeginnerGetLoginAward(): void {
    this.sendRequest(ProtoMap.beginnerGetLoginAward, {});
  }
}
