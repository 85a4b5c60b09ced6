import { ProtoMap } from '#proto/ProtoMap';
import type { Game } from '../Game.ts';
import { CLIMBERS } from '../neighbours/ladderPlaces.ts';
import { lastHere, tellNow } from '../others.ts';
import type { Player } from '../Player.ts';
import { LODGERS } from '../Store.ts';
import { table } from '../tables.ts';
import { DAY, momentOf, seconds } from '../time.ts';
import { type EndOf, type LadderState, ladderLists, rankAt, themesOf } from './ladder.ts';
import { todaysOutfits } from './people.ts';

/** What a settlement is for. */
export const SETTLED = { week: 1, season: 2, promotion: 3 } as const;
/** The notices that she has seen: that of the season counts two, that of the themes one. */
export const SEEN = { season: 2, all: 3 } as const;

/** The ladder, as it stands at this moment. */
export function ladder(game: Game): LadderState {
  const state = game.world('ladder', begin);
  const now = Date.now();
  if (!state.isEnd && now >= seasonTime(state.season, 'endTime')) endSeason(game, state);
  while (state.isEnd && now >= seasonTime(state.season + 1, 'startTime')) beginSeason(game, state);
  if (state.isEnd) return state;
  // Weeks in which nobody came are one.
  if (now >= state.weekEnd) endWeek(game, state);
  const weekEnding = now >= state.weekEnd - TEN_MINUTES;
  if (weekEnding === state.weekEnding) return state;
  state.weekEnding = weekEnding;
  tellAll(game, state);
  return state;
}

const TEN_MINUTES = 600_000;

function begin(): LadderState {
  const now = Date.now();
  const seasons = Object.keys(table('ArenaSeasonConf')).map(Number);
  const season = seasons.findLast(id => now >= seasonTime(id, 'startTime')) ?? seasons[0]!;
  const weekEnd = nextSunday(now);
  return { places: [...CLIMBERS], weeks: 0, season, weekEnd, weekEnding: false, isEnd: false };
}

/** Never, where there is no such season. */
function seasonTime(season: number, which: 'startTime' | 'endTime'): number {
  const row = table('ArenaSeasonConf')[season];
  return row ? momentOf(row[which]) : Number.POSITIVE_INFINITY;
}

/** Sunday at noon by the calendar: a day may have 23 hours, or 25. */
function nextSunday(now: number): number {
  const noon = new Date(now);
  noon.setHours(12, 0, 0, 0);
  noon.setDate(noon.getDate() + ((7 - noon.getDay()) % 7));
  if (noon.getTime() <= now) noon.setDate(noon.getDate() + 7);
  return noon.getTime();
}

/** Testers don't wait for it. */
export function endWeek(game: Game, state = ladder(game)): void {
  ladderLists(game).week = settle(game, state, SETTLED.week);
  state.weeks++;
  state.weekEnd = nextSunday(Date.now());
  state.weekEnding = false;
  for (const player of people(game)) player.state('arena').seen &= SEEN.season;
  tellAll(game, state);
}

function endSeason(game: Game, state: LadderState): void {
  ladderLists(game).season = settle(game, state, SETTLED.season);
  state.isEnd = true;
  state.weekEnding = false;
  tellAll(game, state);
}

/** What she has earned until now buys past suits from now on. */
function beginSeason(game: Game, state: LadderState): void {
  state.season++;
  state.isEnd = false;
  state.weekEnd = nextSunday(Date.now());
  for (const player of people(game)) {
    const arena = player.state('arena');
    const { dan } = rankAt(state.places.indexOf(player.actorId));
    Object.assign(arena, { pastCoins: arena.pastCoins + arena.coins, coins: 0, seen: 0, reachedDan: dan });
    tellCoins(player);
  }
  tellAll(game, state);
}

export function nextSeason(game: Game): void {
  const state = ladder(game);
  if (!table('ArenaSeasonConf')[state.season + 1]) return;
  if (!state.isEnd) endSeason(game, state);
  beginSeason(game, state);
}

/**
 * Keeps how they stood, and notes for everybody what she will hear when she asks. Nobody reads about weeks in which she was
 * away.
 */
function settle(game: Game, { places, weeks, weekEnd }: LadderState, type: number): EndOf {
  const weekStart = seconds(weekEnd) - 7 * DAY;
  const list = places.map((id, place) => {
    const player = game.anyone(id);
    const hears = player && (type !== SETTLED.week || lastHere(player.file) >= weekStart);
    if (hears) player.state('arena').settlements.push({ type, ...rankAt(place) });
    return { id, ...rankAt(place), outfits: todaysOutfits(game, id) };
  });
  return { themes: [...themesOf(weeks)], list };
}

const people = (game: Game): Player[] =>
  [...game.store.all()].filter(({ actorId }) => actorId > LODGERS).map(({ actorId }) => game.anyone(actorId)!);

function tellAll(game: Game, state: LadderState): void {
  for (const player of game.everybody()) tellSeason(player, state);
}

export function tellSeason(player: Player, { season, isEnd, weekEnding }: LadderState): void {
  player.push(ProtoMap.arenaSUpdateSeason, { seasonId: season, isEnd, weekEnding });
}

export function tellCoins(player: Player): void {
  const { coins, pastCoins, maxDan } = player.state('arena');
  tellNow(player, ProtoMap.arenaShopInfo, { arenaCoin: coins, oldArenaCoin: pastCoins, maxWeekDan: maxDan });
}
