import type { Texts } from '../types.ts';

/** The contests between outfits. */
export default {
  ArenaTips2: '搭配实力：{0}',
  ArenaTips3: '{0}后重新开放',
  ArenaTips4: '免费次数{0}/{1}',
  ArenaTips7: '您的金币不足哦',
  ArenaTips11: '是否使用|C=0x1bae2d&T={0}|{1}购买|C=0x1bae2d&T=1|次时尚天梯挑战次数？',
  ArenaTips12: '（今日已购买{0}/{1}次）',
  ArenaTips13: '第{0}套装扮保存成功',
  ArenaTips15: '好的',
  ArenaTips17: '搭配实力{0}',
  ArenaTips18: '无排名',
  ArenaTips20: '排行榜更新倒计时 {0}',
  ArenaTips25: '您的竞技币数量不足哦',
  ArenaTips27: '本赛季套装',
  ArenaTips28: '第{0}季套装',
  ArenaTips34: '未上榜',
  ArenaTips35: '发起挑战',
  ArenaTips36: '接受挑战',
} satisfies Texts;
