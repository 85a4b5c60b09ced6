import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { RedPointUtils } from '#core/utils/RedPointUtils';
import { characters, type Parts } from '#engine';
import type { Msg } from '#proto/gen/chat';
import { agoText } from './lines/chatTimes.ts';

const PREVIEW = 12;

export interface ChatList extends Parts<'ChatListSkin'> {}

/** A conversation, by its newest line. */
export class ChatList extends BaseItemRender<Msg> {
  constructor() {
    super();
    this.skinName = 'ChatListSkin';
    this.touchChildren = false;
  }

  private get isOwn(): boolean {
    return this._data?.actorId === App.getModel('RoleModel').attrValue(AttrEnum.actorId);
  }

  /** The other one. */
  get peer(): number {
    return this.isOwn ? this._data!.toActorId : this._data!.actorId;
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    const { msg, sendTime } = this._data;
    const friend = App.getModel('FriendModel').getFriendData(this.peer);
    const member = App.getModel('GuildModel').getMemberInfo(this.peer);
    const { head = 0, headFrame = 0 } = friend ?? member ?? {};
    this.roleCom.data = { actorId: this.peer, head, headFrame };
    this.labName.text = friend?.name ?? member?.actorName ?? '';
    const letters = [...characters(msg)];
    const preview = letters.length > PREVIEW ? `${letters.slice(0, PREVIEW).join('')}......` : msg;
    this.labDes.text = this.isOwn ? preview : `[${preview}]`;
    this.labTime.text = agoText(sendTime);
    const unread = App.getModel('ChatModel').getPrivateChatMsgRed(this.peer);
    RedPointUtils.showRedPoint2(this.grpHead, unread > 0, unread, 1, -6, -6);
  }
}
