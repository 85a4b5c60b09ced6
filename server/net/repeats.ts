import { ProtoMap } from '#proto/ProtoMap';
import type { RequestEntry } from '#proto/ProtoMapEntry';
import { isInPassing, isQuestion } from '#proto/requestKinds';
import type { Player } from '../Player.ts';
import type { PlayerFile } from '../Store.ts';
import { type KeptPush, keep, pushAgain, toText } from './keptPushes.ts';

/** What a page of hers has asked for last. It stands in her file, so that a restart of the server does nothing twice. */
export interface Page {
  /** The highest number that was heard from it, of whatever kind. */
  heard: number;
  /** The highest number of a request that was dealt with. */
  last: number;
  /** By their numbers: all that she was told then. */
  told: Record<number, Told>;
}

interface Told {
  pushes: KeptPush[];
  reply?: string;
}

/** They tell what has happened, not how things are. */
const NEWS: readonly number[] = [ProtoMap.commAwardList.id, ProtoMap.commTipmsg.id];

/** A client has never so many on their way. */
const MOST = 40;

/** She may play on several phones by turns. */
const PAGES = 3;

/**
 * She logs in. Nothing tells which of her pages this is but its numbers, which run on as long as it is open: so it is the one
 * that was heard of right below this one, else a page started anew. The one in use stands first.
 */
export function beginLine(player: Player, login: number): void {
  const pages = pagesOf(player.file);
  const [known] = pages.filter(({ heard }) => heard < login).sort((one, other) => other.heard - one.heard);
  const page = known ?? { heard: login, last: login, told: {} };
  player.isBack = page === known;
  player.wasElsewhere = player.isBack && page !== pages[0];
  player.file.pages = [page, ...pages.filter(other => other !== page)].slice(0, PAGES);
}

/** Files from before she could have several know one. */
function pagesOf(file: PlayerFile): Page[] {
  const { asked } = file;
  delete file.asked;
  file.pages ??= asked ? [{ heard: asked.last, ...asked }] : [];
  return file.pages;
}

function pageOf({ file }: Player): Page {
  const pages = pagesOf(file);
  if (!pages.length) pages.push({ heard: -1, last: -1, told: {} });
  return pages[0]!;
}

export function heardFrom(player: Player, serial: number): void {
  const page = pageOf(player);
  page.heard = Math.max(page.heard, serial);
}

/**
 * Her line may break before she hears what a request has done: then she sends it again, with its old number. She is told the
 * same once more, and nothing is done.
 */
export function once(player: Player, entry: RequestEntry, serial: number, act: () => object | undefined) {
  if (isInPassing(entry) || isQuestion(entry)) return act();
  const page = pageOf(player);
  if (serial <= page.last) return tellAgain(player, entry, page.told[serial]);
  const told: Told = { pushes: [] };
  page.last = serial;
  page.told[serial] = told;
  const [oldest, ...others] = Object.keys(page.told);
  if (others.length >= MOST) delete page.told[Number(oldest)];
  // The rest she is told anew as she comes; her file would grow with it.
  player.overhear = (push, body) => !player.knows.has(push.id) && told.pushes.push(keep(push, body));
  try {
    const reply = act();
    if (reply && entry.response) told.reply = toText(entry.response.encode(reply));
    return reply;
  } finally {
    player.overhear = null;
  }
}

/** What she has been told anew as she came may have changed since. */
function tellAgain(player: Player, { response }: RequestEntry, told: Told | undefined): object | undefined {
  for (const push of told?.pushes ?? []) if (!player.knows.has(push.id)) pushAgain(push, player.link);
  // What she has done on another page since counts.
  if (player.wasElsewhere) player.afterReply.push(() => player.game.welcome(player));
  return told?.reply === undefined ? undefined : response?.decode(Buffer.from(told.reply, 'base64'));
}

/** While she is told all that she must know: each kind of push. Her purse comes as a whole then. */
export function noteKinds(player: Player, enter: () => void): void {
  player.knows.add(ProtoMap.actorUpdateProp.id);
  player.overhear = ({ id }) => !NEWS.includes(id) && player.knows.add(id);
  enter();
  player.overhear = null;
}
