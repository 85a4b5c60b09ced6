import type { Actor, ChallengeData, Suit } from '#proto/gen/arena';
import type { Fields } from '#proto/message';
import type { Game } from '../Game.ts';
import { tasteOf } from '../neighbours/ladderPlaces.ts';
import { isNeighbour } from '../neighbours/people.ts';
import type { Taste } from '../neighbours/taste.ts';
import { appearance } from '../others.ts';
import { sumOf, type Values, type Worth, worthOf } from '../outfits.ts';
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

/** Both outfits, the first theme's first. Those of neighbours follow the themes. */
function worthsOf(game: Game, { id, outfits }: Pick<Standing, 'id' | 'outfits'>, themes: readonly number[]): Worth[] {
  if (isNeighbour(id)) return themes.map(theme => neighbourWorth(id, theme));
  const player = game.anyone(id);
  if (!player) return [];
  return (outfits ?? outfitsOf(game, id)).map(({ clothes, cards }) => worthOf(player, clothes, cards));
}

function outfitsOf(game: Game, id: number): Outfit[] {
  const { suits } = game.anyone(id)!.state('arena');
  return [suits[1], suits[2]].filter(outfit => outfit !== undefined);
}

/** Her outfits as they are today, to be remembered. */
export const todaysOutfits = (game: Game, id: number) =>
  isNeighbour(id) ? undefined : structuredClone(outfitsOf(game, id));

const neighbourWorth = (id: number, theme: number) => worthOfTaste(tasteOf(id, theme));

export function worthOfTaste({ clothes, factor }: Taste): Worth {
  const values = (row: (typeof clothes)[number]): Values => [
    Math.floor(row.charm * factor),
    Math.floor(row.grace * factor),
    Math.floor(row.lively * factor),
  ];
  return { own: [0, 0, 0], clothes: clothes.map(row => ({ id: row.id, values: values(row) })), cards: [] };
}

/** What her two outfits are worth together, each for its theme. */
const powerOf = (worths: readonly Worth[], themes: readonly number[]) =>
  worths.reduce((sum, worth, i) => sum + sumOf(worth, themes[i]!), 0);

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
  const worths = worthsOf(game, who, themes);
  const slots = who.outfits ?? todaysOutfits(game, who.id) ?? [];
  const attr: Fields<ChallengeData> = {
    propValues: propValues(worths[0]?.own ?? [0, 0, 0]),
    suitList: worths.map((worth, i) => suitMessage(i + 1, worth, slots[i]?.cards)),
  };
  return { attr, power: powerOf(worths, themes) };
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
