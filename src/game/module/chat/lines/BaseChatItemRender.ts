import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { ownHead } from '#common/widgets/heads/ownHead';
import type { RoleHeadCom } from '#common/widgets/heads/RoleHeadCom';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { CommonUtils } from '#core/utils/CommonUtils';
import type { Label } from '#engine';
import type { Msg } from '#proto/gen/chat';
import type { ChatListItem } from '../ChatModel.ts';
import { stampText } from './chatTimes.ts';

const NARROWEST = 50;
const WIDEST = 500;

/** A line in its bubble, beside the face of whoever said it: hers stand at the right. */
export abstract class BaseChatItemRender extends BaseItemRender<ChatListItem> {
  private drawn: Msg | null = null;

  override initData(): void {
    const head = this.part<RoleHeadCom>('roleCom');
    if (head) this.addTouchEvent(head, this.clickRoleCom);
  }

  protected get isOwn(): boolean {
    return this._data?.data.actorId === App.getModel('RoleModel').attrValue(AttrEnum.actorId);
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    // Only what is read changes in a line, which doesn't show.
    if (!this.drawn || !CommonUtils.equal({ ...this.drawn, isRead: 0 }, { ...this._data.data, isRead: 0 })) {
      this.drawn = { ...this._data.data };
      this.currentState = this.isOwn ? 'own' : 'others';
    }
    this.commitProperties();
  }

  protected commitProperties(): void {
    const { data, isTime } = this._data!;
    this.showTime(data, isTime);
    this.updateHead(data);
    const label = this.part<Label>('labDes')!;
    const [width] = CommonUtils.getTextSize(data.msg, label.fontFamily, label.size, WIDEST, label.lineSpacing);
    label.width = Math.max(NARROWEST, Math.min(Math.ceil(width), WIDEST));
    // What others write is shown as they wrote it, markup and all.
    label.text = data.msg;
  }

  protected showTime({ sendTime }: Msg, isTime: boolean): void {
    const label = this.part<Label>('labTime')!;
    label.visible = label.includeInLayout = isTime;
    label.text = isTime ? stampText(sendTime) : '';
  }

  protected updateHead({ actorId, head, headFrame }: Msg): void {
    const known =
      App.getModel('FriendModel').getFriendData(actorId) ?? App.getModel('GuildModel').getMemberInfo(actorId);
    const roleCom = this.part<RoleHeadCom>('roleCom')!;
    roleCom.data = this.isOwn ? ownHead() : { actorId, head, headFrame: headFrame || known?.headFrame || 0 };
  }

  protected clickRoleCom(): void {
    if (!this.isOwn) App.getCtrl('RoleCtrl').CActorInfo(this._data!.data.actorId);
  }
}
