import { beforeEach, describe, expect, it, vi } from 'vitest';
import { TimeSpeedUpEvents } from '#common/events/TimeSpeedUpEvents';
import { shopTips } from '#common/shopTips';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { pushEvent } from '#core/ctrl/busEvents';
import { DateUtils } from '#core/time/DateUtils';
import { ProtoMap } from '#proto/ProtoMap';
import { startClient, type TestClient } from '#testing/client';
import type { TimeSpeedUpConfirmTipsView } from './TimeSpeedUpConfirmTipsView.ts';
import type { TimeSpeedUpTipsView } from './TimeSpeedUpTipsView.ts';

let game: TestClient;
let toasts: string[];
let done: number;
const model = () => App.getModel('TimeSpeedUpModel');
const has = (time: number) => App.MessageCenter.dispatch(pushEvent(ProtoMap.commTimeaccelerate.id), { time });
/** Something that still takes so many seconds. */
function speedUp(seconds: number): TimeSpeedUpConfirmTipsView | null {
  shopTips(endIn(seconds), new CallFunc(() => done++, {}));
  game.pass(100);
  return game.window('TimeSpeedUpConfirmTipsView');
}
const endIn = (seconds: number) => Math.round(DateUtils.formatServerTime(App.GameLogic.serverTime)) + seconds;

beforeEach(async () => {
  game = await startClient();
  toasts = [];
  done = 0;
  vi.spyOn(App.TipsCtrl, 'popTip').mockImplementation(text => void toasts.push(text));
  has(100);
});

it('tells of every change but the first', async () => {
  await startClient({ player: null });
  const heard: number[] = [];
  model().addEventListen(TimeSpeedUpEvents.TIMEACCELERATE_INFO_CHANGE, (time: number) => heard.push(time), heard);
  for (const time of [5, 5, 9]) has(time);
  expect([heard, model().getAllTime()]).toEqual([[5, 9], 9]);
});

describe('the question', () => {
  it('finishes what the pool suffices for', () => {
    const dialog = speedUp(100)!;
    expect(game.textOf(dialog)).toContain('拥有加速时间 100 秒');
    game.tap(dialog.btnOk);
    expect([done, toasts, game.window('TimeSpeedUpConfirmTipsView')]).toEqual([1, ['加速成功'], null]);
  });

  it('else leads to the places where time is got, and stays', () => {
    const dialog = speedUp(103)!;
    game.tap(dialog.btnOk);
    game.pass(400);
    expect([done, game.window('TimeSpeedUpConfirmTipsView')]).toEqual([0, dialog]);
    expect(game.textOf(game.window('TimeSpeedUpGetJumpTipsView')!)).toContain('商城');
  });

  it('does nothing when it is left, or when the time has run out meanwhile', () => {
    game.tap(speedUp(50)!.btnBack);
    const dialog = speedUp(2)!;
    game.tap(dialog.grpAuto);
    expect(model().bUseAuto).toBe(true);
    game.pass(2600);
    expect([done, game.window('TimeSpeedUpConfirmTipsView'), model().bUseAuto]).toEqual([0, null, false]);
  });

  it('is not asked again where the player wants it so', () => {
    model().bUseAuto = true;
    expect([speedUp(99), done]).toEqual([null, 1]);
    expect([speedUp(102), done, game.window('TimeSpeedUpGetJumpTipsView') !== null]).toEqual([null, 1, true]);
  });

  it('comes after a look at the clock too', () => {
    const clock = game.openWindow<TimeSpeedUpTipsView>(
      'TimeSpeedUpTipsView',
      [endIn(90)],
      new CallFunc(() => done++, {}),
    );
    expect(clock.labTime.text).toBe('00 时 01 分 29 秒');
    game.tap(clock.btnOk);
    game.pass(400);
    game.tap(game.window<TimeSpeedUpConfirmTipsView>('TimeSpeedUpConfirmTipsView')!.btnOk);
    expect(done).toBe(1);
  });
});
