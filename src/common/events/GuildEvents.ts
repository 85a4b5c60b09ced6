import { BaseModel } from '#core/ctrl/BaseModel';

/** What `GuildModel` tells. */
export class GuildEvents extends BaseModel {
  /** Something may be collected, or not any more. */
  static readonly GUILD_UPDATE_RED_CHANGE = 'GUILD_UPDATE_RED_CHANGE';
  /** She has another guild, or none. */
  static readonly GUILD_MYGUILD_CHANGE = 'GUILD_MYGUILD_CHANGE';
  /** Something about her guild has changed. */
  static readonly GUILD_UPDATE_CHANGE = 'GUILD_UPDATE_CHANGE';
  /** Others want to join. */
  static readonly GUILD_JOIN_LIST_CHANGE = 'GUILD_JOIN_LIST_CHANGE';
  /** She wants to join others. */
  static readonly GUILD_MYJOIN_LIST_CHANGE = 'GUILD_MYJOIN_LIST_CHANGE';
  static readonly GUILD_MEMBER_DEL_CHANGE = 'GUILD_MEMBER_DEL_CHANGE';
  static readonly GUILD_MEMBER_UPDATE_CHANGE = 'GUILD_MEMBER_UPDATE_CHANGE';
  static readonly GUILD_DONATE_CHANGE = 'GUILD_DONATE_CHANGE';
  static readonly GUILD_WELFARE_CHANGE = 'GUILD_WELFARE_CHANGE';
  /** Guilds were recommended or found. */
  static readonly GUILD_GUILD_LIST_CHANGE = 'GUILD_GUILD_LIST_CHANGE';
  static readonly GUILD_RANKLIST_CHANGE = 'GUILD_RANKLIST_CHANGE';
  static readonly GUILD_UPDATE_COIN_CHANGE = 'GUILD_UPDATE_COIN_CHANGE';
  static readonly GUILD_ACTOR_GUILDINFO_CHANGE = 'GUILD_ACTOR_GUILDINFO_CHANGE';
  /** With whether her change of the guild was made. */
  static readonly GUILD_CHANGEGUILDINFO_CHANGE = 'GUILD_CHANGEGUILDINFO_CHANGE';
}
