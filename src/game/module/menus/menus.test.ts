import { beforeEach, expect, it, vi } from 'vitest';
import { SystemInfo as S } from '#config/SystemInfo';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { registerClasses } from '#core/classes';
import { pushEvent } from '#core/ctrl/busEvents';
import { BaseUxView } from '#core/windows/BaseUxView';
import { type DisplayObject, stage } from '#engine';
import { ProtoMap } from '#proto/ProtoMap';
import { startClient, type TestClient } from '#testing/client';
import type { ClothsListView } from './ClothsListView.ts';
import type { WanFaListView } from './WanFaListView.ts';

/** Stand-ins for the systems' windows. */
class Page extends BaseUxView {}
registerClasses({
  ShopClothesView: class extends Page {},
  BusinessScoreView: class extends Page {},
  ArenaView: class extends Page {},
  TowerView: class extends Page {},
});

let game: TestClient;
const toasts: string[] = [];
beforeEach(async () => {
  game = await startClient();
  toasts.length = 0;
  vi.spyOn(App.TipsCtrl, 'popTip').mockImplementation(text => void toasts.push(String(text)));
});

/** The first are open, the second announced, and all others hidden. */
function systems(open: S[], announced: S[] = []): void {
  const mask = (from: number) => open.reduce((bits, id) => (id > from && id <= from + 32 ? bits | (1 << (id - from - 1)) : bits), 0); // biome-ignore format: one rule
  App.getModel('RoleModel').setAttrValue(AttrEnum.sysPreview, mask(0));
  App.getModel('RoleModel').setAttrValue(AttrEnum.nextSysPreview, mask(32));
  const list = announced.map(sysId => ({ sysId, unsatisfiedCondIndex: 1 }));
  App.MessageCenter.dispatch(pushEvent(ProtoMap.actorSysPreviewList.id), { list });
}

it('a storey whose system is closed sleeps, and says when it wakes', () => {
  systems([S.CLOTHES, S.CLOTHES_MAKE], [S.CLOTHES_DECOMPOSE]);
  const menu = game.openWindow<ClothsListView>('ClothsListView');
  expect(game.textOf(menu.list)).toBe('通关故事2-5后可解锁');
  game.tap(menu.list.madeRows[1]!);
  expect([toasts.pop(), game.window('ClothingDecomposeView')]).toEqual(['故事2-5后可解锁服装分解系统', null]);
  systems([S.CLOTHES, S.CLOTHES_MAKE, S.CLOTHES_DECOMPOSE]);
  expect(game.textOf(menu.list)).toBe('');
});

it('the clothes shop waits for its point of the story, whatever the server says', () => {
  systems([S.CLOTHES, S.CLOTHES_SHOP]);
  const story = vi.spyOn(App.getModel('PlotModel'), 'getPlotSectionConf');
  const sectionAt = (id: number) => story.mockReturnValue(App._C.find('PlotSectionConf')[id]);
  sectionAt(6);
  const menu = game.openWindow<ClothsListView>('ClothsListView');
  const shop = () => menu.list.madeRows[0]!;
  expect(game.textOf(menu.list)).toBe('通关故事1-6后可解锁');
  game.tap(shop());
  expect([toasts.pop(), game.window('ShopClothesView')]).toEqual(['故事1-6后可解锁服装商店系统', null]);
  sectionAt(7);
  game.tap(shop());
  expect(game.window('ShopClothesView')).not.toBeNull();
});

// ---- the wheel

const MODES = [S.BUSINESS_SCORE, S.ARENA, S.TOWER, S.MATCH_TRIAL];
const open = () => game.openWindow<WanFaListView>('WanFaListView');
const knows = (...entered: S[]) => {
  for (const id of entered) App.getModel('CommModel').setClientDataByKey(`operWFBtn_${id}`, 1);
};
/** The cabin at the foot. */
const front = (view: WanFaListView) =>
  [view.grpBase1, view.grpBase2, view.grpBase3, view.grpBase4].findIndex(cabin => cabin.scaleX === 1);
function drag(view: DisplayObject, by: number): void {
  const { x, y } = view.localToStage(360, 480);
  stage.touchBegin(x, y);
  stage.touchMove(x + by, y);
  stage.touchEnd(x + by, y);
  game.pass(400);
}

it('the wheel brings a mode forward that the player has never entered, and no careless finger turns it away', () => {
  systems([S.GAME_BTN, ...MODES]);
  knows(S.BUSINESS_SCORE, S.ARENA, S.MATCH_TRIAL);
  const view = open();
  drag(view, 60);
  expect(front(view)).toBe(2);
  game.tap(view.btnleft);
  game.pass(400);
  expect(front(view)).toBe(3);
});

it('a hidden mode is never at the foot, and one that is only announced leads nowhere', () => {
  systems([S.GAME_BTN, S.ARENA], [S.TOWER]);
  const view = open();
  expect([front(view), view.grpBase1.visible, view.imgLock3.visible]).toEqual([1, false, true]);
  game.tap(view.btnleft);
  game.pass(400);
  game.tap(view.grpBaseBtn3);
  expect([toasts.length, game.window('TowerView')]).toEqual([1, null]);
  expect(App.getModel('CommModel').getClientDataValue(`operWFBtn_${S.TOWER}`)).toBeUndefined();
});

it('it turns with the finger, round and round, and stands where the player has left it', () => {
  systems([S.GAME_BTN, ...MODES]);
  knows(...MODES);
  const view = open();
  const seen = [front(view)];
  for (const by of [8, 12, 100, -100, -12, -30]) {
    drag(view, by);
    seen.push(front(view));
  }
  expect(seen).toEqual([0, 0, 3, 2, 3, 0, 1]);
  // The one at the top comes down in two turns.
  game.tap(view.grpBaseBtn4);
  game.pass(500);
  expect(front(view)).toBe(3);
  game.tap(view.btnBack);
  game.pass(500);
  expect(front(open())).toBe(3);
});

it('the cabin at the foot lets the player in', () => {
  systems([S.GAME_BTN, ...MODES]);
  const view = open();
  game.tap(view.grpBaseBtn1);
  expect(game.window('BusinessScoreView')).not.toBeNull();
  expect(App.getModel('CommModel').getClientDataValue(`operWFBtn_${S.BUSINESS_SCORE}`)).toBe(1);
});
