/*
 * Checks the currency bar through its effects: what the cells show after the player's attributes
 * or bag change, what a tap opens, and where coins fly. A fresh client and bar are set up before
 * each test. Redraws come with time, so the tests let some pass between a change and reading the
 * cells. The rows that `show` returns belong to the cells just set; after another `setShow` they
 * are fetched anew.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { eBagType } from '#config/itemTypes';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { CallFunc } from '#core/CallFunc';
import { Group, Image, stage } from '#engine';
import { startClient, type TestClient } from '#testing/client';
import type { MoneyCom, MoneyComData } from './MoneyCom.ts';
import { MoneyTopBar } from './MoneyTopBar.ts';
import { flyToPurse } from './toPurse.ts';

let game: TestClient;
let bar: MoneyTopBar;
beforeEach(async () => {
  game = await startClient();
  bar = stage.addChild(Object.assign(new MoneyTopBar(), { x: 20, y: 20 }));
  // Vitest runs the returned function after the test. Leaving the stage also takes the bar out of
  // the static `MoneyTopBar.onStage`, which would otherwise carry it into the next test.
  return () => stage.removeChildren();
});

function show(...cells: MoneyComData[]): MoneyCom[] {
  bar.setShow(cells, true);
  game.pass(50);
  return bar.dgpMoneyList.madeRows as MoneyCom[];
}
const set = (attribute: AttrEnum, value: number) => App.getModel('RoleModel').setAttrValue(attribute, value);

it('follows the purse and the bag', () => {
  const cells = show({ attrEnum: AttrEnum.diamond }, { itemId: 1015 }, { specialMoneyUrl: 'x_png', count: '60秒' });
  const texts = () => cells.map(cell => game.textOf(cell));
  set(AttrEnum.diamond, 123456);
  const add = (series: bigint, id: number) =>
    App.getModel('BagModel').addItem({ bagType: eBagType.ipBag, item: { series, id, count: 1000 } } as never);
  add(901n, 1015);
  // No cell shows item 1016, so its change matches none.
  add(902n, 1016);
  game.pass(50);
  const owned = App.getModel('BagModel').getItemNum(1015);
  bar.updateSpecialMoney(2, 7);
  // There is no cell 9: the call only logs and leaves the others alone.
  bar.updateSpecialMoney(9, 7);
  expect([owned >= 1000, texts()]).toEqual([true, ['12.346万', `${owned}`, '7']]);
});

it('an amount rolls to the next one, but not from one currency to another', () => {
  // While characters roll, `RunNumberLab` hides its `labText`, so a hidden label means rolling.
  const rolls = () => !(bar.dgpMoneyList.madeRows[0] as MoneyCom).labRunNum.labText.visible;
  set(AttrEnum.diamond, 2560);
  set(AttrEnum.redDiamond, 56);
  bar.setShow([{ attrEnum: AttrEnum.diamond, bRunNum: true }], true);
  game.pass(50);
  set(AttrEnum.diamond, 2564);
  game.pass(50);
  const atChange = rolls();
  // A different attribute makes the cell empty its rolling number first, and from an empty text
  // the new one appears at once.
  bar.setShow([{ attrEnum: AttrEnum.redDiamond, bRunNum: true }], true);
  game.pass(50);
  expect([atChange, rolls(), game.textOf(bar.dgpMoneyList.madeRows[0] as MoneyCom)]).toEqual([true, false, '56']);
});

it('shows how full the store of a coin is, by what an hour brings', () => {
  const [gold] = show({ attrEnum: AttrEnum.goldCoin });
  const { capacityRadio } = App._C.find('BusinessCommConf');
  App.getModel('AchieveModel').setActorUpdateMaxPT({ goldMaxPT: 100, starMaxPT: 0 });
  set(AttrEnum.goldCoinSpeed, 100);
  for (const [part, full] of [
    [0.25, false],
    [1, true],
  ] as const) {
    // biome-ignore format: a table
    set(AttrEnum.goldCoin, 100 * capacityRadio * part);
    // With a quarter of 100 * capacityRadio in store the bar stands at 25 and the full frame stays
    // hidden; at the whole amount it reads 100 and the frame shows.
    game.pass(50);
    expect([gold!.progress.value, gold!.clipPro.visible]).toEqual([part * 100, full]);
  }
});

it('a tap on the "+" is no tap on the cell; what a window has tied to it is forgotten with the cells', () => {
  const open = vi.spyOn(App.ViewMgr, 'open').mockReturnValue(null);
  // Splicing empties the record, so each reading gives only the windows opened since the last. The
  // mocked `open` returns null, which skips `setGoodsInfo`.
  const opened = () => open.mock.calls.splice(0).map(([entry, params]) => [entry?.key, params]);
  const tied = vi.fn();
  const [gold, diamond] = show({ attrEnum: AttrEnum.goldCoin }, { attrEnum: AttrEnum.diamond });
  bar.bingSpecialAddBtnCb(1, new CallFunc(tied, bar));
  game.tap(diamond!.btnAdd);
  game.tap(diamond!.btnAdd);
  game.tap(gold!.labText);
  const keys = opened();
  // `setShow` clears the tied callbacks, so the tap on the new cell 1 leaves the count at 2.
  show({ attrEnum: AttrEnum.starCoin }, { attrEnum: AttrEnum.diamond });
  game.tap((bar.dgpMoneyList.madeRows[1] as MoneyCom).btnAdd);
  expect([keys, tied.mock.calls.length]).toEqual([
    [
      ['DiamondPanelEx', undefined],
      ['DiamondPanelEx', undefined],
      ['NewBusinessCapacityTipsView', [1]],
    ],
    2,
  ]);
  AppVars.isAd = true;
  const [red] = show({ attrEnum: AttrEnum.redDiamond });
  expect(red!.btnAdd.visible).toBe(false);
});

it('coins fly to the purse that shows, and only there', () => {
  show({ attrEnum: AttrEnum.goldCoin });
  const layer = stage.addChild(App.LayerManager.UI_TIPS);
  const cover = Object.assign(new Group(), { width: 720, height: 1280, touchEnabled: true });
  const from = layer.addChild(Object.assign(new Group(), { x: 300, y: 900, width: 100, height: 100 }));
  const coins = () => layer.children.filter(child => child instanceof Image);
  const take = (...attributes: AttrEnum[]) => {
    flyToPurse(
      attributes.map(attribute => ({ attribute, from })),
      () => cover.removeFromParent(),
    );
    return coins().length;
  };
  stage.addChild(cover);
  // Closing removes the cover before the purse is looked for. Gold gets its handful of five;
  // diamond has no cell and gets none.
  expect(take(AttrEnum.goldCoin, AttrEnum.diamond)).toBe(5);
  const [{ x, y }] = coins() as [Image];
  expect([x, y]).toEqual([350, 950]);
  // The last coin waits 4 * 45 and flies 420, so all are gone after 600.
  game.pass(1000);
  expect(coins()).toEqual([]);
  // This cover stays, so the uppermost object over the icon isn't within the bar.
  stage.addChild(Object.assign(new Group(), { width: 720, height: 1280, touchEnabled: true }));
  expect(take(AttrEnum.goldCoin)).toBe(0);
});
