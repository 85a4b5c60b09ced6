/*
 * Builds one flat table that says for each window listed which layer it lies on and how it is
 * opened. The rows are written in groups, one group to a layer; `on` turns each short row into a
 * full entry with its key, layer and class name, and the spreads join the groups into `ViewConf`.
 * Callers hand an entry on whole, as `App.ViewMgr.open(ViewConf.ItemTips, ...)` does. The table is
 * built once, while the module loads, and reads `LayerManager` and `SystemInfo` at that moment, so
 * both must be ready by then: an import leading from either back to here could break the start.
 */
import { SystemInfo } from '#config/SystemInfo';
import { VIEW_ACTION_SCALE } from '#core/windows/viewActions';
import type { Group } from '#engine';
import { LayerManager } from './LayerManager.ts';

export { VIEW_ACTION_BOTTOM, VIEW_ACTION_LEFT, VIEW_ACTION_RIGHT, VIEW_ACTION_SCALE } from '#core/windows/viewActions';

/**
 * Merges with the `Services` of the core, as `LayerManager.ts` does for its own class. It is for
 * the type checker alone and leaves nothing to run, so it does not itself put the table on `App`.
 */
declare module '#core/App' {
  interface Services {
    /**
     * Taken from the table itself, so a row added below is known here under its own name at once,
     * and a misspelt name doesn't compile.
     */
    ViewConf: typeof ViewConf;
  }
}

/** How a window is opened. */
export interface ViewConfEntry extends ViewOptions {
  key: string;
  /** The layer that it lies on. */
  Parent: Group;
  /**
   * `on` gives it the same string as `key`. Window classes are registered under their own names,
   * as in `registerClasses({ AdView })`, so a class that is renamed needs its row renamed with it,
   * and then the key that callers use changes too.
   */
  ClassName: string;
}

/**
 * What a row may say for itself. Everything is optional, and an option left out is missing from
 * the entry too, not set to false: `{}` gives just key, layer and class name. Whoever reads these
 * must take undefined for no. `isFullScreen` and `autoFullScreen` don't imply each other:
 * `ArenaBattleSceneView` sets just the first, `GameSceneView` just the second.
 */
interface ViewOptions {
  /** It covers everything beneath it, which is hidden as long as it shows. */
  isFullScreen?: boolean;
  /** It covers everything beneath it with a picture of that. */
  background?: boolean;
  /** It is fitted to the stage. */
  autoFullScreen?: boolean;
  /** The system that it is the entrance of: the tutorial hears of its first opening. */
  viewId?: SystemInfo;
  /** The key of its title in the text table. */
  name?: string;
  /**
   * One of the `VIEW_ACTION_` values, which are exported again above. The rows that set it take
   * `VIEW_ACTION_SCALE`, `ClotheTipsView` among them; the others leave it undefined.
   */
  showStyle?: number;
  /** On layers that show one window at a time, one of less depth waits until those above have closed. */
  viewZ?: number;
}

/**
 * For windows that both cover everything and are fitted to the stage. Rows spread it, so each has
 * its own copy of the flags and may add more, as `WishView` adds `viewId` and `name`. Being a
 * `const`, it has to stand above `ViewConf`: the table is built as soon as its line is reached,
 * and reading this before it is set would throw.
 */
const fullScreen = { isFullScreen: true, autoFullScreen: true };

/** All windows. Each one's key is also the name of its class. */
export const ViewConf = {
  ...on(LayerManager.GAME_SCENE, {
    GameSceneView: { autoFullScreen: true },
    ClothesWallSceneView: { autoFullScreen: true },
  }),
  ...on(LayerManager.UI_SCENE, {
    PosterListView: { autoFullScreen: true },
    CustomerView: { autoFullScreen: true, name: 'CustomerTips11' },
    CustomerChatView: { autoFullScreen: true },
    CustomerInfoView: { autoFullScreen: true },
    DressUpView: { autoFullScreen: true, name: 'DressUpViewTitle' },
  }),
  ...on(LayerManager.UI_MAIN, {
    MainUIView: {},
  }),
  ...on(LayerManager.UI_SYSTEM, {
    CounselView: {},
    LoginView: { ...fullScreen },
    TujianListView: { ...fullScreen, viewId: SystemInfo.TUJIAN },
    ShopTipsView: {},
    DressUpTipsView: {},
    IllustratedDetailsView: { ...fullScreen },
    WishView: { ...fullScreen, viewId: SystemInfo.WISH, name: 'WISH' },
    GainWayView: {},
    AchievePanel: {},
    FetterTipsView: {},
    FetterGiftTipsView: {},
    GiftOpenMiniGame: { ...fullScreen, viewId: SystemInfo.GIFT_GAME },
    ScoreAnimTipsView: { autoFullScreen: true },
    ConfirmWin: {},
    ConfirmBuyWin: { background: true },
    ArenaClothesTipsView: { autoFullScreen: true },
    ArenaDetailsTipsView: { autoFullScreen: true },
    ArenaBattleSceneView: { isFullScreen: true },
    CustomerClothesTipsView: { autoFullScreen: true },
    BusinessScoreAnimTipsView: {},
    ClothingDecomposeTipsView: {},
    MatchTrialClothesTipsView: { autoFullScreen: true },
    AidView: {},
    MemoryView: {},
    FetterView: { ...fullScreen, viewId: SystemInfo.FETTER },
    DialogueCommonView: {},
    ArenaView: { autoFullScreen: true, viewId: SystemInfo.ARENA },
    ArenaRankView: { ...fullScreen },
    MatchTrialView: { ...fullScreen, viewId: SystemInfo.MATCH_TRIAL },
    WeifareView: { ...fullScreen, viewId: SystemInfo.WEIFARE },
    WishDrawEffView: {},
    NewBusinessUpgradeView: { ...fullScreen, name: 'BusinessTitle' },
    IllustratedView: { ...fullScreen },
    ClothesView: { ...fullScreen },
    IllustratedLevelView: { ...fullScreen },
    RoleInfoPanel: {},
    SelectHeadPanel: {},
    IllustratedLevelTipsView: { ...fullScreen },
    PlotView: { ...fullScreen, viewId: SystemInfo.PLOT },
    PlotClothesTipsView: { autoFullScreen: true },
    ScheduleView: { ...fullScreen, viewId: SystemInfo.SCHEDULE },
    ClothsListView: { ...fullScreen, viewId: SystemInfo.CLOTHES },
    ClothesMakeView: { ...fullScreen, viewId: SystemInfo.CLOTHES_MAKE },
    GuardHeartView: { ...fullScreen, viewId: SystemInfo.GUARD_HEART },
    ClothingDecomposeView: { autoFullScreen: true, viewId: SystemInfo.CLOTHES_DECOMPOSE },
    MailView: { viewId: SystemInfo.MAIL },
    WanFaListView: { ...fullScreen, viewId: SystemInfo.GAME_BTN },
    BusinessScoreView: { ...fullScreen, viewId: SystemInfo.BUSINESS_SCORE },
    FriendView: { ...fullScreen, viewId: SystemInfo.FRIEND },
    GuildView: { ...fullScreen, viewId: SystemInfo.GUILD },
    FirstChargeView: { viewId: SystemInfo.FIRST_CHARGE },
    CommodityShopView: { viewId: SystemInfo.COMMODITY_SHOP },
    BeginnerLoginView: { viewId: SystemInfo.BEGINNER_LOGIN },
    VoucherTipsView: {},
    TowerView: { ...fullScreen },
    TowerClothesTipsView: { autoFullScreen: true },
    TowerRankView: { ...fullScreen },
  }),
  ...on(LayerManager.UI_BEFORE_SYSTEM, {
    NewBusinessScoreAnimTipsView: {},
    NewWishDrawEffView: {},
    PassCheckFastUpgradeTipsView: {},
    PassCheckPositionTipsView: {},
    FeedbackPanel: {},
    StoryBattleSceneView: { autoFullScreen: true },
    ClothesMakeDetail: { ...fullScreen },
    ShopClothesView: { autoFullScreen: true, viewId: SystemInfo.CLOTHES_SHOP, name: 'ShopClothesTitle' },
    IllustratedLevelUpTipsView: {},
    NewBusinessItemTipsView: {},
    BusinessScoreRewardTipsView: {},
    TowerRewardTipsView: {},
    TowerChallengeTipsView: {},
    GiftView: { autoFullScreen: true },
  }),
  ...on(LayerManager.UI_POPUP, {
    TestMain: {},
    FriendChatView: {},
    CreateRoleView: {},
    FriendAddNewTipsView: {},
    SettingView: {},
    NextWeekPreview: {},
    PopupView: { viewZ: 999 },
    NewBusinessItemGetTipsView: {},
    ClothesGetNewDrawingTips: {},
    OfflineIconView: {},
    GuestItemGetTipsView: {},
    TimeSpeedUpTipsView: {},
    TimeSpeedUpConfirmTipsView: {},
    TimeSpeedUpGetJumpTipsView: {},
    FetterGetNewManTipsView: {},
    ScheduleLuckTipsView: { showStyle: VIEW_ACTION_SCALE },
    ScheduleLuckTaskTipsView: { showStyle: VIEW_ACTION_SCALE },
    ScheduleCountAdView: {},
    ScheduleBuyChallengeTipsView: {},
    DialogueDetailsTipsView: {},
    RewardListPopupView: {},
    ScheduleAddTipsView: {},
    ScheduleFinishTipsView: {},
    ScheduleTipsView: {},
    ScheduleUpgradeTipsView: {},
    ScheduleNewTipsView: {},
    ScheduleExistTipsView: {},
    NewBusinessStyle: {},
    ClothesGetNewTipsView: {},
    DressUpSearchTips: {},
    MatchTrialBattleTipsView: {},
    PlotAddSpeedTipsView: {},
    QuickBuyPanel: {},
    QuickBuyDiscountTips: {},
    FettrtUpgradeTipsView: { name: 'FettrtUpgradeTipsView', showStyle: VIEW_ACTION_SCALE },
    ArenaCommTipsView: {},
    ArenaBattleTipsView: {},
    GuardHeartActivationTipsView: {},
    NewGuardHeartActivationTipsView: {},
    BattleResultView: {},
    ArenaRecordTipsView: {},
    ArenaBuyChallengeTipsView: {},
    PassCheckBuyTipsView: { showStyle: VIEW_ACTION_SCALE },
    WishAdPanel: {},
    TreasureView: {},
    FetterGiftDetailsTipsView: {},
    GiftOpenBigGiftView: {},
    GiftMiniGameExit: {},
    GiftMiniGameAd: {},
    ArenaAdCouponView: {},
    ShopAdCouponView: {},
    GiftGameAdCouponView: {},
    ShopAdPanel: {},
    ShopOrdinaryAdPanel: {},
    DialogueTipsView: {},
    MatchTrialChallengeNumTipsView: {},
    NewBusinessNewExteriorTipsView: {},
    NewBusinessRecommendTipsView: {},
    NewBusinessRecommendItemTipsView: {},
    NewBusinessRecommendAccessTipsView: {},
    ShopClothesVideoTipsView: { autoFullScreen: true },
    BusinessEditPanel: {},
    ScreenAutoFitView: { ...fullScreen },
    ClientDressUpView: { ...fullScreen, viewId: SystemInfo.CLIENT_DRESS_VIEW },
    GuardHeartLevelUpTipsView: {},
    GuardHeartSkillUpTipsView: {},
    LoginServerTipsView: {},
    ShopBJXPView: {},
    CommodityShopSPXP: {},
    GuildLMJX: {},
    DiamondNotEnoughView: {},
    UseItemWishView: {},
    ArenaSettleAccountsTipsView: {},
    ArenaUpdataAttrTipsView: {},
    ArenaNewSeasonTipsView: {},
    DialogueFetterCommonView: {},
    DayOrNightSettingView: {},
    QuestionnaireTipsView: {},
    AgeNoticeView: {},
    UserAgreementView: {},
    UserAgreementInfoView: {},
    TimeLimitGiftTipsView: {},
    RechargeVipUpTipsView: {},
    ShopClothesBuyGroupCntView: {},
  }),
  ...on(LayerManager.UI_BEHIND_POPUP, {
    ChatView: { viewId: SystemInfo.CHAT },
    QuestView: { viewId: SystemInfo.GRMB },
    TaskSysView: { viewId: SystemInfo.TASKSYS },
    NameEditPanel: {},
    GuardHeartCarryTipsView: { viewId: SystemInfo.GUARD_HEART_CARRY_TIPS_VIEW },
    PlotRewardTipsView: {},
    QuickBuyPanelEx: {},
    DiamondPanelEx: {},
    FetterRewardTipsView: {},
    ShopClothesBuyTipsView: {},
    GuardHeartFastUpgradeTipsView: {},
    GuardHeartRewardTipsView: {},
    GuildWelfareTipsView: {},
    GuildRankTipsView: {},
    GuildNoticeTipsView: {},
    GuildMemerTipsView: {},
    GuildInfoTipsView: {},
    GuildFoundTipsView: {},
    GuildDonateTipsView: {},
    GuildCapitalTipsView: {},
    GuildApprovalTipsView: {},
    XbGainTipView: {},
    GuardHeartInfoView: { ...fullScreen },
    ExchangeSysView: { ...fullScreen, viewId: SystemInfo.WEIFARE_SP_SHOP },
    PrivilegeTipsView: { ...fullScreen, name: 'PrivilegeTipsView' },
    ArenaShopView: {},
    MonthCardExView: { ...fullScreen },
  }),
  ...on(LayerManager.UI_TIPS, {
    ClothesAddSuitItemTipsView: {},
    VirtualTips: { autoFullScreen: true },
    ItemTips: {},
    AchieveNewTaskTips: {},
    QuestNewTipsView: {},
    RuleTipsView: {},
    WeifareMakeUpTipsView: {},
    NewBusinessRecommendAnimTipsView: {},
    ClothesWayTipsView: {},
    ClotheTipsView: { showStyle: VIEW_ACTION_SCALE },
    CommonTipsView: {},
    OtherRoleInfoPanel: {},
    AdView: {},
    SysOpenTipsView: {},
    AdCouponBaseView: {},
    PlotRecommendTipsView: {},
    PassCheckBuyRewardsTipsView: {},
    NewBusinessCapacityTipsView: {},
    HorseRaceLampPanel: {},
    DiamondTipsView: {},
    FetterExpTipsView: {},
    PlotNotDressTipsView: {},
    CommRewardTips: {},
  }),
  ...on(LayerManager.UI_GUIDE, {
    NewGuideView: { autoFullScreen: true },
    NoticeTipsView: {},
  }),
  ...on(LayerManager.GM, {
    GmView: {},
  }),
  ...on(LayerManager.UI_LOADING, {
    LoadingView: { ...fullScreen },
  }),
  ...on(LayerManager.NET_RECONNECT, {
    WallowRegView: {},
    NetConnectTipsView: {},
  }),
};

/**
 * Makes the entries for one layer. They all hold the very same `Parent`, not copies of it. `K` is
 * inferred from the names in the literal, which is how the finished table knows its rows by name.
 * A name written twice in one group doesn't compile, but the same name in two groups does: the
 * later spread wins, and the window gets that group's layer and options. As a function declaration
 * it can be used by the table above it.
 */
function on<K extends string>(Parent: Group, views: Record<K, ViewOptions>): Record<K, ViewConfEntry> {
  // The names come back as plain strings, in the order written; the type argument keeps the values
  // as `ViewOptions`.
  const entries = Object.entries<ViewOptions>(views);
  // `LoginView: { ...fullScreen }` under `UI_SYSTEM` becomes key 'LoginView', Parent
  // `LayerManager.UI_SYSTEM`, ClassName 'LoginView', and both flags true. The options are spread
  // last, so one called `key`, `Parent` or `ClassName` would replace what is set here;
  // `ViewOptions` has none of them. `fromEntries` forgets the single names and the cast brings
  // them back, which holds because each name that goes in gives one entry.
  return Object.fromEntries(
    entries.map(([key, options]) => [key, { key, Parent, ClassName: key, ...options }]),
  ) as Record<K, ViewConfEntry>;
}
