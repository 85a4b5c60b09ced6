import { type Bytes, type Later, type ReadFile, whenThere } from './files.ts';
import { ZipReader } from './ZipReader.ts';

/** Small files that travel together in one: whoever needs one of them will need the others. */
export class FilePacks {
  /** A file's URL to that of its pack. */
  private readonly packs = new Map<string, string>();
  private readonly opened = new Map<string, Later<ZipReader>>();

  add(pack: string, files: Iterable<string>): void {
    for (const file of files) this.packs.set(file, pack);
  }

  /** Makes known what a pack holds that no list has told of. */
  async open(pack: string, read: ReadFile): Promise<void> {
    this.add(pack, (await this.fetch(pack, read)).names);
  }

  has(file: string): boolean {
    return this.packs.has(file);
  }

  /** The bytes of a file that is in a pack. Its pack is fetched once. */
  read(file: string, read: ReadFile): Later<Bytes> {
    const pack = this.fetch(this.packs.get(file)!, read);
    return pack instanceof Promise ? pack.then(zip => zip.take(file)) : pack.take(file);
  }

  private fetch(pack: string, read: ReadFile): Later<ZipReader> {
    const known = this.opened.get(pack);
    if (known) return known;
    const bytes = read(pack);
    const zip = bytes instanceof Promise ? bytes.then(there => new ZipReader(there)) : new ZipReader(bytes);
    this.opened.set(pack, zip);
    // One that could not be had is asked for again.
    whenThere(
      () => zip,
      () => {},
      () => this.opened.delete(pack),
    );
    return zip;
  }
}
