import type { Parts } from '#engine';
import { BaseChatItemRender } from './BaseChatItemRender.ts';

export interface FriendChatList extends Parts<'FriendChatListSkin'> {}

/** A line between two. */
export class FriendChatList extends BaseChatItemRender {
  constructor() {
    super();
    this.skinName = 'FriendChatListSkin';
  }
}
