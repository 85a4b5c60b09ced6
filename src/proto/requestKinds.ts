import { ProtoMap } from './ProtoMap.ts';
import type { RequestEntry } from './ProtoMapEntry.ts';

/**
 * Sent in passing: the log-in, what the client keeps with the server for itself, and what she has seen. The next one says
 * all that a lost one has said.
 */
const PASSING = idsOf(
  ProtoMap.actorBeatTime,
  ProtoMap.loginRandomName,
  ProtoMap.loginCheckPwd,
  ProtoMap.loginEnterGame,
  ProtoMap.loginActorList,
  ProtoMap.loginCreateActor,
  ProtoMap.loginDeleteActor,
  ProtoMap.loginCFcmInfo,
  ProtoMap.actorCSettings,
  ProtoMap.commCClientData,
  ProtoMap.achieveGoldProcessSwitch,
  ProtoMap.plotProcessSwitch,
  ProtoMap.chatCMsgRead,
  ProtoMap.closetUseClothe,
  ProtoMap.closetIllustrationCheckClothe,
  ProtoMap.guestShowItem,
  ProtoMap.guildChatRead,
  ProtoMap.guildSetChatRead,
  ProtoMap.mailRead,
);

/** She does these as fast as she can tap: each one counts, also the same again. */
const QUICK = idsOf(
  ProtoMap.fetterGift,
  ProtoMap.fetterTouch,
  // Each show of a wish ends with one of its own.
  ProtoMap.lotteryFinish,
  ProtoMap.businessBusinessLevelUp,
  ProtoMap.plotSetSectionData,
);

/** These change nothing that counts twice: whoever asks may ask again, and everybody who asks wants to hear the answer. */
const QUESTIONS = idsOf(
  ProtoMap.achieveCList,
  ProtoMap.actorActorInfo,
  ProtoMap.actorHeadImgSign,
  ProtoMap.arenaChallengeLog,
  ProtoMap.arenaInfo,
  ProtoMap.arenaRankList,
  ProtoMap.expSummaryInfo,
  ProtoMap.friendCInfo,
  ProtoMap.friendRefreshRecommend,
  ProtoMap.friendSearch,
  ProtoMap.guildCGuildJoinList,
  ProtoMap.guildCMyJoinList,
  ProtoMap.guildRankList,
  ProtoMap.guildSearchGuild,
  ProtoMap.lotteryInfo,
  ProtoMap.matchTrialCInfo,
  ProtoMap.plotGetSectionData,
  ProtoMap.storeCDiscountInfo,
  ProtoMap.storeCInfo,
  ProtoMap.towerCRankList,
);

export const isInPassing = ({ id }: RequestEntry) => PASSING.has(id);
export const isQuick = ({ id }: RequestEntry) => QUICK.has(id);
export const isQuestion = ({ id }: RequestEntry) => QUESTIONS.has(id);

function idsOf(...entries: RequestEntry[]): ReadonlySet<number> {
  return new Set(entries.map(({ id }) => id));
}
