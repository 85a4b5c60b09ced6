import { FriendCtrl } from './FriendCtrl.ts';
import { FriendModel } from './FriendModel.ts';

export default { FriendCtrl, FriendModel };
