import { beforeEach, describe, expect, test, vi } from 'vitest';
import { AvatarDBEffect } from '#avatar/AvatarDBEffect';
import { App } from '#core/App';
import { stage } from '#engine';
import { startClient, type TestClient } from '#testing/client';
import type { PrivilegeTipsView } from './PrivilegeTipsView.ts';
import type { RechargeVipUpTipsView } from './RechargeVipUpTipsView.ts';

let game: TestClient;
let view: PrivilegeTipsView;
beforeEach(async () => {
  game = await startClient();
  game.pass(200);
});

/** She has paid so many yuan, and sees what the server makes of it. */
function pay(yuan: number, awarded: number[] = []): void {
  Object.assign(game.player.state('vip'), { paid: yuan, awarded });
  game.server.welcome(game.player);
  game.pass(200);
  for (const key of App.ViewMgr.openViews()) App.ViewMgr.close(key);
  game.pass(200);
}
function open(itemId?: number): void {
  view = game.openWindow<PrivilegeTipsView>('PrivilegeTipsView', itemId ? [itemId] : []);
  game.pass(300);
}

test.each<[string, number, number[], number | undefined, string]>([
  ['of the first level for who has never paid', 0, [], undefined, '尊享1'],
  ['of the first gift that waits', 300, [1, 2, 4, 5], undefined, '尊享3'],
  ['of her own level when she has taken all', 300, [1, 2, 3, 4, 5], undefined, '尊享5'],
  ['that brings a piece', 0, [], 70022, '尊享4'],
  ['of the first level for a piece that none brings', 300, [], 10001, '尊享1'],
])('opens on the step %s', (_, yuan, awarded, item, step) => {
  pay(yuan, awarded);
  open(item);
  expect(view.labStep.text).toBe(step);
});

describe('a step', () => {
  const bag = () => game.player.state('role').diamond;

  test('gives its gift once, and one each week', () => {
    pay(24);
    open();
    expect([view.labOwn.text, view.imgRightRed.visible, view.labWeek.text]).toEqual(['尊享2', true, '本周可领']);
    const before = bag();
    game.tap(view.btnReceive);
    game.pass(300);
    App.ViewMgr.close('PopupView');
    expect([bag() - before, view.btnReceive.visible, view.imgTaken.visible]).toEqual([100, false, true]);
    // What a client sends again gives nothing more.
    App.getCtrl('WeifareCtrl').CActorVipAward(1);
    App.getCtrl('WeifareCtrl').CActorVipAward(3);
    game.pass(300);
    expect(bag() - before).toBe(100);
  });

  test('that she hasn’t reached says what is missing, and shows the gift of the week', () => {
    pay(24);
    open();
    game.tap(view.btnRight);
    game.pass(300);
    game.tap(view.btnRight);
    game.pass(300);
    expect([view.labStep.text, view.btnReceive.enabled, view.labMissing.visible]).toEqual(['尊享3', false, true]);
    expect([view.imgLeftRed.visible, view.imgRightRed.visible]).toEqual([true, false]);
    game.tap(view.grpWeek);
    game.pass(600);
    expect(App.ViewMgr.openViews()).toContain('CommRewardTips');
  });

  test('at the top leads no farther', () => {
    pay(2000);
    open(20022);
    expect([view.labStep.text, view.btnRight.visible, view.labTop.visible]).toEqual(['尊享10', false, true]);
  });
});

describe('a page', () => {
  /** A finger slides so far to the right. */
  const swipe = (by: number) => {
    stage.touchBegin(360, 500);
    stage.touchMove(360 + by, 500);
    stage.touchEnd(360 + by, 500);
    game.pass(300);
    return view.labStep.text;
  };

  test('is turned by more than 50 units', () => {
    open();
    expect([-50, -51, 50, 51].map(swipe)).toEqual(['尊享1', '尊享2', '尊享2', '尊享1']);
  });

  test('stays when the finger that has opened it, or its double tap, ends there', () => {
    pay(300, [1, 2, 4, 5]);
    stage.touchBegin(360, 500);
    open();
    stage.touchEnd(360, 500);
    game.pass(300);
    expect(view.labStep.text).toBe('尊享3');
  });

  test('shows its own suit, however quickly she turns it', () => {
    open();
    const avatar = () => {
      const found = view.grpSuits.children.flatMap(child => (child as typeof view.grpSuits).children ?? []);
      return found.find(child => child instanceof AvatarDBEffect);
    };
    const shown = () => [view.imgSuit0, view.imgSuit1].find(figure => figure.visible)!.source;
    const dressed = () => {
      avatar()?.emit(AvatarDBEffect.EVENT_DRESS_COMPLETED);
      game.pass(100);
    };
    // Turned before the first suit's picture has been taken.
    avatar()!.emit(AvatarDBEffect.EVENT_DRESS_COMPLETED);
    swipe(-100);
    expect(shown()).toBe(null);
    dressed();
    const even = shown();
    swipe(-100);
    expect([even === null, shown()]).toEqual([false, null]);
    dressed();
    const odd = shown();
    expect(odd === even).toBe(false);
    // Both are there: nobody has to be dressed any more.
    expect([swipe(100), shown() === even, swipe(100), shown() === odd, avatar()]).toEqual([
      '尊享2',
      true,
      '尊享1',
      true,
      undefined,
    ]);
  });
});

test('a new level shows its gifts; a tap beside them closes it, and asks for what the arena still holds', () => {
  const popup = game.openWindow<RechargeVipUpTipsView>('RechargeVipUpTipsView', [2, 4]);
  game.pass(1000);
  expect([popup.labOld.text, popup.labNew.text, game.textOf(popup.listLevel)]).toEqual(['尊享2', '尊享4', '400 6 12']);
  game.tap(popup.grpThing);
  expect(App.ViewMgr.openViews()).toContain('RechargeVipUpTipsView');
  const claim = vi.spyOn(App.getCtrl('ArenaCtrl'), 'CArenaGetChallengeAward');
  stage.tap(360, 1250);
  game.pass(300);
  expect(App.ViewMgr.openViews()).not.toContain('RechargeVipUpTipsView');
  expect(claim).toHaveBeenCalledOnce();
});

test('after a purchase she sees what it brings, then the new level', () => {
  App.getCtrl('ChatCtrl').CChat(0, '@recharge 1');
  game.pass(600);
  const popups = () => App.ViewMgr.openViews();
  expect(popups()).toEqual(['PopupView']);
  App.ViewMgr.close('PopupView');
  game.pass(600);
  expect(popups()).toEqual(['RechargeVipUpTipsView']);
  App.ViewMgr.close('RechargeVipUpTipsView');
  game.pass(600);
  expect(popups()).toEqual([]);
});
