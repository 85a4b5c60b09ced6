/**
 * A number for little room: 万 stands for ten thousand, 亿 for a hundred million. Below 10000 it stays a number, so
 * that it shows without trailing zeros; the unit is chosen before rounding.
 */
export function overLengthChangeEx(n: number, digits = 3, trimZeros = true): number | string {
  if (n < 1e4) return Number(n.toFixed(digits));
  const [unit, name] = n < 1e8 ? [1e4, '万'] : [1e8, '亿'];
  const text = (n / unit).toFixed(digits);
  return `${trimZeros ? Number(text) : text}${name}`;
}

/** With K for thousands and M for millions. */
export function transNumber(n: number): string {
  if (n < 1e4) return `${Math.trunc(n)}`;
  if (n < 1e6) return `${Math.floor(n / 1e3)}K`;
  const tenth = Math.floor((n % 1e6) / 1e5);
  return `${Math.floor(n / 1e6)}${tenth ? `.${tenth}` : ''}M`;
}

/** For digits drawn as pictures. */
export function num2BitMapStr(n: number): string {
  return n < 1000 ? `${n}` : `${Math.floor(n / 1000)}K`;
}

/** Rounded to cents; what is no number stays as it is. */
export function floatToNumber<T>(value: T): T | number {
  return typeof value === 'number' ? Number(value.toFixed(2)) : value;
}

export function int64ToNumber1(value: { toString(): string }): number {
  return Number(value.toString());
}

export interface Int64Halves {
  high: number;
  low: number;
  unsigned: boolean;
}

export function int64ToNumber2(value: number | Int64Halves): number {
  if (typeof value === 'number') return value;
  return (value.unsigned ? value.high >>> 0 : value.high | 0) * 2 ** 32 + (value.low >>> 0);
}
