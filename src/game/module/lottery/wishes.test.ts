import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { QuickBuyPanel } from '#common/buy/QuickBuyPanel';
import { AdType } from '#config/AdType';
import { eItemType, eVirtualType, GoodsType } from '#config/itemTypes';
import { TARGET } from '#content/ids/targets';
import { App } from '#core/App';
import { resources } from '#engine/assets/ResourceLoader';
import { keepers } from '#server/belongings';
import { commands } from '#server/commands';
import { total } from '#server/deeds';
import { table } from '#server/tables';
import { startClient, type TestClient } from '#testing/client';
import { ServerLine } from '#testing/ServerLine';
import { WorldFiles } from '#testing/worldFiles';
import type { WishDrawEffView } from './bottle/WishDrawEffView.ts';
import type { DiamondTipsView } from './dialogs/DiamondTipsView.ts';
import { UseItemWishView } from './dialogs/UseItemWishView.ts';
import type { NewWishDrawEffView } from './draw/NewWishDrawEffView.ts';
import type { WishView } from './pool/WishView.ts';
import type { NextWeekPreview } from './previews/NextWeekPreview.ts';

const TOKEN = 1010;
/** One that she has, and two that she hasn't. */
const [OLD, NEW, NEWER] = [20010, 19002, 39012] as const;
const files = new WorldFiles();
const { readFile } = resources;
let game: TestClient;
beforeEach(async () => {
  game = await startClient();
  resources.readFile = files.read;
  UseItemWishView.bUseAuto = true;
});
const standing = table('WishRewardLibConf')[1]!;
afterEach(() => {
  resources.readFile = readFile;
  table('WishRewardLibConf')[1] = standing;
  Object.assign(ServerLine, { isDead: false, isSlow: false, delay: 0 });
});

const keep = (type: eItemType, id: number, count?: number) => {
  const keeper = keepers.get(type)!;
  if (count !== undefined) keeper.change(game.player, id, count - keeper.count(game.player, id), true);
  game.pass(50);
  return keeper.count(game.player, id);
};
const tokens = (count?: number) => keep(eItemType.ITEM, TOKEN, count);
const money = (id: eVirtualType, count?: number) => keep(eItemType.VIRTUAL_MONEY, id, count);
const copies = (id: number) => keepers.get(eItemType.CLOTHES)!.count(game.player, id);
const pool = () => game.openWindow<WishView>('WishView');
const draw = () => game.window<NewWishDrawEffView>('NewWishDrawEffView');
const order = (index: number) => {
  App.getCtrl('LotteryCtrl').CLotteryDo(1, index);
  game.pass(100);
};
const shown = () => App.ViewMgr.openViews().filter(key => key !== 'MainUIView');

const owned = () => game.player.state('closet').pieces.reduce((sum, { count }) => sum + count, 0);

/** She has to come in again. */
function breakLine(): void {
  ServerLine.isDead = true;
  game.pass(6000);
  ServerLine.isDead = false;
  game.pass(6000);
}

/** Nothing else lies in the standing pool. */
function holds(...ids: number[]): void {
  const row = (id: number) => ({ goods: { type: GoodsType.Clothes, id }, treasure: 0 });
  table('WishRewardLibConf')[1] = Object.fromEntries(ids.map(id => [id, row(id)]));
}

/** The show begins: its skeletons load beside the game's own thread. */
async function rise(): Promise<NewWishDrawEffView> {
  game.pass(100);
  await Promise.resolve();
  game.pass(3000);
  return draw()!;
}

/** Bursts a bubble, and takes what it tells. */
function burst(index: number): void {
  game.tap(draw()!.clickAreas[index]!);
  game.pass(2500);
  takePopup();
}
function takePopup(): void {
  const popup = game.window('ClothesGetNewTipsView');
  if (popup) game.tap(popup);
  game.pass(800);
}

describe('a wish', () => {
  it('is free once a day, and hers when she has seen what it brings', async () => {
    holds(NEW);
    const { view1: page } = pool();
    const [owned, before] = [page.labHasCount.text, tokens()];
    expect([game.textOf(page.btnWish2), page.labFreeWishCountDown.visible]).toEqual(['单次祈愿 免费', false]);
    game.tap(page.btnWish2);
    await rise();
    expect([game.textOf(page.btnWish2), page.labFreeWishCountDown.text]).toEqual([
      '单次祈愿 1',
      expect.stringMatching(/^18:59:5\d后免费$/),
    ]);
    expect([copies(NEW), total(game.player, TARGET.wishes), tokens()]).toEqual([0, 45, before]);
    burst(0);
    expect(draw()!.popoArr[0]!.imgState.visible).toBe(true);
    expect([copies(NEW), page.labHasCount.text]).toEqual([0, owned]);
    game.tap(draw()!);
    game.pass(2000);
    // Nothing tells it a second time.
    expect([copies(NEW), total(game.player, TARGET.wishes), shown()]).toEqual([1, 46, ['WishView']]);
    expect(page.labHasCount.text).not.toBe(owned);
    commands.get('newday')!(game.player, []);
    game.pass(100);
    expect(game.textOf(page.btnWish2)).toBe('单次祈愿 免费');
  });

  it.each([
    ['', () => {}],
    [
      ', also when the popup’s end gets lost',
      () => Object.assign(App.ViewMgr.getView('ClothesGetNewTipsView')!, { closeCb: null }),
    ],
  ])('ten at once: “open all” stops at what is new, each piece once%s', async (_, happens) => {
    holds(OLD, NEW, NEWER);
    tokens(10);
    game.tap(pool().view1.btnWish3);
    const view = await rise();
    const ids = view.popoArr.map(({ itemId }) => itemId);
    const firsts = [NEW, NEWER].map(id => ids.indexOf(id)).filter(at => at >= 0);
    game.tap(view.btnOpenAll);
    for (const first of firsts.sort()) {
      game.pass(4000);
      expect(view.popoArr.findLastIndex(({ bOpened }) => bOpened)).toBe(first);
      happens();
      takePopup();
    }
    game.pass(5000);
    const marked = view.popoArr.flatMap(({ imgState }, i) => (imgState.visible ? i : []));
    expect([marked, view.popoArr.every(({ bOpened }) => bOpened)]).toEqual([firsts, true]);
    game.tap(view);
    game.pass(1000);
    const count = (id: number) => ids.filter(one => one === id).length;
    expect([copies(NEW), copies(NEWER), tokens()]).toEqual([count(NEW), count(NEWER), 0]);
    // The achievement for fifty wishes has waited for this; nothing is told a second time.
    expect(shown()).toEqual(['WishView', 'AchieveNewTaskTips']);
  });

  it('tells of every new piece, also when the others are opened right after the first', async () => {
    holds(NEW, NEWER);
    tokens(10);
    game.tap(pool().view1.btnWish3);
    const view = await rise();
    game.tap(view.clickAreas[0]!);
    game.tap(view.btnOpenAll);
    const told: string[] = [];
    for (let i = 0; i < 4; i++) {
      game.pass(4000);
      const popup = game.window('ClothesGetNewTipsView');
      if (popup) told.push(game.textOf(popup));
      takePopup();
    }
    const names = [...new Set(view.popoArr.map(({ itemId }) => table('ClosetConf')[itemId]!.name))];
    expect(told).toEqual(names.map(name => expect.stringContaining(name)));
  });

  it.each([
    ['she has gone back', () => App.ViewMgr.close('WishView')],
    ['no bubbles come', () => Object.assign(resources, { readFile })],
  ])('is told by the award window when %s', (_, happens) => {
    holds(NEW);
    const { view1 } = pool();
    ServerLine.isSlow = true;
    game.tap(view1.btnWish2);
    happens();
    ServerLine.isSlow = false;
    game.pass(10_000);
    expect([draw(), copies(NEW)]).toEqual([null, 1]);
    expect(game.textOf(game.window('PopupView')!)).toContain(table('ClosetConf')[NEW]!.name);
  });

  it('made twice by a nervous finger on a slow line takes one ticket', () => {
    const { view1 } = pool();
    game.player.state('lottery').freeUsed = 1;
    game.server.welcome(game.player);
    game.pass(50);
    const before = tokens();
    ServerLine.isSlow = true;
    game.tap(view1.btnWish2);
    game.tryTap(view1.btnWish2);
    game.pass(600);
    game.tryTap(view1.btnWish2);
    ServerLine.isSlow = false;
    game.pass(500);
    expect([tokens(), game.player.state('lottery').waiting.length]).toEqual([before - 1, 1]);
  });

  it.each([15, 3])('can be seen and left at %i frames a second', async frames => {
    game.frameTime = 1000 / frames;
    holds(NEW);
    game.tap(pool().view1.btnWish2);
    const view = await rise();
    // The slower the phone, the later they rise.
    game.pass(12_000);
    expect(view.popoArr[0]!.stage).not.toBeNull();
    burst(0);
    game.tap(view);
    game.pass(500);
    expect([draw(), copies(NEW)]).toEqual([null, 1]);
  });

  it('is burst only when its bubble has come, however late', async () => {
    const url = 'assets/dragon/effect/qiyuan_10_ske.json';
    const data = files.read(url);
    let arrive = () => {};
    files.instead[url] = new Promise(done => (arrive = () => done(data)));
    tokens(10);
    game.tap(pool().view1.btnWish3);
    const view = await rise();
    game.tap(view.grpClickContent);
    game.pass(1000);
    expect([view.btnOpenAll.visible, view.popoArr.some(({ bOpened }) => bOpened)]).toEqual([false, false]);
    arrive();
    delete files.instead[url];
    await vi.waitFor(() => {
      game.pass(1000);
      expect([view.btnOpenAll.visible, view.popoArr[0]!.stage !== null]).toEqual([true, true]);
    });
  });

  it('and another one, on a slow line that she doesn’t wait for, bring all eleven', () => {
    tokens(11);
    game.player.state('lottery').freeUsed = 1;
    game.server.welcome(game.player);
    game.pass(50);
    const { view1 } = pool();
    const before = owned();
    ServerLine.delay = 300;
    game.tap(view1.btnWish2);
    game.tap(view1.btnWish3);
    App.ViewMgr.close('WishView');
    game.pass(3000);
    expect([tokens(), owned() - before]).toEqual([0, 11]);
  });

  it('rises to its end when the line breaks meanwhile, and the window tells nothing', async () => {
    holds(NEW);
    game.tap(pool().view1.btnWish2);
    const view = await rise();
    breakLine();
    expect([draw(), shown(), copies(NEW)]).toEqual([view, ['WishView', 'NewWishDrawEffView'], 0]);
    burst(0);
    game.tap(view);
    game.pass(70_000);
    expect([copies(NEW), shown()]).toEqual([1, ['WishView']]);
  });

  it('that nothing shows any more after a break is told a minute later', () => {
    holds(NEW);
    game.tap(pool().view1.btnWish2);
    game.pass(100);
    // Another one, whose show has been lost.
    game.player.state('lottery').waiting.unshift([{ type: eItemType.CLOTHES, id: NEWER, count: 1 }]);
    breakLine();
    App.ViewMgr.close('NewWishDrawEffView');
    game.pass(20_000);
    expect([copies(NEWER), copies(NEW)]).toEqual([1, 0]);
    game.pass(50_000);
    expect([copies(NEWER), copies(NEW)]).toEqual([1, 1]);
  });

  it('that a log-in has cut off is told before the next one, which is hers after its own show', () => {
    holds(NEW);
    game.tap(pool().view1.btnWish2);
    game.pass(100);
    ServerLine.isDead = true;
    App.Session.reLogin();
    ServerLine.isDead = false;
    App.getCtrl('LoginCtrl').connectLoginServer();
    game.pass(1000);
    expect(copies(NEW)).toBe(0);
    holds(NEWER);
    order(1);
    game.pass(500);
    expect([copies(NEW), copies(NEWER)]).toEqual([1, 1]);
  });

  it('whose show she never saw is told when she comes back, once', () => {
    holds(NEW);
    game.tap(pool().view1.btnWish2);
    game.pass(500);
    game.server.welcome(game.player);
    expect([copies(NEW), total(game.player, TARGET.wishes)]).toEqual([1, 46]);
    game.pass(500);
    App.ViewMgr.close('NewWishDrawEffView');
    game.server.welcome(game.player);
    game.pass(500);
    expect(copies(NEW)).toBe(1);
  });
});

it('out of a bottle: music, bubbles, what is new, then the cards', () => {
  const ids = [OLD, NEWER, NEW, NEWER];
  const view = game.openWindow<WishDrawEffView>('WishDrawEffView', [ids.map(id => ({ type: 6, id, count: 1 }))]);
  expect(App.SoundMgr.currBg).toBe(table('MusicConf')[1]![2]!.resName);
  game.tap(view.eBackBtn);
  game.pass(3000);
  const told: string[] = [];
  for (let popup = game.window('ClothesGetNewTipsView'); popup; popup = game.window('ClothesGetNewTipsView')) {
    told.push(game.textOf(popup));
    takePopup();
  }
  expect(told).toEqual([NEWER, NEW].map(id => expect.stringContaining(table('ClosetConf')[id]!.name)));
  game.pass(2000);
  const cards = [view.item0, view.item1, view.item2, view.item3, view.item4];
  expect(cards.map(card => card.visible && card.imgNew.visible)).toEqual([false, true, true, false, false]);
  game.tap(view);
  game.pass(600);
  expect(game.window('WishDrawEffView')).toBeNull();
});

describe('the server', () => {
  const [ONE, TEN, FREE] = [1, 2, 3];
  const thisWeek = () => table('WishPoolConf')[App.getModel('WishModel').getWishPoolInfo()!.ids[1]!]!.indexs;
  const LAST_WEEK = () => thisWeek().one - 3;

  it.each([
    ['a second free wish', () => FREE, 12, 1],
    ['a free one from the weekly pool', () => thisWeek().free, 12, 0],
    ['one from last week’s pool', LAST_WEEK, 12, 0],
    ['ten with nine tokens', () => TEN, 9, 0],
    ['one without any', () => ONE, 0, 0],
    ['an order that nobody knows', () => -1, 12, 0],
  ])('refuses %s', (_, index, count, freeUsed) => {
    tokens(count);
    game.player.state('lottery').freeUsed = freeUsed;
    order(index());
    expect([tokens(), game.player.state('lottery')]).toEqual([count, { freeUsed, adFreeUsed: 0, waiting: [] }]);
  });

  it('gives three for adverts', () => {
    for (let i = 0; i < 4; i++) {
      App.getCtrl('CommCtrl').CUseADCouponItem(AdType.WISH, undefined);
      game.pass(500);
    }
    expect([game.player.state('lottery').adFreeUsed, total(game.player, TARGET.wishes)]).toEqual([3, 48]);
  });

  it('changes the weekly pool on Monday at five, and says so', () => {
    const { ids } = App.getModel('WishModel').getWishPoolInfo()!;
    const { view2 } = Object.assign(pool(), {});
    const old = thisWeek().one;
    vi.setSystemTime(new Date(2026, 3, 13, 4, 59, 58));
    game.pass(1000);
    expect(App.getModel('WishModel').getWishPoolInfo()!.ids).toEqual(ids);
    game.pass(3000);
    expect(App.getModel('WishModel').getWishPoolInfo()!.ids).toEqual([1, ids[1]! + 1]);
    expect([thisWeek().one - old, view2.visible]).toEqual([3, false]);
    expect(game.textOf(game.window('HorseRaceLampPanel')!)).toContain('本周池');
  });

  it('has every kind of piece in every pool', () => {
    const clothes = table('ClosetConf');
    const stars = Object.values(table('WishRewardLibConf')).map(library => {
      return [...new Set(Object.keys(library).map(id => clothes[Number(id)]!.quality))].sort();
    });
    expect(stars).toEqual(Array(4).fill([2, 3, 4, 5]));
  });
});

it('red diamonds make up for the others that seven tokens take', () => {
  tokens(3);
  money(eVirtualType.diamond, 200);
  money(eVirtualType.redDiamond, 60);
  game.tap(pool().view1.btnWish3);
  game.pass(600);
  game.tap(game.window<QuickBuyPanel>('QuickBuyPanel')!.btnBuy);
  game.pass(600);
  const dialog = game.window<DiamondTipsView>('DiamondTipsView')!;
  expect(game.textOf(dialog)).toContain('是否使用10红钻 兑换10紫钻');
  game.tap(dialog.eOneBtn);
  game.pass(600);
  expect([tokens(), money(eVirtualType.diamond), money(eVirtualType.redDiamond)]).toEqual([10, 0, 50]);
});

it('a tick ends the questions before a wish, for her who has set it', () => {
  UseItemWishView.bUseAuto = false;
  game.player.state('lottery').freeUsed = 1;
  game.server.welcome(game.player);
  const { view1 } = pool();
  game.tap(view1.btnWish2);
  game.pass(600);
  const dialog = game.window<UseItemWishView>('UseItemWishView')!;
  expect(game.textOf(dialog)).toContain('是否消耗1张祈愿券进行单次祈愿？ （手里有12张）');
  game.tap(dialog.grpGou);
  game.tap(dialog.btnOk);
  expect([UseItemWishView.bUseAuto, tokens()]).toEqual([true, 11]);
  App.Session.reLogin();
  expect(UseItemWishView.bUseAuto).toBe(false);
});

it('the pages of the window: arrows, the one shown last, other pools', () => {
  const view = pool();
  const { ids } = App.getModel('WishModel').getWishPoolInfo()!;
  const visible = () => [view.view1, view.view2].map(page => page.visible);
  game.tap(view.btnL);
  game.pass(300);
  expect([visible(), game.textOf(view.view2)]).toEqual([[false, true], expect.stringContaining('剩余时间：3天')]);
  App.ViewMgr.close('WishView');
  const again = pool();
  expect([again.view1.visible, again.view2.visible]).toEqual([false, true]);
  // This week's pool has gone while she looked at it.
  App.getModel('WishModel').onSWishPoolInfo({ ids: ids.slice(0, 1) });
  expect([again.view1.visible, again.view2.visible, again.btnL.visible]).toEqual([true, false, false]);
});

it('next week’s suits stand in rows of three, and none beside their panel', () => {
  const suits = [10021, 10018, 10022, 10023, 10054].map(id => table('SuitConf')[id]!);
  const { list, grpShowAction: panel } = game.openWindow<NextWeekPreview>('NextWeekPreview', [suits]);
  game.pass(100);
  const [first, last] = [list.localToStage(0, 0), list.localToStage(list.width, list.height)];
  const [start, end] = [panel.localToStage(0, 0), panel.localToStage(panel.width, panel.height)];
  expect([start.x < first.x, last.x < end.x, last.y < end.y]).toEqual([true, true, true]);
});
