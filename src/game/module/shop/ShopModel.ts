import { ShopEvents } from '#common/events/ShopEvents';
import { ShopConfHelp } from '#config/helpers/ShopConfHelp';
import type { SpShopConf } from '#config/rows/shop';
import type {
  RechargeItem,
  SClothesBuy,
  ShopItem,
  SInfo,
  SInfo_GroupBuyCnt,
  SpShopBusinessBuff,
} from '#proto/gen/shop';

declare module '#core/App' {
  interface Models {
    ShopModel: ShopModel;
  }
}

/** What the player has bought in the shops, today and altogether. */
export class ShopModel extends ShopEvents {
  private readonly supplies = new Map<number, ShopItem>();
  private readonly packs = new Map<number, RechargeItem>();
  private buff: SpShopBusinessBuff | undefined;
  private info: SInfo | undefined;

  // ---- what the server tells

  onShopSpShopListChange(list: readonly ShopItem[]): void {
    for (const item of list) this.supplies.set(item.id, item);
    this.dispatch(ShopEvents.SHOP_INFO_CHANGE, list);
  }

  onShopSpShopBuffsChange([buff]: readonly SpShopBusinessBuff[]): void {
    if (!buff) return;
    this.buff = buff;
    this.dispatch(ShopEvents.SHOP_SPBUFF_CHANGE, buff);
  }

  /** An empty list means that none has been bought today. */
  onShopWishListChange(list: readonly RechargeItem[]): void {
    if (!list.length) this.packs.clear();
    for (const item of list) this.packs.set(item.id, item);
    this.dispatch(ShopEvents.SHOP_WISH_INFO_CHANGE, list);
  }

  onShopInfoChange(info: SInfo): void {
    this.info = info;
    this.dispatch(ShopEvents.SHOP_SPBUFF_CHANGE, info);
  }

  onSClothesBuy(reply: SClothesBuy): void {
    this.dispatch(ShopEvents.SHOP_CLOTHES_BUY_CHANGE, reply);
  }

  // ---- free supplies and daily packs

  /** In the order of their ids. */
  getSpShopList(): readonly SpShopConf[] {
    return Object.values(ShopConfHelp.getSpShopConf());
  }

  /** The same as a list of its own. */
  getShopList(): SpShopConf[] {
    return [...this.getSpShopList()];
  }

  getSpShopData(id: number): ShopItem | undefined {
    return this.supplies.get(id);
  }

  /** How often a supply has been taken today. */
  getSpBought(id: number): number {
    return this.supplies.get(id)?.bought ?? 0;
  }

  /** How often a daily pack has been bought today. */
  getWishShopData(chargeId: number): number {
    return this.packs.get(chargeId)?.count ?? 0;
  }

  /** By how much the special shop multiplies the incomes of the others. */
  getShopSpBuff(): number {
    return this.buff ? this.buff.multi ** this.buff.count : 1;
  }

  // ---- clothes

  getDailyBuyCnt(id: number): number {
    return this.info?.dailyBuyCntList.find(bought => bought.id === id)?.cnt ?? 0;
  }

  getTotalBuyCnt(id: number): number {
    return this.info?.totalBuyCntList.find(bought => bought.id === id)?.cnt ?? 0;
  }

  /** What is left today of a limited group, and how much of it she has added. */
  getGroupBuyCnt(groupId: number): SInfo_GroupBuyCnt | undefined {
    return this.info?.groupBuyCntList.find(group => group.groupId === groupId);
  }

  getIsNew(id: number): boolean {
    return !this.info?.checkedList.includes(id);
  }
}
