import { beforeEach, describe, expect, onTestFinished, test, vi } from 'vitest';
import { DragonFileLoadingCom } from '#common/loading/DragonFileLoadingCom';
import type { CommonTipsView } from '#common/tips/CommonTipsView';
import { App } from '#core/App';
import { getClotheAttrIcon } from '#core/res/iconPaths';
import { touchBegan } from '#core/stage/doubleTap';
import { listenToTaps } from '#core/stage/stageTap';
import { type DisplayObject, EngineEvent, Ev, stage as screen } from '#engine';
import { resources } from '#engine/assets/ResourceLoader';
import { ProtoMap } from '#proto/ProtoMap';
import type { LadderState } from '#server/ladder/ladder';
import { suitFor } from '#server/neighbours/taste';
import { Client } from '#server/testing/Client';
import { startClient, type TestClient } from '#testing/client';
import { ServerLine } from '#testing/ServerLine';
import type { ArenaBattleSceneView } from './battle/ArenaBattleSceneView.ts';
import type { ArenaRecordList, ArenaRecordTipsView } from './dialogs/ArenaRecordTipsView.ts';
import type { ArenaSettleAccountsTipsView } from './dialogs/ArenaSettleAccountsTipsView.ts';
import type { ArenaNewSeasonTipsView, ArenaUpdataAttrTipsView } from './dialogs/notices.ts';
import type { ArenaClothesTipsView } from './editor/ArenaClothesTipsView.ts';
import type { ArenaBuyChallengeTipsView } from './home/ArenaBuyChallengeTipsView.ts';
import type { ArenaView } from './home/ArenaView.ts';
import type { ArenaDetailsTipsView } from './ranking/ArenaDetailsTipsView.ts';
import type { ArenaRankView } from './ranking/ArenaRankView.ts';
import type { ArenaBattleTipsView } from './result/ArenaBattleTipsView.ts';
import type { BattleResultView } from './result/BattleResultView.ts';
import type { ArenaShopList } from './shop/ArenaShopList.ts';
import type { ArenaShopView } from './shop/ArenaShopView.ts';

let game: TestClient;
let toasts: string[];
const arena = () => game.player.state('arena');
const model = () => App.getModel('ArenaModel');
/** Who stands where on the ladder, the first on top. */
const places = () =>
  game.server.world('ladder', () => {
    throw new Error('There is no ladder');
  }).places;

beforeEach(async () => {
  game = await startClient();
  toasts = [];
  vi.spyOn(App.TipsCtrl, 'popTip').mockImplementation(text => void toasts.push(text));
});

/** The ladder, with everything read that comes before it. */
function climb(): ArenaView {
  Object.assign(arena(), { settlements: [], seen: 3 });
  return game.openWindow<ArenaView>('ArenaView');
}
const opponents = (view: ArenaView) =>
  view.eList.madeRows as unknown as (DisplayObject & { labName: { text: string } })[];
const confirm = () => {
  game.pass(500);
  game.tap(game.window<CommonTipsView>('CommonTipsView')!.eOneBtn);
  game.pass(500);
};

test('first come the settlement and its gifts, then the themes, then her outfits', () => {
  game.openWindow<ArenaView>('ArenaView');
  const settlement = game.window<ArenaSettleAccountsTipsView>('ArenaSettleAccountsTipsView')!;
  expect(game.textOf(settlement)).toContain('结算排名:2');
  expect(game.window('ArenaUpdataAttrTipsView')).toBeNull();
  game.tap(settlement.btnOk);
  game.pass(1000);
  App.ViewMgr.close('PopupView');
  game.pass(600);
  const themes = game.window<ArenaUpdataAttrTipsView>('ArenaUpdataAttrTipsView')!;
  expect([themes.labTheme1.text, themes.labTheme2.text]).toEqual(['魅力', '优雅']);
  game.tap(themes.btnOk);
  game.pass(600);
  expect(game.window('ArenaClothesTipsView')).not.toBeNull();
  App.ViewMgr.close('ArenaClothesTipsView');
  game.pass(600);
  expect([arena().seen, game.window('ArenaUpdataAttrTipsView')]).toEqual([3, null]);
});

test('the ladder is there again when she comes back to it', () => {
  climb();
  App.ViewMgr.close('ArenaView');
  game.pass(300);
  const view = game.openWindow<ArenaView>('ArenaView');
  expect([view.labChallengeTimes.text, opponents(view).length]).toEqual(['10/10', 3]);
});

test.each([
  ['on their way', 300],
  ['rising from behind the rail', 0],
])('while other opponents are %s, a tap on one who goes leads to nobody else', (_, delay) => {
  const view = climb();
  ServerLine.delay = delay;
  onTestFinished(() => {
    ServerLine.delay = 0;
  });
  const [first] = model().getEnemyList();
  game.tap(view.btnRefresh);
  expect(game.textOf(opponents(view)[0]!)).toContain(first!.name);
  game.tap(opponents(view)[0]!);
  game.pass(2000);
  expect([arena().challenges, game.textOf(opponents(view)[0]!)]).toEqual([
    10,
    expect.not.stringContaining(first!.name),
  ]);
  const [next] = model().getEnemyList();
  game.tap(opponents(view)[0]!);
  game.pass(2000);
  expect(arena().log[0]!.enemy.id).toBe(next!.actorId);
});

/** What the stage needs travels until it comes, or is lost. */
function delayStage(): { come: () => void; lose: () => void } {
  let [come, lose] = [() => {}, () => {}];
  const late = new Promise<Uint8Array<ArrayBuffer>>((resolve, reject) => {
    come = () => resolve(new Uint8Array());
    lose = () => reject(new Error('lost'));
  });
  const read = vi.spyOn(resources, 'readFile').mockReturnValue(late);
  resources.createResource({ name: 'late_txt', type: 'text', url: 'late.txt' });
  resources.createGroup('res_ux_PVPView', ['late_txt']);
  onTestFinished(async () => {
    // Otherwise the next stage would wait for it too.
    come();
    await game.webAnswers();
    read.mockRestore();
    resources.release('late_txt');
    resources.createGroup('res_ux_PVPView', []);
  });
  return { come, lose };
}

test('while the pictures of a fight come she meets nobody else; without them she still sees how it has ended', async () => {
  const { lose } = delayStage();
  const view = climb();
  game.tap(opponents(view)[0]!);
  game.pass(1000);
  game.tap(opponents(view)[1]!);
  game.pass(1000);
  expect(arena().challenges).toBe(9);
  lose();
  await game.webAnswers();
  game.pass(1000);
  expect([game.window('ArenaBattleSceneView'), game.window('ArenaBattleTipsView') !== null]).toEqual([null, true]);
});

test.each([
  ['has come', ({ come }: ReturnType<typeof delayStage>) => come()],
  ['is lost', ({ lose }: ReturnType<typeof delayStage>) => lose()],
  ['is closed', () => App.ViewMgr.close('ArenaBattleSceneView')],
  ['is left with the game', () => App.Session.reLogin()],
])('a ring tells that the stage is on its way, until that %s', async (_, end) => {
  const stage = delayStage();
  game.tap(opponents(climb())[0]!);
  game.pass(1000);
  const isSeen = () => screen.children.some(sign => sign instanceof DragonFileLoadingCom && sign.visible);
  const before = isSeen();
  end(stage);
  await game.webAnswers();
  game.pass(800);
  expect([before, isSeen()]).toEqual([true, false]);
});

describe('a fight without the show', () => {
  let view: ArenaView;
  beforeEach(() => {
    App.getModel('SettingModel').setArenaFastChallenge(true);
    game.player.state('deeds').totals[12] = 10;
    for (const [i, suit] of [10021, 10023].entries()) {
      arena().suits[i + 1] = { clothes: suitFor(suit, i + 1).map(({ id }) => id), cards: [] };
    }
    view = climb();
  });

  test('she wins: her coins, the exchange of places, the new dan', () => {
    game.tap(opponents(view)[0]!);
    game.pass(700);
    const result = game.window<ArenaBattleTipsView>('ArenaBattleTipsView')!;
    expect([model().getArenaInfo()!.rank, arena().coins]).toMatchObject([{ dan: 3, rank: 5 }, 1200]);
    game.tap(result);
    game.pass(1300);
    App.ViewMgr.close('PopupView');
    game.pass(1300);
    const standing = game.window<BattleResultView>('BattleResultView')!;
    expect([standing.labRank0.text, standing.labRank1.text]).toEqual(['初绽\n段位排名：2', '盛放\n段位排名：5']);
    game.tap(standing);
    game.pass(600);
    const promotion = game.window<ArenaSettleAccountsTipsView>('ArenaSettleAccountsTipsView')!;
    expect(game.textOf(promotion)).toContain('盛放');
    expect(arena().coins).toBe(1230);
    game.tap(promotion.btnOk);
    game.pass(1000);
    const her = view.grpPosition.children[0]!;
    expect(her.y).toBe(0);
    App.ViewMgr.close('PopupView');
    game.pass(200);
    expect(her.y).toBeLessThan(0);
  });

  test('beaten while her own won fight still shows, she reads of the dan that she is paid for', () => {
    game.tap(opponents(view)[0]!);
    game.pass(700);
    const all = places();
    all.push(...all.splice(all.indexOf(game.player.actorId), 1));
    view.updataSeason();
    game.pass(100);
    expect(model().getArenaInfo()!.rank!.dan).toBe(1);
    game.tap(game.window<ArenaBattleTipsView>('ArenaBattleTipsView')!);
    game.pass(1300);
    App.ViewMgr.close('PopupView');
    game.pass(1300);
    game.tap(game.window<BattleResultView>('BattleResultView')!);
    game.pass(600);
    expect(game.textOf(game.window('ArenaSettleAccountsTipsView')!)).toContain('盛放');
  });

  test('a place that somebody else has taken: she is told, and nothing is spent', () => {
    const all = places();
    [all[9], all[10]] = [all[10]!, all[9]!];
    const [first] = model().getEnemyList();
    game.tap(opponents(view)[0]!);
    game.pass(700);
    expect(game.textOf(game.window('CommonTipsView')!)).toContain('玩家排名已变化');
    expect(arena().challenges).toBe(10);
    expect(model().getEnemyList()[0]!.name).not.toBe(first!.name);
  });

  test('without a challenge left she can buy one, until there is no room for more', () => {
    arena().challenges = 0;
    view.cInfo();
    game.tap(opponents(view)[0]!);
    game.pass(600);
    const shop = game.window<ArenaBuyChallengeTipsView>('ArenaBuyChallengeTipsView')!;
    game.tap(shop.btnBuy);
    expect([arena().challenges, shop.labBuyCount.text]).toEqual([1, '（今日已购买1/5次）']);
  });
});

describe('her two outfits', () => {
  let view: ArenaClothesTipsView;
  beforeEach(() => {
    climb();
    game.tap(game.window<ArenaView>('ArenaView')!.btnMyClothes);
    game.pass(800);
    view = game.window<ArenaClothesTipsView>('ArenaClothesTipsView')!;
  });
  const save = () => {
    game.tap(view.btnCard);
    game.pass(600);
  };

  test('both are made from her best clothes, one after the other', () => {
    App.getModel('GuardHeartModel').getAllCardList = () => [];
    const before = structuredClone(arena().suits);
    game.tap(view.viewItemSelector.btnSelectorMode);
    confirm();
    save();
    expect([view.labTab.text, toasts]).toEqual(['主题二', ['第1套装扮保存成功']]);
    expect(view.tryOn.canUndo()).toBe(false);
    // The way back would drop the second one.
    game.tap(view.btnBack);
    expect(game.textOf(game.window('CommonTipsView')!)).toContain('是否确定退出搭配');
    App.ViewMgr.close('CommonTipsView');
    game.pass(500);
    save();
    expect(toasts).toEqual(['第1套装扮保存成功', '第2套装扮保存成功']);
    for (const i of [1, 2]) expect(arena().suits[i]!.clothes).not.toEqual(before[i]!.clothes);
    expect(view.btnReplace.visible).toBe(true);
  });

  test('a double tap begins to change an outfit, or stops it, and does no more', () => {
    screen.onFinger = touchBegan;
    onTestFinished(() => {
      screen.onFinger = null;
    });
    const tapTwice = (button: DisplayObject) => {
      const { x, y } = button.localToStage(button.width / 2, button.height / 2);
      screen.tap(x, y);
      game.pass(120);
      screen.tap(x, y);
      game.pass(600);
      return [view.grpBottom.visible, game.window('GuardHeartCarryTipsView')];
    };
    expect([tapTwice(view.btnReplace), tapTwice(view.btnBack)]).toEqual([
      [true, null],
      [false, null],
    ]);
    expect(game.window('ArenaClothesTipsView')).toBe(view);
  });

  test('who looks at the other outfit meanwhile hears that hers is saved', () => {
    App.getModel('GuardHeartModel').getAllCardList = () => [];
    ServerLine.delay = 400;
    onTestFinished(() => {
      ServerLine.delay = 0;
    });
    game.tap(view.btnReplace);
    expect(view.btnCard.label).toBe('保存主题一');
    game.tap(view.btnCard);
    game.tap(view.btnBack);
    game.tap(view.tabBar.getRow(1)!);
    game.pass(3000);
    expect([toasts, view.labTab.text]).toEqual([['第1套装扮保存成功'], '主题二']);
  });

  test('a new week asks for other themes, and leaves on her what she is trying on', () => {
    game.tap(view.btnReplace);
    view.tryOn.selectCloset(view.clothes.includes(10021) ? 10023 : 10021);
    const { clothes } = view;
    const charm = view.labThemeNum.text;
    App.getCtrl('ChatCtrl').CChat(0, '@arena week');
    game.pass(500);
    expect([view.clothes, App.getModel('DressUpModel').theme]).toEqual([clothes, 2]);
    expect([view.labThemeNum.text === charm, view.imgTheme.source]).toEqual([false, getClotheAttrIcon(2)]);
  });

  test('what she has changed is dropped by the way back, and the next one leaves', () => {
    const saved = view.clothes;
    game.tap(view.btnReplace);
    view.tryOn.clearData();
    game.tap(view.btnCard);
    game.pass(500);
    expect(game.textOf(game.window('CommonTipsView')!)).toContain('需要换好上下装或连衣裙');
    App.ViewMgr.close('CommonTipsView');
    game.pass(500);
    game.tap(view.btnBack);
    expect(view.clothes).toEqual(saved);
    game.tap(view.btnBack);
    game.pass(300);
    expect(game.window('ArenaClothesTipsView')).toBeNull();
  });
});

describe('a fight on the stage', () => {
  let stage: ArenaBattleSceneView;
  beforeEach(() => {
    for (const [i, suit] of [10021, 10023].entries()) {
      arena().suits[i + 1] = { clothes: suitFor(suit, i + 1).map(({ id }) => id), cards: [] };
    }
    const view = climb();
    game.tap(opponents(view)[0]!);
    game.pass(600);
    stage = game.window<ArenaBattleSceneView>('ArenaBattleSceneView')!;
  });

  test('two rounds are counted as the server has counted them; the tap on the result ends the show', () => {
    game.pass(30_000);
    const result = game.window<ArenaBattleTipsView>('ArenaBattleTipsView')!;
    expect(Number(result.labScore0.text)).toBe(model().getArenaInfo()!.rank!.power);
    const rounds = [stage.labScore0.text, stage.labScore1.text].map(Number);
    const [, last] = result.list.madeRows as unknown as { labPower0: { text: string }; labPower1: { text: string } }[];
    expect(rounds).toEqual([Number(last!.labPower0.text), Number(last!.labPower1.text)]);
    game.tap(result);
    game.pass(600);
    expect([game.window('ArenaBattleSceneView'), arena().unclaimed, arena().coins]).toEqual([null, [], 1230]);
  });

  test('whoever is tapped comes to the front, without a click', () => {
    listenToTaps();
    const click = vi.spyOn(App.SoundMgr, 'playUIClick');
    for (let i = 0; i < 100 && !stage.grpRole0.visible; i++) game.pass(100);
    game.tap(stage.btnRole0);
    expect([stage.grpRoles.children.indexOf(stage.grpRole0), click.mock.calls.length]).toEqual([1, 0]);
  });

  test('when the ladder closes or her line comes back meanwhile, nothing tells her early how it ends', () => {
    arena().settlements = [{ type: 1, dan: 2, rank: 2 }];
    const { seasonId } = model().getArenaInfo()!.base!;
    model().onUpdateSeason({ seasonId, isEnd: false, weekEnding: true });
    game.pass(1000);
    expect([arena().unclaimed.length, arena().settlements.length]).toEqual([1, 1]);
    game.tap(stage.btnBack);
    game.pass(600);
    expect([arena().unclaimed, arena().settlements]).toEqual([[], []]);
  });

  test('the way back in the first round brings the same: coins, her new place, the new dan', () => {
    game.pass(5000);
    game.tap(stage.btnBack);
    game.pass(600);
    App.ViewMgr.close('PopupView');
    game.pass(1400);
    expect([game.window('ArenaBattleSceneView'), arena().coins]).toEqual([null, 1230]);
    game.tap(game.window<BattleResultView>('BattleResultView')!);
    game.pass(600);
    expect(game.textOf(game.window('ArenaSettleAccountsTipsView')!)).toContain('盛放');
  });
});

test('the log tells of her fights, shows what the other wore, and is there again afterwards', () => {
  climb();
  const log = game.openWindow<ArenaRecordTipsView>('ArenaRecordTipsView');
  const rows = log.list.madeRows as unknown as ArenaRecordList[];
  expect(rows.map(row => row.labTime.text)).toEqual([
    '40分钟前发起挑战',
    '3小时前接受挑战',
    '1天前接受挑战',
    '2天前发起挑战',
  ]);
  expect(rows.map(row => row.imgArrow.source)).toEqual([1, 2, 3, 2].map(i => `arena_view_json.arena_icon_jt_0${i}`));
  game.tap(rows[2]!.btnSee);
  game.pass(600);
  const details = game.window<ArenaDetailsTipsView>('ArenaDetailsTipsView')!;
  expect([details.labRoleName.text, details.listSubdivType.rowCount > 4]).toEqual(['南瓜马车', true]);
  game.tap(details.btnBack);
  game.pass(600);
  expect(game.window('ArenaRecordTipsView')).not.toBeNull();
});

test('beaten while her ladder is open, she sees her new place', () => {
  game.server.create('rival', '劲敌', 'played');
  const rival = Client.come(game.server, 'rival');
  for (const [i, suit] of [10021, 10023].entries()) {
    const clothesList = suitFor(suit, i + 1).map(({ id }) => ({ id }));
    rival.ask(ProtoMap.arenaSuit, { suit: { index: i + 1, clothesList, cardSlots: [] } });
  }
  // One place above the rival.
  const all = places();
  const rivalId = game.server.store.ofAccount('rival')[0]!.actorId;
  all.splice(all.indexOf(rivalId), 1);
  all.splice(all.indexOf(game.player.actorId) + 1, 0, rivalId);
  const view = climb();
  const before = view.labRank.text;
  const { enemy } = rival.ask(ProtoMap.arenaInfo, {});
  const index = 1 + enemy.findIndex(({ actorId }) => actorId === game.player.actorId);
  expect(rival.ask(ProtoMap.arenaChallenge, { index }).result).toBe(true);
  game.pass(500);
  expect([before, view.labRank.text]).toEqual(['2', '3']);
});

test('who leaves the ladder before the answer has her coins at once', () => {
  const view = climb();
  ServerLine.delay = 300;
  onTestFinished(() => {
    ServerLine.delay = 0;
  });
  const { coins } = arena();
  game.tap(opponents(view)[0]!);
  game.tap(view.btnBack);
  game.pass(2000);
  expect([game.window('ArenaView'), arena().unclaimed]).toEqual([null, []]);
  expect(arena().coins).toBeGreaterThan(coins);
});

describe('the rankings', () => {
  let view: ArenaRankView;
  beforeEach(() => {
    climb();
    view = game.openWindow<ArenaRankView>('ArenaRankView');
  });

  test('this season comes first; her own rung tells how far up she is', () => {
    expect([model().getRankInfo(1)!.list.length, view.eMyRankBase.labRank1.text]).toEqual([25, '前52%']);
    expect(game.textOf(view.list.getRow(0)!)).toContain('在逃裙摆');
    view.tabBar.selectedIndex = 1;
    view.tabBar.emit(new EngineEvent(Ev.CHANGE));
    game.pass(100);
    expect([view.grpTabBar1.visible, view.eMyRankBase.grpRank1.visible]).toEqual([false, false]);
  });

  test('nobody is told that a list is empty before it has come', () => {
    ServerLine.isSlow = true;
    onTestFinished(() => {
      ServerLine.isSlow = false;
    });
    view.tabBar.selectedIndex = 1;
    view.tabBar.emit(new EngineEvent(Ev.CHANGE));
    game.pass(500);
    expect([view.list.items.length, view.labEmpty.visible]).toEqual([0, false]);
  });

  test('a list that arrives while an outfit shows leaves the chosen one alone', () => {
    game.tap(view.list.getRow(2)!);
    game.tap(view.btnSee);
    game.pass(700);
    expect([view.labRoleName.text, view.grpDetails.visible]).toEqual(['月光便利店', true]);
    const pieces = () => game.textOf(view.listSubdivType);
    const before = pieces();
    App.getCtrl('ArenaCtrl').CRankList(1);
    game.pass(300);
    view.tabBar2.selectedIndex = 1;
    view.tabBar2.emit(new EngineEvent(Ev.CHANGE));
    game.pass(100);
    expect([view.labRoleName.text, pieces()]).not.toEqual(['月光便利店', before]);
    game.tap(view.imgBg);
    game.pass(700);
    expect([view.grpDetails.visible, view.list.selectedIndex]).toEqual([false, 2]);
  });
});

describe('the shop of the seasons', () => {
  let view: ArenaShopView;
  const offer = (name: string) =>
    (view.dgItemsList.madeRows as unknown as ArenaShopList[]).find(row => row.eNameLabel.text === name)!;
  beforeEach(() => {
    const { closet } = game.player.file.state;
    closet!.pieces = closet!.pieces.filter(({ id }) => ![30027, 40027, 50027, 60013].includes(id));
    climb();
    App.getModel('ClosetModel').initClotheList(closet!.pieces);
    view = game.openWindow<ArenaShopView>('ArenaShopView');
  });

  test('this season costs this season’s coins; a dan that she never had is closed', () => {
    expect(view.tabBar.collection!.length).toBe(2);
    game.tap(offer('织金马面裙'));
    expect([toasts.at(-1), arena().coins]).toEqual(['芳华可兑换', 1200]);
    game.tap(offer('立领棉内衫'));
    expect([arena().coins, offer('立领棉内衫').imgYyy.visible]).toEqual([1000, true]);
  });

  test('the next season finds her there: what is new, and the suit that she was looking at among the past ones', () => {
    App.getCtrl('ChatCtrl').CChat(0, '@arena season');
    game.pass(500);
    expect(view.tabBar.collection!.length).toBe(3);
    expect([offer('织金马面裙'), offer('百合花瓣裙')?.visible]).toEqual([undefined, true]);
  });

  test('for what is past an advert makes up what her old coins lack', () => {
    view.tabBar.selectedIndex = 1;
    view.tabBar.emit(new EngineEvent(Ev.CHANGE));
    game.pass(100);
    game.tap(offer('落叶色连裤袜'));
    game.pass(600);
    expect(game.window('ArenaAdCouponView')).not.toBeNull();
    App.getCtrl('CommCtrl').CUseADCouponItem(12, ['108']);
    game.pass(100);
    expect([arena().pastCoins, arena().coins, offer('落叶色连裤袜').imgYyy.visible]).toEqual([0, 1060, true]);
  });
});

test('the open ladder closes for the settlement, and comes back by itself with one', () => {
  const view = climb();
  const { ladder } = (game.server.store as unknown as { world: { ladder: LadderState } }).world;
  ladder.weekEnd = Date.now() + 5000;
  game.pass(2000);
  expect([view.eSettlementGroup.visible, view.eChallengeGroup.visible]).toEqual([true, false]);
  expect(view.labSettlementTime.text).toMatch(/^\d\d:\d\d:\d\d后重新开放$/);
  game.pass(5000);
  expect([view.eSettlementGroup.visible, view.eChallengeGroup.visible]).toEqual([false, true]);
  const settlement = game.window<ArenaSettleAccountsTipsView>('ArenaSettleAccountsTipsView')!;
  game.tap(settlement.btnOk);
  game.pass(1000);
  App.ViewMgr.close('PopupView');
  game.pass(1000);
  expect(game.textOf(game.window('ArenaUpdataAttrTipsView')!)).toMatch(/优雅.*活泼/);
  expect(arena().settlements).toEqual([]);
});

test('somebody new taps an opponent, dresses twice, and has a place', async () => {
  game = await startClient({ player: 'new' });
  game.player.state('plot').sectionId = 15;
  const view = game.openWindow<ArenaView>('ArenaView');
  game.tap(game.window<ArenaNewSeasonTipsView>('ArenaNewSeasonTipsView')!.btnOk);
  game.pass(800);
  App.ViewMgr.close('ArenaUpdataAttrTipsView');
  game.pass(600);
  expect(view.labRank.text).toBe('无排名');
  game.tap(opponents(view)[0]!);
  game.pass(800);
  game.tap(game.window<ArenaUpdataAttrTipsView>('ArenaUpdataAttrTipsView')!.btnOk);
  game.pass(800);
  const editor = game.window<ArenaClothesTipsView>('ArenaClothesTipsView')!;
  game.tap(editor.viewItemSelector.btnSelectorMode);
  confirm();
  for (let i = 0; i < 2; i++) {
    game.tap(editor.btnCard);
    game.pass(600);
  }
  game.tap(editor.btnBack);
  game.pass(800);
  expect([view.labRank.text, view.eDanBase.labDanLevel.text]).toEqual(['6', '花苞']);
});
