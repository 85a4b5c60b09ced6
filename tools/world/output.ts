import { readFileSync } from 'node:fs';
import { access, readFile, rm } from 'node:fs/promises';
import { join } from 'node:path';
import type { ResourceData } from '#engine/assets/sheetFormat';
import { hash, writeAtomically } from './cache.ts';

/** How a file stands in the resource lists; one without a type is found through another file. */
export type Listing = Partial<Pick<ResourceData, 'type' | 'scale9'>>;
type Content = string | Uint8Array;

/** The folder that the client loads from. Files are made again only when what they are made from has changed. */
export class Output {
  private readonly made = new Map<string, Made>();

  private constructor(
    readonly folder: string,
    private readonly before: Map<string, Made>,
  ) {}

  static async open(folder: string) {
    const text = await readFile(join(folder, LEDGER), 'utf8').catch(() => '{}');
    return new Output(folder, new Map(Object.entries(JSON.parse(text))));
  }

  /** Files that are made together. The key stands for everything that they are made from. */
  async files<Url extends string>(
    step: string,
    key: string,
    files: Record<Url, Listing>,
    make: () => Promise<Record<Url, Content>>,
  ) {
    const urls = Object.keys(files) as Url[];
    const known = await Promise.all(
      urls.map(async url => this.before.get(url)?.key === key && (await exists(join(this.folder, url)))),
    );
    if (known.includes(false)) {
      const contents = await make();
      await Promise.all(urls.map(url => writeAtomically(join(this.folder, url), contents[url])));
    }
    for (const url of urls) this.made.set(url, { key, step, ...files[url] });
  }

  /** A file that costs nothing to make. */
  file(step: string, url: string, content: Content, listing: Listing = {}) {
    return this.files(step, hash(content), { [url]: listing }, async () => ({ [url]: content }));
  }

  /** Removes what is no longer made. Files of steps that did not run, or not without a fault, stay. */
  async removeStale(clean: (step: string) => boolean) {
    for (const [url, file] of this.before) {
      if (this.made.has(url)) continue;
      if (clean(file.step)) await rm(join(this.folder, url), { force: true });
      else this.made.set(url, file);
    }
  }

  /** Removes all files of a step but these. */
  async keepOnly(step: string, urls: ReadonlySet<string>) {
    for (const [url, file] of this.made) {
      if (file.step !== step || urls.has(url)) continue;
      this.made.delete(url);
      await rm(join(this.folder, url), { force: true });
    }
  }

  async save() {
    const sorted = [...this.made].sort(([a], [b]) => (a < b ? -1 : 1));
    await writeAtomically(join(this.folder, LEDGER), JSON.stringify(Object.fromEntries(sorted)));
  }

  urls(): string[] {
    return [...this.made.keys()].sort();
  }

  /** Changes with what the file is made from. */
  keyOf(url: string): string {
    return this.made.get(url)!.key;
  }

  /** Icons come last: they are loaded by their URL and may share a stem, which then gets the folder's name before it. */
  resources(): ResourceData[] {
    const last = (url: string) => (url.startsWith('assets/icon/') ? 1 : 0);
    const urls = [...this.made]
      .filter(([, file]) => file.type)
      .sort(([a], [b]) => last(a) - last(b) || (a < b ? -1 : 1));
    const names = new Set<string>();
    return urls.map(([url, { type, scale9 }]) => {
      const parts = url.split('/');
      let name = parts.pop()!.replace(/\.(?=[^.]*$)/, '_');
      while (names.has(name) && parts.length) name = `${parts.pop()}_${name}`;
      names.add(name);
      return { name, type: type!, url, ...(scale9 && { scale9 }) };
    });
  }
}

interface Made extends Listing {
  key: string;
  step: string;
}

/** Lies in the folder and tells the next build what is there. */
const LEDGER = '.ledger.json';

/** A number that changes with the key. */
export const versionOf = (key: string) => Number.parseInt(hash(key).slice(0, 6), 16);

/** The version of every file in a built world. */
export function versionsIn(folder: string): Record<string, number> {
  const made: Record<string, Made> = JSON.parse(readFileSync(join(folder, LEDGER), 'utf8'));
  return Object.fromEntries(Object.entries(made).map(([url, { key }]) => [url, versionOf(key)]));
}

const exists = (file: string) =>
  access(file).then(
    () => true,
    () => false,
  );
