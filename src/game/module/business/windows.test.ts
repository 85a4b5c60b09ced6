import { describe, expect, it, vi } from 'vitest';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import type { BaseUxView } from '#core/windows/BaseUxView';
import { type Button, stage } from '#engine';
import { ProtoMap } from '#proto/ProtoMap';
import { seconds } from '#server/time';
import { startClient, type TestClient } from '#testing/client';
import type { NewBusinessRecommendTipsView } from './hot/NewBusinessRecommendTipsView.ts';
import type { BusinessEditPanel } from './income/BusinessEditPanel.ts';
import type { NewBusinessCapacityTipsView } from './income/NewBusinessCapacityTipsView.ts';
import type { NewBusinessNewExteriorTipsView } from './looks/NewBusinessNewExteriorTipsView.ts';
import type { NewBusinessStyle } from './looks/NewBusinessStyle.ts';
import type { NewBusinessItemTipsView } from './products/NewBusinessItemTipsView.ts';
import type { NewBusinessUpgradeList } from './shop/NewBusinessUpgradeList.ts';
import type { NewBusinessUpgradeView } from './shop/NewBusinessUpgradeView.ts';

let game: TestClient;
const toasts: string[] = [];
const start = async (player: 'new' | 'played') => {
  game = await startClient({ player });
  vi.spyOn(App.TipsCtrl, 'popTip').mockImplementation(text => void toasts.push(text));
  toasts.length = 0;
};
const openShop = (tab: number) => {
  const view = game.openWindow<NewBusinessUpgradeView>('NewBusinessUpgradeView', [tab]);
  game.pass(2000);
  return view;
};
const serverShop = (id: number) => game.player.state('business').shops.find(shop => shop.businessId === id)!;
/** The server has changed something by itself. */
const tell = (id: number) => {
  game.player.push(ProtoMap.businessBusinessList, { list: [serverShop(id)] });
  game.pass(50);
};
const speedUp = (button: Button) => {
  game.tap(button);
  game.pass(600);
  game.tap(game.window<BaseUxView & { btnOk: Button }>('TimeSpeedUpConfirmTipsView')!.btnOk);
  game.pass(1500);
};

describe('the shops’ window', () => {
  it('renovates a shop, and shows what has become of it', async () => {
    await start('played');
    const view = openShop(2);
    const { btnAct, work } = view.eUpgradeBtnBase;
    expect(game.textOf(btnAct)).toBe('装修  3分00秒');
    game.tap(btnAct);
    expect(game.textOf(work)).toContain('装修中');
    speedUp(work.eTimeSpeedUpBtn);
    game.tap(btnAct);
    game.pass(600);
    const news = game.window<NewBusinessNewExteriorTipsView>('NewBusinessNewExteriorTipsView')!;
    expect(game.textOf(news)).toBe('焕然一新 主推位 3 4 商品等级上限 5 8 热销收益 150% 180%');
    expect([serverShop(3).decoration, view.house.image.source]).toEqual([303, 'build_303_png']);
    // Another look is no news.
    App.ViewMgr.close('NewBusinessNewExteriorTipsView');
    App.getCtrl('BusinessCtrl').CChangeDecoration(3, 301);
    game.pass(600);
    expect([game.window('NewBusinessNewExteriorTipsView'), view.house.image.source]).toEqual([null, 'build_301_png']);
  });

  it('raises a shop as long as the gold lasts, and doesn’t ask for more', async () => {
    await start('new');
    const view = openShop(0);
    const { btnAct } = view.eUpgradeBtnBase;
    for (let i = 0; i < 24; i++) game.tap(btnAct);
    const { level } = serverShop(1);
    expect([level > 4 && level < 24, view.labLevel.text, toasts.at(-1)]).toEqual([true, `${level}级`, '金币不足']);
    const [now, next] = [level, level + 1].map(one => 20 * App._C.find('BusinessLevelConf')[1]![one]!.gold);
    expect(game.textOf(view.grpGoldCoinSpeed)).toBe(`金币 ${now}/h ↑ ${next! - now!}/h 共 ${now}/时`);
    const sent = vi.spyOn(App.Session, 'request');
    game.tap(btnAct);
    expect(sent).not.toHaveBeenCalled();
  });

  it('shows what the next shop waits for, leads there, and builds it', async () => {
    await start('new');
    serverShop(1).level = 7;
    tell(1);
    const view = openShop(1);
    expect(game.textOf(view.grpSite)).toBe(
      '所有店铺达到对应等级可解锁新店铺 时装屋 等级7 解锁目标等级：8 进度:7/8 前往',
    );
    expect(game.textOf(view.grpGoldCoinSpeed)).toContain('0/h ↑ 3400/h');
    game.tap(view.eLockList.getRow(0)!);
    expect([view.labName.text, view.eCityList.selectedIndex]).toEqual(['时装屋', 0]);
    serverShop(1).level = 8;
    game.player.state('role').goldCoin = 3000;
    tell(1);
    game.tap(view.eCityList.getRow(1)!);
    game.tap(view.eUpgradeBtnBase.btnAct);
    expect([serverShop(2).state, game.textOf(view.eUpgradeBtnBase.work)]).toEqual([
      2,
      expect.stringContaining('施工中'),
    ]);
    game.pass(31_000);
    expect(game.textOf(view.eUpgradeBtnBase)).toBe('开张');
    game.tap(view.eUpgradeBtnBase.btnAct);
    expect([view.labName.text, view.grpShop.visible, view.eCityList.rowCount]).toEqual(['咖啡馆', true, 3]);
  });

  it('lets the shops that the next one waits for come in, and none go when she comes back from it', async () => {
    await start('new');
    App.ViewMgr.open(App.ViewConf.NewBusinessUpgradeView, [1]);
    const view = App.ViewMgr.getView<NewBusinessUpgradeView>('NewBusinessUpgradeView')!;
    const place = (ms: number) => {
      game.pass(ms);
      return view.eLockList.getRow<NewBusinessUpgradeList>(0)!.part('container')!.x;
    };
    expect([place(80) > 0, place(1500)]).toEqual([true, 0]);
    game.tap(view.eLockList.getRow(0)!);
    game.tap(view.eCityList.getRow(1)!);
    expect(place(80)).toBe(0);
  });

  it('gets a show window at a certain level, which can be folded', async () => {
    await start('new');
    serverShop(1).level = 9;
    tell(1);
    const view = openShop(0);
    expect(view.grpRecommend.visible).toBe(false);
    serverShop(1).level = 10;
    tell(1);
    expect([view.grpRecommend.visible, view.grpRecommend.height < 240]).toEqual([true, true]);
    game.pass(1000);
    expect(view.grpRecommend.height).toBe(240);
    game.tap(view.imgOpenRecommend);
    // A second tap comes too early.
    game.tap(view.imgOpenRecommend);
    game.pass(300);
    expect([view.grpRecommend.height, view.eRecommendList.visible]).toEqual([100, false]);
  });

  it('shows its first goods again when the shop has changed, but stays where she is while they do', async () => {
    await start('played');
    const { eItemList, scrollerItems } = openShop(0);
    const viewport = scrollerItems.viewport!;
    viewport.scrollY = 100;
    game.player.push(ProtoMap.businessProductUpdate, { product: serverShop(1).productList[0]! });
    game.pass(50);
    const place = viewport.scrollY;
    tell(1);
    expect([place, viewport.scrollY]).toEqual([100, 0]);
    // Nothing is pulled away from under her finger.
    const { x, y } = eItemList.getRow(0)!.localToStage(60, 60);
    stage.touchBegin(x, y);
    stage.touchMove(x, y - 50);
    tell(1);
    stage.touchEnd(x, y - 50);
    expect(viewport.scrollY).toBeGreaterThan(0);
  });

  it('says that her store is full until it grows', async () => {
    await start('played');
    const view = openShop(0);
    const saysWith = (goldMaxPT: number) => {
      App.getModel('AchieveModel').setActorUpdateMaxPT({ goldMaxPT, starMaxPT: 0 });
      return view.labGoldCoinMax.visible;
    };
    expect([saysWith(1), saysWith(1_000_000)]).toEqual([true, false]);
  });

  it('comes back to the tab before', async () => {
    await start('played');
    openShop(3);
    App.ViewMgr.close('NewBusinessUpgradeView');
    expect(openShop(-1).labName.text).toBe('美发沙龙');
    expect(openShop(1).labName.text).toBe('咖啡馆');
  });
});

describe('a product', () => {
  const openProduct = (name: string) => {
    const row = openShop(0).eItemList.madeRows.find(one => one.name === name)!;
    game.tap(row);
    game.pass(600);
    return game.window<NewBusinessItemTipsView>('NewBusinessItemTipsView');
  };

  it('is made from its drawing, and improved until the shop has to be renovated', async () => {
    await start('played');
    const page = openProduct('item_10106')!.baseInfo;
    const { btnAct, work } = page.btnPanel;
    expect(game.textOf(page)).toBe(
      '波点雨靴 0代商品 0/h ↑ 8/h 来历 1代商品解锁来历 客人说 3代商品解锁客人说 需要 2分00秒 研发',
    );
    game.tap(btnAct);
    speedUp(work.eTimeSpeedUpBtn);
    game.tap(btnAct);
    expect(game.textOf(page)).toContain('波点雨靴 1代商品 8/h ↑ 2/h 来历 水坑不是障碍，是游乐场。 客人说 3代商品解锁');
    serverShop(1).decoration = 101;
    serverShop(1).productList.find(one => one.productId === 10_106)!.level = 3;
    tell(1);
    expect([game.textOf(page.btnPanel), btnAct.enabled]).toEqual(['店铺阶段二解锁 升级', false]);
  });

  it('turns into a finished one before her eyes', async () => {
    await start('new');
    Object.assign(serverShop(1).productList[0]!, { state: 3, stateFinishTime: seconds() + 6 });
    tell(1);
    const tile = openShop(0).eItemList.madeRows.find(row => row.name === 'item_10101')!;
    expect(game.textOf(tile)).toMatch(/^0\d秒$/);
    game.pass(5000);
    expect(game.textOf(tile)).toBe('完成');
  });

  it('says what it waits for as long as nobody can make it', async () => {
    await start('new');
    expect([openProduct('item_10104'), toasts]).toEqual([null, ['时装屋等级达到4级可解锁']]);
  });
});

describe('a shop’s looks', () => {
  it('can be put on when the shop has come so far; only that is told', async () => {
    await start('played');
    const view = game.openWindow<NewBusinessStyle>('NewBusinessStyle', [2]);
    const state = () => [view.grpInUse.visible, view.grpDes.visible && view.labDes.text];
    expect(state()).toEqual([true, false]);
    game.tap(view.btnRight);
    // Another tap comes too early.
    game.tap(view.btnRight);
    game.pass(300);
    expect([state(), view.btnOk.skinName]).toEqual([[false, '店铺300级时装修解锁阶段四外观'], 'ComBtnDisabledSkin']);
    game.tap(view.btnOk);
    game.tap(view.btnRight);
    game.pass(300);
    expect([toasts.splice(0), state()]).toEqual([['300级装修后可解锁该外观'], [false, '阶段一外观']]);
    game.tap(view.btnOk);
    tell(2);
    expect([serverShop(2).activeDecoration, state(), toasts]).toEqual([201, [true, false], ['企业外观更换成功']]);
  });
});

describe('what the shops earn', () => {
  const { goldCoin, goldCoinSpeed } = AttrEnum;
  const own = (type: AttrEnum, vDouble: number) => {
    game.player.push(ProtoMap.actorUpdateProp, { values: [{ type, vDouble }] });
    game.pass(50);
  };

  it('is told with the room that is left for it, and leads to the weakest shop', async () => {
    await start('played');
    const view = game.openWindow<NewBusinessCapacityTipsView>('NewBusinessCapacityTipsView', [1]);
    App.getModel('AchieveModel').setActorUpdateMaxPT({ goldMaxPT: 1000, starMaxPT: 0 });
    own(goldCoinSpeed, 1000);
    own(goldCoin, 72_000 - 1500);
    expect([view.labRate.text, view.labTime.text, view.labCapacityNum.text]).toEqual([
      '1000/时',
      '01时30分后达到存储上限',
      '72000',
    ]);
    expect(game.textOf(view.list)).toContain('珠宝行 10140/h - 0/h');
    own(goldCoin, 72_000);
    expect([view.labTime.text, view.labFull.visible]).toEqual(['金币已满', true]);
    game.tap(view.btnShop);
    game.pass(600);
    expect(game.window<NewBusinessUpgradeView>('NewBusinessUpgradeView')!.labName.text).toBe('珠宝行');
  });

  it('belongs to shops that she can give names', async () => {
    await start('played');
    App.WordFilter.initTreeConfs('官方客服');
    const view = game.openWindow<BusinessEditPanel>('BusinessEditPanel', [1]);
    for (const name of ['店', '官方客服']) {
      view.txtName.text = name;
      game.tap(view.btnOk);
    }
    expect([toasts, serverShop(1).name]).toEqual([['最少输入两个字符', '内容带有屏蔽字'], '']);
    view.txtName.text = '外婆的店';
    game.tap(view.btnOk);
    game.pass(100);
    expect([serverShop(1).name, openShop(0).labName.text]).toEqual(['外婆的店', '外婆的店']);
  });
});

describe('the shop’s show window', () => {
  const openPlaces = async () => {
    await start('played');
    // The public likes flowers in paper.
    Object.assign(serverShop(3), { hotProductType: 31 });
    tell(3);
    const view = game.openWindow<NewBusinessRecommendTipsView>('NewBusinessRecommendTipsView', [serverShop(3)]);
    game.pass(1500);
    return view;
  };
  const stands = () => serverShop(3).promotePosList.map(({ productId }) => productId);
  const product = (view: NewBusinessRecommendTipsView, id: number) =>
    view.eProductList.madeRows.find(row => row.name === `item_${id}`)!;

  it('fills its shelf one product after the other', async () => {
    await start('played');
    App.ViewMgr.open(App.ViewConf.NewBusinessRecommendTipsView, [serverShop(3)]);
    const counts = [50, 100, 100, 1000].map(ms => {
      game.pass(ms);
      return App.ViewMgr.getView<NewBusinessRecommendTipsView>('NewBusinessRecommendTipsView')!.eProductList.rowCount;
    });
    expect(counts).toEqual([0, 1, 2, 4]);
  });

  it('takes a product for the chosen place, and gives it back', async () => {
    const view = await openPlaces();
    // The first free one is chosen; a closed one can’t be.
    game.tap(view.place4);
    game.tap(product(view, 10_302));
    expect(stands()).toEqual([10_301, 10_303, 10_302]);
    game.tap(view.place1);
    game.tap(product(view, 10_301));
    expect(stands()).toEqual([0, 10_303, 10_302]);
    expect(App.getModel('BusinessModel').getBuildingState(3)).not.toBe(1);
  });

  it('finds out once what the public likes, with a show that ends by itself', async () => {
    const view = await openPlaces();
    expect([view.labHotType.text, view.labQuota.text]).toEqual(['?', '分析次数：7/7']);
    game.tap(view.btnAnalyse);
    const show = () => game.window('NewBusinessRecommendAnimTipsView');
    expect([show() !== null, view.btnAnalyse.visible, view.labHotType.text]).toEqual([true, false, '?']);
    // No effect can be loaded here.
    game.pass(5000);
    expect([show(), view.labHotType.text, view.btnAnalyse.visible]).toEqual([null, '花束', false]);
    expect(view.labQuota.text).toBe('分析次数：6/7');
  });

  it('offers more tries when there are none left', async () => {
    const view = await openPlaces();
    game.player.state('business').analyseQuota = 0;
    game.player.push(ProtoMap.businessInfo, { analyseQuota: 0 });
    game.pass(50);
    game.tap(view.btnAnalyse);
    game.pass(600);
    expect(game.textOf(game.window('AdCouponBaseView')!)).toContain('分析次数：0/7');
    expect(serverShop(3).analyseStatus).toBe(0);
  });
});
