/** The parameters of the privilege cards' bonus for packs of ten wish tokens: how many a week, and at what price. */
export const TOKEN_PACKS = { packs: 0, tenths: 1 } as const;

/** Whole coins, rounded up. In tenths, since a fraction such as 0.3 is never quite exact. */
export function discounted(price: number, tenths: number): number {
  return Math.ceil((price * tenths) / 10);
}
