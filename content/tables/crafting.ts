import type { Tables } from '#config/ConfigUtil';
import type { Award } from '#config/rows/award';
import type { MakeClothesConf, SuitDrawingConf } from '#config/rows/clothesMake';
import { diamonds, item } from '../awards.ts';
import { tableOf } from '../rows.ts';

/** Where drawings come from has a tab each: the story, bonds, and what is there for a while only. */
const [STORY, FOR_A_WHILE, BONDS] = [1, 2, 3];

/**
 * The clothes that go into a piece, and what else: scraps for plain ones, for fine ones the cloth or the trimming that they
 * show.
 */
type Recipe = [piece: number, from: [clothes: number, count: number][], price: Award];
interface Suit {
  type: number;
  unlock: string;
  diamonds: number;
  pieces: Recipe[];
}

const SUITS: Record<number, Suit> = {
  10004: {
    type: STORY,
    unlock: '通关故事2-2获得',
    diamonds: 60,
    pieces: [
      [120004, [[130003, 1]], item(2001, 4)],
      [30004, [[40003, 1], [10003, 1]], item(2041, 16)],
      [70004, [[70003, 1], [60003, 1]], item(2001, 6)],
      [130004, [[130003, 1], [150003, 1]], item(2002, 4)],
    ],
  },
  10009: {
    type: STORY,
    unlock: '通关故事3-2获得',
    diamonds: 90,
    pieces: [
      [20009, [[50004, 1], [20008, 2]], item(2017, 16)],
      [90009, [[130008, 1], [90008, 1]], item(2044, 10)],
      [130009, [[130008, 2], [130003, 1]], item(2048, 5)],
    ],
  },
  10012: {
    type: STORY,
    unlock: '通关故事4-1获得',
    diamonds: 90,
    pieces: [
      [50012, [[50006, 1], [20008, 1]], item(2014, 16)],
      [110012, [[30007, 2], [160006, 1]], item(2002, 6)],
      [30012, [[30004, 1], [30007, 1], [40002, 1]], item(2018, 20)],
      [70012, [[70007, 1], [70006, 1]], item(2045, 8)],
    ],
  },
  10015: {
    type: BONDS,
    unlock: '提升羁绊等级获得',
    diamonds: 90,
    pieces: [
      [30015, [[30007, 6], [10004, 1]], item(2020, 12)],
      [20015, [[40004, 1], [50004, 1]], item(2034, 8)],
      [130015, [[130008, 1], [120004, 1]], item(2003, 12)],
      [100015, [[120004, 2]], item(2049, 6)],
    ],
  },
  10016: {
    type: BONDS,
    unlock: '提升羁绊等级获得',
    diamonds: 120,
    pieces: [
      [40016, [[40004, 2], [30004, 1]], item(2032, 12)],
      [50016, [[50004, 2], [20008, 1]], item(2016, 24)],
      [130016, [[130007, 1], [120004, 1]], item(2004, 8)],
    ],
  },
  10024: {
    type: FOR_A_WHILE,
    unlock: '夜校课程获得',
    diamonds: 150,
    pieces: [
      [90024, [[10004, 2], [40004, 1]], item(2022, 12)],
      [130024, [[20008, 2], [90008, 2]], item(2005, 3)],
      [20024, [[20008, 2], [50004, 2], [40004, 2]], item(2019, 24)],
    ],
  },
}; // biome-ignore format: recipes are a table

/** What a window says of a piece follows from where its drawing comes from. */
const GET_TYPES: Record<number, number> = { [STORY]: 1, [BONDS]: 2, [FOR_A_WHILE]: 3 };

const suits = Object.entries(SUITS).map(([id, suit]) => ({ id: Number(id), ...suit }));

export default {
  SuitDrawingConf: tableOf(
    suits.map(({ id, type, unlock, diamonds: count }, index): [number, SuitDrawingConf] => [
      id,
      { suitId: id, type, index: index + 1, unlock, awards: [diamonds(count)] },
    ]),
  ),
  MakeClothesConf: tableOf(
    suits.flatMap(({ type, pieces }) =>
      pieces.map(([clothesId, costs, price], index): [number, MakeClothesConf] => [
        clothesId,
        {
          clothesId,
          costs,
          otherCosts: [price],
          index: index + 1,
          getType: GET_TYPES[type]!,
        },
      ]),
    ),
  ),
} satisfies Partial<Tables>;
