import type { ColorMatrix } from '../display/DisplayObject.ts';

/** First `inner`, then `outer`. */
export function combineTones(outer: ColorMatrix | null, inner: ColorMatrix | null): ColorMatrix | null {
  if (!outer || !inner) return outer ?? inner;
  const product: number[] = [];
  for (let row = 0; row < 20; row += 5) {
    for (let column = 0; column < 5; column++) {
      let sum = column === 4 ? outer[row + 4]! : 0;
      for (let i = 0; i < 4; i++) sum += outer[row + i]! * inner[i * 5 + column]!;
      product.push(sum);
    }
  }
  return product;
}

export const faded = (alpha: number): ColorMatrix => [1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, alpha, 0];

/** Whether overlapping parts of a group may be toned one by one, with the result that the whole would have. */
export function keepsAlpha(tone: ColorMatrix): boolean {
  return tone[15] === 0 && tone[16] === 0 && tone[17] === 0 && tone[18] === 1 && tone[19] === 0;
}

/** 0xRRGGBB and its opacity, toned. */
export function toneColor(tone: ColorMatrix, rgb: number, alpha: number): [number, number] {
  const from = [(rgb >> 16) / 255, ((rgb >> 8) & 255) / 255, (rgb & 255) / 255, alpha, 1];
  const [r, g, b, a] = [0, 5, 10, 15].map(row => {
    const value = from.reduce((sum, part, i) => sum + part * tone[row + i]!, 0);
    return Math.min(1, Math.max(0, value));
  }) as [number, number, number, number];
  return [(Math.round(r * 255) << 16) | (Math.round(g * 255) << 8) | Math.round(b * 255), a];
}

/** A matrix that only multiplies each channel, as a colour and an opacity: any picture takes these for nothing. */
export function asTint(tone: ColorMatrix): { rgb: number; alpha: number } | null {
  const multiplies = tone.every((value, i) => (i % 6 === 0 && i < 19 ? value >= 0 && value <= 1 : value === 0));
  return multiplies ? { rgb: toneColor(tone, 0xffffff, 1)[0], alpha: tone[18]! } : null;
}
