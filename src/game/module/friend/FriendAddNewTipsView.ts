import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { RedPointUtils } from '#core/utils/RedPointUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Ev, type Group, type Parts } from '#engine';
import { FriendModel } from './FriendModel.ts';

const REQUESTS = 1;

export interface FriendAddNewTipsView extends Parts<'FriendAddNewTipsViewSkin'> {}

/** The bells beside the door: whom she may ask, and who has asked her. */
export class FriendAddNewTipsView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'FriendAddNewTipsViewSkin';
    this.viewStack.removeForDelay();
  }

  protected override initUI(): void {
    super.initUI();
    UxUtils.setList(this.tabBar, ['认识新朋友', '好友申请']);
    this.addEvent(Ev.CHANGE, this.tabBar, this.changeTab);
    this.viewStack.addBack();
  }

  override open(): void {
    this.title = '添加好友';
    this.tabBar.selectedIndex = 0;
    this.viewStack.open(0);
    super.open();
  }

  protected override addModelEvents(): void {
    App.getModel('FriendModel').addEventListen(FriendModel.FRIEND_QUERY_LIST, this.showRed, this, true);
  }

  private changeTab(): void {
    App.SoundMgr.playUIClick();
    this.viewStack.open(this.tabBar.selectedIndex);
  }

  private showRed(): void {
    const tab = this.tabBar.getRow(REQUESTS) as Group | null;
    if (tab) RedPointUtils.showRedPoint2(tab, App.getModel('FriendModel').getFriendQueryList().length > 0, 0, 1, 6, 16);
  }
}
