import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import { Ev, type Parts } from '#engine';
import type { Actor } from '#proto/gen/friend';
import { FriendModel, PeopleList } from './FriendModel.ts';

/** As many keep their order. */
const FEW = 2;

export interface FriendAddNewSeekPanel extends Parts<'FriendAddNewSeekPanelSkin'> {}

/** People whom she may get to know. */
export class FriendAddNewSeekPanel extends BaseUxComponent {
  constructor() {
    super();
    this.skinName = 'FriendAddNewSeekPanelSkin';
  }

  protected override initUI(): void {
    this.btnRemove.visible = false;
    this.addTouchEvent(this.btnSeek, this.seek);
    this.addEvent(Ev.SUBMIT, this.editStr, this.seek);
    this.addTouchEvent(this.btnRemove, this.clear);
    this.addTouchEvent(this.btnTab, () => App.getCtrl('FriendCtrl').CFriendRefreshRecommend());
    this.addEvent(Ev.FOCUS_OUT, this.editStr, this.showClearing);
  }

  open(): void {
    this.friends.addEventListen(FriendModel.FRIEND_ADDIDS_CHANGE, this.redraw, this);
    this.friends.addEventListen(FriendModel.FRIEND_INFO_CHANGE, this.redraw, this);
    this.friends.addEventListen(FriendModel.FRIEND_SEARCH_LIST, this.show, this);
    this.friends.addEventListen(FriendModel.FRIEND_RECOMMEND_CHANGE, this.show, this);
    if (this.friends.getFriendRecommendList().length) this.show();
    else App.getCtrl('FriendCtrl').CFriendRefreshRecommend();
  }

  private get friends() {
    return App.getModel('FriendModel');
  }

  private show([, which]: [push?: object, which?: PeopleList] = []): void {
    const isFound = which === PeopleList.Found;
    this.labTitle.text = isFound ? '查找结果' : '推荐玩家';
    const people = isFound ? this.friends.getFriendSearchList() : this.friends.getFriendRecommendList();
    const shown: readonly Actor[] = people.length > FEW ? App.ArrayUtils.shuffle([...people]) : people;
    UxUtils.setList(this.list, shown);
  }

  private redraw(): void {
    UxUtils.setList(this.list, this.list.items);
  }

  private seek(): void {
    App.getCtrl('FriendCtrl').CFriendSearch(this.editStr.text);
    this.showClearing();
  }

  private showClearing(): void {
    this.btnRemove.visible = this.editStr.text !== '';
  }

  private clear(): void {
    this.editStr.text = '';
    this.btnRemove.visible = false;
    this.show();
  }
}
