import type { Business } from '#proto/gen/business';
import { table } from '../ConfigUtil.ts';

/** Its pictures in windows have names of their own. */
const SWEETS = 6;

/** The picture of a shop's look, or of its lot. */
export function lookPicture(businessId: number, look: number): string {
  return `build_${look || `${businessId}_0`}${businessId === SWEETS ? '_a' : ''}_png`;
}

/** A shop as it looks, and how large windows and rows show it. */
export function shopPicture({ businessId, state, activeDecoration }: Business) {
  const row = table('BusinessDecorateConf')[activeDecoration] ?? table('BusinessConf')[businessId]!;
  const { scaleXY, iconScaleXY } = row;
  return { source: lookPicture(businessId, state ? activeDecoration : 0), scaleXY, iconScaleXY };
}
