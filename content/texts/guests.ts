import type { Texts } from '../types.ts';

/** The guests of the shops, and what they leave behind. */
export default {
  CustomerTips1: '对方预计在{0}后回复',
  CustomerTips2: '刚刚',
  CustomerTips3: '未选择服装',
  CustomerTips4: '名字：{0}',
  CustomerTips5: '性别：{0}',
  CustomerTips6: '年龄：{0}',
  CustomerTips7: '职业：{0}',
  CustomerTips8: '男',
  CustomerTips9: '女',
  CustomerTips10: '【新消息】',
  guestItemTips1: '物件名：{0}',
  guestItemTips2: '发现地点：{0}',
} satisfies Texts;
