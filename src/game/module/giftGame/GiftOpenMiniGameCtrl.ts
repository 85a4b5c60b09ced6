import type { AdType } from '#config/AdType';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { BaseController } from '#core/ctrl/BaseController';
import type { SGetGift, SInfo } from '#proto/gen/giftgame';
import { ProtoMap } from '#proto/ProtoMap';
import { GiftOpenMiniGameModel } from './GiftOpenMiniGameModel.ts';

declare module '#core/App' {
  interface Ctrls {
    GiftOpenMiniGameCtrl: GiftOpenMiniGameCtrl;
  }
}

/** The server decides what the boxes hold, and what she takes home. */
export class GiftOpenMiniGameCtrl extends BaseController<GiftOpenMiniGameModel> {
  /** What the box on its way held has been told already, when her line was back. */
  private isTold = false;

  constructor() {
    super();
    new GiftOpenMiniGameModel(this);
    this.addS2CPushEvent(ProtoMap.giftGameInfo, this.SInfo, this);
    this.addS2CPushEvent(ProtoMap.giftGameCancelBomb, this.SCancelBomb, this);
    this.addS2CPushEvent(ProtoMap.giftGameSExit, this.SExit, this);
  }

  CEnter(): void {
    this.sendRequest(ProtoMap.giftGameEnter, {}, this.SEnter, this);
  }

  private SEnter(reply: Parameters<GiftOpenMiniGameModel['setEnter']>[0]): void {
    this.getModel().setEnter(reply);
  }

  /** Opens a box, by its position from 0 to 3. */
  CGetGift(pos: number): void {
    this.isTold = false;
    this.sendRequest(ProtoMap.giftGameGetGift, { pos }, this.SGetGift, this, pos, true);
  }

  private SGetGift({ awardId, noRetry, bombFlag, bombCnt }: SGetGift, position: number): void {
    if (!this.isTold) this.getModel().getGift(awardId, position, noRetry, bombFlag, bombCnt);
    this.isTold = false;
  }

  /** Ends the run, and takes home what it has brought. */
  CExit(): void {
    this.sendRequest(ProtoMap.giftGameCExit, {});
  }

  /** A film has been watched to its end. */
  CADFinish(adType: AdType, params: string[]): void {
    this.sendRequest(ProtoMap.actorADFinish, { adType, params });
  }

  private SInfo(info: SInfo): void {
    const model = this.getModel();
    // The end of a run is told first, by what it has brought. A line that has been mended tells it the other way round.
    if (!info.level && App.Session.isWaitingFor(ProtoMap.giftGameCExit)) {
      return App.Session.whenOver(() => model.setInfo(info));
    }
    const isPicking = App.Session.isWaitingFor(ProtoMap.giftGameGetGift);
    if (isPicking && model.gameInfo && picksOf(info) > picksOf(model.gameInfo)) this.isTold = true;
    model.setInfo(info);
    // Its end has got lost.
    if (!info.level && model.isRunning && !App.ViewMgr.isShow('GiftMiniGameExit')) model.exitReset();
  }

  private SCancelBomb(): void {
    this.getModel().cancelBomb();
    App.ViewMgr.close('GiftMiniGameAd');
  }

  private SExit(): void {
    const model = this.getModel();
    if (model.bTongGuan) return model.exitReset();
    const state = model.bBoom || model.gameInfo?.bombFlag ? 'boom' : 'endOut';
    model.bBoom = false;
    const params = [state, [...(model.gameInfo?.awardIds ?? [])], model.hasDoneLv];
    App.ViewMgr.open(App.ViewConf.GiftMiniGameExit, params, new CallFunc(model.exitReset, model));
  }
}

const picksOf = ({ awardIds, bombCnt }: SInfo) => awardIds.length + bombCnt;
