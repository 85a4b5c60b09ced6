import { ChatList } from './ChatList.ts';
import { ChatTab } from './ChatTab.ts';
import { ChatView } from './ChatView.ts';
import { ComChatView } from './ComChatView.ts';
import { FriendChatList } from './FriendChatList.ts';
import { FriendChatView } from './FriendChatView.ts';
import { GuildChatItemRender } from './GuildChatItemRender.ts';
import { WorldChatItemRender } from './WorldChatItemRender.ts';

export default {
  ChatList,
  ChatTab,
  ChatView,
  ComChatView,
  FriendChatList,
  FriendChatView,
  GuildChatItemRender,
  WorldChatItemRender,
};
