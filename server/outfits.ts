import { eClotheType } from '#config/outfits/closetTypes';
import { garmentScore, themeValue } from '#config/outfits/garmentScore';
import type { ClosetConf } from '#config/rows/ClosetConf';
import { isDecent } from './game/closet.ts';
import type { Player } from './Player.ts';
import { table } from './tables.ts';

/** The percents by which something raises a garment for a theme: the handbook, trips. The feature that knows adds itself. */
export const raises: ((player: Player, row: ClosetConf, theme: number) => number)[] = [];

interface Carried {
  cardId: number;
}

/** Whether the player may come to a contest like this: in her own clothes, dressed, and not hung with jewels. */
export function isAdmitted(player: Player, clothes: readonly number[], required = 0): boolean {
  const jewelry = clothes.filter(id => table('ClosetConf')[id]?.type === eClotheType.CL_JEWELRY);
  return (
    isDecent(player, clothes) &&
    jewelry.length <= table('MatchTrialMiscConf').jewelryMax &&
    (!required || clothes.includes(required))
  );
}

/** What an outfit is worth for a theme. Cards count that she has woken and has a place for. */
export function powerOf(player: Player, clothes: readonly number[], cards: readonly Carried[], theme: number): number {
  const { charm, grace, lively } = player.state('role');
  const skills = new Map<number, number[]>();
  let power = themeValue({ charm, grace, lively }, theme);
  for (const card of carriedCards(player, cards)) {
    power += themeValue(table('GuardHeartLevelConf')[card.id]![card.level]!, theme);
    table('GuardHeartConf')[card.id]!.skills.forEach((skillId, position) => {
      const level = card.skills.find(({ index }) => index === position + 1)?.skillLevel ?? 0;
      const percent = table('GuardHeartSkillLevelConf')[skillId]?.[level]?.buffValue;
      const slots = table('GuardHeartSkillConf')[skillId]?.slotIds ?? [];
      for (const type of new Set(slots.flatMap(slot => table('ClothesSlotConf')[slot]?.pos.flat() ?? []))) {
        if (percent) skills.set(type, [...(skills.get(type) ?? []), percent]);
      }
    });
  }
  for (const id of clothes) {
    const row = table('ClosetConf')[id]!;
    const raise = raises.reduce((sum, by) => sum + by(player, row, theme), 0);
    power += garmentScore(row, theme, raise, skills.get(row.type));
  }
  return power;
}

function carriedCards(player: Player, cards: readonly Carried[]) {
  const awake = player.state('cards').filter(({ state }) => state);
  const places = Object.values(table('GuardHeartPosConf')).filter(({ lock }) =>
    lock.every(({ type, count }) => type !== 1 || awake.length >= count),
  );
  return awake.filter(({ id }) => cards.some(({ cardId }) => cardId === id)).slice(0, places.length);
}
