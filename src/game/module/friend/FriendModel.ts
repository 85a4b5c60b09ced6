import { FriendEvents } from '#common/events/FriendEvents';
import { App } from '#core/App';
import { DateUtils } from '#core/time/DateUtils';
import type { Actor, SAddReqResult, SDelFriend, SInfo, SQueryList, SRecommend, SSearch } from '#proto/gen/friend';

declare module '#core/App' {
  interface Models {
    FriendModel: FriendModel;
  }
}

/** After so long a request is forgotten. */
const FORGOTTEN = 7 * DateUtils.MS_PER_DAY;

/** Which list of people has changed. */
export enum PeopleList {
  Found = 1,
  Recommended = 2,
}

/** The player's friends, and those who may become some. */
export class FriendModel extends FriendEvents {
  private readonly friends: Actor[] = [];
  private requests: readonly Actor[] = [];
  private recommended: readonly Actor[] = [];
  private found: readonly Actor[] = [];
  /** Whom she has asked since she came. */
  private readonly asked = new Set<number>();

  // ---- what she knows

  /** Who is there comes first, then who was there last; of these who has collected more. */
  getFriendList(): readonly Actor[] {
    return this.friends.sort(
      (a, b) =>
        Number(a.logoutTime > 0) - Number(b.logoutTime > 0) ||
        b.logoutTime - a.logoutTime ||
        b.collectionCount - a.collectionCount,
    );
  }

  getFriendData(actorId: number): Actor | undefined {
    return this.friends.find(friend => friend.actorId === actorId);
  }

  getIsFriend(actorId: number): boolean {
    return this.getFriendData(actorId) !== undefined;
  }

  /** Those who want to be her friends. */
  getFriendQueryList(): readonly Actor[] {
    const { serverTime } = App.GameLogic;
    return this.requests.filter(({ reqTime }) => serverTime - DateUtils.formatClientTime(reqTime) < FORGOTTEN);
  }

  getFriendRecommendList(): readonly Actor[] {
    return this.recommended;
  }

  getFriendSearchList(): readonly Actor[] {
    return this.found;
  }

  getAddIds(): ReadonlySet<number> {
    return this.asked;
  }

  // ---- what comes

  onFriendInfoChange(push: SInfo): void {
    App.ArrayUtils.setArrByKey(this.friends, 'actorId', push.friendList);
    this.dispatch(FriendModel.FRIEND_INFO_CHANGE, push);
  }

  onFriendRecommendChange(push: SRecommend): void {
    this.recommended = push.list;
    this.dispatch(FriendModel.FRIEND_RECOMMEND_CHANGE, [push, PeopleList.Recommended]);
  }

  onFriendQueryListChange(push: SQueryList): void {
    this.requests = push.list;
    this.dispatch(FriendModel.FRIEND_QUERY_LIST, push);
  }

  onFriendDelFriendChange({ actorId }: SDelFriend): void {
    this.asked.delete(actorId);
    App.ArrayUtils.delByKey(this.friends, 'actorId', actorId);
    this.dispatch(FriendModel.FRIEND_INFO_CHANGE);
  }

  /** Whoever refuses can be asked again. */
  onFriendAddReqResultChange({ isAccepted, actorId }: SAddReqResult): void {
    if (!isAccepted) this.asked.delete(actorId);
    this.dispatch(FriendModel.FRIEND_INFO_CHANGE);
  }

  onFriendSearchChange(reply: SSearch): void {
    this.found = reply.list;
    this.dispatch(FriendModel.FRIEND_SEARCH_LIST, [reply, PeopleList.Found]);
  }

  onSetAddIds(actorId: number): void {
    this.asked.add(actorId);
    this.dispatch(FriendModel.FRIEND_ADDIDS_CHANGE);
  }
}
