// Made from business.proto by "npm run proto". Change it there.
import { type MessageType, message } from '../message.ts';

/**
 * The modules for expsummary, friend and giftgame export an SInfo too, each with other fields.
 * Alias the import when two of them are needed together.
 */
export interface SInfo {
  analyseQuota: number;
}
/**
 * Each row gives field number, property name and kind. The number identifies the field on the
 * wire, so changing it breaks exchange with a peer that still uses the old one, while a new name
 * only affects code that reads the property.
 */
export const SInfo: MessageType<SInfo> = message('business.SInfo', [
  [1, 'analyseQuota', 'int32'],
]);

export interface Product {
  productId: number;
  level: number;
  state: number;
  /**
   * An int32 ends at 2147483647. A Unix time in seconds fits until January 2038, but one in
   * milliseconds, about 1.7 trillion, does not fit at all.
   */
  stateFinishTime: number;
}
export const Product: MessageType<Product> = message('business.Product', [
  [1, 'productId', 'int32'],
  [2, 'level', 'int32'],
  [3, 'state', 'int32'],
  [4, 'stateFinishTime', 'int32'],
]);

/**
 * Products and promote positions are nested inside their business, so one SBusinessList can carry
 * the whole tree in a single message.
 */
export interface Business {
  businessId: number;
  level: number;
  lastTime: number;
  expands: number[];
  name: string;
  state: number;
  stateFinishTime: number;
  activeDecoration: number;
  decoration: number;
  productList: Product[];
  hotProductType: number;
  promotePosList: PromotePos[];
  analyseStatus: number;
}
/**
 * Square brackets around a kind mark a repeated field. The arrow functions put off reading Product
 * and PromotePos until they are called: PromotePos is a const declared further down, so naming it
 * directly in this table would throw a ReferenceError while the module loads.
 */
export const Business: MessageType<Business> = message('business.Business', [
  [1, 'businessId', 'int32'],
  [2, 'level', 'int32'],
  [3, 'lastTime', 'int32'],
  [4, 'expands', ['int32']],
  [5, 'name', 'string'],
  [6, 'state', 'int32'],
  [7, 'stateFinishTime', 'int32'],
  [8, 'activeDecoration', 'int32'],
  [9, 'decoration', 'int32'],
  [10, 'productList', [() => Product]],
  [11, 'hotProductType', 'int32'],
  [12, 'promotePosList', [() => PromotePos]],
  [13, 'analyseStatus', 'int32'],
]);

export interface CChangeDecoration {
  businessId: number;
  decoration: number;
}
export const CChangeDecoration: MessageType<CChangeDecoration> = message('business.CChangeDecoration', [
  [1, 'businessId', 'int32'],
  [2, 'decoration', 'int32'],
]);

export interface Process {
  businessId: number;
  process: number;
}
export const Process: MessageType<Process> = message('business.Process', [
  [1, 'businessId', 'int32'],
  [2, 'process', 'int32'],
]);

export interface SBusinessList {
  list: Business[];
}
export const SBusinessList: MessageType<SBusinessList> = message('business.SBusinessList', [
  [1, 'list', [() => Business]],
]);

export interface CBusinessUnlock {
  businessId: number;
}
export const CBusinessUnlock: MessageType<CBusinessUnlock> = message('business.CBusinessUnlock', [
  [1, 'businessId', 'int32'],
]);

export interface CBusinessLevelUp {
  businessId: number;
  upCount: number;
}
export const CBusinessLevelUp: MessageType<CBusinessLevelUp> = message('business.CBusinessLevelUp', [
  [1, 'businessId', 'int32'],
  [2, 'upCount', 'int32'],
]);

/**
 * No businessId is carried, so expandId alone has to settle which business is meant.
 */
export interface CBusinessExpand {
  expandId: number;
}
export const CBusinessExpand: MessageType<CBusinessExpand> = message('business.CBusinessExpand', [
  [1, 'expandId', 'int32'],
]);

export interface SBusinessExpand {
  expandId: number;
  /**
   * This is the full Business rather than just the changed part, so a holder can replace its copy
   * instead of patching expands. The type allows null, so test for that before replacing anything.
   */
  business: Business | null;
}
export const SBusinessExpand: MessageType<SBusinessExpand> = message('business.SBusinessExpand', [
  [1, 'expandId', 'int32'],
  [2, 'business', () => Business],
]);

export interface SBusinessLink {
  linkId: number;
}
export const SBusinessLink: MessageType<SBusinessLink> = message('business.SBusinessLink', [
  [1, 'linkId', 'int32'],
]);

/**
 * Record<never, never> has no properties, and the field table is left out to match. TypeScript
 * treats it like {}, which accepts any value except null and undefined, so extra properties passed
 * here raise no type error.
 */
export type CBusinessLinkUp = Record<never, never>;
export const CBusinessLinkUp: MessageType<CBusinessLinkUp> = message('business.CBusinessLinkUp');

export interface SOfflineIncome {
  duration: number;
  /**
   * A double holds amounts beyond the int32 range: 3000000000 fits in gold but would not fit in
   * starCoin, which is an int32. Whole numbers stay exact up to 2^53 - 1.
   */
  gold: number;
  starCoin: number;
}
export const SOfflineIncome: MessageType<SOfflineIncome> = message('business.SOfflineIncome', [
  [1, 'duration', 'int32'],
  [2, 'gold', 'double'],
  [3, 'starCoin', 'int32'],
]);

export interface CGetOfflineIncome {
  type: number;
}
export const CGetOfflineIncome: MessageType<CGetOfflineIncome> = message('business.CGetOfflineIncome', [
  [1, 'type', 'int32'],
]);

export interface CSetName {
  businessId: number;
  name: string;
}
export const CSetName: MessageType<CSetName> = message('business.CSetName', [
  [1, 'businessId', 'int32'],
  [2, 'name', 'string'],
]);

export interface CDecorate {
  businessId: number;
}
export const CDecorate: MessageType<CDecorate> = message('business.CDecorate', [
  [1, 'businessId', 'int32'],
]);

/**
 * CBusinessStateAcc has the same shape, so TypeScript accepts a value of one where the other is
 * expected. Only the message constant chosen, with its full name, tells the two apart.
 */
export interface CBusinessStateFinish {
  businessId: number;
}
export const CBusinessStateFinish: MessageType<CBusinessStateFinish> = message('business.CBusinessStateFinish', [
  [1, 'businessId', 'int32'],
]);

export interface CBusinessStateAcc {
  businessId: number;
}
export const CBusinessStateAcc: MessageType<CBusinessStateAcc> = message('business.CBusinessStateAcc', [
  [1, 'businessId', 'int32'],
]);

/**
 * Only productId is sent, here and in the upgrade, finish and acc messages for products, so the id
 * has to identify the product without help from a businessId.
 */
export interface CProductMake {
  productId: number;
}
export const CProductMake: MessageType<CProductMake> = message('business.CProductMake', [
  [1, 'productId', 'int32'],
]);

export interface CProductUpgrade {
  productId: number;
}
export const CProductUpgrade: MessageType<CProductUpgrade> = message('business.CProductUpgrade', [
  [1, 'productId', 'int32'],
]);

export interface CProductStateFinish {
  productId: number;
}
export const CProductStateFinish: MessageType<CProductStateFinish> = message('business.CProductStateFinish', [
  [1, 'productId', 'int32'],
]);

export interface CProductStateAcc {
  productId: number;
}
export const CProductStateAcc: MessageType<CProductStateAcc> = message('business.CProductStateAcc', [
  [1, 'productId', 'int32'],
]);

/**
 * The product comes without its business. To apply it to a held SBusinessList, search the
 * productList of each business for the same productId.
 */
export interface SProductUpdate {
  product: Product | null;
}
export const SProductUpdate: MessageType<SProductUpdate> = message('business.SProductUpdate', [
  [1, 'product', () => Product],
]);

export interface BusinessTarget {
  businessId: number;
  lastTargetId: number;
}
export const BusinessTarget: MessageType<BusinessTarget> = message('business.BusinessTarget', [
  [1, 'businessId', 'int32'],
  [2, 'lastTargetId', 'int32'],
]);

/**
 * A flat array, not a map: finding a business means searching by businessId, and the type does not
 * rule out two entries with the same id.
 */
export interface STargetList {
  list: BusinessTarget[];
}
export const STargetList: MessageType<STargetList> = message('business.STargetList', [
  [1, 'list', [() => BusinessTarget]],
]);

export interface CFinishTarget {
  businessId: number;
}
export const CFinishTarget: MessageType<CFinishTarget> = message('business.CFinishTarget', [
  [1, 'businessId', 'int32'],
]);

export interface SProcesses {
  processes: Process[];
}
export const SProcesses: MessageType<SProcesses> = message('business.SProcesses', [
  [1, 'processes', [() => Process]],
]);

export interface CGetProcessAward {
  businessId: number;
}
export const CGetProcessAward: MessageType<CGetProcessAward> = message('business.CGetProcessAward', [
  [1, 'businessId', 'int32'],
]);

/**
 * Business uses this type before it is declared. That is fine for the interface, which exists only
 * at compile time, but the constant below can be reached early only through an arrow function.
 */
export interface PromotePos {
  id: number;
  productId: number;
}
export const PromotePos: MessageType<PromotePos> = message('business.PromotePos', [
  [1, 'id', 'int32'],
  [2, 'productId', 'int32'],
]);

export interface CSetPromotePos {
  businessId: number;
  promotePos: PromotePos | null;
}
export const CSetPromotePos: MessageType<CSetPromotePos> = message('business.CSetPromotePos', [
  [1, 'businessId', 'int32'],
  [2, 'promotePos', () => PromotePos],
]);

/**
 * The fields and numbers match CSetPromotePos exactly, so a change to one shape usually has to be
 * weighed for the other. The full message names still differ.
 */
export interface SSetPromotePos {
  businessId: number;
  promotePos: PromotePos | null;
}
export const SSetPromotePos: MessageType<SSetPromotePos> = message('business.SSetPromotePos', [
  [1, 'businessId', 'int32'],
  [2, 'promotePos', () => PromotePos],
]);

export interface CAnalyseHotProduct {
  businessId: number;
}
export const CAnalyseHotProduct: MessageType<CAnalyseHotProduct> = message('business.CAnalyseHotProduct', [
  [1, 'businessId', 'int32'],
]);

/**
 * Only the status is carried. The hotProductType kept in a Business is not part of this message,
 * so a held copy cannot get a new value for it from here.
 */
export interface SAnalyseHotProduct {
  businessId: number;
  analyseStatus: number;
}
export const SAnalyseHotProduct: MessageType<SAnalyseHotProduct> = message('business.SAnalyseHotProduct', [
  [1, 'businessId', 'int32'],
  [2, 'analyseStatus', 'int32'],
]);
