import { SystemInfo } from '#config/SystemInfo';
import type { ViewConf } from '../ViewConf.ts';

/** The window that a system's entrance opens. */
interface SystemWindow {
  view: keyof typeof ViewConf;
  /** Its arguments when the caller gives none. */
  params?: unknown[];
  /** It gets these arguments, or none, whatever the caller gives. */
  fixed?: true;
}

/** Systems that are missing here are places within other windows, or only have a name. */
export const systemWindows: Partial<Record<SystemInfo, SystemWindow>> = {
  [SystemInfo.PLOT]: { view: 'PlotView' },
  [SystemInfo.SCHEDULE]: { view: 'ScheduleView' },
  [SystemInfo.GAME_BTN]: { view: 'WanFaListView' },
  [SystemInfo.ARENA]: { view: 'ArenaView' },
  [SystemInfo.BUSINESS_SCORE]: { view: 'BusinessScoreView' },
  [SystemInfo.MATCH_TRIAL]: { view: 'MatchTrialView' },
  [SystemInfo.TASKSYS]: { view: 'TaskSysView' },
  [SystemInfo.DAY_TASK]: { view: 'TaskSysView', params: [0] },
  [SystemInfo.ACHIEVE]: { view: 'TaskSysView', params: [1] },
  [SystemInfo.CUSTOMER]: { view: 'CustomerView' },
  [SystemInfo.FETTER]: { view: 'FetterView' },
  [SystemInfo.CLOTHES]: { view: 'ClothsListView' },
  [SystemInfo.TUJIAN]: { view: 'TujianListView' },
  [SystemInfo.CLOTHES_SHOP]: { view: 'ShopClothesView' },
  [SystemInfo.CLOTHES_MAKE]: { view: 'ClothesMakeView' },
  [SystemInfo.CLOTHES_DECOMPOSE]: { view: 'ClothingDecomposeView' },
  [SystemInfo.GUARD_HEART]: { view: 'GuardHeartView' },
  [SystemInfo.WISH]: { view: 'WishView' },
  [SystemInfo.GIFT_GAME]: { view: 'GiftOpenMiniGame' },
  [SystemInfo.MAIL]: { view: 'MailView' },
  [SystemInfo.WEIFARE]: { view: 'WeifareView', params: [0] },
  [SystemInfo.WEIFARE_SIGN_IN]: { view: 'WeifareView', params: [1] },
  [SystemInfo.WEIFARE_PASS_CHECK]: { view: 'WeifareView', params: [0] },
  [SystemInfo.WEIFARE_DAILY_GIFT]: { view: 'WeifareView', params: [3] },
  [SystemInfo.WEIFARE_SP_SHOP]: { view: 'ExchangeSysView', params: [0] },
  [SystemInfo.WEIFARE_EXCHANGE]: { view: 'ExchangeSysView', params: [1] },
  [SystemInfo.WEIFARE_RECHARGE]: { view: 'ExchangeSysView', params: [2] },
  [SystemInfo.WEIFARE_MONTH_CARD]: { view: 'ExchangeSysView', params: [3], fixed: true },
  [SystemInfo.SHOP]: { view: 'ExchangeSysView' },
  [SystemInfo.FRIEND]: { view: 'FriendView' },
  [SystemInfo.GUILD]: { view: 'GuildView' },
  [SystemInfo.FIRST_CHARGE]: { view: 'FirstChargeView' },
  [SystemInfo.COMMODITY_SHOP]: { view: 'CommodityShopView' },
  [SystemInfo.GRMB]: { view: 'QuestView' },
  [SystemInfo.TUJIAN_CLOTHES]: { view: 'ClothesView' },
  [SystemInfo.TUJIAN_SUIT]: { view: 'IllustratedView' },
  [SystemInfo.TUJIAN_LEVEL]: { view: 'IllustratedLevelView' },
  [SystemInfo.BEGINNER_LOGIN]: { view: 'BeginnerLoginView', fixed: true },
  [SystemInfo.BEGINNER_TASK]: { view: 'WeifareView', params: [2] },
  [SystemInfo.FEEDBACK]: { view: 'FeedbackPanel', fixed: true },
  [SystemInfo.VOUCHER]: { view: 'VoucherTipsView', fixed: true },
  [SystemInfo.QUESTIONNAIRE]: { view: 'QuestionnaireTipsView', fixed: true },
  [SystemInfo.TOWER]: { view: 'TowerView', fixed: true },
  [SystemInfo.CHAT]: { view: 'ChatView' },
  [SystemInfo.CLIENT_DRESS_VIEW]: { view: 'ClientDressUpView', fixed: true },
  [SystemInfo.RENAME_CARD]: { view: 'NameEditPanel', fixed: true },
};
