import { table } from '../ConfigUtil.ts';
import type { FriendConf } from '../rows/FriendConf.ts';

export class FriendConfHelp {
  static getFriendConf(): FriendConf {
    return table('FriendConf');
  }
}
