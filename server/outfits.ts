import { eClotheType } from '#config/outfits/closetTypes';
import { garmentScore, skillShare, themeValue } from '#config/outfits/garmentScore';
import type { ClosetConf } from '#config/rows/closet';
import { isDecent } from './game/closet.ts';
import type { Player } from './Player.ts';
import { table } from './tables.ts';

/** The percents by which something raises a garment for a theme: the handbook, trips. The feature that knows adds itself. */
export const raises: ((player: Player, row: ClosetConf, theme: number) => number)[] = [];

interface Carried {
  cardId: number;
}

/** What she wears in a contest, and the cards that she carries there. */
export interface ContestOutfit {
  clothesList: { id: number }[];
  cardSlots: { slotId: number; cardId: number }[];
}

/**
 * Whether she may come to a contest like this: in her own clothes, dressed, not hung with jewels, in the garment that is asked
 * for, and with cards that she has woken, each in a place of its own.
 */
export function isAdmitted<T extends ContestOutfit>(player: Player, outfit: T | null, required = 0): outfit is T {
  if (!outfit) return false;
  const clothes = outfit.clothesList.map(({ id }) => id);
  const jewelry = clothes.filter(id => table('ClosetConf')[id]?.type === eClotheType.CL_JEWELRY);
  return (
    isDecent(player, clothes) &&
    jewelry.length <= table('MatchTrialMiscConf').jewelryMax &&
    (!required || clothes.includes(required)) &&
    areCarried(player, outfit.cardSlots)
  );
}

function areCarried(player: Player, cards: ContestOutfit['cardSlots']): boolean {
  const isAwake = (id: number) => player.state('cards').some(card => card.id === id && card.state);
  const areDifferent = (ids: number[]) => new Set(ids).size === ids.length;
  return (
    cards.every(({ slotId, cardId }) => table('GuardHeartPosConf')[slotId] && isAwake(cardId)) &&
    areDifferent(cards.map(({ slotId }) => slotId)) &&
    areDifferent(cards.map(({ cardId }) => cardId))
  );
}

/** For charm, grace and lively. */
export type Values = readonly [charm: number, grace: number, lively: number];
const THEMES = [1, 2, 3];
const byTheme = (value: (theme: number) => number) => THEMES.map(value) as unknown as Values;

/** What everything in an outfit adds to it. */
export interface Worth {
  own: Values;
  clothes: { id: number; values: Values }[];
  cards: CardWorth[];
}
interface CardWorth {
  id: number;
  level: number;
  values: Values;
  skills: { id: number; level: number; pieces: { id: number; values: Values }[] }[];
}

/** Cards count that she has woken and has a place for. */
export function worthOf(player: Player, clothes: readonly number[], cards: readonly Carried[]): Worth {
  const pieces = clothes.map(id => {
    const row = table('ClosetConf')[id]!;
    const raise = (theme: number) => raises.reduce((sum, by) => sum + by(player, row, theme), 0);
    return { id, type: row.type, values: byTheme(theme => garmentScore(row, theme, raise(theme))) };
  });
  const carried = carriedCards(player, cards).map(({ id, level, skills }): CardWorth => {
    const row = table('GuardHeartLevelConf')[id]![level]!;
    return {
      id,
      level,
      values: byTheme(theme => themeValue(row, theme)),
      skills: table('GuardHeartConf')[id]!.skills.map((skillId, position) => {
        const skill = skills.find(({ index }) => index === position + 1)?.skillLevel ?? 0;
        const percent = table('GuardHeartSkillLevelConf')[skillId]?.[skill]?.buffValue ?? 0;
        const slots = table('GuardHeartSkillConf')[skillId]?.slotIds ?? [];
        const types = new Set(slots.flatMap(slot => table('ClothesSlotConf')[slot]?.pos.flat() ?? []));
        const raised = percent ? pieces.filter(({ type }) => types.has(type)) : [];
        const more = (values: Values) => byTheme(theme => skillShare(values[theme - 1]!, percent));
        return { id: skillId, level: skill, pieces: raised.map(({ id, values }) => ({ id, values: more(values) })) };
      }),
    };
  });
  const { charm, grace, lively } = player.state('role');
  return { own: [charm, grace, lively], clothes: pieces.map(({ id, values }) => ({ id, values })), cards: carried };
}

/** All of it together, for a theme. */
export function sumOf({ own, clothes, cards }: Worth, theme: number): number {
  const skills = cards.flatMap(card => card.skills.flatMap(({ pieces }) => pieces));
  return [{ values: own }, ...clothes, ...cards, ...skills].reduce((sum, { values }) => sum + values[theme - 1]!, 0);
}

/** What an outfit is worth for a theme. */
export function powerOf(player: Player, { clothesList, cardSlots }: ContestOutfit, theme: number): number {
  const clothes = clothesList.map(({ id }) => id);
  return sumOf(worthOf(player, clothes, cardSlots), theme);
}

function carriedCards(player: Player, cards: readonly Carried[]) {
  const awake = player.state('cards').filter(({ state }) => state);
  const places = Object.values(table('GuardHeartPosConf')).filter(({ lock }) =>
    lock.every(({ type, count }) => type !== 1 || awake.length >= count),
  );
  return awake.filter(({ id }) => cards.some(({ cardId }) => cardId === id)).slice(0, places.length);
}
