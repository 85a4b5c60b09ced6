import protobuf from 'protobufjs';
import { describe, expect, test } from 'vitest';
import { loadSchemas } from '#tools/proto/generate';
import { type Filling, sample, seeded } from '#tools/proto/samples';
import { CGetMailAtt, Mail } from './gen/mail.ts';
import { CSaveSuit } from './gen/tower.ts';
import type { MessageType } from './message.ts';

const bytes = (hex: string) => Uint8Array.from(Buffer.from(hex.replaceAll(' ', ''), 'hex'));
const hex = (data: Uint8Array) => Buffer.from(data).toString('hex');

describe('beside another implementation', async () => {
  const ours = new Map<string, MessageType>();
  for (const file of Object.values(import.meta.glob<object>('./gen/*.ts', { eager: true }))) {
    for (const type of Object.values(file) as MessageType[]) ours.set(type.typeName, type);
  }
  const theirs = allTypes(loadSchemas());

  test('there are as many messages here as there', () => {
    expect([...ours.keys()].sort()).toEqual(theirs.map(type => type.fullName.slice(1)).sort());
  });

  test.each<Filling>(['unset', 'defaults', 'extremes', 'random'])(
    'every message, %s: same bytes, same values',
    fill => {
      const random = seeded(7);
      for (const type of theirs) {
        for (let round = 0; round < (fill === 'random' ? 10 : 1); round++) {
          const { fields, message } = sample(type, fill, random);
          const codec = ours.get(type.fullName.slice(1))!;
          const written = hex(codec.encode(fields));
          // Their 64-bit numbers come in as text.
          const foreign = JSON.parse(JSON.stringify(fields, longAsText), infinity);
          expect(written, type.fullName).toBe(hex(type.encode(type.fromObject(foreign)).finish()));
          expect(codec.decode(bytes(written)), type.fullName).toStrictEqual(message);
        }
      }
    },
  );
});

describe('what was set is written, and nothing else', () => {
  const cases: [string, Uint8Array, string][] = [
    ['a field set to its default', CGetMailAtt.encode({ type: 0 }), '0800'],
    ['nothing', CGetMailAtt.encode({}), ''],
    ['an empty list, an undefined field', CGetMailAtt.encode({ type: undefined, mailIds: [] }), ''],
    ['a created message', CGetMailAtt.encode(CGetMailAtt.create({ type: 0 })), '0800'],
    ['a created message without fields', CGetMailAtt.encode(CGetMailAtt.create()), ''],
    ['a created message, changed since', CGetMailAtt.encode(Object.assign(CGetMailAtt.create(), { type: 2 })), '0802'],
    ['a decoded message', CGetMailAtt.encode(CGetMailAtt.decode(bytes('0800'))), '0800'],
    ['a message in a message', CSaveSuit.encode({ suit: { clothesList: [{ id: 5 }] } }), '1204 1202 0805'],
  ];
  test.each(cases)('%s', (_, written, expected) => expect(hex(written)).toBe(expected.replaceAll(' ', '')));
});

test('a created message owns its parts', () => {
  const fields = { attachmentList: [{ id: 5 }] };
  const mail = Mail.create(fields);
  mail.attachmentList[0]!.count = 3;
  mail.attachmentList.push({ type: 1, id: 1, count: 1 });
  expect(fields).toEqual({ attachmentList: [{ id: 5 }] });
  expect(Mail.create().attachmentList).toEqual([]);
});

describe('what other writers may send', () => {
  const cases: [string, string, Partial<CGetMailAtt>][] = [
    ['a packed list', '12 03 01ac02', { mailIds: [1n, 300n] }],
    ['a list one by one', '1001 10ac02', { mailIds: [1n, 300n] }],
    ['both', '1001 12 02 ac02 1003', { mailIds: [1n, 300n, 3n] }],
    ['the same field twice', '0801 0802', { type: 2 }],
    [
      'unknown fields of every wire type',
      '18ff01 21 0000000000000000 2a 02 ffff 35 00000000 3b 4001 3c 0805',
      { type: 5 },
    ],
    ['a known field of another wire type', '0a 01 07 0805', { type: 5 }],
    ['a number longer than its type', '08 ffffffffffffffffff01', { type: -1 }],
  ];
  test.each(cases)('%s', (_, data, expected) => {
    expect(CGetMailAtt.decode(bytes(data))).toEqual({ type: 0, mailIds: [], ...expected });
  });

  test('a message field in two pieces', () => {
    const parts = bytes('1204 1202 0805 1204 1202 0806');
    expect(CSaveSuit.decode(parts).suit?.clothesList.map(one => one.id)).toEqual([5, 6]);
  });
});

test.each([
  ['cut in a number', '08'],
  ['cut in a list', '12 05 01'],
  ['cut in an unknown field', '2a 05 01'],
  ['an endless number', '08 ffffffffffffffffffff01'],
  ['field number 0', '00 01'],
  ['a wire type that does not exist', '0f'],
  ['a group that never ends', '1b 0801'],
  ['groups without end', '1b'.repeat(100_000)],
  ['a length beyond 2 GB', '12 ffffffff0f 01'],
])('refuses %s', (_, data) => {
  expect(() => CGetMailAtt.decode(bytes(data))).toThrow(RangeError);
});

function allTypes(space: protobuf.NamespaceBase): protobuf.Type[] {
  return space.nestedArray.flatMap(item => [
    ...(item instanceof protobuf.Type ? [item] : []),
    ...(item instanceof protobuf.Namespace ? allTypes(item) : []),
  ]);
}

/** JSON knows neither 64-bit numbers nor infinity. */
function longAsText(_: string, value: unknown): unknown {
  return typeof value === 'bigint' || value === Number.POSITIVE_INFINITY ? String(value) : value;
}

function infinity(_: string, value: unknown): unknown {
  return value === 'Infinity' ? Number.POSITIVE_INFINITY : value;
}
