import type { Award } from '#config/rows/award';
import { App } from '#core/App';
import { BaseController } from '#core/ctrl/BaseController';
import type { SLotteryDo } from '#proto/gen/lottery';
import { ProtoMap } from '#proto/ProtoMap';
import { WishModel } from './WishModel.ts';

declare module '#core/App' {
  interface Ctrls {
    LotteryCtrl: LotteryCtrl;
  }
}

/** The kinds of draws. */
export enum LotteryType {
  WISH = 1,
}

/** Wishes. The requests have no replies: what a wish brings comes as a push, and nothing when it was refused. */
export class LotteryCtrl extends BaseController<WishModel> {
  readonly wishModel = new WishModel(this);
  /** What came while the player was still looking at the wish before. */
  private later: SLotteryDo[] = [];

  constructor() {
    super();
    this.addS2CPushEvent(ProtoMap.lotteryWishInfo, info => this.wishModel.updateInfo(info), this);
    this.addS2CPushEvent(ProtoMap.lotterySDo, this.SLotteryDo, this);
    this.addS2CPushEvent(ProtoMap.lotteryWishPoolInfo, pools => this.wishModel.onSWishPoolInfo(pools), this);
  }

  /** `index` is one of the numbers that a pool's row has for its wishes. */
  CLotteryDo(type: LotteryType, index: number): void {
    this.sendRequest(ProtoMap.lotteryDo, { type, index });
  }

  /** The player has seen what came: now it is hers. */
  CLotteryFinish(type: LotteryType): void {
    this.sendRequest(ProtoMap.lotteryFinish, { type });
  }

  CLotteryInfo(type: LotteryType): void {
    this.sendRequest(ProtoMap.lotteryInfo, { type });
  }

  private SLotteryDo(drawn: SLotteryDo): void {
    if (drawn.type !== LotteryType.WISH) return;
    if (this.isShowing) this.later.push(drawn);
    else this.show(drawn);
  }

  private get isShowing(): boolean {
    return App.ViewMgr.isShow('NewWishDrawEffView');
  }

  /** A pool that is on show lets it rise. Without one the player still has to hear of it. */
  private show(drawn: SLotteryDo): void {
    this.wishModel.onLotteryDo(drawn);
    if (!this.isShowing) this.drawsShown(drawn.awards);
  }

  /** The show has ended, or there was none. What the player has not seen is shown to her as any other award. */
  drawsShown(unseen: readonly Award[]): void {
    if (unseen.length) {
      App.RewardPopupViewCtrl.updataCloseDrawings(unseen);
      App.RewardPopupViewCtrl.popupView();
    }
    this.CLotteryFinish(LotteryType.WISH);
    App.TimerMgr.delayFrame(1, this.showNext, this);
  }

  private showNext(): void {
    const next = this.later.shift();
    if (next) this.SLotteryDo(next);
  }
}
