import { protosById } from '#proto/ProtoMap';
import type { PushEntry } from '#proto/ProtoMapEntry';
import type { Link } from './Player.ts';
import type { PlayerFile } from './Store.ts';

/** What was pushed to somebody who was away. */
export interface Letter {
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
      file.letters = [...(file.letters ?? []), toLetter(entry, body)].slice(-MOST);
    },
    close() {},
  };
}

export function deliver(file: PlayerFile, link: Link): void {
  const { letters = [] } = file;
  delete file.letters;
  for (const letter of letters) read(letter, link);
}

export function toLetter({ id, response }: PushEntry, body: object): Letter {
  return { id, body: toText(response.encode(body)) };
}

export function read({ id, body }: Letter, link: Link): void {
  const entry = protosById[id] as PushEntry;
  link.push(entry, entry.response.decode(Buffer.from(body, 'base64')));
}

export const toText = (bytes: Uint8Array) => Buffer.from(bytes).toString('base64');
