import { beforeEach, describe, expect, test, vi } from 'vitest';
import type { CommonTipsView } from '#common/tips/CommonTipsView';
import { App } from '#core/App';
import { pushEvent } from '#core/ctrl/busEvents';
import { listenToTaps } from '#core/stage/stageTap';
import { stage } from '#engine';
import { ProtoMap } from '#proto/ProtoMap';
import { startClient, type TestClient } from '#testing/client';
import type { ExchangeSysView } from '../shop/lift/ExchangeSysView.ts';
import type { MonthCardExList } from './cards/MonthCardExList.ts';
import type { MonthCardExView } from './cards/MonthCardExView.ts';
import type { MonthCardPanel } from './cards/MonthCardPanel.ts';
import type { RechargeList } from './recharge/RechargeList.ts';
import type { RechargePanel } from './recharge/RechargePanel.ts';

const [RECHARGE, CARDS] = [2, 3];
let game: TestClient;
let store: ExchangeSysView;
const page = <T>() => store.viewStack.children[0] as unknown as T;
const stones = () => game.player.state('role').redDiamond;
const box = () => game.window<CommonTipsView>('CommonTipsView');
const limits = (age: number, monthRecharge = 0) =>
  App.MessageCenter.dispatch(pushEvent(ProtoMap.loginFcmInfo.id), { isOpen: true, age, monthRecharge });
/** Closes one popup after the other; places stay. */
function seeAll(): void {
  for (let i = 0; i < 10; i++) {
    const shown = App.ViewMgr.openViews().find(key => !['ExchangeSysView', 'MonthCardExView'].includes(key));
    if (!shown) return;
    App.ViewMgr.close(shown);
    game.pass(600);
  }
}

beforeEach(async () => {
  game = await startClient();
  game.pass(200);
});
async function openAt(floor: number): Promise<void> {
  store = game.openWindow<ExchangeSysView>('ExchangeSysView', [floor]);
  game.pass(1500);
}

describe('the jeweller’s', () => {
  const panel = () => page<RechargePanel>();
  const row = (i: number) => panel().list.getRow(i) as unknown as RechargeList;
  beforeEach(() => openAt(RECHARGE));

  test('sells diamonds, the first time as many again, and fills the string of pearls', () => {
    expect(game.textOf(row(0))).toContain('60 首次加赠60 ￥ 6元');
    const before = stones();
    game.tap(row(0).btnBuy);
    game.pass(600);
    seeAll();
    expect([stones() - before, row(0).grpFirst.visible, row(1).grpFirst.visible]).toEqual([120, false, true]);
    expect([panel().labLevel.text, panel().labExp.text, panel().labLeft.text]).toEqual(['1', '60/240', '180']);
    expect([panel().pearls.pearls, panel().imgRed.visible]).toEqual([5, true]);
  });

  test('two quick taps buy once', () => {
    const { btnBuy } = row(0);
    const { x, y } = btnBuy.localToStage(btnBuy.width / 2, btnBuy.height / 2);
    const before = stones();
    stage.tap(x, y);
    stage.tap(x, y);
    game.pass(1000);
    expect(stones() - before).toBe(120);
  });

  test('in a published game a double tap orders once, and so do taps before the order is there', async () => {
    listenToTaps();
    App.DeviceUtils.isLocation = false;
    let orders = 0;
    let answer = () => {};
    const { fetch } = globalThis;
    vi.stubGlobal('fetch', (url: string) => {
      if (!url.includes('/payment/createOrder')) return fetch(url);
      orders++;
      return new Promise(done => (answer = () => done(new Response('{"code":0}'))));
    });
    const { btnBuy } = row(0);
    const { x, y } = btnBuy.localToStage(btnBuy.width / 2, btnBuy.height / 2);
    const tapAfter = (ms: number) => {
      game.pass(ms);
      stage.tap(x, y);
      return orders;
    };
    const counted = [tapAfter(0), tapAfter(400)];
    answer();
    await game.webAnswers();
    counted.push(tapAfter(400));
    answer();
    await game.webAnswers();
    counted.push(tapAfter(100), tapAfter(400));
    App.DeviceUtils.isLocation = true;
    expect(counted).toEqual([1, 1, 2, 2, 3]);
  });

  test.each([
    [0, 0, 0, '尚未完成实名登记'],
    [7, 0, 0, '无法进行任何充值和付费'],
    [15, 0, 2, '超过人民币50元'],
    [8, 180, 1, '累计充值和付费不能超过人民币200元'],
    [17, 0, 3, '超过人民币100元'],
    [16, 390, 1, '累计充值和付费不能超过人民币400元'],
  ])('at %i years, with %i yuan paid, product %i isn’t sold', (age, paid, product, text) => {
    limits(age, paid);
    const before = stones();
    game.tap(row(product).btnBuy);
    game.pass(600);
    expect(box()!.eTips.text).toContain(text);
    expect(stones()).toBe(before);
  });

  test('a limit is passed only by more than it', () => {
    limits(15, 170);
    game.tap(row(1).btnBuy);
    game.pass(600);
    expect([box(), game.player.state('charges')]).toEqual([null, [2]]);
  });
});

describe('the clutch', () => {
  const panel = () => page<MonthCardPanel>();
  beforeEach(() => openAt(CARDS));

  test('sells a card, tells the page, and then gives its gift of the day', () => {
    const hook = vi.fn();
    vi.stubGlobal('showRecharge', hook);
    AppVars.appid = '12';
    const { week } = panel();
    expect(week.btnBuy.label).toBe('￥30元购买');
    game.tap(week.btnBuy);
    game.pass(600);
    seeAll();
    expect([hook.mock.calls, week.labDays.text]).toEqual([[[12, 9]], '星光卡天数剩余：7天']);
    expect(week.grpOffer.visible).toBe(false);
    game.tap(week.btnGet);
    game.pass(600);
    seeAll();
    expect([week.btnGet.visible, week.btnBuy.label]).toEqual([false, '￥30元续费']);
  });

  test('says when enough days are left, and nothing leaves', () => {
    game.player.state('privilegeCards').monthCardDays = 60;
    const cards = { weekCardDays: 0, isWeekCardAwarded: false, monthCardDays: 60, isMonthCardAwarded: true };
    App.getModel('WeifareModel').onActorPrivilegeCardChange({ ...cards, exAwardedMonths: [] });
    game.tap(panel().month.btnBuy);
    game.pass(600);
    expect(box()!.eTips.text).toBe('星耀卡剩余天数小于60天才可继续购买哦');
    expect(game.player.state('charges')).toEqual([]);
  });

  test('what the law forbids is no news for the page', () => {
    const hook = vi.fn();
    vi.stubGlobal('showRecharge', hook);
    limits(14);
    game.tap(panel().month.btnBuy);
    game.pass(600);
    expect([box() !== null, hook.mock.calls]).toEqual([true, []]);
  });

  test('turns both cards at once, also when she left while they were turning', () => {
    game.tap(panel().week.btnShow);
    game.pass(300);
    expect([panel().week.grpBack, panel().month.grpBack, panel().week.grpGives].map(part => part.visible)).toEqual([true, true, false]); // biome-ignore format: a row
    expect(game.textOf(panel().month.listBonus)).toContain('每日好礼免费补签');
    panel().setShowList(false);
    store.open(RECHARGE);
    game.pass(100);
    store.open(CARDS);
    game.pass(1000);
    game.tap(panel().month.btnShow);
    game.pass(300);
    expect(panel().month.grpBack.visible).toBe(true);
  });

  test('leads to the pieces of the year, of which the month card brings this month’s', () => {
    game.tap(panel().btnEx);
    game.pass(1000);
    const year = game.window<MonthCardExView>('MonthCardExView')!;
    const april = () => year.list.getRow(3) as unknown as MonthCardExList;
    expect(game.textOf(april())).toContain('有星耀卡就能领');
    App.getCtrl('ChatCtrl').CChat(0, '@recharge 10');
    game.pass(600);
    seeAll();
    game.tap(april().btnGet);
    game.pass(300);
    expect([april().imgTick.visible, april().btnGet.visible]).toEqual([true, false]);
    // A month that brings nothing.
    april().data = { month: 4, idx: 4, award: [] };
    expect([game.textOf(april()), april().imgLock.visible, april().imgTick.visible]).toEqual(['4月', true, false]);
  });
});
