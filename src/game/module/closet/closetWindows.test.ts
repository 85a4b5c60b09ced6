import { beforeEach, describe, expect, it, vi } from 'vitest';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { eItemType } from '#config/itemTypes';
import { byId } from '#config/outfits/testing/closet';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { BaseUxView } from '#core/windows/BaseUxView';
import { stage } from '#engine';
import { award, keepers } from '#server/belongings';
import { startClient, type TestClient } from '#testing/client';
import { ServerLine } from '#testing/ServerLine';
import type { FetterView } from '../fetter/FetterView.ts';
import type { ClotheItemRender } from './ClotheItemRender.ts';
import type { ClothesView } from './ClothesView.ts';
import type { ClotheTipsView } from './ClotheTipsView.ts';
import type { ClothesAddSuitItemTipsView } from './gained/ClothesAddSuitItemTipsView.ts';
import type { ClothesGetNewDrawingTips } from './gained/ClothesGetNewDrawingTips.ts';
import type { ClothesGetNewTipsView } from './gained/ClothesGetNewTipsView.ts';
import type { ClothesWayTipsView } from './ways/ClothesWayTipsView.ts';

/** A way's end. */
class Place extends BaseUxView {
  params: unknown[] = [];
  override open(...params: never[]): void {
    super.open();
    this.params = params;
  }
}
registerClasses({ ExchangeSysView: Place, ScheduleView: Place, WishView: Place, TowerView: Place });

const [SAILOR_SUIT, SAILOR_DRESS, SAILOR_HAIR] = [10014, 20014, 10014];
const HER_HAIR = 10052;
const BUTTERFLIES = 990028;
const KEEPSAKE = 990016;

let game: TestClient;
let toasts: string[];
async function start(options: Parameters<typeof startClient>[0] = { player: 'new' }): Promise<void> {
  game = await startClient(options);
  toasts = [];
  vi.spyOn(App.TipsCtrl, 'popTip').mockImplementation(text => void (text && toasts.push(text)));
}
beforeEach(() => start());
const row = (id: number) => ClosetConfHelp.getClosetConf(id);
/** A tap anywhere, whatever is there. */
const tapAt = (x: number, y: number) => {
  stage.tap(x, y);
  game.pass(100);
};
const gets = (...ids: number[]) => {
  for (const id of ids) keepers.get(eItemType.CLOTHES)!.change(game.player, id, 1, false);
  game.pass(100);
};

describe('the browser', () => {
  const tiles = (browser: ClothesView) => browser.listClothes.madeRows as unknown as ClotheItemRender[];
  const tileOf = (browser: ClothesView, id: number) => tiles(browser).find(tile => tile.data?.id === id)!;

  it('shows every piece by tabs, and how many of them she owns', () => {
    const browser = game.openWindow<ClothesView>('ClothesView');
    const all = ClosetConfHelp.getClotheList().length;
    const seen = () => [browser.listClothes.rowCount, browser.labCollect.text];
    expect(seen()).toEqual([all, `收集度：${Math.floor(7000 / all) / 10}%（7/${all}）`]);
    expect(tiles(browser).filter(tile => !tile.grpNotGet.visible)).toHaveLength(7);
    expect(tiles(browser).length).toBeLessThan(40);
    game.tap(browser.tabBar.getRow(1)!);
    const hair = ClosetConfHelp.getConfListByType(1)!.length;
    expect(seen()).toEqual([hair, `收集度：${Math.floor(1000 / hair) / 10}%（1/${hair}）`]);
  });

  it('comes back on its tab, which is in view', () => {
    const browser = game.openWindow<ClothesView>('ClothesView', [10]);
    expect(browser.listClothes.items.every(item => (item as { type: number }).type === 99)).toBe(true);
    expect(browser.tabBar.scrollX).toBeGreaterThan(200);
    expect(App.ViewMgr.getViewParam('ClothesView')).toEqual([10]);
  });

  it('hides the degree of an empty tab', async () => {
    const worn = ClosetConfHelp.getClotheList().filter(({ type }) => type !== 99);
    await start({ player: 'new', tables: { ClosetConf: byId(worn) } });
    const browser = game.openWindow<ClothesView>('ClothesView', [10]);
    expect([browser.labCollect.visible, browser.eProgressBar.visible]).toEqual([false, false]);
  });

  it('tells all about a piece of hers, which is no longer new then', () => {
    const browser = game.openWindow<ClothesView>('ClothesView', [1]);
    expect(tileOf(browser, HER_HAIR).imgRed.visible).toBe(true);
    game.tap(tileOf(browser, HER_HAIR));
    expect(game.window<ClotheTipsView>('ClotheTipsView')!.labName.text).toBe(row(HER_HAIR).name);
    expect(tileOf(browser, HER_HAIR).imgRed.visible).toBe(false);
    expect(game.player.state('closet').pieces.find(piece => piece.id === HER_HAIR)!.illuStatus).toBe(0);
  });

  it('leads to the ways to the others, and shows at once when one has come', () => {
    const browser = game.openWindow<ClothesView>('ClothesView', [2]);
    const tile = tiles(browser).find(({ grpNotGet }) => grpNotGet.visible)!;
    const { id } = tile.data!;
    game.tap(tile);
    expect(game.window<ClothesWayTipsView>('ClothesWayTipsView')!.labName.text).toBe(row(id).name);
    const degree = browser.labCollect.text;
    gets(id);
    expect([tile.data!.id, tile.grpNotGet.visible, browser.labCollect.text === degree]).toEqual([id, false, false]);
  });
});

describe('the details', () => {
  const open = (...params: unknown[]) => game.openWindow<ClotheTipsView>('ClotheTipsView', params);

  it('say what the piece is worth, plainly or with her bonuses', () => {
    Object.assign(App.getModel('ScheduleModel'), { getClothesBuff: () => 50 });
    const { charm, grace, lively, des } = row(SAILOR_DRESS);
    const worth = (tips: ClotheTipsView) => [tips.labCharm, tips.labGrace, tips.labLively].map(l => Number(l.text));
    const tips = open(row(SAILOR_DRESS));
    expect([tips.labDes.text, tips.btnGetWay.visible, worth(tips)]).toEqual([des, false, [charm, grace, lively]]);
    const buffed = [charm, grace, lively].map(value => Math.floor(value * 1.5));
    expect(worth(open({ closetConf: row(SAILOR_DRESS), bShowGetWay: true }, true))).toEqual(buffed);
    expect(tips.btnGetWay.visible).toBe(true);
    expect(open(row(BUTTERFLIES)).grpAttr.visible).toBe(false);
  });

  it('close by a tap beside them, and by the one that leads to the ways', () => {
    const tips = open({ closetConf: row(SAILOR_DRESS), bShowGetWay: true });
    tapAt(360, 640);
    expect(game.window('ClotheTipsView')).toBe(tips);
    game.tap(tips.btnGetWay);
    expect([game.window('ClotheTipsView'), game.window('ClothesWayTipsView')]).toEqual([null, expect.anything()]);
    open(row(SAILOR_DRESS));
    tapAt(20, 20);
    expect(game.window('ClotheTipsView')).toBeNull();
  });

  it('give a tester the piece, once', () => {
    const { grpClick } = open(row(SAILOR_DRESS));
    const { x, y } = grpClick.localToStage(10, 10);
    for (let i = 0; i < 2; i++) tapAt(x, y);
    expect(App.getModel('ClosetModel').getClothesData(SAILOR_DRESS, 2)!.count).toBe(1);
    expect(present()!.labName.text).toBe(row(SAILOR_DRESS).name);
  });
});

const present = () => game.window<ClothesGetNewTipsView>('ClothesGetNewTipsView');
const suitToast = () => game.window<ClothesAddSuitItemTipsView>('ClothesAddSuitItemTipsView');

describe('new clothes', () => {
  it('are given too when the line has swallowed the news', async () => {
    await start({ player: 'played' });
    ServerLine.isMute = true;
    App.getCtrl('ShopCtrl').CShopClothesBuy(19002, 1);
    game.pass(6000);
    ServerLine.isMute = false;
    game.pass(12_000);
    expect(present()?.labName.text).toBe(row(19002).name);
  });

  it('are given one after another, then the chain of rewards goes on, once', () => {
    const next = vi.spyOn(App.RewardPopupViewCtrl, 'popupManTips');
    gets(SAILOR_DRESS, SAILOR_HAIR);
    expect(present()!.labName.text).toBe(row(SAILOR_DRESS).name);
    // It still grows.
    expect(present()!.grpTouchClose.visible).toBe(false);
    tapAt(360, 300);
    game.pass(200);
    expect(present()!.labName.text).toBe(row(SAILOR_DRESS).name);
    tapAt(360, 300);
    expect(present()!.labName.text).toBe(row(SAILOR_HAIR).name);
    expect(next).not.toHaveBeenCalled();
    game.pass(200);
    for (let i = 0; i < 3; i++) tapAt(360, 300);
    expect([present(), next.mock.calls.length, App.RewardPopupViewCtrl.tipsType]).toEqual([null, 1, undefined]);
  });

  it('come after the awards among which they were', () => {
    award(game.player, [{ type: eItemType.CLOTHES, id: SAILOR_DRESS, count: 1 }]);
    game.pass(2000);
    expect([game.window('PopupView'), present()]).toEqual([expect.anything(), null]);
    tapAt(360, 1200);
    expect(present()!.labName.text).toBe(row(SAILOR_DRESS).name);
  });

  it('are not shown to the player who logs in next', () => {
    gets(SAILOR_DRESS, SAILOR_HAIR);
    App.CtrlMgr.clear();
    App.ViewMgr.clear();
    game.pass(500);
    expect([present(), suitToast()]).toEqual([null, null]);
  });

  it('that complete a suit say so, once, and in passing', () => {
    const pieces = ClosetConfHelp.getConfListBySuitId(SAILOR_SUIT)!;
    gets(...pieces.map(({ id }) => id));
    const toast = suitToast()!;
    const { name } = ClosetConfHelp.getSuitConf(SAILOR_SUIT)!;
    game.pass(600);
    expect(game.textOf(toast)).toBe(`${name} ${pieces.length}/${pieces.length}`);
    expect([toast.y, toast.alpha]).toEqual([App.StageUtils.getHeight() - 133, 1]);
    game.pass(1200);
    expect(suitToast()).toBeNull();
    for (let left = pieces.length; left > 0; left--) {
      expect([present()?.isShow(), suitToast()]).toEqual([true, null]);
      tapAt(360, 300);
      game.pass(200);
    }
    expect(present()).toBeNull();
  });

  it.each([
    ['move', undefined, 1000, 1000],
    ['move', 300, 300, 300],
    ['alpha', undefined, 150, 600],
  ])('may also come and go by "%s" in %s ms', (entry, duration, coming, going) => {
    App.ViewMgr.open(App.ViewConf.ClothesGetNewTipsView, [{ id: SAILOR_DRESS }, entry, duration]);
    game.pass(coming - 50);
    tapAt(360, 300);
    expect(present()!.grpImage.alpha).toBe(1);
    tapAt(360, 300);
    game.pass(going - 150);
    expect(present()!.grpImage.alpha).toBeLessThan(0.3);
    game.pass(100);
    expect(present()).toBeNull();
  });
});

it('drawings of a suit show what can be made of them', () => {
  const drawing = (type: eItemType, id: number) => ({ type, id, count: 1 });
  game.openWindow('ClothesGetNewDrawingTips', [
    [drawing(eItemType.CLOTHES_DRAWING, SAILOR_DRESS), drawing(eItemType.CLOTHES, SAILOR_HAIR)],
  ]);
  const tips = game.window<ClothesGetNewDrawingTips>('ClothesGetNewDrawingTips')!;
  expect(tips.imgSuit.source).toBe(`assets/icon/drawSuit/${SAILOR_SUIT}.png`);
  game.pass(1000);
  game.tap(tips.dtgList.getRow(0)!);
  expect(game.window('VirtualTips')).not.toBeNull();
  App.ViewMgr.close('VirtualTips');
  game.tap(tips.dtgList.getRow(1)!);
  expect(game.window<ClotheTipsView>('ClotheTipsView')!.labName.text).toBe(row(SAILOR_HAIR).name);
});

describe('the ways to a piece', () => {
  const ways = {
    1: { sysId: SystemInfo.TOWER, view: 'TowerView' },
    2: { name: '商店', view: 'ExchangeSysView', param: [1, 0] },
    3: { sysId: SystemInfo.SCHEDULE, view: 'ScheduleView', param: [7] },
    4: { sysId: SystemInfo.WISH, view: 'WishView', param: [7] },
    5: { sysId: SystemInfo.FIRST_CHARGE, view: 'FirstChargeView' },
  };
  const rows = () => game.window<ClothesWayTipsView>('ClothesWayTipsView')!.listGetWay.madeRows;
  const texts = () => rows().map(way => game.textOf(way));
  const open = (id: number) => game.openWindow('ClothesWayTipsView', [row(id), 0, 0, 3]);
  beforeEach(() =>
    start({
      player: 'new',
      tables: {
        GetWayConf: { 1: { getway: [1, 2, 3, 4, 5] } },
        WayViewConf: ways,
        SysUnlockConfig: { [SystemInfo.TOWER]: { unlockCond: [{ type: 2, param: [7] }], isShowTips: 0 } },
        ClosetConf: {
          ...App._C.find('ClosetConf'),
          [SAILOR_DRESS]: { ...row(SAILOR_DRESS), getWay: [1] },
          [SAILOR_HAIR]: { ...row(SAILOR_HAIR), getWay: [] },
          [HER_HAIR]: { ...row(HER_HAIR), getWay: [1], haveNoJump: 1 },
        },
      },
    }),
  );

  it('are listed, the first recharge as long as its reward waits', () => {
    open(SAILOR_DRESS);
    expect(texts()).toEqual(['风格进阶 前往', '商店 前往', '行程 前往', '祈愿 前往', '首充 前往']);
    Object.assign(App.getModel('FirstChargeModel'), { getFirstState: () => 3 });
    open(SAILOR_DRESS);
    expect(texts()).toHaveLength(4);
    open(SAILOR_HAIR);
    expect(texts()).toEqual(['暂无获取途径']);
  });

  it.each([
    [1, 'ExchangeSysView', [1, 0, SAILOR_DRESS, 3]],
    [2, 'ScheduleView', [0]],
    [3, 'WishView', [SAILOR_DRESS, 3]],
  ] as const)('lead there, and back: way %s to %s', (way, view, params) => {
    game.openWindow('ClothesView', [2]);
    open(SAILOR_DRESS);
    game.tap(rows()[way]!);
    expect([[...App.ViewMgr.openViews()], game.window<Place>(view)!.params]).toEqual([[view], params]);
    App.ViewMgr.close(view);
    game.pass(100);
    expect([[...App.ViewMgr.openViews()], App.ViewMgr.getViewParam('ClothesView')]).toEqual([['ClothesView'], [2]]);
  });

  it('lead to a page of the bonds too', async () => {
    await start({ player: 'played' });
    game.openWindow('ClothesWayTipsView', [row(KEEPSAKE)]);
    game.tap(rows()[0]!);
    game.pass(500);
    expect(game.window<FetterView>('FetterView')!.viewStack.children).toHaveLength(1);
  });

  it('lead nowhere while their place is locked, or when there can be only one copy', () => {
    open(SAILOR_DRESS);
    game.tap(rows()[0]!);
    open(HER_HAIR);
    game.tap(rows()[1]!);
    expect(toasts).toEqual(['创号第7天解锁风格进阶系统', '无法重复获得']);
    expect([...App.ViewMgr.openViews()]).toEqual(['ClothesWayTipsView']);
  });
});
