import { createHash } from 'node:crypto';
import { mkdir, readFile, rename, rm, stat, utimes, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { filesIn } from './sources.ts';

export function hash(...parts: (string | Uint8Array)[]): string {
  const sum = createHash('sha1');
  for (const part of parts) sum.update(part).update('\0');
  return sum.digest('hex');
}

/** Several builds may run at once, and readers must never see half a file. */
export async function writeAtomically(file: string, data: string | Uint8Array) {
  const draft = `${file}.${process.pid}.${Math.random().toString(36).slice(2)}.tmp`;
  await mkdir(dirname(file), { recursive: true });
  await writeFile(draft, data);
  for (let tries = 0; ; tries++) {
    try {
      return await rename(draft, file);
    } catch (error) {
      // Windows refuses as long as somebody reads the file that is replaced, or another build writes it.
      if ((error as NodeJS.ErrnoException).code !== 'EPERM' || tries === 100) throw error;
      await sleep(20);
    }
  }
}

/** Results by the hash of what they were made from. */
export class Cache {
  constructor(readonly folder: string) {}

  async get(key: string, make: () => Promise<Uint8Array>): Promise<Buffer> {
    return readFile(await this.file(key, make));
  }

  /** The file that holds the result. */
  async file(key: string, make: () => Promise<Uint8Array>): Promise<string> {
    const file = join(this.folder, key.slice(0, 2), key.slice(2));
    const now = new Date();
    const known = await utimes(file, now, now).then(
      () => true,
      () => false,
    );
    if (!known) await writeAtomically(file, await make());
    return file;
  }

  /** Removes what no build has asked for in the last days. */
  async sweep(days = 3) {
    const limit = Date.now() - days * 24 * 3600 * 1000;
    for (const file of await filesIn(this.folder)) {
      // Other builds add and remove files meanwhile.
      const last = (await stat(file).catch(() => undefined))?.mtimeMs;
      if (last && last < limit) await rm(file, { force: true });
    }
  }
}
