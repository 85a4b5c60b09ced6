import type { SFcmInfo } from '#proto/gen/login';

/** What the law allows minors to pay: from this age on, at once and in a month, in yuan. */
const BANDS = [
  { age: 18, once: Number.POSITIVE_INFINITY, month: Number.POSITIVE_INFINITY },
  { age: 16, once: 100, month: 400 },
  { age: 8, once: 50, month: 200 },
];

/** Why she may not pay so much: the amount that it would pass, or that nobody knows how old she is. */
export type PayLimit = { kind: 'unregistered' | 'never' } | { kind: 'once' | 'month'; most: number };

/** Nothing when she may. The client says so before she pays, and the server doesn't sell. */
export function payLimit({ isOpen, age = 0, monthRecharge = 0 }: Partial<SFcmInfo>, price: number): PayLimit | null {
  if (!isOpen) return null;
  if (age === 0) return { kind: 'unregistered' };
  const band = BANDS.find(one => age >= one.age);
  if (!band) return { kind: 'never' };
  if (price > band.once) return { kind: 'once', most: band.once };
  if (monthRecharge + price > band.month) return { kind: 'month', most: band.month };
  return null;
}
