/*
 * Plays through the dress-up screen with a test client: taps go to the real view, time moves on
 * with game.pass, and results are read from the try-on data, the avatar in the home stage and the
 * player's stored state. A fresh client, home and view are made before each test and kept in
 * shared variables, so a test that needs another kind of player calls begin again. Comparing the
 * three sources shows whether an edit was only tried on, is visible on her, or has really been
 * kept.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { AvatarDBEffect } from '#avatar/AvatarDBEffect';
import type { DressUpSearchTips } from '#common/dressUp/DressUpSearchTips';
import { clothesName, tryingOn, useSheet } from '#common/dressUp/testing/useSheet';
import type { CommonTipsView } from '#common/tips/CommonTipsView';
import { ViewConf } from '#common/ViewConf';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { type eClosetSlot, eClosetSlotName } from '#config/outfits/closetTypes';
import { App } from '#core/App';
import { stage } from '#engine';
import { startClient, type TestClient } from '#testing/client';
import type { ClothesWallSceneView } from './ClothesWallSceneView.ts';
import type { DressUpView } from './DressUpView.ts';

let game: TestClient;
let home: ClothesWallSceneView;
let view: DressUpView;
let sheet: ReturnType<typeof useSheet>;
/**
 * Spied on once for the whole run; begin clears its calls, so each test sees just its own
 * messages.
 */
const toast = vi.spyOn(App.TipsCtrl, 'popTip');

/**
 * Also called within a test to come back to the screen. The sheet helper wraps the selector of one
 * view, so it has to be made anew each time.
 */
function openDressUp(): void {
  view = game.openWindow('DressUpView');
  sheet = useSheet(game, view.viewItemSelector);
}
async function begin(player: 'played' | 'new' = 'played'): Promise<void> {
  game = await startClient({ player });
  App.StageUtils.getStage().addChildAt(ViewConf.ClothesWallSceneView.Parent, 0);
  home = game.openWindow('ClothesWallSceneView');
  openDressUp();
  // Forgets messages that came up while the client started.
  toast.mockClear();
}
beforeEach(() => begin());

/** What the avatar wears, but for default parts. */
const onAvatar = () =>
  Object.values(home.avatarDBEffect.avatarDBData.partDic)
    .filter(id => id > 0)
    .map(clothesName);
/**
 * Read from the stored state and not from the model, so it proves that an outfit was kept.
 */
const saved = (id: number) => game.player.state('closet').plans.find(plan => plan.id === id)!;
const besideSheet = () => {
  // A point on the free left side, where the tap lands on the background and not on a control.
  stage.tap(60, 560);
  game.pass(100);
};
const box = () => game.window<CommonTipsView>('CommonTipsView');

/**
 * Takes names of parts in the popup and taps them in order; the last one should close it, as btnOk
 * and btnClose do.
 */
function search(...marks: string[]): void {
  game.tap(view.btnSearch);
  game.pass(500);
  const popup = game.window<DressUpSearchTips>('DressUpSearchTips')!;
  for (const mark of marks) game.tap(popup.part(mark)!);
  game.pass(500);
}

describe('trying clothes on', () => {
  it('is heard once she has them on', () => {
    const heard = vi.spyOn(App.SoundMgr, 'playUIEffect');
    const dressed = () => {
      // Emitted by hand, so that the test decides when the clothes are complete.
      home.avatarDBEffect.emit(AvatarDBEffect.EVENT_DRESS_COMPLETED);
      return heard.mock.calls.filter(([name]) => name === 'change_clothes').length;
    };
    // Nothing has been tried on yet, so a completion stays silent.
    expect(dressed()).toBe(0);
    sheet.open('连衣裙');
    sheet.tap('紫藤初夏裙');
    // The second completion after the same tap adds no further sound.
    expect([dressed(), dressed()]).toEqual([1, 1]);
  });

  it('a tap puts on and takes off, and steps go back and forth', () => {
    const before = tryingOn();
    sheet.open('连衣裙');
    const order = sheet.names();
    sheet.tap('紫藤初夏裙');
    // The try-on data, the mark in the sheet and the avatar have to agree.
    expect([tryingOn()[1], sheet.marked(), onAvatar()]).toEqual(['紫藤初夏裙', ['紫藤初夏裙'], tryingOn()]);
    // Wearing a piece must not move it in the list, or the next tap would hit another one.
    expect(sheet.names()).toEqual(order);
    sheet.open('上衣');
    sheet.tap(sheet.names()[0]!);
    // A top and a dress can't be worn together, so the dress comes off by itself.
    expect(tryingOn()).not.toContain('紫藤初夏裙');
    game.tap(view.btnPrev);
    sheet.open('连衣裙');
    // One step back undoes the whole exchange, so the dress is on again.
    expect(sheet.marked()).toEqual(['紫藤初夏裙']);
    game.tap(view.btnPrev);
    expect([tryingOn(), onAvatar()]).toEqual([before, before]);
    game.tap(view.btnNext);
    expect(tryingOn()).toContain('紫藤初夏裙');
    // She wears the dress after the step forward, so this tap takes it off.
    sheet.tap('紫藤初夏裙');
    game.tap(view.btnClearSuit);
    expect([tryingOn(), onAvatar()]).toEqual([[], []]);
  });

  it('a new piece is no longer new once it has been worn', () => {
    const isNew = (piece: { id: number; dressUpStatus: number }) =>
      piece.dressUpStatus > 0 && ClosetConfHelp.getClosetConf(piece.id).type < 9;
    const piece = game.player.state('closet').pieces.find(isNew)!;
    sheet.open(eClosetSlotName[ClosetConfHelp.getClosetConf(piece.id).slot as eClosetSlot]);
    expect(sheet.names()).toContain(clothesName(piece.id));
    sheet.tap(clothesName(piece.id));
    // Gives the request and its answer time to pass.
    game.pass(100);
    // piece is the stored object itself, so its status shows what the server side has changed.
    expect([piece.dressUpStatus, sheet.marked()]).toEqual([0, [clothesName(piece.id)]]);
  });

  it('a tap beside the clothes leads back, page by page', () => {
    sheet.open('饰品', '手饰');
    expect(sheet.names()).toContain('雏菊手环');
    besideSheet();
    expect(sheet.names()).toContain('手饰');
    besideSheet();
    expect(sheet.names()).toContain('连衣裙');
  });

  it('what she doesn’t own stays closed', async () => {
    // Replaces the played client from beforeEach with one for a new player.
    await begin('new');
    sheet.open('外套');
    sheet.open('特效');
    sheet.open('饰品');
    expect(toast.mock.calls).toEqual([['暂未获得此类衣服'], ['可通过提升记忆刻印获得'], ['暂未获得此类衣服']]);
    // The refused tabs leave the sheet where it was.
    expect(sheet.names()).toContain('连衣裙');
  });
});

describe('finding clothes', () => {
  const qualities = () => {
    const rows = view.viewItemSelector.listItem.items as { id: number }[];
    return rows.map(({ id }) => ClosetConfHelp.getClosetConf(id).quality);
  };
  const sortBy = (label: 'labSort1' | 'labSort2' | 'labSort3' | 'labSort4') => {
    game.tap(view.viewItemSelector.btnSort);
    game.tap(view.viewItemSelector[label]);
  };

  it('the search keeps qualities and sorts by what is worth most', () => {
    sheet.open('连衣裙');
    const all = sheet.names();
    // grpQuality4 is tapped twice and so cancels itself, which leaves 3 and 5.
    search('grpAttr1', 'grpAttr2', 'grpQuality4', 'grpQuality5', 'grpQuality3', 'grpQuality4', 'btnOk');
    const rows = (view.viewItemSelector.listItem.items as { id: number }[]).map(({ id }) =>
      ClosetConfHelp.getClosetConf(id),
    );
    expect([...new Set(qualities())].sort()).toEqual([3, 5]);
    // map makes a new array, so sorting the expected side doesn't touch the other one.
    expect(rows.map(row => row.grace)).toEqual(rows.map(row => row.grace).sort((a, b) => b - a));
    expect(view.imgSearch.visible).toBe(true);
    // Closing the popup with btnClose drops the search, so the marker goes and the full list
    // returns.
    search('btnClose');
    expect([view.imgSearch.visible, sheet.names()]).toEqual([false, all]);
  });

  it('another search that finds as many sorts them anew', () => {
    sheet.open('连衣裙');
    search('grpAttr2', 'btnOk');
    const byGrace = sheet.names();
    search('grpAttr3', 'btnOk');
    // The same pieces in another order: a list that compared only the number of results would
    // wrongly stay as it was.
    expect(sheet.names()).not.toEqual(byGrace);
    expect([...sheet.names()].sort()).toEqual([...byGrace].sort());
  });

  it('sorts by quality and by age, and keeps the place of each tab', () => {
    sheet.open('连衣裙');
    view.viewItemSelector.listItem.scrollY = 300;
    game.pass(50);
    sheet.open('发型');
    sheet.open('连衣裙');
    // Each tab remembers its own scroll position, while a new sorting starts at the top again.
    expect(view.viewItemSelector.listItem.scrollY).toBe(300);
    sortBy('labSort1');
    expect(qualities()).toEqual(qualities().sort((a, b) => b - a));
    expect(view.viewItemSelector.listItem.scrollY).toBe(0);
    sortBy('labSort2');
    expect(qualities()).toEqual(qualities().sort((a, b) => a - b));
    sortBy('labSort3');
    const times = (view.viewItemSelector.listItem.items as { addTime: number }[]).map(piece => piece.addTime);
    expect(times).toEqual([...times].sort((a, b) => b - a));
  });

  it('the best outfit for a theme is one tap away', () => {
    // Set directly on the model, so the sheet has to be told to update.
    App.getModel('DressUpModel').theme = 1;
    view.viewItemSelector.updateUI();
    game.tap(view.viewItemSelector.btnSelectorMode);
    const best = App.getModel('ClosetModel').getClotheMaxList(1, null, true);
    // Both sides are sorted because only the set of clothes matters here.
    expect(tryingOn().sort()).toEqual(best.map(row => row.name).sort());
    expect(sheet.names().sort()).toEqual(tryingOn().sort());
  });
});

describe('saved outfits', () => {
  const choose = (name: string) => {
    game.tap(view.btnLeft);
    // Rows are found by the text they show; a name that isn't in the list gives undefined, and the
    // tap fails.
    const row = view.listPlan.madeRows.find(r => game.textOf(r) === name);
    game.tap(row!);
  };

  it('what she saves is there when she comes back', () => {
    sheet.open('连衣裙');
    sheet.tap('紫藤初夏裙');
    game.tap(view.btnSaveSuit);
    const outfit = tryingOn();
    expect(saved(1).clotheIds.map(clothesName)).toEqual(outfit);
    // Put on after saving and never saved, so it must be gone from the avatar once she leaves.
    sheet.tap('草莓奶霜裙');
    game.tap(view.btnBack);
    game.pass(1000);
    expect(onAvatar().sort()).toEqual([...outfit].sort());
    openDressUp();
    expect(tryingOn()).toEqual(outfit);
  });

  it('what she puts on while an outfit is being saved stays on her', () => {
    const { x, y } = view.btnSaveSuit.localToStage(60, 40);
    // Tapped on the stage directly, without letting time pass, so the save is still waiting for
    // its answer when the shoes are put on.
    stage.tap(x, y);
    const { tempModel } = App.getModel('DressUpModel');
    const shoes = App.getModel('ClosetModel')
      .getClothesDatasByType(7)!
      .find(({ id }) => !tempModel.isWear(id))!;
    tempModel.selectCloset(shoes.id);
    game.pass(100);
    expect(toast).toHaveBeenCalledWith('搭配已保存');
    expect(onAvatar()).toContain(clothesName(shoes.id));
  });

  it('their list can be seen as soon as the arrow opens it, each time', () => {
    // The third round matters: opening again after a close must fade the list in as fully as the
    // first time.
    for (const visible of [true, false, true]) {
      game.tap(view.btnLeft);
      game.pass(500);
      expect([view.listPlan.visible, view.listPlan.alpha]).toEqual([visible, 1]);
    }
  });

  it('another outfit can be edited, named and worn at home', () => {
    choose('去看海');
    expect(tryingOn()).toEqual(saved(3).clotheIds.map(clothesName));
    game.tap(view.viewSuitEditor.btn);
    view.viewSuitEditor.edit.enter('海边的周末');
    besideSheet();
    expect([saved(3).suitName, view.viewSuitEditor.labSuitName.text]).toEqual(['海边的周末', '海边的周末']);
    sheet.open('鞋子');
    sheet.tap(sheet.names()[0]!);
    // Nothing was saved before this tap, yet the next check expects outfit 3 to be stored with the
    // new shoes as well as worn.
    game.tap(view.btnUseSuit);
    expect([game.player.state('closet').worn, saved(3).clotheIds.map(clothesName)]).toEqual([3, tryingOn()]);
    expect(view.btnUseSuit.visible).toBe(false);
    game.tap(view.btnBack);
    expect(onAvatar()).toContain(clothesName(saved(3).clotheIds[0]!));
  });

  it('the sheet leads to whole outfits too', () => {
    sheet.open('套装');
    expect(sheet.names().slice(0, 5)).toEqual(['花园下午茶', '今天有小测', '去看海', '搭配4', expect.any(String)]);
    sheet.tap('今天有小测');
    // Tapping a saved outfit makes it the edited one, and the sheet then lists just its pieces.
    expect([view.curSuitId, tryingOn(), sheet.names().length]).toEqual([
      2,
      saved(2).clotheIds.map(clothesName),
      tryingOn().length,
    ]);
    besideSheet();
    sheet.tap('人鱼之歌');
    // A whole set is only tried on: outfit 2 stays the one being edited.
    expect([view.curSuitId, tryingOn().every(name => sheet.names().includes(name))]).toEqual([2, true]);
  });

  it('she can’t go out half dressed', () => {
    const before = saved(1).clotheIds;
    sheet.open('连衣裙');
    // She wears this piece already, so the tap takes it off and leaves her without enough to go
    // out.
    sheet.tap(clothesName(before[1]!));
    game.tap(view.btnSaveSuit);
    expect(game.textOf(box()!)).toContain('需要换好上下装或连衣裙才可保存搭配哦');
    expect(saved(1).clotheIds).toEqual(before);
  });

  it('two outfits wait for their cards', () => {
    choose('星光卡特权激活');
    // The card is offered and outfit 1 stays the edited one.
    expect([view.curSuitId, game.textOf(box()!)]).toEqual([1, expect.stringContaining('是否前往购买星光卡')]);
  });

  it('one whose card ends while she tries things on isn’t lost without a word', () => {
    // One day is left, so the skipped day below ends the card while the outfit is still being
    // edited.
    game.player.state('privilegeCards').weekCardDays = 1;
    game.server.welcome(game.player);
    game.pass(100);
    view.curSuitId = 101;
    sheet.open('连衣裙');
    sheet.tap('紫藤初夏裙');
    game.server.skipDay(game.player);
    game.pass(100);
    game.tap(view.btnSaveSuit);
    // The save is refused with the offer of the card, and what she tried on is still there.
    expect([game.textOf(box()!), tryingOn()]).toEqual([
      expect.stringContaining('是否前往购买星光卡'),
      expect.arrayContaining(['紫藤初夏裙']),
    ]);
  });
});

it('without the controls nothing but her can be seen', () => {
  game.tap(view.btnBrowse);
  expect([view.grpBrowse.visible, view.btnBack.visible]).toEqual([false, false]);
  // The first tap on the background brings the controls back.
  besideSheet();
  expect([view.grpBrowse.visible, view.btnBack.visible]).toEqual([true, true]);
});
