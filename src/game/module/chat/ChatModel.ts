import { ChatEvents } from '#common/events/ChatEvents';

declare module '#core/App' {
  interface Models {
    ChatModel: ChatModel;
  }
}

/** What is said on the channels. */
export class ChatModel extends ChatEvents {
  /** How many messages of friends and of the guild the player has not read. */
  getChatAllRed(): number {
    return 0;
  }

  /** What a channel is called, on which this player speaks. */
  getChannelName(_channel: number, _actorId: number): string {
    return '';
  }
}
