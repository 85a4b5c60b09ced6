import type { Tables } from '#config/ConfigUtil';
import type { PrivilegeCardConf } from '#config/rows/welfare';
import { clothes, diamonds, FILM, hours, item, WISH } from '../ids/awards.ts';
import { YEAR } from '../ids/closetSources.ts';

const CARDS: PrivilegeCardConf[] = [
  {
    type: 1,
    chargeId: 9,
    days: 7,
    maxDay: 14,
    awards: [diamonds(60), item(FILM, 1), hours(1)],
    bonuses: [
      { id: 6, p: [1] },
      { id: 7, p: [1, 9] },
      { id: 10, p: [1] },
      { id: 14, p: [1] },
      { id: 15, p: [2] },
      { id: 16, p: [5] },
      { id: 1, p: [1] },
    ],
  },
  {
    type: 2,
    chargeId: 10,
    days: 30,
    maxDay: 60,
    awards: [diamonds(120), item(WISH, 1), hours(2)],
    bonuses: [
      { id: 6, p: [1] },
      { id: 7, p: [2, 8] },
      { id: 5, p: [2] },
      { id: 11, p: [5] },
      { id: 9, p: [2] },
      { id: 12, p: [1] },
      { id: 13, p: [1] },
      { id: 10, p: [2] },
      { id: 14, p: [1] },
      { id: 15, p: [5] },
      { id: 16, p: [0] },
      { id: 1, p: [1] },
    ],
  },
];

const BONUSES: Record<number, string> = {
  1: '多存 {0} 套搭配',
  5: '天梯领奖每日 +{0} 次',
  6: '视频祈愿每日 +{0} 次',
  7: '十连祈愿每周 {0} 次 {1} 折',
  9: '搭配考验每日 +{0} 次',
  10: '紫钻补签 +{0} 次',
  11: '天梯挑战上限 +{0}',
  12: '拆礼物加体力每日 +{0} 次',
  13: '行程每日 +{0} 次',
  14: '指定日签到奖励 ×2',
  15: '羁绊互动每日 +{0} 次',
  16: '每日好礼补领 {0} 折',
};

/** The figures stand out. */
const lit = (text: string) => text.replace(/\+?\{\d\}|×2/g, figure => `<font color=#128A22>${figure}</font>`);

export default {
  PrivilegeCardConf: Object.fromEntries(CARDS.map(card => [card.type, card])),
  PrivilegeBonusTypeConf: Object.fromEntries(
    Object.entries(BONUSES).map(([id, des]) => [id, { id: Number(id), des: [lit(des)] }]),
  ),
  PrivilegeExAwardConf: Object.fromEntries(
    YEAR.map((id, i) => [i + 1, { month: i + 1, idx: i + 1, award: [clothes(id)] }]),
  ),
} satisfies Partial<Tables>;
