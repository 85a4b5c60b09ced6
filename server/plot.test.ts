import { beforeEach, expect, it, vi } from 'vitest';
import { eItemType } from '#config/itemTypes';
import type { PlotMatchRuleConf } from '#config/rows/PlotMatchRuleConf';
import { ProtoMap } from '#proto/ProtoMap';
import { keepers } from './belongings.ts';
import { loadFeatures } from './features.ts';
import { Game } from './Game.ts';
import { isAdmitted, powerOf } from './outfits.ts';
import type { Player } from './Player.ts';
import { Store } from './Store.ts';
import { table } from './tables.ts';
import { Client } from './testing/Client.ts';

const features = await loadFeatures();
let ann: Client;
let player: Player;

function come(account: string): void {
  const game = new Game(new Store(), features);
  ann = new Client(game);
  ann.enter(account);
  player = game.everybody()[0]!;
}

function pass(seconds: number): void {
  for (let i = 0; i < seconds; i += 10) {
    vi.setSystemTime(Date.now() + 10_000);
    ann.ask(ProtoMap.actorBeatTime, {});
  }
}

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 3, 10, 10) });
  come('ann');
});

const at = () => [player.state('plot').chapterId, player.state('plot').sectionId];
const owned = () => player.state('closet').pieces.map(({ id }) => id);
const ids = (list: readonly number[]) => list.map(id => ({ id }));

/** The best of what she owns for a contest, found piece by piece. */
function dressFor({ theme, clothes: must }: PlotMatchRuleConf): number[] {
  const worth = (id: number) => powerOf(player, [id], [], theme) + (id === must ? 1e6 : 0);
  const slots = new Map<number, number>();
  for (const id of owned()) {
    const { slot } = table('ClosetConf')[id]!;
    if (slot < 99 && worth(id) > (slots.has(slot) ? worth(slots.get(slot)!) : -1)) slots.set(slot, id);
  }
  const [dress, top, bottom] = [2, 4, 5].map(slot => slots.get(slot) ?? 0) as [number, number, number];
  const isDress = dress && (!top || !bottom || worth(dress) > worth(top) + worth(bottom));
  for (const slot of isDress ? [4, 5] : [2]) slots.delete(slot);
  const worn = [...slots].sort(([, a], [, b]) => worth(b) - worth(a));
  return [...worn.filter(([slot]) => slot < 9), ...worn.filter(([slot]) => slot > 8).slice(0, 3)].map(([, id]) => id);
}

const fight = (sectionId: number, clothes: readonly number[]) =>
  ann.ask(ProtoMap.plotMatchClothes, { sectionId, clothesList: ids(clothes), cardSlots: [] });

/** Plays the section that she is at, with nothing but what the story has given her. */
function play(): void {
  const [chapter, id] = at() as [number, number];
  const { target, chapterId, taskId } = table('PlotSectionConf')[id]!;
  for (const goal of [chapterId > chapter ? table('PlotChapterConf')[chapterId]!.taskId : 0, taskId]) {
    if (goal) player.state('goals').current = Math.max(player.state('goals').current, goal + 1);
  }
  if (chapterId > chapter) ann.ask(ProtoMap.plotNextChapter, {});
  const [kind, script, count] = target;
  const rule = table('PlotMatchRuleConf')[id];
  if (kind === 17) ann.ask(ProtoMap.plotFinishDialogue, { dialogueId: script });
  else if (rule) {
    if (rule.clothes && !owned().includes(rule.clothes)) ann.ask(ProtoMap.closetMake, { clothesId: rule.clothes });
    const { power } = fight(id, dressFor(rule));
    powers.push([id, rule.power, power]);
  } else {
    ann.ask(ProtoMap.plotNextSection, {});
    expect(at()[1], 'a moment is not enough').toBe(id);
    const { goldCoinSpeed, starCoinSpeed } = player.state('role');
    const wait = (count / (kind === 18 ? goldCoinSpeed : starCoinSpeed)) * 3600;
    expect(wait, 'minutes, not hours').toBeLessThan(15 * 60);
    pass(wait);
    ann.ask(ProtoMap.plotNextSection, {});
  }
  expect(at()[1], `section ${id}, ${JSON.stringify(powers.at(-1))}`).toBe(id + 1);
}
let powers: [id: number, asked: number, best: number][] = [];

it('who follows the story can win each of its contests, and comes to its end', async () => {
  powers = [];
  while (table('PlotSectionConf')[at()[1]!]) play();
  (await import('node:fs')).writeFileSync(
    '/tmp/chapters/p.txt',
    JSON.stringify([powers, owned().length, player.state('role')]),
  );
  expect(at()).toEqual([4, 25]);
});
