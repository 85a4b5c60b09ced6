import type { ViewConf } from '#common/ViewConf';
import type { Tables } from '#config/ConfigUtil';
import { type EntryConf, eUnlock, type SysUnlockConfig } from '#config/rows/mainUI';
import { SystemInfo as S } from '#config/SystemInfo';
import { tableOf } from '../rows.ts';

// ---- when systems open

type Condition = SysUnlockConfig['unlockCond'][number];
type Announced = SysUnlockConfig['isShowTips'];

const goal = (id: number): Condition => ({ type: eUnlock.GOAL, param: [id] });
const day = (count: number): Condition => ({ type: eUnlock.DAYS, param: [count] });
const section = (id: number): Condition => ({ type: eUnlock.STORY, param: [id] });
const shops = (count: number): Condition => ({ type: eUnlock.SHOPS, param: [count] });
const cards = (count: number): Condition => ({ type: eUnlock.CARDS, param: [count] });
const shopLevel = (shop: number, level: number): Condition => ({ type: eUnlock.SHOP_LEVEL, param: [shop, level] });

/** How an opening is announced: with the button, with the picture of the game mode, with the system's own picture. */
const BUTTON = 1;
const MODE = 2;
const PICTURE = 3;

const row = (isShowTips: Announced, ...unlockCond: Condition[]): SysUnlockConfig => ({ isShowTips, unlockCond });

/**
 * Every system that has to be unlocked has its row: one without would count as open, and its button would show though
 * nothing stands behind it. Which of them are open, the server says.
 */
const UNLOCKS: Record<
  Exclude<S, S.CHAT | S.CLIENT_DRESS_VIEW | S.GUARD_HEART_CARRY_TIPS_VIEW | S.RENAME_CARD>,
  SysUnlockConfig
> = {
  [S.PLOT]: row(0, day(1)),
  [S.SCHEDULE]: row(BUTTON, section(4)),
  // With the first of its modes, which is this one's for most.
  [S.GAME_BTN]: { ...row(0, section(11), cards(1)), des: '读完故事2-5，玩法就开' },
  [S.ARENA]: row(MODE, section(14)),
  [S.BUSINESS_SCORE]: { ...row(MODE, shops(3)), des: '开满3家店，就有人来打分', tips: '开3家店解锁' },
  // Her first card comes a section earlier, when the tailor opens too.
  [S.MATCH_TRIAL]: row(MODE, section(11), cards(1)),
  [S.TASKSYS]: row(PICTURE, section(5)),
  [S.DAY_TASK]: row(0, section(5)),
  [S.ACHIEVE]: row(0, section(5)),
  [S.CUSTOMER]: row(BUTTON, section(6)),
  // Her first friend introduces himself.
  [S.FETTER]: row(0, section(9)),
  [S.CLOTHES]: row(0, day(1)),
  [S.TUJIAN]: row(0, section(6)),
  [S.CLOTHES_SHOP]: row(0, section(6)),
  [S.CLOTHES_MAKE]: row(PICTURE, section(10)),
  [S.CLOTHES_DECOMPOSE]: row(PICTURE, section(11)),
  [S.GUARD_HEART]: row(BUTTON, section(8)),
  [S.WISH]: row(BUTTON, section(3)),
  [S.GIFT_GAME]: row(BUTTON, section(12)),
  [S.MAIL]: row(0, day(1)),
  [S.WEIFARE]: row(0, section(3)),
  [S.WEIFARE_SIGN_IN]: row(0, section(3)),
  [S.WEIFARE_PASS_CHECK]: { ...row(0, section(13)), des: '读完故事3-1，课程就开讲' },
  [S.WEIFARE_DAILY_GIFT]: row(0, section(6)),
  [S.WEIFARE_SP_SHOP]: row(0, section(4)),
  [S.WEIFARE_EXCHANGE]: row(0, section(13)),
  [S.WEIFARE_RECHARGE]: row(0, section(4)),
  [S.WEIFARE_MONTH_CARD]: row(0, section(4)),
  [S.SHOP]: row(0, section(4)),
  [S.FRIEND]: row(0, section(6)),
  [S.WorldChat]: row(0, section(6)),
  [S.FriendChat]: row(0, section(6)),
  [S.GuildChat]: row(0, section(12)),
  [S.GUILD]: row(BUTTON, section(12)),
  [S.FIRST_CHARGE]: row(0, section(4)),
  // When it has something for her first shop.
  [S.COMMODITY_SHOP]: row(BUTTON, shopLevel(1, 20)),
  [S.GRMB]: row(0, section(2)),
  [S.TUJIAN_CLOTHES]: row(0, section(6)),
  [S.TUJIAN_SUIT]: row(0, section(6)),
  [S.TUJIAN_LEVEL]: row(0, section(9)),
  [S.DAY_OR_NIGHT]: row(0, section(7)),
  [S.BEGINNER_LOGIN]: row(0, day(1)),
  [S.BEGINNER_TASK]: row(0, section(5)),
  [S.FEEDBACK]: row(0, day(1)),
  [S.NOTICE]: row(0, day(1)),
  [S.VOUCHER]: row(0, section(7)),
  [S.QUESTIONNAIRE]: row(0, day(3)),
  [S.TOWER]: { ...row(MODE, goal(12)), des: '完成个人目标12，风格进阶就开门', tips: '个人目标12解锁' },
};

// ---- the buttons

/** The picture's name, the window, the system; 0 for a window that is always open. */
type Button = [showIcon: string, view: keyof typeof ViewConf | 'BeginnerTaskPanel', sysId: S | 0];

/** In the order in which they stand. The column at the left counts up, the other lists count down. */
const buttons = (lists: Record<number, Button[]>, column?: number): Record<number, EntryConf> =>
  tableOf(
    Object.entries(lists).flatMap(([list, entries]) =>
      entries.map(([showIcon, view, sysId], i) => {
        const id = Number(list) * 100 + i + 1;
        const order = Number(list) === column ? i + 1 : entries.length - i;
        return [id, { id, sysId, row: Number(list), order, status: 1, entrance: [view], showIcon, showeff: ['', ''] }];
      }),
    ),
  );

export default {
  SysUnlockConfig: UNLOCKS,
  MainuiConf: buttons(
    {
      1: [
        ['icon_gs', 'PlotView', S.PLOT],
        ['icon_xc', 'ScheduleView', S.SCHEDULE],
        ['icon_wf', 'WanFaListView', S.GAME_BTN],
        ['icon_gk', 'CustomerView', S.CUSTOMER],
        ['icon_lm', 'GuildView', S.GUILD],
      ],
      2: [
        ['icon_sc', 'FirstChargeView', S.FIRST_CHARGE],
        ['icon_mxdl', 'BeginnerLoginView', S.BEGINNER_LOGIN],
        ['icon_mxrw', 'BeginnerTaskPanel', S.BEGINNER_TASK],
        ['icon_xslb', 'TimeLimitGiftTipsView', 0],
        ['icon_qy', 'WishView', S.WISH],
        ['icon_cclw', 'GiftOpenMiniGame', S.GIFT_GAME],
        ['icon_yuek', 'ExchangeSysView', S.WEIFARE_MONTH_CARD],
        ['icon_spxp', 'CommodityShopView', S.COMMODITY_SHOP],
        ['icon_flq', 'VoucherTipsView', S.VOUCHER],
      ],
    },
    2,
  ),
  // The first list is the middle of the menu, the second stands around it.
  ClosetPanelUIConf: buttons({
    1: [['icon_zb', 'DressUpView', 0]],
    2: [
      ['icon_fz', 'ClothsListView', S.CLOTHES],
      ['icon_tj', 'TujianListView', S.TUJIAN],
      ['icon_jyxc', 'GuardHeartView', S.GUARD_HEART],
      ['icon_jb', 'FetterView', S.FETTER],
    ],
  }),
} satisfies Partial<Tables>;
