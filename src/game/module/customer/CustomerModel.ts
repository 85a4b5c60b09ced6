import { CustomerEvents } from '#common/events/CustomerEvents';
import { eGuestMessage, eLeftItem, TALK_BROKEN, TALK_END } from '#config/guestMessages';
import { CustomerConfHelp } from '#config/helpers/CustomerConfHelp';
import type { GuestInfoConf, GuestTopicConf } from '#config/rows/guest';
import { App } from '#core/App';
import { DateUtils } from '#core/time/DateUtils';
import type { SInfo, SMessage, SRecallMessage, STopic } from '#proto/gen/guest';

declare module '#core/App' {
  interface Models {
    CustomerModel: CustomerModel;
  }
}

/** A message, or only its id: then it waits for the player, and the server has no record of it yet. */
export type MessageRow = Partial<SMessage> & Pick<SMessage, 'id'>;

const { QUESTION, QUIZ, GIFT, LEFT_ITEM, CLOTHES } = eGuestMessage;

/** In whole seconds, rounded down. Without a time it is due. */
export function secondsLeft({ time }: MessageRow): number {
  return time ? Math.floor(DateUtils.getLeftTime(DateUtils.formatClientTime(time)) / DateUtils.MS_PER_SECOND) : 0;
}
export const isDue = (message: MessageRow) => secondsLeft(message) <= 0;

/** The conversations with the guests of the shops, as far as the server has told them. */
export class CustomerModel extends CustomerEvents {
  /** After these the server decides what comes. */
  readonly noAddTypeArr: readonly eGuestMessage[] = [QUESTION, QUIZ];
  /** What is being written out in the open conversation. */
  newMessage: SMessage | null = null;

  private readonly topicMap = new Map<number, STopic>();
  private newGuestList: number[] = [];
  /** What tells that a message has become due, by its id. */
  private readonly dues = new Map<number, { tell(): void }>();

  // ---- what the server tells

  onGuestMessageChange(message: SMessage): void {
    const topic = this.topicOf(message.id);
    if (!topic) return;
    const { messageList } = topic;
    const at = messageList.findIndex(({ id }) => id === message.id);
    if (at < 0) messageList.push(message);
    else messageList[at] = message;
    this.tellWhenDue(message);
    if (isDue(message) && this.isOpenTalk(topic.id)) this.newMessage = message;
    this.dispatch(CustomerModel.GUEST_MESSAGE_CHANGE, message);
  }

  /** Of a conversation that is known, only when the player last left it is news. */
  onGuestTopicChange(topic: STopic): void {
    const known = this.topicMap.get(topic.id);
    if (known) known.exitTime = topic.exitTime;
    else {
      const guestId = guestOf(topic.id);
      if (guestId && !this.newGuestList.includes(guestId)) this.newGuestList.push(guestId);
      this.keep(topic);
    }
    this.dispatch(CustomerModel.GUEST_TOPIC_CHANGE, topic);
  }

  onGuestInfoChange(info: SInfo): void {
    for (const topic of info.topicList) this.keep(topic);
    this.dispatch(CustomerModel.GUEST_INFO_CHANGE, info);
  }

  onGuestRecallMessageChange(recall: SRecallMessage): void {
    const { message } = recall;
    const topic = message && this.topicOf(message.id);
    if (!topic) return;
    const list = this.sorted(topic);
    const at = list.findIndex(({ id }) => id === message.id);
    if (at >= 0) for (const dropped of list.splice(at, list.length, message)) this.forgetDue(dropped.id);
    this.dispatch(CustomerModel.GUEST_RECALL_MESSAGE_CHANGE, recall);
  }

  private keep(topic: STopic): void {
    this.topicMap.set(topic.id, topic);
    for (const message of topic.messageList) this.tellWhenDue(message);
  }

  private tellWhenDue(message: SMessage): void {
    this.forgetDue(message.id);
    if (isDue(message)) return;
    const due = { tell: () => this.onDue(message) };
    this.dues.set(message.id, due);
    App.TimerMgr.doTimer(secondsLeft(message) * DateUtils.MS_PER_SECOND, 1, due.tell, due, null, null, true);
  }

  private forgetDue(id: number): void {
    const due = this.dues.get(id);
    if (due) App.TimerMgr.removeAll(due);
    this.dues.delete(id);
  }

  private onDue(message: SMessage): void {
    // The server's clock has been set meanwhile.
    if (!isDue(message)) return this.tellWhenDue(message);
    this.forgetDue(message.id);
    const { newMessage } = this;
    const isNewer = !newMessage || message.time > newMessage.time;
    if (isNewer && this.isOpenTalk(this.topicOf(message.id)!.id)) this.newMessage = message;
    this.dispatch(CustomerModel.GUEST_MESSAGE_CHANGE, message);
  }

  /** Whoever shows a conversation may find a line due a moment before it is told: then it is told now. */
  tellDue(topicId: number): void {
    const due = this.topicMap.get(topicId)?.messageList.filter(isDue) ?? [];
    for (const { id } of due) this.dues.get(id)?.tell();
  }

  /** Only what the player sees coming is written out before her eyes. */
  private isOpenTalk(topicId: number): boolean {
    const { key } = App.ViewConf.CustomerChatView;
    const [topic] = (App.ViewMgr.isShow(key) && App.ViewMgr.getViewParam(key)) || [];
    return (topic as { id: number } | undefined)?.id === topicId;
  }

  override clear(): void {
    super.clear();
    for (const id of [...this.dues.keys()]) this.forgetDue(id);
  }

  // ---- conversations

  getTopicData(id: number): STopic | undefined {
    return this.topicMap.get(id);
  }

  getTopicList(): STopic[] {
    return [...this.topicMap.values()].sort((a, b) => a.id - b.id);
  }

  private topicOf(messageId: number): STopic | undefined {
    return this.topicMap.get(CustomerConfHelp.getGuestMessageConf(messageId)?.topicId ?? 0);
  }

  private sorted({ messageList }: STopic): SMessage[] {
    return messageList.sort((a, b) => a.time - b.time);
  }

  /** What has been said, what is being written, and the player's next turn. Gifts are gone once they are taken. */
  getMessageList(topicId: number): MessageRow[] {
    const topic = this.topicMap.get(topicId);
    if (!topic) return [];
    const list = this.sorted(topic);
    const rows: MessageRow[] = list.filter(({ id }) => typeOf(id) !== GIFT);
    const last = list.at(-1);
    const next = last && nextOf(last);
    if (!next || next <= 0 || this.noAddTypeArr.includes(typeOf(last.id)!) || isOpenAgain(last)) return rows;
    if (typeOf(last.id) === GIFT || isDue(last)) rows.push({ id: next });
    return rows;
  }

  /** What has come since the player last left the conversation. */
  getNewMessageList(topicId: number): SMessage[] {
    const topic = this.topicMap.get(topicId);
    return topic?.messageList.filter(message => isDue(message) && message.time >= topic.exitTime) ?? [];
  }

  /** Somebody has written since the player last looked. */
  getIsRed(): boolean {
    return this.getTopicList().some(({ id }) => this.getNewMessageList(id).length > 0);
  }

  getIsEnd(topicId: number): boolean {
    return this.endOf(topicId) === TALK_END;
  }

  getIsBreak(topicId: number): boolean {
    return this.endOf(topicId) === TALK_BROKEN;
  }

  private endOf(topicId: number): number | undefined {
    const topic = this.topicMap.get(topicId);
    const last = topic && this.sorted(topic).at(-1);
    return last && nextOf(last);
  }

  // ---- what is being written out

  getIsMessageId(id: number): boolean {
    return this.newMessage?.id === id;
  }

  closeMessage(id?: number): void {
    if (id === undefined || this.getIsMessageId(id)) this.newMessage = null;
  }

  /** The player's turn waits until the line before it has been written. */
  getIsDelayTime(id: number): boolean {
    const list = this.topicOf(id)?.messageList ?? [];
    return list.some(message => this.getIsMessageId(message.id)) && !list.some(message => message.id === id);
  }

  // ---- guests

  getGuestList(): number[] {
    return guestsOf(this.getTopicList().map(({ id }) => id));
  }

  getGuestInfoList(guestId: number): GuestInfoConf[] {
    const isHeld = ({ id }: GuestTopicConf) => this.topicMap.has(id);
    const infos = CustomerConfHelp.getGuestInfoList(guestId) ?? [];
    return infos.filter(({ id }) => CustomerConfHelp.getInfoTopicList(id)?.some(isHeld));
  }

  /** All that tells of it has been said. */
  getInfoEnd(infoId: number): boolean {
    return CustomerConfHelp.getInfoTopicList(infoId)?.every(({ id }) => this.getIsEnd(id)) ?? false;
  }

  getGuestRecordsList(): number[] {
    return guestsOf(
      this.getTopicList()
        .map(({ id }) => id)
        .filter(id => this.getIsEnd(id)),
    );
  }

  getRecordsList(guestId: number): GuestTopicConf[] {
    return CustomerConfHelp.getGuestTopicList(guestId)?.filter(({ id }) => this.getIsEnd(id)) ?? [];
  }

  /** The player has kept what the guest left. */
  getIsThingItem(topicId: number): boolean {
    const list = this.topicMap.get(topicId)?.messageList ?? [];
    return list.some(({ id, option }) => typeOf(id) === LEFT_ITEM && option === eLeftItem.KEPT);
  }

  getIsAllThingItem(guestId: number): boolean {
    return this.getRecordsList(guestId).some(({ id }) => this.getIsThingItem(id));
  }

  getIsNewGuest(guestId: number): boolean {
    return this.newGuestList.includes(guestId);
  }

  /** The player has looked her up. */
  setNewGuest(guestId: number): void {
    this.newGuestList = this.newGuestList.filter(id => id !== guestId);
    this.dispatch(CustomerModel.GUEST_GUEST_NEW_CHANGE, this.newGuestList);
  }
}

/** She may choose once more what to do with it, or what to wear: until then nothing follows. */
function isOpenAgain({ id, option, clotheIds }: SMessage): boolean {
  return (typeOf(id) === LEFT_ITEM && !option) || (typeOf(id) === CLOTHES && !clotheIds.length);
}

const typeOf = (messageId: number) => CustomerConfHelp.getGuestMessageConf(messageId)?.type;
const nextOf = ({ id }: SMessage) => CustomerConfHelp.getGuestMessageConf(id)?.next[0];
const guestOf = (topicId: number) => CustomerConfHelp.getGuestTopicConf(topicId)?.guestId;

/** Each once. */
function guestsOf(topicIds: readonly number[]): number[] {
  return [...new Set(topicIds.map(guestOf).filter(id => id !== undefined))];
}
