import type { Texts } from '../types.ts';

/** The shops, what they sell, and what the public says. */
export default {
  BusinessUpgradeNoName: '待开发',
  BusinessTips1: '{0}代商品',
  BusinessTips2: '{1}\n{0}级解锁',
  BusinessProductTips1: '{0}代商品解锁{1}',
  BusinessRecommendTips1: '（设为|C=0xe34b4b&T=主推|的|C=0x8f99fa&T=热销商品| 会获得{0}倍的心币收益）',
  BusinessRecommendTips2: '主推商品',
  BusinessRecommendTips3: '所属企业：',
  BusinessRecommendTips4: '店铺{0}解锁',
  BusinessScoreTips5: '{0}{1}级后开放',
  BusinessScoreTips6: '进度:  {0}/{1}',
  BusinessScoreTips10: '第{0}关',
  BusinessScoreTips12: '经营评分',
  AccelerateCoomTips0: '加速获得{0}小时的挂机收益',
  AccelerateCoomTips1: '今日剩余{0}次',
  LEVEL_COMSUME: '升级消耗',
} satisfies Texts;
