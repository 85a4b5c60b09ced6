import { beforeAll, expect, it } from 'vitest';
import { startClient, type TestClient } from '#testing/client';
import type { RuleTipsView } from './RuleTipsView.ts';

let game: TestClient;
beforeAll(async () => {
  game = await startClient();
});

it.each([
  [1, 195, 356],
  [8, null, 356],
  [60, 995, null],
])('rules of %i lines', (lines, height, top) => {
  const view = game.openWindow<RuleTipsView>('RuleTipsView', ['规则', Array(lines).fill('一行').join('\n')]);
  const text = view.labRule.height;
  expect(view.eScroller.height).toBe(height ?? text + 10);
  expect(view.grpShowAction.y).toBe(top ?? (view.height - view.grpShowAction.height) / 2);
  expect(game.textOf(view)).toContain('规则');
});
