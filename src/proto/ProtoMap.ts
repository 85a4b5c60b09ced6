import * as achieve from './gen/achieve.ts';
import * as actor from './gen/actor.ts';
import * as airship from './gen/airship.ts';
import * as arena from './gen/arena.ts';
import * as bag from './gen/bag.ts';
import * as beginner from './gen/beginner.ts';
import * as business from './gen/business.ts';
import * as chat from './gen/chat.ts';
import * as closet from './gen/closet.ts';
import * as comm from './gen/comm.ts';
import * as expsummary from './gen/expsummary.ts';
import * as fetter from './gen/fetter.ts';
import * as friend from './gen/friend.ts';
import * as giftgame from './gen/giftgame.ts';
import * as guardheart from './gen/guardheart.ts';
import * as guest from './gen/guest.ts';
import * as guild from './gen/guild.ts';
import * as login from './gen/login.ts';
import * as lottery from './gen/lottery.ts';
import * as mail from './gen/mail.ts';
import * as matchtrial from './gen/matchtrial.ts';
import * as pass from './gen/pass.ts';
import * as plot from './gen/plot.ts';
import * as quest from './gen/quest.ts';
import * as recollection from './gen/recollection.ts';
import * as schedule from './gen/schedule.ts';
import * as shop from './gen/shop.ts';
import * as store from './gen/store.ts';
import * as tower from './gen/tower.ts';
import * as welfare from './gen/welfare.ts';
import { type ProtoMapEntry, push, request } from './ProtoMapEntry.ts';

/**
 * Every message that travels over the game socket. The id stands in the frames and never changes. A new message takes the
 * one after the highest.
 */
export const ProtoMap = {
  achieveGoldProcessSwitch: request(62, achieve.GoldProcessSwitch),
  achieveGetAward: request(63, achieve.CGetAward),
  achieveList: push(64, achieve.SAchieveList),
  achieveCList: request(190, achieve.CAchieveList),
  achieveNewFinish: push(203, achieve.Achieve),

  actorRename: request(93, actor.CRename),
  actorUpdateActor: push(95, actor.SUpdateActor),
  actorUpdateProp: push(96, actor.SUpdateProp),
  actorUpdateSign: request(98, actor.CUpdateSign),
  actorSSettings: push(99, actor.SSettings),
  actorVipAward: request(101, actor.CVipAward),
  actorActorInfo: request(102, actor.CActorInfo, actor.SActorInfo),
  actorInit: push(103, actor.SInitBase),
  actorPrivilegeCard: push(104, actor.SPrivilegeCard),
  actorBeatTime: request(105, actor.CBeatTime, actor.SBeatTime),
  actorUpdateLastDayPT: push(106, actor.SUpdateLastDayPT),
  actorVipInfo: push(107, actor.SVipInfo),
  actorRechargeState: push(108, actor.SRechargeState),
  actorServerTime: push(109, actor.SServerTime),
  actorPrivilegeCardAward: request(110, actor.CPrivilegeCardAward),
  actorVipWeekAward: request(111, actor.CVipWeekAward),
  actorUpdateHead: request(112, actor.CUpdateHead),
  actorCSettings: request(113, actor.CSettings),
  actorDelSysPreview: push(193, actor.SDelSysPreview),
  actorUpdateSysPreview: push(194, actor.SSysPreview),
  actorSysPreviewList: push(195, actor.SSysPreviewList),
  actorHeadFrameList: push(205, actor.SHeadFrameList),
  actorUpdateHeadFrame: request(206, actor.CUpdateHeadFrame),
  actorHeadImgSign: request(210, actor.CHeadImgSign, actor.SHeadImgSign),
  actorSFirstRecharge: push(263, actor.SFirstRecharge),
  actorCFirstRechargeAward: request(264, actor.CFirstRechargeAward),
  actorNewDay: push(277, actor.SNewDay),
  actorUpdateMaxPT: push(279, actor.SUpdateMaxPt),
  actorTimeLimitGift: push(280, actor.STimeLimitGift),
  actorVoucher: push(284, actor.SVoucher),
  actorVoucherAward: request(285, actor.CVoucherAward),
  actorPrivilegeExAward: request(286, actor.CPrivilegeExAward),
  actorADFinish: request(295, actor.CADFinish),

  airshipInfo: push(52, airship.SInfo),
  airshipUpdate: request(53, airship.CUpdate),

  arenaCRefresh: request(3, arena.CRefresh),
  arenaShopBuy: request(4, arena.CShopBuy),
  arenaSuit: request(5, arena.CSuit, arena.SUpdateSuit),
  arenaChallenge: request(6, arena.CChallenge, arena.SChallenge),
  arenaSUpdateSeason: push(7, arena.SUpdateSeason),
  arenaCBuyChallengeCount: request(8, arena.CBuyChallengeCount),
  arenaSUpdateBuyCount: push(9, arena.SUpdateBuyCount),
  arenaSUpdateAwardCount: push(10, arena.SUpdateAwardCount),
  arenaSUpdateRefreshCount: push(11, arena.SUpdateRefreshCount),
  arenaSUpdateSurplusChallenge: push(12, arena.SUpdateSurplusChallenge),
  arenaInfo: request(13, arena.CInfo, arena.SInfo),
  arenaShopInfo: push(14, arena.SShopInfo),
  arenaChallengeLog: request(15, arena.CChallengeLog, arena.SChallengeLog),
  arenaSUpdateEnemy: push(16, arena.SUpdateEnemy),
  arenaRankList: request(17, arena.CRankList, arena.SRankList),
  arenaGetChallengeAward: request(18, arena.CGetChallengeAward, arena.SGetChallengeAward),
  arenaCGetAward: request(270, arena.CGetAward),
  arenaSGetAward: push(271, arena.SGetAward),
  arenaCWeekConfirm: request(272, arena.CWeekConfirm),

  bagAddItem: push(176, bag.SAddItem),
  bagList: push(177, bag.SBagItemList),
  bagUseItem: request(178, bag.CUseItem),
  bagSUseItem: push(179, bag.SUseItem),
  bagDelItem: push(180, bag.SDelItem),
  bagChangeItem: push(181, bag.SChangeItem),

  beginnerGetLoginAward: request(273, beginner.CGetLoginAward),
  beginnerLoginInfo: push(274, beginner.SLoginInfo),

  businessScoreInfo: push(54, business.SProcesses),
  businessScoreGetAward: request(55, business.CGetProcessAward),
  businessOfflineIncome: push(65, business.SOfflineIncome),
  businessGetOfflineIncome: request(66, business.CGetOfflineIncome),
  businessBusinessStateFinish: request(67, business.CBusinessStateFinish),
  businessFinishTarget: request(68, business.CFinishTarget),
  businessBusinessList: push(69, business.SBusinessList),
  businessProductUpdate: push(70, business.SProductUpdate),
  businessBusinessExpand: request(71, business.CBusinessExpand, business.SBusinessExpand),
  businessBusinessLevelUp: request(72, business.CBusinessLevelUp),
  businessBusinessLink: push(73, business.SBusinessLink),
  businessProductStateAcc: request(74, business.CProductStateAcc),
  businessProductStateFinish: request(75, business.CProductStateFinish),
  businessBusinessChangeDecoration: request(76, business.CChangeDecoration),
  businessDecorate: request(77, business.CDecorate),
  businessAnalyseHotProduct: request(78, business.CAnalyseHotProduct, business.SAnalyseHotProduct),
  businessSSetPromotePos: push(79, business.SSetPromotePos),
  businessCSetPromotePos: request(80, business.CSetPromotePos),
  businessBusinessLinkUp: request(81, business.CBusinessLinkUp),
  businessBusinessStateAcc: request(82, business.CBusinessStateAcc),
  businessTargetList: push(83, business.STargetList),
  businessProductUpgrade: request(84, business.CProductUpgrade),
  businessProductMake: request(85, business.CProductMake),
  businessSetName: request(86, business.CSetName),
  businessInfo: push(87, business.SInfo),
  businessBusinessUnlock: request(88, business.CBusinessUnlock),

  chatChat: request(189, chat.CChat),
  chatSChat: push(220, chat.SChat),
  chatCMsgRead: request(221, chat.CMsgRead),

  closetDressUpInfo: push(25, closet.SDressUpInfo),
  closetIllustrationInfo: push(26, closet.SIllustrationInfo),
  closetInitList: push(27, closet.SClotheList),
  closetMake: request(28, closet.CMake, closet.SMakeSuccess),
  closetUpdate: push(29, closet.SClothe),
  closetIllustrationLevelInfo: push(30, closet.SIllustrationLevelInfo),
  closetUpdateSuit: request(31, closet.Suit),
  closetIllustrationCollect: request(32, closet.CIllustrationCollect),
  closetIllustrationCheckClothe: request(33, closet.CIllustrationCheckClothe),
  closetIllustrationAward: request(34, closet.CIllustrationAward, closet.SIllustrationAward),
  closetNew: push(35, closet.SNewClothe),
  closetUseClothe: request(36, closet.CUseClothe),
  closetDrawingList: push(37, closet.SDrawingList),
  closetUseSuit: request(38, closet.CUseSuit),
  closetDecompose: request(39, closet.CDecompose, closet.SDecompose),
  closetDrawingAward: request(204, closet.CDrawingAward),

  commCClientData: request(119, comm.CClientData),
  commCUseADCouponItem: request(120, comm.CUseADCouponItem),
  commTipmsg: push(121, comm.STipmsg),
  commSClientData: push(122, comm.SClientData),
  commAwardList: push(123, comm.SAwardList),
  commTimeaccelerate: push(124, comm.STimeaccelerate),
  commAccelerateInfo: push(125, comm.AccelerateInfo),
  commNotice: push(283, comm.SNotice),

  expSummaryClearCD: request(126, expsummary.CClearCD, expsummary.SClearCD),
  expSummaryInfoUpdate: push(127, expsummary.SInfo),
  expSummaryInfo: request(128, expsummary.CInfo),
  expSummarySummary: request(129, expsummary.CSummary, expsummary.SSummary),

  fetterGift: request(46, fetter.CGift, fetter.SSendGiftSucc),
  fetterList: push(47, fetter.SList),
  fetterStoryReward: request(48, fetter.CStoryReward),
  fetterFetterReward: request(49, fetter.CFetterReward),
  fetterChat: request(50, fetter.CChat),
  fetterLike: request(51, fetter.CLikeMan),
  fetterTouch: request(191, fetter.CTouch),

  friendRecommend: push(211, friend.SRecommend),
  friendQueryList: push(213, friend.SQueryList),
  friendRefreshRecommend: request(214, friend.CRefreshRecommend),
  friendSearch: request(216, friend.CSearch, friend.SSearch),
  friendAddResp: request(218, friend.CAddResp),
  friendAddReq: request(219, friend.CAddReq),
  friendCDelFriend: request(224, friend.CDelFriend),
  friendSDelFriend: push(225, friend.SDelFriend),
  friendAddReqResult: push(226, friend.SAddReqResult),
  friendCInfo: request(227, friend.CInfo),
  friendSInfo: push(228, friend.SInfo),

  giftGameCancelBomb: push(19, giftgame.SCancelBomb),
  giftGameCExit: request(20, giftgame.CExit),
  giftGameSExit: push(21, giftgame.SExit),
  giftGameGetGift: request(22, giftgame.CGetGift, giftgame.SGetGift),
  giftGameInfo: push(23, giftgame.SInfo),
  giftGameEnter: request(24, giftgame.CEnter, giftgame.SEnter),

  guardHeartActivateCard: request(150, guardheart.CActivateCard),
  guardHeartList: push(151, guardheart.SList),
  guardHeartSkillLevelUp: request(152, guardheart.CSkillLevelUp),
  guardHeartLevelUp: request(153, guardheart.CLevelUp),
  guardHeartGetLevelAward: request(154, guardheart.CGetLevelAward),

  guestMessage: push(160, guest.SMessage),
  guestTopic: push(161, guest.STopic),
  guestRecallMessage: push(162, guest.SRecallMessage),
  guestShowItem: request(163, guest.CShowItem),
  guestItemReward: request(164, guest.CItemReward),
  guestSendMessage: request(165, guest.CSendMessage),
  guestItemList: push(166, guest.SItemList),
  guestMessageAcc: request(167, guest.CMessageAcc),
  guestInfo: push(168, guest.SInfo),
  guestExitTopic: request(169, guest.CExitTopic),

  guildCSetPos: request(230, guild.CSetPos),
  guildCJoin: request(231, guild.CJoin),
  guildSearchGuild: request(232, guild.CSearchGuild, guild.SSearchGuild),
  guildWelfare: push(234, guild.SWelfare),
  guildCDonate: request(236, guild.CDonate),
  guildBuyGift: request(238, guild.CBuyGift),
  guildSGuildUpdate: push(239, guild.SGuildUpdate),
  guildMyGuild: push(240, guild.SMyGuild),
  guildCGetGift: request(241, guild.CGetGift),
  guildSDonate: push(242, guild.SDonate),
  guildCCreateGuild: request(243, guild.CCreateGuild),
  guildSMemberList: push(244, guild.SMemberList),
  guildCRemoveMember: request(245, guild.CRemoveMember),
  guildCJoinGuild: request(246, guild.CJoinGuild),
  guildSMyJoinList: push(247, guild.SMyJoinList),
  guildRankList: request(249, guild.CRankList, guild.SRankList),
  guildCQuit: request(250, guild.CQuit),
  guildCDissolution: request(251, guild.CDissolution),
  guildChatRead: request(253, guild.CGetChatRead),
  guildSetChatRead: request(254, guild.CSetChatRead),
  guildSChatRead: push(255, guild.SChatRead),
  guildSUpdateGuildJoinList: push(256, guild.SUpdateGuildJoinList),
  guildSUpdateMyJoinList: push(257, guild.SUpdateMyJoinList),
  guildCCancelJoinGuild: request(258, guild.CCancelJoinGuild),
  guildUpdateCoin: push(259, guild.SUpdateCoin),
  guildUpgrade: request(260, guild.CUpgrade),
  guildRecruit: request(261, guild.CRecruit),
  guildSActorGuildInfo: push(262, guild.SActorGuildInfo),
  guildCMyJoinList: request(265, guild.CMyJoinList),
  guildCGuildJoinList: request(266, guild.CGuildJoinList),
  guildChangeGuildInfo: request(267, guild.CChangeGuildInfo, guild.SChangeGuildRes),
  guildSGuildJoinList: push(268, guild.SGuildJoinList),

  loginRandomName: request(170, login.CRandomName, login.SRandomName),
  loginCheckPwd: request(171, login.CCheckPwd, login.SCheckPwd),
  loginEnterGame: request(172, login.CEnterGame, login.SEnterGame),
  loginActorList: request(173, login.CActorList, login.SActorList),
  loginCreateActor: request(174, login.CCreateActor, login.SCreateActor),
  loginDeleteActor: request(175, login.CDeleteActor, login.SDeleteActor),
  loginFcmInfo: push(207, login.SFcmInfo),
  loginCheckIdentity: request(208, login.CCheckIdentity, login.SCheckIdentity),
  loginFcmLimit: push(209, login.SFcmLimit),
  loginCFcmInfo: request(229, login.CFcmInfo),

  lotteryWishInfo: push(145, lottery.SWishInfo),
  lotterySDo: push(146, lottery.SLotteryDo),
  lotteryFinish: request(147, lottery.CLotteryFinish),
  lotteryInfo: request(148, lottery.CLotteryInfo),
  lotteryDo: request(149, lottery.CLotteryDo),
  lotteryWishPoolInfo: push(278, lottery.SWishPoolInfo),

  mailRead: request(155, mail.CReadMail),
  mailDelete: request(156, mail.CDeleteMail),
  mailList: push(157, mail.SMailList),
  mailSDelete: push(158, mail.SDelMail),
  mailGetAtt: request(159, mail.CGetMailAtt),

  matchTrialGetChallengeAward: request(136, matchtrial.CGetChallengeAward),
  matchTrialSaveSuit: request(137, matchtrial.CSaveSuit),
  matchTrialChallenge: request(139, matchtrial.CChallenge, matchtrial.SChallenge),
  matchTrialSInfo: push(297, matchtrial.SInfo),
  matchTrialCInfo: request(298, matchtrial.CInfo),

  passBuyExp: request(56, pass.CBuyExp),
  passUpdateCoin: push(57, pass.SUpdateCoin),
  passUpdateQuest: push(58, pass.Quest),
  passQuestAward: request(59, pass.CQuestAward),
  passInfo: push(60, pass.SInfo),
  passPassAward: request(61, pass.CPassAward),

  plotFinishDialogue: request(40, plot.CFinishDialogue),
  plotMatchClothes: request(41, plot.CMatchClothes, plot.SMatchClothes),
  plotNextSection: request(42, plot.CNextSection),
  plotGetAward: request(43, plot.CGetAward),
  plotInfo: push(44, plot.SInfo),
  plotNextChapter: request(45, plot.CNextChapter),
  plotProcessSwitch: request(192, plot.ProcessSwitch),
  plotExtraMatchClothes: request(198, plot.CExtraMatchClothes, plot.SExtraMatchClothes),
  plotExtraPlotSuit: request(200, plot.CExtraPlotSuit, plot.SExtraPlotSuit),
  plotUpdateExtraPlot: push(201, plot.SUpdateExtraPlot),
  plotFinishExtraDialogue: request(202, plot.CFinishExtraDialogue),
  plotGetSectionData: request(222, plot.CSectionData, plot.SectionData),
  plotSetSectionData: request(223, plot.SectionData),

  questDailyQuestInfo: push(182, quest.SDailyQuestInfo),
  questAbandon: push(183, quest.SAbandon),
  questFinish: request(184, quest.CFinish),
  questDailyQuestStageAward: request(185, quest.CDailyQuestStageAward),
  questDailyQuestFinishAll: request(186, quest.CDailyQuestFinishAll, quest.SDailyQuestFinishAll),
  questInfo: push(187, quest.SInfo),
  questSFinish: push(188, quest.SFinish),
  questBeginnerQuestStageAward: request(275, quest.CBeginnerQuestStageAward),
  questBeginnerQuestInfo: push(276, quest.SBeginnerQuestInfo),

  recollectionInfo: push(1, recollection.SInfo),
  recollectionUpdate: request(2, recollection.CUpdate),

  scheduleFinishTask: request(130, schedule.CFinishTask, schedule.SFinishTask),
  scheduleAddTask: request(131, schedule.CAddTask, schedule.SAddTask),
  scheduleTaskAcc: request(132, schedule.CTaskAcc, schedule.STaskAcc),
  scheduleCancelTask: request(133, schedule.CCancelTask, schedule.SCancelTask),
  scheduleInfo: push(134, schedule.SInfo),
  scheduleTaskUpdate: push(135, schedule.STaskUpdate),
  scheduleExchangeTaskTimes: request(196, schedule.CExchangeTaskTimes),
  scheduleEventAward: request(197, schedule.CEventAward),
  scheduleUnlockInfo: push(269, schedule.SUnlockInfo),

  shopSpBuy: request(140, shop.CSpBuy),
  shopClothesBuy: request(141, shop.CClothesBuy, shop.SClothesBuy),
  shopCheck: request(142, shop.CCheck),
  shopSpShopList: push(143, shop.SSpShopList),
  shopInfo: push(144, shop.SInfo),
  shopAddGroupSurplusCnt: request(296, shop.CAddGroupSurplusCnt),

  storeBuy: request(114, store.CBuyGoods),
  storeCDiscountInfo: request(115, store.CDiscountInfo),
  storeSDiscountInfo: push(116, store.SDiscountInfo),
  storeSInfo: push(117, store.SGoodsList),
  storeCInfo: request(118, store.CGetGoodsList),
  storeCBatchBuyGoods: request(294, store.CBatchBuyGoods),

  towerSaveSuit: request(287, tower.CSaveSuit),
  towerChallenge: request(289, tower.CChallenge, tower.SChallenge),
  towerGetChallengeAward: request(291, tower.CGetChallengeAward),
  towerCRankList: request(292, tower.CRankList),
  towerSRankList: push(293, tower.SRankList),
  towerInfo: push(301, tower.SInfo),

  welfareSignIn: request(89, welfare.CSignIn),
  welfareSignInInfo: push(90, welfare.SSignInInfo),
  welfareGetAward: request(91, welfare.CGetAward),
  welfareDailyAwardInfo: push(92, welfare.SDailyAwardInfo),
};

/** The same entries by their ids. */
export const protosById: readonly (ProtoMapEntry | undefined)[] = Object.values(ProtoMap).reduce<ProtoMapEntry[]>(
  (byId, entry) => {
    if (byId[entry.id]) throw new Error(`Two messages have the id ${entry.id}`);
    byId[entry.id] = entry;
    return byId;
  },
  [],
);
