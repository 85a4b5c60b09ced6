import { beforeEach, expect, it, vi } from 'vitest';
import { CallFunc } from '#core/CallFunc';
import { Group, stage } from '#engine';
import { resources } from '#engine/assets/ResourceLoader';
import { startClient, type TestClient } from '#testing/client';
import { BaseBattleManager } from './BaseBattleManager.ts';
import { BattleScreenShow } from './BattleScreenShow.ts';
import { eStoryBattleStep } from './steps.ts';
import { ViewPassEffectManager } from './ViewPassEffectManager.ts';

let game: TestClient;
beforeEach(async () => {
  game = await startClient({ player: null });
});

it('who waits for a step is called once, and may wait for it again', () => {
  const manager = new BaseBattleManager();
  const seen: unknown[] = [];
  const wait = (times: number) => {
    const called = (movement: number) => {
      seen.push(movement);
      if (times > 1) wait(times - 1);
    };
    manager.addEventStepChange(eStoryBattleStep.screen_capture, new CallFunc(called, manager));
  };
  wait(2);
  for (const movement of [1, 2, 3]) manager.curState(eStoryBattleStep.screen_capture, [movement]);
  wait(1);
  manager.exit();
  manager.curState(eStoryBattleStep.screen_capture, [4]);
  expect(seen).toEqual([1, 2]);
});

/** The edges of the curtain, and what it has reported. */
function hang() {
  const manager = new BaseBattleManager();
  const told = vi.spyOn(manager, 'curState');
  const curtain = stage.addChild(new BattleScreenShow(manager));
  game.pass(16);
  curtain.reset();
  const edges = () => [curtain.grpUp.y + curtain.grpUp.height, curtain.grpDown.y].map(Math.round);
  return { curtain, edges, steps: () => told.mock.calls.map(([step, args]) => [step, ...(args ?? [])]) };
}

it('a curtain closes on a line, frames what lies around it, and flies off', () => {
  const { curtain, edges, steps } = hang();
  expect(edges()).toEqual([-500, 1580]);
  curtain.playOpenCloseScreen(700);
  game.pass(1000);
  expect([edges(), steps()]).toEqual([[700, 700], [[eStoryBattleStep.screen_close]]]);
  // Without closing first: above the line 150, below it 200, at 200 a second. It tells of that a little early.
  curtain.playMoveCapture(1, 700, 150, 200, 1, null, 0, 200);
  game.pass(1000);
  expect(steps().at(-1)).toEqual([eStoryBattleStep.screen_capture, 1]);
  game.pass(50);
  expect(edges()).toEqual([550, 900]);
  curtain.playOpenScreen(4, 300, 300);
  game.pass(800);
  expect([edges(), steps().at(-1)]).toEqual([
    [150, 450],
    [eStoryBattleStep.screen_open, 4],
  ]);
  curtain.playEnd();
  game.pass(5000);
  expect([steps().at(-1), curtain.parent]).toEqual([[eStoryBattleStep.show_screen_end], null]);
});

it.each(['can’t be had', 'is late'])('windows change behind a curtain, even one whose cloth %s', async how => {
  if (how !== 'can’t be had') vi.spyOn(resources, 'load').mockReturnValueOnce().mockReturnValueOnce();
  const layer = stage.addChild(new Group());
  Object.assign(layer, { width: 720, height: 1280 });
  const change = vi.fn();
  ViewPassEffectManager.getInstance().createBattle(layer, new CallFunc(change, layer));
  const taken = () => stage.objectAt(360, 1200).isWithin(layer);
  await game.webAnswers();
  game.pass(300);
  expect([taken(), change.mock.calls.length]).toEqual([true, 0]);
  game.pass(10_000);
  expect([change.mock.calls.length, layer.children.length, taken()]).toEqual([1, 0, false]);
});
