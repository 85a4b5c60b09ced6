/** The bytes of a message: varints, fixed-width numbers and length-prefixed records, all little-endian. */

/** How a field's bytes are laid out: the low three bits of its tag. */
export const Wire = { Varint: 0, Fixed64: 1, Length: 2, GroupStart: 3, GroupEnd: 4, Fixed32: 5 } as const;

/** Foreign bytes may nest groups as deep as they like; our stack may not. */
const MAX_GROUP_DEPTH = 32;
/** Below this length, joining characters by hand beats a call into the decoder. */
const SHORT_TEXT = 24;

const decoder = new TextDecoder('utf-8', { ignoreBOM: true });
const encoder = new TextEncoder();

/** Reads from `pos` up to `end` and throws a `RangeError` rather than read past it. */
export class Reader {
  pos = 0;
  end: number;
  private high = 0;
  private readonly bytes: Uint8Array;
  private readonly view: DataView;

  constructor(bytes: Uint8Array) {
    this.bytes = bytes;
    this.end = bytes.length;
    this.view = new DataView(bytes.buffer, bytes.byteOffset, bytes.length);
  }

  /** The low 32 bits of a varint; the callers make them signed or not. */
  varint(): number {
    const first = this.bytes[this.pos]!;
    if (first >= 0x80 || this.pos >= this.end) return this.longVarint();
    this.pos++;
    return first;
  }

  int64(): bigint {
    const low = this.longVarint() >>> 0;
    return BigInt.asIntN(64, this.high === 0 ? BigInt(low) : (BigInt(this.high) << 32n) | BigInt(low));
  }

  bool(): boolean {
    return (this.longVarint() | this.high) !== 0;
  }

  float(): number {
    return this.view.getFloat32(this.advance(4), true);
  }

  double(): number {
    return this.view.getFloat64(this.advance(8), true);
  }

  text(): string {
    const length = this.varint() >>> 0;
    const from = this.advance(length);
    const to = from + length;
    if (length <= SHORT_TEXT) {
      let text = '';
      let at = from;
      for (; at < to; at++) {
        const byte = this.bytes[at]!;
        if (byte >= 0x80) break;
        text += String.fromCharCode(byte);
      }
      if (at === to) return text;
    }
    return decoder.decode(this.bytes.subarray(from, to));
  }

  /** Narrows the reader to the record that starts here; hand the result to `leave`. */
  enter(): number {
    const length = this.varint() >>> 0;
    if (length > this.end - this.pos) throw new RangeError('record runs past its end');
    const outer = this.end;
    this.end = this.pos + length;
    return outer;
  }

  leave(outer: number): void {
    this.end = outer;
  }

  /** Steps over a field that nobody asked for. */
  skip(tag: number, depth = 0): void {
    switch (tag & 7) {
      case Wire.Varint:
        this.longVarint();
        return;
      case Wire.Fixed64:
        this.advance(8);
        return;
      case Wire.Length:
        this.advance(this.varint() >>> 0);
        return;
      case Wire.Fixed32:
        this.advance(4);
        return;
      case Wire.GroupStart: {
        if (depth === MAX_GROUP_DEPTH) throw new RangeError('groups nested too deep');
        for (;;) {
          const inner = this.varint();
          if ((inner & 7) !== Wire.GroupEnd) this.skip(inner, depth + 1);
          else if (inner >>> 3 === tag >>> 3) return;
          else throw new RangeError('group closed by another');
        }
      }
      default:
        throw new RangeError(`no such wire type: ${tag & 7}`);
    }
  }

  /** Gives the low half of up to 64 bits and leaves the upper half in `high`. */
  private longVarint(): number {
    let low = 0;
    this.high = 0;
    for (let shift = 0; shift < 70; shift += 7) {
      const byte = this.bytes[this.advance(1)]!;
      const bits = byte & 0x7f;
      if (shift < 32) low |= bits << shift;
      if (shift === 28) this.high = bits >>> 4;
      else if (shift > 28) this.high |= bits << (shift - 32);
      if (byte < 0x80) return low;
    }
    throw new RangeError('varint longer than ten bytes');
  }

  private advance(length: number): number {
    if (length > this.end - this.pos) throw new RangeError('bytes end in the middle of a field');
    const from = this.pos;
    this.pos += length;
    return from;
  }
}

export class Writer {
  private bytes = new Uint8Array(256);
  private view = new DataView(this.bytes.buffer);
  private pos = 0;

  /** Everything written so far. */
  finish(): Uint8Array {
    return this.bytes.slice(0, this.pos);
  }

  tag(no: number, wire: number): void {
    this.uint32((no << 3) | wire);
  }

  uint32(value: number): void {
    this.room(5);
    let rest = value >>> 0;
    while (rest >= 0x80) {
      this.bytes[this.pos++] = (rest & 0x7f) | 0x80;
      rest >>>= 7;
    }
    this.bytes[this.pos++] = rest;
  }

  /** Negative numbers travel as 64-bit ones, ten bytes long, so that an int64 reader sees the same value. */
  int32(value: number): void {
    const whole = value | 0;
    if (whole >= 0) this.uint32(whole);
    else this.int64(BigInt(whole));
  }

  int64(value: bigint): void {
    this.room(10);
    let rest = BigInt.asUintN(64, value);
    while (rest >= 0x80n) {
      this.bytes[this.pos++] = Number(rest & 0x7fn) | 0x80;
      rest >>= 7n;
    }
    this.bytes[this.pos++] = Number(rest);
  }

  float(value: number): void {
    this.room(4);
    this.view.setFloat32(this.pos, value, true);
    this.pos += 4;
  }

  double(value: number): void {
    this.room(8);
    this.view.setFloat64(this.pos, value, true);
    this.pos += 8;
  }

  text(value: string): void {
    this.room(5 + value.length * 3);
    const start = this.open();
    this.pos += encoder.encodeInto(value, this.bytes.subarray(this.pos)).written;
    this.close(start);
  }

  /** Starts a length-prefixed record; `close` puts the length in front of what was written since. */
  open(): number {
    this.room(1);
    this.pos += 1;
    return this.pos;
  }

  close(start: number): void {
    const length = this.pos - start;
    if (length < 0x80) {
      this.bytes[start - 1] = length;
      return;
    }
    // One byte was kept free for the length, which is enough for most records: the others move up.
    const size = length < 0x4000 ? 2 : length < 0x20_0000 ? 3 : length < 0x1000_0000 ? 4 : 5;
    this.room(size - 1);
    this.bytes.copyWithin(start - 1 + size, start, this.pos);
    this.pos = start - 1;
    this.uint32(length);
    this.pos += length;
  }

  private room(length: number): void {
    if (this.pos + length <= this.bytes.length) return;
    const larger = new Uint8Array(Math.max(this.bytes.length * 2, this.pos + length));
    larger.set(this.bytes);
    this.bytes = larger;
    this.view = new DataView(larger.buffer);
  }
}
