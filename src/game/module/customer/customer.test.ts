import { afterEach, beforeEach, describe, expect, it, onTestFinished, vi } from 'vitest';
import type { AdCouponBaseView } from '#common/advert/AdCouponBaseView';
import { useSheet } from '#common/dressUp/testing/useSheet';
import { eItemType } from '#config/itemTypes';
import { App } from '#core/App';
import type { Group } from '#engine';
import { SMessage, STopic } from '#proto/gen/guest';
import { keepers } from '#server/belongings';
import { commands } from '#server/commands';
import { seconds } from '#server/time';
import { startClient, type TestClient } from '#testing/client';
import { ServerLine } from '#testing/ServerLine';
import { CustomerMessageList } from './album/CustomerMessagePanel.ts';
import { CustomerModel, isDue } from './CustomerModel.ts';
import type { CustomerChatList } from './chat/CustomerChatList.ts';
import type { CustomerChatStrList } from './chat/CustomerChatStrList.ts';
import type { CustomerChatView } from './chat/CustomerChatView.ts';
import type { CustomerClothesTipsView } from './chat/CustomerClothesTipsView.ts';
import { rowState } from './chat/rowState.ts';

const SCISSORS = 3;
const MOONCAKE = 2113;

let game: TestClient;
let chat: CustomerChatView;
const toasts: string[] = [];
const model = () => App.getModel('CustomerModel');
const count = (id: number) => keepers.get(eItemType.ITEM)!.count(game.player, id);
const rows = () => chat.list.children as CustomerChatList[];
const last = () => rows().at(-1)!;
const says = (row: Group) => game.textOf(row);

beforeEach(async () => {
  game = await startClient();
  toasts.length = 0;
  App.getCtrl('CommCtrl').isPopup = false;
  vi.spyOn(App.TipsCtrl, 'popTip').mockImplementation(text => void toasts.push(text));
});
afterEach(() => vi.restoreAllMocks());

/** Waits until the guest has said all that she has to say. */
function listen(): void {
  const isWriting = () =>
    model().newMessage ||
    model()
      .getTopicList()
      .some(topic => !topic.messageList.every(isDue));
  for (let i = 0; i < 100 && isWriting(); i++) game.pass(1000);
  game.pass(3500);
}
const talk = (id: number) => {
  chat = game.openWindow<CustomerChatView>('CustomerChatView', [model().getTopicData(id) ?? { id }, true]);
  listen();
};
const answer = (option: number) => {
  game.tap(last().listOptions.children[option - 1]!);
  game.tap(last().btnReply);
  listen();
};
/** A coupon in place of an advert. */
const spendCoupon = () => {
  game.pass(600);
  game.tap(game.window<AdCouponBaseView>('AdCouponBaseView')!.btnAd);
  game.pass(600);
};

describe('a talk with somebody who doesn’t like questions', () => {
  beforeEach(() => {
    game.pass(1500);
    talk(SCISSORS);
    game.tap(last().btnKeep);
    listen();
  });

  it('breaks off after the wrong one, and goes well after a coupon', () => {
    const { listOptions } = last();
    game.tap(last().btnReply);
    expect(last().currentState).toBe('reply');
    // While all of them still flash.
    game.tap(listOptions.children[0]!);
    game.pass(200);
    const lit = (listOptions.children as CustomerChatStrList[]).filter(row => row.imgSelect.visible);
    expect(lit.map(row => row.itemIndex)).toEqual([0]);
    answer(1);
    expect([says(last()), model().getIsBreak(SCISSORS)]).toEqual(['信号不好。', true]);

    const quiz = rows().at(-2)!;
    expect([quiz.currentState, quiz.btnReply.visible, quiz.btnReplyAgain.visible]).toEqual(['reply', false, true]);
    game.tap(quiz.btnReplyAgain);
    spendCoupon();
    expect([model().getIsBreak(SCISSORS), last().data?.disabledOpts]).toEqual([false, [1]]);
    answer(1);
    expect(last().currentState).toBe('reply');
    answer(2);
    answer(1);
    expect(last().currentState).toBe('getItem');
    const before = count(MOONCAKE);
    toasts.length = 0;
    // On a slow line she taps again.
    const { id } = last().data!;
    for (let taps = 0; taps < 2; taps++) App.getCtrl('CustomerCtrl').CGuestSendMessage(id);
    game.pass(500);
    expect(toasts).toEqual([]);
    expect([count(MOONCAKE) - before, model().getIsEnd(SCISSORS), model().getIsThingItem(SCISSORS)]).toEqual([
      2,
      true,
      true,
    ]);
  });

  it.each([
    ['a server that tells it again', true],
    ['one that only tells how things are', undefined],
  ])('goes on where a broken line has swallowed what came of her answer: %s', (_, knowsRepeats) => {
    AppVars.knowsRepeats = knowsRepeats;
    ServerLine.isMute = true;
    answer(2);
    ServerLine.isMute = false;
    game.pass(12_000);
    listen();
    expect([last().currentState, last().btnReply.visible]).toEqual(['reply', true]);
    answer(1);
    expect(last().currentState).toBe('getItem');
  });

  it('gives its present once, however often it is begun anew', () => {
    answer(2);
    answer(1);
    game.tap(last().btnAccept);
    game.pass(500);
    const before = count(MOONCAKE);
    chat.scroller.scrollTo({ y: 0 }, 0);
    game.pass(100);
    game.tap(rows()[1]!.btnRechoose);
    spendCoupon();
    expect(rows()).toHaveLength(2);
    game.tap(last().btnReturn);
    listen();
    answer(2);
    answer(1);
    game.tap(last().btnAccept);
    game.pass(500);
    expect([count(MOONCAKE), model().getIsThingItem(SCISSORS)]).toEqual([before, false]);
  });
});

it('dresses a guest in what she has wished for', () => {
  const customer = game.player.state('customer');
  // Somebody may have begun to write already.
  const topics = customer.topics.filter(({ id }) => id !== SCISSORS);
  customer.topics = topics;
  for (const id of [3, 4])
    topics.push(STopic.create({ id, messageList: [{ ...topics[0]!.messageList[0]!, id: id * 100 + 9 }] }));
  topics[topics.length - 2]!.messageList[0]!.id = 305;
  commands.get('guest')!(game.player, []);
  game.pass(1500);
  talk(2);
  answer(1);
  expect([last().currentState, says(last())]).toEqual(['clothes', expect.stringContaining('粉色或甜美')]);
  game.tap(last().btnOutfit);
  game.pass(600);
  const picker = game.window<CustomerClothesTipsView>('CustomerClothesTipsView')!;
  game.tap(picker.btnOk);
  expect([toasts, game.window('CustomerClothesTipsView')]).toEqual([['未选择服装'], picker]);
  const sheet = useSheet(game, picker.viewItemSelector);
  sheet.open('连衣裙');
  sheet.tap(sheet.names()[0]!);
  ServerLine.isSlow = true;
  onTestFinished(() => {
    ServerLine.isSlow = false;
  });
  game.tap(picker.btnOk);
  game.pass(600);
  // On a slow line she asks nobody to dress her again.
  game.tap(last().btnOutfit);
  expect(game.window('CustomerClothesTipsView')).toBeNull();
  ServerLine.isSlow = false;
  game.pass(600);
  listen();
  // A dress alone is not what she has asked for, but the evening goes on.
  const wish = rows().find(row => row.data?.id === 204)!;
  expect([wish.currentState, wish.btnRematch.visible, last().currentState]).toEqual(['icon', true, 'thing']);
});

it('hears a vow only when the story has told that somebody marries', () => {
  const { player } = game;
  const ends = { 2: 209, 3: 305, 4: 409 };
  const others = player.state('customer').topics.filter(({ id }) => !(id in ends));
  const talks = Object.entries(ends).map(([id, last]) =>
    STopic.create({ id: Number(id), messageList: [SMessage.create({ id: last })] }),
  );
  player.state('customer').topics = [...others, ...talks];
  const hears = (sectionId: number) => {
    player.state('plot').sectionId = sectionId;
    commands.get('guest')!(player, []);
    return player.state('customer').topics.some(({ id }) => id === 6);
  };
  expect([hears(8), hears(9)]).toEqual([false, true]);
});

it('takes no more for a guest than she could wear', () => {
  const closet = game.player.state('closet').pieces.map(({ id }) => id);
  const topic = STopic.create({ id: 2, messageList: [SMessage.create({ id: 204 })] });
  game.player.state('customer').topics.push(topic);
  App.getCtrl('CustomerCtrl').CGuestSendMessage(204, undefined, closet);
  game.pass(50);
  expect(topic.messageList[0]!.clotheIds).toEqual([]);
});

const line = (id: number, wait: number) => SMessage.create({ id, time: seconds() + wait });

it('shows a guest write, also when she has more than one line to say', () => {
  model().onGuestTopicChange(STopic.create({ id: 2, messageList: [line(201, 0)] }));
  talk(2);
  for (const message of [line(203, 4), line(205, 9)]) model().onGuestMessageChange(message);
  const hopping = Array.from({ length: 10 }, () => {
    game.pass(100);
    return last().grpDots.children.findIndex(({ y }) => y < 10);
  });
  expect(new Set(hopping)).toEqual(new Set([0, 1, 2]));
});

it.each([
  ['a guest writes each line once, though more news comes meanwhile', true],
  ['who comes in as a line is due reads it once', false],
])('%s', (_, isThere) => {
  const told = line(203, 4);
  const shown: string[] = [];
  const watch = (ms: number) => {
    for (let i = 0; i < ms; i += 20) {
      game.pass(20);
      const text = rows().find(({ data }) => data?.id === told.id)?.labText.text;
      if (text && text !== shown.at(-1)) shown.push(text);
    }
  };
  model().onGuestTopicChange(STopic.create({ id: 2, messageList: [line(201, 0)] }));
  talk(2);
  if (!isThere) game.tap(chat.btnClose);
  // In the middle of a second.
  game.pass(1500 - (Date.now() % 1000));
  told.time = seconds() + 4;
  model().onGuestMessageChange(told);
  watch(600);
  model().onGuestMessageChange(line(205, 60));
  watch(2000);
  if (!isThere) chat = App.ViewMgr.open<CustomerChatView>(App.ViewConf.CustomerChatView, [model().getTopicData(2)])!;
  watch(3000);
  expect([shown[0], shown.at(-1)]).toEqual(['要', '要野生的！被鸟啄过一口的那种。']);
  expect(shown).toEqual(shown.toSorted((a, b) => a.length - b.length));
});

it('goes on from the line that the player has sped up', () => {
  game.player.state('customer').topics.push(STopic.create({ id: 6, messageList: [line(607, 40), line(608, 46)] }));
  const time = () => game.player.state('speedUp').seconds;
  const before = time();
  // On a slow line she taps again.
  for (let taps = 0; taps < 2; taps++) App.getCtrl('CustomerCtrl').CGuestMessageAcc(607);
  game.pass(50);
  const { messageList } = game.player.state('customer').topics.at(-1)!;
  expect([before - time(), messageList.map(message => message.time - seconds())]).toEqual([40, [0, 6]]);
});

it.each<[string, number, Partial<SMessage>, boolean, string]>([
  ['a line that is due', 1, { time: 1 }, false, 'custom'],
  ['a quiz', 4, {}, false, 'reply'],
  ['a wrong answer', 4, { option: 1 }, false, 'oneself'],
  ['a wrong answer that broke it off', 4, { option: 1 }, true, 'reply'],
  ['a right one before that', 4, { option: 1, isCorrect: 1 }, true, 'oneself'],
  ['a wish', 6, {}, false, 'clothes'],
  ['wrong clothes that broke it off', 6, { clotheIds: [1] }, true, 'clothes'],
  ['other wrong clothes', 6, { clotheIds: [1] }, false, 'icon'],
])('shows %s', (_, type, message, isBroken, state) => {
  expect(rowState(type, { id: 1, ...message }, isBroken)).toBe(state);
});

it('has a note for each talk, whatever came last', async () => {
  // Nobody has written to her.
  await startClient({ player: 'new' });
  const note = new CustomerMessageList();
  const empty = Object.values(App._C.find('GuestMessageConf')).filter(({ id, topicId }) => {
    note.data = STopic.create({ id: topicId, messageList: [line(id, 0)] });
    return !note.labText.text;
  });
  expect(empty).toEqual([]);
});

it('tells of each line when it is due, and of none that was called back', () => {
  model().onGuestTopicChange(STopic.create({ id: 1, messageList: [line(101, 0)] }));
  const heard: number[] = [];
  model().addEventListen(CustomerModel.GUEST_MESSAGE_CHANGE, ({ id }) => id < 200 && heard.push(id), heard);
  for (const message of [line(102, 5), line(103, 10), line(106, 20)]) model().onGuestMessageChange(message);
  heard.length = 0;
  game.pass(12_000);
  expect(heard).toEqual([102, 103]);
  model().onGuestRecallMessageChange({ message: line(102, 0) });
  game.pass(12_000);
  expect(heard).toEqual([102, 103]);
});
