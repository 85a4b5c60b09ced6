import { IllustratedEvents } from '#common/events/IllustratedEvents';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { eHandbook } from '#config/helpers/IllustratedConfHelp';
import { App } from '#core/App';
import type { IllustrationSuit, SIllustrationLevelInfo } from '#proto/gen/closet';

declare module '#core/App' {
  interface Models {
    IllustratedModel: IllustratedModel;
  }
}

/** The level of a handbook, and what has been gathered for the next one. */
export interface HandbookLevel {
  level: number;
  exp: number;
}

/** The handbook of the player's clothes. */
export class IllustratedModel extends IllustratedEvents {
  private readonly suits = new Map<number, IllustrationSuit>();
  /** By kind and key. Until the server has told of them there are none. */
  private levels: Record<eHandbook, Map<number, HandbookLevel>> | null = null;

  getISuit(suitId: number): IllustrationSuit | undefined {
    return this.suits.get(suitId);
  }

  /** How many pieces are still missing. */
  checkSuitLessNum(suitId: number): number {
    const pieces = ClosetConfHelp.getConfListBySuitId(suitId) ?? [];
    return pieces.length - App.getModel('ClosetModel').getSuitNum(suitId);
  }

  /** The suit has not been collected into the handbook of that kind yet. */
  checkCanCollectReward(suitId: number, type: eHandbook): boolean {
    const suit = this.suits.get(suitId);
    return !(type === eHandbook.QUALITY ? suit?.qualityCollected : suit?.attrCollected);
  }

  get hasLevels(): boolean {
    return this.levels !== null;
  }

  /** By quality (1) or by attribute (2). */
  getLevelData(type: eHandbook, key: number): HandbookLevel | undefined {
    return this.levels?.[type].get(key);
  }

  // ---- what the server tells

  onIllustrationInfoChange(suits: readonly IllustrationSuit[]): void {
    for (const suit of suits) this.suits.set(suit.id, suit);
    this.dispatch(IllustratedModel.ILLUSTRATION_INFO_CHANGE, suits);
  }

  onIllustrationGetAward(suit: IllustrationSuit): void {
    this.suits.set(suit.id, suit);
    this.dispatch(IllustratedModel.ILLUSTRATION_GETAWARD_CHANGE, suit);
  }

  onIllustrationLevelInfo(info: SIllustrationLevelInfo): void {
    const isFirst = !this.hasLevels;
    this.levels ??= { [eHandbook.QUALITY]: new Map(), [eHandbook.ATTRIBUTE]: new Map() };
    for (const one of info.qualityList) this.levels[eHandbook.QUALITY].set(one.quality, one);
    for (const one of info.attrList) this.levels[eHandbook.ATTRIBUTE].set(one.attrType, one);
    this.dispatch(IllustratedModel.ILLUSTRATION_LEVEL_CHANGE, info);
    const themes = info.attrList.map(({ attrType }) => attrType);
    if (themes.length && !isFirst) this.dispatch(IllustratedModel.ILLUSTRATION_THEME_LVUP, themes);
  }
}
