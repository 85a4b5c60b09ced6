import { BaseModel } from '#core/ctrl/BaseModel';

/** What `ChatModel` tells. */
export class ChatEvents extends BaseModel {
  /** Messages have come, or have been read. */
  static readonly RECEIVE_CHAT_MSG = 'receive_chat_msg';
  /** With the newest message. */
  static readonly RECEIVE_CHAT_NEW_MSG = 'receive_chat_new_msg';
  static readonly CHAT_GUILD_MSG_STATE_CHANGE = 'CHAT_GUILD_MSG_STATE_CHANGE';
  static readonly CHAT_WORLD_MSG_STATE_CHANGE = 'CHAT_WORLD_MSG_STATE_CHANGE';
}
