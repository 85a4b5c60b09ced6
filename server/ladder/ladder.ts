import { UNRANKED } from '#config/rules/ladder';
import type { Game } from '../Game.ts';
import { CLIMBERS } from '../neighbours/ladderPlaces.ts';
import type { Standing } from './people.ts';

declare module '../feature.ts' {
  interface WorldState {
    ladder: LadderState;
    /** In a part of its own: the ladder is looked at every second. */
    ladderLists: LadderLists;
  }
}

export interface LadderState {
  /** Who stands on it, from the top. */
  places: number[];
  /** So many weeks have been settled. */
  weeks: number;
  season: number;
  /** When this week ends, in milliseconds since 1970. */
  weekEnd: number;
  /** The applause is counted: nobody climbs for ten minutes. */
  weekEnding: boolean;
  /** The next season hasn't begun yet. */
  isEnd: boolean;
}

/** How the last week and the last season have ended. */
interface LadderLists {
  week: EndOf;
  season: EndOf;
}
export interface EndOf {
  themes: number[];
  list: Standing[];
}

/** How many stand in each dan, from the highest; all others are in the first. */
const DANS: [dan: number, size: number][] = [
  [5, 1],
  [4, 4],
  [3, 6],
  [2, 8],
];
export interface Rank {
  dan: number;
  /** Within the dan. */
  rank: number;
}

/** Places count from 0. */
export function rankAt(place: number): Rank {
  if (place < 0) return { dan: 0, rank: UNRANKED };
  let above = 0;
  for (const [dan, size] of DANS) {
    if (place < above + size) return { dan, rank: place - above + 1 };
    above += size;
  }
  return { dan: 1, rank: place - above + 1 };
}

/** Two of three themes a week, in turn. */
const PAIRS = [
  [1, 2],
  [2, 3],
  [3, 1],
];
export const themesOf = (weeks: number) => PAIRS[weeks % PAIRS.length]!;

export const placeOf = ({ places }: LadderState, id: number) => places.indexOf(id);
export const isClosed = ({ weekEnding, isEnd }: LadderState) => weekEnding || isEnd;

export const ladderLists = (game: Game) =>
  game.world('ladderLists', () => ({ week: firstEnd(2), season: firstEnd(1) }));

/** Before anybody else came they had the ladder to themselves. */
function firstEnd(weeks: number): EndOf {
  const list = CLIMBERS.map((_, i) => ({ id: CLIMBERS[i ^ 1] ?? CLIMBERS[i]!, ...rankAt(i) }));
  return { themes: [...themesOf(weeks)], list };
}
