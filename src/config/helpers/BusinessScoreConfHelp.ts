import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import type { Business } from '#proto/gen/business';
import { table } from '../ConfigUtil.ts';
import type { BusinessScoreCommConf, BusinessScoreConf } from '../rows/business.ts';
import { scoreOf } from '../shops/shopFigures.ts';
import { BusinessConfHelp } from './BusinessConfHelp.ts';

/** What a remark of the public is about. */
export enum eScoreMeasure {
  shopLevel = 1,
  productLevels,
  /** The stage whose look the shop shows. */
  look,
}

/** The bar ends above the target, by this factor. */
const BAR = 1.2;

/** How the public judges the shops. */
export class BusinessScoreConfHelp {
  static getBusinessScoreConf(businessId: number, num: number): BusinessScoreConf | undefined {
    return table('BusinessScoreConf')[businessId]?.[num];
  }

  static getBusinessScoreConfs(businessId: number): BusinessScoreConf[] {
    return Object.values(table('BusinessScoreConf')[businessId] ?? {}).sort((a, b) => a.num - b.num);
  }

  static getBusinessScoreConfCnt(businessId: number): number {
    return BusinessScoreConfHelp.getBusinessScoreConfs(businessId).length;
  }

  static getBusinessScoreCommConf(): BusinessScoreCommConf {
    return table('BusinessScoreCommConf');
  }

  // ---- the score

  static getScore(shop: Business): number {
    return scoreOf(table, shop);
  }

  /** How far the score fills the bar, in percent. */
  static getPercent(score: number, target: number): number {
    return Math.min(100, Math.ceil((score / Math.floor(BAR * target)) * 100));
  }

  // ---- remarks

  static getBusinessScoreCommentDes(businessId: number, commentId: number): string {
    const { type, level, des } = table('BusinessScoreCommentConf')[commentId]!;
    return des[BusinessScoreConfHelp.getIsComment(businessId, type, level)];
  }

  /** Whether the shop has come so far: 1 or 0. */
  static getIsComment(businessId: number, type: eScoreMeasure, level: number): 0 | 1 {
    return measure(App.getModel('BusinessModel').getBusinessData(businessId), type) >= level ? 1 : 0;
  }
}

function measure(shop: Business | undefined, type: eScoreMeasure): number {
  if (type === eScoreMeasure.shopLevel) return shop?.level ?? 0;
  if (type === eScoreMeasure.productLevels) return shop?.productList.reduce((sum, { level }) => sum + level, 0) ?? 0;
  if (!shop?.activeDecoration) return 1;
  const stages = BusinessConfHelp.getBusinessConfDressList(shop.businessId);
  return stages.findIndex(({ id }) => id === shop.activeDecoration) + 1;
}

registerClasses({ BusinessScoreConfHelp });
