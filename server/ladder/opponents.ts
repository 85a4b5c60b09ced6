import { ProtoMap } from '#proto/ProtoMap';
import type { Player } from '../Player.ts';
import { type LadderState, placeOf, rankAt, themesOf } from './ladder.ts';
import { actorMessage } from './people.ts';

/** So many at once. */
const SHOWN = 3;

/**
 * Whom she may challenge: those of her own dan and the next one up, the champion those below her. Those just above her
 * come first, and each refresh goes on to the next three.
 */
function choose(player: Player, state: LadderState): number[] {
  const own = placeOf(state, player.actorId);
  const { dan } = rankAt(own);
  const dans = dan === HIGHEST ? [dan - 1] : [dan, dan + 1];
  const found = state.places
    .map((_, place) => place)
    .filter(place => place !== own && dans.includes(rankAt(place).dan));
  const distance = (place: number) => (own < 0 || place < own ? -place : 1000 + place);
  const all = found.sort((a, b) => distance(a) - distance(b));
  const from = player.state('arena').turn * SHOWN;
  const next = Array.from({ length: Math.min(SHOWN, all.length) }, (_, i) => all[(from + i) % all.length]!);
  return next.sort((a, b) => a - b);
}
const HIGHEST = 5;

/** As the client gets them. Where each of them stands is kept: a fight is for that place. */
export function opponents(player: Player, state: LadderState) {
  const { game } = player;
  const told = choose(player, state).map(place => ({ id: state.places[place]!, place }));
  player.state('arena').opponents = told;
  const themes = themesOf(state.weeks);
  return told.map(({ id, place }) => actorMessage(game, { id, ...rankAt(place) }, themes)!);
}

export function tellOpponents(player: Player, state: LadderState): void {
  player.push(ProtoMap.arenaSUpdateEnemy, { enemy: opponents(player, state) });
}
