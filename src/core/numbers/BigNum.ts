import { ObjectPool } from '../ObjectPool.ts';
import { overLengthChangeEx } from './numberTexts.ts';
import { UnitConst } from './UnitConst.ts';

/** A `BigNum`, or a text in the notation that `setCharNum` reads. */
export type Operand = BigNum | string;

/**
 * Whole numbers of any size, as decimal digits. Very large ones are written with letters: "1.5b" is 15 followed by 13
 * zeros.
 */
export class BigNum {
  constructor(public value = '0') {}

  reinit(value = '0'): void {
    this.value = value;
  }

  /** Reads plain digits, 万 and 亿, or a number with letters. Of the letters the first and their count matter. */
  setCharNum(text: string): void {
    const [, number = '', unit = ''] = /^([^万亿a-zA-Z]*)(.*)$/s.exec(text)!;
    if (text.includes('万')) {
      this.value = times(
        text,
        '万',
        1e4,
        1e4,
        "you can't input more than millions and millions; 不能超过10000万,请更换单位",
      );
    } else if (text.includes('亿')) {
      this.value = times(
        text,
        '亿',
        1e8,
        1e3,
        "you can't input more than one hundred billion; 不能超过1000亿,请更换单位",
      );
    } else if (unit) {
      const [whole = '', decimals = ''] = number.split('.');
      const power = 11 + 3 * (UnitConst.LEN * (unit.length - 1) + UnitConst.numberOf(unit[0]!));
      this.value = whole + decimals.padEnd(power, '0').slice(0, power);
    } else {
      this.value = text || '0';
    }
  }

  toFormat(): string {
    const { value } = this;
    if (value.length < 12) return `${overLengthChangeEx(Number(value))}`;
    const k = Math.floor((value.length - 12) / 3);
    const lead = value.length - 11 - 3 * k;
    const decimals = value.slice(lead, lead + 3);
    const unit = UnitConst.letterOf(k % UnitConst.LEN).repeat(Math.floor(k / UnitConst.LEN) + 1);
    return `${value.slice(0, lead)}${decimals === '000' ? '' : `.${decimals}`}${unit}`;
  }

  reset(): this {
    this.value = '0';
    return this;
  }

  add(other: Operand): BigNum {
    return BigNum.add(this, other);
  }
  reduce(other: Operand): BigNum {
    return BigNum.reduce(this, other);
  }
  multiply(other: Operand): BigNum {
    return BigNum.multiply(this, other);
  }
  divide(other: Operand): BigNum {
    return BigNum.divide(this, other);
  }

  static add(a: Operand, b: Operand): BigNum {
    return new BigNum(`${toInt(a) + toInt(b)}`);
  }

  static reduce(a: Operand, b: Operand): BigNum {
    return new BigNum(`${toInt(a) - toInt(b)}`);
  }

  static multiply(a: Operand, b: Operand): BigNum {
    return new BigNum(`${toInt(a) * toInt(b)}`);
  }

  /** Five decimal places, and one more for every digit that the divisor is longer; none when all are zeros. */
  static divide(a: Operand, b: Operand): BigNum {
    const [dividend, divisor] = [toInt(a), toInt(b)];
    const places = 5 + Math.max(0, `${divisor}`.length - `${dividend}`.length);
    const digits = `${(dividend * 10n ** BigInt(places)) / divisor}`.padStart(places + 1, '0');
    const decimals = digits.slice(-places);
    return new BigNum(digits.slice(0, -places) + (/[^0]/.test(decimals) ? `.${decimals}` : ''));
  }

  /** 1, 0 or -1. */
  static compare(a: Operand, b: Operand): number {
    const difference = toInt(a) - toInt(b);
    return difference > 0n ? 1 : difference < 0n ? -1 : 0;
  }

  /** Drops the decimal places: of a text in a new text, of a `BigNum` in itself. */
  static floor<T extends Operand>(number: T): T {
    const digits = (typeof number === 'string' ? number : number.value).split('.')[0] || '0';
    if (typeof number === 'string') return digits as T;
    number.value = digits;
    return number;
  }

  static charNumToValue(operand: Operand | null | undefined): string {
    if (!operand || operand === '0') return '0';
    if (typeof operand !== 'string') return operand.value;
    const number = ObjectPool.pop(BigNum);
    number.setCharNum(operand);
    const { value } = number;
    ObjectPool.push(number.reset());
    return value;
  }

  /** Prints how long reading and adding takes. */
  static test(): void {
    const began = performance.now();
    for (let i = 0; i < 100000; i++) BigNum.add('1zzzzzzz', '187.021zzzzzzz');
    console.log('耗时->>>>', performance.now() - began);
  }
}

function toInt(operand: Operand): bigint {
  return BigInt(BigNum.charNumToValue(operand));
}

function times(text: string, unit: string, factor: number, limit: number, tooMuch: string): string {
  const number = Number(text.split(unit)[0]);
  if (number >= limit) throw new Error(tooMuch);
  return `${Math.round(number * factor)}`;
}
