import { systemWindows } from '#common/unlock/systemWindows';
import type { ViewConf } from '#common/ViewConf';
import type { Tables } from '#config/ConfigUtil';
import type { Award } from '#config/rows/award';
import type { TaskConfig } from '#config/rows/quest';
import { SystemInfo as S } from '#config/SystemInfo';
import { diamonds, hearts, item } from '../awards.ts';
import { CARD_ITEMS } from '../ids/cards.ts';
import { TARGET as T } from '../ids/targets.ts';
import { tableOf } from '../rows.ts';

const GOALS = 1;
const DAILY = 2;
const NEWCOMERS = 3;

/** The place where it is done, with the first of what it is opened with; none for what is done by being here. */
type Place = S | keyof typeof ViewConf | [keyof typeof ViewConf, number] | null;
/** In texts "{0}" is the target's parameter and "{1}" its count. */
type Task = [title: string, des: string, target: TaskConfig['targets'][number], place: Place, award: Award[]];

const row = (
  id: number,
  taskline: TaskConfig['taskline'],
  [questTitle, des, target, place, award]: Task,
): TaskConfig => ({
  id,
  taskline,
  questTitle,
  des,
  targets: [target],
  award,
  ...wayTo(place),
});

function wayTo(place: Place): Pick<TaskConfig, 'sysId' | 'view'> {
  if (place === null) return {};
  if (typeof place === 'number') return { sysId: place };
  return { view: typeof place === 'string' ? [place] : [place[0], [place[1]]] };
}

/** The first shop, on its own page. */
const FIRST_SHOP: Place = ['NewBusinessUpgradeView', 0];

/**
 * One after the other. Chapters of the story open with the third, ninth and eighteenth: whatever stands before those can
 * be done at that point of the story.
 */
const goals: Task[] = [
  ['第一套搭配', '保存{1}套搭配', [T.saveOutfit, 0, 1], 'DressUpView', [diamonds(50), item(1010, 1)]],
  ['故事的开头', '读完故事{0}', [T.story, 3, 1], S.PLOT, [hearts(300)]],
  ['衣柜要满一点', '拥有{1}件服饰，故事里的人会送你', [T.ownClothes, 0, 12], S.PLOT, [hearts(300), item(2041, 6)]],
  ['门铃响得勤', '时装屋达到{1}级', [T.shopLevel, 1, 5], FIRST_SHOP, [diamonds(80)]],
  ['街角的风', '读完故事{0}', [T.story, 9, 1], S.PLOT, [item(2101, 2), item(2106, 2)]],
  ['一份小心意', '送出{1}份礼物', [T.giveGifts, 0, 1], S.FETTER, [item(2001, 6), hearts(300)]],
  ['街上的名人', '读完故事{0}', [T.story, 12, 1], S.PLOT, [diamonds(120), item(1010, 3)]],
  ['一针一线', '制作{1}件服饰', [T.makeClothes, 0, 1], S.CLOTHES_MAKE, [item(2044, 4), item(2001, 10)]],
  ['衣柜关不上了', '拥有{1}件服饰', [T.ownClothes, 0, 18], S.CLOTHES, [item(2002, 10), item(2032, 5)]],
  ['一整套才完美', '集齐{1}套套装', [T.ownSuits, 0, 1], S.TUJIAN, [diamonds(100)]],
  ['舞台不怕生', '参加{1}场故事比赛', [T.battles, 0, 5], S.PLOT, [hearts(400)]],
  ['第二把钥匙', '拥有{1}家店铺', [T.openShops, 0, 2], FIRST_SHOP, [hearts(1000)]],
  ['新商品上架', '研发{1}种商品', [T.developProducts, 0, 2], FIRST_SHOP, [hearts(400)]],
  ['摆在最前面', '主推{1}次商品', [T.promoteProduct, 0, 1], FIRST_SHOP, [diamonds(80)]],
  ['礼多人不怪', '送出{1}份礼物', [T.giveGifts, 0, 5], S.FETTER, [item(2111, 2)]],
  ['裁缝铺的学徒', '制作{1}件服饰', [T.makeClothes, 0, 2], S.CLOTHES_MAKE, [item(2002, 10)]],
  ['心照不宣', '与任意角色羁绊达到{1}级', [T.bondLevel, 0, 2], S.FETTER, [item(2121, 1)]],
  ['盛夏的信', '读完故事{0}', [T.story, 15, 1], S.PLOT, [hearts(3000), item(1010, 3)]],
  ['街上的老板', '拥有{1}家店铺', [T.openShops, 0, 3], FIRST_SHOP, [diamonds(200)]],
  ['记忆的碎片', '收集{1}张记忆刻印', [T.albumCards, 0, 1], S.GUARD_HEART, [diamonds(100)]],
  ['断舍离', '分解{1}件多余的服饰', [T.salvageClothes, 0, 5], S.CLOTHES_DECOMPOSE, [item(2016, 8)]],
  ['许个愿吧', '祈愿{1}次', [T.wishes, 0, 1], S.WISH, [item(1010, 2)]],
  ['出门走走', '完成{1}次行程', [T.finishTrips, 0, 3], S.SCHEDULE, [item(1016, 1)]],
  ['客人的留言', '回复{1}位顾客', [T.answerCustomers, 0, 2], S.CUSTOMER, [hearts(800)]],
  ['T台见', '挑战时尚天梯{1}次', [T.arenaFights, 0, 3], S.ARENA, [item(1015, 2)]],
  ['三套换着穿', '集齐{1}套套装', [T.ownSuits, 0, 3], S.TUJIAN, [diamonds(150)]],
  ['初雪', '读完故事{0}', [T.story, 24, 1], S.PLOT, [diamonds(300), item(1010, 5)]],
];

/** Together they bring the hundred points of the last chest. */
const daily: [...Task, points: number][] = [
  ['早安，小城', '今天也来小城看看', [T.login, 0, 1], null, [hearts(100)], 10],
  ['今日穿搭', '保存{1}套搭配', [T.saveOutfit, 0, 1], 'DressUpView', [item(2041, 2), item(CARD_ITEMS.negative, 6)], 10],
  ['今日主推', '在橱窗主推{1}种商品', [T.promoteProduct, 0, 1], FIRST_SHOP, [hearts(200)], 15],
  ['出门走走', '完成{1}次行程', [T.finishTrips, 0, 1], S.SCHEDULE, [item(2044, 2), item(CARD_ITEMS.developer, 2)], 15],
  ['送一份甜', '送出{1}份礼物', [T.giveGifts, 0, 1], S.FETTER, [item(2103, 1)], 10],
  ['收银台响了', '收入{1}金币', [T.earnGold, 0, 2000], FIRST_SHOP, [item(2102, 1)], 15],
  [
    '腾点地方',
    '分解{1}件多余的服饰',
    [T.salvageClothes, 0, 1],
    S.CLOTHES_DECOMPOSE,
    [item(2032, 2), item(CARD_ITEMS.keepsake, 1)],
    10,
  ],
  ['添一颗扣子', '为联盟捐献{1}次', [T.guildDonations, 0, 1], S.GUILD, [item(1015, 1)], 15],
];

/** Three a day. "{1}" is how far she is: "3/5". */
const newcomers: [...Task, points: number][] = [
  ['打个招呼', '来小城住下 {1}', [T.login, 0, 1], null, [hearts(200)], 5],
  ['照照镜子', '保存搭配 {1}', [T.saveOutfit, 0, 2], 'DressUpView', [item(2041, 4)], 10],
  ['读一读故事', '读完故事1-6 {1}', [T.story, 6, 1], S.PLOT, [item(1010, 1)], 10],

  ['第一桶金', '收入金币 {1}', [T.earnGold, 0, 5000], FIRST_SHOP, [hearts(500)], 5],
  ['衣柜升级', '拥有服饰 {1}', [T.ownClothes, 0, 20], S.CLOTHES, [item(2017, 5)], 10],
  ['门铃停不住', '时装屋等级 {1}', [T.shopLevel, 1, 10], FIRST_SHOP, [hearts(500)], 10],

  ['交个朋友', '拥有好友 {1}', [T.friends, 0, 1], S.FRIEND, [item(2106, 2)], 5],
  ['橱窗新品', '研发商品 {1}', [T.developProducts, 0, 2], FIRST_SHOP, [hearts(600)], 10],
  ['街角的风', '读完故事2-3 {1}', [T.story, 9, 1], S.PLOT, [item(1010, 1)], 10],

  ['第一针', '制作服饰 {1}', [T.makeClothes, 0, 1], S.CLOTHES_MAKE, [item(2041, 6)], 5],
  ['摆在最前面', '主推商品 {1}', [T.promoteProduct, 0, 1], FIRST_SHOP, [hearts(800)], 10],
  ['第二把钥匙', '拥有店铺 {1}', [T.openShops, 0, 2], FIRST_SHOP, [item(1015, 2)], 10],

  ['一份小心意', '送出礼物 {1}', [T.giveGifts, 0, 2], S.FETTER, [item(2111, 1)], 5],
  ['断舍离', '分解服饰 {1}', [T.salvageClothes, 0, 3], S.CLOTHES_DECOMPOSE, [item(2044, 3)], 10],
  ['一整套才完美', '集齐套装 {1}', [T.ownSuits, 0, 1], S.TUJIAN, [item(1010, 1)], 10],

  [
    '给照片上色',
    '收集记忆刻印 {1}',
    [T.albumCards, 0, 1],
    S.GUARD_HEART,
    [hearts(1000), item(CARD_ITEMS.goldLeaf, 1)],
    5,
  ],
  ['大家的罐子', '为联盟捐献 {1}', [T.guildDonations, 0, 1], S.GUILD, [item(2014, 6)], 10],
  ['街上的名人', '读完故事2-6 {1}', [T.story, 12, 1], S.PLOT, [item(1010, 2)], 10],

  ['七天七套', '保存搭配 {1}', [T.saveOutfit, 0, 7], 'DressUpView', [item(2018, 3)], 5],
  ['心照不宣', '最高羁绊等级 {1}', [T.bondLevel, 0, 3], S.FETTER, [item(2123, 1)], 10],
  ['衣柜关不上了', '拥有服饰 {1}', [T.ownClothes, 0, 40], S.CLOTHES, [item(1010, 3)], 10],
];

/** Without the window that a system opens there would be no way to it. */
const goalRows = goals.map((task, i): TaskConfig => {
  const goal = row(i + 1, GOALS, task);
  const view = goal.sysId && systemWindows[goal.sysId as S]?.view;
  return { ...goal, ...(view && { view: [view] }), ...(i && { parentId: i }) };
});
const withPoints = (first: number, line: TaskConfig['taskline'], tasks: [...Task, points: number][]) =>
  tasks.map(([title, des, target, place, award, activityExp], i) => ({
    ...row(first + i, line, [title, des, target, place, award]),
    activityExp,
  }));

export default {
  TaskConfig: tableOf(
    [...goalRows, ...withPoints(1001, DAILY, daily), ...withPoints(2001, NEWCOMERS, newcomers)].map(task => [
      task.id,
      task satisfies TaskConfig,
    ]),
  ),
} satisfies Partial<Tables>;
