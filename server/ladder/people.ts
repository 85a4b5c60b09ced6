import type { Actor, ChallengeData, Suit } from '#proto/gen/arena';
import type { Fields } from '#proto/message';
import type { Game } from '../Game.ts';
import { tasteOf } from '../neighbours/ladderPlaces.ts';
import { isNeighbour } from '../neighbours/people.ts';
import type { Taste } from '../neighbours/taste.ts';
import { appearance } from '../others.ts';
import { sumOf, type Values, type Worth, worthOf } from '../outfits.ts';
import type { Player } from '../Player.ts';
import type { Rank } from './ladder.ts';

/** What somebody has saved for one of the two themes. */
export interface Outfit {
  clothes: number[];
  cards: { slotId: number; cardId: number }[];
}

/** Somebody on the ladder; with her outfits as they were, where it was another day. */
export interface Standing extends Rank {
  id: number;
  outfits?: Outfit[] | undefined;
}

const THEMES = [1, 2, 3] as const;

/** One of somebody's outfits, and what it is worth. `index` is 1 for the first theme, 2 for the second. */
interface Entry {
  index: number;
  worth: Worth;
  cards: Outfit['cards'];
}

/** Those that she has: who saves the second outfit first still lacks the other. Those of neighbours follow the themes. */
function entriesOf(game: Game, { id, outfits }: Pick<Standing, 'id' | 'outfits'>, themes: readonly number[]): Entry[] {
  if (isNeighbour(id)) {
    return themes.map((theme, i) => ({ index: i + 1, worth: worthOfTaste(tasteOf(id, theme)), cards: [] }));
  }
  const player = game.lookAt(id);
  if (!player) return [];
  return (outfits ?? outfitsOf(player)).flatMap((outfit, i) =>
    outfit ? [{ index: i + 1, worth: worthOf(player, outfit.clothes, outfit.cards), cards: outfit.cards }] : [],
  );
}

function outfitsOf(player: Player): (Outfit | undefined)[] {
  const { suits } = player.state('arena');
  return [suits[1], suits[2]];
}

/** Her outfits as they are today, to be remembered. Who has a place has both. */
export const todaysOutfits = (game: Game, id: number) =>
  isNeighbour(id) ? undefined : structuredClone(outfitsOf(game.lookAt(id)!).filter(outfit => outfit !== undefined));

export function worthOfTaste({ clothes, factor }: Taste): Worth {
  const values = (row: (typeof clothes)[number]): Values => [
    Math.floor(row.charm * factor),
    Math.floor(row.grace * factor),
    Math.floor(row.lively * factor),
  ];
  return { own: [0, 0, 0], clothes: clothes.map(row => ({ id: row.id, values: values(row) })), cards: [] };
}

// ---- as clients get it

/** The attributes 4 to 6. */
const propValues = (values: Values) => THEMES.map((theme, i) => ({ type: theme + 3, value: values[i]! }));

export function suitMessage(index: number, { clothes, cards }: Worth, slots: Outfit['cards'] = []): Fields<Suit> {
  const clothesList = clothes.map(({ id, values }) => ({ id, propValues: propValues(values) }));
  const cardSlots = cards.map(({ id, level, values, skills }, i) => ({
    slotId: slots.find(({ cardId }) => cardId === id)?.slotId ?? i + 1,
    cardId: id,
    level,
    propValues: propValues(values),
    skills: skills.map(skill => ({ id: skill.id, lv: skill.level })),
    skillProps: skills.flatMap(skill =>
      skill.pieces.map(piece => ({ skillId: skill.id, clothesId: piece.id, propValues: propValues(piece.values) })),
    ),
  }));
  return { index, clothesList, cardSlots };
}

/** What somebody brings to a fight, and what it comes to. */
export function fighter(game: Game, who: Pick<Standing, 'id' | 'outfits'>, themes: readonly number[]) {
  const entries = entriesOf(game, who, themes);
  const attr: Fields<ChallengeData> = {
    propValues: propValues(entries[0]?.worth.own ?? [0, 0, 0]),
    suitList: entries.map(({ index, worth, cards }) => suitMessage(index, worth, cards)),
  };
  const power = entries.reduce((sum, { index, worth }) => sum + sumOf(worth, themes[index - 1]!), 0);
  return { attr, power };
}

export function actorMessage(game: Game, standing: Standing, themes: readonly number[]): Fields<Actor> | undefined {
  const file = game.store.byId(standing.id);
  if (!file) return undefined;
  const { actorId, head, headFrame } = appearance(file);
  const { attr, power } = fighter(game, standing, themes);
  return {
    actorId,
    name: file.name,
    head,
    headFrame,
    attr,
    rankInfo: { dan: standing.dan, rank: standing.rank, power },
  };
}
