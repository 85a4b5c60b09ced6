import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import type { Business } from '#proto/gen/business';
import { table } from '../ConfigUtil.ts';
import type { BusinessExpandConf, BusinessTargetConf } from '../rows/business.ts';
import { BusinessTables } from './BusinessTables.ts';

/** What an expansion does: it multiplies the income, or takes some percent off the price of a level. */
export enum BusinessBuffEffect {
  RES_OUTPUT_DOUBLE = 1,
  UP_EXPEND_REDUCE,
}

/** Expansions, targets and links of the shops. No window shows them, and the demo world has none. */
export class BusinessBuffs extends BusinessTables {
  static getBusinessExpandConf(id: number): BusinessExpandConf | undefined {
    return table('BusinessExpandConf')[id];
  }

  static getBusinessExpandConfs(): Record<number, BusinessExpandConf> {
    return table('BusinessExpandConf');
  }

  static getTaskConfs(businessId: number): Record<number, BusinessTargetConf> {
    return table('BusinessTargetConf')[businessId] ?? {};
  }

  static getMaxTaskId(businessId: number): number {
    return Math.max(0, ...Object.values(BusinessBuffs.getTaskConfs(businessId)).map(target => target.targetId));
  }

  static getLinkageConf(id: number): { id: number } | undefined {
    return Object.values(table('BusinessLinkConf')).find(link => link.id === id);
  }

  static getBusinessThemeConfs(theme: number): Record<number, object> | undefined {
    return table('BusinessThemeConf')[theme];
  }

  static getBusinessThemeConf(theme: number, id: number): object | undefined {
    return BusinessBuffs.getBusinessThemeConfs(theme)?.[id];
  }

  static getBusinessProductAnalyseAnimConf(id: number): object | undefined {
    return table('BusinessProductAnalyseAnimConf')[id];
  }

  static getBusinessProductAnalyseAnimList(): object[] {
    return Object.values(table('BusinessProductAnalyseAnimConf'));
  }

  /** What the income is multiplied by ("1"), or the price of a level ("2"). */
  static getBuffData(expands: readonly number[], kind: '1' | '2'): number {
    const buffs = expands.map(id => BusinessBuffs.getBusinessExpandConf(id)?.buff);
    const values = buffs.flatMap(buff => (buff?.[0] === Number(kind) ? [buff[1]] : []));
    if (Number(kind) === BusinessBuffEffect.RES_OUTPUT_DOUBLE) return values.reduce((all, value) => all * value, 1);
    return 1 - values.reduce((all, value) => all + value, 0) / 100;
  }

  static getBuffStr([kind, value]: readonly [kind: number, value: number]): string {
    if (kind === BusinessBuffEffect.RES_OUTPUT_DOUBLE) return `${App._T.find('INCOME')}x${value}`;
    if (kind === BusinessBuffEffect.UP_EXPEND_REDUCE) return `${App._T.find('LEVEL_COMSUME')}${value}%`;
    return '';
  }

  /** What the special shop and the reached targets multiply the shop's income by. */
  static getElseSysBuff(businessId: number): number {
    return App.getModel('ShopModel').getShopSpBuff() * App.getModel('BusinessModel').getTaskBuff(businessId);
  }

  /** How many levels the player's gold pays for, at least one; or the given number. */
  static getMultiple({ businessId, level, expands }: Business, override?: number): number {
    if (override) return override;
    const gold = App.getModel('RoleModel').attrValue(AttrEnum.goldCoin) ?? 0;
    const factor = BusinessBuffs.getBuffData(expands, '2');
    let count = 0;
    for (let cost = 0; ; count++) {
      const row = BusinessBuffs.getBusinessLevelConf(businessId, level + count);
      if (!row || !BusinessBuffs.getBusinessLevelConf(businessId, level + count + 1)) break;
      cost += row.nextCost * factor;
      if (cost > gold) break;
    }
    return Math.max(1, count);
  }
}
