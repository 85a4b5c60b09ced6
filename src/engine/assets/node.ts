import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { ReadFile } from './files.ts';

/** For tests and tools: the files of a folder, read at once. */
export function filesIn(folder: string): ReadFile {
  return url => new Uint8Array(readFileSync(join(folder, url.replace(/[?#].*/, ''))));
}
