import { eItemType } from '#config/itemTypes';
import type { ClosetConf } from '#config/rows/closet';
import { GET } from './ways.ts';

/**
 * Where clothes come from, for all who sell them or give them away. What no list names is wished for from two stars on,
 * and hangs in the boutique up to three.
 */

type Place = keyof typeof GET;

/** The ten pieces of the first charge. */
export const FIRST_CHARGE = [10025, 80025, 30025, 20025, 70025, 219001, 139001, 119001, 100025, 90025];
/** What the year's card brings, from January to December. */
export const YEAR = [99003, 159001, 89007, 89005, 199003, 149001, 139004, 239001, 39013, 229001, 219002, 39014];
/** The last gifts of the three men, in the order in which she meets them. */
export const KEEPSAKES = [990016, 990025, 990019];
/** The first rewards of the three towers' top floors, for charm, grace and lively. */
export const TOWER_TOPS = [20021, 20023, 19006];
/** What trips bring home: two ribbons, a little red heart, a cap that a goose has sat on. */
const FOUND_ON_TRIPS = [159003, 169002, 99002];
/** Each season the arena sells one of these suits. */
const ARENA_SUITS = [10013, 10027, 10028];

/** Suits that have a place of their own. */
const SUITS: Record<number, Place> = {
  10052: 'story',
  10014: 'seasonShop',
  10019: 'arenaShop',
  10024: 'season',
  10029: 'guildShop',
  ...all(ARENA_SUITS, 'arenaShop'),
};

/** Pieces that come from one place alone, whatever their suit is. */
const PIECES: Record<number, Place> = {
  ...all(FIRST_CHARGE, 'firstCharge'),
  ...all(YEAR, 'yearCard'),
  ...all(KEEPSAKES, 'bonds'),
  ...all([990021, 990022, 990023, 990054], 'memories'),
  89001: 'signIn',
  // For the bride who wants to eat noodles.
  29013: 'story',
};

/** Places that have them too. */
const ALSO: Record<number, Place> = { ...all(TOWER_TOPS, 'tower'), ...all(FOUND_ON_TRIPS, 'trips') };
/** So do the levels of those who pay: these suits, piece by piece. */
const OF_LEVELS = [10054, 10022];

function all(ids: readonly number[], place: Place): Record<number, Place> {
  return Object.fromEntries(ids.map(id => [id, place]));
}

type Piece = Pick<ClosetConf, 'id' | 'suitId' | 'quality'>;

const hasPlace = ({ id, suitId }: Piece) => Boolean(PIECES[id] ?? SUITS[suitId]);
const isMakeUpOrEffect = ({ id }: Piece) => Math.floor(id / 10_000) === 8 || id >= 990_000;

export const isWished = (piece: Piece) => piece.quality >= 2 && !hasPlace(piece);
/** The boutique has no rail for make-up and effects. */
const isInBoutique = (piece: Piece) => piece.quality <= 3 && !hasPlace(piece) && !isMakeUpOrEffect(piece);

/** Where a garment comes from, and what is left of a copy to spare. */
export function comingAndGoing(piece: Piece): Pick<ClosetConf, 'getWay' | 'decomposable' | 'decomposeGet'> {
  const { id, suitId, quality } = piece;
  const place = PIECES[id] ?? SUITS[suitId];
  const places: (Place | false | undefined)[] = [
    place,
    isWished(piece) && 'wish',
    isInBoutique(piece) && 'clothesShop',
    ALSO[id],
    OF_LEVELS.includes(suitId) && 'privileges',
  ];
  return {
    getWay: places.filter(one => one).map(one => GET[one as Place]),
    ...(quality >= 2 && {
      decomposable: 1,
      decomposeGet: [{ type: eItemType.ITEM, id: 2000 + quality, count: quality }],
    }),
  };
}
