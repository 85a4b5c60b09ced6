import { strToU8, type Zippable, zipSync } from 'fflate';

/**
 * The configuration archive: a ZIP with the strings in entry "0" and the tree of values in "1", "2" and so on.
 *
 * Strings that occur often get a fixed place at the front of the dictionary and are named by it. The others follow in
 * the order in which the reader meets them, so that "the next string" is enough to name them. An object with integer
 * keys only becomes an integer-keyed map: tables are plain rows by id.
 */
export function encodeArchive(root: object): Uint8Array {
  const known = frequentStrings(root);
  const stream = new Stream(known);
  stream.number(known.length, 2);
  for (const [key, value] of Object.entries(root)) stream.member(key, value, key);
  stream.byte(END);

  const separator = freeCharacter(stream.strings);
  const entries: Zippable = { 0: strToU8(stream.strings.map(s => s + separator).join('')) };
  const bytes = stream.bytes();
  for (let i = 0; i * CHUNK < bytes.length; i++) entries[i + 1] = bytes.subarray(i * CHUNK, (i + 1) * CHUNK);
  return zipSync(entries, ZIP_OPTIONS);
}

/** The same input gives the same bytes. */
export const ZIP_OPTIONS = { level: 9, mtime: new Date(2020, 0, 1) } as const;

/** The client unpacks one chunk a frame, within about two milliseconds. */
const CHUNK = 256 * 1024;
const END = 0x00;
/** An index in a key may not begin with 0xFF. */
const MAX_KNOWN = 0xff00;

class Stream {
  readonly strings: string[];
  private readonly known: Map<string, number>;
  private data = new DataView(new ArrayBuffer(1 << 16));
  private length = 0;

  constructor(known: string[]) {
    this.strings = [...known];
    this.known = new Map(known.map((text, i) => [text, i]));
  }

  bytes(): Uint8Array {
    return new Uint8Array(this.data.buffer, 0, this.length);
  }

  /** The value stands before its key. `where` names it in a complaint. */
  member(key: string, value: unknown, where: string) {
    this.value(value, where);
    const index = this.known.get(key);
    if (index !== undefined) return this.number(index, 2);
    this.byte(0xff);
    this.strings.push(key);
  }

  private value(value: unknown, where: string) {
    if (value === undefined) return this.byte(0x15);
    if (value === null) return this.byte(0x14);
    if (typeof value === 'boolean') return this.byte(value ? 0x11 : 0x10);
    if (typeof value === 'number') return this.numberValue(value);
    if (typeof value === 'string') return this.text(value);
    if (typeof value !== 'object') throw new Error(`${where} is a ${typeof value}, which a table cannot hold`);
    if (Array.isArray(value)) {
      this.byte(0x82);
      for (let i = 0; i < value.length; i++) this.value(value[i], `${where}[${i}]`);
    } else if (isIntegerMap(value)) {
      this.byte(0x81);
      this.mapMembers(value, where);
    } else {
      this.byte(0x80);
      for (const [key, member] of Object.entries(value)) this.member(key, member, `${where}.${key}`);
    }
    this.byte(END);
  }

  /** Keys count up by themselves; a step stands only where they jump. */
  private mapMembers(map: object, where: string) {
    let previous = 0;
    for (const [text, value] of Object.entries(map)) {
      const key = Number(text);
      const step = key - previous - 1;
      if (step) this.sized(step > 0 ? 0x60 : 0x50, Math.abs(step));
      this.value(value, `${where}.${text}`);
      previous = key;
    }
  }

  private text(text: string) {
    if (!text) return this.byte(0x13);
    const index = this.known.get(text);
    if (index === undefined) {
      this.byte(0x41);
      this.strings.push(text);
    } else {
      this.byte(0x40);
      this.number(index, 2);
    }
  }

  private numberValue(value: number) {
    if (value === 0) this.byte(0x12);
    else if (Number.isNaN(value)) this.byte(0x16);
    else this.sized(value < 0 ? 0x20 : 0x30, Math.abs(value));
  }

  /** The tag's low half tells the width. Four bytes are read with a sign, so they hold 31 bits. */
  private sized(tag: number, value: number) {
    const width = !Number.isInteger(value) || value > 0x7fffffff ? 8 : value > 0xffff ? 4 : value > 0xff ? 2 : 1;
    this.byte(tag | width);
    this.number(value, width);
  }

  byte(value: number) {
    this.number(value, 1);
  }

  number(value: number, width: 1 | 2 | 4 | 8) {
    if (this.length + width > this.data.byteLength) {
      const wider = new Uint8Array(this.data.byteLength * 2);
      wider.set(this.bytes());
      this.data = new DataView(wider.buffer);
    }
    if (width === 1) this.data.setUint8(this.length, value);
    else if (width === 2) this.data.setUint16(this.length, value);
    else if (width === 4) this.data.setInt32(this.length, value);
    else this.data.setFloat64(this.length, value);
    this.length += width;
  }
}

const isIntegerMap = (value: object) => {
  const keys = Object.keys(value);
  return keys.length > 0 && keys.every(key => /^(0|-?[1-9]\d{0,14})$/.test(key));
};

/** Every string that occurs more than once, the most frequent first. */
function frequentStrings(root: object): string[] {
  const counts = new Map<string, number>();
  const count = (text: string) => counts.set(text, (counts.get(text) ?? 0) + 1);
  const visit = (value: unknown) => {
    if (typeof value === 'string') count(value);
    else if (Array.isArray(value)) value.forEach(visit);
    else if (value && typeof value === 'object') {
      if (value === root || !isIntegerMap(value)) Object.keys(value).forEach(count);
      Object.values(value).forEach(visit);
    }
  };
  visit(root);
  return [...counts]
    .filter(([text, times]) => text && times > 1)
    .sort((a, b) => b[1] - a[1])
    .slice(0, MAX_KNOWN)
    .map(([text]) => text);
}

/** Separates the strings, so it may be in none of them. */
function freeCharacter(strings: string[]): string {
  const all = strings.join('');
  for (let code = 1; code < 0xd800; code++) {
    const character = String.fromCharCode(code);
    if (!all.includes(character)) return character;
  }
  throw new Error('The tables use every character there is');
}
