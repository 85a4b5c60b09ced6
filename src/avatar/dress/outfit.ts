import { ClosetCatalogue } from '#config/outfits/ClosetCatalogue';
import { DEFAULT_HAND, DEFAULT_PART, DEFAULT_PART_IDS, eClosetSlot, HAND_1 } from '#config/outfits/closetTypes';

const { CLS_SKIRT, CLS_CLOTHES, CLS_PANTS, CLS_JEWELRY_HAND, CLS_JEWELRY_HOLD, CLS_JEWELRY_SHOUTAO } = eClosetSlot;
const POSE = eClosetSlot.CLS_JEWELRY_OTHER;

/**
 * Wearing slot to the part drawn there. A part is a clothes id, a default part or a hand pose; negated, a garment in the
 * shape that it has on a closed hand.
 */
export type Outfit = ReadonlyMap<number, number>;

/** The parts that draw an outfit. Default parts stand in for those that can't be had. */
export function partsOf(
  worn: Readonly<Record<number, number>>,
  drawn: Outfit,
  missing: Pick<ReadonlySet<number>, 'has'>,
): Outfit {
  const isClosed = worn[POSE] === HAND_1;
  const parts = new Map<number, number>();
  for (const [slot, id] of Object.entries(worn)) {
    const part = id && shapeOf(id, isClosed);
    if (part && !missing.has(part)) parts.set(Number(slot), part);
  }
  for (const [key, part] of Object.entries(DEFAULT_PART)) {
    const slot = Number(key);
    const isCovered = parts.has(slot) || (parts.has(CLS_SKIRT) && (slot === CLS_CLOTHES || slot === CLS_PANTS));
    if (!isCovered && !missing.has(part)) parts.set(slot, part);
  }
  // Once the hand has been closed, the open one must be drawn too.
  if (!isClosed && drawn.has(POSE) && !missing.has(DEFAULT_HAND)) parts.set(POSE, DEFAULT_HAND);
  return parts;
}

/** What is worn on a closed hand may look different there. */
function shapeOf(id: number, isClosed: boolean): number {
  const { slot, armatureName, specialArmatureName } = ClosetCatalogue.getClosetConf(id);
  const isOnHand = slot === CLS_JEWELRY_HAND || slot === CLS_JEWELRY_SHOUTAO;
  return isClosed && isOnHand && specialArmatureName && specialArmatureName !== armatureName ? -id : id;
}

/** The part is a garment in its special shape. */
export function isSpecial(part: number): boolean {
  return part < 0 && !DEFAULT_PART_IDS.includes(part) && part !== HAND_1 && part !== DEFAULT_HAND;
}

/**
 * Slots that must change in one moment, because she would stand there half dressed otherwise: from a dress to top and
 * bottom or back, and everything on a hand that opens or closes.
 */
export function groupsOf(drawn: Outfit, wanted: Outfit): number[][] {
  const slots = new Set([...drawn.keys(), ...wanted.keys()]);
  const groups: number[][] = [];
  const together = (...group: number[]) => {
    groups.push(group);
    for (const slot of group) slots.delete(slot);
  };
  if (drawn.has(CLS_SKIRT) !== wanted.has(CLS_SKIRT)) together(CLS_SKIRT, CLS_CLOTHES, CLS_PANTS);
  if (drawn.get(POSE) !== wanted.get(POSE)) together(POSE, CLS_JEWELRY_HOLD, CLS_JEWELRY_HAND, CLS_JEWELRY_SHOUTAO);
  for (const slot of slots) groups.push([slot]);
  return groups;
}
