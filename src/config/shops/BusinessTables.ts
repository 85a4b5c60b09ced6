import { derived, table } from '../ConfigUtil.ts';
import type {
  BusinessCommConf,
  BusinessConf,
  BusinessDecorateConf,
  BusinessLevelConf,
  BusinessProductConf,
  BusinessProductLevelConf,
} from '../rows/business.ts';

/** The rows of the shops' tables, and what follows from them alone. */
export class BusinessTables {
  /** All shops, in the order in which they open: the street. */
  static readonly getBusinessConfs = derived((): readonly BusinessConf[] =>
    Object.values(table('BusinessConf')).sort((a, b) => a.unlockOrder - b.unlockOrder),
  );

  private static readonly stages = derived(() => byShop(table('BusinessDecorateConf')));
  private static readonly products = derived(() => byShop(table('BusinessProductConf')));

  static getBusinessConf(id: number): BusinessConf | undefined {
    return table('BusinessConf')[id];
  }

  /** The shop's place in the street, from 0, which is that of its tab; -1 for one that doesn't exist. */
  static getBuildTabIndex(id: number): number {
    return BusinessTables.getBusinessConfs().findIndex(row => row.id === id);
  }

  static getBusinessLevelConf(id: number, level: number): BusinessLevelConf | undefined {
    return BusinessTables.getBusinessLevelConfs(id)?.[level];
  }

  static getBusinessLevelConfs(id: number): Record<number, BusinessLevelConf> | undefined {
    return table('BusinessLevelConf')[id];
  }

  /** Where a building stands on the map: by the decoration that it shows, or by its shop's id * 100. */
  static getBusinessPos(id: number): { x: number; y: number } | undefined {
    return table('BusinessPosConf')[id]?.pos;
  }

  static getBusinessCommConf(): BusinessCommConf {
    return table('BusinessCommConf');
  }

  // ---- stages

  static getBusinessDecorateConf(id: number): BusinessDecorateConf | undefined {
    return table('BusinessDecorateConf')[id];
  }

  static getBusinessConfDressList(businessId: number): readonly BusinessDecorateConf[] {
    return BusinessTables.stages().get(businessId) ?? [];
  }

  /** The level at which the shop can be renovated to this stage. */
  static getDecorateActivateLv(id: number): number {
    const stages = BusinessTables.getBusinessConfDressList(BusinessTables.getBusinessDecorateConf(id)?.businessId ?? 0);
    return stages[stages.findIndex(stage => stage.id === id) - 1]?.level ?? 1;
  }

  // ---- products

  static getBusinessProducts(businessId: number): readonly BusinessProductConf[] {
    return BusinessTables.products().get(businessId) ?? [];
  }

  static getBusinessProductConf(id: number): BusinessProductConf | undefined {
    return table('BusinessProductConf')[id];
  }

  static getBusinessProductLevelConf(id: number, level: number): BusinessProductLevelConf | undefined {
    return table('BusinessProductLevelConf')[id]?.[level];
  }

  static getBusinessProductTypeConf(id: number): { name: string } | undefined {
    return table('BusinessProductTypeConf')[id];
  }
}

function byShop<T extends { businessId: number }>(rows: Record<number, T>): Map<number, T[]> {
  const shops = new Map<number, T[]>();
  for (const row of Object.values(rows)) shops.set(row.businessId, [...(shops.get(row.businessId) ?? []), row]);
  return shops;
}
