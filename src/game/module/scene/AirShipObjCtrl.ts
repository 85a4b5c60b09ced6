import { App } from '#core/App';
import { SingtonClass } from '#core/SingtonClass';
import { delayFrame } from '#core/time/wrappers';
import { stage } from '#engine';
import type { AirShipObj } from './AirShipObj.ts';

declare module '#core/App' {
  interface Services {
    AirShipObjCtrl: AirShipObjCtrl;
  }
}

const TOP = 40;

/** Leads the airship of the city, wherever that is shown. */
export class AirShipObjCtrl extends SingtonClass {
  private airShip: AirShipObj | null = null;
  /** Where the last one was. */
  private place: { x: number; y: number } | null = null;

  bindAirShip(airShip: AirShipObj): void {
    this.airShip = airShip;
    const { bannerContent } = App.getModel('AirshipModel').data ?? {};
    if (bannerContent) airShip.changeBannerText(bannerContent);
    const { x, y } = this.place ?? { x: stage.width / 2, y: TOP };
    airShip.initPosition(x, y);
  }

  unBindAirShip(): void {
    if (this.airShip) this.place = { x: this.airShip.x, y: this.airShip.y };
    this.airShip = null;
  }

  initPosition(x: number, y: number): void {
    this.airShip?.initPosition(x, y);
  }

  run(): void {
    this.airShip?.run();
  }

  stop(): void {
    this.airShip?.stop();
  }

  @delayFrame(1)
  changeAirShipStyle(style: number): void {
    this.airShip?.changeAirShipStyle(style);
  }

  @delayFrame(1)
  changeBannerStyle(style: number): void {
    this.airShip?.changeBannerStyle(style);
  }

  changeBannerText(text: string): void {
    this.airShip?.changeBannerText(text);
  }
}
