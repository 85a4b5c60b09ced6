import { type ItemData, ItemDataFactory } from '#config/ItemData';
import { eItemType, eVirtualType } from '#config/itemTypes';
import type { Award } from '#config/rows/award';
import type { ShopGoodsConf } from '#config/rows/shop';
import { goodsPrice } from '#config/rules/goodsPrice';
import { App } from '#core/App';
import type { AttrEnum } from '#core/AttrEnum';
import { RoleAttrConst } from '#core/RoleAttrConst';
import { formatLang } from '#core/texts/StringUtils';

/** How much of a price's currency the player has; anything else than money is never short here. */
export function balanceOf({ type, id }: Pick<Award, 'type' | 'id'>): number {
  switch (type) {
    case eItemType.VIRTUAL_MONEY:
      return attributeValue(RoleAttrConst.getVirtualTypeKey(id));
    case eItemType.PASS_COIN:
      return App.getModel('PassCheckModel').getPassCoin();
    case eItemType.ARENA_COIN:
      return App.getModel('ArenaModel').getArenaCoin();
    case eItemType.ARENA_PRE_COIN:
      return App.getModel('ArenaModel').getArenaCoin(true);
    case eItemType.GUILD_COIN:
      return App.getModel('GuildModel').getGuildCoin();
    default:
      return Number.POSITIVE_INFINITY;
  }
}

/** What one purchase costs now: the server may ask for another price than the table. */
export function priceOf(row: ShopGoodsConf): Award {
  return App.getModel('StoreModel').getGoodsData(row.type, row.id)?.price ?? goodsPrice(row);
}

export function attributeValue(attribute: AttrEnum): number {
  return Number(App.getModel('RoleModel').attrValue(attribute) ?? 0);
}

export function currencyItem(currency: eVirtualType): ItemData {
  return ItemDataFactory.getItemData(currency, eItemType.VIRTUAL_MONEY);
}

/** The currency that an attribute holds. */
export function currencyOf(attribute: AttrEnum): eVirtualType {
  const all = [eVirtualType.diamond, eVirtualType.starCoin, eVirtualType.goldCoin, eVirtualType.redDiamond];
  return all.find(currency => RoleAttrConst.getVirtualTypeKey(currency) === attribute) ?? eVirtualType.diamond;
}

/** "紫钻不足" */
export function shortOf(name: string): string {
  return formatLang(App._T.find('PopTips25'), name);
}
