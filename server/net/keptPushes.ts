import { protosById } from '#proto/ProtoMap';
import type { PushEntry } from '#proto/ProtoMapEntry';
import type { Link } from '../Player.ts';
import type { PlayerFile } from '../Store.ts';

/** What was pushed to somebody who was away. */
export interface KeptPush {
  id: number;
  /** The message as it goes over the wire, in base 64. */
  body: string;
}

/** More than the oldest of these nobody misses. */
const MOST = 200;

/** The way to somebody who is away: what is pushed waits in her file. */
export function letterbox(file: PlayerFile): Link {
  return {
    push(entry, body) {
      file.letters = [...(file.letters ?? []), keep(entry, body)].slice(-MOST);
    },
    close() {},
  };
}

export function deliver(file: PlayerFile, link: Link): void {
  const { letters = [] } = file;
  delete file.letters;
  for (const push of letters) pushAgain(push, link);
}

export function keep({ id, response }: PushEntry, body: object): KeptPush {
  return { id, body: toText(response.encode(body)) };
}

export function pushAgain({ id, body }: KeptPush, link: Link): void {
  const entry = protosById[id];
  // It may have been kept before an update that knows no such message any more.
  if (entry?.type === 2) link.push(entry, entry.response.decode(Buffer.from(body, 'base64')));
}

export const toText = (bytes: Uint8Array) => Buffer.from(bytes).toString('base64');
