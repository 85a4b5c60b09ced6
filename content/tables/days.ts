import type { Tables } from '#config/ConfigUtil';
import type { Award } from '#config/rows/award';
import { clothes, diamonds, frame, hearts, item } from '../awards.ts';
import { CARD_ITEMS } from '../ids/cards.ts';
import { tableOf } from '../rows.ts';

const numbered = <T extends object, K extends string>(key: K, rows: T[]) =>
  tableOf(rows.map((row, i) => [i + 1, { ...row, [key]: i + 1 } as T & Record<K, number>]));

/** Seven mornings, seven boxes. The clothes among them are one suit, which the window's mirror shows. */
const BOXES: Award[][] = [
  [diamonds(60)],
  [item(2044, 3), hearts(800)],
  [item(2123, 1), diamonds(80)],
  [clothes(70017), clothes(10017)],
  [clothes(100017), item(2022, 10), diamonds(100)],
  [clothes(90017), clothes(60017), hearts(2000)],
  [clothes(20017), clothes(170017), diamonds(300)],
];

/** The great prize of the first week's tasks. */
const PARTY = [20010, 10010, 70010, 110010, 100010, 130010, 150010];
/** The first week's task days, three tasks each. */
const [FIRST, TASKS, EACH_DAY] = [2001, 21, 3];
const DAY = 86_400;

export default {
  BeginnerLoginConf: {
    1: tableOf(BOXES.map((awards, i) => [i + 1, { awardSetId: 1, dayCnt: i + 1, awards }])),
  },
  BeginnerQuestGroupConf: tableOf(
    Array.from({ length: TASKS }, (_, i) => [FIRST + i, { id: FIRST + i, day: Math.floor(i / EACH_DAY) + 1 }]),
  ),
  /** The suit of the last one's dress is the great prize. Who does nearly all tasks has it on the sixth day. */
  BeginnerQuestStageConf: numbered('stage', [
    { activityExp: 20, award: [diamonds(50)] },
    { activityExp: 40, award: [item(1010, 2), hearts(1000)] },
    { activityExp: 70, award: [diamonds(80), item(1015, 2)] },
    { activityExp: 100, award: [item(1010, 3), hearts(2000)] },
    { activityExp: 140, award: [...PARTY.map(clothes), frame(3), diamonds(200)] },
  ]),
  BeginnerQuestCommConf: { duration: 7 * DAY },

  // On her first evening, with places still closed, she comes as far as the third.
  DailyQuestStageConf: numbered('stage', [
    { activityExp: 15, award: [hearts(300)] },
    { activityExp: 40, award: [item(2017, 2), item(2032, 2)] },
    { activityExp: 65, award: [item(1010, 1)] },
    { activityExp: 100, award: [diamonds(30), item(1015, 1), item(CARD_ITEMS.goldLeaf, 1)] },
  ]),
  VoucherConf: numbered('id', [
    { exp: 20, voucherNum: 1 },
    { exp: 45, voucherNum: 1 },
    { exp: 75, voucherNum: 1 },
    { exp: 100, voucherNum: 2 },
  ]),
  TaskTypeConf: {},

  RecollectionPicConf: {
    1: { picId: 1, picName: '末班电车' },
    2: { picId: 2, picName: '海边的傍晚' },
    3: { picId: 3, picName: '初雪' },
  },
} satisfies Partial<Tables>;
