import { AchieveEvents } from '#common/events/AchieveEvents';
import { BagEvents } from '#common/events/BagEvents';
import { BeginnerLoginEvents } from '#common/events/BeginnerLoginEvents';
import { BeginnerTaskEvents } from '#common/events/BeginnerTaskEvents';
import { BusinessEvents } from '#common/events/BusinessEvents';
import { ClosetEvents } from '#common/events/ClosetEvents';
import { ClothesMakeEvents } from '#common/events/ClothesMakeEvents';
import { CustomerEvents } from '#common/events/CustomerEvents';
import { DayTaskEvents } from '#common/events/DayTaskEvents';
import { FetterEvents } from '#common/events/FetterEvents';
import { FirstChargeEvents } from '#common/events/FirstChargeEvents';
import { GiftOpenMiniGameEvents } from '#common/events/GiftOpenMiniGameEvents';
import { GuardHeartEvents } from '#common/events/GuardHeartEvents';
import { GuildEvents } from '#common/events/GuildEvents';
import { IllustratedEvents } from '#common/events/IllustratedEvents';
import { MatchTrialEvents } from '#common/events/MatchTrialEvents';
import { PlotEvents } from '#common/events/PlotEvents';
import { QuestEvents } from '#common/events/QuestEvents';
import { RoleEvents } from '#common/events/RoleEvents';
import { ScheduleEvents } from '#common/events/ScheduleEvents';
import { SettingEvents } from '#common/events/SettingEvents';
import { TimeLimitGiftEvents } from '#common/events/TimeLimitGiftEvents';
import { WeifareEvents } from '#common/events/WeifareEvents';
import { WishEvents } from '#common/events/WishEvents';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { eFirstCharge } from '#config/chargeTypes';
import { BeginnerLoginConfHelp } from '#config/helpers/BeginnerLoginConfHelp';
import { BeginnerTaskConfHelp } from '#config/helpers/BeginnerTaskConfHelp';
import { ClothesMakeConfHelp } from '#config/helpers/ClothesMakeConfHelp';
import { ClothingDecomposeConfHelp } from '#config/helpers/ClothingDecomposeConfHelp';
import { DayTaskConfHelp } from '#config/helpers/DayTaskConfHelp';
import { FetterConfHelp } from '#config/helpers/FetterConfHelp';
import { GiftGameAwardConfHelp } from '#config/helpers/GiftGameAwardConfHelp';
import { GuardHeartConfHelp } from '#config/helpers/GuardHeartConfHelp';
import { GuildConfHelp } from '#config/helpers/GuildConfHelp';
import { IllustratedConfHelp } from '#config/helpers/IllustratedConfHelp';
import { PlotConfHelp } from '#config/helpers/PlotConfHelp';
import { ScheduleConfHelp } from '#config/helpers/ScheduleConfHelp';
import { TimeLimitGiftConfHelp } from '#config/helpers/TimeLimitGiftConfHelp';
import { WeifareConfHelp } from '#config/helpers/WeifareConfHelp';
import { WishConfHelp } from '#config/helpers/WishConfHelp';
import type { EntryConf } from '#config/rows/mainUI';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { SettingKey } from '#core/SettingKey';
import type { RedRule } from '../redPoints.ts';

const setting = (key: SettingKey) => [SettingEvents.createEventName(key)];

/** By the window behind the entry. */
const byWindow: Record<string, RedRule> = {
  GuardHeartView: {
    isRed: () => GuardHeartConfHelp.getisAllRed(),
    after: { GuardHeartModel: [GuardHeartEvents.GUARDHEART_LIST_CHANGE] },
  },
  PlotView: {
    isRed: () => PlotConfHelp.getAllChapterAwardRed(),
    after: { PlotModel: [PlotEvents.PLOT_NEXT_CHANGE, PlotEvents.PLOT_INFO_CHANGE] },
  },
  ClothsListView: {
    isRed: () => ClothesMakeConfHelp.getSuitMakeAllRed() || ClothingDecomposeConfHelp.getAllRed(),
    after: {
      SettingModel: setting(SettingKey.CLOTHING_DECOMPOSE_REDS),
      ClosetModel: [ClosetEvents.UPDATE_CLOTHE, ClosetEvents.ADD_CLOTHE],
      ClothesMakeModel: [ClothesMakeEvents.MAKE_CLOTHESMAKE_SUCCESS, ClothesMakeEvents.MAKE_DRAWINGSE_UPDATA],
    },
  },
  ScheduleView: {
    isRed: () => ScheduleConfHelp.getScheduleRed(),
    after: {
      ScheduleModel: [
        ScheduleEvents.SCHEDULE_INFO_CHANGE,
        ScheduleEvents.SCHEDULE_ADDTASK_CHANGE,
        ScheduleEvents.SCHEDULE_TASK_UPDATA_CHANGE,
        ScheduleEvents.SCHEDULE_FINISH_CHANGE,
      ],
    },
  },
  TujianListView: {
    isRed: () => IllustratedConfHelp.getSuitAllRedPoint(),
    after: {
      ClosetModel: [ClosetEvents.ILLUSTRATED_UPDATE_CLOTHE],
      IllustratedModel: [
        IllustratedEvents.ILLUSTRATION_GETAWARD_CHANGE,
        IllustratedEvents.ILLUSTRATION_INFO_CHANGE,
        IllustratedEvents.ILLUSTRATION_LEVEL_CHANGE,
      ],
    },
    patience: 10,
  },
  FirstChargeView: {
    isRed: () =>
      GameWinManager.getIsOpen(SystemInfo.FIRST_CHARGE, false) &&
      App.getModel('FirstChargeModel').getFirstState() === eFirstCharge.EARNED,
    after: { FirstChargeModel: [FirstChargeEvents.ACTOR_FIRST_RECHARGE_CHANGE] },
  },
  CommodityShopView: {
    isRed: () => App.getModel('BusinessModel').getIsCommodityShopRed(),
    after: {
      BagModel: [BagEvents.ADD_ITEMS],
      BusinessModel: [BusinessEvents.BUSINESS_LIST_CHANGE, BusinessEvents.BUSINESS_CLOSE_COMMODITY_SHOP_CHANGE],
    },
  },
  FetterView: {
    isRed: () => FetterConfHelp.getAllRed(),
    after: { FetterModel: [FetterEvents.FETTER_TOUCHFETTER_CHANGE, FetterEvents.FETTER_LIST_CHANGE] },
  },
  CustomerView: {
    isRed: () => App.getModel('CustomerModel').getIsRed(),
    after: {
      CustomerModel: [
        CustomerEvents.GUEST_INFO_CHANGE,
        CustomerEvents.GUEST_TOPIC_CHANGE,
        CustomerEvents.GUEST_MESSAGE_CHANGE,
      ],
    },
  },
  GuildView: {
    isRed: () => GuildConfHelp.getAllRed(),
    after: {
      GuildModel: [
        GuildEvents.GUILD_UPDATE_RED_CHANGE,
        GuildEvents.GUILD_MYGUILD_CHANGE,
        GuildEvents.GUILD_UPDATE_CHANGE,
        GuildEvents.GUILD_JOIN_LIST_CHANGE,
        GuildEvents.GUILD_MEMBER_DEL_CHANGE,
        GuildEvents.GUILD_MEMBER_UPDATE_CHANGE,
        GuildEvents.GUILD_DONATE_CHANGE,
        GuildEvents.GUILD_WELFARE_CHANGE,
      ],
    },
  },
  BeginnerLoginView: {
    isRed: () => BeginnerLoginConfHelp.getLoginRed(),
    after: {
      AchieveModel: [AchieveEvents.NEW_DAY],
      BeginnerLoginModel: [BeginnerLoginEvents.BEGINNER_LOGIN_INFO_CHANGE],
    },
  },
  BeginnerTaskPanel: {
    isRed: () => BeginnerTaskConfHelp.getQuestAllRed(),
    after: {
      AchieveModel: [AchieveEvents.NEW_DAY],
      QuestModel: [QuestEvents.ON_MAIN_QUEST_DATA_CHANGED],
      BeginnerTaskModel: [BeginnerTaskEvents.BEGINNER_QUEST_INFO_CHANGE],
    },
  },
  VoucherTipsView: {
    isRed: () => DayTaskConfHelp.getVoucherRed(),
    after: { DayTaskModel: [DayTaskEvents.QUEST_DAILYQUESTINFO_CHANGE], AchieveModel: [AchieveEvents.ACTOR_VOUCHER] },
  },
  TimeLimitGiftTipsView: {
    isRed: () => TimeLimitGiftConfHelp.getIsRed(),
    after: { TimeLimitGiftModel: [TimeLimitGiftEvents.ACTOR_TIME_LIMIT_GIFT_CHANGE] },
    every: 1000,
  },
  WishView: {
    isRed: () => WishConfHelp.getAllRed(),
    after: {
      SettingModel: setting(SettingKey.WISH_AD_BTN_TIME),
      WishModel: [WishEvents.ON_WISH_INFO_CHANGED, WishEvents.ON_LOTTERY_DO],
    },
  },
  GiftOpenMiniGame: {
    isRed: () => GiftGameAwardConfHelp.getRed(),
    after: { GiftOpenMiniGameModel: [GiftOpenMiniGameEvents.ENTER_GAME, GiftOpenMiniGameEvents.UPDATE_GAME_INFO] },
  },
  WanFaListView: {
    isRed: () => GameWinManager.getIsOpen(SystemInfo.MATCH_TRIAL, false) && App.getModel('MatchTrialModel').isRed(),
    after: {
      RoleModel: [RoleEvents.UPDATE_SYS_OPEN_STATE],
      MatchTrialModel: [MatchTrialEvents.MATCHTRIAL_INFO_CHANGE, MatchTrialEvents.MATCHTRIAL_CHALLENGE_CHANGE],
      SettingModel: setting(SettingKey.MATCH_TRIAL_TIME),
    },
  },
};

/** The privilege cards share their window with others. */
const privilegeCards: RedRule = {
  isRed: () => WeifareConfHelp.getPrivilegeCardAllRed(),
  after: { WeifareModel: [WeifareEvents.ACTOR_PRIVILEGE_CARD_CHANGE] },
};

export function redRuleOf({ sysId, entrance }: EntryConf): RedRule | undefined {
  return sysId === SystemInfo.WEIFARE_MONTH_CARD ? privilegeCards : byWindow[entrance[0]];
}
