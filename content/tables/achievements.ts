/*
 * One list of achievements becomes two tables: a main row for each, aiming at its first count, and
 * a table of stages for those with several counts. Both take the id from the position in the list,
 * counted from 1, so an entry put in the middle renumbers all that follow it in both tables.
 */
import type { Tables } from '#config/ConfigUtil';
import type { AchieveConf, AchieveStageConf } from '#config/rows/achieve';
import type { Award } from '#config/rows/award';
import { diamonds, frame } from '../awards.ts';
import { TARGET as T } from '../ids/targets.ts';
import { tableOf } from '../rows.ts';

/** Each number is a stage; one alone is an achievement without stages. "{0}" is the number. */
type Achievement = [title: string, des: string, kind: number, counts: number[], last?: Award, parameter?: number];

/**
 * A parameter without a last award needs `undefined` before it: 满天星 gets the target [T.ownClothes,
 * 5, 1].
 */
const ACHIEVEMENTS: Achievement[] = [
  ['衣橱初成', '拥有{0}件服饰', T.ownClothes, [10, 30, 60, 120, 200], frame(4)],
  ['满天星', '拥有{0}件五星服饰', T.ownClothes, [1, 5, 12, 24], undefined, 5],
  ['从头到脚', '集齐{0}套套装', T.ownSuits, [1, 3, 6, 10, 20], frame(5)],
  ['今天穿什么', '保存{0}次搭配', T.saveOutfit, [5, 20, 50, 100]],
  ['有求必应', '祈愿{0}次', T.wishes, [10, 50, 100, 300, 600]],
  ['巧手', '制作{0}件服饰', T.makeClothes, [1, 5, 10, 20]],
  ['舍得', '分解{0}件服饰', T.salvageClothes, [10, 50, 200]],
  ['小城大亨', '累计获得{0}金币', T.earnGold, [100_000, 1_000_000, 10_000_000, 100_000_000]],
  ['贴心老板', '累计获得{0}心币', T.earnHeartCoins, [5_000, 50_000, 500_000]],
  ['一条街', '拥有{0}家店铺', T.openShops, [1, 3, 5, 7], frame(12)],
  ['在路上', '完成{0}次行程', T.finishTrips, [10, 50, 150, 300]],
  ['聚光灯下', '挑战时尚天梯{0}次', T.arenaFights, [5, 30, 100, 300]],
  ['赢得掌声', '参加{0}场搭配对决', T.battles, [5, 20, 60, 150]],
  ['礼尚往来', '送出{0}份礼物', T.giveGifts, [10, 50, 200]],
  ['拆盒大师', '拆拆礼物到达第{0}关', T.giftGameLevel, [3, 5, 8, 10]],
  ['相册里的夏天', '收集{0}张记忆刻印', T.albumCards, [1, 4, 8]],
  ['你好呀', '拥有第一位好友', T.friends, [1]],
  ['故事的第一页', '读完第一章', T.story, [1], undefined, 6],
  ['舍不得走', '在小城待满{0}小时', T.playTime, [3600, 5 * 3600, 20 * 3600]],
];

/**
 * Stages count from 1, so five of them bring 40, 60, 80, 100 and 120 diamonds, and `last` comes on
 * top of the fifth.
 */
const awardsOf = (stage: number, isLast: boolean, last?: Award) => [
  diamonds(20 + 20 * stage),
  ...(isLast && last ? [last] : []),
];

export default {
  AchieveConf: tableOf(
    ACHIEVEMENTS.map(([title, des, kind, counts, last, parameter = 0], i): [number, AchieveConf] => [
      i + 1,
      {
        id: i + 1,
        title,
        des,
        targets: [[kind, parameter, counts[0]!]],
        awards: awardsOf(1, true, last),
        hasStage: counts.length > 1 ? 1 : 0,
      },
    ]),
  ),
  AchieveStageConf: tableOf(
    ACHIEVEMENTS.flatMap(([, , , counts, last], i) => {
      // Matches `hasStage: 0` in the main row. The skipped entry still counts in `i`, so later ids
      // stay the same in both tables.
      if (counts.length === 1) return [];
      const stages = counts.map((count, j): [number, AchieveStageConf] => [
        j + 1,
        { stage: j + 1, targetCounts: [count], awards: awardsOf(j + 1, j === counts.length - 1, last) },
      ]);
      // `flatMap` takes off the outer brackets; without them the id and its table would become two
      // separate entries.
      return [[i + 1, tableOf(stages)] as const];
    }),
  ),
} satisfies Partial<Tables>;
