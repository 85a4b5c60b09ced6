import { table } from '../ConfigUtil.ts';
import type { FriendConf } from '../rows/friend.ts';

export class FriendConfHelp {
  static getFriendConf(): FriendConf {
    return table('FriendConf');
  }
}
