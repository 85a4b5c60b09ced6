import { BaseModel, type EventName } from '#core/ctrl/BaseModel';
import type { SChallenge, SInfo, SRankList, Tower } from '#proto/gen/tower';

declare module '#core/App' {
  interface Models {
    TowerModel: TowerModel;
  }
}

/** The three towers by attribute, as the server has last told them. */
export class TowerModel extends BaseModel {
  static readonly TOWER_INFO_CHANGE: EventName<[SInfo]> = 'TOWER_INFO_CHANGE';
  /** With what came of a challenge. */
  static readonly TOWER_CHALLENGE_CHANGE: EventName<[SChallenge]> = 'TOWER_CHALLENGE_CHANGE';
  static readonly TOWER_RANKLIST_CHANGE: EventName<[SRankList]> = 'TOWER_RANKLIST_CHANGE';

  private readonly towerList = new Map<number, Tower>();
  private readonly rankMap = new Map<number, SRankList>();
  private challengeData?: SChallenge;

  getTower(attrType: number): Tower | undefined {
    return this.towerList.get(attrType);
  }

  getChallengeData(): SChallenge | undefined {
    return this.challengeData;
  }

  getRankData(attrType: number): SRankList | undefined {
    return this.rankMap.get(attrType);
  }

  onTowerInfoChange(info: SInfo): void {
    for (const tower of info.towerList) this.towerList.set(tower.attrType, tower);
    this.dispatch(TowerModel.TOWER_INFO_CHANGE, info);
  }

  onTowerChallengeChange(reply: SChallenge): void {
    this.challengeData = reply;
    const { attrType, level } = reply;
    this.towerList.set(attrType, { suit: null, ...this.towerList.get(attrType), attrType, level });
    this.dispatch(TowerModel.TOWER_CHALLENGE_CHANGE, reply);
  }

  onTowerRankListChange(list: SRankList): void {
    this.rankMap.set(list.attrType, list);
    this.dispatch(TowerModel.TOWER_RANKLIST_CHANGE, list);
  }
}
