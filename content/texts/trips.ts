import type { Texts } from '../types.ts';

/** What trips are called, and what they say of her. */
export default {
  ScheduleTips7: '当前{0}属性',
  ScheduleTips10: "<font color='#5F597B'>{0}经验</font>+{1}",
  ScheduleTips15: '剩余次数：<font color={0}>{1}</font>/{2}',
  ScheduleTips16: '{0}： {1}级',
  ScheduleTips17: '剩余时间：',
} satisfies Texts;
