const VAL32 = 2 ** 32;

/** A signed 64-bit number, kept as eight bytes of a list, the most significant first. */
export class Int64 {
  static readonly MASK31 = 2 ** 31 - 1;
  static readonly VAL31 = 2 ** 31;
  static readonly MASK32 = VAL32 - 1;
  static readonly VAL32 = VAL32;
  static readonly MAX_INT = 2 ** 53;
  static readonly MIN_INT = -(2 ** 53);

  buffer: number[];
  offset = 0;

  /** Shares a list of bytes, copies a view of bytes, or takes a value as `setValue` does. */
  constructor(source: number[] | Uint8Array | number | string, second?: number) {
    if (typeof source === 'object') {
      this.offset = second ?? 0;
      this.buffer = Array.isArray(source) ? source : Array.from(source);
    } else {
      this.buffer = new Array(8).fill(0);
      this.setValue(source, second);
    }
  }

  /** A number, a text of hexadecimal digits, or the high and the low 32 bits. */
  setValue(value: number | string, low?: number): void {
    if (low !== undefined) return this.write((BigInt(Number(value) >>> 0) << 32n) | BigInt(low >>> 0));
    if (typeof value === 'string') return this.write(BigInt(`0x${value.replace(/^0x/, '') || '0'}`));
    if (typeof value !== 'number') throw new Error(`${value} must be a Number or String`);
    const high = Math.abs(value) / VAL32;
    if (high > VAL32) throw new RangeError(`${high} is outside Int64 range`);
    this.write(BigInt(Math.trunc(value)));
  }

  /** Beyond 2^53 a number is no longer exact: unless that is allowed, it becomes infinite. */
  toNumber(allowImprecise = false): number {
    const value = Number(this.read());
    return !allowImprecise && Math.abs(value) >= Int64.MAX_INT ? Math.sign(value) * Number.POSITIVE_INFINITY : value;
  }

  valueOf(): number {
    return this.toNumber();
  }

  toString(radix = 10): string {
    return this.valueOf().toString(radix);
  }

  toOctetString(separator = ''): string {
    return this.toBuffer()
      .map(byte => byte.toString(16).padStart(2, '0'))
      .join(separator);
  }

  toBuffer(raw = false): number[] {
    return raw && this.offset === 0 ? this.buffer : this.buffer.slice(this.offset, this.offset + 8);
  }

  compare(other: Int64): number {
    const [a, b] = [this.read(), other.read()];
    return a < b ? -1 : a > b ? 1 : 0;
  }

  equals(other: Int64): boolean {
    return this.compare(other) === 0;
  }

  inspect(): string {
    return `[Int64 value:${this} octets:${this.toOctetString(' ')}]`;
  }

  private read(): bigint {
    return BigInt.asIntN(64, BigInt(`0x${this.toOctetString()}`));
  }

  private write(value: bigint): void {
    const bits = BigInt.asUintN(64, value);
    for (let i = 0; i < 8; i++) this.buffer[this.offset + i] = Number((bits >> BigInt(56 - 8 * i)) & 0xffn);
  }
}

/** A run of bytes that is read and written at its position. */
export class BufferInt64 {
  static readonly SIZE_OF_INT64 = 8;
  static readonly SIZE_OF_UINT64 = 8;

  position = 0;

  constructor(private bytes: number[] = []) {}

  get bytesAvailable(): number {
    return this.bytes.length - this.position;
  }

  /** Null, and nothing read, when fewer than eight bytes are left. */
  readInt64(asNumber?: true): number | null;
  readInt64(asNumber: false): Int64 | null;
  readInt64(asNumber = true): number | Int64 | null {
    if (this.bytesAvailable < BufferInt64.SIZE_OF_INT64) return null;
    const value = new Int64(this.bytes.slice(this.position, this.position + 8));
    this.position += 8;
    return asNumber ? value.toNumber() : value;
  }

  writeInt64(value: number | Int64): void {
    const bytes = (value instanceof Int64 ? value : new Int64(value)).toBuffer();
    this.bytes.splice(this.position, bytes.length, ...bytes);
    this.position += 8;
  }

  readUnsignedInt64 = this.readInt64;
  writeUnsignedInt64 = this.writeInt64;
}
