import { isFightShown } from '#common/battle/showFight';
import { isSameOutfit, type SavedOutfit } from '#common/dressUp/contest/outfit';
import { App } from '#core/App';
import { BaseController } from '#core/ctrl/BaseController';
import type { CarriedCard } from '#core/utils/BattleDataVo';
import type { SChallenge, SInfo, SRankList } from '#proto/gen/tower';
import { ProtoMap } from '#proto/ProtoMap';
import { TowerModel } from './TowerModel.ts';

declare module '#core/App' {
  interface Ctrls {
    TowerCtrl: TowerCtrl;
  }
}

/** An outfit as it is sent; the server adds what its pieces are worth. */
export interface TowerOutfit {
  clothesList: { id: number }[];
  cardSlots: CarriedCard[];
}

export class TowerCtrl extends BaseController<TowerModel> {
  /** The outfit that is being saved. */
  private isSaveSuit: { attrType: number; suit: SavedOutfit } | null = null;

  constructor() {
    super();
    new TowerModel(this);
    this.addS2CPushEvent(ProtoMap.towerInfo, this.STowerInfo, this);
    this.addS2CPushEvent(ProtoMap.towerSRankList, this.STowerSRankList, this);
  }

  /** An outfit is saved when it's the one that was sent: the server also tells this after a reconnect. */
  STowerInfo(info: SInfo): void {
    const sent = this.isSaveSuit;
    const saved = info.towerList.find(({ attrType }) => attrType === sent?.attrType);
    if (sent && isSameOutfit(saved?.suit, sent.suit)) {
      this.isSaveSuit = null;
      App.TipsCtrl.popTip(App._T.find('PopTips28'));
    }
    this.getModel().onTowerInfoChange(info);
  }

  STowerSRankList(list: SRankList): void {
    this.getModel().onTowerRankListChange(list);
  }

  CTowerSaveSuit(attrType: number, suit: TowerOutfit): void {
    this.isSaveSuit = { attrType, suit };
    const { clothesList, cardSlots } = suit;
    this.sendRequest(ProtoMap.towerSaveSuit, { attrType, suit: { clothesList, cardSlots } });
  }

  CTowerChallenge(attrType: number): void {
    this.sendRequest(ProtoMap.towerChallenge, { attrType }, this.STowerChallenge, this);
  }

  private STowerChallenge(reply: SChallenge): void {
    this.getModel().onTowerChallengeChange(reply);
    if (!isFightShown()) this.CTowerGetChallengeAward(reply.attrType);
  }

  CTowerGetChallengeAward(attrType: number): void {
    this.sendRequest(ProtoMap.towerGetChallengeAward, { attrType });
  }

  /** The leaders of all towers (0, true), or one tower's ranking. */
  CTowerRankList(attrType: number, isFirst?: boolean): void {
    this.sendRequest(ProtoMap.towerCRankList, { attrType, ...(isFirst && { isFirst }) });
  }
}
