import { CustomerEvents } from '#common/events/CustomerEvents';
import { RoomView } from '#common/RoomView';
import { eGuestMessage } from '#config/guestMessages';
import { CustomerConfHelp } from '#config/helpers/CustomerConfHelp';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { callLater } from '#core/time/wrappers';
import { type Group, type Parts, Tween } from '#engine';
import type { SMessage, SRecallMessage } from '#proto/gen/guest';
import { isDue, type MessageRow } from '../CustomerModel.ts';
import { portraitOf } from '../portraits.ts';
import { timeText } from '../timeText.ts';

const SCROLL = 500;
/** She writes from across the street, and never comes in: one sees her through the window. */
const ACROSS = 2;

export interface CustomerChatView extends Parts<'CustomerChatViewSkin'> {}

/** A conversation with a guest, at a table for two. */
export class CustomerChatView extends RoomView {
  private topicId = 0;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'CustomerChatViewSkin';
  }

  override open(topic: { id: number }, toEnd = false): void {
    if (this.topicId && this.topicId !== topic.id) this.leave();
    this.topicId = topic.id;
    super.open();
    this.labName.text = CustomerConfHelp.getGuestConf(this.guestId)?.name ?? '';
    this.grpList.visible = false;
    this.fill();
    this.scroll(toEnd);
  }

  private get guestId(): number {
    return CustomerConfHelp.getGuestTopicConf(this.topicId)?.guestId ?? 0;
  }

  protected override addModelEvents(): void {
    const model = App.getModel('CustomerModel');
    model.addEventListen(CustomerEvents.GUEST_MESSAGE_CHANGE, this.onMessage, this);
    // After the line has broken all conversations are told as they are.
    model.addEventListen(CustomerEvents.GUEST_INFO_CHANGE, this.goOn, this);
    model.addEventListen(
      CustomerEvents.GUEST_RECALL_MESSAGE_CHANGE,
      ({ message }: SRecallMessage) => this.onMessage(message),
      this,
    );
  }

  /** Others talk too. */
  private onMessage(message: SMessage | null): void {
    if (CustomerConfHelp.getGuestMessageConf(message?.id ?? 0)?.topicId === this.topicId) this.goOn();
  }

  private goOn(): void {
    this.fill();
    this.scroll(true);
  }

  private fill(): void {
    const model = App.getModel('CustomerModel');
    model.tellDue(this.topicId);
    const rows = upToNow(model.getMessageList(this.topicId));
    this.labStart.text = timeText(rows[0]?.time);
    UxUtils.setList(this.list, rows);
    this.showFace(rows);
  }

  /** She looks as she speaks. */
  private showFace(rows: readonly MessageRow[]): void {
    const lines = rows.filter(isDue).map(({ id }) => CustomerConfHelp.getGuestMessageConf(id)!);
    const last = lines.findLast(({ type }) => type === eGuestMessage.LINE)?.content?.[0] ?? '';
    const { body, happy } = portraitOf(this.guestId);
    this.imgBody.visible = this.guestId !== ACROSS;
    this.imgAcross.visible = !this.imgBody.visible;
    const guest = this.imgBody.visible ? this.imgBody : this.imgAcross;
    guest.source = last.includes('！') ? happy : body;
  }

  /** By then the rows have their sizes. The first time nobody sees it scroll. */
  @callLater(5)
  scroll(toEnd: boolean): void {
    const { grpList, scroller } = this;
    const scrollY = toEnd ? Math.max(0, grpList.contentHeight - scroller.height) : 0;
    scroller.stop();
    Tween.removeTweens(grpList);
    if (grpList.visible && toEnd) Tween.get<Group>(grpList).to({ scrollY }, SCROLL);
    else grpList.scrollY = scrollY;
    grpList.visible = true;
  }

  override close(): void {
    super.close();
    Tween.removeTweens(this.grpList);
    this.leave();
  }

  private leave(): void {
    App.getCtrl('CustomerCtrl').CGuestExitTopic(this.topicId);
    App.getModel('CustomerModel').closeMessage();
  }
}

/** A guest writes one line after the other. */
function upToNow(rows: readonly MessageRow[]): readonly MessageRow[] {
  const coming = rows.findIndex(row => !isDue(row));
  return coming < 0 ? rows : rows.slice(0, coming + 1);
}
