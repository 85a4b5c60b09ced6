/*
 * Plays the offers and the testers' advert through a started client. Each test gets a new client,
 * and what the dialogs would send to the server is caught in `sent`, in the order of the taps.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { AD_ITEM_ID, AdType } from '#config/AdType';
import { eItemType } from '#config/itemTypes';
import { App } from '#core/App';
import { keepers } from '#server/belongings';
import { startClient, type TestClient } from '#testing/client';
import type { AdCouponBaseView } from './AdCouponBaseView.ts';
import type { AdView } from './AdView.ts';

let game: TestClient;
const sent: unknown[] = [];
/**
 * Brings the player to exactly this many coupons by giving or taking the difference, then lets
 * some time pass.
 */
const coupons = (count: number) => {
  const bag = keepers.get(eItemType.ITEM)!;
  bag.change(game.player, AD_ITEM_ID, count - bag.count(game.player, AD_ITEM_ID), true);
  game.pass(50);
};
beforeEach(async () => {
  game = await startClient();
  // Emptied in place, as the stubs below push into this same array.
  sent.length = 0;
  vi.spyOn(App.getCtrl('CommCtrl'), 'CUseADCouponItem').mockImplementation((...order) => void sent.push(order));
  Object.assign(App.models.AchieveModel!, { getIsVoucher: () => false });
  Object.assign(App.ctrls.ChatCtrl!, { CChat: (...line: unknown[]) => sent.push(line) });
});
const open = (type = AdType.HOT_PRODUCTS, ...params: unknown[]) =>
  game.openWindow<AdCouponBaseView>('AdCouponBaseView', [type, ...params]);

describe('an offer', () => {
  it('with coupons spends one, unless the player would rather watch', () => {
    // Having coupons ticks the box, so the first tap spends one. In the second offer the tap on
    // the box clears it, and the advert starts. The 7 arrives as '7' because `open` turns its
    // parameters into strings.
    coupons(3);
    const first = open(AdType.GUEST_REPLY, 7);
    expect(first.cboxAd.labelDisplay.text).toBe('消耗1张观影券替代本次观看(拥有3张)');
    game.tap(first.btnAd);
    const second = open();
    game.tap(second.cboxAd);
    game.tap(second.btnAd);
    expect(sent).toEqual([
      [13, ['7']],
      [0, '@ad 17'],
    ]);
    expect(game.window('AdCouponBaseView')).toBeNull();
  });

  it('without coupons starts the advert, and tells a player who insists where coupons are got', () => {
    // Without coupons the box starts empty. Ticking it leads to the item's tips and sends nothing,
    // so `sent` holds the first offer's advert alone.
    coupons(0);
    game.tap(open(AdType.CLOTHES_SHOP, 4, 5).btnAd);
    const insisting = open();
    game.tap(insisting.cboxAd);
    game.tap(insisting.btnAd);
    game.pass(600);
    expect([sent, App.ViewMgr.getViewParam('ItemTips')]).toEqual([
      [[0, '@ad 5 4 5']],
      [AD_ITEM_ID, eItemType.ITEM, null, null, 1],
    ]);
  });

  it('only takes coupons when the server says so', () => {
    // Has to come before `open`, which dresses the button by it.
    Object.assign(App.models.AchieveModel!, { getIsVoucher: () => true });
    coupons(1);
    const dialog = open();
    expect(game.textOf(dialog)).toContain('当前观影券 数量：1');
    expect([dialog.cboxAd.visible, dialog.btnAd.label]).toEqual([false, '兑 换']);
    game.tap(dialog.btnAd);
    expect(sent).toEqual([[17, undefined]]);
  });
});

it('the testers’ advert can be left after 25 seconds, and then brings its reward', () => {
  const request = vi.spyOn(App.Session, 'request').mockImplementation(() => {});
  const line = { channel: 0, msg: '@ad 17', actorId: 0 };
  const view = game.openWindow<AdView>('AdView', [line]);
  game.pass(23_900);
  // 24 seconds are counted, one short of `LONG_ENOUGH`; the next 1100 milliseconds bring the 25th
  // and the button.
  expect([view.labAd.text, view.btnSkipAd.visible]).toEqual(['您已观看了24秒', false]);
  game.pass(1100);
  game.tap(view.btnSkipAd);
  expect([request.mock.lastCall?.[1], game.window('AdView')]).toEqual([line, null]);
});
