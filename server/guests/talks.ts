import { eGuestMessage as KIND } from '#config/guestMessages';
import type { Award } from '#config/rows/award';
import { eUnlock } from '#config/rows/mainUI';
import type { GuestSearch } from '#game/module/dressUp/DressUpModel';
import { SMessage, STopic } from '#proto/gen/guest';
import { ProtoMap } from '#proto/ProtoMap';
import type { Start } from '../feature.ts';
import type { Player } from '../Player.ts';
import { isMet } from '../systems.ts';
import { table } from '../tables.ts';
import { DAY, HOUR, seconds } from '../time.ts';
import { fits, isAnswered, isLast, isRight, isSpoken, nextOf, rowOf } from './answers.ts';

const NOTES = [11, 14, 17, 12, 15, 18, 13, 16, 19];
const TALKS = [1, 5, 3, 4, 2, 6];
/** Somebody sends a note, then somebody sits down and talks. */
const TURNS = NOTES.flatMap((note, i) => [note, ...TALKS.slice(i, i + 1)]);
/** What the story tells first, by its section: that somebody marries. */
const TOLD: Record<number, number> = { 6: 8 };
/** So long nobody writes after the last word: each evening has its guest. */
const QUIET = 3 * HOUR;
/** It comes the day after this talk. */
const POSTCARD = { talk: 20, after: 4 };

/** Writing takes time, and some things have to happen first. */
const WAITS: Record<number, number> = { 107: 75, 209: 20, 309: 45, 409: 20, 508: 90, 607: 30 };
const writingTime = (id: number) => WAITS[id] ?? 3 + Math.ceil((rowOf(id)!.content?.[0]?.length ?? 0) / 10);

const firstOf = (topicId: number) => topicId * 100 + 1;

/** Whoever has played for weeks has read all notes and has had two talks; somebody is writing to her now. */
export function firstTalks(start: Start): STopic[] {
  return start === 'new' ? [] : [...NOTES, 1, 5].map((id, i, all) => past(id, seconds() - (all.length - i) * DAY));
}

/** A conversation that went well. */
function past(id: number, began: number): STopic {
  const topic = STopic.create({ id, exitTime: began + DAY / 2 });
  for (let next = firstOf(id), time = began; !isLast(next); time += 20) {
    const message = SMessage.create({ id: next, time });
    const { type, options = [], item } = rowOf(next)!;
    if (type === KIND.CLOTHES) message.clotheIds = (item as GuestSearch[]).map(anyFor);
    message.option = options.length ? options.findIndex((_, i) => isRight(rowOf(next)!, i + 1, [])) + 1 : 0;
    message.isCorrect = isSpoken(rowOf(next)!) ? 0 : 1;
    topic.messageList.push(message);
    next = nextOf(message);
  }
  return topic;
}
const anyFor = (wish: GuestSearch) => Object.values(table('ClosetConf')).find(piece => fits(piece, wish))!.id;

/** Whose turn it is to write next, when it has been quiet for long enough. */
export function writeNext(player: Player): void {
  const { topics } = player.state('customer');
  const isTold = (id: number) => !TOLD[id] || isMet(player, eUnlock.STORY, [TOLD[id]]);
  const next = TURNS.find(id => !topics.some(topic => topic.id === id) && isTold(id));
  if (!next || topics.some(isRunning)) return;
  const said = topics.map(({ messageList }) => messageList.at(-1)!.time);
  if (seconds() >= Math.max(0, ...said) + QUIET) begin(player, next);
}

export function sendPostcard(player: Player): void {
  const { topics } = player.state('customer');
  const isTold = topics.some(topic => topic.id === POSTCARD.after && !isRunning(topic));
  if (isTold && !topics.some(({ id }) => id === POSTCARD.talk)) begin(player, POSTCARD.talk);
}

function isRunning({ messageList }: STopic): boolean {
  const last = messageList.at(-1)!;
  return !isAnswered(last) || !isLast(nextOf(last));
}

function begin(player: Player, id: number): void {
  const topic = STopic.create({ id, messageList: spoken(firstOf(id), seconds()) });
  player.state('customer').topics.push(topic);
  player.push(ProtoMap.guestTopic, topic);
}

/** All that is said until it is her turn, the first of it at this time. */
function spoken(first: number, time: number): SMessage[] {
  const said: SMessage[] = [];
  for (let id = first, at = time; !isLast(id) && isSpoken(rowOf(id)!); id = nextOf(said.at(-1)!)) {
    // A notice comes with the line before it.
    if (said.length && rowOf(id)!.type === KIND.LINE) at += writingTime(id);
    said.push(SMessage.create({ id, time: at }));
  }
  return said;
}

/** What follows an answer. */
export function goOn(player: Player, topic: STopic, answer: SMessage): void {
  const next = nextOf(answer);
  if (isLast(next)) return;
  const row = rowOf(next)!;
  const said = spoken(next, seconds() + (row.type === KIND.LINE ? writingTime(next) : 0));
  const { type } = rowOf(answer.id)!;
  // After her choices the client waits to hear whose turn it is.
  const isChoice = type === KIND.QUESTION || type === KIND.QUIZ;
  if (!said.length && isChoice) said.push(SMessage.create({ id: next, time: seconds() }));
  for (const message of said) {
    topic.messageList.push(message);
    player.push(ProtoMap.guestMessage, message);
  }
}

/** The message that waits for her answer, if any does. */
export function turnOf({ messageList }: STopic): number | undefined {
  const last = messageList.at(-1)!;
  if (last.time > seconds() + 1) return undefined;
  return isAnswered(last) ? nextOf(last) : last.id;
}

/** She may answer once more: the wrong choices are closed, and what came of them is forgotten. */
export function recall(player: Player, id: number, isOffered: (message: SMessage) => boolean): boolean {
  const topic = player.state('customer').topics.find(one => one.id === rowOf(id)?.topicId);
  const at = topic?.messageList.findIndex(message => message.id === id) ?? -1;
  const before = topic?.messageList[at];
  if (!topic || !before || !isAnswered(before) || !isOffered(before)) return false;
  const { time, option, disabledOpts } = before;
  const isQuiz = rowOf(id)!.type === KIND.QUIZ;
  const message = SMessage.create({ id, time, disabledOpts: isQuiz ? [...disabledOpts, option] : [] });
  topic.messageList.splice(at, topic.messageList.length, message);
  player.push(ProtoMap.guestRecallMessage, { message });
  return true;
}

export const giftOf = (id: number): Award => rowOf(id)!.item as Award;
