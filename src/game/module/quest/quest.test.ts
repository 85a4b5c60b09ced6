import { beforeEach, expect, it } from 'vitest';
import { App } from '#core/App';
import { ProtoMap } from '#proto/ProtoMap';
import { startClient, type TestClient } from '#testing/client';
import type { QuestView } from './QuestView.ts';

let game: TestClient;
beforeEach(async () => {
  game = await startClient();
});
const model = () => App.getModel('QuestModel');
const tell = (...quests: [id: number, value: number][]) => {
  const questList = quests.map(([id, value]) => ({ id, progressList: [{ index: 0, value, target: 1 }] }));
  game.player.push(ProtoMap.questInfo, { questList });
  game.pass(50);
};

it('a goal that is done is claimed, and its page gives way to the next one', () => {
  const view = game.openWindow<QuestView>('QuestView', [true]);
  expect(game.textOf(view.grpPage)).toMatch(/个人目标18 盛夏的信 读完故事3-3 完成度:1\/1 .*领取$/);
  const { diamond, starCoin } = game.player.state('role');
  game.tap(view.btnReceive);
  game.pass(1500);
  expect(game.textOf(view.grpPage)).toMatch(/个人目标19 街上的老板 拥有3家店铺 /);
  expect([game.player.state('role').diamond, game.player.state('role').starCoin >= starCoin + 3000]).toEqual([
    diamond,
    true,
  ]);
});

it('each news of the goals sends a page flying, one at a time, and none of the tasks does', () => {
  const { grpCard } = game.openWindow<QuestView>('QuestView', [true]);
  const still = grpCard.children.length;
  const flying = (
    [
      [18, 0],
      [18, 0],
      [18, 800],
      [1006, 0],
    ] as const
  ).map(([id, ms]) => {
    tell([id, 1]);
    game.pass(ms);
    return grpCard.children.length - still;
  });
  expect(flying).toEqual([1, 1, 0, 0]);
});

it('goals that are reached while she plays are told one after the other', () => {
  tell([19, 5], [20, 1]);
  const toast = () => game.window('QuestNewTipsView') && game.textOf(game.window('QuestNewTipsView')!);
  const seen = new Set<string | null>();
  for (let i = 0; i < 60; i++) {
    seen.add(toast());
    game.pass(100);
  }
  expect([...seen]).toEqual(['个人目标19', '个人目标20', null]);
});

it('a goal whose end got lost with the line is gone when she is back', () => {
  tell([17, 0]);
  expect(model().getQuestData()?.id).toBe(17);
  App.CtrlMgr.onRoleAttrReady();
  tell([19, 0]);
  expect([model().getQuestData()?.id, model().checkQuestCompleted(18)]).toEqual([19, true]);
});
