import type { Tables } from '#config/ConfigUtil';
import type { PrivilegeCardConf } from '#config/rows/welfare';
import { eBonus } from '#config/rules/privilegeCards';
import { clothes, diamonds, FILM, hours, item, WISH } from '../awards.ts';
import { YEAR } from '../ids/closetSources.ts';

const CARDS: PrivilegeCardConf[] = [
  {
    type: 1,
    chargeId: 9,
    days: 7,
    maxDay: 14,
    awards: [diamonds(60), item(FILM, 1), hours(1)],
    bonuses: [
      { id: eBonus.WISH_ADVERTS, p: [1] },
      { id: eBonus.TOKEN_PACKS, p: [1, 9] },
      { id: eBonus.MAKE_UP_DAYS, p: [1] },
      { id: eBonus.DOUBLED_DAYS, p: [1] },
      { id: eBonus.TOUCHES, p: [2] },
      { id: eBonus.MISSED_GIFTS, p: [5] },
      { id: eBonus.OUTFITS, p: [1] },
    ],
  },
  {
    type: 2,
    chargeId: 10,
    days: 30,
    maxDay: 60,
    awards: [diamonds(120), item(WISH, 1), hours(2)],
    bonuses: [
      { id: eBonus.WISH_ADVERTS, p: [1] },
      { id: eBonus.TOKEN_PACKS, p: [2, 8] },
      { id: eBonus.LADDER_PRIZES, p: [2] },
      { id: eBonus.LADDER_CHALLENGES, p: [5] },
      { id: eBonus.TRIAL_CHALLENGES, p: [2] },
      { id: eBonus.ENERGY_ADVERTS, p: [1] },
      { id: eBonus.TRIPS, p: [1] },
      { id: eBonus.MAKE_UP_DAYS, p: [2] },
      { id: eBonus.DOUBLED_DAYS, p: [1] },
      { id: eBonus.TOUCHES, p: [5] },
      { id: eBonus.MISSED_GIFTS, p: [0] },
      { id: eBonus.OUTFITS, p: [1] },
    ],
  },
];

const BONUSES: Record<eBonus, string> = {
  [eBonus.OUTFITS]: '多存 {0} 套搭配',
  [eBonus.LADDER_PRIZES]: '天梯领奖每日 +{0} 次',
  [eBonus.WISH_ADVERTS]: '视频祈愿每日 +{0} 次',
  [eBonus.TOKEN_PACKS]: '十连祈愿每周 {0} 次 {1} 折',
  [eBonus.TRIAL_CHALLENGES]: '搭配考验每日 +{0} 次',
  [eBonus.MAKE_UP_DAYS]: '紫钻补签 +{0} 次',
  [eBonus.LADDER_CHALLENGES]: '天梯挑战上限 +{0}',
  [eBonus.ENERGY_ADVERTS]: '拆礼物加体力每日 +{0} 次',
  [eBonus.TRIPS]: '行程每日 +{0} 次',
  [eBonus.DOUBLED_DAYS]: '指定日签到奖励 ×2',
  [eBonus.TOUCHES]: '羁绊互动每日 +{0} 次',
  [eBonus.MISSED_GIFTS]: '每日好礼补领 {0} 折',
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
