import { isDeepStrictEqual } from 'node:util';
import { strFromU8, unzipSync } from 'fflate';
import { describe, expect, test } from 'vitest';
import { encodeArchive } from './cfg';

/** Reads the archive by the letter of its format, without any of the writer's code. */
function decode(archive: Uint8Array): Record<string, unknown> {
  const files = unzipSync(archive);
  const dictionary = strFromU8(files['0']!);
  const strings = dictionary.split(dictionary.at(-1)!);
  const chunks: Uint8Array[] = [];
  while (files[chunks.length + 1]) chunks.push(files[chunks.length + 1]!);
  const stream = Buffer.concat(chunks);
  let position = 2;
  let next = stream.readUInt16BE(0);
  const byte = () => stream[position++]!;
  const number = (width: number) => {
    const start = position;
    position += width;
    if (width === 8) return stream.readDoubleBE(start);
    return width === 4 ? stream.readInt32BE(start) : stream.readUIntBE(start, width);
  };
  const key = () => {
    const high = byte();
    return high === 0xff ? strings[next++]! : strings[high * 256 + byte()]!;
  };
  const object = () => {
    const result: Record<string, unknown> = {};
    for (let tag = byte(); tag; tag = byte()) {
      const member = value(tag);
      result[key()] = member;
    }
    return result;
  };
  const map = () => {
    const result: Record<number, unknown> = {};
    let running = 0;
    for (let tag = byte(); tag; tag = byte()) {
      if (tag >> 4 === 5) running -= number(tag & 15);
      if (tag >> 4 === 6) running += number(tag & 15);
      if (tag >> 4 === 5 || tag >> 4 === 6) tag = byte();
      result[++running] = value(tag);
    }
    return result;
  };
  const array = () => {
    const result: unknown[] = [];
    for (let tag = byte(); tag; tag = byte()) result.push(value(tag));
    return result;
  };
  const constants = [false, true, 0, '', null, undefined, Number.NaN];
  const value = (tag: number): unknown => {
    if (tag >> 4 === 1) return constants[tag & 15];
    if (tag >> 4 === 2) return -number(tag & 15);
    if (tag >> 4 === 3) return number(tag & 15);
    if (tag === 0x40) return strings[number(2)];
    if (tag >> 4 === 4) return strings[next++];
    if (tag === 0x80) return object();
    if (tag === 0x81) return map();
    if (tag === 0x82) return array();
    throw new Error(`Unknown tag ${tag} at ${position}`);
  };
  const root = object();
  expect(position).toBe(stream.length);
  return root;
}

describe('the configuration archive', () => {
  const edges = [1, 0xff, 0x100, 0xffff, 0x10000, 0x7fffffff, 0x80000000, 0xffffffff, 2 ** 53 - 1, 0.1, 1e300];
  test.each<[string, object]>([
    ['numbers of every width, with either sign', { T: { 1: { list: [0, ...edges, ...edges.map(n => -n)] } } }],
    ['values that are none', { T: [true, false, null, undefined, Number.NaN, '', Number.POSITIVE_INFINITY] }],
    ['fields that are null or absent', { T: { a: null, b: undefined, '': 'no name' } }],
    [
      'maps with gaps, from 0 and below',
      { T: { 0: 'a', 1: 'b', 5: 'c', 300: 'd', 70001: 'e', 4000000000: 'f' }, U: { '-3': 1, '-9': 2 } },
    ],
    [
      'maps of maps, lists of lists, empty ones',
      { T: { 7: { 1: [[1, [2, []]], {}], 2: { x: { y: [{ z: 'z' }] } } } } },
    ],
    ['keys that only look like numbers', { T: { '01': 1, '1.5': 2, '-0': 3 }, 12: { 3: 4 } }],
    [
      'strings with control characters and every script',
      { T: { 1: '\u0001\u0002', 2: '确定', 3: '👗', 4: '确定', 5: 'a|b\n' } },
    ],
    ['nothing at all', {}],
  ])('keeps %s', (_, root) => {
    expect(decode(encodeArchive(root))).toStrictEqual(root);
  });

  test('keeps more strings than an index can name, over several chunks', () => {
    const texts = Array.from({ length: 70000 }, (_, i) => `text${i}`);
    const root = { T: [...texts, ...texts, ...texts], [texts[0]!]: 1, [texts.at(-1)!]: 2 };
    expect(isDeepStrictEqual(decode(encodeArchive(root)), root)).toBe(true);
  });

  test('says where a value stands that no table can hold', () => {
    expect(() => encodeArchive({ ItemConf: { 3: { icons: [1, () => 2] } } })).toThrow('ItemConf.3.icons[1]');
  });
});
