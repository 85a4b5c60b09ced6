import { beforeEach, expect, it } from 'vitest';
import { App } from '#core/App';
import { startClient, type TestClient } from '#testing/client';

let game: TestClient;
beforeEach(async () => {
  game = await startClient();
});

const POPUPS = [
  'ScheduleFinishTipsView',
  'ScheduleLuckTipsView',
  'PopupView',
  'ScheduleUpgradeTipsView',
  'ScheduleNewTipsView',
] as const;
const shown = () => POPUPS.filter(key => game.window(key)?.isShow());

it('x', () => {
  const view = game.openWindow('ScheduleView') as any;
  game.pass(1000);
  const seen: string[] = [];
  game.tap(view.viewStack.selectedChild.list.getRow(0).btnComplete);
  for (let i = 0; i < 60; i++) {
    game.pass(200);
    const now = shown().join('+');
    if (seen.at(-1) !== now) seen.push(now);
    const top = App.ViewMgr.getStageTopView() as any;
    if (now && i % 8 === 7) {
      if (top.btnOk) game.tryTap(top.btnOk);
      else top.closeSelf();
    }
  }
  expect([seen, game.player.state('schedule')]).toEqual(1);
});
