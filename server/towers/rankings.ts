import type { Actor, SRankList } from '#proto/gen/tower';
import type { Fields } from '#proto/message';
import type { Game } from '../Game.ts';
import { suitMessage, worthOfTaste } from '../ladder/people.ts';
import { isNeighbour } from '../neighbours/people.ts';
import { tasteWorth } from '../neighbours/taste.ts';
import { neighboursIn } from '../neighbours/towerFloors.ts';
import { appearance } from '../others.ts';
import { worthOf } from '../outfits.ts';
import type { Player } from '../Player.ts';
import { table } from '../tables.ts';

declare module '../feature.ts' {
  interface WorldState {
    /** The players who have cleared a floor, besides the neighbours. */
    climbers: { ids: number[] };
  }
}

interface Standing {
  id: number;
  floor: number;
  days: number;
}

/** As many as anybody scrolls through. */
const MOST = 100;

const climbers = (game: Game) => game.world('climbers', () => ({ ids: [] })).ids;

/** From now on others find her in the rankings, if she has cleared a floor. */
export function climbs(player: Player): void {
  const ids = climbers(player.game);
  const hasBegun = Object.values(player.state('tower')).some(({ level }) => level > 0);
  if (hasBegun && !ids.includes(player.actorId) && !isNeighbour(player.actorId)) ids.push(player.actorId);
}

/** The higher floor first; of two on the same the one who needed fewer days. */
function standings(game: Game, tower: number): Standing[] {
  const players = climbers(game).map((id): Standing => {
    const { level = 0, days = 0 } = game.store.byId(id)?.state.tower?.[tower] ?? {};
    return { id, floor: level, days };
  });
  return [...players.filter(({ floor }) => floor > 0), ...neighboursIn(tower)].sort(
    (a, b) => b.floor - a.floor || a.days - b.days,
  );
}

export function ranking(player: Player, tower: number, most = MOST): Fields<SRankList> {
  const all = standings(player.game, tower);
  const own = all.findIndex(({ id }) => id === player.actorId);
  const self = all[own] ?? { id: player.actorId, floor: 0, days: 0 };
  return {
    attrType: tower,
    list: all.slice(0, most).map((standing, i) => actorMessage(player.game, tower, standing, i + 1)),
    // Always whole: what is missing would read as nothing.
    self: actorMessage(player.game, tower, self, own + 1),
  };
}

export const leaders = (player: Player, tower: number) => ranking(player, tower, 1);

function actorMessage(game: Game, tower: number, { id, floor, days }: Standing, rank: number): Fields<Actor> {
  const file = game.store.byId(id)!;
  const { actorId, head, headFrame } = appearance(file);
  const suit = suitOf(game, tower, id, floor);
  return { actorId, rank, head, headFrame, name: file.name, towerLevel: floor, towerLevelTime: days, suit };
}

/** With what each piece is worth. A neighbour wears what her floor asks for. */
function suitOf(game: Game, tower: number, id: number, floor: number) {
  if (isNeighbour(id)) {
    return suitMessage(1, worthOfTaste(tasteWorth(table('TowerConf')[tower]![floor]!.power, tower, floor)));
  }
  const player = game.lookAt(id)!;
  const { clothesList, cardSlots } = player.state('tower')[tower]!.outfit;
  const clothes = clothesList.map(piece => piece.id);
  return suitMessage(1, worthOf(player, clothes, cardSlots), cardSlots);
}
