import { ProtoMap } from '#proto/ProtoMap';
import type { RequestEntry } from '#proto/ProtoMapEntry';
import { isInPassing, isQuestion } from '#proto/requestKinds';
import type { Player } from '../Player.ts';
import type { PlayerFile } from '../Store.ts';
import { type KeptPush, keep, pushAgain, toText } from './keptPushes.ts';

/** What she has asked for last. It stands in her file, so that a restart of the server does nothing twice. */
export interface Asked {
  /** The highest number of a request of hers. */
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

/** Numbers run on as long as her page is open: a log-in that isn't above the last one comes from a page started anew. */
export function beginLine(file: PlayerFile, login: number): void {
  if (login <= (file.asked?.last ?? -1)) file.asked = { last: login, told: {} };
}

/**
 * Her line may break before she hears what a request has done: then she sends it again, with its old number. She is told the
 * same once more, and nothing is done.
 */
export function once(player: Player, entry: RequestEntry, serial: number, act: () => object | undefined) {
  if (isInPassing(entry) || isQuestion(entry)) return act();
  player.file.asked ??= { last: -1, told: {} };
  const { asked } = player.file;
  if (serial <= asked.last) return tellAgain(player, entry, asked.told[serial]);
  const told: Told = { pushes: [] };
  asked.last = serial;
  asked.told[serial] = told;
  const [oldest, ...others] = Object.keys(asked.told);
  if (others.length >= MOST) delete asked.told[Number(oldest)];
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
  return told?.reply === undefined ? undefined : response?.decode(Buffer.from(told.reply, 'base64'));
}

/** While she is told all that she must know: each kind of push. Her purse comes as a whole then. */
export function noteKinds(player: Player, enter: () => void): void {
  player.knows.add(ProtoMap.actorUpdateProp.id);
  player.overhear = ({ id }) => !NEWS.includes(id) && player.knows.add(id);
  enter();
  player.overhear = null;
}
