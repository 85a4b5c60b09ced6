import { ChatList } from './ChatList.ts';
import { ChatTab } from './ChatTab.ts';
import { ChatView } from './ChatView.ts';
import { ComChatView } from './ComChatView.ts';
import { FriendChatView } from './FriendChatView.ts';
import { FriendChatList } from './lines/FriendChatList.ts';
import { GuildChatItemRender } from './lines/GuildChatItemRender.ts';
import { WorldChatItemRender } from './lines/WorldChatItemRender.ts';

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
