import { beforeEach, describe, expect, test, vi } from 'vitest';
import type { CommonTipsView } from '#common/tips/CommonTipsView';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { AD_ITEM_ID } from '#config/AdType';
import { eItemType } from '#config/itemTypes';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { pushEvent } from '#core/ctrl/busEvents';
import { ProtoMap } from '#proto/ProtoMap';
import { keepers } from '#server/belongings';
import { commands } from '#server/commands';
import { startClient, type TestClient } from '#testing/client';
import type { SignInItemList } from './calendar/SignInItemList.ts';
import type { SignInPanel } from './calendar/SignInPanel.ts';
import type { DailyGiftList } from './gifts/DailyGiftList.ts';
import type { DailyGiftPanel } from './gifts/DailyGiftPanel.ts';
import type { WeifareMakeUpTipsView } from './WeifareMakeUpTipsView.ts';
import type { WeifareView } from './WeifareView.ts';
import type { WelfareCloth } from './WelfareCloth.ts';

const [CALENDAR, GIFTS] = [1, 3];
/** 程野, whom the player of some weeks knows. */
const PHOTOGRAPHER = 2;

let game: TestClient;
let view: WeifareView;
let toasts: string[];
async function begin(player: 'played' | 'new' = 'played'): Promise<void> {
  vi.restoreAllMocks();
  game = await startClient({ player });
  game.pass(200);
  toasts = [];
  vi.spyOn(App.TipsCtrl, 'popTip').mockImplementation(text => void toasts.push(text));
}
beforeEach(() => begin());

function openPage<T>(tab: number): T {
  view = game.openWindow<WeifareView>('WeifareView', [tab]);
  game.pass(4000);
  return view.viewStack.selectedChild as unknown as T;
}
const run = (command: string, ...words: string[]) => {
  commands.get(command)!(game.player, words);
  game.pass(200);
};
const tell = (entry: { id: number }, push: object) => App.MessageCenter.dispatch(pushEvent(entry.id), push);
const dialog = () => game.window<WeifareMakeUpTipsView>('WeifareMakeUpTipsView')!;
const diamonds = () => game.player.state('role').diamond;
const coupons = () => keepers.get(eItemType.ITEM)!.count(game.player, AD_ITEM_ID);
const vouchers = (on: boolean) => vi.spyOn(App.getModel('AchieveModel'), 'getIsVoucher').mockReturnValue(on);
/** Closes one popup after the other, and says which they were. */
function seeAll(): string[] {
  const seen: string[] = [];
  for (let i = 0; i < 30; i++) {
    const shown = App.ViewMgr.openViews().findLast(key => key !== 'WeifareView' && key !== 'MainUIView');
    if (!shown) break;
    seen.push(shown);
    App.ViewMgr.close(shown);
    game.pass(800);
  }
  return seen;
}

describe('what was missed', () => {
  /** The second gift of the day, for 30 diamonds. */
  const offer = (paid = 1, free = 1) => {
    const asked = vi.fn();
    const price = { type: eItemType.VIRTUAL_MONEY, id: 1, count: 30 };
    game.openWindow('WeifareMakeUpTipsView', [2, price, [paid, 2], [free, 2], asked, {}, 2]);
    return asked;
  };

  test('costs half with the week card', () => {
    offer();
    expect([dialog().labPrice.text, dialog().grpCheaper.visible]).toEqual(['30', false]);
    run('recharge', '9');
    seeAll();
    const asked = offer();
    expect([dialog().labPrice.text, dialog().grpCheaper.visible]).toEqual(['15', true]);
    run('money', '1', `${15 - diamonds()}`);
    game.tap(dialog().btnBuy);
    game.pass(600);
    expect([asked.mock.calls, dialog()]).toEqual([[[2]], null]);
  });

  test('can’t be had when it has been made up often enough, or with too few diamonds', () => {
    offer(0, 0);
    game.tap(dialog().btnBuy);
    game.tap(dialog().btnAd);
    expect([toasts, dialog() !== null]).toEqual([['没有紫钻补签次数', '没有免费补签次数'], true]);
    run('money', '1', '-99999');
    run('money', '4', '-99999');
    const asked = offer();
    game.tap(dialog().btnBuy);
    game.pass(600);
    expect([asked.mock.calls, dialog(), game.window('DiamondNotEnoughView') !== null]).toEqual([[], null, true]);
  });

  test('comes for a film, or for a coupon; who has none learns where they are got, and is asked again', () => {
    vouchers(false);
    const line = vi.spyOn(App.getCtrl('ChatCtrl'), 'CChat').mockReturnValue(undefined as never);
    offer();
    game.tap(dialog().cboxAd);
    game.tap(dialog().btnAd);
    game.pass(600);
    expect([line.mock.calls, dialog()]).toEqual([[[0, '@ad 16 2']], null]);

    keepers.get(eItemType.ITEM)!.change(game.player, AD_ITEM_ID, -coupons(), true);
    game.pass(100);
    offer();
    expect(dialog().cboxAd.labelDisplay.text).toBe('消耗观影券代替(剩余0张)');
    game.tap(dialog().btnAd);
    game.pass(600);
    expect([dialog(), game.window('ItemTips') !== null]).toEqual([null, true]);
    App.ViewMgr.close('ItemTips');
    game.pass(800);
    expect(game.textOf(dialog())).toContain('每日好礼补领');
  });
});

describe('the calendar', () => {
  let panel: SignInPanel;
  const patches = () => panel.list.madeRows as SignInItemList[];
  const lit = () => patches().filter(({ currentState }) => currentState === 'lit');
  const days = (push: object) =>
    tell(ProtoMap.welfareSignInInfo, { freeSignInCnt: 0, costSignInCnt: 0, isTodaySigned: true, ...push });

  test('today’s patch is sewn on; then missed ones, for diamonds and for a coupon', () => {
    panel = openPage(CALENDAR);
    expect([patches().length, panel.labCount.text, lit().map(({ labDay }) => labDay.text)]).toEqual([
      28,
      '累计签到：34天',
      ['7'],
    ]);
    game.tap(lit()[0]!);
    seeAll();
    expect([panel.labCount.text, lit()[0]?.labDay.text, lit()[0]?.grpMakeUp.visible]).toEqual([
      '累计签到：35天',
      '8',
      true,
    ]);

    const before = [diamonds(), coupons()] as const;
    game.tap(lit()[0]!);
    expect(game.textOf(dialog())).toContain('剩余次数2/2次');
    game.tap(dialog().btnBuy);
    seeAll();
    game.tap(lit()[0]!);
    expect([dialog().labPrice.text, dialog().labPaid.text]).toEqual(['40', '剩余次数1/2次']);
    game.tap(dialog().btnAd);
    seeAll();
    expect([before[0] - diamonds(), before[1] - coupons(), panel.labCount.text]).toEqual([20, 1, '累计签到：37天']);
  });

  test('who has just come has no day to make up', async () => {
    await begin('new');
    run('plot', '4');
    panel = openPage(CALENDAR);
    seeAll();
    expect(lit().map(({ labDay }) => labDay.text)).toEqual(['1']);
    game.tap(lit()[0]!);
    seeAll();
    expect([panel.labCount.text, lit()]).toEqual(['累计签到：1天', []]);
  });

  test.each([
    [
      'a full page stays while nothing can be sewn onto the next',
      { signInDays: 28, freeSignInCnt: 2, costSignInCnt: 2 },
      1,
      0,
    ],
    ['and makes room when something can', { signInDays: 28 }, 2, 1],
    ['tomorrow’s page comes tomorrow', { signInDays: 28, isTodaySigned: false }, 2, 1],
    ['nobody sews ahead', { signInDays: 41 }, 2, 0],
    ['the last quilt stays', { signInDays: 336, isTodaySigned: false }, 12, 0],
  ])('%s', (_, push, month, calls) => {
    panel = openPage(CALENDAR);
    days(push);
    game.pass(1000);
    expect([patches()[0]!.data!.month, lit().length]).toEqual([month, calls]);
  });

  test('a card that has ended leaves nothing to pay for, and takes nothing from the free ones', () => {
    panel = openPage(CALENDAR);
    days({ signInDays: 35, costSignInCnt: 4 });
    game.pass(1000);
    game.tap(lit()[0]!);
    expect([dialog().labPaid.text, dialog().labFree.text]).toEqual(['剩余次数0/2次', '剩余次数2/2次']);
  });

  test('ribbons tell whose card doubles a day, and shine while it runs', () => {
    panel = openPage(CALENDAR);
    /** Of the week card, of any, of the month card. */
    const ribbons = () => {
      days({ signInDays: 28, isTodaySigned: false });
      game.pass(100);
      const name = ({ imgDouble }: SignInItemList) => String(imgDouble.source).match(/double_(\w+)/)?.[1];
      return [2, 9, 13].map(i => name(patches()[i]!));
    };
    expect(ribbons()).toEqual(['light', 'light', 'bright']);
    run('recharge', '10');
    expect(ribbons()).toEqual(['light', 'bright_on', 'bright_on']);
    run('recharge', '9');
    expect(ribbons()).toEqual(['light_on', 'light_on', 'bright_on']);
  });
});

describe('the gifts at the windows', () => {
  let panel: DailyGiftPanel;
  const row = (i: number) => panel.list.getRow(i) as DailyGiftList;
  const at = (hours: number, minutes = 0, seconds = 0, day = 10) => {
    const now = new Date(2026, 3, day, hours, minutes, seconds);
    vi.setSystemTime(now);
    vi.spyOn(App.GameLogic, 'serverTime', 'get').mockReturnValue(now.getTime());
  };

  test('each is laid out for some hours, and costs something later', () => {
    panel = openPage(GIFTS);
    const button = () => {
      row(1).updateState();
      return [row(1).btnGet.label, row(1).btnGet.enabled, row(1).imgRed.visible];
    };
    at(11, 59, 59);
    expect(button()).toEqual(['领取', false, false]);
    at(12);
    expect(button()).toEqual(['领取', true, true]);
    at(18);
    expect(button()).toEqual(['补领', true, false]);
    at(3, 0, 0, 11);
    expect(button()).toEqual(['补领', true, false]);
    run('recharge', '10');
    expect(button()).toEqual(['免费补领', true, false]);
    tell(ProtoMap.welfareDailyAwardInfo, { awardedIds: [2], freeAwardCnt: 0, costAwardCnt: 0 });
    expect(button()).toEqual(['已领取', false, false]);
  });

  test('whoever is her favourite says the day’s line, and his points are shown last', () => {
    App.getCtrl('FetterCtrl').CFetterLike(PHOTOGRAPHER);
    game.pass(100);
    panel = openPage(GIFTS);
    expect(game.textOf(panel.grpSay)).toBe('它今天没名字，\n叫“那个谁”！');
    game.tap(row(0).btnGet);
    const seen = seeAll();
    expect([seen.at(-1), row(0).btnGet.label]).toEqual(['FetterExpTipsView', '已领取']);
  });

  test('without a favourite she is asked first', () => {
    panel = openPage(GIFTS);
    game.tap(row(0).btnGet);
    expect(row(0).btnGet.label).toBe('领取');
    game.tap(game.window<CommonTipsView>('CommonTipsView')!.eOneBtn);
    seeAll();
    expect(row(0).btnGet.label).toBe('已领取');
  });

  test('the cloth calls as soon as a gift is laid out', () => {
    openPage(GIFTS);
    const calls = () => view.tabBar.getItemAt<WelfareCloth>(GIFTS)!.eRedImage.visible;
    tell(ProtoMap.welfareDailyAwardInfo, { awardedIds: [1], freeAwardCnt: 0, costAwardCnt: 0 });
    expect(calls()).toBe(false);
    at(12);
    game.pass(1000);
    expect(calls()).toBe(true);
  });
});

test('a page that is only announced tells when it opens, and leaves her where she is', () => {
  const { getWinIsUnlock } = GameWinManager;
  const isGifts = (id: SystemInfo) => id === SystemInfo.WEIFARE_DAILY_GIFT;
  vi.spyOn(GameWinManager, 'getWinIsUnlock').mockImplementation(id => !isGifts(id) && getWinIsUnlock(id));
  vi.spyOn(GameWinManager, 'getWinIsPreview').mockImplementation(isGifts);
  openPage(CALENDAR);
  game.tap(view.tabBar.getItemAt(GIFTS)!);
  expect([toasts.length, view.tabBar.selectedIndex, view.viewStack.selectedIndex]).toEqual([1, CALENDAR, CALENDAR]);
  App.ViewMgr.close('WeifareView');
  game.pass(600);
  openPage(GIFTS);
  expect([view.tabBar.selectedIndex, view.labTitle.text]).toEqual([0, '课程']);
});
