import { GameWinManager } from '#common/unlock/GameWinManager';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { BaseController } from '#core/ctrl/BaseController';
import type { SAddReqResult, SDelFriend, SInfo, SQueryList, SRecommend, SSearch } from '#proto/gen/friend';
import { ProtoMap } from '#proto/ProtoMap';
import { FriendModel } from './FriendModel.ts';

declare module '#core/App' {
  interface Ctrls {
    FriendCtrl: FriendCtrl;
  }
}

/** In place of one who has asked: all of them. */
export const ALL = 0;

export class FriendCtrl extends BaseController<FriendModel> {
  constructor() {
    super();
    new FriendModel(this);
    this.addS2CPushEvent(ProtoMap.friendSInfo, this.SFriendInfo, this);
    this.addS2CPushEvent(ProtoMap.friendRecommend, this.SFriendRecommend, this);
    this.addS2CPushEvent(ProtoMap.friendQueryList, this.SFriendQueryList, this);
    this.addS2CPushEvent(ProtoMap.friendSDelFriend, this.SFriendDelFriend, this);
    this.addS2CPushEvent(ProtoMap.friendAddReqResult, this.SFriendAddReqResult, this);
  }

  override afterRoleAttrInit(): void {
    if (GameWinManager.getIsOpen(SystemInfo.FRIEND, false)) this.CFriendCInfo();
  }

  // ---- what she wants

  CFriendCInfo(): void {
    this.sendRequest(ProtoMap.friendCInfo);
  }

  CFriendRefreshRecommend(): void {
    this.sendRequest(ProtoMap.friendRefreshRecommend);
  }

  CFriendSearch(searchStr: string): void {
    this.sendRequest(ProtoMap.friendSearch, { searchStr }, this.SFriendSearch, this);
  }

  CFriendAddReq(actorId: number): void {
    this.sendRequest(ProtoMap.friendAddReq, { actorId });
    this.getModel().onSetAddIds(actorId);
  }

  CFriendAddResp(isAccepted: boolean, actorId: number): void {
    this.sendRequest(ProtoMap.friendAddResp, { isAccepted, actorId });
  }

  CFriendDelFriend(actorId: number): void {
    this.sendRequest(ProtoMap.friendCDelFriend, { actorId });
  }

  // ---- what the server tells

  private SFriendSearch(reply: SSearch): void {
    if (reply.list.length) this.getModel().onFriendSearchChange(reply);
    else App.TipsCtrl.popTip('未找到符合条件的玩家');
  }

  private SFriendInfo(push: SInfo): void {
    this.getModel().onFriendInfoChange(push);
  }

  private SFriendRecommend(push: SRecommend): void {
    this.getModel().onFriendRecommendChange(push);
  }

  private SFriendQueryList(push: SQueryList): void {
    this.getModel().onFriendQueryListChange(push);
  }

  private SFriendDelFriend(push: SDelFriend): void {
    this.getModel().onFriendDelFriendChange(push);
  }

  private SFriendAddReqResult(push: SAddReqResult): void {
    this.getModel().onFriendAddReqResultChange(push);
  }
}
