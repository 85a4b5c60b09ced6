import { BaseController } from '#core/BaseController';
import { FriendModel } from './FriendModel.ts';

declare module '#core/App' {
  interface Ctrls {
    FriendCtrl: FriendCtrl;
  }
}

export class FriendCtrl extends BaseController<FriendModel> {
  constructor() {
    super();
    new FriendModel(this);
  }

  CFriendAddReq(_actorId: number): void {}

  CFriendDelFriend(_actorId: number): void {}
}
