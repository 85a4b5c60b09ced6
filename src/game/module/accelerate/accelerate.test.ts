import { expect, it } from 'vitest';
import { App } from '#core/App';
import { pushEvent } from '#core/ctrl/busEvents';
import { ProtoMap } from '#proto/ProtoMap';
import { startClient } from '#testing/client';
import type { AccelerateCommPanel } from './AccelerateCommPanel.ts';
import type { AidView } from './AidView.ts';

it('counts what is left of the day, and ends with it', async () => {
  const game = await startClient();
  const view = game.openWindow<AidView>('AidView');
  const page = view.viewStack.selectedChild as AccelerateCommPanel;
  const used = (usedCount: number) => {
    App.MessageCenter.dispatch(pushEvent(ProtoMap.commAccelerateInfo.id), { usedCount });
    return [page.labLeft.text, page.btnSpeedUp.enabled];
  };
  expect(game.textOf(page)).toContain('加速获得2小时的挂机收益 70.32万');
  expect([used(1), used(3)]).toEqual([
    ['今日剩余2次', true],
    ['今日剩余0次', false],
  ]);
});
