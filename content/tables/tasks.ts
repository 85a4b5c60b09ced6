import type { ViewConf } from '#common/ViewConf';
import type { Tables } from '#config/ConfigUtil';
import { eItemType as K, eVirtualType as V } from '#config/itemTypes';
import type { Award } from '#config/rows/Award';
import type { TaskConfig } from '#config/rows/TaskConfig';
import { SystemInfo as S } from '#config/SystemInfo';
import { TARGET as T } from '../ids/targets.ts';

const GOALS = 1;
const DAILY = 2;
const NEWCOMERS = 3;

const item = (id: number, count: number): Award => ({ type: K.ITEM, id, count });
const diamonds = (count: number): Award => ({ type: K.VIRTUAL_MONEY, id: V.diamond, count });
const hearts = (count: number): Award => ({ type: K.VIRTUAL_MONEY, id: V.starCoin, count });

/** The place where it is done. */
type Place = S | keyof typeof ViewConf;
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
  ...(typeof place === 'number' ? { sysId: place } : { view: [place] }),
});

/** One after the other. Chapters of the story open with the sixth, twelfth and eighteenth. */
const goals: Task[] = [
  ['第一套搭配', '保存{1}套搭配', [T.saveOutfit, 0, 1], 'DressUpView', [diamonds(50), item(1010, 1)]],
  ['故事的开头', '读完故事1-3', [T.story, 3, 1], S.PLOT, [hearts(300)]],
  ['衣柜要满一点', '拥有{1}件服饰', [T.ownClothes, 0, 12], S.CLOTHES, [item(2011, 10), item(2041, 6)]],
  ['许个愿吧', '祈愿{1}次', [T.wishes, 0, 1], S.WISH, [item(1010, 2)]],
  ['开门营业', '拥有{1}家店铺', [T.openShops, 0, 1], 'NewBusinessUpgradeView', [hearts(500)]],
  ['招牌擦亮', '时装屋达到{1}级', [T.shopLevel, 1, 5], 'NewBusinessUpgradeView', [diamonds(80)]],
  ['出门走走', '完成{1}次行程', [T.finishTrips, 0, 3], S.SCHEDULE, [item(1016, 1)]],
  ['客人的留言', '回复{1}位顾客', [T.answerCustomers, 0, 3], 'CustomerView', [hearts(800)]],
  ['一针一线', '制作{1}件服饰', [T.makeClothes, 0, 1], S.CLOTHES_MAKE, [item(2013, 10), item(2032, 5)]],
  ['一份小心意', '送出{1}份礼物', [T.giveGifts, 0, 1], S.FETTER, [item(2111, 2)]],
  ['新商品上架', '开发{1}种商品', [T.developProducts, 0, 3], 'NewBusinessUpgradeView', [hearts(1200)]],
  ['街上的名人', '读完故事2-6', [T.story, 12, 1], S.PLOT, [diamonds(120), item(1010, 3)]],
  ['第二把钥匙', '拥有{1}家店铺', [T.openShops, 0, 2], 'NewBusinessUpgradeView', [hearts(2000)]],
  ['记忆的碎片', '收集{1}张记忆相册', [T.albumCards, 0, 1], S.GUARD_HEART, [diamonds(100)]],
  ['断舍离', '分解{1}件多余的服饰', [T.salvageClothes, 0, 5], S.CLOTHES_DECOMPOSE, [item(2016, 8)]],
  ['T台见', '挑战时尚天梯{1}次', [T.arenaFights, 0, 3], S.ARENA, [item(1015, 2)]],
  ['一整套才完美', '集齐{1}套套装', [T.ownSuits, 0, 3], S.TUJIAN, [diamonds(150)]],
  ['盛夏的信', '读完故事3-3', [T.story, 15, 1], S.PLOT, [hearts(3000), item(1010, 3)]],
  ['心照不宣', '与任意角色羁绊达到{1}级', [T.bondLevel, 0, 5], S.FETTER, [item(2131, 1)]],
  ['街上的老板', '拥有{1}家店铺', [T.openShops, 0, 5], 'NewBusinessUpgradeView', [diamonds(200)]],
];

const daily: [...Task, points: number][] = [
  ['早安，小城', '登录游戏', [T.login, 0, 1], 'MainUIView', [hearts(100)], 10],
  ['今日穿搭', '保存{1}套搭配', [T.saveOutfit, 0, 1], 'DressUpView', [item(2011, 3)], 10],
  ['出门一趟', '完成{1}次行程', [T.finishTrips, 0, 2], S.SCHEDULE, [item(2041, 3)], 15],
  ['今天也许愿', '祈愿{1}次', [T.wishes, 0, 1], S.WISH, [hearts(200)], 15],
  ['回信时间', '回复{1}位顾客', [T.answerCustomers, 0, 2], 'CustomerView', [item(2102, 1)], 10],
  ['送一份甜', '送出{1}份礼物', [T.giveGifts, 0, 1], S.FETTER, [item(2103, 1)], 10],
  ['掌声响起', '挑战时尚天梯{1}次', [T.arenaFights, 0, 3], S.ARENA, [item(1015, 1)], 15],
  ['拆开看看', '拆拆礼物到达第{1}关', [T.giftGameLevel, 0, 3], S.GIFT_GAME, [item(2044, 2)], 15],
];

const newcomers: [...Task, points: number][] = [
  ['打个招呼', '登录游戏', [T.login, 0, 1], 'MainUIView', [hearts(200)], 10],
  ['照照镜子', '保存{1}套搭配', [T.saveOutfit, 0, 2], 'DressUpView', [item(2012, 6)], 10],
  ['读一读故事', '读完故事1-6', [T.story, 6, 1], S.PLOT, [item(1010, 1)], 15],
  ['第一桶金', '累计获得{1}金币', [T.earnGold, 0, 50_000], 'NewBusinessUpgradeView', [hearts(500)], 10],
  ['衣柜升级', '拥有{1}件服饰', [T.ownClothes, 0, 30], S.CLOTHES, [item(2017, 5)], 15],
  ['交个朋友', '拥有{1}位好友', [T.friends, 0, 1], S.FRIEND, [item(2106, 2)], 10],
  ['十次心愿', '祈愿{1}次', [T.wishes, 0, 10], S.WISH, [item(1010, 5)], 20],
];

const goalRows = goals.map((task, i) => ({ ...row(i + 1, GOALS, task), ...(i && { parentId: i }) }));
const withPoints = (first: number, line: TaskConfig['taskline'], tasks: [...Task, points: number][]) =>
  tasks.map(([title, des, target, place, award, activityExp], i) => ({
    ...row(first + i, line, [title, des, target, place, award]),
    activityExp,
  }));

export default {
  TaskConfig: Object.fromEntries(
    [...goalRows, ...withPoints(1001, DAILY, daily), ...withPoints(2001, NEWCOMERS, newcomers)].map(task => [
      task.id,
      task satisfies TaskConfig,
    ]),
  ),
} satisfies Partial<Tables>;
