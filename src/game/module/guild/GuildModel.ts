/*
 * Holds the player's guild, its members and applicants, and the guilds she may look through or has
 * asked to join. GuildCtrl feeds it: a handler first stores what came and then dispatches, so a
 * listener that reads a getter finds the new state. Some messages replace a list, others change
 * single entries by key. Getters hand out the stored arrays themselves, so callers must treat them
 * as read-only and expect later messages to change them.
 */
import { GuildEvents } from '#common/events/GuildEvents';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import type * as proto from '#proto/gen/guild';
import type { Member } from '#proto/gen/guild';
import { eGuildList, type GuildListParam, type GuildPropParam, listed, withProps } from './GuildPropParam.ts';

declare module '#core/App' {
  interface Models {
    GuildModel: GuildModel;
  }
}

/** In lists of changes: the named ones are gone. */
const REMOVED = 2;
/**
 * The index is the position, from member to president.
 */
const TITLES = ['成员', '副会长', '会长'];

/** The player's guild, and those that she may join. */
export class GuildModel extends GuildEvents {
  /** Until when she has read what her guild says, in the server's seconds. */
  lastReadTime = 0;
  /** She has been warned that the upkeep fails. */
  isDeductFailOne = false;

  private guild: GuildPropParam | null = null;
  /**
   * The array stays the same object for the life of the model; its contents are exchanged.
   */
  private readonly members: Member[] = [];
  private readonly applicants: Member[] = [];
  private readonly asked: GuildListParam[] = [];
  private recommended: readonly GuildListParam[] = [];
  private found: readonly GuildListParam[] = [];
  private ranking: readonly proto.SRankList_RankItem[] = [];
  /**
   * Null until gifts have come for the present guild.
   */
  private welfare: { giftList: proto.Gift[]; boughtGiftList: proto.BoughtGift[] } | null = null;
  private donate: proto.SDonate | null = null;
  private coin = 0;
  private quitTime = 0;
  private lastRsfTime = 0;

  // ---- her guild

  getMyGuild(): GuildPropParam | null {
    return this.guild;
  }

  /** Leaders first, then who is there, then who was there last; of these who has collected more. */
  getMemberList(): readonly Member[] {
    // Sorts the stored array in place. An offlineTime of 0 counts as being there. With a president
    // away since 300, a member there and a member away since 500, the order is president, the one
    // there, the one away. The collection decides between equal times, and so among all of one
    // position who are there.
    return this.members.sort(
      (a, b) =>
        b.pos - a.pos ||
        Number(a.offlineTime > 0) - Number(b.offlineTime > 0) ||
        b.offlineTime - a.offlineTime ||
        b.collectionCount - a.collectionCount,
    );
  }

  getMemberInfo(actorId: number): Member | undefined {
    return this.members.find(member => member.actorId === actorId);
  }

  private get me(): Member | undefined {
    // Her own entry is found by her actor id; without the attribute 0 is looked for. While she
    // isn't in the list, position and join time are undefined.
    return this.getMemberInfo(App.getModel('RoleModel').attrValue(AttrEnum.actorId) ?? 0);
  }

  /** 0 for a member, 1 for a vice-president, 2 for the president. */
  getMyPos(): number | undefined {
    return this.me?.pos;
  }

  getMyJoinTime(): number | undefined {
    return this.me?.joinTime;
  }

  getJobName(pos: number): string {
    // A position without a title gives an empty text.
    return TITLES[pos] ?? '';
  }

  /** Who wants to join. */
  getJoinList(): readonly Member[] {
    return this.applicants;
  }

  getWelfare() {
    return this.welfare;
  }

  getDonate(): proto.SDonate | null {
    return this.donate;
  }

  getGuildCoin(): number {
    return this.coin;
  }

  /** Somebody has seen that a gift has gone bad. */
  setUpdateRed(): void {
    // Stores nothing; it just makes listeners look at their red dots again.
    this.dispatch(GuildModel.GUILD_UPDATE_RED_CHANGE);
  }

  // ---- other guilds

  getMyJoinList(): readonly GuildListParam[] {
    return this.asked;
  }

  getIsMyJoin(guildId: number): boolean {
    // Goes through the list of requests, so it follows each change of it at once.
    return this.asked.some(({ propValues }) => propValues.guildId === guildId);
  }

  getGuildList(isSearch: boolean): readonly GuildListParam[] {
    return isSearch ? this.found : this.recommended;
  }

  getRankList(): readonly proto.SRankList_RankItem[] {
    return this.ranking;
  }

  /** When she last left a guild. */
  getQuitTime(): number {
    return this.quitTime;
  }

  /** When guilds were last recommended to her. */
  getLastRsfTime(): number {
    return this.lastRsfTime;
  }

  // ---- what comes

  /** Gives whether it is another guild than before: one comes again after each lost connection. */
  onGuildMyGuildChange(push: proto.SMyGuild): boolean {
    // Read before the guild is replaced, or the comparison below would find no difference.
    const before = this.guild?.guildId;
    // A push without a guild leaves her with none.
    this.guild = push.guild && withProps(push.guild.propValues);
    // Exchanged as a whole: who is missing from the push is no longer a member.
    this.members.splice(0, this.members.length, ...(push.guild?.members ?? []));
    if (push.guild) App.ArrayUtils.setArrByKey(this.applicants, 'actorId', push.guild.joinList);
    else this.applicants.length = 0;
    // Going from no guild to one, or from one to none, counts as another guild too.
    const isOther = before !== this.guild?.guildId;
    // Her next guild has gifts of its own.
    if (isOther) this.welfare = null;
    this.dispatch(GuildModel.GUILD_MYGUILD_CHANGE, push);
    return isOther;
  }

  onGuildSGuildUpdateChange(push: proto.SGuildUpdate): void {
    // Parts that are missing from the push count as empty lists, so they change nothing below.
    const { propValues = [], members = [], joinList = [] } = push.guild ?? {};
    // A change has nothing to build on before the guild itself is known; it is dropped without an
    // event.
    if (!this.guild) return;
    // The known guild goes in along with the changed values, unlike in onGuildMyGuildChange, which
    // starts from the pushed values alone.
    this.guild = withProps(propValues, this.guild);
    App.ArrayUtils.setArrByKey(this.members, 'actorId', members);
    App.ArrayUtils.setArrByKey(this.applicants, 'actorId', joinList);
    this.dispatch(GuildModel.GUILD_UPDATE_CHANGE, push);
  }

  onGuildWelfareChange(push: proto.SWelfare): void {
    // The first push for a guild creates both lists; later ones change them by key, gifts by type
    // and bought gifts by id.
    this.welfare ??= { giftList: [], boughtGiftList: [] };
    App.ArrayUtils.setArrByKey(this.welfare.giftList, 'type', push.giftList);
    App.ArrayUtils.setArrByKey(this.welfare.boughtGiftList, 'id', push.boughtGiftList);
    this.dispatch(GuildModel.GUILD_WELFARE_CHANGE, push);
  }

  onGuildSDonateChange(push: proto.SDonate): void {
    this.donate = push;
    this.dispatch(GuildModel.GUILD_DONATE_CHANGE, push);
  }

  onGuildSMemberListChange(push: proto.SMemberList): void {
    // The list is changed before the event, so after a removal listeners no longer find the
    // member.
    merge(this.members, push.type, push.members);
    const isGone = push.type === REMOVED;
    this.dispatch(isGone ? GuildModel.GUILD_MEMBER_DEL_CHANGE : GuildModel.GUILD_MEMBER_UPDATE_CHANGE, push);
  }

  onGuildSGuildJoinListChange(push: proto.SGuildJoinList): void {
    // This push is the full list, while onGuildUpdateGuildJoinListChange brings changes to it;
    // both send the same event.
    this.applicants.splice(0, this.applicants.length, ...push.joinList);
    this.dispatch(GuildModel.GUILD_JOIN_LIST_CHANGE, push);
  }

  onGuildUpdateGuildJoinListChange(push: proto.SUpdateGuildJoinList): void {
    merge(this.applicants, push.type, push.joinList);
    this.dispatch(GuildModel.GUILD_JOIN_LIST_CHANGE, push);
  }

  onGuildMyJoinListChange(push: proto.SMyJoinList): void {
    // Each guild is wrapped as a list entry marked Asked, the same form that later changes use.
    this.asked.splice(0, this.asked.length, ...push.joinList.map(guild => listed(guild, eGuildList.Asked)));
    this.dispatch(GuildModel.GUILD_MYJOIN_LIST_CHANGE, push);
  }

  onGuildUpdateMyJoinListChange(push: proto.SUpdateMyJoinList): void {
    for (const guild of push.joinList) {
      const entry = listed(guild, eGuildList.Asked);
      const known = this.asked.findIndex(({ propValues }) => propValues.guildId === entry.propValues.guildId);
      // A removal has no entry to put in. With 3 and 5 asked for, removing 5 cuts it out and
      // leaves 3; an update of 5 replaces it where it stands; a new 8 goes to the end; and
      // removing an unknown 9 adds nothing.
      const entries = push.type === REMOVED ? [] : [entry];
      if (known >= 0) this.asked.splice(known, 1, ...entries);
      else this.asked.push(...entries);
    }
    this.dispatch(GuildModel.GUILD_MYJOIN_LIST_CHANGE, push);
  }

  onGuildSearchGuildChange(reply: proto.SSearchGuild, isRefresh: boolean): void {
    const guilds = reply.guildList.map(guild => listed(guild, eGuildList.Offered));
    // A refresh empties the search results and fills the recommendations; a search replaces the
    // results and leaves the recommendations as they were.
    this.found = isRefresh ? [] : guilds;
    if (isRefresh) this.recommended = guilds;
    // A reply without a time above 0 keeps the last known one.
    if (reply.lastRsfTime > 0) this.lastRsfTime = reply.lastRsfTime;
    this.dispatch(GuildModel.GUILD_GUILD_LIST_CHANGE, reply);
  }

  onGuildRankListChange(reply: proto.SRankList): void {
    // The reply's own array is kept, in the order in which it came.
    this.ranking = reply.list;
    this.dispatch(GuildModel.GUILD_RANKLIST_CHANGE, reply);
  }

  onGuildUpdateCoinChange(push: proto.SUpdateCoin): void {
    this.coin = push.coin;
    this.dispatch(GuildModel.GUILD_UPDATE_COIN_CHANGE, push);
  }

  onGuildSActorGuildInfoChange(push: proto.SActorGuildInfo): void {
    this.quitTime = push.quitTime;
    this.dispatch(GuildModel.GUILD_ACTOR_GUILDINFO_CHANGE, push);
  }

  onGuildChangeGuildInfoChange({ res }: proto.SChangeGuildRes): void {
    // Listeners get the bare result, not the whole reply.
    this.dispatch(GuildModel.GUILD_CHANGEGUILDINFO_CHANGE, res);
  }
}

/**
 * Applies a list of changes to members or applicants, matching them by actorId. Type 2 takes the
 * named ones out; with any other type they are set into the list. The array is altered in place,
 * so its holders see the change.
 */
function merge(list: Member[], type: number, changed: readonly Member[]): void {
  if (type === REMOVED)
    App.ArrayUtils.delArrByKey(list, 'actorId', changed.map(({ actorId }) => actorId)); // biome-ignore format: one step
  else App.ArrayUtils.setArrByKey(list, 'actorId', changed);
}
