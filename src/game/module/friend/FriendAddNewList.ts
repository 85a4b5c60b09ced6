import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { FriendConfHelp } from '#config/helpers/FriendConfHelp';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import type { Parts } from '#engine';
import type { Actor } from '#proto/gen/friend';
import { collectedText } from './FriendList.ts';

export interface FriendAddNewList extends Parts<'FriendAddNewListSkin'> {}

/** A door bell: she rings at somebody's, or somebody has rung at hers. */
export class FriendAddNewList extends BaseItemRender<Actor & { hasAsked?: boolean }> {
  constructor() {
    super();
    this.skinName = 'FriendAddNewListSkin';
    this.roleCom.touchEnabled = false;
  }

  override initData(): void {
    this.addTouchEvent(this.imgAdd, () =>
      this.ifRoom(({ actorId }) => App.getCtrl('FriendCtrl').CFriendAddReq(actorId)),
    );
    this.addTouchEvent(this.imgGx, () =>
      this.ifRoom(({ actorId }) => App.getCtrl('FriendCtrl').CFriendAddResp(true, actorId)),
    );
  }

  protected override dataChanged(): void {
    const person = this._data;
    if (!person) return;
    const { actorId, head, headFrame, name, hasAsked } = person;
    const friends = App.getModel('FriendModel');
    const isOwn = actorId === App.getModel('RoleModel').attrValue(AttrEnum.actorId);
    const isAsked = friends.getAddIds().has(actorId);
    this.roleCom.data = { actorId, head, headFrame };
    this.labName.text = name;
    this.labPro.text = collectedText(person);
    this.imgGx.visible = Boolean(hasAsked);
    this.imgAdd.visible = !hasAsked && !isOwn && !isAsked && !friends.getIsFriend(actorId);
    this.labAsked.visible = !hasAsked && isAsked && !friends.getIsFriend(actorId);
  }

  private ifRoom(act: (person: Actor) => void): void {
    App.SoundMgr.playUIClick();
    const isFull = App.getModel('FriendModel').getFriendList().length >= FriendConfHelp.getFriendConf().friendMaxNum;
    if (isFull) App.TipsCtrl.popTip('您的好友列表已满');
    else act(this._data!);
  }
}
