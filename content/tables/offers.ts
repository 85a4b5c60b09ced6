import type { Tables } from '#config/ConfigUtil';
import type { TimeLimitGiftConf } from '#config/rows/welfare';
import { clothes, diamonds, FILM, hearts, hours, item, WISH } from '../awards.ts';
import { FIRST_CHARGE } from '../ids/closetSources.ts';

const HOUR = 3600;

type Gift = Omit<TimeLimitGiftConf, 'id' | 'icon'>;
const GIFTS: Gift[] = [
  {
    des: '今晚没有十二点',
    chargeId: 41,
    money: 6,
    day: 0,
    lasts: 0,
    awards: [hearts(3000), diamonds(60), item(WISH, 2)],
  },
  {
    des: '鞋掉了也别回头',
    chargeId: 42,
    money: 12,
    day: 0,
    lasts: HOUR / 2,
    awards: [hours(12), diamonds(120), item(WISH, 3), item(2022, 5), item(FILM, 5), item(1016, 3)],
  },
  {
    des: '天亮了，还是马车',
    chargeId: 43,
    money: 30,
    day: 1,
    lasts: 24 * HOUR,
    awards: [item(2105, 3), diamonds(300), item(WISH, 5), item(2020, 4), { type: 9, id: 0, count: 2 * HOUR }],
  },
];

export default {
  /** The window's places go round her. */
  FirstChargeConf: { 1: { awards: FIRST_CHARGE.map(clothes) } },
  TimeLimitGiftConf: Object.fromEntries(
    GIFTS.map((gift, i) => [i + 1, { ...gift, id: i + 1, icon: `timeLimitGift_title_0${i + 1}_png` }]),
  ),
} satisfies Partial<Tables>;
