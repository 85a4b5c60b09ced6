import type { Tables } from '#config/ConfigUtil';
import { eItemType as K } from '#config/itemTypes';
import type { MatchTrialConf } from '#config/rows/matchTrial';
import { CAST } from '../ids/cast.ts';

/** Who judges, from the first level to the last: whatever the theme. */
const EXAMINERS = ['小桃', '程野', '林知夏', '周以宁', '顾怀川', '沈知言', '沈桂香', '苏晚'] as const;

interface Theme {
  scents: readonly string[];
  powers: readonly number[];
}

const CHARM: Theme = {
  scents: ['刚洗的头发', '剥橘子', '糖炒栗子', '借来的口红', '空电梯', '散场爆米花', '放完的烟火', '你走过以后'],
  powers: [300, 500, 760, 1000, 1300, 1640, 2000, 2400],
};
const GRACE: Theme = {
  scents: ['熨过的衬衫', '快下雨了', '旧书第一页', '新削的铅笔', '凉掉的茶', '桂花落了', '下雪前一晚', '外婆的衣柜'],
  powers: [300, 480, 720, 980, 1300, 1640, 2000, 2400],
};
/** Lively clothes are rarer. */
const LIVELY: Theme = {
  scents: ['汽水开了', '割过的草', '晒过的被子', '四点半的操场', '踩过的水坑', '西瓜切开了', '出了隧道', '暑假第一天'],
  powers: [300, 460, 640, 840, 1060, 1300, 1550, 1800],
};

/** A level pays whenever it is won. Two things each: something to sew with, and something to finish it. */
const AWARDS: readonly [item: number, count: number][][] = [
  [[2041, 2], [2044, 1]],
  [[2014, 2], [2045, 1]],
  [[2016, 2], [2032, 1]],
  [[2017, 2], [2044, 1]],
  [[2018, 2], [2034, 1]],
  [[2019, 2], [2048, 1]],
  [[2020, 2], [2049, 1]],
  [[2022, 1], [2049, 2]],
]; // biome-ignore format: a table

const levels = ({ scents, powers }: Theme): Record<number, MatchTrialConf> =>
  Object.fromEntries(
    scents.map((name, i) => [
      i + 1,
      {
        name,
        passPower: powers[i]!,
        npcIcon: CAST[EXAMINERS[i]!],
        awards: AWARDS[i]!.map(([id, count]) => ({ type: K.ITEM, id, count })),
      },
    ]),
  );

export default {
  MatchTrialConf: { 1: levels(CHARM), 2: levels(GRACE), 3: levels(LIVELY) },
  MatchTrialMiscConf: { jewelryMax: 3, challengeMaxCnt: 6, challengeRecCnt: 6, openJumbChallengeCnt: 5 },
} satisfies Partial<Tables>;
