import { BaseController } from '#core/ctrl/BaseController';
import { ProtoMap } from '#proto/ProtoMap';
import { SettingModel } from './SettingModel.ts';

declare module '#core/App' {
  interface Ctrls {
    SettingCtrl: SettingCtrl;
  }
}

/** Fetches the player's settings from the server, and saves them there. */
export class SettingCtrl extends BaseController<SettingModel> {
  constructor() {
    super();
    const model = new SettingModel(this);
    this.addS2CPushEvent(ProtoMap.actorSSettings, push => model.saveServSetting(push), this);
  }

  /** The server tells everything once more, also after a reconnect. */
  override onEnterGame(): void {
    this.getModel().expectStoredList();
  }

  /** Saves what has changed, if anything has. Each save replaces the stored list, so none goes out before that is read. */
  CSetting(): void {
    const model = this.getModel();
    if (!model.bInit || !model.curChangeState) return;
    this.sendRequest(ProtoMap.actorCSettings, { settings: model.getClientSettings() });
    model.clearChangeMark();
  }
}
