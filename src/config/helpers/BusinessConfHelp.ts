import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { overLengthChangeEx } from '#core/numbers/numberTexts';
import { DateUtils } from '#core/time/DateUtils';
import type { Business, Product } from '#proto/gen/business';
import { table } from '../ConfigUtil.ts';
import type { BusinessProductConf } from '../rows/business.ts';
import { BusinessBuffs } from '../shops/BusinessBuffs.ts';
import { eBusinessState, eMakeState, eProductState, eShopState, LOCKED } from '../shops/businessStates.ts';
import { goldAnHour, heartCoinsAnHour } from '../shops/shopFigures.ts';

/** A product as lists hold it: one that has never been made has only its id. */
export type ProductEntry = Pick<Product, 'productId'> & Partial<Product>;

/** A place for a promoted product. */
export interface PromotePlace {
  /** From 1. */
  id: number;
  businessId: number;
}

/** What can be done about the shops, and what they earn. The server decides; this is what the player sees. */
export class BusinessConfHelp extends BusinessBuffs {
  // ---- what can be done

  static getBusinessState(shop: Business): eBusinessState | typeof LOCKED {
    const { businessId, level, state, stateFinishTime, decoration } = shop;
    switch (state) {
      case eShopState.none:
        return BusinessConfHelp.isReady(businessId) ? eBusinessState.CanBuild : LOCKED;
      case eShopState.open:
        // The last stage may end where the levels do: then it still has to be renovated.
        if (level && BusinessConfHelp.getBusinessDecorateConf(decoration)?.level === level) {
          return eBusinessState.canPainting;
        }
        return BusinessConfHelp.getBusinessLevelConf(businessId, level + 1)
          ? eBusinessState.upgrade
          : eBusinessState.fullLv;
      default:
        return secondsUntil(stateFinishTime) <= 0 ? eBusinessState.completed : (state as number);
    }
  }

  /** Whether the shops before this one have come as far as it asks for. */
  static isReady(businessId: number): boolean {
    const asked = BusinessConfHelp.getBusinessConf(businessId)?.preBusinessLevel ?? [];
    const before = App.getModel('BusinessModel').getLockBusinessList(businessId);
    return before.every(({ data }, i) => data.level >= (asked[i] ?? 0));
  }

  static getProductState({ productId, level = 0, state, stateFinishTime = 0 }: ProductEntry): eProductState {
    const row = BusinessConfHelp.getBusinessProductConf(productId)!;
    const shop = App.getModel('BusinessModel').getBusinessData(row.businessId);
    if (!state) {
      return row.makeCost?.[0] || (shop?.level ?? 0) >= row.makeLevel ? eProductState.canMake : eProductState.locked;
    }
    if (state !== eMakeState.made) return secondsUntil(stateFinishTime) <= 0 ? eProductState.completed : state;
    if (!BusinessConfHelp.getBusinessProductLevelConf(productId, level + 1)) return eProductState.fullLv;
    const most = BusinessConfHelp.getBusinessDecorateConf(shop?.decoration ?? 0)?.productMaxLevel ?? 0;
    return level < most ? eProductState.canUpgrade : eProductState.capped;
  }

  /** The products that a shop of this level shows: those to come, then those that can be made, then the others. */
  static getBusinessProductConfMap(businessId: number, level: number): ProductEntry[] {
    const groups: [soon: ProductEntry[], now: ProductEntry[], made: ProductEntry[]] = [[], [], []];
    for (const row of BusinessConfHelp.getBusinessProducts(businessId)) {
      const { productId, makeLevel, predictLevel } = row;
      const product = App.getModel('BusinessModel').getProductData(businessId, productId);
      if (!product && level < predictLevel && !(row.makeCost?.[0] && hasDrawing(row))) continue;
      if (product && product.state !== eMakeState.making) groups[2].push(product);
      else groups[level >= makeLevel ? 1 : 0].push(product ?? { productId });
    }
    return groups.flat();
  }

  // ---- what they earn

  /** Gold an hour; nothing for a level that doesn't exist. */
  static getGodeCount(shop: Business, level: number): number | undefined {
    return goldAnHour(table, shop, level);
  }

  /** Heart coins an hour, shortened. */
  static getDiamondCount(shop: Business): number | string {
    return overLengthChangeEx(heartCoinsAnHour(table, shop), 3);
  }

  // ---- places for promoted products

  /** All that the shop will ever have. Place n stands at n - 1. */
  static getBusinessProPosList(businessId: number): PromotePlace[] {
    const places: PromotePlace[] = [];
    for (const { proPos } of BusinessConfHelp.getBusinessConfDressList(businessId)) {
      for (const id of proPos) places[id - 1] = { id, businessId };
    }
    return places;
  }

  /** Whether the place is open, and the stage that opens it. */
  static getBusinessProPosIsLock(businessId: number, placeId: number): [isOpen: boolean, stage: number] {
    const stages = BusinessConfHelp.getBusinessConfDressList(businessId);
    const index = stages.findLastIndex(({ proPos }) => proPos.includes(placeId));
    if (index < 0) return [false, 0];
    const { decoration = 0 } = App.getModel('BusinessModel').getBusinessData(businessId) ?? {};
    return [decoration >= stages[index]!.id, index + 1];
  }

  // ---- red points

  /** A product can be made, or waits to be finished. */
  static getBusinessItemRed(businessId: number): boolean {
    const shop = App.getModel('BusinessModel').getBusinessData(businessId);
    if (!shop) return false;
    return BusinessConfHelp.getBusinessProductConfMap(businessId, shop.level).some(BusinessConfHelp.getProductRed);
  }

  static getProductRed(product: ProductEntry): boolean {
    const state = BusinessConfHelp.getProductState(product);
    if (state === eProductState.completed) return true;
    return state === eProductState.canMake && hasDrawing(BusinessConfHelp.getBusinessProductConf(product.productId)!);
  }

  static getBusinessCityRed(businessId: number): boolean {
    const model = App.getModel('BusinessModel');
    if (model.getNewId() === businessId) return true;
    const shop = model.getBusinessData(businessId);
    if (!shop) return false;
    const state = BusinessConfHelp.getBusinessState(shop);
    if (state === eBusinessState.CanBuild || state === eBusinessState.completed) return true;
    return BusinessConfHelp.getBusinessItemRed(businessId);
  }
}

/** Whole seconds until a moment that the server has told; 0 or less once it has come. */
export function secondsUntil(end: number): number {
  return Math.floor(DateUtils.getLeftTime(DateUtils.formatClientTime(end)) / DateUtils.MS_PER_SECOND);
}

/** The bag holds what making the product takes, if it takes anything. */
function hasDrawing({ makeCost }: BusinessProductConf): boolean {
  const cost = makeCost?.[0];
  return !cost || App.getModel('BagModel').getItemNum(cost.id) >= cost.count;
}

registerClasses({ BusinessConfHelp });
