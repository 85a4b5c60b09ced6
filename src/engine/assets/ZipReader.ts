import { unzip, unzipSync } from 'fflate';
import { type Bytes, toText } from './files.ts';

/** The files in a ZIP archive, unpacked one by one when they are asked for. */
export class ZipReader {
  /** In the archive's order. */
  readonly names: readonly string[];

  /** Fails for bytes that are no ZIP archive. */
  constructor(private readonly bytes: Bytes) {
    const names: string[] = [];
    unzipSync(bytes, { filter: ({ name }) => !names.push(name) });
    this.names = names;
  }

  /** At once, for files that are small or not packed. */
  take(name: string): Bytes {
    const file = unzipSync(this.bytes, { filter: entry => entry.name === name })[name];
    if (!file) throw new Error(`The archive has no ${name}`);
    return file as Bytes;
  }

  /** Large ones are unpacked beside the game's own thread. */
  read(name: string): Promise<Bytes> {
    return new Promise((resolve, reject) =>
      unzip(this.bytes, { filter: file => file.name === name }, (error, files) => {
        if (files?.[name]) resolve(files[name] as Bytes);
        else reject(error ?? new Error(`The archive has no ${name}`));
      }),
    );
  }

  async readText(name: string): Promise<string> {
    return toText(await this.read(name));
  }
}
