import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { derived, table } from '../ConfigUtil.ts';
import { isOpen } from '../openSystems.ts';
import type { SuitConf } from '../rows/closet.ts';
import type { IllustrationLevelConf } from '../rows/illustrated.ts';
import { SystemInfo } from '../SystemInfo.ts';
import { ClosetConfHelp } from './ClosetConfHelp.ts';

/** What a handbook collects: suits of one quality, or of one attribute. */
export enum eHandbook {
  QUALITY = 1,
  ATTRIBUTE = 2,
}

/** A handbook of levels. */
export interface TypeSuitItem {
  /** Of the first suit in it. */
  id: number;
  type: eHandbook;
  /** The quality or the attribute. */
  typeId: number;
  /** How many suits there are. */
  maxNum: number;
}

/** Plainer suits have no handbook of their own. */
const LEAST_QUALITY = 3;

export class IllustratedConfHelp {
  static getQualityIllustrationConf(quality: number, level: number): IllustrationLevelConf | undefined {
    return quality < LEAST_QUALITY ? undefined : table('QualityIllustrationConf')?.[quality]?.[level];
  }

  static getAttrIllustrationConf(theme: number, level: number): IllustrationLevelConf | undefined {
    return table('AttrIllustrationConf')?.[theme]?.[level];
  }

  static getLevelConf({ type, typeId }: TypeSuitItem, level: number): IllustrationLevelConf | undefined {
    return type === eHandbook.QUALITY
      ? IllustratedConfHelp.getQualityIllustrationConf(typeId, level)
      : IllustratedConfHelp.getAttrIllustrationConf(typeId, level);
  }

  // ---- suits

  /** All of them: those whose reward waits come first. */
  static getSuitConfs(): SuitConf[] {
    return Object.values(table('SuitConf') ?? {}).sort(ClosetConfHelp.sortSuitCloset);
  }

  /** The player owns every piece. */
  static isComplete(suitId: number): boolean {
    const pieces = ClosetConfHelp.getConfListBySuitId(suitId) ?? [];
    return pieces.length > 0 && App.getModel('ClosetModel').getSuitNum(suitId) >= pieces.length;
  }

  /** The reward of a complete suit waits. */
  static getRedPoind(suitId: number): boolean {
    return IllustratedConfHelp.isComplete(suitId) && !App.getModel('IllustratedModel').getISuit(suitId)?.isAwarded;
  }

  /** A reward for a suit waits. */
  static getSuitAllRedPoind(): boolean {
    return isOpen(SystemInfo.TUJIAN_SUIT) && Object.keys(table('SuitConf')).map(Number).some(IllustratedConfHelp.getRedPoind); // biome-ignore format: one rule
  }

  // ---- levels

  /** The finest suits first, then the attributes in their order. */
  static getTypeSuitList(): readonly TypeSuitItem[] {
    return handbooks();
  }

  static getTypeSuitItem(type: eHandbook, typeId: number): TypeSuitItem | null {
    return handbooks().find(book => book.type === type && book.typeId === typeId) ?? null;
  }

  static getSuitTypeList({ type, typeId }: TypeSuitItem): SuitConf[] {
    return IllustratedConfHelp.getSuitConfs().filter(suit => keyOf(suit, type) === typeId);
  }

  /** How many suits the player has collected into the handbook. */
  static getCollectNum(book: TypeSuitItem): number {
    const model = App.getModel('IllustratedModel');
    return IllustratedConfHelp.getSuitTypeList(book).filter(({ id }) => !model.checkCanCollectReward(id, book.type)).length; // biome-ignore format: one rule
  }

  /** A complete suit can be collected into the handbook. */
  static getLevelRedPoind({ type, typeId }: TypeSuitItem): boolean {
    const model = App.getModel('IllustratedModel');
    return Object.values(table('SuitConf')).some(
      suit =>
        keyOf(suit, type) === typeId &&
        model.checkCanCollectReward(suit.id, type) &&
        IllustratedConfHelp.isComplete(suit.id),
    );
  }

  /** A suit can be collected into any of them. */
  static getLevelAllRedPoind(): boolean {
    return isOpen(SystemInfo.TUJIAN_LEVEL) && handbooks().some(IllustratedConfHelp.getLevelRedPoind);
  }

  /** Either, as far as the player can get there. */
  static getSuitAllRedPoint(): boolean {
    if (!isOpen(SystemInfo.TUJIAN)) return false;
    return IllustratedConfHelp.getSuitAllRedPoind() || IllustratedConfHelp.getLevelAllRedPoind();
  }
}

const keyOf = (suit: SuitConf, type: eHandbook) => (type === eHandbook.QUALITY ? suit.quality : suit.mainAttr);

const handbooks = derived(() => {
  const books: TypeSuitItem[] = [];
  for (const suit of Object.values(table('SuitConf') ?? {})) {
    for (const type of [eHandbook.QUALITY, eHandbook.ATTRIBUTE]) {
      const typeId = keyOf(suit, type);
      const book = books.find(one => one.type === type && one.typeId === typeId);
      if (book) book.maxNum++;
      else if (type === eHandbook.ATTRIBUTE || typeId >= LEAST_QUALITY) books.push({ id: suit.id, type, typeId, maxNum: 1 }); // biome-ignore format: one rule
    }
  }
  const order = ({ type, typeId }: TypeSuitItem) => (type === eHandbook.QUALITY ? -typeId : typeId);
  return books.sort((a, b) => a.type - b.type || order(a) - order(b));
});

registerClasses({ IllustratedConfHelp });
