import { eMailAttStatus, eMailDellType, eMailGetType, eMailStatus, eMailType } from '#config/mailTypes';
import type { Award } from '#config/rows/award';
import { eUnlock } from '#config/rows/mainUI';
import { SystemInfo } from '#config/SystemInfo';
import { ProtoMap } from '#proto/ProtoMap';
import { award } from '../belongings.ts';
import { commands } from '../commands.ts';
import { feature, on } from '../feature.ts';
import { LETTERS, type Letter } from '../neighbours/townLetters.ts';
import type { Player } from '../Player.ts';
import { built, isMet } from '../systems.ts';
import { seconds } from '../time.ts';

declare module '../feature.ts' {
  interface PlayerState {
    mail: MailState;
  }
}

export interface MailState {
  mails: Mail[];
  lastId: number;
  /** The places of the town's letters that she has had. */
  written: number[];
}

interface Mail {
  /** A plain number: the file is JSON, which has no others. */
  id: number;
  title: string;
  text: string;
  gifts: readonly Award[];
  cameAt: number;
  /** 0: kept for ever. */
  endsAt: number;
  isRead: boolean;
  isCollected: boolean;
}

built.add(SystemInfo.MAIL);

/** Letters from everybody, with gifts. */
export default feature({
  name: 'mail',
  create(start) {
    const state: MailState = { mails: [], lastId: 0, written: [] };
    for (const letter of start === 'played' ? LETTERS : LETTERS.slice(0, 1)) write(state, letter);
    return state;
  },

  age(state, by) {
    for (const mail of state.mails) {
      mail.cameAt -= by;
      if (mail.endsAt) mail.endsAt -= by;
    }
  },

  /** Somebody writes each day, as long as there is anything to say. */
  newDay(player) {
    const state = player.state('mail');
    const next = LETTERS.find(
      ({ section }, i) => !state.written.includes(i) && (!section || isMet(player, eUnlock.STORY, [section])),
    );
    if (next) tell(player, [write(state, next)]);
  },

  enter(player) {
    const now = seconds();
    player.state('mail').mails = player.state('mail').mails.filter(mail => !isOver(mail, now));
    player.push(ProtoMap.mailList, { list: player.state('mail').mails.map(toMessage), isClear: true });
  },

  beat(player) {
    const now = seconds();
    remove(player, mail => isOver(mail, now));
  },

  requests: [
    on(ProtoMap.mailRead, (player, { mailIds }) => {
      const unread = chosen(player, mailIds).filter(mail => !mail.isRead);
      for (const mail of unread) mail.isRead = true;
      tell(player, unread);
    }),
    on(ProtoMap.mailGetAtt, (player, { type, mailIds }) => {
      const mails = type === eMailGetType.get_all_att ? player.state('mail').mails : chosen(player, mailIds);
      const full = mails.filter(holdsGifts);
      for (const mail of full) mail.isCollected = mail.isRead = true;
      tell(player, full);
      if (full.length) award(player, full.flatMap(mail => mail.gifts)); // biome-ignore format: one step
    }),
    on(ProtoMap.mailDelete, (player, { type, mailIds }) => {
      // What was never collected isn't thrown away with the rest.
      if (type === eMailDellType.del_all_read_or_get) remove(player, mail => mail.isRead && !holdsGifts(mail));
      else remove(player, mail => mailIds.includes(BigInt(mail.id)));
    }),
  ],
});

/** Writes to a player, who finds the letter in her mailbox whenever she comes. */
export function sendMail(player: Player, letter: Letter): void {
  tell(player, [put(player.state('mail'), letter)]);
}

/** "@mail 3" sends the third of the letters again. */
commands.set('mail', (player, [number]) => {
  const letter = LETTERS[Number(number ?? 1) - 1];
  if (letter) sendMail(player, letter);
});

function write(state: MailState, letter: (typeof LETTERS)[number]): Mail {
  state.written.push(LETTERS.indexOf(letter));
  return put(state, letter);
}

function put(state: MailState, { title, text, gifts = [], lasts = 0 }: Letter): Mail {
  const cameAt = seconds();
  const endsAt = lasts && cameAt + lasts;
  const mail = { id: ++state.lastId, title, text, gifts, cameAt, endsAt, isRead: false, isCollected: false };
  state.mails.push(mail);
  return mail;
}

const isOver = ({ endsAt }: Mail, now: number) => endsAt > 0 && endsAt <= now;
const holdsGifts = ({ gifts, isCollected }: Mail) => gifts.length > 0 && !isCollected;

function chosen(player: Player, ids: readonly bigint[]): Mail[] {
  return player.state('mail').mails.filter(({ id }) => ids.includes(BigInt(id)));
}

function remove(player: Player, isGone: (mail: Mail) => boolean): void {
  const { mails } = player.state('mail');
  const gone = mails.filter(isGone);
  if (!gone.length) return;
  player.state('mail').mails = mails.filter(mail => !gone.includes(mail));
  player.push(ProtoMap.mailSDelete, { mailIds: gone.map(({ id }) => BigInt(id)) });
}

function tell(player: Player, mails: readonly Mail[]): void {
  if (mails.length) player.push(ProtoMap.mailList, { list: mails.map(toMessage) });
}

function toMessage({ id, title, text, gifts, cameAt, endsAt, isRead, isCollected }: Mail) {
  return {
    mailId: BigInt(id),
    mailType: eMailType.normal,
    status: isRead ? eMailStatus.has_read : eMailStatus.no_read,
    receiveTime: cameAt,
    expiredTime: endsAt,
    title,
    content: text,
    attStatus: isCollected ? eMailAttStatus.has_get : eMailAttStatus.no_get,
    attachmentList: [...gifts],
  };
}
