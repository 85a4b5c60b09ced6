import { eItemType } from '#config/itemTypes';
import { eUnlock } from '#config/rows/mainUI';
import { capOfCards, FIRST_CARD } from '#config/rules/cards';
import { SystemInfo } from '#config/SystemInfo';
import { TARGET } from '#content/ids/targets';
import type { Card } from '#proto/gen/guardheart';
import { ProtoMap } from '#proto/ProtoMap';
import { award, payAll, times } from '../belongings.ts';
import { did, possessions } from '../deeds.ts';
import { feature, on, type Start } from '../feature.ts';
import type { Player } from '../Player.ts';
import { built, conditions } from '../systems.ts';
import { table } from '../tables.ts';
import { isSuitComplete } from './closet.ts';
import { hasReachedGoal } from './goals.ts';
import { tellSystems } from './systems.ts';

declare module '../feature.ts' {
  interface PlayerState {
    /** By their ids, in which order they came. */
    cards: Card[];
  }
}

const cardConf = (id: number) => table('GuardHeartConf')[id];
const levelsOf = (id: number) => table('GuardHeartLevelConf')[id]!;
const skillOf = (id: number, index: number) => table('GuardHeartSkillLevelConf')[cardConf(id)?.skills[index - 1] ?? 0];

/** After some weeks: her cards with their levels and those of their skills. */
const PLAYED: [id: number, level: number, skill: number, awarded: number[]][] = [
  [10009, 10, 3, [3, 6, 9]],
  [10018, 4, 1, [3]],
  [10020, 7, 2, [3]],
  [10021, 5, 2, [3]],
  [10023, 3, 1, []],
  // The first one came with the story.
  [10054, 1, 1, []],
];

built.add(SystemInfo.GUARD_HEART);

/** How many cards somebody has woken: other systems wait for the first. */
const awake = (player: Player) => player.state('cards').filter(({ state }) => state).length;
conditions.set(eUnlock.CARDS, (player, [count]) => awake(player) >= count!);
possessions.set(TARGET.albumCards, awake);

/** A complete suit becomes a memory: a card that sleeps until the player wakes it, and grows with her. */
export default feature({
  name: 'cards',
  order: 60,
  create: firstCards,

  enter(player) {
    // Whoever had come so far before there was a first memory finds it in her album.
    if (isInStory(player, FIRST_CARD.id) && !find(player, FIRST_CARD.id))
      player.state('cards').push(asleep(FIRST_CARD.id));
    player.push(ProtoMap.guardHeartList, { cards: player.state('cards') });
    findNew(player);
  },

  /** The card comes before the piece that has completed its suit is shown. */
  heardOf(player, kind) {
    if (kind === TARGET.ownSuits || kind === TARGET.story) findNew(player);
  },

  requests: [
    on(ProtoMap.guardHeartActivateCard, (player, { id }) => {
      const card = find(player, id);
      if (!card || card.state) return;
      Object.assign(card, { state: 1, level: 1 });
      push(player, card);
      did(player, TARGET.albumCards, 0);
      tellSystems(player);
    }),

    on(ProtoMap.guardHeartLevelUp, (player, { id, useItems }) => {
      const card = find(player, id);
      if (!card?.state || !useItems.length || !levelsOf(id)[card.level + 1] || isCapped(player, card.level)) return;
      const items = table('GuardHeartItemConf');
      const used = new Set(useItems.map(item => item.id));
      const prices = useItems.flatMap(({ id, count }) => [
        { type: eItemType.ITEM, id, count },
        ...times(items[id]?.extra ?? [], count),
      ]);
      const isFair = used.size === useItems.length && useItems.every(({ id, count }) => items[id] && count > 0);
      if (!isFair || !payAll(player, prices)) return;
      grow(player, card, useItems.reduce((exp, { id, count }) => exp + items[id]!.exp * count, 0)); // biome-ignore format: a sum
      push(player, card);
    }),

    on(ProtoMap.guardHeartSkillLevelUp, (player, { id, skillIndex }) => {
      const card = find(player, id);
      const skill = card?.skills.find(({ index }) => index === skillIndex);
      const levels = skillOf(id, skillIndex);
      const row = skill && levels?.[skill.skillLevel];
      if (!card?.state || !row || !levels[skill.skillLevel + 1] || card.level < row.lockLevel) return;
      if (!payAll(player, row.costs)) return;
      skill.skillLevel++;
      push(player, card);
    }),

    on(ProtoMap.guardHeartGetLevelAward, (player, { id, level }) => {
      const card = find(player, id);
      const { quality, extraAward, extrLevel } = cardConf(id) ?? {};
      const ordinary = table('GuardHeartLevelAwardConf')[quality!]?.[level]?.awards;
      const awards = level === extrLevel ? [extraAward ?? []].flat() : (ordinary ?? []);
      if (!card?.state || card.level < level || card.levelAwarded.includes(level) || !awards.length) return;
      card.levelAwarded.push(level);
      award(player, awards);
      push(player, card);
    }),
  ],
});

const find = (player: Player, id: number) => player.state('cards').find(card => card.id === id);
/** One card at a time: the client shows what has become of it. */
const push = (player: Player, card: Card) => player.push(ProtoMap.guardHeartList, { cards: [card] });
const asleep = (id: number): Card => {
  return { id, level: 0, skills: [{ index: 1, skillLevel: 1 }], state: 0, exp: 0, levelAwarded: [] };
};

/** The first memory doesn't wait for its suit. */
const isInStory = (player: Player, id: number) =>
  id === FIRST_CARD.id && player.state('plot').sectionId > FIRST_CARD.section;

function findNew(player: Player): void {
  const cards = player.state('cards');
  for (const { id } of Object.values(table('GuardHeartConf'))) {
    if (find(player, id) || !(isSuitComplete(player, id) || isInStory(player, id))) continue;
    cards.push(asleep(id));
    push(player, cards.at(-1)!);
  }
}

/** Up to the next cap or the top; there it stays one short of the next level. */
function grow(player: Player, card: Card, exp: number): void {
  const levels = levelsOf(card.id);
  card.exp += exp;
  while (levels[card.level + 1] && card.exp >= levels[card.level]!.exp) {
    if (isCapped(player, card.level)) break;
    card.exp -= levels[card.level]!.exp;
    card.level++;
  }
  card.exp = Math.min(card.exp, levels[card.level]!.exp - 1);
}

function isCapped(player: Player, level: number): boolean {
  const cap = capOfCards(table, {
    hasReached: goal => hasReachedGoal(player, goal),
    section: player.state('plot').sectionId,
  });
  return cap !== undefined && level >= cap;
}

function firstCards(start: Start): Card[] {
  if (start === 'new') return [];
  return PLAYED.map(([id, level, skillLevel, awarded]) => {
    return { ...asleep(id), state: 1, level, skills: [{ index: 1, skillLevel }], levelAwarded: [...awarded] };
  });
}
