// Made from store.proto by "npm run proto". Change it there.
import { type MessageType, message } from '../message.ts';
import * as comm from './comm.ts';

export interface Goods {
  id: number;
  price: comm.Award | null;
  buyCount: number;
}
export const Goods: MessageType<Goods> = message('store.Goods', [
  [1, 'id', 'int32'],
  [2, 'price', () => comm.Award],
  [3, 'buyCount', 'int32'],
]);

export interface CGetGoodsList {
  type: number;
}
export const CGetGoodsList: MessageType<CGetGoodsList> = message('store.CGetGoodsList', [
  [1, 'type', 'int32'],
]);

export interface SGoodsList {
  type: number;
  goodsList: Goods[];
}
export const SGoodsList: MessageType<SGoodsList> = message('store.SGoodsList', [
  [1, 'type', 'int32'],
  [2, 'goodsList', [() => Goods]],
]);

export interface CBuyGoods {
  type: number;
  id: number;
  count: number;
  hideAward: boolean;
}
export const CBuyGoods: MessageType<CBuyGoods> = message('store.CBuyGoods', [
  [1, 'type', 'int32'],
  [2, 'id', 'int32'],
  [3, 'count', 'int32'],
  [4, 'hideAward', 'bool'],
]);

export interface CBatchBuyGoods {
  buy: CBuyGoods[];
}
export const CBatchBuyGoods: MessageType<CBatchBuyGoods> = message('store.CBatchBuyGoods', [
  [1, 'buy', [() => CBuyGoods]],
]);

export type CDiscountInfo = Record<never, never>;
export const CDiscountInfo: MessageType<CDiscountInfo> = message('store.CDiscountInfo');

export interface SDiscountInfo {
  weekCardUseCnt: number;
  monthCardUseCnt: number;
}
export const SDiscountInfo: MessageType<SDiscountInfo> = message('store.SDiscountInfo', [
  [1, 'weekCardUseCnt', 'int32'],
  [2, 'monthCardUseCnt', 'int32'],
]);
