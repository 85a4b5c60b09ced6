import { beforeEach, expect, it, vi } from 'vitest';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { App } from '#core/App';
import { touchBegan } from '#core/stage/doubleTap';
import { Ev, Group, stage } from '#engine';
import type { SClothe } from '#proto/gen/closet';
import { copies } from '#server/game/closet';
import { startClient, type TestClient } from '#testing/client';
import { ViewConf } from '../ViewConf.ts';
import { DressUpItemSelector } from './DressUpItemSelector.ts';
import { DressUpSelectorState as Page, DressUpSortState as Sort } from './selectorStates.ts';
import { sortPieces } from './sortPieces.ts';
import { tryingOn, useSheet } from './testing/useSheet.ts';

const [CHARM, DRESS] = [1, 2];
let game: TestClient;
let selector: DressUpItemSelector;
let sheet: ReturnType<typeof useSheet>;

/** An editor that is nothing but a background and the sheet. */
beforeEach(async () => {
  game = await startClient();
  const editor = stage.addChild(Object.assign(new Group(), { width: 720, height: 1280 }));
  selector = editor.addChild(Object.assign(new DressUpItemSelector(), { left: 0, right: 0, bottom: 0 }));
  sheet = useSheet(game, selector);
  editor.on(Ev.TAP, touch => selector.onTap(touch));
  const { tempModel } = App.getModel('DressUpModel');
  tempModel.addEventListen('ON_DATA_CHANGED', selector.updateUI, selector);
  game.pass(50);
});

const dresses = () => ClosetConfHelp.getConfListByType(DRESS)!.filter(({ id }) => copies(game.player, id));

it.each([
  [Sort.QUALITY_CONTRARY, 0, [403, 402, 401, 404]],
  [Sort.QUALITY_JUST, 0, [404, 401, 403, 402]],
  [Sort.LATEST, 0, [404, 401, 402, 403]],
  [Sort.DEFAULT, 0, [401, 403, 402, 404]],
  [Sort.DEFAULT, CHARM, [404, 403, 402, 401]],
])('sort mode %i for theme %i gives %j', (mode, theme, order) => {
  const row = (id: number, quality: number, charm: number) => [id, { ...dresses()[0]!, id, quality, charm }];
  const rows = [row(401, 3, 10), row(402, 5, 20), row(403, 5, 20), row(404, 1, 90)];
  App._C.setTables({ ClosetConf: Object.fromEntries(rows) } as object);
  const piece = (id: number, dressUpStatus: number, addTime: number): SClothe => {
    return { id, dressUpStatus, addTime, count: 1, illuStatus: 0 };
  };
  const pieces = [piece(401, 1, 7), piece(402, 0, 7), piece(403, 0, 7), piece(404, 0, 9)];
  expect(sortPieces(pieces, mode, theme).map(({ id }) => id)).toEqual(order);
});

it('without a theme there is no best outfit, with one its button stands by the tabs', () => {
  const button = selector.btnSelectorMode;
  const states: boolean[] = [];
  const look = () => states.push(button.visible);
  look();
  App.getModel('DressUpModel').theme = CHARM;
  selector.updateUI();
  look();
  sheet.open('连衣裙');
  look();
  selector.showListInit([]);
  look();
  selector.preSetSelectorMode(false);
  selector.showListType();
  look();
  expect(states).toEqual([false, true, false, true, false]);
});

it('a piece that has to be worn comes first, and is part of the best outfit', () => {
  const required = dresses().find(({ quality }) => quality === 1) ?? dresses().at(-1)!;
  App.getModel('DressUpModel').theme = CHARM;
  selector.setTargetClothe(required.id);
  selector.updateUI();
  sheet.open('连衣裙');
  expect(sheet.names()[0]).toBe(required.name);
  selector.showListType();
  game.pass(50);
  game.tap(selector.btnSelectorMode);
  expect(tryingOn()).toContain(required.name);
});

it('an outfit to look at stays as it is', () => {
  const open = vi.spyOn(App.ViewMgr, 'open');
  const [dress] = dresses();
  selector.showListInit([dress!]);
  game.pass(50);
  sheet.tap(dress!.name);
  stage.tap(360, 200);
  expect([tryingOn(), sheet.names()]).toEqual([[], [dress!.name]]);
  expect(open).toHaveBeenCalledWith(ViewConf.ClotheTipsView, [dress, true]);
});

it('a new piece of the open tab finds its place, and the others keep theirs', () => {
  sheet.open('连衣裙');
  const before = sheet.names();
  const gift = ClosetConfHelp.getClosetConf(20022);
  App.getModel('ClosetModel').updateClothe({ id: gift.id, count: 1, dressUpStatus: 1, addTime: 9e8, illuStatus: 1 });
  expect(sheet.names()).toHaveLength(before.length + 1);
  expect(sheet.names().slice(0, 3)).toContain(gift.name);
});

it('the second tap of a double tap on a drawer reaches nothing of what was in it', () => {
  stage.onFinger = touchBegan;
  const [drawer] = selector.listType.madeRows;
  const { x, y } = drawer!.localToStage(drawer!.width / 2, drawer!.height / 2);
  stage.tap(x, y);
  const { selectState } = selector;
  stage.onFinger = null;
  expect([selectState, stage.objectAt(x, y).isWithin(selector)]).toEqual([Page.LIST_ITEM, false]);
});

it('a double tap on a piece puts it on once', () => {
  sheet.open('连衣裙');
  const [tile] = selector.listItem.madeRows;
  const { x, y } = tile!.localToStage(tile!.width / 2, tile!.height / 2);
  game.drum(x, y);
  expect(tryingOn()).toContain(sheet.names()[0]);
});

it('a tab in which nothing is found says so, also when it is tapped again', () => {
  selector.searchs = { quality: [99] };
  const says = ['first', 'again'].map(() => {
    sheet.open('连衣裙');
    return [sheet.names().length, selector.labEmpty.visible];
  });
  expect(says).toEqual([
    [0, true],
    [0, true],
  ]);
});

it('shows only what a guest wishes for as fit to wear', () => {
  const wish = dresses()[0]!;
  App.getModel('DressUpModel').search = [{ type: DRESS, color: 0, category: wish.category, element: 0 }];
  selector.updateUI();
  sheet.open('连衣裙');
  const other = dresses().find(({ category }) => category !== wish.category)!;
  sheet.tap(other.name);
  expect(tryingOn()).toEqual([]);
  sheet.tap(wish.name);
  expect(tryingOn()).toEqual([wish.name]);
});
