/*
 * Plays the story through a client, from the first section to the last, to prove that the tables
 * let a player get there by requests and passing time. Each call of play finishes one section; it
 * uses reach for the goals in the way, which in turn repeats entries of DEEDS. Further tests pin
 * single rules of contests, rewards and chapters, and compare the server's power count with the
 * client's. The helpers work on the shared ann and player, which come replaces together.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import type { PlotMatchRuleConf } from '#config/rows/plot';
import { TARGET as T } from '#content/ids/targets';
import { ProtoMap } from '#proto/ProtoMap';
import { total } from '../deeds.ts';
import { loadFeatures } from '../features.ts';
import { Game } from '../Game.ts';
import { powerOf } from '../outfits.ts';
import type { Player } from '../Player.ts';
import { Store } from '../Store.ts';
import { table } from '../tables.ts';
import { Client } from '../testing/Client.ts';

const features = await loadFeatures();
let ann: Client;
let player: Player;

function come(account: string): void {
  const game = new Game(new Store(), features, () => true);
  ann = Client.come(game, account);
  player = game.everybody()[0]!;
}

function pass(seconds: number): void {
  // Goes in steps of ten seconds and rounds up: pass(605) makes 61 steps, which is 610 seconds. A
  // computed wait is therefore never cut short.
  for (let i = 0; i < seconds; i += 10) {
    vi.setSystemTime(Date.now() + 10_000);
    ann.ask(ProtoMap.actorBeatTime, {});
  }
}

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 3, 10, 10) });
  come('ann');
});

/**
 * Chapter first, then section. The two move separately, so [3, 19] can mean that section 19 is
 * reached while its chapter 4 hasn't been entered.
 */
const at = () => [player.state('plot').chapterId, player.state('plot').sectionId];
const owned = () => player.state('closet').pieces.map(({ id }) => id);
const ids = (list: readonly number[]) => list.map(id => ({ id }));

/** The best of what she owns for a contest, found piece by piece. */
function dressFor({ theme, clothes: must }: PlotMatchRuleConf): number[] {
  // Values a piece on its own, without cards. The huge bonus makes the required piece win its
  // slot, tip the choice between dress and two-piece, and survive the cut to three further down.
  const worth = (id: number) =>
    powerOf(player, { clothesList: ids([id]), cardSlots: [] }, theme) + (id === must ? 1e6 : 0);
  const slots = new Map<number, number>();
  for (const id of owned()) {
    const { slot } = table('ClosetConf')[id]!;
    // Starting from -1 lets a piece worth 0 still fill an empty slot. Slots from 99 up are left
    // out.
    if (slot < 99 && worth(id) > (slots.has(slot) ? worth(slots.get(slot)!) : -1)) slots.set(slot, id);
  }
  const [dress, top, bottom] = [2, 4, 5].map(slot => slots.get(slot) ?? 0) as [number, number, number];
  // A dress excludes top and bottom. It is chosen if either of those is missing or if it beats
  // their sum: 50 against 30 and 25 loses, since 55 is more.
  const isDress = dress && (!top || !bottom || worth(dress) > worth(top) + worth(bottom));
  for (const slot of isDress ? [4, 5] : [2]) slots.delete(slot);
  const worn = [...slots].sort(([, a], [, b]) => worth(b) - worth(a));
  // Slots above 8 may add three pieces at most. The list is sorted by worth first, so the slice
  // keeps the best three.
  return [...worn.filter(([slot]) => slot < 9), ...worn.filter(([slot]) => slot > 8).slice(0, 3)].map(([, id]) => id);
}

const fight = (sectionId: number, clothes: readonly number[]) =>
  ann.ask(ProtoMap.plotMatchClothes, { sectionId, clothesList: ids(clothes), cardSlots: [] });

/** Plays the section that she is at, with nothing but what the story has given her. */
function play(): void {
  const { id, target, chapterId, taskId } = table('PlotSectionConf')[at()[1]!]!;
  // The server treats a section as closed until its goal is finished, so the goal has to come
  // before any attempt to play.
  reach(taskId);
  // Passing a chapter's last section moves the section on but not the chapter. That takes a
  // request of its own, which is ignored until the chapter's goal is done.
  if (chapterId > at()[0]!) {
    reach(table('PlotChapterConf')[chapterId]!.taskId);
    ann.ask(ProtoMap.plotNextChapter, {});
  }
  const [kind, script, count] = target;
  const rule = table('PlotMatchRuleConf')[id];
  if (kind === 17) ann.ask(ProtoMap.plotFinishDialogue, { dialogueId: script });
  else if (rule) {
    // Without the required piece the outfit isn't admitted at all, whatever its power, so it is
    // made before dressing.
    if (rule.clothes && !owned().includes(rule.clothes)) ann.ask(ProtoMap.closetMake, { clothesId: rule.clothes });
    fight(id, dressFor(rule));
  } else {
    ann.ask(ProtoMap.plotNextSection, {});
    expect(at()[1], 'a moment is not enough').toBe(id);
    const { goldCoinSpeed, starCoinSpeed } = player.state('role');
    // Speeds are per hour and pass takes seconds: 50 coins at 400 an hour need 450 seconds.
    const wait = (count / (kind === 18 ? goldCoinSpeed : starCoinSpeed)) * 3600;
    expect(wait, 'minutes, not hours').toBeLessThan(15 * 60);
    pass(wait);
    ann.ask(ProtoMap.plotNextSection, {});
  }
  expect(at()[1], `she has not got beyond section ${id}`).toBe(id + 1);
  // Asked after each section, whether or not it has a reward; the server ignores a section without
  // one.
  ann.ask(ProtoMap.plotGetAward, { sectionId: id });
}

/** Does what each goal asks for, until this one is finished. */
function reach(goal: number): void {
  while (player.state('goals').current <= goal) {
    const { id, targets } = table('TaskConfig')[player.state('goals').current]!;
    const [kind, parameter, count] = targets[0]!;
    // A deed may fail or bring too little, so it is repeated until the count is there. The limit
    // of 60 ends the attempt at a goal that can't be reached, and a kind without a deed just runs
    // through.
    for (let i = 0; i < 60 && total(player, kind, parameter) < count; i++) DEEDS[kind]?.();
    ann.ask(ProtoMap.questFinish, { id });
    // Also keeps the outer loop from running forever: a goal that doesn't finish fails here, with
    // its first target in the message.
    expect(player.state('goals').current, `goal ${id} can't be reached: ${targets[0]}`).toBe(id + 1);
  }
}

const gifts = () => player.state('bag').entries.filter(({ id }) => table('ItemGiftConf')[id]);
const give = () => ann.ask(ProtoMap.fetterGift, { manId: 1, itemId: gifts()[0]?.id ?? 0, count: 1 });
const grow = (businessId: number) => {
  pass(600);
  ann.ask(ProtoMap.businessBusinessLevelUp, { businessId, upCount: 1 });
};
const products = () => Object.keys(table('BusinessProductConf')).map(Number);
/**
 * Keyed by the kind of target. Each entry is one attempt, not a guarantee: it may ask for things
 * that aren't possible yet, since reach checks the total and calls again.
 */
const DEEDS: Record<number, () => void> = {
  [T.saveOutfit]: () => ann.ask(ProtoMap.closetUpdateSuit, { id: 1, suitName: '', clotheIds: [29003] }),
  [T.shopLevel]: () => grow(1),
  [T.giveGifts]: give,
  [T.makeClothes]: () => {
    for (const clothesId of [120004, 130004, 70004]) ann.ask(ProtoMap.closetMake, { clothesId });
  },
  [T.openShops]: () => {
    // The first shop is raised to level 8 before the second is tried; after that each attempt goes
    // straight to waiting and unlocking.
    if (total(player, T.shopLevel, 1) < 8) grow(1);
    pass(600);
    ann.ask(ProtoMap.businessBusinessUnlock, { businessId: 2 });
    ann.ask(ProtoMap.businessBusinessStateFinish, { businessId: 2 });
  },
  [T.developProducts]: () => {
    for (const productId of products()) ann.ask(ProtoMap.businessProductMake, { productId });
    // Stands between starting and finishing on purpose: grow lets ten minutes pass, besides
    // raising the shop.
    grow(1);
    for (const productId of products()) ann.ask(ProtoMap.businessProductStateFinish, { productId });
  },
  [T.promoteProduct]: () => {
    grow(1);
    for (const productId of products()) {
      ann.ask(ProtoMap.businessCSetPromotePos, { businessId: 1, promotePos: { id: 1, productId } });
    }
  },
  [T.bondLevel]: () => {
    player.game.skipDay(player);
    for (let i = 0; i < 10; i++) ann.ask(ProtoMap.fetterTouch, { manId: 1 });
  },
};

it('who follows the story can win its contests, reach the goals in between, and comes to its end', () => {
  while (table('PlotSectionConf')[at()[1]!]) play();
  // Section 25 has no row, which is what ends the loop: it is one beyond the last, 24.
  expect(at()).toEqual([4, 25]);
});

it('whoever reads two chapters in an evening has room left in her purse for what her shops earn overnight', () => {
  while (at()[1]! < 13) play();
  const { starCoin, starCoinSpeed } = player.state('role');
  // What the purse can hold, less what is in it. If it held twelve hours of income, she could have
  // up to four hours' worth in it and still pass the night of eight.
  const room = starCoinSpeed * table('BusinessCommConf').capacityRadio - starCoin;
  expect(room).toBeGreaterThan(8 * starCoinSpeed);
});

it('the first contest is won in anything decent, the next one asks for more than that', () => {
  const first = [10052, 40052, 50052, 70052];
  expect(fight(1, first)).toMatchObject({ result: true, power: 221, sectionId: 1 });
  play();
  // Play takes her through section 2 in between. The lost contest must leave her at 3.
  expect([fight(3, first).result, at()]).toEqual([false, [1, 3]]);
  expect([fight(3, dressFor(table('PlotMatchRuleConf')[3]!)).result, at()]).toEqual([true, [1, 4]]);
  // What she wore is there for the next time; what she has passed can be won again, and moves nothing.
  expect(fight(1, first).result).toBe(true);
  expect(ann.last(ProtoMap.plotInfo)).toMatchObject({ sectionId: 4, suit: { clothesList: ids(first) } });
});

it('her goals hear of a contest behind the answer to it, which opens the show', () => {
  player.state('goals').current = 11;
  // Emptied in place, so that told looks only at what is pushed from here on.
  ann.heard.length = 0;
  const { plotMatchClothes, questInfo } = ProtoMap;
  const visitor = ann.visitor;
  const told = () => ann.heard.some(({ id }) => id === questInfo.id);
  const request = { sectionId: 1, clothesList: ids([10052, 40052, 50052, 70052]), cardSlots: [] };
  // Goes round ask to stop between the handling of the request and its reply. The deed is reported
  // with didInShow, so the goal's push has to wait until replied is called.
  visitor.receive(plotMatchClothes, request, ann.serial++);
  expect(told()).toBe(false);
  visitor.replied(plotMatchClothes);
  expect(told()).toBe(true);
});

it.each([
  ['clothes that she does not own', [10052, 40052, 50052, 70052, 20020]],
  ['two for one place', [40052, 49007, 50052]],
  ['hardly anything', [10052, 70052]],
  ['without the piece that is a must', [29003], 15],
  ['a contest that is still to come', [29003], 8],
])('nobody wins in %s', (_, clothes, section = 1) => {
  // Brings her to section 15 first; otherwise the contest would be refused as not yet open, and
  // the missing piece would never be tested.
  if (section === 15) ann.ask(ProtoMap.chatChat, { channel: 0, msg: '@plot 15' });
  const [, before] = at();
  // Power 0 shows that the outfit was turned away before it was counted. For section 8 the reason
  // is another: she is at 1, so the open section's id doesn't match the request.
  expect(fight(section, clothes)).toMatchObject({ result: false, power: 0, sectionId: section });
  expect(at()[1]).toBe(before);
});

it('a request that comes twice, or too early, does nothing', () => {
  // This account begins weeks into the story, at section 18 of chapter 3, with the rewards for 3,
  // 6 and 9 already taken.
  come('played');
  const { diamond } = player.state('role');
  for (let i = 0; i < 2; i++) ann.ask(ProtoMap.plotGetAward, { sectionId: 12 });
  ann.ask(ProtoMap.plotGetAward, { sectionId: 18 });
  // Section 12 pays its 100 once. Section 18 pays nothing, because she is still at it and a reward
  // needs a section that is behind her.
  expect(player.state('role').diamond).toBe(diamond + 100);
  ann.ask(ProtoMap.plotNextChapter, {});
  ann.ask(ProtoMap.plotFinishDialogue, { dialogueId: table('PlotSectionConf')[17]!.target[1] });
  ann.ask(ProtoMap.plotNextSection, {});
  expect(at()).toEqual([3, 18]);

  fight(18, dressFor(table('PlotMatchRuleConf')[18]!));
  ann.ask(ProtoMap.plotNextChapter, {});
  expect(at(), 'the chapter waits for a goal').toEqual([3, 19]);
  ann.heard.length = 0;
  for (let i = 0; i < 2; i++) ann.ask(ProtoMap.questFinish, { id: 18 });
  // The next goal is there before the other goes.
  const told = ann.heard.filter(({ id }) => id === ProtoMap.questInfo.id || id === ProtoMap.questSFinish.id);
  // The push of the next goal has no id of its own at the top, hence the word in its place. Two
  // requests must yield just one such pair.
  expect(told.map(({ body }) => (body as { id?: number }).id ?? 'next')).toEqual(['next', 18]);
  // The second request finds section 19 in the chapter that she has just entered, so it can't
  // carry her on to a fifth.
  for (let i = 0; i < 2; i++) ann.ask(ProtoMap.plotNextChapter, {});
  expect([at(), player.state('goals').current]).toEqual([[4, 19], 19]);
});

it('the server counts an outfit with its cards as the client does', async () => {
  const { startClient } = await import('#testing/client');
  const game = await startClient();
  const { ClosetConfHelp } = await import('#config/helpers/ClosetConfHelp');
  const clothes = ClosetConfHelp.getConfListBySuitId(10020)!.map(({ id }) => id);
  const cards = [{ slotId: 1, cardId: 10020 }];
  const power = (cardSlots: typeof cards, theme: number) =>
    powerOf(game.player, { clothesList: ids(clothes), cardSlots }, theme);
  for (const theme of [1, 2, 3]) {
    expect(power(cards, theme)).toBe(ClosetConfHelp.getSuitAllAttr(clothes, cards, theme));
  }
  // Equal counts would also come out if both sides ignored the card, so this makes sure that it
  // adds something.
  expect(power(cards, 1)).toBeGreaterThan(power([], 1));
});
