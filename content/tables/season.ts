import type { Tables } from '#config/ConfigUtil';
import { eItemType as K, eVirtualType as V } from '#config/itemTypes';
import type { Award } from '#config/rows/award';
import { eHomework, type PassLevelConf, type PassQuestConf } from '#config/rows/passCheck';
import { SystemInfo as S } from '#config/SystemInfo';
import { TARGET } from '#content/ids/targets';
import { clothes, diamonds, item } from '../awards.ts';

// ---- seasons: six weeks each, from Monday to Monday, with a break of ten minutes between them

const [SEASONS, WEEKS] = [90, 6];
const date = (season: number) =>
  new Date(Date.UTC(2026, 0, 5 + season * WEEKS * 7)).toISOString().slice(0, 'yyyy-mm-dd'.length);

/** Chalked on the board, by turns. */
const BOARDS = [
  '值日生：小禾、蜗牛',
  '值日生：小禾（嘴里有糖）',
  '值日生：魔法',
  '值日生：小禾，少一颗牙',
  '值日生：小禾，从楼上来',
  '值日生：晚上的人，嘘',
];
const seasons = Array.from({ length: SEASONS }, (_, i) => ({
  startTime: `${date(i)} 05:00:00`,
  endTime: `${date(i + 1)} 04:50:00`,
  board: BOARDS[i % BOARDS.length],
}));

// ---- levels

const coins = (count: number): Award => ({ type: K.PASS_COIN, id: 0, count });
const suitDrawing = (id: number): Award => ({ type: K.SUIT_DRAWING, id, count: 1 });
const drawing = (id: number): Award => ({ type: K.CLOTHES_DRAWING, id, count: 1 });

/**
 * For everybody, and for those who take the whole course. The wedding dress can be had on both sides: piece by piece on
 * one, and on the other its drawings with all the cloth that it takes.
 */
const LEVELS: [free: Award[], whole: Award[]][] = [
  [[coins(40), item(2044, 2)], [clothes(110024), diamonds(60)]],
  [[coins(40), item(2041, 4)], [diamonds(60)]],
  [[coins(40), item(2045, 3)], [coins(80)]],
  [[coins(40), item(2044, 3)], [diamonds(60)]],
  [[suitDrawing(10024), drawing(90024)], [clothes(100024)]],
  [[coins(40), item(2022, 6)], [diamonds(60)]],
  [[coins(40), item(1015, 1)], [coins(80)]],
  [[coins(40), item(2022, 6)], [diamonds(60)]],
  [[coins(40), item(1016, 1)], [coins(80)]],
  [[coins(80), clothes(70016)], [clothes(70024)]],
  [[coins(40), item(1010, 1)], [coins(80)]],
  [[coins(40), item(2107, 3)], [diamonds(60)]],
  [[coins(40), item(2005, 1)], [coins(80)]],
  [[coins(40), item(2005, 2)], [diamonds(60)]],
  [[coins(80), drawing(130024)], [clothes(130024)]],
  [[coins(40), item(1015, 1)], [diamonds(60)]],
  [[coins(40), item(2019, 4)], [coins(80)]],
  [[coins(40), item(2019, 4)], [diamonds(60)]],
  [[coins(40), item(1010, 2)], [coins(80)]],
  [[coins(80), clothes(150016)], [clothes(90024)]],
  [[coins(40), item(1016, 1)], [coins(80)]],
  [[coins(40), item(2019, 4)], [diamonds(60)]],
  [[coins(40), item(2019, 4)], [coins(80)]],
  [[coins(40), item(2019, 4)], [diamonds(60)]],
  [[coins(80), drawing(20024)], [clothes(10024)]],
  [[coins(40), item(1015, 2)], [diamonds(60)]],
  [[coins(40), item(1010, 2)], [coins(80)]],
  [[coins(40), item(2019, 4)], [diamonds(60)]],
  [[coins(40), item(2111, 1)], [coins(80)]],
  [[coins(80), clothes(10016)], [clothes(20024)]],
]; // biome-ignore format: a table

const levels = LEVELS.map(([baseAwards, extraAwards], i): PassLevelConf => {
  const level = i + 1;
  const exp = level === LEVELS.length ? 0 : level < 10 ? 100 : level < 20 ? 200 : 300;
  return { level, exp, baseAwards, extraAwards, ...(level % 5 === 0 && { isMax: true }) };
});

// ---- homework

const { TODAY, THIS_WEEK } = eHomework;
/** What it takes, and the experience that it brings; stages count on. */
type Stages = [count: number, exp: number][];

const trips: Pick<PassQuestConf, 'sysId' | 'view' | 'target'> = {
  sysId: S.SCHEDULE,
  view: ['ScheduleView'],
  target: TARGET.finishTrips,
};
const wish: typeof trips = { sysId: S.WISH, view: ['WishView'], target: TARGET.wishes };
const gifts: typeof trips = { sysId: S.FETTER, view: ['FetterView'], target: TARGET.giveGifts };
const dress: typeof trips = { view: ['DressUpView'], target: TARGET.saveOutfit };
const shelf: typeof trips = { view: ['NewBusinessUpgradeView', [0]], target: TARGET.promoteProduct };
const guild: typeof trips = { sysId: S.GUILD, view: ['GuildView'], target: TARGET.guildDonations };
const salvage: typeof trips = {
  sysId: S.CLOTHES_DECOMPOSE,
  view: ['ClothingDecomposeView'],
  target: TARGET.salvageClothes,
};

const QUESTS: Record<number, [Omit<PassQuestConf, 'id'>, Stages]> = {
  1: [{ type: TODAY, isExtra: true, des: '出门{0}趟，替我晒太阳', ...trips }, [[3, 60]]],
  2: [{ type: TODAY, des: '许{0}个愿，别告诉我', ...wish }, [[1, 20]]],
  3: [{ type: TODAY, des: '送{0}份礼，装路过', ...gifts }, [[1, 20], [3, 30]]],
  4: [{ type: TODAY, des: '换{0}身，转一圈我看', ...dress }, [[1, 20]]],
  5: [{ type: TODAY, des: '橱窗摆{0}样，我放学看', ...shelf }, [[1, 30]]],
  6: [{ type: TODAY, des: '去联盟丢{0}回扣子', ...guild }, [[1, 20]]],
  11: [{ type: THIS_WEEK, isExtra: true, des: '许够{0}个愿', ...wish }, [[5, 40], [10, 50], [20, 60]]],
  12: [{ type: THIS_WEEK, des: '出门{0}趟，不赶', ...trips }, [[5, 30], [10, 40], [20, 50]]],
  13: [{ type: THIS_WEEK, des: '送{0}份，别署名', ...gifts }, [[5, 30], [10, 40], [15, 50]]],
  14: [{ type: THIS_WEEK, des: '配{0}身，慢慢挑', ...dress }, [[3, 20], [5, 30], [7, 40]]],
  15: [{ type: THIS_WEEK, des: '拆{0}件，别手快', ...salvage }, [[3, 30], [6, 40], [10, 50]]],
}; // biome-ignore format: a table

const numbered = <T>(rows: readonly T[]): Record<number, T> => Object.fromEntries(rows.map((row, i) => [i + 1, row]));
const quests = Object.entries(QUESTS).map(([id, quest]) => [Number(id), ...quest] as const);

export default {
  PassConf: numbered(seasons),
  PassLevelConf: numbered(levels),
  PassQuestConf: Object.fromEntries(quests.map(([id, quest]) => [id, { id, ...quest }])),
  PassQuestStageConf: Object.fromEntries(
    quests.map(([id, , stages]) => [id, numbered(stages.map(([targetCount, exp]) => ({ targetCount, exp })))]),
  ),
  PassMiscConf: { ExpDiamondType: V.diamond, DiamondToExp: 2, DiamondToCoin: 1, Charge2ExpLevel: 10 },
} satisfies Partial<Tables>;
