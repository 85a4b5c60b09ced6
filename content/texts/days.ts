import type { Texts } from '../types.ts';

export default {
  // Who has packed the box of each of the first seven mornings, and what they say of it.
  SevenDays1: '小桃：里面是——不行，我忍住了！',
  SevenDays2: '沈桂香：白送的？再便宜点。',
  SevenDays3: '程野：先别看。好了。……现在可以看了。',
  SevenDays4: '林知夏：盒子是我包的！开口在底下。',
  SevenDays5: '周以宁：广告语写了十条，留了一条：给你。',
  SevenDays6: '顾怀川：发票在盒底。金额，零元。',
  SevenDays7: '沈知言：最后一盒。……盒子，我多做了几个。',

  // Below the three windows; the second one while there are no bonds yet.
  DailyGift1: '每日固定时间登录领心币，还可收获设为喜欢角色的羁绊值。',
  DailyGift2: '每日固定时间登录赠送好礼，周末更有额外赠送。',
} satisfies Texts;
