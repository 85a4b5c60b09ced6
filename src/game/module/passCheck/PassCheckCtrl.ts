import { BaseController } from '#core/ctrl/BaseController';
import type { Quest, SInfo, SUpdateCoin } from '#proto/gen/pass';
import { ProtoMap } from '#proto/ProtoMap';
import { PassCheckModel } from './PassCheckModel.ts';

declare module '#core/App' {
  interface Ctrls {
    PassCheckCtrl: PassCheckCtrl;
  }
}

export class PassCheckCtrl extends BaseController<PassCheckModel> {
  constructor() {
    super();
    new PassCheckModel(this);
    this.addS2CPushEvent(ProtoMap.passInfo, this.SPassInfo, this);
    this.addS2CPushEvent(ProtoMap.passUpdateQuest, this.SPassUpdateQuest, this);
    this.addS2CPushEvent(ProtoMap.passUpdateCoin, this.SPassUpdateCoin, this);
  }

  private SPassInfo(info: SInfo): void {
    this.getModel().onPassInfoChange(info);
  }

  private SPassUpdateQuest(quest: Quest): void {
    this.getModel().onPassUpdateQuestChange(quest);
  }

  private SPassUpdateCoin(message: SUpdateCoin): void {
    this.getModel().onPassUpdateCoinChange(message);
  }

  /** Claims the next stage of a quest; without an id all that are reached. */
  CPassQuestAward(id?: number): void {
    this.sendRequest(ProtoMap.passQuestAward, id ? { id } : {});
  }

  /** Spends so much of the season's currency on experience. */
  CPassBuyExp(units: number): void {
    this.sendRequest(ProtoMap.passBuyExp, { diamond: units });
  }

  /** Claims the rewards of a level; without one those of all levels. */
  CPassPassAward(level?: number): void {
    this.sendRequest(ProtoMap.passPassAward, level ? { level } : {});
  }
}
