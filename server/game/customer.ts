/*
 * Keeps the conversations with guests and takes the player's answers to them. A topic holds its
 * messages with the time at which each is due, which may lie ahead. An answer is checked, put into
 * the topic, sent to the client and rewarded, and only then does the talk go on. Adverts can take
 * an answer back, and a message on its way can be hurried. The functions of `talks.ts` work on the
 * same topics, so times and order in the lists matter to both.
 */
import { AdType } from '#config/AdType';
import { eLeftItem, eGuestMessage as KIND } from '#config/guestMessages';
import type { GuestMessageConf } from '#config/rows/guest';
import { SystemInfo } from '#config/SystemInfo';
import { TARGET } from '#content/ids/targets';
import { SMessage, type STopic } from '#proto/gen/guest';
import { ProtoMap } from '#proto/ProtoMap';
import { award, tell } from '../belongings.ts';
import { commands } from '../commands.ts';
import { did } from '../deeds.ts';
import { feature, on } from '../feature.ts';
import { isRight, rowOf } from '../guests/answers.ts';
import { firstTalks, giftOf, goOn, recall, sendPostcard, turnOf, writeNext } from '../guests/talks.ts';
import type { Player } from '../Player.ts';
import { hurry } from '../street/timers.ts';
import { built, isOpen } from '../systems.ts';
import { DAY, seconds } from '../time.ts';
import { isOutfit } from './closet.ts';
import { adverts } from './comm.ts';
import { find } from './guestItem.ts';

declare module '../feature.ts' {
  interface PlayerState {
    customer: CustomerState;
  }
}

interface CustomerState {
  topics: STopic[];
  /** The conversations that she has taken part in, and the gifts that she has had: neither counts twice. */
  answered: number[];
  gifts: number[];
}

built.add(SystemInfo.CUSTOMER);

/** The guests of the shops: they write, ask, and want to be dressed. */
export default feature({
  name: 'customer',
  // How far the talks have come at the start depends on the kind of start.
  create: start => ({ topics: firstTalks(start), answered: [], gifts: [] }),

  enter(player) {
    player.push(ProtoMap.guestInfo, { topicList: player.state('customer').topics });
  },

  beat(player) {
    if (isOpen(player, SystemInfo.CUSTOMER)) writeNext(player);
  },

  newDay: sendPostcard,

  // Shifts every stored time back by what has passed, so exit times and messages keep their
  // distances from one another.
  age({ topics }, passed) {
    for (const topic of topics) {
      topic.exitTime -= passed;
      for (const message of topic.messageList) message.time -= passed;
    }
  },

  requests: [
    on(ProtoMap.guestSendMessage, (player, { messageId, option, clotheIds }) => {
      const row = rowOf(messageId);
      const topic = player.state('customer').topics.find(one => one.id === row?.topicId);
      // She may have tapped twice.
      if (!row || !topic || turnOf(topic) !== messageId) return;
      // The last message is either the question itself or an earlier one, when the turn is at a
      // row that isn't in the list yet. In the second case the answer gets the present time and no
      // shut options.
      const waiting = topic.messageList.at(-1)!;
      const { disabledOpts, time } = waiting.id === messageId ? waiting : SMessage.create({ time: seconds() });
      const refusal = refusalOf(player, row, option, clotheIds, disabledOpts);
      if (refusal) return tell(player, refusal);
      // A number, not a boolean; `isReply` later reads 0 as an answer that may be taken back.
      const isCorrect = isRight(row, option, clotheIds) ? 1 : 0;
      const answer = SMessage.create({ id: messageId, time, option, clotheIds, isCorrect, disabledOpts });
      // The answer takes the place of its question. Without this the same id would stand in the
      // list twice.
      if (waiting.id === messageId) topic.messageList.pop();
      topic.messageList.push(answer);
      player.push(ProtoMap.guestMessage, answer);
      take(player, row, option);
      goOn(player, topic, answer);
    }),

    on(ProtoMap.guestMessageAcc, (player, { messageId }) => {
      const { topics } = player.state('customer');
      const topic = topics.find(({ id }) => id === rowOf(messageId)?.topicId);
      // `filter` makes a new list, so reversing it below leaves the topic in order, while the
      // messages in it are still the topic's own.
      const coming = topic?.messageList.filter(({ time }) => time > seconds()) ?? [];
      // `hurry` works on a finish time, so the message is dressed up as such work, and the
      // difference afterwards is the time saved. If 1000 becomes 700, a later message due at 1060
      // comes at 760.
      const work = { stateFinishTime: coming[0]?.time ?? 0 };
      // Only the first message still to come can be hurried. With none coming, the id doesn't
      // match and `hurry` isn't called.
      if (coming[0]?.id !== messageId || !hurry(player, work)) return;
      const saved = coming[0].time - work.stateFinishTime;
      // What follows comes sooner too. The client writes out what it hears of last.
      for (const message of coming.reverse()) {
        message.time -= saved;
        player.push(ProtoMap.guestMessage, message);
      }
    }),

    on(ProtoMap.guestExitTopic, (player, { topicId }) => {
      const topic = player.state('customer').topics.find(one => one.id === topicId);
      if (!topic) return;
      // What came in this very second has been seen.
      topic.exitTime = seconds() + 1;
      player.push(ProtoMap.guestTopic, topic);
    }),
  ],
});

/**
 * Gives the text to show her, or an empty string when the answer is allowed.
 */
function refusalOf(
  player: Player,
  { type, options = [] }: GuestMessageConf,
  option: number,
  clotheIds: readonly number[],
  disabledOpts: readonly number[],
): string {
  if (type === KIND.CLOTHES) {
    if (!clotheIds.length) return '未选择服装';
    return isOutfit(player, clotheIds) ? '' : '这些不能一起穿';
  }
  // Options count from 1: with three of them, 1 to 3 are valid and 0 is not. A row without options
  // has no free one.
  const isFree = option >= 1 && option <= options.length && !disabledOpts.includes(option);
  return type === KIND.GIFT || isFree ? '' : '这个回答不能选';
}

/** What the answer brings her. */
function take(player: Player, { id, type, topicId, item }: GuestMessageConf, option: number): void {
  // The item and the gift come before the check of `answered`, because its early return would skip
  // them in later messages of the same topic.
  const { answered, gifts } = player.state('customer');
  if (type === KIND.LEFT_ITEM) find(player, item as number, option === eLeftItem.RETURNED);
  if (type === KIND.GIFT && !gifts.includes(id)) {
    gifts.push(id);
    award(player, [giftOf(id)]);
  }
  if (answered.includes(topicId)) return;
  answered.push(topicId);
  did(player, TARGET.answerCustomers);
}

// What `recall` returns decides whether the advert counts and whether a coupon is paid.
adverts.set(AdType.GUEST_REPLY, (player, [id]) => recall(player, Number(id), message => isReply(message)));
adverts.set(AdType.GUEST_ITEM, (player, [id]) => recall(player, Number(id), message => isKept(message)));

/**
 * Right answers can't be taken back, and of the wrong ones only those to a quiz or a wish for
 * clothes.
 */
function isReply({ id, isCorrect }: SMessage): boolean {
  const { type } = rowOf(id)!;
  return !isCorrect && (type === KIND.QUIZ || type === KIND.CLOTHES);
}

function isKept({ id, option }: SMessage): boolean {
  return rowOf(id)!.type === KIND.LEFT_ITEM && option === eLeftItem.KEPT;
}

/** "@guest" lets the next one write now. */
commands.set('guest', player => {
  // Moves all messages a day into the past, so that those due within a day have arrived.
  for (const { messageList } of player.state('customer').topics) {
    for (const message of messageList) message.time -= DAY;
  }
  player.push(ProtoMap.guestInfo, { topicList: player.state('customer').topics });
  writeNext(player);
});
