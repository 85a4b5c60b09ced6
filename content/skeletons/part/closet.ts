import { GARMENTS, type Garment } from '../../art/heroine/closet/index.ts';
import { movingPart } from '../../art/heroine/moving.ts';
import { emptyPart, part } from '../../art/heroine/skeleton.ts';
import { BONES, type Slot, slotPlace } from '../../art/heroine/slots.ts';
import { grippingName, movingName } from '../../art/heroine/wearing.ts';
import type { Skeleton } from '../../types.ts';

/** One skeleton for each garment, named by its number; one more where it looks different or moves by itself. */
function skeletonsOf({ id, wearing, look }: Garment): Skeleton[] {
  const { layers, gripping, moving = {} } = look();
  return [
    Object.keys(layers).length ? part(String(id), layers) : emptyPart(String(id), ['blank']),
    ...(gripping ? [part(grippingName(id), gripping)] : []),
    ...Object.entries(moving).map(([slot, it]) => {
      // Effects lie in layers of their own, before and behind the whole figure.
      const bone = wearing === 'effect' ? 'ground' : slotPlace(slot as Slot).bone;
      return movingPart(movingName(id, slot), it, BONES[bone].at);
    }),
  ];
}
const closet: Skeleton[] = GARMENTS.flatMap(skeletonsOf);
export default closet;
