import { BaseModel } from '#core/BaseModel';

/** What `GuildModel` tells. */
export class GuildEvents extends BaseModel {
  static readonly GUILD_UPDATE_RED_CHANGE = 'GUILD_UPDATE_RED_CHANGE';
  static readonly GUILD_MYGUILD_CHANGE = 'GUILD_MYGUILD_CHANGE';
  static readonly GUILD_UPDATE_CHANGE = 'GUILD_UPDATE_CHANGE';
  static readonly GUILD_JOIN_LIST_CHANGE = 'GUILD_JOIN_LIST_CHANGE';
  static readonly GUILD_MEMBER_DEL_CHANGE = 'GUILD_MEMBER_DEL_CHANGE';
  static readonly GUILD_MEMBER_UPDATE_CHANGE = 'GUILD_MEMBER_UPDATE_CHANGE';
  static readonly GUILD_DONATE_CHANGE = 'GUILD_DONATE_CHANGE';
  static readonly GUILD_WELFARE_CHANGE = 'GUILD_WELFARE_CHANGE';
}
