import { badgeOf } from '#config/guildRanks';
import { App } from '#core/App';
import type { Parts } from '#engine';
import type { ChatListItem } from '../ChatModel.ts';
import { BaseChatItemRender } from './BaseChatItemRender.ts';

export const guildRowHeight = ({ isTime }: ChatListItem) => (isTime ? 154 : 126);

export interface GuildChatItemRender extends Parts<'GuildChatItemRenderSkin'> {}

/** What a member of the guild says, with her rank. */
export class GuildChatItemRender extends BaseChatItemRender {
  constructor() {
    super();
    this.skinName = 'GuildChatItemRenderSkin';
  }

  protected override commitProperties(): void {
    super.commitProperties();
    const member = App.getModel('GuildModel').getMemberInfo(this._data!.data.actorId);
    this.labName.text = member ? member.actorName : '该成员已退出联盟';
    this.imgPos.source = member ? badgeOf(member.pos) : '';
  }
}
