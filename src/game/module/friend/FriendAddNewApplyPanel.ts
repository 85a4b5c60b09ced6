import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import type { Parts } from '#engine';
import { ALL } from './FriendCtrl.ts';
import { FriendModel } from './FriendModel.ts';

export interface FriendAddNewApplyPanel extends Parts<'FriendAddNewApplyPanelSkin'> {}

/** People who want to be her friends. */
export class FriendAddNewApplyPanel extends BaseUxComponent {
  constructor() {
    super();
    this.skinName = 'FriendAddNewApplyPanelSkin';
  }

  protected override initUI(): void {
    this.addTouchEvent(this.btnAllow, () => App.getCtrl('FriendCtrl').CFriendAddResp(true, ALL));
    this.addTouchEvent(this.btnRefuse, () => App.getCtrl('FriendCtrl').CFriendAddResp(false, ALL));
  }

  open(): void {
    const friends = App.getModel('FriendModel');
    friends.addEventListen(FriendModel.FRIEND_INFO_CHANGE, this.show, this);
    friends.addEventListen(FriendModel.FRIEND_QUERY_LIST, this.show, this, true);
  }

  private show(): void {
    const people = App.getModel('FriendModel').getFriendQueryList();
    UxUtils.setList(this.list, people.map(person => ({ ...person, hasAsked: true }))); // biome-ignore format: one step
    this.grpEmpty.visible = !people.length;
    this.grpButtons.visible = people.length > 0;
  }
}
