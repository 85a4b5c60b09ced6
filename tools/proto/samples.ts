/** Values for any message, from its .proto file: what a test sends through the codec, and what must come out. */
import type protobuf from 'protobufjs';

export type Values = Record<string, unknown>;
export interface Sample {
  /** The fields that are set. */
  fields: Values;
  /** The message that a reader gets: the same, with every other field at its default. */
  message: Values;
}
/** How a field is filled: not at all, with its default, with the ends of its range, or by chance. */
export type Filling = 'unset' | 'defaults' | 'extremes' | 'random';

const DEFAULTS: Values = { int32: 0, uint32: 0, int64: 0n, float: 0, double: 0, bool: false, string: '' };
const EXTREMES: Record<string, unknown[]> = {
  int32: [-(2 ** 31), 2 ** 31 - 1, -1],
  uint32: [2 ** 32 - 1, 2 ** 31],
  int64: [-(2n ** 63n), 2n ** 63n - 1n, 2n ** 53n + 1n, -1n],
  float: [-1.5, Number.POSITIVE_INFINITY, 2 ** -149],
  double: [2 ** 53, -0.1, Number.MAX_VALUE, Number.MIN_VALUE],
  bool: [true],
  string: ['\u{feff}第1章 👗\0', 'x'.repeat(127), '长'.repeat(43), 'x'.repeat(20_000)],
};

export function sample(type: protobuf.Type, filling: Filling, random: () => number): Sample {
  const fields: Values = {};
  const message: Values = {};
  for (const field of type.fieldsArray) {
    const { name, repeated, resolvedType } = field;
    message[name] = repeated ? [] : resolvedType ? null : DEFAULTS[field.type];
    if (filling === 'unset' || (filling === 'random' && random() < 0.3)) continue;
    const one = (): Sample | unknown => {
      if (resolvedType) return sample(resolvedType as protobuf.Type, filling, random);
      if (filling === 'defaults' || (filling === 'random' && random() < 0.2)) return DEFAULTS[field.type];
      return pick(EXTREMES[field.type]!, random);
    };
    const count = !repeated ? 1 : filling === 'defaults' ? 1 : Math.floor(random() * 4);
    const values = Array.from({ length: count }, one);
    const set = resolvedType ? values.map(value => (value as Sample).fields) : values;
    const read = resolvedType ? values.map(value => (value as Sample).message) : values;
    fields[name] = repeated ? set : set[0];
    message[name] = repeated ? read : read[0];
  }
  return { fields, message };
}

/** The same numbers between 0 and 1 for the same seed. */
export function seeded(seed: number): () => number {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

export function pick<T>(list: readonly T[], random: () => number): T {
  return list[Math.floor(random() * list.length)]!;
}
