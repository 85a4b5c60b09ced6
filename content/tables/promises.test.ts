import { expect, test } from 'vitest';
import { eItemType as K } from '#config/itemTypes';
import type { Award } from '#config/rows/award';
import { eStoreType } from '#config/rows/shop';
import { ProtoMap } from '#proto/ProtoMap';
import { loadFeatures } from '#server/features';
import { Game } from '#server/Game';
import { GIFTS as CODES } from '#server/game/giftCodes';
import { LETTERS } from '#server/neighbours/townLetters';
import { Store } from '#server/Store';
import { table } from '#server/tables';
import { Client } from '#server/testing/Client';
import { clothes, FILM, frame, gold, hearts, item, redDiamonds } from '../awards.ts';
import { TARGET } from '../ids/targets.ts';

/**
 * What the world tells of its things is true. Whatever can be owned is given by somebody, and good for something; and the
 * ways that a thing names lead to where it is given, and to where it is taken.
 */

/** Good for nothing any more, so that nobody gives them. Their rows stay for whoever owns some. */
const LAID_ASIDE = [
  ...['原色棉布', '亚麻布', '薄荷条纹布', '水洗牛仔布', '极光锦'],
  ...['米白染料', '柠檬黄染料', '晴空蓝染料', '薰衣草紫染料', '酒红染料', '鎏金染料'],
  ...['缝纫线', '绣花针', '黄铜别针', '白羽毛', '碎钻亮片', '蝶翼胸针坯', '许愿星石'],
];

// ---- behind the doors

const of = (type: K): Award => ({ type, id: 0, count: 1 });
const pieces = (rows: object) => Object.keys(rows).map(id => clothes(Number(id)));
const tasks = (line: number) => Object.values(table('TaskConfig')).filter(({ taskline }) => taskline === line);
const [GOALS, DAILY, NEWCOMERS] = [1, 2, 3].map(tasks);
const homework = Object.values(table('PassQuestConf'));
const stock = (store: eStoreType) => Object.values(table('ShopGoodsConf')[store]!);
const goods = (store: eStoreType) => stock(store).map(row => row.goods);
const prices = (store: eStoreType) => stock(store).map(row => row.price);
const supplies = Object.values(table('SpShopCountConf')).flatMap(Object.values);

/** What she finds behind a door: a window, with the page on which it opens. */
const GIVES: Record<string, unknown> = {
  WishView: Object.values(table('WishRewardLibConf')).map(pieces),
  ShopClothesView: Object.values(table('ClothesShopConf')).map(({ clothesId }) => clothes(clothesId)),
  ClothingDecomposeView: Object.values(table('ClosetConf')).map(row => row.decomposeGet),
  // It begins as she comes to town, with some clothes on.
  PlotView: [table('PlotSectionConf'), table('PlotSectionAwardConf'), table('BusinessCommConf').initAsset, frame(1)],
  ScheduleView: table('ScheduleEventConf'),
  FetterView: table('FetterConf'),
  GuardHeartView: table('GuardHeartConf'),
  CustomerView: [table('GuestMessageConf'), table('GuestItemConf')],
  GiftOpenMiniGame: [table('GiftGameAwardConf'), table('GiftGameBonusConf')],
  MatchTrialView: table('MatchTrialConf'),
  TowerView: table('TowerConf'),
  BusinessScoreView: table('BusinessScoreConf'),
  NewBusinessUpgradeView: [gold(1), of(K.GOLD), hearts(1)],
  QuestView: GOALS,
  'TaskSysView 0': [DAILY, table('DailyQuestStageConf')],
  'TaskSysView 1': [table('AchieveConf'), table('AchieveStageConf')],
  VoucherTipsView: item(FILM),
  ArenaView: [of(K.ARENA_COIN), of(K.ARENA_PRE_COIN)],
  GuildView: [table('GuildWelfareConf'), of(K.GUILD_COIN), of(K.Guild_FUND)],
  'WeifareView 0 1': [table('PassLevelConf'), of(K.PASS_EXP)],
  'WeifareView 1': [table('SignInConf'), of(K.GOLD)],
  'WeifareView 2': [NEWCOMERS, table('BeginnerQuestStageConf')],
  'WeifareView 3': table('DailyAwardConf'),
  'ExchangeSysView 0 0': table('ChargeConf'),
  'ExchangeSysView 0 1': supplies.map(row => row.reward),
  'ExchangeSysView 0 2': goods(eStoreType.FAST_SHOP),
  'ExchangeSysView 0 3': goods(eStoreType.REDDIAMOND_SHOP),
  'ExchangeSysView 1 0': goods(eStoreType.PASS_CHECK),
  'ExchangeSysView 1 1': [goods(eStoreType.ARENA), Object.values(table('ArenaShopConf')).map(row => clothes(row.clothesId))],
  'ExchangeSysView 1 2': goods(eStoreType.GUILD),
  'ExchangeSysView 2': redDiamonds(1),
  'ExchangeSysView 3': [redDiamonds(1), table('PrivilegeCardConf'), table('PrivilegeExAwardConf'), Object.keys(table('HeadConf')).map(id => frame(Number(id)))],
  PrivilegeTipsView: table('VipConf'),
  FirstChargeView: table('FirstChargeConf'),
  CommodityShopView: goods(eStoreType.COMMODITY_SHOP),
}; // biome-ignore format: a table

/** What comes to her without a door. */
const COMES = [table('BeginnerLoginConf'), table('TimeLimitGiftConf'), LETTERS, CODES];

/** What she can leave there. */
const TAKES: Record<string, unknown> = {
  WishView: [item(table('WishCommConf').tokenItemId), prices(eStoreType.QI_YUAN)],
  ShopClothesView: [table('ClothesShopConf'), table('ClothesShopGroupCntConf')],
  ClothesMakeView: Object.values(table('MakeClothesConf')).map(({ otherCosts: [shown] }) => shown),
  FetterView: Object.keys(table('ItemGiftConf')).map(id => item(Number(id))),
  GuardHeartView: [Object.keys(table('GuardHeartItemConf')).map(id => item(Number(id))), table('GuardHeartSkillLevelConf')],
  ScheduleView: [item(1016), of(K.ACCELERATE_TIME)],
  NewBusinessUpgradeView: [gold(1), of(K.GOLD), of(K.ACCELERATE_TIME), Object.values(table('BusinessProductConf')).map(row => row.makeCost)],
  NameEditPanel: item(table('ActorCommConf').renameItemId),
  GiftOpenMiniGame: item(FILM),
  GuildView: table('GuildDonateConf'),
  'ExchangeSysView 0 1': [item(FILM), supplies.map(row => row.cost)],
  'ExchangeSysView 0 2': prices(eStoreType.FAST_SHOP),
  'ExchangeSysView 0 3': prices(eStoreType.REDDIAMOND_SHOP),
  'ExchangeSysView 1 0': prices(eStoreType.PASS_CHECK),
  'ExchangeSysView 1 1': [prices(eStoreType.ARENA), of(K.ARENA_PRE_COIN)],
  'ExchangeSysView 1 2': prices(eStoreType.GUILD),
  CommodityShopView: prices(eStoreType.COMMODITY_SHOP),
}; // biome-ignore format: a table

/** The way to a head frame, and to a drawing, is a sentence. */
const SAID: Record<string, string> = {
  创建角色: 'PlotView',
  签到: 'WeifareView 1',
  萌新任务: 'WeifareView 2',
  拥有: 'TaskSysView 1',
  集齐: 'TaskSysView 1',
  塔顶: 'TowerView',
  天梯商店: 'ExchangeSysView 1 1',
  联盟商店: 'ExchangeSysView 1 2',
  激活: 'ExchangeSysView 3',
  故事: 'PlotView',
  羁绊: 'FetterView',
  课程: 'WeifareView 0 1',
};

// ---- the things, with the doors that they name

interface Thing {
  key: string;
  name: string;
  from: string[];
  use: string[];
}

function door(way: number): string {
  const { view, param = [] } = table('WayViewConf')[way]!;
  return [view, ...param].join(' ');
}
const from = (...ids: (number | undefined)[]) =>
  ids.flatMap(id => (id ? table('GetWayConf')[id]!.getway.map(door) : []));
const use = (id?: number) => (id ? table('UseWayConf')[id]!.useWay.map(door) : []);

const keyOf = ({ type, id }: Pick<Award, 'type' | 'id'>) => `${type}:${id}`;
/** All that a place holds: what it gives or takes stands in its rows as kind, number and count. */
function keysIn(place: unknown): string[] {
  if (!place || typeof place !== 'object') return [];
  const { type, id, count } = place as Award;
  const inside = Object.values(place).flatMap(keysIn);
  return [type, id, count].every(Number.isFinite) ? [keyOf({ type, id }), ...inside] : inside;
}
const sets = (places: Record<string, unknown>) =>
  new Map(Object.entries(places).map(([name, place]) => [name, new Set(keysIn(place))]));
const [gives, takes] = [sets(GIVES), sets(TAKES)];
const given = new Set([...keysIn(COMES), ...[...gives.values()].flatMap(keys => [...keys])]);
const taken = new Set([...takes.values()].flatMap(keys => [...keys]));

const GARMENTS = Object.values(table('ClosetConf')).map((row): Thing => {
  return { key: keyOf(clothes(row.id)), name: row.name, from: from(...row.getWay), use: [] };
});
const ITEMS = Object.values(table('ItemConf')).map((row): Thing => {
  return { key: keyOf(item(row.id)), name: row.name, from: from(row.getWayId), use: use(row.useWayId) };
});
const MONEY = Object.values(table('VirtualDataConf'))
  .flatMap(rows => Object.values(rows))
  .map((row): Thing => ({ key: keyOf(row), name: row.name, from: from(row.getWayId), use: use(row.useWayId) }));
const said = (text: string) => Object.keys(SAID).flatMap(word => (text.includes(word) ? SAID[word]! : []));
const FRAMES = Object.values(table('HeadFrameConf')).map((row): Thing => {
  return { key: keyOf(frame(row.id)), name: row.name, from: said(row.getWayDes), use: [] };
});
const DRAWINGS = Object.values(table('SuitDrawingConf')).flatMap(({ suitId, unlock }): Thing[] => {
  const sewn = Object.keys(table('MakeClothesConf')).filter(id => table('ClosetConf')[Number(id)]!.suitId === suitId);
  const keys = [keyOf({ type: K.SUIT_DRAWING, id: suitId }), ...sewn.map(id => `${K.CLOTHES_DRAWING}:${id}`)];
  return keys.map(key => ({ key, name: `${table('SuitConf')[suitId]!.name} ${key}`, from: said(unlock), use: [] }));
});
const OWNED = [...GARMENTS, ...ITEMS, ...FRAMES, ...DRAWINGS];
const names = (things: readonly Thing[]) => things.map(({ name }) => name);

// ---- the promises

test('whatever can be owned is given by somebody, and what is given is good for something', () => {
  expect(names(OWNED.filter(({ key }) => !given.has(key)))).toEqual(LAID_ASIDE);
  expect(names(ITEMS.filter(({ key }) => !taken.has(key)))).toEqual(LAID_ASIDE);
});

test('it says where it comes from and where it goes, and those doors give it and take it', () => {
  expect(names(OWNED.filter(({ key, from }) => given.has(key) && !from.length))).toEqual([]);
  expect(names(ITEMS.filter(({ key, use }) => taken.has(key) && !use.length))).toEqual([]);
  const astray = [...OWNED, ...MONEY].flatMap(({ key, name, from, use }) => [
    ...from.filter(place => !gives.get(place)?.has(key)).map(place => `${name} isn’t given by ${place}`),
    ...use.filter(place => !takes.get(place)?.has(key)).map(place => `${name} isn’t taken by ${place}`),
  ]);
  expect(astray).toEqual([]);
});

test('the great prizes of the first week are whole suits, as they are shown', () => {
  for (const prize of [table('BeginnerLoginConf'), table('BeginnerQuestStageConf')]) {
    const rows = Object.values(table('ClosetConf'));
    const pieces = rows.filter(({ id }) => keysIn(prize).includes(keyOf(clothes(id))));
    expect(pieces).toEqual(rows.filter(({ suitId }) => suitId === pieces[0]!.suitId));
  }
});

test('the pages of the calendar bring every airship and banner that is said to come from there', async () => {
  const game = new Game(new Store(), await loadFeatures(), () => true);
  const ann = Client.come(game, 'ann');
  const player = game.everybody().at(-1)!;
  const pages = Math.max(...Object.values(table('SignInConf')).map(({ month }) => month));
  ann.ask(ProtoMap.chatChat, { channel: 0, msg: '@plot 12' });
  for (let page = 1; page <= pages; page++) {
    Object.assign(player.state('signIn'), { signInDays: 28 * page - 1, isTodaySigned: false });
    ann.ask(ProtoMap.welfareSignIn, { type: 1 });
  }
  const all = (rows: object) => Object.keys(rows).map(Number);
  const { airshipSkinList, bannerSkinList } = ann.last(ProtoMap.airshipInfo)!;
  expect([airshipSkinList, bannerSkinList]).toEqual([all(table('AirshipSkinConf')), all(table('BannerSkinConf'))]);
});

test('nobody is asked for more than there is, nor every day for what can be done once', () => {
  const there: Record<number, object> = {
    [TARGET.makeClothes]: table('MakeClothesConf'),
    [TARGET.albumCards]: table('GuardHeartConf'),
    [TARGET.ownClothes]: table('ClosetConf'),
    [TARGET.ownSuits]: table('SuitConf'),
    [TARGET.openShops]: table('BusinessConf'),
  };
  const isTooMuch = (kind: number, count: number) => kind in there && count > Object.keys(there[kind]!).length;
  const tooMuch = Object.values(table('AchieveConf')).filter(({ id, targets }) =>
    Object.values(table('AchieveStageConf')[id] ?? {}).some(stage => isTooMuch(targets[0]![0], stage.targetCounts[0]!)),
  );
  expect(tooMuch.map(({ title }) => title)).toEqual([]);
  // A piece is sewn once.
  const everyDay = [...DAILY!.map(({ targets }) => targets[0]![0]), ...homework.map(({ target }) => target)];
  expect(everyDay).not.toContain(TARGET.makeClothes);
});
