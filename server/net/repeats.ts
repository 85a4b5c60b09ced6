import { ProtoMap } from '#proto/ProtoMap';
import type { RequestEntry } from '#proto/ProtoMapEntry';
import { isInPassing, isQuestion } from '#proto/requestKinds';
import type { Player } from '../Player.ts';
import type { PlayerFile } from '../Store.ts';
import { type KeptPush, keep, pushAgain, toText } from './keptPushes.ts';

/** What a request has done. It stands in her file, so that a restart of the server does nothing twice. */
export interface Done {
  serial: number;
  /** Its kind: another page of hers may have used the same number. Files from before she could have several don't know it. */
  id?: number;
  /** When, in milliseconds. */
  at?: number;
  pushes: KeptPush[];
  reply?: string;
}

/** They tell what has happened, not how things are. */
const NEWS: readonly number[] = [ProtoMap.commAwardList.id, ProtoMap.commTipmsg.id];

/** A page repeats nothing that is older than ten minutes; what it sends is on its way for a moment. */
const REPEATED = 11 * 60_000;
/** On another one she hardly asks for more meanwhile. */
const MOST = 100;

/**
 * Her line may break before she hears what a request has done: then she sends it again, with its old number, which is lower
 * than that of her log-in. She is told the same once more, and nothing is done.
 */
export function once(player: Player, entry: RequestEntry, serial: number, act: () => object | undefined) {
  if (isInPassing(entry) || isQuestion(entry)) return act();
  const { id } = entry;
  const all = doneFor(player.file);
  const isLate = serial < player.login;
  // It may change what she has been told since she came, and nobody may hear its answer: her page may have begun anew.
  if (isLate) player.beatsToNews = 2;
  const before = isLate && all.findLast(one => one.serial === serial && (one.id ?? id) === id);
  if (before) return tellAgain(player, entry, before);
  const done: Done = { serial, id, at: Date.now(), pushes: [] };
  all.push(done);
  if (all.length > MOST) all.shift();
  // The rest she is told anew as she comes; her file would grow with it.
  player.overhear = (push, body) => !player.knows.has(push.id) && done.pushes.push(keep(push, body));
  try {
    const reply = act();
    if (reply && entry.response) done.reply = toText(entry.response.encode(reply));
    return reply;
  } finally {
    player.overhear = null;
  }
}

/** What her pages may still repeat. */
function doneFor(file: PlayerFile): Done[] {
  const { told = {} } = file.asked ?? {};
  delete file.asked;
  file.done ??= Object.entries(told).map(([serial, one]) => ({ serial: Number(serial), ...one }));
  const now = Date.now();
  // Those from before they had a time are as old as this moment.
  for (const one of file.done) one.at ??= now;
  file.done = file.done.filter(({ at = now }) => now - at <= REPEATED);
  return file.done;
}

/** What she has been told anew as she came may have changed since. */
function tellAgain(player: Player, { response }: RequestEntry, { pushes, reply }: Done): object | undefined {
  for (const push of pushes) if (!player.knows.has(push.id)) pushAgain(push, player.link);
  return reply === undefined ? undefined : response?.decode(Buffer.from(reply, 'base64'));
}

/** While she is told all that she must know: each kind of push. Her purse comes as a whole then. */
export function noteKinds(player: Player, enter: () => void): void {
  player.knows.add(ProtoMap.actorUpdateProp.id);
  player.overhear = ({ id }) => !NEWS.includes(id) && player.knows.add(id);
  enter();
  player.overhear = null;
}
