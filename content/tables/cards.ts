/*
 * Each card is joined with the suit of the same id, and its row and levels are worked out from the
 * quality and attribute of that suit. Both tables have the suit's id as their key. Skills and
 * their levels are numbered from 1 by `numbered`, while items, limits and level awards are written
 * out by hand.
 */
import type { Tables } from '#config/ConfigUtil';
import type { GuardHeartConf, GuardHeartLevelConf } from '#config/rows/guardHeart';
import { garmentId, SUITS } from '../art/heroine/closet/index.ts';
import { ATTRIBUTES } from '../art/heroine/wearing.ts';
import { clothes, diamonds, hearts, item } from '../awards.ts';
import { CARD_ITEMS, CARDS } from '../ids/cards.ts';
import { tableOf } from '../rows.ts';

const LEVELS = 15;
/** After the rewards of all cards of a quality, which come every three levels. */
const EXTRA_LEVEL = 15;

/** The clothes that skills raise, by `ClothesSlotConf`. */
const SKILLS: [partName: string, slots: number[]][] = [
  ['连衣裙', [2]],
  ['上衣与下装', [4, 5]],
  ['外套', [3]],
  ['发型与妆容', [12]],
  ['鞋袜', [11]],
  ['饰品', [9]],
];
/**
 * Levels unlock at 2, 5, 8, 11 and 14; a sixth would ask for 17, which is more than `LEVELS`.
 */
const SKILL_LEVELS = 5;

/**
 * Every card needs a suit with its id: without one, reading `suit.id` below throws as soon as the
 * module loads.
 */
const cards = CARDS.map(({ id, skill }) => ({ suit: SUITS.find(suit => suit.id === id)!, skill }));

/**
 * `mainAttr` counts from 1 in the order of `ATTRIBUTES`. `extraAward` is left out altogether when
 * the suit has no effect.
 */
const cardRow = ({ suit, skill }: (typeof cards)[number]): GuardHeartConf => ({
  id: suit.id,
  quality: suit.quality,
  mainAttr: ATTRIBUTES.indexOf(suit.attribute) + 1,
  skills: [skill],
  icon: String(suit.id),
  ...(suit.effect && { extraAward: clothes(garmentId('effect', suit.id)) }),
  extrLevel: EXTRA_LEVEL,
});

/** What it adds to an outfit grows a little faster with each level, most in what its suit stands for. */
function levelRow({ suit }: (typeof cards)[number], level: number): GuardHeartLevelConf {
  // With quality 5, level 1 is worth 48, and level 15 is worth 48 + 5 * 14 * 5.5 = 433.
  const worth = 12 * (suit.quality - 1) + suit.quality * (level - 1) * (3 + level / 6);
  // Each value is rounded by itself: 433 gives 433 for the suit's own attribute and 195 for the
  // two others.
  const value = (name: string) => Math.round(worth * (name === suit.attribute ? 1 : 0.45));
  // Quality 5 goes from 80 at level 1 to 640 at level 15, by 40 a level.
  const exp = (suit.quality - 1) * 10 * (level + 1);
  return { level, exp, charm: value('charm'), grace: value('grace'), lively: value('lively') };
}

/**
 * The key and the number handed to `row` are the same, and both start at 1.
 */
const numbered = <T>(count: number, row: (number: number) => T): Record<number, T> =>
  tableOf(Array.from({ length: count }, (_, i) => [i + 1, row(i + 1)]));

/**
 * Quality 5 brings 5000 hearts, 4 keepsakes and 100 diamonds. The table below has rows for
 * qualities 3 to 5 only.
 */
const levelAwards = (quality: number) => ({
  3: { level: 3, awards: [hearts(1000 * quality)] },
  6: { level: 6, awards: [item(CARD_ITEMS.keepsake, quality - 1)] },
  9: { level: 9, awards: [diamonds(20 * quality)] },
  /** To come. */
  12: { level: 12, awards: [] },
});

export default {
  GuardHeartConf: tableOf(cards.map(card => [card.suit.id, cardRow(card)])),
  GuardHeartLevelConf: tableOf(cards.map(card => [card.suit.id, numbered(LEVELS, level => levelRow(card, level))])),
  GuardHeartSkillConf: numbered(SKILLS.length, id => {
    // Ids start at 1 and the list at 0, so changing the order of `SKILLS` changes which clothes an
    // id raises.
    const [partName, slotIds] = SKILLS[id - 1]!;
    return { id, partName, slotIds };
  }),
  GuardHeartSkillLevelConf: numbered(SKILLS.length, () =>
    numbered(SKILL_LEVELS, level => ({
      buffValue: 2 + 2 * level,
      costs: [item(CARD_ITEMS.keepsake, level), hearts(400 * level)],
      lockLevel: 3 * level - 1,
    })),
  ),
  GuardHeartItemConf: {
    [CARD_ITEMS.negative]: { id: CARD_ITEMS.negative, exp: 10, extra: [hearts(20)] },
    [CARD_ITEMS.developer]: { id: CARD_ITEMS.developer, exp: 50, extra: [hearts(80)] },
    [CARD_ITEMS.goldLeaf]: { id: CARD_ITEMS.goldLeaf, exp: 200, extra: [hearts(300)] },
  },
  GuardHeartLevelAwardConf: { 3: levelAwards(3), 4: levelAwards(4), 5: levelAwards(5) },
  GuardHeartPosConf: { 1: { id: 1, lock: [] } },
  GuardHeartUpLimitConf: {
    5: { level: 5, breakCond: [0, 0] },
    10: { level: 10, breakCond: [1, 20] },
    13: { level: 13, breakCond: [2, 20] },
  },
  /** The most romantic one still waits for its effect. */
  GuardHeartSuitAwardConf: tableOf(
    cards.filter(({ suit }) => suit.effect || suit.id === 10020).map(({ suit }) => [suit.id, { id: suit.id }]),
  ),
} satisfies Partial<Tables>;
