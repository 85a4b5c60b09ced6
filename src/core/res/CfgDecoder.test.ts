import { strToU8, zipSync } from 'fflate';
import { describe, expect, test } from 'vitest';
import { clock } from '#engine';
import type { Bytes } from '#engine/assets/files';
import { encodeArchive } from '#tools/world/archives/cfg';
import { CfgDecoder } from './CfgDecoder.ts';

/** Steps the clock until the decoder is done. */
async function decode(archive: Uint8Array, bytesPerTick?: number): Promise<{ root: unknown; ticks: number }> {
  const before = clock.listenerCount;
  let ticks = 0;
  let result: { root: unknown } | { error: Error } | undefined;
  new CfgDecoder(archive as Bytes).getData(
    root => {
      result = { root };
    },
    bytesPerTick,
    error => {
      result = { error };
    },
  );
  for (; !result; ticks++) {
    clock.step(16);
    await new Promise(resolve => setImmediate(resolve));
  }
  expect(clock.listenerCount).toBe(before);
  if ('error' in result) throw result.error;
  return { root: result.root, ticks };
}

/** An archive of one stream, after the index of the first new string. */
const archiveOf = (stream: number[], strings = 'a|b|c|d|e|f|', first = 0) =>
  zipSync({ 0: strToU8(strings), 1: Uint8Array.of(0, first, ...stream) });
const NEXT = 0xff;

describe('values', () => {
  test.each<[string, number[], unknown]>([
    ['keys of a map count up from 1', [0x81, 0x11, 0x10, 0x00, NEXT], { a: { 1: true, 2: false } }],
    [
      'steps forward and back, of any width',
      [0x81, 0x62, 0, 9, 0x11, 0x61, 6, 0x12, 0x51, 10, 0x14, 0x00, NEXT],
      { a: { 10: true, 17: 0, 8: null } },
    ],
    ['a value takes its strings before its key does', [0x41, NEXT, 0x4f, NEXT], { b: 'a', d: 'c' }],
    ['strings and keys by their index', [0x40, 0, 4, 0, 5], { f: 'e' }],
    [
      'four bytes have a sign, whatever the tag says',
      [0x82, 0x34, 255, 255, 255, 254, 0x24, 255, 255, 255, 254, 0x00, NEXT],
      { a: [-2, 2] },
    ],
    ['what is absent keeps its place', [0x82, 0x15, 0x16, 0x13, 0x00, NEXT], { a: [undefined, Number.NaN, ''] }],
    ['a later member replaces an earlier one', [0x11, 0, 0, 0x10, 0, 0], { a: false }],
    ['past its end the stream goes on with zeros', [0x81, 0x82, 0x38, 63], { a: { 1: [expect.any(Number)] } }],
    ['an empty stream', [], {}],
  ])('%s', async (_, stream, root) => {
    expect((await decode(archiveOf(stream))).root).toStrictEqual(root);
  });

  test('new strings begin where the stream says, or there are none at all', async () => {
    expect((await decode(archiveOf([0x41, NEXT], undefined, 3))).root).toStrictEqual({ e: 'd' });
    expect((await decode(zipSync({ 0: strToU8('|') }))).root).toStrictEqual({});
  });
});

describe('a large tree', () => {
  const row = (id: number) => ({
    id,
    name: `衣${id}`,
    awards: [{ type: 1, id, count: [id, [id]] }],
    when: { 7: null },
  });
  const rows = Object.fromEntries(Array.from({ length: 3000 }, (_, i) => [i * 3 + 1, row(i)]));
  const tree = { ClosetConf: rows, Misc: { list: [[], {}, [[]]], limit: -7.5 }, Last: [rows[1], rows[4]] };
  const archive = encodeArchive(tree);

  test.each([0, 1, 7, 1000])('is the same at %i bytes a tick', async bytesPerTick => {
    const { root, ticks } = await decode(archive, bytesPerTick);
    expect(root).toStrictEqual(tree);
    if (bytesPerTick === 1) expect(ticks).toBeGreaterThan(30_000);
  });

  test('keeps rows by ascending id, then names in their order', async () => {
    const { root } = await decode(encodeArchive({ T: { z: 1, 12: 2, a: 3, 2: 4 } }));
    expect(Object.keys((root as { T: object }).T)).toEqual(['2', '12', 'z', 'a']);
  });
});

test.each<[string, Uint8Array]>([
  ['is no ZIP', strToU8('<html>404</html>')],
  ['is cut off', encodeArchive({ T: { 1: 'one' } }).subarray(0, 60)],
  ['has no strings', zipSync({ 1: Uint8Array.of(0, 0) })],
  ['has a broken chunk', zipSync({ 0: strToU8('a|'), 1: Uint8Array.of(0, 0, 0x99) })],
])('an archive that %s is refused', async (_, archive) => {
  await expect(decode(archive)).rejects.toThrow();
});
