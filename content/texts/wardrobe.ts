import type { Texts } from '../types.ts';

/** Clothes: wearing, making and collecting them, and the cards that go with them. */
export default {
  DressUpViewTitle: '装扮',
  DRESS_UP_MATCH: '搭配',
  CharmValue: '魅力+',
  ShopClothes0: '观看',
  ShopClothes1: '已拥有',
  ShopClothes2: '视频观看',
  ShopClothesTip4: '今日剩余购买次数: |C={0}&T={1}|/{2}',
  ShopClothesTip5: '今日耳环购买次数已达上限，请明日再来~',
  ShopClothesTip6: '是否使用|C=0x1bae2d&T={0}|紫钻',
  ShopClothesTip8: '今日可增加次数已达上限，请明日再来~',
  ShopClothesTip9: '今日剩余购买次数不足',
  BTN_BUY: '购  买',

  ScheduleTips1: '魅力',
  ScheduleTips2: '优雅',
  ScheduleTips3: '活泼',

  clothesMakeTips1: '故事{0}-{1} 开放制作',
  clothesMakeTips2: '{0}亲密度{1}级解锁',

  Illustrate1: '图鉴等级：{0}级',
  Illustrate2: '{0}星服饰全属性+{1}%',
  Illustrate3: '衣服{0}属性+{1}%',

  GuardHeartTips2: '完成个人目标{0}后解锁等级上限',
  GuardHeartTips4: '通关剧情{0}-{1}后解锁等级上限',
} satisfies Texts;
