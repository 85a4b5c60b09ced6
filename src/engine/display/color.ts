/** 0xRRGGBB, or "#RRGGBB" as the design tokens have it. */
export type Color = number | string;

export function toRgb(color: Color): number {
  if (typeof color === 'number') return color;
  if (!/^#[\da-f]{6}$/i.test(color)) throw new Error(`No colour: ${color}`);
  return Number.parseInt(color.slice(1), 16);
}
