import { beforeEach, describe, expect, test, vi } from 'vitest';
import { ePopupType } from '#common/rewards/PopupConst';
import { WeifareConfHelp } from '#config/helpers/WeifareConfHelp';
import { App } from '#core/App';
import { pushEvent } from '#core/ctrl/busEvents';
import { ProtoMap } from '#proto/ProtoMap';
import { startClient, type TestClient } from '#testing/client';

let game: TestClient;
beforeEach(async () => {
  game = await startClient();
  game.pass(200);
});

const tell = (entry: { id: number }, push: object) => App.MessageCenter.dispatch(pushEvent(entry.id), push);

describe('a new level of those who pay', () => {
  const rise = (level: number) =>
    tell(ProtoMap.actorVipInfo, { level, exp: 0, awardedLevels: [], weekAwardableLevels: [], chargeTotal: 0 });
  let opened: unknown[];
  beforeEach(() => {
    opened = [];
    const open = App.ViewMgr.open.bind(App.ViewMgr);
    vi.spyOn(App.ViewMgr, 'open').mockImplementation(((entry: { key: string }, params: unknown[]) => {
      if (entry.key !== 'RechargeVipUpTipsView') return open(entry as never, params);
      opened.push(params);
    }) as never);
  });

  test('is shown at once when nothing else is; of two in one frame only the last counts', () => {
    rise(1);
    rise(2);
    game.pass(200);
    expect(opened).toEqual([[0, 2]]);
  });

  test.each([ePopupType.POPUP, ePopupType.VIP_UPGRADE])(
    'waits at step %i until the awards have been seen, as one with the next',
    step => {
      vi.spyOn(App.RewardPopupViewCtrl, 'tipsType', 'get').mockReturnValue(step);
      for (const level of [4, 5]) {
        rise(level);
        game.pass(200);
      }
      expect(opened).toEqual([]);
      expect(App.RewardPopupViewCtrl.vipUpgradeDataArr?.map(({ level }) => level)).toEqual([0, 5]);
    },
  );
});

describe('the points of a daily gift', () => {
  const claimed = (...awardedIds: number[]) => {
    tell(ProtoMap.welfareDailyAwardInfo, { awardedIds, freeAwardCnt: 0, costAwardCnt: 0 });
    return App.getModel('WeifareModel').getNewFetterExpData();
  };

  test('are told when it was fetched in time, and somebody is her favourite', () => {
    // At ten in the morning the first one lies there.
    expect(claimed(1)).toBe(null);
    claimed();
    tell(ProtoMap.fetterList, { list: [], likeId: 1, touchCount: 0 });
    expect(claimed(3)).toBe(null);
    expect(claimed(3, 1)).toEqual({ name: '沈知言', exp: 6 });
  });
});

describe('red points', () => {
  const cards = (push: object) => {
    const none = { weekCardDays: 0, isWeekCardAwarded: false, monthCardDays: 0, isMonthCardAwarded: false };
    tell(ProtoMap.actorPrivilegeCard, { ...none, exAwardedMonths: [], ...push });
    return WeifareConfHelp.getPrivilegeCardAllRed();
  };

  test('cards wait with the gift of the day, and with that of the month', () => {
    expect(cards({})).toBe(false);
    expect(cards({ weekCardDays: 3 })).toBe(true);
    expect(cards({ weekCardDays: 3, isWeekCardAwarded: true })).toBe(false);
    expect(cards({ monthCardDays: 3, isMonthCardAwarded: true })).toBe(true);
    expect(cards({ monthCardDays: 3, isMonthCardAwarded: true, exAwardedMonths: [4] })).toBe(false);
  });

  test('a level waits with its gift, and each week', () => {
    const vip = (push: object) => {
      tell(ProtoMap.actorVipInfo, { exp: 0, chargeTotal: 0, awardedLevels: [], weekAwardableLevels: [], ...push });
      game.pass(100);
      return WeifareConfHelp.getPrivilegeAllRed();
    };
    expect(vip({ level: 0 })).toBe(false);
    expect(vip({ level: 2, awardedLevels: [1] })).toBe(true);
    expect(vip({ level: 2, awardedLevels: [1, 2] })).toBe(false);
    expect(vip({ level: 2, awardedLevels: [1, 2], weekAwardableLevels: [1] })).toBe(true);
  });
});

test.each([
  ['2026-04-13T04:59:59', 7, 3],
  ['2026-04-13T05:00:00', 1, 2],
  ['2026-04-13T11:59:59', 1, 2],
  ['2026-04-13T12:00:00', 1, 3],
  ['2026-04-12T04:59:59', 6, 3],
])('at %s it is weekday %i, and the morning’s gift is in state %i', (time, weekday, state) => {
  vi.setSystemTime(new Date(time));
  vi.spyOn(App.GameLogic, 'serverTime', 'get').mockReturnValue(new Date(time).getTime());
  expect([WeifareConfHelp.getDat(), WeifareConfHelp.getDailyGiftState(1)]).toEqual([weekday, state]);
});
