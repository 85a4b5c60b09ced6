import { beforeEach, expect, it } from 'vitest';
import { GuardHeartConfHelp as Help } from '#config/GuardHeartConfHelp';
import { App } from '#core/App';
import { startClient, type TestClient } from '#testing/client';
import type { GuardHeartFastUpgradeTipsView } from './growth/GuardHeartFastUpgradeTipsView.ts';
import type { GuardHeartInfoView } from './page/GuardHeartInfoView.ts';
import type { GuardHeartLevelPanel } from './page/GuardHeartLevelPanel.ts';

let game: TestClient;
beforeEach(async () => {
  game = await startClient();
});

it('a card rises', () => {
  App.getModel('CommModel').setClientDataByKey('opened_GuardHeartInfoView', 1);
  const view = game.openWindow<GuardHeartInfoView>('GuardHeartInfoView', [Help.getGuardHeartConf(10023)]);
  game.pass(500);
  game.tap((view.viewStack.selectedChild as GuardHeartLevelPanel).btnFastUp);
  const dialog = game.window<GuardHeartFastUpgradeTipsView>('GuardHeartFastUpgradeTipsView')!;
  game.tap(dialog.btnMore);
  game.tap(dialog.btnMore);
  game.tap(dialog.btnOk);
  game.pass(500);
  const up = game.window('GuardHeartLevelUpTipsView')!;
  console.log(
    up,
    up?.alpha,
    up?.visible,
    up?.parent?.children.map(c => (c as any).viewKey),
  );
  expect(game.textOf(up)).toBe('');
});
