import { beforeEach, describe, expect, it, vi } from 'vitest';
import { NewGuideMgr } from '#common/guide/NewGuideMgr';
import { BusinessConfHelp } from '#config/helpers/BusinessConfHelp';
import { eBusinessState, eMakeState, eProductState, eShopState, LOCKED } from '#config/shops/businessStates';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { Business, type Product } from '#proto/gen/business';
import { ProtoMap } from '#proto/ProtoMap';
import { seconds } from '#server/time';
import { startClient, type TestClient } from '#testing/client';
import { eMapBadge } from './BusinessModel.ts';

const model = () => App.getModel('BusinessModel');
const levels = () =>
  model()
    .getBusinessList()
    .map(shop => shop.level);

it('knows all shops in their order as soon as the server has told of the first ones', async () => {
  await startClient({ player: null });
  expect([levels(), model().getBusinessData(1), model().checkIsCanBuilded(1)]).toEqual([[], undefined, false]);
  await startClient({ player: 'new' });
  expect(levels()).toEqual([1, 0, 0, 0, 0, 0, 0]);
  // Those that a later list leaves out stay.
  model().onBusinessListChange([Business.create({ businessId: 2, level: 7 })]);
  expect(levels()).toEqual([1, 7, 0, 0, 0, 0, 0]);
});

describe('a street of four', () => {
  let game: TestClient;
  const soon = () => seconds() + 2;
  /** The server has these shops, and says so. */
  const tell = (...shops: Partial<Business>[]) => {
    const state = game.player.state('business');
    const list = shops.map(shop => {
      return Business.create({ state: eShopState.open, decoration: shop.businessId! * 100 + 1, ...shop });
    });
    state.shops = [...state.shops.filter(old => !list.some(shop => shop.businessId === old.businessId)), ...list];
    game.player.push(ProtoMap.businessBusinessList, { list });
  };
  const product = (productId: number, more: Partial<Product>): Product => {
    return { productId, level: 1, state: eMakeState.made, stateFinishTime: 0, ...more };
  };

  beforeEach(async () => {
    game = await startClient({ player: 'new' });
    tell({ businessId: 1, level: 20 }, { businessId: 2, level: 10 }, { businessId: 4, level: 1 });
  });

  it('lets the player into the shops that she has built, and into the next one', () => {
    expect([1, 2, 3, 4, 5].map(id => model().checkIsCanBuilded(id))).toEqual([true, true, true, true, false]);
    expect(
      model()
        .getActivatedBusinessList()
        .map(shop => shop.businessId),
    ).toEqual([1, 2, 3]);
    expect([model().getBusinessMinLevelIndex(), model().getNewId()]).toEqual([3, 3]);
  });

  it.each<[string, Partial<Business>, number]>([
    ['waits for those before it', { businessId: 3, state: 0, level: 0 }, eBusinessState.CanBuild],
    ['is at work', { businessId: 3, state: eShopState.building, stateFinishTime: 1 }, eBusinessState.Building],
    ['grows', { businessId: 1, level: 59 }, eBusinessState.upgrade],
    ['has to be renovated', { businessId: 1, level: 60 }, eBusinessState.canPainting],
    ['has been renovated', { businessId: 1, level: 60, decoration: 102 }, eBusinessState.upgrade],
    ['has come to the end', { businessId: 1, level: 350, decoration: 104 }, eBusinessState.fullLv],
  ])('knows a shop that %s', (_, shop, state) => {
    const stateFinishTime = shop.stateFinishTime && soon();
    tell({ ...shop, stateFinishTime });
    const is = () => BusinessConfHelp.getBusinessState(model().getBusinessData(shop.businessId!)!);
    expect(is()).toBe(state);
    game.pass(2000);
    expect(is()).toBe(stateFinishTime ? eBusinessState.completed : state);
  });

  it('keeps a shop closed until all before it have come far enough', () => {
    tell({ businessId: 1, level: 19 });
    expect(BusinessConfHelp.getBusinessState(Business.create({ businessId: 3 }))).toBe(LOCKED);
  });

  it.each<[string, Partial<Product> | null, number, number]>([
    ['can’t be made yet', null, 9, eProductState.locked],
    ['can be made', null, 10, eProductState.canMake],
    ['is being made', { level: 0, state: eMakeState.making, stateFinishTime: 1 }, 10, eProductState.making],
    ['can grow', { level: 2 }, 10, eProductState.canUpgrade],
    ['waits for the renovation', { level: 3 }, 10, eProductState.capped],
    ['has come to the end', { level: 10 }, 10, eProductState.fullLv],
  ])('knows a product that %s', (_, more, level, state) => {
    const productId = 10_105;
    const made = more && product(productId, { ...more, stateFinishTime: more.stateFinishTime ? soon() : 0 });
    tell({ businessId: 1, level, productList: made ? [made] : [] });
    const is = () => BusinessConfHelp.getProductState(made ?? { productId });
    expect(is()).toBe(state);
    game.pass(2000);
    expect(is()).toBe(made?.stateFinishTime ? eProductState.completed : state);
  });

  it('lists products to come, then those that can be made, then hers; one with a drawing as long as she has it', () => {
    const [hers, begun, drawn] = [10_102, 10_103, 10_106];
    const productList = [product(hers, {}), product(begun, { state: eMakeState.making })];
    tell({ businessId: 1, level: 3, productList });
    const listed = () => BusinessConfHelp.getBusinessProductConfMap(1, 3).map(({ productId }) => productId);
    expect(listed()).toEqual([10_104, 10_105, 10_101, begun, hers]);
    vi.spyOn(App.getModel('BagModel'), 'getItemNum').mockReturnValue(1);
    expect(listed()).toContain(drawn);
    // One that is made from a drawing in a small shop is at work too.
    productList.push(product(drawn, { state: eMakeState.making, stateFinishTime: soon() }));
    tell({ businessId: 1, level: 3, productList });
    const entry = BusinessConfHelp.getBusinessProductConfMap(1, 3).find(({ productId }) => productId === drawn)!;
    expect(BusinessConfHelp.getProductState(entry)).toBe(eProductState.making);
  });

  it('earns more with the look that shows, and with promoted products of the hot type', () => {
    const productList = [product(10_101, {}), product(10_107, {})];
    const earns = (more: Partial<Business>) => {
      const shop = Business.create({
        businessId: 1,
        level: 1,
        decoration: 103,
        productList,
        hotProductType: 11,
        ...more,
      });
      return [BusinessConfHelp.getGodeCount(shop, 1), BusinessConfHelp.getDiamondCount(shop)];
    };
    expect(earns({ activeDecoration: 101 })).toEqual([3600, 24]);
    expect(earns({ activeDecoration: 103 })).toEqual([4800, 24]);
    const placed = [10_101, 10_107].map((productId, i) => ({ id: i + 1, productId }));
    expect(earns({ promotePosList: placed })).toEqual([3600, 40]);
    expect(BusinessConfHelp.getGodeCount(Business.create({ businessId: 1 }), 351)).toBeUndefined();
  });

  it('has places for promoted products, which a stage opens and which stay when they are cleared', () => {
    tell({ businessId: 1, level: 20, hotProductType: 11, promotePosList: [{ id: 2, productId: 10_101 }] });
    model().onSetPromotePos({ businessId: 1, promotePos: { id: 2, productId: 0 } });
    model().onSetPromotePos({ businessId: 1, promotePos: { id: 1, productId: 10_101 } });
    const places = model().getpromotePosList(1);
    expect(places.map(({ id, isRecommend }) => [id, isRecommend])).toEqual([
      [1, true],
      [2, false],
      [3, undefined],
      [4, undefined],
      [5, undefined],
    ]);
    expect([2, 3, 9].map(id => BusinessConfHelp.getBusinessProPosIsLock(1, id))).toEqual([
      [true, 1],
      [false, 2],
      [false, 0],
    ]);
  });

  it('says on the map what there is to do, the promoted products first, and these once a day', () => {
    const badge = () => model().getBuildingState(1);
    const productList = [10_101, 10_102, 10_103, 10_104, 10_105].map(id => product(id, { level: 3 }));
    tell({ businessId: 1, level: 60, productList });
    expect(badge()).toBe(eMapBadge.promote);
    model().setRecommendTipsViewOpened(1);
    expect(badge()).toBe(eMapBadge.product);
    const rest = [10_107, 10_108, 10_109].map(id => product(id, { level: 3 }));
    tell({ businessId: 1, level: 60, productList: [...productList, ...rest] });
    expect(badge()).toBe(eMapBadge.shop);
    tell({ businessId: 1, level: 59, productList: [...productList, ...rest] });
    expect(badge()).toBe(eMapBadge.none);
    // At five in the morning.
    const night = 19 * 3600 - 10;
    App.GameLogic.updateServerTime(seconds() + night);
    expect(badge()).toBe(eMapBadge.none);
    App.GameLogic.updateServerTime(seconds() + night + 20);
    expect(badge()).toBe(eMapBadge.promote);
  });

  it('has the map look each second only while something counts down, not while it waits for her', () => {
    const isWatched = (stateFinishTime: number, id = 10_101) => {
      const productList = [product(id, { state: eMakeState.upgrading, stateFinishTime })];
      tell({ businessId: 1, level: 20, productList });
      return model().isAnythingInCD;
    };
    // The last one is newer than her tables.
    expect([isWatched(soon()), isWatched(seconds() - 2), isWatched(soon(), 99_999)]).toEqual([true, false, true]);
  });

  it('tells of levels that others wait for, but not of those that she has come with', () => {
    const guide = vi.spyOn(NewGuideMgr.getInstance(), 'checkAnDoGuideByType');
    const score = App.getModel('BusinessScoreModel');
    expect(score.getNewScore()).toEqual([4]);
    tell({ businessId: 1, level: 15 }, { businessId: 2, level: 10 });
    expect([score.getNewScore(), guide.mock.calls]).toEqual([[4, 1], [[12, [1, 15]]]]);
  });
});

it('counts what expansions and reached targets are worth', async () => {
  const rows = [
    { id: 1, businessId: 1, buff: [1, 2] },
    { id: 2, businessId: 1, buff: [1, 3] },
    { id: 3, businessId: 1, buff: [2, 50] },
    { id: 4, businessId: 2, buff: [2, 10] },
  ];
  const target = (targetId: number) => ({ targetId, buffReward: [[1, 5], [2, 9]] }); // biome-ignore format: a row
  const game = await startClient({
    player: 'new',
    tables: {
      BusinessExpandConf: Object.fromEntries(rows.map(row => [row.id, row])),
      BusinessTargetConf: { 1: { 1: target(1), 2: target(2), 3: target(3) } },
      BusinessLevelConf: { 1: Object.fromEntries([1, 2, 3, 4, 5].map(level => [level, { level, nextCost: 100 }])) },
    },
  });
  expect((['1', '2'] as const).map(kind => BusinessConfHelp.getBuffData([1, 2, 3], kind))).toEqual([6, 0.5]);
  const shop = Business.create({ businessId: 1, level: 1, expands: [1, 3] });
  model().onBusinessListChange([shop]);
  expect(
    model()
      .getExpandList()
      .map(({ id }) => id),
  ).toEqual([2]);
  game.player.push(ProtoMap.actorUpdateProp, { values: [{ type: AttrEnum.goldCoin, vDouble: 170 }] });
  expect([BusinessConfHelp.getMultiple(shop), BusinessConfHelp.getMultiple({ ...shop, expands: [] })]).toEqual([3, 1]);
  expect(BusinessConfHelp.getElseSysBuff(1)).toBe(1);
  game.player.push(ProtoMap.businessTargetList, { list: [{ businessId: 1, lastTargetId: 2 }] });
  expect(BusinessConfHelp.getElseSysBuff(1)).toBe(25);
});
