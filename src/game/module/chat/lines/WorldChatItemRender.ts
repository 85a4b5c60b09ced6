import { eMsgType } from '#config/chatTypes';
import { StringUtils } from '#core/texts/StringUtils';
import { CommonUtils } from '#core/utils/CommonUtils';
import type { Parts } from '#engine';
import type { ChatListItem } from '../ChatModel.ts';
import { BaseChatItemRender } from './BaseChatItemRender.ts';
import { LinkUtil } from './LinkUtil.ts';

/** A line of two neighbouring ones is as high whatever is said; the time needs its own room. */
const [LINE, TIMED] = [127, 155];
/** News take as much less, and as their text needs. */
const NEWS_LESS = 84;
const NEWS = { size: 22, width: 600, spacing: 2, empty: 64 };

const newsSize = (markup: string) => CommonUtils.getHtmlTextSize(markup, NEWS.size, NEWS.width, NEWS.spacing);

/** So high is a row of the world's channel. */
export function worldRowHeight({ data, isTime }: ChatListItem): number {
  const height = isTime ? TIMED : LINE;
  if (data.msgType !== eMsgType.Broadcast) return height;
  return height - NEWS_LESS + (data.msg ? newsSize(data.msg)[1] : NEWS.empty);
}

export const privateRowHeight = ({ isTime }: ChatListItem) => (isTime ? TIMED : LINE);

export interface WorldChatItemRender extends Parts<'WorldChatItemRenderSkin'> {}

/** What somebody says to everybody, or what the town hears about somebody. */
export class WorldChatItemRender extends BaseChatItemRender {
  constructor() {
    super();
    this.skinName = 'WorldChatItemRenderSkin';
  }

  override initData(): void {
    super.initData();
    this.addTouchEvent(this.imgLook, () => LinkUtil.goto(this._data!.data.notice));
  }

  protected override commitProperties(): void {
    const { data, isTime } = this._data!;
    const isNews = data.msgType === eMsgType.Broadcast;
    this.grpGb.visible = this.grpGb.includeInLayout = isNews;
    this.grpMsg.visible = this.grpMsg.includeInLayout = !isNews;
    this.labName.text = data.actorName;
    if (!isNews) return super.commitProperties();
    this.showTime(data, isTime);
    this.labGbDes.textFlow = StringUtils.parseHtmlText(data.msg);
    this.labGbDes.width = Math.ceil(newsSize(data.msg)[0]);
    this.imgLook.visible = LinkUtil.leadsOn(data.notice);
  }
}
