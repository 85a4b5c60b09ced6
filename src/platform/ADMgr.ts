import { App } from '#core/App';
import { clock } from '#engine';
import { nativeCall } from './nativeCall.ts';

export interface AdvertRequest {
  adPosId: string;
  /** Comes back with the result: server, player, kind of advert, time and the advert's own values, joined by "|". */
  clientParams: string;
  rewardName: string;
  count: number;
}

/** A player who taps again starts no second advert. */
const PAUSE = 3000;

/** Shows adverts, through the app around the client. */
export class ADMgr {
  /** When the last one was asked for. */
  static preTick = 0;

  static showAd(request: AdvertRequest): void {
    if (ADMgr.preTick > 0 && clock.now - ADMgr.preTick <= PAUSE) return App.TipsCtrl?.popTip('视频准备中，请稍等。');
    ADMgr.preTick = clock.now;
    nativeCall('showAD', JSON.stringify(request));
  }
}
