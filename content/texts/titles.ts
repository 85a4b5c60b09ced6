import type { Texts } from '../types.ts';

/** The titles that the window table names. */
export default {
  WISH: '祈愿',
  CustomerTips11: '顾客留言',
  BusinessTitle: '企业升级',
  ShopClothesTitle: '服装商店',
  FettrtUpgradeTipsView: '羁绊升级',
  PrivilegeTipsView: '尊享特权',
} satisfies Texts;
