import { BaseModel, type EventName } from '#core/ctrl/BaseModel';
import type { Msg } from '#proto/gen/chat';

/** What `ChatModel` tells. */
export class ChatEvents extends BaseModel {
  /** Messages have come, or have been read. */
  static readonly RECEIVE_CHAT_MSG = 'receive_chat_msg';
  /** With the newest message. */
  static readonly RECEIVE_CHAT_NEW_MSG: EventName<[Msg]> = 'receive_chat_new_msg';
  static readonly CHAT_GUILD_MSG_STATE_CHANGE = 'CHAT_GUILD_MSG_STATE_CHANGE';
  static readonly CHAT_WORLD_MSG_STATE_CHANGE = 'CHAT_WORLD_MSG_STATE_CHANGE';
}
