/*
 * Receives the server's pushes of the time-limited gifts and hands each to the model, which merges
 * the list and tells the views.
 */
import { BaseController } from '#core/ctrl/BaseController';
import type { STimeLimitGift } from '#proto/gen/actor';
import { ProtoMap } from '#proto/ProtoMap';
import { TimeLimitGiftModel } from './TimeLimitGiftModel.ts';

declare module '#core/App' {
  interface Ctrls {
    TimeLimitGiftCtrl: TimeLimitGiftCtrl;
  }
}

export class TimeLimitGiftCtrl extends BaseController<TimeLimitGiftModel> {
  constructor() {
    super();
    // Nothing here keeps the instance; the handler below reaches it through getModel().
    new TimeLimitGiftModel(this);
    this.addS2CPushEvent(ProtoMap.actorTimeLimitGift, this.SActorTimeLimitGift, this);
  }

  private SActorTimeLimitGift(push: STimeLimitGift): void {
    this.getModel().onActorTimeLimitGiftChange(push);
  }
}
