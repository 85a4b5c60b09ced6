import { clock } from '#engine';
import type { Bytes } from '#engine/assets/files';
import { ZipReader } from '#engine/assets/ZipReader';

export type ConfigValue = boolean | number | string | null | undefined | ConfigValue[] | ConfigRecord;
export interface ConfigRecord {
  [key: string]: ConfigValue;
}

/** A container whose reading was interrupted, and the tag of the member that comes next. */
interface Frame {
  container: ConfigValue[] | ConfigRecord;
  /** The next index of an array, the last key of a map. */
  key: number;
  tag: number;
}

/**
 * Reads an archive of values while the game goes on drawing: tables, and the theme of the skins.
 *
 * The archive is a ZIP. Entry "0" holds all strings, "1", "2" and so on the chunks of one stream of tagged values.
 * Within the stream a member's value stands before its key, and most strings are told by nothing but "the next one".
 */
export class CfgDecoder {
  private zip: ZipReader | null = null;
  /** The number of the chunk that is unpacked next. */
  private fileID = 1;
  private unziping = false;
  private readonly chunks: Uint8Array[] = [];

  private bytes = new Uint8Array(0);
  private numDecoder = new DataView(this.bytes.buffer);
  private position = 0;
  private strDict: string[] | null = null;
  private strIndex = 0;
  /** The strings that are still to come into the dictionary. */
  private text: TextSlices | null = null;

  /** Bytes for each tick. */
  private decoSize = 0;
  /** Where the tick has to end, and when. */
  private end = 0;
  private deadline = 0;
  /** Where the clock is looked at next. */
  private limit = 0;
  /** The containers that the last tick left unfinished, the innermost first. */
  private readonly pause: Frame[] = [];
  private root: ConfigValue | typeof PAUSED = PAUSED;
  private error: Error | null = null;

  constructor(private readonly archive: Bytes) {}

  /** Starts reading. One of the callbacks is called once, within a tick. A decoder is used once. */
  getData<T extends object = ConfigRecord>(
    callback: (root: T) => void,
    bytesPerTick = 0,
    onError?: (error: Error) => void,
  ): void {
    this.decoSize = Math.trunc(bytesPerTick) || BYTES_PER_TICK;
    const tick = (elapsed: number) => {
      this.goOnFor(Math.max(MS_PER_TICK, elapsed > SLOW_FRAME ? elapsed / 2 : 0));
      const { root, error } = this;
      if (root === PAUSED && !error) return;
      clock.offTick(tick, this);
      if (!error) callback(root as T);
      else if (onError) onError(error);
      else throw error;
    };
    clock.onTick(tick, this);
    // While the game starts, the next tick may be far.
    this.goOnFor(MS_PER_TICK);
  }

  private goOnFor(budget: number): void {
    this.deadline = performance.now() + budget;
    this.end = this.position + this.decoSize;
    this.goOn();
  }

  /** Reads until the time is up, or an entry has to be unpacked: then it goes on when that is there. */
  private goOn(): void {
    if (this.unziping || this.root !== PAUSED || this.error || performance.now() >= this.deadline) return;
    try {
      if (this.text) this.strDict ??= this.text.read(this.deadline);
      else this.unzipNext();
      if (this.strDict) this.root = this.decode();
    } catch (error) {
      this.fail(error);
    }
  }

  private fail(error: unknown): void {
    this.error = error instanceof Error ? error : new Error(String(error));
  }

  // ---- the archive

  /** One entry at a time: the stream's chunks, then the strings. */
  private unzipNext(): void {
    this.zip ??= new ZipReader(this.archive);
    const name = String(this.fileID);
    const isChunk = this.zip.names.includes(name);
    if (isChunk) this.fileID++;
    else this.joinChunks();
    this.unziping = true;
    this.zip.read(isChunk ? name : '0').then(
      bytes => {
        this.unziping = false;
        if (isChunk) this.chunks.push(bytes);
        else this.text = new TextSlices(bytes);
        this.goOn();
      },
      error => this.fail(error),
    );
  }

  private joinChunks(): void {
    const length = this.chunks.reduce((sum, chunk) => sum + chunk.length, 0);
    // Who reads past the end finds zeros, which end every container.
    this.bytes = new Uint8Array(length + PADDING);
    let at = 0;
    for (const chunk of this.chunks.splice(0)) {
      this.bytes.set(chunk, at);
      at += chunk.length;
    }
    this.numDecoder = new DataView(this.bytes.buffer);
    this.strIndex = this.readNum(2);
  }

  // ---- the values

  private decode(): ConfigValue | typeof PAUSED {
    this.limit = Math.min(this.position + STRIDE, this.end);
    return this.readContainer(OBJECT);
  }

  private isTimeUp(): boolean {
    if (this.position >= this.end || performance.now() >= this.deadline) return true;
    this.limit = Math.min(this.position + STRIDE, this.end);
    return false;
  }

  private readContainer(kind: number): ConfigValue | typeof PAUSED {
    const frame = this.pause.pop();
    const container = frame?.container ?? (kind === ARRAY ? [] : {});
    let key = frame?.key ?? 0;
    let tag = frame?.tag ?? 0;
    for (let isFresh = !frame; ; isFresh = true) {
      if (isFresh) {
        tag = this.bytes[this.position++]!;
        if (kind === MAP && (tag >> 4 === 5 || tag >> 4 === 6)) {
          const step = this.readNum(tag & 15);
          key += tag >> 4 === 5 ? -step : step;
          tag = this.bytes[this.position++]!;
        }
      }
      if (!tag) return container;
      const value = this.position >= this.limit && this.isTimeUp() ? PAUSED : this.deserialize(tag);
      if (value === PAUSED) {
        this.pause.push({ container, key, tag });
        return PAUSED;
      }
      if (kind === ARRAY) (container as ConfigValue[])[key++] = value as ConfigValue;
      else if (kind === MAP) (container as Record<number, ConfigValue>)[++key] = value as ConfigValue;
      else (container as ConfigRecord)[this.readKey()] = value as ConfigValue;
    }
  }

  private deserialize(tag: number): ConfigValue | typeof PAUSED {
    switch (tag >> 4) {
      case 1:
        return baseValue[tag & 15];
      case 2:
        return -this.readNum(tag & 15);
      case 3:
        return this.readNum(tag & 15);
      case 4:
        return this.strDict![tag === 0x40 ? this.readNum(2) : this.strIndex++];
      case 8:
        return this.readContainer(tag);
      default:
        throw new Error(`The archive has an unknown tag ${tag} before byte ${this.position}`);
    }
  }

  private readKey(): string {
    const high = this.bytes[this.position++]!;
    return this.strDict![high === 0xff ? this.strIndex++ : (high << 8) | this.bytes[this.position++]!]!;
  }

  private readNum(width: number): number {
    const at = this.position;
    this.position += width;
    if (width === 1) return this.bytes[at]!;
    if (width === 2) return (this.bytes[at]! << 8) | this.bytes[at + 1]!;
    return width === 4 ? this.numDecoder.getInt32(at) : this.numDecoder.getFloat64(at);
  }
}

/** A long text, cut into its strings while the game goes on drawing. Its last character is the one that stands between them. */
class TextSlices {
  private readonly decoder = new TextDecoder();
  private readonly separator: string;
  private readonly strings: string[] = [];
  private position = 0;
  /** A string whose end is in the next slice. */
  private begun = '';

  constructor(private readonly bytes: Uint8Array) {
    this.separator = new TextDecoder().decode(bytes.subarray(-4)).slice(-1);
  }

  /** Goes on until then. Gives the strings once they are complete. */
  read(deadline: number): string[] | null {
    while (this.position < this.bytes.length) {
      if (performance.now() >= deadline) return null;
      const slice = this.bytes.subarray(this.position, this.position + SLICE);
      this.position += SLICE;
      const strings = (this.begun + this.decoder.decode(slice, { stream: true })).split(this.separator);
      this.begun = strings.pop()!;
      for (const string of strings) this.strings.push(string);
    }
    return this.strings;
  }
}

const SLICE = 64 * 1024;
const BYTES_PER_TICK = 512 * 1024;
/** A frame has 16, and the screen wants most of them. Where frames are slow anyway, the player would wait for ever. */
const MS_PER_TICK = 4;
const SLOW_FRAME = 25;
const STRIDE = 4096;
const PADDING = 8;

const OBJECT = 0x80;
const MAP = 0x81;
const ARRAY = 0x82;
const baseValue: ConfigValue[] = [false, true, 0, '', null, undefined, Number.NaN];
const PAUSED = Symbol('paused');
