/*
 * Reads the wish tables, decides when the wish red points show, and gathers the treasures of a
 * reward library into groups. The red points compare the configured counts with what WishModel
 * reports as used, and stay off while the system is closed. The groups are made from the library's
 * rows and the closet's suits on first request, then kept per library.
 */
import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { findClass } from '#core/findClass';
import { SettingKey } from '#core/SettingKey';
import { isNewDaySince } from '#core/time/newDay';
import { derived, table } from '../ConfigUtil.ts';
import { GoodsType } from '../itemTypes.ts';
import { isOpen } from '../openSystems.ts';
import type { WishBgIconConf, WishCommConf, WishPoolConf, WishRewardLibConf } from '../rows/wish.ts';
import { eBonus } from '../rules/privilegeCards.ts';
import { SystemInfo } from '../SystemInfo.ts';
import { ClosetConfHelp } from './ClosetConfHelp.ts';

/** Treasures that belong together: those of a suit, or those of one quality without a suit. */
export interface TreasureGroup {
  title?: string;
  items: WishRewardLibConf['goods'][];
  quality: number;
  mainAttr: number;
  treasure: number;
}

export class WishConfHelp {
  static getWishCommConf(): WishCommConf {
    return table('WishCommConf');
  }

  static getWishBgIconList(): WishBgIconConf[] {
    return Object.values(table('WishBgIconConf'));
  }

  static getWishPoolConf(id: number): WishPoolConf | undefined {
    return table('WishPoolConf')[id];
  }

  /** What a library holds, by item id. */
  static geWishRewardConfs(library = 1): Record<number, WishRewardLibConf> {
    return table('WishRewardLibConf')[library]!;
  }

  static getWishRewardConf(itemId: number): WishRewardLibConf | undefined {
    return WishConfHelp.geWishRewardConfs()[itemId];
  }

  static getRewardLibAllItemId(): number[] {
    // Object keys are strings, hence the conversion; an item held by two libraries is listed
    // twice.
    return Object.values(table('WishRewardLibConf')).flatMap(library => Object.keys(library).map(Number));
  }

  static getTreasureConfigs(library = 1): TreasureGroup[] {
    const groups = treasures();
    // Callers get the stored array itself, so whoever changes it changes it for later callers too.
    if (!groups.has(library)) groups.set(library, groupTreasures(WishConfHelp.geWishRewardConfs(library)));
    return groups.get(library)!;
  }

  // ---- red points

  static getFreeRed(): boolean {
    if (!isOpen(SystemInfo.WISH)) return false;
    // Without a model or its info nothing counts as used.
    return WishConfHelp.getWishCommConf().freeWishCount > (App.getModel('WishModel')?.getInfo()?.freeUsed ?? 0);
  }

  /** A wish for an advert is left, and none was made since the day began at five. */
  static getAdRed(): boolean {
    if (!isOpen(SystemInfo.WISH)) return false;
    const more = findClass('WeifareConfHelp')?.getMonthCardBuff(eBonus.WISH_ADVERTS) ?? 0;
    const used = App.getModel('WishModel')?.getInfo()?.adFreeUsed ?? 0;
    // With 2 adverts from the table and 1 from the cards, a third use makes 3 <= 3 and turns the
    // point off.
    if (WishConfHelp.getWishCommConf().freeADWishCount + more <= used) return false;
    // A setting that is missing or not a number becomes 0, since NaN is falsy.
    return isNewDaySince(Number(App.getModel('SettingModel')?.getSetting(SettingKey.WISH_AD_BTN_TIME)) || 0);
  }

  static getAllRed(): boolean {
    return WishConfHelp.getAdRed() || WishConfHelp.getFreeRed();
  }
}

const treasures = derived(() => new Map<number, TreasureGroup[]>());

/** Suits first, by their ids; then the clothes without one, by quality. */
function groupTreasures(library: Record<number, WishRewardLibConf>): TreasureGroup[] {
  const suits: Record<number, TreasureGroup> = {};
  const singles: Record<number, TreasureGroup> = {};
  for (const { goods, treasure } of Object.values(library)) {
    // Goods that are no treasure, are not clothes or have no closet row are left out.
    const garment = treasure && goods.type === GoodsType.Clothes && ClosetConfHelp.getClosetConf(goods.id);
    if (!garment) continue;
    const suit = ClosetConfHelp.getSuitConf(garment.suitId);
    const { quality, mainAttr } = suit ?? garment;
    const [groups, key] = suit ? [suits, suit.id] : [singles, quality];
    // The first garment of a group sets its treasure value, and for singles its mainAttr too, as
    // those share only their quality.
    groups[key] ??= { title: suit?.name, items: [], quality, mainAttr, treasure };
    groups[key].items.push(goods);
  }
  // Both records have whole-number keys, which Object.values walks in ascending order.
  return [...Object.values(suits), ...Object.values(singles)];
}

registerClasses({ WishConfHelp });
