import { bigTypeOf } from '#config/closetTypes';

export class ClotheUtil {
  /** The closet tab of a wearing slot: all accessories share one. */
  static readonly getBigType = bigTypeOf;
}
