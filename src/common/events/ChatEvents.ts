import { BaseModel } from '#core/BaseModel';

/** What `ChatModel` tells. */
export class ChatEvents extends BaseModel {
  /** Messages have come, or have been read. */
  static readonly RECEIVE_CHAT_MSG = 'RECEIVE_CHAT_MSG';
  /** With the newest message. */
  static readonly RECEIVE_CHAT_NEW_MSG = 'RECEIVE_CHAT_NEW_MSG';
  static readonly CHAT_GUILD_MSG_STATE_CHANGE = 'CHAT_GUILD_MSG_STATE_CHANGE';
}
