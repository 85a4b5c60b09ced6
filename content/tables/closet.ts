/*
 * Turns the drawn garments and suits into the closet's tables. Each garment gives one row, with
 * its three worths calculated, its tags and main attribute turned into numbers, and its sources
 * added by comingAndGoing. Nothing is drawn by chance at load: the variation comes from scatter,
 * seeded by the garment's id.
 */
import type { ClosetConf, SuitConf } from '#config/rows/closet';
import { GARMENTS, type Garment, garmentId, SUITS } from '../art/heroine/closet/index.ts';
import { scatter } from '../art/heroine/line.ts';
import { ATTRIBUTES, grippingName, movingName, TAGS, WEARING } from '../art/heroine/wearing.ts';
import { comingAndGoing } from '../ids/closetSources.ts';
import { keyed } from '../rows.ts';
import type { Tables } from '../types.ts';

/**
 * Counts from 1 in the order of ATTRIBUTES, so reordering that list changes the numbers in both
 * tables.
 */
const attributeNumber = (name: (typeof ATTRIBUTES)[number]) => ATTRIBUTES.indexOf(name) + 1;

/** Accessories share one closet tab. */
const tabOf = (slot: number) => (slot > 8 && slot < 99 ? 9 : slot);

/** What a piece is worth in its main attribute: by its stars, and by how much of her it covers. */
const WORTH = [0, 60, 105, 170, 260, 380];
/**
 * Kinds of wearing that are not named here count 0.5.
 */
const SHARE: Partial<Record<Garment['wearing'], number>> = {
  dress: 2,
  top: 1.1,
  coat: 1.1,
  bottom: 1,
  hair: 0.8,
  shoes: 0.7,
};
function worth({ id, wearing, quality, attribute }: Garment, theme: (typeof ATTRIBUTES)[number]): number {
  // The main attribute counts in full, the others by a fraction that differs from piece to piece.
  const liking = theme === attribute ? 1 : 0.3 + 0.25 * scatter(id + theme.length);
  // A dress of five stars starts from 380 * 2 = 760 in its main attribute, and a pair of shoes
  // from 380 * 0.7 = 266, before the small variation by id and the rounding.
  return Math.round(WORTH[quality]! * (SHARE[wearing] ?? 0.5) * liking * (0.95 + 0.1 * scatter(id)));
}

const suitNames = new Map(SUITS.map(suit => [suit.id, suit.name]));
function closetRow(garment: Garment): ClosetConf {
  const { id, name, des, wearing, suit, quality, attribute } = garment;
  const slot = WEARING[wearing];
  const { gripping, moving, closesHand } = garment.look();
  // Tags are read by position, so a garment must list them as colour, style, motif. A tag missing
  // from its list in TAGS would become 0, since indexOf gives -1.
  const [colour, style, motif] = garment.tags;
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
    charm: worth(garment, 'charm'),
    grace: worth(garment, 'grace'),
    lively: worth(garment, 'lively'),
    armatureName: String(id),
    ...(gripping && { specialArmatureName: grippingName(id) }),
    ...(moving && { subDragonList: Object.keys(moving).map(name => movingName(id, name)) }),
    ...(closesHand && { bChangeHand: 1 }),
    color: TAGS.colour.indexOf(colour) + 1,
    category: TAGS.style.indexOf(style) + 1,
    element: TAGS.motif.indexOf(motif) + 1,
    ...comingAndGoing({ id, suitId: suit, quality }),
  };
}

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
        effClosetId: suit.effect ? garmentId('effect', suit.id) : 0,
        // Diamonds for a complete suit.
        awards: [{ type: 1, id: 1, count: 10 * suit.quality }],
      }),
    ),
  ),
} satisfies Tables;
