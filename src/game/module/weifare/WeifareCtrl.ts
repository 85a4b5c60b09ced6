import { App } from '#core/App';
import type { CallFunc } from '#core/CallFunc';
import { BaseController } from '#core/ctrl/BaseController';
import type { SPrivilegeCard } from '#proto/gen/actor';
import { ProtoMap } from '#proto/ProtoMap';
import { WeifareModel } from './WeifareModel.ts';

declare module '#core/App' {
  interface Ctrls {
    WeifareCtrl: WeifareCtrl;
  }
}

export class WeifareCtrl extends BaseController<WeifareModel> {
  constructor() {
    super();
    new WeifareModel(this);
    this.addS2CPushEvent(ProtoMap.actorPrivilegeCard, this.SActorPrivilegeCard, this);
  }

  /** Two outfits can be worn for as long as the cards run. */
  private SActorPrivilegeCard(cards: SPrivilegeCard): void {
    this.getModel().onActorPrivilegeCardChange(cards);
    App.getModel('DressUpModel').updataMaxUnlockSuitIds();
  }

  /** Shows what a daily gift has brought the player's favourite, then goes on. */
  setFetterExpTips(next: CallFunc): void {
    next.exe();
  }
}
