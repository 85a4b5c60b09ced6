import type { Texts } from '../types.ts';

/** The chapters of the story, and what helps in its contests. */
export default {
  plotType1: '剧 情',
  plotType2: '经 营',
  plotType3: '搭 配',
  plotTips1: '第{0}章',
  plotTips4: '需要累计获得{0}{1}',
  plotTips5: '大于100小时',
  plotTips6: '预计时间:{0}',
  plotTips7: '通过{0}-{1}',
  plotTips8: '本关需要穿戴|C=0x1bae2d&T={0}|才可过关哦。',
  ScheduleTips4: '娱乐',
  ScheduleTips5: '学习',
  ScheduleTips6: '运动',
} satisfies Texts;
