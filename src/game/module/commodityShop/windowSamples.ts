import type { ViewConf } from '#common/ViewConf';
import { AdType } from '#config/AdType';

/** What the windows of this folder are opened with by those who only want to see them. */
export default {
  CommodityShopSPXP: () => [AdType.COMMODITY_SHOP, 1],
} satisfies Partial<Record<keyof typeof ViewConf, () => unknown[]>>;
