import type { ClosetConf } from '#config/rows/ClosetConf';
import type { SuitConf } from '#config/rows/SuitConf';
import { GARMENTS, type Garment, SUITS } from '../art/heroine/closet/index.ts';
import { scatter } from '../art/heroine/line.ts';
import { WEARING } from '../art/heroine/wearing.ts';
import type { Tables } from '../types.ts';

const ATTRIBUTES = ['charm', 'grace', 'lively'] as const;
const attributeNumber = (name: (typeof ATTRIBUTES)[number]) => ATTRIBUTES.indexOf(name) + 1;

/** Accessories share one closet tab. */
const tabOf = (slot: number) => (slot > 8 && slot < 99 ? 9 : slot);

/** What a piece is worth in its main attribute: by its stars, and by how much of her it covers. */
const WORTH = [0, 60, 105, 170, 260, 380];
const SHARE: Partial<Record<Garment['wearing'], number>> = {
  dress: 2,
  top: 1.1,
  coat: 1.1,
  bottom: 1,
  hair: 0.8,
  shoes: 0.7,
};
function valueOf({ id, wearing, quality, attribute }: Garment, theme: (typeof ATTRIBUTES)[number]): number {
  const liking = theme === attribute ? 1 : 0.3 + 0.25 * scatter(id + theme.length);
  return Math.round(WORTH[quality]! * (SHARE[wearing] ?? 0.5) * liking * (0.95 + 0.1 * scatter(id)));
}

const suitNames = new Map(SUITS.map(suit => [suit.id, suit.name]));
function closetRow(garment: Garment): ClosetConf {
  const { id, name, des, wearing, suit, quality, attribute } = garment;
  const slot = WEARING[wearing];
  return {
    id,
    name,
    des,
    suitName: suitNames.get(suit) ?? '',
    icon: String(id),
    showIcon: String(id),
    type: tabOf(slot),
    slot,
    suitId: suit,
    quality,
    mainAttr: attributeNumber(attribute),
    charm: valueOf(garment, 'charm'),
    grace: valueOf(garment, 'grace'),
    lively: valueOf(garment, 'lively'),
    armatureName: String(id),
    color: 0,
    category: 0,
    element: 0,
    getWay: [],
  };
}

const keyed = <T extends { id: number }>(rows: readonly T[]) => Object.fromEntries(rows.map(row => [row.id, row]));

export default {
  ClosetConf: keyed(GARMENTS.map(closetRow)),
  SuitConf: keyed(
    SUITS.map(
      (suit): SuitConf => ({
        id: suit.id,
        name: suit.name,
        icon: String(suit.id),
        quality: suit.quality,
        mainAttr: attributeNumber(suit.attribute),
        effClosetId: 0,
        awards: [],
      }),
    ),
  ),
} satisfies Tables;
