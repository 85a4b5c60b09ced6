import { eItemType } from '#config/itemTypes';
import { isUnlocked, levelAt } from '#config/rules/bonds';
import { eBonus } from '#config/rules/privilegeCards';
import { SystemInfo } from '#config/SystemInfo';
import { TARGET } from '#content/ids/targets';
import type { Man } from '#proto/gen/fetter';
import { ProtoMap } from '#proto/ProtoMap';
import { award, keepers, pay } from '../belongings.ts';
import { cardBonus } from '../cardBonus.ts';
import { commands } from '../commands.ts';
import { did, possessions } from '../deeds.ts';
import { feature, on, type Start } from '../feature.ts';
import type { Player } from '../Player.ts';
import { built, isOpen } from '../systems.ts';
import { table } from '../tables.ts';

declare module '../feature.ts' {
  interface PlayerState {
    fetter: FetterState;
  }
}

export interface FetterState {
  men: Man[];
  /** Her favourite; -1 for nobody. */
  likeId: number;
  /** How often she has touched somebody today. */
  touches: number;
}

const NOBODY = -1;

built.add(SystemInfo.FETTER);

/** The bonds with the men of the story: points for gifts, touches and what they tell her; levels bring rewards. */
export default feature({
  name: 'fetter',
  create: start => ({ men: firstMen(start), likeId: NOBODY, touches: 0 }),

  /** Whoever is sent while the system is closed would be new to her at every entry. */
  enter(player) {
    show(player, isOpen(player, SystemInfo.FETTER) ? player.state('fetter').men : []);
  },

  newDay(player) {
    player.state('fetter').touches = 0;
    show(player);
  },

  requests: [
    /** While she holds the button, she is a gift or two ahead of what she has been told: such wishes pass in silence. */
    on(ProtoMap.fetterGift, (player, { itemId, manId, count }) => {
      const man = find(player, manId);
      const gift = table('ItemGiftConf')[itemId];
      if (!man || !gift || !levelOf(man).nextFetter || !(count >= 1)) return;
      if (!pay(player, { type: eItemType.ITEM, id: itemId, count })) return;
      if (!man.sentGifts.includes(itemId)) man.sentGifts.push(itemId);
      deepen(player, man, gift.fetter * count);
      did(player, TARGET.giveGifts, count);
      return { itemId, manId, count };
    }),

    on(ProtoMap.fetterTouch, (player, { manId }) => {
      const man = find(player, manId);
      const state = player.state('fetter');
      const { touchMax, touchGet } = table('FetterCommConf');
      if (!man || state.touches >= touchMax + cardBonus(player, eBonus.TOUCHES)) return;
      state.touches++;
      deepen(player, man, touchGet);
    }),

    on(ProtoMap.fetterLike, (player, { id }) => {
      if (id !== NOBODY && !find(player, id)) return;
      player.state('fetter').likeId = id;
      show(player);
    }),

    on(ProtoMap.fetterFetterReward, (player, { manId, level }) => {
      const man = find(player, manId);
      const row = table('FetterConf')[manId]?.[level];
      if (!man || !row || level > levelOf(man).level || man.fetterRewarded.includes(level)) return;
      man.fetterRewarded.push(level);
      show(player, [man]);
      award(player, row.rewards);
    }),

    on(ProtoMap.fetterChat, (player, { chatId }) => {
      const row = table('FetterChatConf')[chatId];
      const man = row && find(player, row.manId);
      if (!man || man.readChatIds.includes(chatId)) return;
      if (!isUnlocked(row.limit, levelOf(man).level, man.chatIds.includes(chatId))) return;
      man.readChatIds.push(chatId);
      deepen(player, man, row.firstGet);
    }),

    on(ProtoMap.fetterStoryReward, (player, { id }) => {
      const row = table('StoryRewardConf')[id];
      const man = row && find(player, row.manId);
      if (!man || man.storyRewarded.includes(id)) return;
      if (!isUnlocked(row.limit, levelOf(man).level, man.storyIds.includes(row.plot))) return;
      man.storyRewarded.push(id);
      deepen(player, man, row.reward);
    }),
  ],
});

const find = (player: Player, manId: number) => player.state('fetter').men.find(({ id }) => id === manId);
const levelOf = ({ id, fetter }: Man) => levelAt(table('FetterConf')[id]!, fetter);

function deepen(player: Player, man: Man, points: number): void {
  const before = levelOf(man).level;
  man.fetter += points;
  show(player, [man]);
  if (levelOf(man).level > before) did(player, TARGET.bondLevel, 0);
}

/** Whoever she likes best is pleased with her. */
export function pleaseFavourite(player: Player, points: number): void {
  const man = find(player, player.state('fetter').likeId);
  if (man) deepen(player, man, points);
}

/** The client takes what isn't told of favourite and touches for none. */
function show(player: Player, list: Man[] = []): void {
  const { likeId, touches: touchCount } = player.state('fetter');
  player.push(ProtoMap.fetterList, { list, likeId, touchCount });
}

// ---- what others give

const newMan = (id: number): Man => ({
  id,
  fetter: 0,
  fetterRewarded: [],
  storyRewarded: [],
  chatIds: [],
  readChatIds: [],
  storyIds: [],
  sentGifts: [],
});

keepers.set(eItemType.FETTER_MAN, {
  count: (player, id) => Number(find(player, id) !== undefined),
  change(player, id, by) {
    if (!table('ManConf')[id] || find(player, id) || by < 1) return;
    const man = newMan(id);
    player.state('fetter').men.push(man);
    show(player, [man]);
    did(player, TARGET.bondLevel, 0);
  },
});

/** Where a man notes that he tells her a talk or a story; he knows stories by their dialogues. */
function placeOf(player: Player, kind: eItemType, id: number) {
  const isTalk = kind === eItemType.FETTER_CHAT;
  const story = isTalk ? undefined : table('StoryRewardConf')[id];
  const man = find(player, (isTalk ? table('FetterChatConf')[id] : story)?.manId ?? 0);
  return man && { man, told: isTalk ? man.chatIds : man.storyIds, tale: story?.plot ?? id };
}
for (const kind of [eItemType.FETTER_CHAT, eItemType.FETTER_STORY]) {
  keepers.set(kind, {
    count(player, id) {
      const place = placeOf(player, kind, id);
      return Number(place?.told.includes(place.tale) ?? false);
    },
    change(player, id, by) {
      const place = placeOf(player, kind, id);
      if (!place || by < 1 || place.told.includes(place.tale)) return;
      place.told.push(place.tale);
      show(player, [place.man]);
    },
  });
}

possessions.set(TARGET.bondLevel, (player, manId) =>
  Math.max(0, ...player.state('fetter').men.map(man => (manId && man.id !== manId ? 0 : levelOf(man).level))),
);

commands.set('man', (player, [action, id]) => {
  if (action === 'add') keepers.get(eItemType.FETTER_MAN)!.change(player, Number(id), 1, false);
});

/** After some weeks: a biscuit more, and the first reaches his next level; the second is a sweet away from his last. */
function firstMen(start: Start): Man[] {
  if (start === 'new') return [];
  return [
    {
      ...newMan(1),
      fetter: 465,
      fetterRewarded: [1, 2, 3],
      chatIds: [3],
      readChatIds: [1],
      sentGifts: [2106, 2111, 2117],
    },
    {
      ...newMan(2),
      fetter: 1695,
      fetterRewarded: [1, 2, 3, 4, 5, 6, 7, 8, 9],
      storyIds: [20012],
      storyRewarded: [3, 4],
      readChatIds: [4, 5],
      sentGifts: [2102, 2104, 2116, 2131],
    },
  ];
}
