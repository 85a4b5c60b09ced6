import { beforeEach, describe, expect, test } from 'vitest';
import { TimeLimitGiftConfHelp } from '#config/helpers/TimeLimitGiftConfHelp';
import { App } from '#core/App';
import { pushEvent } from '#core/ctrl/busEvents';
import { ProtoMap } from '#proto/ProtoMap';
import { HOUR, seconds } from '#server/time';
import { startClient, type TestClient } from '#testing/client';
import type { TimeLimitGiftTipsView } from './TimeLimitGiftTipsView.ts';

let game: TestClient;
beforeEach(async () => {
  game = await startClient();
  game.pass(200);
});
const model = () => App.getModel('TimeLimitGiftModel');
const unseen = () => App.getModel('SettingModel').getTimeLimitGiftRedTime();
const isRed = () => TimeLimitGiftConfHelp.getIsRed();
const offered = () => game.player.state('limitedGifts').gifts.map(({ id }) => id);

describe('gifts that come while she plays call her', () => {
  /** What lies there, by id: when it ends, in seconds from now; 0 for never. */
  const tell = (gifts: [id: number, ends: number][]) => {
    const list = gifts.map(([id, ends]) => ({ id, endTime: ends && seconds() + ends }));
    App.MessageCenter.dispatch(pushEvent(ProtoMap.actorTimeLimitGift.id), { gifts: list });
  };
  const ends = () => unseen().endTime && unseen().endTime! - seconds();
  beforeEach(() => tell([]));

  test.each<[string, [number, number][], number, number]>([
    [
      'the newest by its id, until the last of them ends',
      [
        [5, 900],
        [6, 300],
      ],
      6,
      900,
    ],
    [
      'until she looks, when one of them never ends',
      [
        [5, 0],
        [6, 300],
      ],
      6,
      0,
    ],
    [
      'until she looks, also when that one comes last',
      [
        [5, 300],
        [6, 0],
      ],
      6,
      0,
    ],
  ])('%s', (_, gifts, id, end) => {
    tell(gifts);
    expect([unseen().id, ends(), isRed()]).toEqual([id, end, true]);
  });

  test('not any more when they have ended', () => {
    tell([[5, 60]]);
    game.pass(61_000);
    expect([isRed(), model().getGifts(), model().getEndTime()]).toEqual([false, [], 0]);
  });

  test('and keep their order, whatever the server’s', () => {
    tell([
      [5, 900],
      [6, 300],
    ]);
    tell([
      [7, 0],
      [6, 600],
    ]);
    expect(
      model()
        .getGifts()
        .map(({ id }) => id),
    ).toEqual([6, 7]);
    expect(model().getEndTime()).toBe(seconds() + 600);
  });
});

test('what lies there when she comes is no news; that of the next day is, until she has looked', () => {
  expect([offered(), isRed(), model().getGiftXb()?.id]).toEqual([[1, 2], false, 1]);
  game.server.skipDay(game.player);
  game.pass(1500);
  expect([offered(), isRed()]).toEqual([[1, 3], true]);
  const view = game.openWindow<TimeLimitGiftTipsView>('TimeLimitGiftTipsView');
  expect([view.labDes.text, isRed()]).toEqual(['天亮了，还是马车', false]);
});

describe('the coach', () => {
  let view: TimeLimitGiftTipsView;
  const shown = () => [view.btnBuy.label, view.labMoney.text, view.btnLeft.visible, view.btnRight.visible];
  beforeEach(() => {
    view = game.openWindow<TimeLimitGiftTipsView>('TimeLimitGiftTipsView');
  });

  test('sells what she sees, once, and the next one comes', () => {
    expect(shown()).toEqual(['￥6 元', '原价：6元', false, true]);
    game.tap(view.btnBuy);
    game.pass(600);
    expect([offered(), game.player.state('charges')]).toEqual([[2], [41]]);
    expect(shown()).toEqual(['￥12 元', '原价：12元', false, false]);
    App.getCtrl('ChatCtrl').CChat(0, '@recharge 41');
    game.pass(600);
    expect(game.player.state('charges')).toEqual([41]);
  });

  test('shows the gift again that she saw last', () => {
    game.tap(view.btnRight);
    game.pass(600);
    expect([view.labTime.text, view.labExp.text]).toEqual(['29分', '购买可获得120充值经验']);
    App.ViewMgr.close('TimeLimitGiftTipsView');
    game.pass(600);
    view = game.openWindow<TimeLimitGiftTipsView>('TimeLimitGiftTipsView');
    expect(shown()).toEqual(['￥12 元', '原价：12元', true, false]);
  });

  test('is a pumpkin at twelve; the last one’s end closes the window', () => {
    game.tap(view.btnBuy);
    game.pass(600);
    for (const key of App.ViewMgr.openViews()) if (key !== 'TimeLimitGiftTipsView') App.ViewMgr.close(key);
    game.pass((HOUR / 2) * 1000);
    game.pass(2000);
    expect([offered(), App.ViewMgr.openViews().includes('TimeLimitGiftTipsView')]).toEqual([[], false]);
  });
});
