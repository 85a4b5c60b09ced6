/*
 * Plays the way from a completed suit to its card popup through the real client. Each case changes
 * belongings on the server side, moves the clock by hand with game.pass, and then looks at the
 * model and at the open window. The callback given to setGuardHeartTips is the thing under watch:
 * it has to run after the popup is gone, and not while another window is still open.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { eItemType } from '#config/itemTypes';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { keepers } from '#server/belongings';
import { startClient, type TestClient } from '#testing/client';
import type { NewGuardHeartActivationTipsView } from './NewGuardHeartActivationTipsView.ts';

/** The only piece that is missing of its suit. */
const [SNOW, SCARF] = [10012, 110012];

let game: TestClient;
beforeEach(async () => {
  game = await startClient();
});
const cards = () => App.getModel('GuardHeartModel');
const complete = () => {
  // Adding the missing piece is enough; no request for a card is made from the test.
  keepers.get(eItemType.CLOTHES)!.change(game.player, SCARF, 1, true);
  game.pass(100);
};

it('a complete suit becomes a card, which wakes when the player says so, be its skeleton there or not; then the popups go on', async () => {
  let went = 0;
  // The first four arguments are skipped; the sixth is called with the fifth as its receiver. So
  // loading fails at once, and the window has to do without a skeleton.
  const fails = (...[, , , , receiver, failed]: unknown[]) => void (failed as () => void)?.call(receiver);
  vi.spyOn(App.ResourceMgr, 'loadDragonBone').mockImplementation(fails as never);
  complete();
  // The record is there with state 0, yet the list leaves the card out until it is woken.
  expect([
    cards().getCardData(SNOW)?.state,
    cards()
      .getCardList()
      .some(({ id }) => id === SNOW),
  ]).toEqual([0, false]);
  App.getCtrl('GuardHeartCtrl').setGuardHeartTips(new CallFunc(() => went++, game));
  game.pass(1500);
  // Lets promise callbacks that are already queued run before the window is read.
  await null;
  const view = game.window<NewGuardHeartActivationTipsView>('NewGuardHeartActivationTipsView')!;
  expect([view.btnActive.visible, view.grpName.alpha, view.grpTouchClose.visible]).toEqual([true, 0, false]);
  game.tap(view.btnActive);
  game.pass(2500);
  expect([view.grpName.alpha, view.grpTouchClose.visible, cards().getCardData(SNOW)]).toEqual([1, true, expect.objectContaining({ state: 1, level: 1 })]); // biome-ignore format: one result
  // One tap to see that there are no more, and one to leave.
  for (const isOpen of [true, false]) {
    game.tap(view);
    game.pass(500);
    expect(Boolean(game.window('NewGuardHeartActivationTipsView'))).toBe(isOpen);
  }
  expect(went).toBe(1);
});

it('after the windows of the morning it comes too, and nobody who waits for them is forgotten', () => {
  const heard: string[] = [];
  const hears = (what: string) => new CallFunc(() => void heard.push(what), game);
  complete();
  App.ViewMgr.open(App.ViewConf.OfflineIconView, [], hears('the morning is over'));
  game.pass(500);
  App.getCtrl('GuardHeartCtrl').setGuardHeartTips(hears('the popups go on'));
  // The offline window is still open here, so the card has to wait for it.
  expect(game.window('NewGuardHeartActivationTipsView')).toBe(null);
  App.ViewMgr.close('OfflineIconView');
  game.pass(1000);
  expect([heard, game.window('NewGuardHeartActivationTipsView')]).toEqual([['the morning is over'], expect.anything()]);
});
