import { FriendAddNewApplyPanel } from './FriendAddNewApplyPanel.ts';
import { FriendAddNewList } from './FriendAddNewList.ts';
import { FriendAddNewSeekPanel } from './FriendAddNewSeekPanel.ts';
import { FriendAddNewTipsView } from './FriendAddNewTipsView.ts';
import { FriendClothesTypeList } from './FriendClothesTypeList.ts';
import { FriendList } from './FriendList.ts';
import { FriendView } from './FriendView.ts';

export default {
  FriendAddNewApplyPanel,
  FriendAddNewList,
  FriendAddNewSeekPanel,
  FriendAddNewTipsView,
  FriendClothesTypeList,
  FriendList,
  FriendView,
};
