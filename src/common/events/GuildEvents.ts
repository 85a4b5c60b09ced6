import { BaseModel, type EventName } from '#core/ctrl/BaseModel';
import type * as proto from '#proto/gen/guild';

/** What `GuildModel` tells. */
export class GuildEvents extends BaseModel {
  /** Something may be collected, or not any more. */
  static readonly GUILD_UPDATE_RED_CHANGE = 'GUILD_UPDATE_RED_CHANGE';
  /** She has another guild, or none. */
  static readonly GUILD_MYGUILD_CHANGE: EventName<[proto.SMyGuild]> = 'GUILD_MYGUILD_CHANGE';
  /** Something about her guild has changed. */
  static readonly GUILD_UPDATE_CHANGE: EventName<[proto.SGuildUpdate]> = 'GUILD_UPDATE_CHANGE';
  /** Others want to join. */
  static readonly GUILD_JOIN_LIST_CHANGE: EventName<[proto.SGuildJoinList | proto.SUpdateGuildJoinList]> =
    'GUILD_JOIN_LIST_CHANGE';
  /** She wants to join others. */
  static readonly GUILD_MYJOIN_LIST_CHANGE: EventName<[proto.SMyJoinList | proto.SUpdateMyJoinList]> =
    'GUILD_MYJOIN_LIST_CHANGE';
  static readonly GUILD_MEMBER_DEL_CHANGE: EventName<[proto.SMemberList]> = 'GUILD_MEMBER_DEL_CHANGE';
  static readonly GUILD_MEMBER_UPDATE_CHANGE: EventName<[proto.SMemberList]> = 'GUILD_MEMBER_UPDATE_CHANGE';
  static readonly GUILD_DONATE_CHANGE: EventName<[proto.SDonate]> = 'GUILD_DONATE_CHANGE';
  static readonly GUILD_WELFARE_CHANGE: EventName<[proto.SWelfare]> = 'GUILD_WELFARE_CHANGE';
  /** Guilds were recommended or found. */
  static readonly GUILD_GUILD_LIST_CHANGE: EventName<[proto.SSearchGuild]> = 'GUILD_GUILD_LIST_CHANGE';
  static readonly GUILD_RANKLIST_CHANGE: EventName<[proto.SRankList]> = 'GUILD_RANKLIST_CHANGE';
  static readonly GUILD_UPDATE_COIN_CHANGE: EventName<[proto.SUpdateCoin]> = 'GUILD_UPDATE_COIN_CHANGE';
  static readonly GUILD_ACTOR_GUILDINFO_CHANGE: EventName<[proto.SActorGuildInfo]> = 'GUILD_ACTOR_GUILDINFO_CHANGE';
  /** With whether her change of the guild was made. */
  static readonly GUILD_CHANGEGUILDINFO_CHANGE: EventName<[boolean]> = 'GUILD_CHANGEGUILDINFO_CHANGE';
}
