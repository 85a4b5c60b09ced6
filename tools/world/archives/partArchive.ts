import { type Zippable, zipSync } from 'fflate';
import { SCRAMBLE } from '#engine/skeleton/partArchive';
import { ZIP_OPTIONS } from './cfg.ts';

/** Enough that the file is no ZIP to a curious eye. */
const SCRAMBLED = 512;

/** The files of one or more skeletons as an avatar part archive. */
export function encodePartArchive(files: Record<string, Uint8Array>): Uint8Array {
  const entries: Zippable = {};
  for (const [name, content] of Object.entries(files))
    entries[name] = [content, { level: name.endsWith('.png') ? 0 : 9 }];
  const payload = zipSync(entries, ZIP_OPTIONS);
  const length = Math.min(SCRAMBLED, payload.length);
  const archive = Buffer.alloc(2 + 8 + payload.length);
  archive.writeUInt16LE(8, 0);
  archive.writeUInt32LE(0, 2);
  archive.writeUInt32LE(length, 6);
  archive.set(payload, 10);
  for (let i = 10; i < 10 + length; i++) archive[i]! ^= SCRAMBLE;
  return archive;
}
