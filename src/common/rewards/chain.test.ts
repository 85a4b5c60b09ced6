import { beforeEach, describe, expect, it, vi } from 'vitest';
import { eItemType, eVirtualType } from '#config/itemTypes';
import type { Award } from '#config/rows/award';
import { App } from '#core/App';
import type { CallFunc } from '#core/CallFunc';
import { registerClasses } from '#core/classes';
import { pushEvent } from '#core/ctrl/busEvents';
import { laterScript } from '#core/start/laterScript';
import { BaseUxView } from '#core/windows/BaseUxView';
import { ProtoMap } from '#proto/ProtoMap';
import { tables } from '#server/tables';
import { startClient, type TestClient } from '#testing/client';
import { ViewConf } from '../ViewConf.ts';
import { ePopupType } from './PopupConst.ts';
import type { PopupView } from './PopupView.ts';
import type { RewardListPopupView } from './RewardListPopupView.ts';

// The popups of features, each of which has one to show in every run.
const FEATURES = {
  ClosetCtrl: ['openGetNewTips', 'ClothesGetNewTipsView'],
  FetterCtrl: ['setNewMan', 'FetterGetNewManTipsView'],
  GuardHeartCtrl: ['setGuardHeartTips', 'NewGuardHeartActivationTipsView'],
  SysPreviewCtrl: ['sysOpenTips', 'SysOpenTipsView'],
  WeifareCtrl: ['setFetterExpTips', 'FetterExpTipsView'],
} as const;
class FeatureWindow extends BaseUxView {}
registerClasses({
  ...Object.fromEntries(Object.values(FEATURES).map(([, window]) => [window, FeatureWindow])),
  ClothesGetNewDrawingTips: FeatureWindow,
  NewBusinessItemGetTipsView: FeatureWindow,
  RechargeVipUpTipsView: FeatureWindow,
  GuildWelfareTipsView: FeatureWindow,
});

const wares = [1, 2, 3];
const world = tables();
const withDrawings = {
  ItemConf: Object.fromEntries(wares.map(id => [id, { id, name: `图纸${id}`, icon: '', isWaresDrawing: 1 }])),
  ClosetConf: { ...world.ClosetConf, 7: { id: 7, suitId: 0 }, 8: { id: 8, suitId: 5 } },
  SuitConf: { ...world.SuitConf, 4: { id: 4 }, 5: { id: 5 } },
};

const award = (type: eItemType, id: number, count = 1): Award => ({ type, id, count });
const gold = (count: number) => award(eItemType.VIRTUAL_MONEY, eVirtualType.goldCoin, count);
const give = (...list: Award[]) => App.MessageCenter.dispatch(pushEvent(ProtoMap.commAwardList.id), { list });

let game: TestClient;
beforeEach(async () => {
  game = await startClient({ player: null, tables: withDrawings });
  for (const [ctrl, [method, window]] of Object.entries(FEATURES)) {
    const show = (next: CallFunc) => void App.ViewMgr.open(ViewConf[window], null, next);
    Object.assign(App.ctrls[ctrl]!, { [method]: show });
  }
});

/** What the open popup shows; nothing when none is open. */
const popup = () => App.ViewMgr.openViews().map(key => [key, App.ViewMgr.getViewParam(key)?.[0] ?? null])[0];
/** Closes one popup after the other, and tells what they were. */
function seeAll(): unknown[] {
  const seen: unknown[] = [];
  for (let shown = popup(); shown && seen.length < 20; shown = popup()) {
    seen.push(shown);
    App.ViewMgr.close(shown[0] as string);
    game.pass(50);
  }
  return seen;
}

it('shows the awards, then one popup after the other, each when the one before has been closed', () => {
  const drawings = [award(eItemType.CLOTHES_DRAWING, 8), award(eItemType.SUIT_DRAWING, 4)];
  const loose = award(eItemType.CLOTHES_DRAWING, 7);
  const products = wares.map(id => award(eItemType.ITEM, id));
  const end = vi.fn();
  App.ViewMgr.register('MainUIView', Object.assign(new BaseUxView(), { endPopUpView: end, updataLeftList: vi.fn() }));
  App.RewardPopupViewCtrl.vipUpgradeDataArr = [{ level: 2 }, { level: 4 }];
  give(gold(100), ...drawings, award(eItemType.FETTER_MAN, 1), loose, ...products, gold(100));
  expect(seeAll()).toEqual([
    ['PopupView', [gold(200)]],
    ['ClothesGetNewTipsView', null],
    ['FetterGetNewManTipsView', null],
    ['NewGuardHeartActivationTipsView', null],
    ['ClothesGetNewDrawingTips', [loose]],
    ['ClothesGetNewDrawingTips', [drawings[1]]],
    ['ClothesGetNewDrawingTips', [drawings[0]]],
    ['SysOpenTipsView', null],
    ['NewBusinessItemGetTipsView', products],
    ['RechargeVipUpTipsView', 2],
    ['FetterExpTipsView', null],
  ]);
  expect([App.RewardPopupViewCtrl.tipsType, end.mock.calls.length]).toEqual([undefined, 1]);
});

it('doesn’t end beneath a popup whose script is still on its way', async () => {
  const end = vi.fn();
  App.ViewMgr.register('MainUIView', Object.assign(new BaseUxView(), { endPopUpView: end, updataLeftList: vi.fn() }));
  let arrive = () => {};
  const travel = new Promise<void>(resolve => {
    arrive = resolve;
  });
  laterScript.add('late', () => travel);
  expect(App.ViewMgr.open({ ...ViewConf.OfflineIconView, ClassName: 'Late' })).toBeNull();
  give(gold(1));
  seeAll();
  expect(end).not.toHaveBeenCalled();
  arrive();
  await new Promise(setImmediate);
  give(gold(1));
  seeAll();
  expect(end).toHaveBeenCalledOnce();
});

describe('awards that come', () => {
  const pages: unknown[] = [];
  const turn = () => {
    const view = game.window<PopupView>('PopupView');
    pages.push(view && App.ViewMgr.getViewParam('PopupView')![0]);
    if (view) game.tap(view.viewBg);
    game.pass(600);
  };
  beforeEach(() => {
    pages.length = 0;
  });

  it('while the popup is open wait for its next page', () => {
    give(gold(1));
    game.pass(600);
    give(gold(2));
    give(gold(3));
    turn();
    turn();
    turn();
    expect(pages).toEqual([[gold(1)], [gold(5)], null]);
  });

  it('before she can see the popup come with the first ones', () => {
    const { UI_POPUP } = App.LayerManager;
    const { parent } = UI_POPUP;
    UI_POPUP.removeFromParent();
    give(gold(1));
    give(award(eItemType.CLOTHES, 7));
    parent!.addChild(UI_POPUP);
    game.pass(600);
    turn();
    turn();
    expect(pages).toEqual([[gold(1), award(eItemType.CLOTHES, 7)], null]);
  });

  it('while a feature shows them itself wait until they are asked for', () => {
    App.getCtrl('CommCtrl').isPopup = false;
    give(gold(1));
    give(gold(2));
    expect(popup()).toBeUndefined();
    App.RewardPopupViewCtrl.popupView();
    expect(popup()).toEqual(['PopupView', [gold(3)]]);
  });

  it('from the guild stay apart', () => {
    App.ViewMgr.open(ViewConf.GuildWelfareTipsView);
    give(gold(1), gold(2));
    expect(App.ViewMgr.getViewParam('PopupView')).toEqual([[gold(1), gold(2)], true]);
  });

  it('and are unknown are reported, and not shown', () => {
    const report = vi.spyOn(console, 'error').mockImplementation(() => {});
    give(award(eItemType.ITEM, 99));
    expect([popup()?.[0], report.mock.calls]).toEqual(['ClothesGetNewTipsView', [['道具异常:99']]]);
  });
});

describe('a run that is broken off', () => {
  const breakOff = () => {
    give(gold(1), award(eItemType.SUIT_DRAWING, 4));
    App.ViewMgr.close('PopupView');
    expect(App.RewardPopupViewCtrl.tipsType).toBe(ePopupType.NEW_CLOSET);
    App.ViewMgr.clear();
    game.pass(600);
  };

  it('by all windows’ closing keeps nobody waiting, and is made up for', () => {
    breakOff();
    expect(App.RewardPopupViewCtrl.tipsType).toBeUndefined();
    App.RewardPopupViewCtrl.popupView();
    expect(seeAll()).toContainEqual(['ClothesGetNewDrawingTips', [award(eItemType.SUIT_DRAWING, 4)]]);
  });

  it('by a re-login leaves nothing to the next player', () => {
    breakOff();
    App.CtrlMgr.clear();
    App.CtrlMgr.initControl();
    expect(App.RewardPopupViewCtrl).toMatchObject({ awards: [], closeDrawings: [], tipsType: undefined });
  });
});

it('awards that come while a scene has taken the popups off the screen are there behind it', () => {
  const layer = ViewConf.PopupView.Parent;
  const screen = layer.parent!;
  layer.removeFromParent();
  for (const count of [1, 2]) App.ViewMgr.open(ViewConf.PopupView, [[gold(count)], true]);
  game.pass(500);
  screen.addChild(layer);
  game.pass(1000);
  const { page } = App.ViewMgr.getView<PopupView>('PopupView') as unknown as { page: RewardListPopupView };
  expect(page.dtgRewardList.madeRows).toHaveLength(1);
});
