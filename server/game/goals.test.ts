import { expect, it } from 'vitest';
import { TARGET } from '#content/ids/targets';
import { ProtoMap } from '#proto/ProtoMap';
import { did } from '../deeds.ts';
import { loadFeatures } from '../features.ts';
import { Game } from '../Game.ts';
import { Store } from '../Store.ts';
import { openSystems } from '../systems.ts';
import { table } from '../tables.ts';
import { Client } from '../testing/Client.ts';

const features = await loadFeatures();
const goals = Object.values(table('TaskConfig')).filter(({ taskline }) => taskline === 1);

function come() {
  const game = new Game(new Store(), features, () => true);
  const ann = Client.come(game, 'ann');
  return { ann, player: game.everybody()[0]! };
}

it('the system that a goal leads to is open when its turn comes, though she has read no more than she had to', () => {
  const { player } = come();
  const plot = player.state('plot');
  // The journal itself comes with the second section.
  plot.sectionId = 3;
  const closed = goals.filter(({ sysId = 0, targets: [target] }) => {
    const mask = openSystems(player)[sysId > 32 ? 1 : 0];
    const [kind, section] = target!;
    if (kind === TARGET.story) plot.sectionId = section + 1;
    return sysId && !(mask & (1 << ((sysId - 1) % 32)));
  });
  expect(closed.map(({ id, questTitle }) => `${id} ${questTitle}`)).toEqual([]);
});

it.each([
  ['is at her first garment', 7, ['街上的名人', '一针一线']],
  ['has sewn, and is at the story', 8, ['街上的名人']],
  ['has done both', 9, []],
])('whoever %s in an older file gets what she has not had, and goes on', (_, current, expected) => {
  const { ann, player } = come();
  player.file.state.goals = { current, value: 1 };
  player.state('plot').sectionId = 13;
  did(player, TARGET.makeClothes);
  for (let i = 0; i < 2; i++) for (const { id } of goals) ann.ask(ProtoMap.questFinish, { id });
  const finished = ann.heard.filter(({ id }) => id === ProtoMap.questSFinish.id);
  expect(finished.map(({ body }) => table('TaskConfig')[(body as { id: number }).id]!.questTitle)).toEqual(expected);
  expect(player.state('goals').current).toBe(9);
});
