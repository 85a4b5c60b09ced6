import { FriendModel } from './FriendModel.ts';

export default { FriendModel };
