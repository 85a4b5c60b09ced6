import { expect, it } from 'vitest';
import { BigNum } from './BigNum.ts';
import { BufferInt64, Int64 } from './Int64.ts';

const zeros = (count: number) => '0'.repeat(count);

it.each([
  ['', '0'],
  ['1a', `1${zeros(11)}`],
  ['1.5b', `15${zeros(13)}`],
  ['1ab', `1${zeros(167)}`],
  ['187.021zzzzzzz', `187021${zeros(1019)}`],
  ['9999万', `9999${zeros(4)}`],
  ['1.5亿', `15${zeros(7)}`],
])('reads "%s"', (text, value) => {
  const number = new BigNum();
  number.setCharNum(text);
  expect(number.value).toBe(value);
});

it.each([
  [`15${zeros(10)}`, '1.500a'],
  [`1${zeros(11)}`, '1a'],
  [`1234${zeros(11)}`, '1.234b'],
  ['9'.repeat(15), '9.999b'],
  [`1${zeros(167)}`, '1aa'],
  ['12345678901', '123.457亿'],
])('shows %s as %s', (value, text) => {
  expect(new BigNum(value).toFormat()).toBe(text);
});

it('calculates exactly', () => {
  const value = (number: BigNum) => number.value;
  expect(value(new BigNum('5').reduce('7'))).toBe('-2');
  expect(value(BigNum.add(`1${zeros(30)}`, '1'))).toBe(`1${zeros(29)}1`);
  const quotients = [
    ['10', '3'],
    ['10', '4'],
    ['10', '2'],
    ['1', '3'],
    ['1', '30'],
    ['100', '7'],
  ];
  expect(quotients.map(([a, b]) => value(BigNum.divide(a!, b!)))).toEqual([
    '3.33333',
    '2.50000',
    '5',
    '0.33333',
    '0.033333',
    '14.28571',
  ]);
  expect([BigNum.compare('007', '7'), BigNum.compare('12', '7'), BigNum.floor('.5')]).toEqual([0, 1, '0']);
  expect(() => new BigNum().setCharNum('10000万')).toThrow('不能超过10000万');
});

it('keeps 64-bit numbers as bytes', () => {
  expect(new Int64(-1).toOctetString()).toBe('f'.repeat(16));
  expect([new Int64(-1), new Int64('0x1'), new Int64(1, 2)].map(Number)).toEqual([-1, 1, 2 ** 32 + 2]);
  expect(new Int64(2 ** 53).toNumber()).toBe(Number.POSITIVE_INFINITY);
  expect(new Int64(-(2 ** 60)).toNumber(true)).toBe(-(2 ** 60));
  expect(new Int64(-5).compare(new Int64(3))).toBeLessThan(0);
  expect(() => new Int64(2 ** 65)).toThrow('8589934592 is outside Int64 range');
  expect(new Int64(258).inspect()).toBe('[Int64 value:258 octets:00 00 00 00 00 00 01 02]');

  const stream = new BufferInt64();
  stream.writeInt64(-258);
  stream.position = 0;
  expect(stream.readInt64()).toBe(-258);
  stream.position = 1;
  expect([stream.readInt64(), stream.position]).toEqual([null, 1]);
});
