import { ViewConf } from '#common/ViewConf';
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { CustomerConfHelp } from '#config/helpers/CustomerConfHelp';
import { App } from '#core/App';
import { DateUtils } from '#core/time/DateUtils';
import type { Parts } from '#engine';
import type { STopic } from '#proto/gen/guest';
import { portraitOf } from '../portraits.ts';
import { timeText } from '../timeText.ts';
import { CustomerPage } from './CustomerPage.ts';

/** All conversations, with what has come last. */
export class CustomerMessagePanel extends CustomerPage {
  protected override readonly news = [
    'GUEST_TOPIC_CHANGE',
    'GUEST_MESSAGE_CHANGE',
    'GUEST_INFO_CHANGE',
    'GUEST_RECALL_MESSAGE_CHANGE',
  ] as const;

  constructor() {
    super('CustomerMessagePanelSkin');
  }

  protected override items(): STopic[] {
    return App.getModel('CustomerModel').getTopicList();
  }
}

export interface CustomerMessageList extends Parts<'CustomerMessageListSkin'> {}

export class CustomerMessageList extends BaseItemRender<STopic> {
  constructor() {
    super();
    this.skinName = 'CustomerMessageListSkin';
    this.clickSound = true;
    this.touchChildren = false;
  }

  protected override dataChanged(): void {
    const guest = CustomerConfHelp.getGuestConf(CustomerConfHelp.getGuestTopicConf(this.data?.id ?? 0)?.guestId ?? 0);
    if (!guest) return;
    const { head, note } = portraitOf(guest.id);
    this.imgHead.source = head;
    this.imgNote.source = note;
    this.labName.text = guest.name;
    this.preview();
  }

  /** What has come last, and what is new. It looks again when the next line is due. */
  private preview(): void {
    App.TimerMgr.remove(this.preview, this);
    const { id, messageList } = this.data!;
    const left = messageList.map(({ time }) => DateUtils.getLeftTime(DateUtils.formatClientTime(time)));
    const next = Math.min(...left.filter(ms => ms > 0));
    if (Number.isFinite(next)) App.TimerMgr.doTimer(next, 1, this.preview, this);

    const news = App.getModel('CustomerModel').getNewMessageList(id);
    this.grpNew.visible = news.length > 0;
    this.labNew.text = `${news.length}`;
    const said = messageList.filter((_, i) => left[i]! <= 0).sort((a, b) => a.time - b.time);
    const last = news.at(-1) ?? said.at(-1);
    this.labTime.right = news.length ? 92 : 26;
    this.labTime.text = last ? timeText(last.time) : '';
    const { content, tips = '' } = CustomerConfHelp.getGuestMessageConf(last?.id ?? 0) ?? {};
    const text = content?.[0] ?? tips;
    this.labText.text = shorten(text && news.length ? `${App._T.find('CustomerTips10')}${text}` : text);
  }

  protected override onClick(): void {
    App.ViewMgr.open(ViewConf.CustomerChatView, [this.data, true]);
  }
}

/** So much fits on a note. */
const MOST = 20;

function shorten(text: string): string {
  return text.length > MOST ? `${text.slice(0, MOST - 1)}…` : text;
}
