/** 0xRRGGBB, or "#RRGGBB" as the design tokens have it. */
export type Color = number | string;

export function toRgb(color: Color): number {
  if (typeof color === 'number') return color;
  const value = Number.parseInt(color.replace('#', ''), 16);
  if (Number.isNaN(value)) throw new Error(`No colour: ${color}`);
  return value;
}
