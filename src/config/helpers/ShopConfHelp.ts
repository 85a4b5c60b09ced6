import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { DateUtils } from '#core/time/DateUtils';
import { derived, table } from '../ConfigUtil.ts';
import { ItemDataFactory } from '../ItemData.ts';
import type { Award } from '../rows/award.ts';
import type { ClosetConf, SuitConf } from '../rows/closet.ts';
import type { PlotSectionConf } from '../rows/plot.ts';
import type { ClothesShopConf, ClothesShopMiscConf, SpShopConf, SpShopCountConf } from '../rows/shop.ts';

/** A garment on the rails of the clothes shop. */
export interface ShopGarment {
  suitConf: SuitConf | undefined;
  closetConf: ClosetConf;
  clothesShopConf: ClothesShopConf;
  isNew: number;
}

/** The rail of the limited groups; the others are named by the kind of their clothes. */
export const LIMITED = 0;

export class ShopConfHelp {
  // ---- clothes

  static getClothesShopConf(id: number): ClothesShopConf | undefined {
    return table('ClothesShopConf')?.[id];
  }

  static getClothesShopMiscConf(): ClothesShopMiscConf {
    return table('ClothesShopMiscConf');
  }

  /** Whether a section of the story lies past the one with which the clothes shop opens. */
  static isPastClothesShop({ chapterId, section }: Pick<PlotSectionConf, 'chapterId' | 'section'>): boolean {
    const [chapter, last] = ShopConfHelp.getClothesShopMiscConf().unLock;
    return chapterId > chapter || (chapterId === chapter && section > last);
  }

  /** The price of the n-th purchase that she adds today to a limited group. */
  static getShopGroupCntConf(n: number): { costs: Award[] } | undefined {
    return table('ClothesShopGroupCntConf')?.[n];
  }

  static getShopGroupCntMaxBuy(): number {
    return Object.keys(table('ClothesShopGroupCntConf') ?? {}).length;
  }

  /** What hangs on one rail: first what can be bought, then what is still locked, last what is sold out. */
  static getConfListByType(type: number): ShopGarment[] {
    const rank = ({ clothesShopConf }: ShopGarment) =>
      2 * Number(ShopConfHelp.isSoldOut(clothesShopConf)) + Number(ShopConfHelp.isLocked(clothesShopConf));
    return (rails().get(type) ?? [])
      .map(garment => ({ garment, rank: rank(garment) }))
      .sort((a, b) => a.rank - b.rank || a.garment.clothesShopConf.id - b.garment.clothesShopConf.id)
      .map(({ garment }) => garment);
  }

  static isSoldOut({ id, totalBuyLimit }: ClothesShopConf): boolean {
    return totalBuyLimit > 0 && App.getModel('ShopModel').getTotalBuyCnt(id) >= totalBuyLimit;
  }

  /** The story hasn't shown it yet. */
  static isLocked({ sectionId }: ClothesShopConf): boolean {
    return sectionId >= App.getModel('PlotModel').getSectionId();
  }

  static getIsShopSpClothes(clothesId: number): boolean {
    return (rails().get(LIMITED) ?? []).some(({ clothesShopConf }) => clothesShopConf.clothesId === clothesId);
  }

  // ---- free supplies

  static getSpShopConf(): Record<number, SpShopConf> {
    return table('SpShopConf') ?? {};
  }

  static getSpShopCountConf(id: number, take: number): SpShopCountConf | undefined {
    return table('SpShopCountConf')?.[id]?.[take];
  }

  static getSpShopMiscConf(): object {
    return table('SpShopMiscConf');
  }

  /** What the next take of a supply brings; once there is none left, what the last one has brought. */
  static getNextSupply({ id, max }: SpShopConf): Award | undefined {
    const take = Math.min(App.getModel('ShopModel').getSpBought(id) + 1, max);
    return ShopConfHelp.getSpShopCountConf(id, take)?.reward[0];
  }

  /** The amount of the next supply in this place of the special shop, as it is shown. */
  static getSpShopCount(index: number): number | string {
    const row = App.getModel('ShopModel').getSpShopList()[index];
    const gift = row && ShopConfHelp.getNextSupply(row);
    return gift ? ItemDataFactory.getItemDataBySerData(gift).getShowNum() : 0;
  }

  /** The seconds until the next take; none or less when there is nothing to wait for. */
  static getSpTime(id: number): number {
    const { bought = 0, lastBuyTime = 0 } = App.getModel('ShopModel').getSpShopData(id) ?? {};
    if (!bought) return 0;
    const since = -DateUtils.getLeftTime(DateUtils.formatClientTime(lastBuyTime)) / 1000;
    return (ShopConfHelp.getSpShopCountConf(id, bought)?.cd ?? 0) - since;
  }
}

const rails = derived(() => {
  const byType = new Map<number, ShopGarment[]>();
  for (const clothesShopConf of Object.values(table('ClothesShopConf') ?? {})) {
    const closetConf = table('ClosetConf')[clothesShopConf.clothesId]!;
    const type = clothesShopConf.isSp ? LIMITED : closetConf.type;
    const garment = { suitConf: table('SuitConf')[closetConf.suitId], closetConf, clothesShopConf, isNew: 0 };
    byType.set(type, [...(byType.get(type) ?? []), garment]);
  }
  return byType;
});

registerClasses({ ShopConfHelp });
