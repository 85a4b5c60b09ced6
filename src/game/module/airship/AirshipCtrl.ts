/*
 * Passes airship news from the server to AirshipModel and sends the player's choice back. A push
 * reaches the model first and the ship's banner second.
 */
import { App } from '#core/App';
import { BaseController } from '#core/ctrl/BaseController';
import type { CUpdate, SInfo } from '#proto/gen/airship';
import { ProtoMap } from '#proto/ProtoMap';
import { AirshipModel } from './AirshipModel.ts';

declare module '#core/App' {
  interface Ctrls {
    AirshipCtrl: AirshipCtrl;
  }
}

export class AirshipCtrl extends BaseController<AirshipModel> {
  constructor() {
    super();
    new AirshipModel(this);
    this.addS2CPushEvent(ProtoMap.airshipInfo, this.onAirshipInfo, this);
  }

  private onAirshipInfo(message: SInfo): void {
    this.getModel().onAirshipInfo(message);
    // Without a text the banner keeps its old one, as the model does with whatever a later message
    // leaves empty.
    if (message.bannerContent) App.AirShipObjCtrl.changeBannerText(message.bannerContent);
  }

  /** Always the whole choice. What comes of it, the next push tells. */
  saveAirshipData(choice: CUpdate): void {
    this.sendRequest(ProtoMap.airshipUpdate, choice);
  }
}
