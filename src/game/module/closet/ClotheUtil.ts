import { bigTypeOf } from '#config/outfits/closetTypes';

export class ClotheUtil {
  /** The closet tab of a wearing slot: all accessories share one. */
  static readonly getBigType = bigTypeOf;
}
