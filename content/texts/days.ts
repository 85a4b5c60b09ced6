import type { Texts } from '../types.ts';

/** Who has packed the box of each of the first seven mornings, and what they say of it. */
export default {
  SevenDays1: '小桃：里面是——不行，我忍住了！',
  SevenDays2: '沈桂香：白送的？再便宜点。',
  SevenDays3: '程野：先别看。好了。……现在可以看了。',
  SevenDays4: '林知夏：盒子是我包的！开口在底下。',
  SevenDays5: '周以宁：广告语写了十条，留了一条：给你。',
  SevenDays6: '顾怀川：我早到了十分钟。你不用急。',
  SevenDays7: '沈知言：最后一盒。……盒子，我多做了几个。',
} satisfies Texts;
