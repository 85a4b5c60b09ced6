import { CardMode } from '#common/CardMode';
import { FriendEvents } from '#common/events/FriendEvents';
import { CommonTipsViewParam } from '#common/tips/CommonTipsViewParam';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';
import { settings } from '#platform/settings';
import type { SActorInfo } from '#proto/gen/actor';
import { collectionText, copyId } from './cardTexts.ts';

export interface OtherRoleInfoPanel extends Parts<'OtherRoleInfoPanelSkin'> {}

/** Another player's card. */
export class OtherRoleInfoPanel extends BaseUxView {
  private card!: SActorInfo;
  private mode = CardMode.Show;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'OtherRoleInfoPanelSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.head.touchEnabled = false;
    this.addTouchEvent(this.btnCopy, () => copyId(this.card.actorId));
    this.addTouchEvent(this.btnFriend, this.changeFriendship);
    this.addTouchEvent(this.btnChat, this.chat);
  }

  /** Testers open it without a card: it comes again with that of the test player. */
  override open(card?: SActorInfo, mode = CardMode.Show): void {
    if (!card) {
      App.getCtrl('RoleCtrl').CActorInfo(settings.testActor);
      return this.closeSelf();
    }
    this.card = card;
    this.mode = mode;
    super.open();
    const { actorId, name, head, headFrame, sign, guildName, collectionCount } = card;
    this.title = App._T.find('TITLE27');
    this.labGuild.text = `联盟:${guildName || '暂未加入联盟'}`;
    this.labCollect.text = collectionText(collectionCount, ClosetConfHelp.getClotheList().length);
    this.labName.text = name;
    this.labId.text = `id:${actorId}`;
    this.labSign.text = sign;
    this.labSignPrompt.visible = !sign;
    this.head.data = { actorId, head, headFrame: Number(headFrame) };
  }

  protected override addModelEvents(): void {
    App.getModel('FriendModel').addEventListen(FriendEvents.FRIEND_INFO_CHANGE, this.showFriendship, this, true);
  }

  private get isFriend(): boolean {
    return App.getModel('FriendModel').getIsFriend(this.card.actorId);
  }

  private showFriendship(): void {
    const isMember = Boolean(App.getModel('GuildModel').getMemberInfo(this.card.actorId));
    this.btnFriend.visible = this.mode !== CardMode.ShowOnly;
    const canChat = this.mode !== CardMode.ShowOnly && (this.isFriend || isMember);
    this.btnChat.visible = this.btnChat.includeInLayout = canChat;
    this.btnFriend.label = this.isFriend ? '删除好友' : '添加好友';
  }

  private changeFriendship(): void {
    const { actorId } = this.card;
    const friends = App.getCtrl('FriendCtrl');
    if (!this.isFriend) return friends.CFriendAddReq(actorId);
    const leave = () => {
      friends.CFriendDelFriend(actorId);
      this.closeSelf();
    };
    const question = new CommonTipsViewParam('删除好友', '确定删除好友吗？', 2, [], new CallFunc(leave, this));
    App.ViewMgr.open(App.ViewConf.CommonTipsView, [question]);
  }

  private chat(): void {
    App.ViewMgr.open(App.ViewConf.FriendChatView, [this.card.actorId]);
    this.closeSelf();
  }
}
