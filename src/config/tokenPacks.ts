/** The privilege cards' bonus for packs of ten wish tokens; with its parameters: how many a week, and at what price. */
export const TOKEN_PACKS = { bonus: 7, packs: 0, tenths: 1 } as const;

/** Whole coins, rounded up. In tenths, since a fraction such as 0.3 is never quite exact. */
export function discounted(price: number, tenths: number): number {
  return Math.ceil((price * tenths) / 10);
}
