import { Reader, Wire, Writer } from './wire.ts';

/**
 * A message in memory is a plain record that owns its parts, with a member for every field: 0, 0n, false, '', []
 * or, for a message field, null where nothing was set. On the wire only the fields that somebody set are written,
 * even when they were set to their default.
 */
export interface MessageType<T extends object = object> {
  /** Package and name, as in "mail.SMailList". */
  readonly typeName: string;
  create(fields?: Fields<T>): T;
  /** Takes a message, or just the fields to send. */
  encode(fields: Fields<T>): Uint8Array;
  /** Throws when the bytes are no message of this type. `remember` keeps for `has` which fields were sent. */
  decode(bytes: Uint8Array, remember?: boolean): T;
  /** Whether a field was set, be it to its default. */
  has(message: T, field: keyof T): boolean;
}

/** What a caller may set of a message: any of its fields, and any fields of the messages in it. */
export type Fields<T> = { readonly [K in keyof T]?: FieldInput<T[K]> | undefined };
type FieldInput<V> = V extends readonly (infer E)[] ? readonly FieldInput<E>[] : V extends object ? Fields<V> : V;

type Scalar = 'int32' | 'uint32' | 'int64' | 'float' | 'double' | 'bool' | 'string';
/** A message type is named by a function, since it may stand further down in its file. */
type Kind = Scalar | (() => MessageType);
/** Number, name and kind, in rising number order; a repeated field has its kind in brackets. */
export type FieldSpec = readonly [no: number, name: string, kind: Kind | readonly [Kind]];

export function message<T extends object>(typeName: string, specs: readonly FieldSpec[] = []): MessageType<T> {
  return new Type(typeName, specs) as unknown as MessageType<T>;
}

interface Field {
  no: number;
  name: string;
  kind: Kind;
  wire: number;
  list: boolean;
  /** This field's place in the set of fields that were set. */
  bit: number;
  blank: unknown;
}
type Values = Record<string, unknown>;

/**
 * Which fields of a created message were set. Any other record, written by hand or just decoded, counts as set in all
 * its members: to remember it for every arriving message would double the time of decoding.
 */
const setFields = new WeakMap<object, number>();

class Type implements MessageType<Values> {
  private readonly fields: Field[];
  private readonly byNumber: (Field | undefined)[] = [];
  private readonly lists: string[];
  private readonly blank: Values = {};

  constructor(
    readonly typeName: string,
    specs: readonly FieldSpec[],
  ) {
    if (specs.length > 31) throw new Error(`${typeName} has more fields than a set of bits can hold`);
    this.fields = specs.map(([no, name, spec], index) => {
      const list = typeof spec === 'object';
      const kind = typeof spec === 'object' ? spec[0] : spec;
      return { no, name, kind, wire: wireOf(kind), list, bit: 1 << index, blank: list ? null : blankOf(kind) };
    });
    for (const field of this.fields) {
      this.byNumber[field.no] = field;
      this.blank[field.name] = field.blank;
    }
    this.lists = this.fields.filter(field => field.list).map(field => field.name);
  }

  create(fields: Values = {}): Values {
    return this.read(new Reader(this.encode(fields)), true);
  }

  encode(values: Values): Uint8Array {
    const writer = new Writer();
    this.write(writer, values);
    return writer.finish();
  }

  decode(bytes: Uint8Array, remember = false): Values {
    return this.read(new Reader(bytes), remember);
  }

  has(values: Values, name: string): boolean {
    const field = this.fields.find(one => one.name === name)!;
    return ((setFields.get(values) ?? -1) & field.bit) !== 0 && values[name] !== undefined;
  }

  write(writer: Writer, values: Values): void {
    const set = setFields.get(values) ?? -1;
    for (const field of this.fields) {
      const value = values[field.name];
      if (value === undefined || value === null) continue;
      if (field.list) writeList(writer, field, value as unknown[]);
      else if (set & field.bit || value !== field.blank) {
        writer.tag(field.no, field.wire);
        writeValue(writer, field.kind, value);
      }
    }
  }

  /** Reads up to the reader's end. `into` is the same message met earlier: a later record adds to it. */
  read(reader: Reader, remember: boolean, into?: Values | null): Values {
    const values = into ?? { ...this.blank };
    if (!into) for (const name of this.lists) values[name] = [];
    let set = 0;
    while (reader.pos < reader.end) {
      const tag = reader.varint();
      if (tag >>> 3 === 0) throw new RangeError('field number 0');
      const field = this.byNumber[tag >>> 3];
      const wire = tag & 7;
      if (field?.wire === wire) {
        if (field.list) (values[field.name] as unknown[]).push(readValue(reader, field.kind, remember));
        else values[field.name] = readValue(reader, field.kind, remember, values[field.name]);
      } else if (field?.list && wire === Wire.Length) {
        readPacked(reader, field.kind, values[field.name] as unknown[]);
      } else {
        reader.skip(tag);
        continue;
      }
      set |= field.bit;
    }
    if (remember) setFields.set(values, set);
    return values;
  }
}

function wireOf(kind: Kind): number {
  if (kind === 'double') return Wire.Fixed64;
  if (kind === 'float') return Wire.Fixed32;
  return typeof kind === 'function' || kind === 'string' ? Wire.Length : Wire.Varint;
}

function blankOf(kind: Kind): unknown {
  if (typeof kind === 'function') return null;
  return kind === 'string' ? '' : kind === 'bool' ? false : kind === 'int64' ? 0n : 0;
}

function readValue(reader: Reader, kind: Kind, remember: boolean, earlier?: unknown): unknown {
  switch (kind) {
    case 'int32':
      return reader.varint() | 0;
    case 'uint32':
      return reader.varint() >>> 0;
    case 'int64':
      return reader.int64();
    case 'float':
      return reader.float();
    case 'double':
      return reader.double();
    case 'bool':
      return reader.bool();
    case 'string':
      return reader.text();
  }
  const outer = reader.enter();
  const value = typeOf(kind).read(reader, remember, earlier as Values | null);
  reader.leave(outer);
  return value;
}

function writeValue(writer: Writer, kind: Kind, value: unknown): void {
  switch (kind) {
    case 'int32':
      return writer.int32(value as number);
    case 'uint32':
      return writer.uint32(value as number);
    case 'int64':
      return writer.int64(value as bigint);
    case 'float':
      return writer.float(value as number);
    case 'double':
      return writer.double(value as number);
    case 'bool':
      return writer.uint32(value ? 1 : 0);
    case 'string':
      return writer.text(value as string);
  }
  const start = writer.open();
  typeOf(kind).write(writer, value as Values);
  writer.close(start);
}

/** Numbers share one record; texts and messages have one each. */
function writeList(writer: Writer, field: Field, values: readonly unknown[]): void {
  if (values.length === 0) return;
  if (field.wire === Wire.Length) {
    for (const value of values) {
      writer.tag(field.no, Wire.Length);
      writeValue(writer, field.kind, value);
    }
    return;
  }
  writer.tag(field.no, Wire.Length);
  const start = writer.open();
  for (const value of values) writeValue(writer, field.kind, value);
  writer.close(start);
}

function readPacked(reader: Reader, kind: Kind, values: unknown[]): void {
  const outer = reader.enter();
  while (reader.pos < reader.end) values.push(readValue(reader, kind, false));
  reader.leave(outer);
}

function typeOf(kind: () => MessageType): Type {
  return kind() as unknown as Type;
}
