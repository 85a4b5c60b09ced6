import { beforeEach, describe, expect, it, vi } from 'vitest';
import { PassCheckConfHelp } from '#config/helpers/PassCheckConfHelp';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { CallFunc } from '#core/CallFunc';
import { startClient } from '#testing/client';
import { GameWinManager } from './GameWinManager.ts';

const { PLOT, FriendChat, GuildChat, WorldChat, TOWER, DAY_OR_NIGHT, CHAT, MATCH_TRIAL, ARENA, GUILD } = SystemInfo;
const { WEIFARE_PASS_CHECK, WEIFARE_EXCHANGE, WEIFARE_RECHARGE, WEIFARE_MONTH_CARD, FIRST_CHARGE } = SystemInfo;

type Condition = [type: number, ...param: number[]];
const rule = (...conditions: Condition[]) => ({
  unlockCond: conditions.map(([type, ...param]) => ({ type, param })),
  isShowTips: 0,
});
const afterDays = rule([2, 7]);

const toasts: string[] = [];
const opened: unknown[] = [];
/** What the features know, which are not built here. */
const know = (models: Record<string, object>) => {
  for (const [name, facts] of Object.entries(models)) Object.assign(App.models[name]!, facts);
};
const masks = (low: number, high = 0) => {
  App.getModel('RoleModel').setAttrValue(AttrEnum.sysPreview, low);
  App.getModel('RoleModel').setAttrValue(AttrEnum.nextSysPreview, high);
};

async function start(rules: Record<number, object>, tables: Record<string, object> = {}): Promise<void> {
  await startClient({ player: null, tables: { SysUnlockConfig: rules, ...tables } });
  toasts.length = opened.length = 0;
  vi.spyOn(App.TipsCtrl, 'popTip').mockImplementation(text => void (text && toasts.push(text)));
  vi.spyOn(App.ViewMgr, 'open').mockImplementation((entry, params) => {
    opened.push([entry?.key, params]);
    return null;
  });
}

describe('the masks', () => {
  beforeEach(() => start(Object.fromEntries(Array.from({ length: 48 }, (_, i) => [i + 1, afterDays]))));
  const open = () => Array.from({ length: 48 }, (_, i) => i + 1).filter(id => GameWinManager.getWinIsUnlock(id));

  it.each([
    [1, 1, [PLOT, GuildChat]],
    [-(2 ** 31), 0, [FriendChat]],
    [0, 0, []],
  ])('%i and %i open %j', (low, high, systems) => {
    masks(low, high);
    expect(open()).toEqual(systems);
  });

  it('don’t count in the edition with adverts for what it doesn’t have, nor does anybody hear why', () => {
    masks(-1, -1);
    AppVars.isAd = true;
    for (const id of [WEIFARE_PASS_CHECK, WEIFARE_RECHARGE, WEIFARE_MONTH_CARD, FIRST_CHARGE]) {
      expect([GameWinManager.getWinIsUnlock(id), GameWinManager.getIsShow(id), GameWinManager.setWinID(id)]).toEqual([
        false,
        false,
        undefined,
      ]);
    }
    expect([toasts, opened]).toEqual([[], []]);
  });
});

describe('a lock', () => {
  const task = (taskline: number) => ({ taskline, des: '拥有{1}件{0}级衣服', targets: [[9, 3, 12]] });
  const tables = {
    TaskConfig: { 5: task(1), 6: task(2) },
    PlotSectionConf: { 21: { chapterId: 2, section: 1 } },
    BusinessConf: { 1: { name: '花店' } },
  };

  it.each<[Condition, string, string]>([
    [[1, 5], '完成任务5解锁风格进阶系统', '任务5解锁'],
    [[1, 6], '拥有12件3级衣服解锁风格进阶系统', '任务6解锁'],
    [[2, 7], '创号第7天解锁风格进阶系统', '第7天解锁'],
    [[3, 21], '故事2-1后可解锁风格进阶系统', '故事2-1后解锁'],
    [[4, 3], '创建3个企业解锁风格进阶系统', '创建3个企业解锁'],
    [[5, 8], '获得8张记忆相册解锁风格进阶系统', '获得8张记忆相册解锁'],
    [[6, 1, 20], '花店达到20级解锁风格进阶系统', '花店达到20级解锁'],
    [[7, 1], '', '未解锁'],
  ])('of condition %j says "%s"', async (condition, toast, label) => {
    await start({ [TOWER]: rule(condition) }, tables);
    expect(GameWinManager.getIsOpen(TOWER)).toBe(false);
    expect([toasts.join(), GameWinManager.getTipsStr(TOWER)]).toEqual([toast, label]);
  });

  it('tells of the condition that is still unmet, or in the table’s own words', async () => {
    await start({ [TOWER]: rule([2, 7], [4, 3]), [ARENA]: { ...afterDays, des: '敬请期待', tips: '未开放' } });
    const index = vi.fn(() => ({ unsatisfiedCondIndex: 2 }));
    know({ SysPreviewModel: { getSysPreview: index } });
    expect([GameWinManager.getTipsStr(TOWER), GameWinManager.getTipsStr(ARENA)]).toEqual(['创建3个企业解锁', '未开放']);
    index.mockReturnValue({ unsatisfiedCondIndex: 0 });
    GameWinManager.getIsOpen(ARENA);
    expect([GameWinManager.getTipsStr(TOWER), toasts]).toEqual(['第7天解锁', ['敬请期待']]);
  });

  it('of a chat channel may bear the chat’s name', async () => {
    await start({ [WorldChat]: afterDays });
    GameWinManager.setSysUnlockTips(WorldChat, CHAT);
    expect(toasts).toEqual(['创号第7天解锁聊天系统']);
  });
});

describe('an open system', () => {
  it('has to have what it is about', async () => {
    await start({ [WEIFARE_EXCHANGE]: afterDays, [ARENA]: afterDays, [GUILD]: afterDays });
    masks(1 << (WEIFARE_EXCHANGE - 1));
    expect([MATCH_TRIAL, WEIFARE_EXCHANGE].map(id => GameWinManager.getIsOpen(id))).toEqual([false, false]);
    expect(toasts).toEqual(['激活一张心之守护的卡牌开启搭配考验', '创号第7天解锁兑换商城系统']);
    know({
      MatchTrialModel: { getMatchTrialInfo: () => ({}) },
      PassCheckModel: { getPassInfo: () => ({ passId: 3 }) },
    });
    expect([MATCH_TRIAL, WEIFARE_EXCHANGE].map(id => GameWinManager.getIsOpen(id))).toEqual([true, true]);
  });

  it('opens its window, with the arguments that it takes', async () => {
    await start({});
    const before = vi.fn();
    expect(GameWinManager.setWinID(DAY_OR_NIGHT, null, null, new CallFunc(before, before))).toBe(true);
    expect([opened, before.mock.calls.length]).toEqual([[], 1]);
    GameWinManager.setWinID(TOWER, [5]);
    GameWinManager.setWinID(WEIFARE_MONTH_CARD, [1]);
    GameWinManager.setWinID(SystemInfo.ACHIEVE);
    GameWinManager.setWinID(SystemInfo.ACHIEVE, [0]);
    expect(opened).toEqual([
      ['TowerView', null],
      ['ExchangeSysView', [3]],
      ['TaskSysView', [1]],
      ['TaskSysView', [0]],
    ]);
  });
});

it.each([
  [[1, 1], false, '创号第7天解锁时尚天梯系统'],
  [[1, 2], true, ''],
  [[1], true, ''],
  [[1, 0], false, '活动未开启'],
])('the exchange with %j can be reached: %s', async (param, isOpen, toast) => {
  await start({ [ARENA]: afterDays });
  vi.spyOn(PassCheckConfHelp, 'getPassConf').mockReturnValue(undefined);
  expect(GameWinManager.getIsTimeActiveOpen({ sysId: WEIFARE_EXCHANGE, param })).toBe(isOpen);
  expect(toasts.join()).toBe(toast);
});

describe('a season', () => {
  const now = new Date(2026, 3, 10, 10).getTime();
  it.each([
    ['2026-4-1 5:00:00', '2026-5-1 5:00:00', ''],
    ['2026-4-11 5:00:00', '2026-5-1 5:00:00', '活动未开启'],
    ['2026-3-1 5:00:00', '2026-4-1 5:00:00', '活动已结束'],
    ['', '2026-4-1 5:00:00', '活动已结束'],
    ['', '', ''],
  ])('from "%s" to "%s" is refused with "%s"', async (startTime, endTime, refusal) => {
    await start({});
    vi.spyOn(App.GameLogic, 'serverTime', 'get').mockReturnValue(now);
    vi.spyOn(PassCheckConfHelp, 'getPassConf').mockReturnValue({ startTime, endTime });
    expect(GameWinManager.getIsTimeActiveOpen({ sysId: WEIFARE_PASS_CHECK, activityId: 1 })).toBe(refusal === '');
    expect(toasts.join()).toBe(refusal);
  });
});
