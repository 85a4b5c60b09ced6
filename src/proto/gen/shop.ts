// Made from shop.proto by "npm run proto". Change it there.
import { type MessageType, message } from '../message.ts';

export interface ShopItem {
  id: number;
  bought: number;
  lastBuyTime: number;
}
export const ShopItem: MessageType<ShopItem> = message('shop.ShopItem', [
  [1, 'id', 'int32'],
  [2, 'bought', 'int32'],
  [3, 'lastBuyTime', 'int32'],
]);

export interface SpShopBusinessBuff {
  multi: number;
  count: number;
}
export const SpShopBusinessBuff: MessageType<SpShopBusinessBuff> = message('shop.SpShopBusinessBuff', [
  [1, 'multi', 'int32'],
  [2, 'count', 'int32'],
]);

export interface RechargeItem {
  id: number;
  count: number;
}
export const RechargeItem: MessageType<RechargeItem> = message('shop.RechargeItem', [
  [1, 'id', 'int32'],
  [2, 'count', 'int32'],
]);

export interface SSpShopList {
  list: ShopItem[];
  buffs: SpShopBusinessBuff[];
  rList: RechargeItem[];
}
export const SSpShopList: MessageType<SSpShopList> = message('shop.SSpShopList', [
  [1, 'list', [() => ShopItem]],
  [2, 'buffs', [() => SpShopBusinessBuff]],
  [3, 'rList', [() => RechargeItem]],
]);

export interface SInfo {
  checkedList: number[];
  dailyBuyCntList: SInfo_BuyCnt[];
  totalBuyCntList: SInfo_BuyCnt[];
  groupBuyCntList: SInfo_GroupBuyCnt[];
}
export const SInfo: MessageType<SInfo> = message('shop.SInfo', [
  [1, 'checkedList', ['int32']],
  [2, 'dailyBuyCntList', [() => SInfo_BuyCnt]],
  [3, 'totalBuyCntList', [() => SInfo_BuyCnt]],
  [4, 'groupBuyCntList', [() => SInfo_GroupBuyCnt]],
]);

export interface SInfo_BuyCnt {
  id: number;
  cnt: number;
}
export const SInfo_BuyCnt: MessageType<SInfo_BuyCnt> = message('shop.SInfo.BuyCnt', [
  [1, 'id', 'int32'],
  [2, 'cnt', 'int32'],
]);

export interface SInfo_GroupBuyCnt {
  groupId: number;
  surplusCnt: number;
  addCnt: number;
}
export const SInfo_GroupBuyCnt: MessageType<SInfo_GroupBuyCnt> = message('shop.SInfo.GroupBuyCnt', [
  [1, 'groupId', 'int32'],
  [2, 'surplusCnt', 'int32'],
  [3, 'addCnt', 'int32'],
]);

export interface CAddGroupSurplusCnt {
  groupId: number;
  count: number;
}
export const CAddGroupSurplusCnt: MessageType<CAddGroupSurplusCnt> = message('shop.CAddGroupSurplusCnt', [
  [1, 'groupId', 'int32'],
  [2, 'count', 'int32'],
]);

export interface CSpBuy {
  id: number;
}
export const CSpBuy: MessageType<CSpBuy> = message('shop.CSpBuy', [
  [1, 'id', 'int32'],
]);

export interface CClothesBuy {
  id: number;
  count: number;
}
export const CClothesBuy: MessageType<CClothesBuy> = message('shop.CClothesBuy', [
  [1, 'id', 'int32'],
  [2, 'count', 'int32'],
]);

export type SClothesBuy = Record<never, never>;
export const SClothesBuy: MessageType<SClothesBuy> = message('shop.SClothesBuy');

export type CCheck = Record<never, never>;
export const CCheck: MessageType<CCheck> = message('shop.CCheck');
