import type { Award } from './award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    /** By attribute and floor. */
    TowerConf: Record<number, Record<number, TowerConf>>;
    TowerMiscConf: TowerMiscConf;
  }
}

/** A floor of a tower. */
export interface TowerConf {
  id: number;
  level: number;
  /** 1 charm, 2 grace, 3 lively. */
  attrType: number;
  /** What clears it. */
  power: number;
  awards: Award[];
  /** What helps: how far the handbook, the trips and the cards should be. */
  illustratedLv: number;
  scheduleLv: number;
  guardHearAttr: number;
}

export interface TowerMiscConf {
  /** From this floor on she may skip the show. */
  openJumbChallengeCnt: number;
}
