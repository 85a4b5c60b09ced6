/*
 * Stands between the guild windows and the server. Requests go out from here, and most of what
 * comes back, pushed or as a reply, goes straight to GuildModel, which stores it and tells its
 * listeners. Two pushes pass through methods of this class first, because the chat has to follow
 * them.
 */
import { App } from '#core/App';
import { BaseController } from '#core/ctrl/BaseController';
import type * as proto from '#proto/gen/guild';
import { ProtoMap } from '#proto/ProtoMap';
import { GuildModel } from './GuildModel.ts';

/**
 * Adds the class to the names that getCtrl knows, so callers get its type.
 */
declare module '#core/App' {
  interface Ctrls {
    GuildCtrl: GuildCtrl;
  }
}

/** What can be changed about a guild: only what is sent changes, be it to 0 or to nothing. */
export type GuildChange = Partial<Pick<proto.CChangeGuildInfo, 'guildHead' | 'joinMode' | 'guildName' | 'notice'>>;

export class GuildCtrl extends BaseController<GuildModel> {
  constructor() {
    super();
    const model = new GuildModel(this);
    // These two are received here because they touch ChatModel as well; the others go to the
    // model, which is passed as their receiver.
    this.addS2CPushEvent(ProtoMap.guildMyGuild, this.SGuildMyGuild, this);
    this.addS2CPushEvent(ProtoMap.guildSChatRead, this.SGuildSChatRead, this);
    this.addS2CPushEvent(ProtoMap.guildSGuildUpdate, model.onGuildSGuildUpdateChange, model);
    this.addS2CPushEvent(ProtoMap.guildWelfare, model.onGuildWelfareChange, model);
    this.addS2CPushEvent(ProtoMap.guildSDonate, model.onGuildSDonateChange, model);
    this.addS2CPushEvent(ProtoMap.guildSMemberList, model.onGuildSMemberListChange, model);
    this.addS2CPushEvent(ProtoMap.guildSMyJoinList, model.onGuildMyJoinListChange, model);
    this.addS2CPushEvent(ProtoMap.guildSUpdateMyJoinList, model.onGuildUpdateMyJoinListChange, model);
    this.addS2CPushEvent(ProtoMap.guildSGuildJoinList, model.onGuildSGuildJoinListChange, model);
    this.addS2CPushEvent(ProtoMap.guildSUpdateGuildJoinList, model.onGuildUpdateGuildJoinListChange, model);
    this.addS2CPushEvent(ProtoMap.guildUpdateCoin, model.onGuildUpdateCoinChange, model);
    this.addS2CPushEvent(ProtoMap.guildSActorGuildInfo, model.onGuildSActorGuildInfoChange, model);
  }

  override afterRoleAttrInit(): void {
    // The read time itself comes in through SGuildSChatRead.
    this.CGetChatRead();
  }

  // ---- what the server tells

  private SGuildMyGuild(push: proto.SMyGuild): void {
    // Chat is cleared when the guild's id differs from the one before: 7 after 7 keeps it, 8 after
    // 7 or no guild after 7 clears it.
    if (this.getModel().onGuildMyGuildChange(push)) App.getModel('ChatModel').clearGuild();
  }

  private SGuildSChatRead({ lastReadTime }: proto.SChatRead): void {
    // Stored first, so the new time is in the model when the chat works out what is unread.
    this.getModel().lastReadTime = lastReadTime;
    App.getModel('ChatModel').updateGuildMsgReadState();
  }

  // ---- finding a guild

  CGuildSearchGuild(search: string | null, isRefresh: boolean): void {
    const model = this.getModel();
    // A refresh sends the flag alone and ignores the search text. The callback keeps isRefresh
    // because the model has to know which of its two lists the reply is meant for.
    this.sendRequest(
      ProtoMap.guildSearchGuild,
      isRefresh ? { rsf: true } : { search: search ?? '' },
      reply => model.onGuildSearchGuildChange(reply, isRefresh),
      this,
    );
  }

  CGuildRankList(): void {
    const model = this.getModel();
    // The ranking comes as a reply to this request, not as a push.
    this.sendRequest(ProtoMap.guildRankList, {}, model.onGuildRankListChange, model);
  }

  CGuildCMyJoinList(): void {
    this.sendRequest(ProtoMap.guildCMyJoinList);
  }

  CGuildCJoinGuild(guildId: number): void {
    this.sendRequest(ProtoMap.guildCJoinGuild, { guildId });
  }

  CGuildCCancelJoinGuild(guildId: number): void {
    this.sendRequest(ProtoMap.guildCCancelJoinGuild, { guildId });
  }

  CGuildCCreateGuild(guildName: string, guildHead: number): void {
    this.sendRequest(ProtoMap.guildCCreateGuild, { guildName, guildHead });
  }

  // ---- leading one

  /** Without an id it answers all who want to join. */
  CGuildCJoin(isAgree: boolean, actorId?: number): void {
    // Spreading false adds nothing, so without an id the key is absent. The test is for undefined,
    // and an id of 0 would still be sent.
    this.sendRequest(ProtoMap.guildCJoin, { isAgree, ...(actorId !== undefined && { actorId }) });
  }

  CGuildCGuildJoinList(): void {
    this.sendRequest(ProtoMap.guildCGuildJoinList);
  }

  CGuildCSetPos(actorId: number, pos: number): void {
    // The positions are those of getMyPos: 0, 1 or 2.
    this.sendRequest(ProtoMap.guildCSetPos, { actorId, pos });
  }

  CGuildCRemoveMember(actorId: number): void {
    this.sendRequest(ProtoMap.guildCRemoveMember, { actorId });
  }

  CGuildChangeGuildInfo(change: GuildChange): void {
    const model = this.getModel();
    // Keys that are absent from the change stay absent in the request. The reply brings a result
    // that the model passes on to listeners; it doesn't alter the stored guild.
    this.sendRequest(ProtoMap.guildChangeGuildInfo, change, model.onGuildChangeGuildInfoChange, model);
  }

  CGuildUpgrade(): void {
    this.sendRequest(ProtoMap.guildUpgrade);
  }

  CGuildRecruit(): void {
    this.sendRequest(ProtoMap.guildRecruit);
  }

  /** Begins to dismiss the guild, or ends that. */
  CGuildCDissolution(): void {
    this.sendRequest(ProtoMap.guildCDissolution);
  }

  // ---- being a member

  CGuildCQuit(): void {
    this.sendRequest(ProtoMap.guildCQuit);
  }

  CGuildCDonate(type: number): void {
    this.sendRequest(ProtoMap.guildCDonate, { type });
  }

  CGuildBuyGift(type: number): void {
    this.sendRequest(ProtoMap.guildBuyGift, { type });
  }

  /** Without an id it collects all gifts. */
  CGuildCGetGift(id?: number): void {
    // As in CGuildCJoin, leaving the id out is what means all, so it is compared with undefined
    // and not tested for truth.
    this.sendRequest(ProtoMap.guildCGetGift, id === undefined ? {} : { id });
  }

  CGetChatRead(): void {
    this.sendRequest(ProtoMap.guildChatRead);
  }

  /** She has read all that the guild has said. */
  CSetChatRead(): void {
    this.sendRequest(ProtoMap.guildSetChatRead);
  }
}
