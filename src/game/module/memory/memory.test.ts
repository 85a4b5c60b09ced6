import { expect, it } from 'vitest';
import { App } from '#core/App';
import { startClient } from '#testing/client';
import type { MemoryView } from './MemoryView.ts';
import { TaskPanel } from './TaskPanel.ts';

it('she looks at her pictures, and the one that she chooses is kept', async () => {
  const game = await startClient();
  const panel = App.LayerManager.UI_MAIN.addChild(new TaskPanel(App.LayerManager.UI_MAIN));
  panel.open();
  const shown = () => panel.eBgImage.source;
  const view = game.openWindow<MemoryView>('MemoryView');
  expect([view.eShowBtn.label, view.eShowBtn.enabled]).toEqual(['已展示', false]);
  game.tap(view.list.getRow(2)!);
  expect([shown(), view.eShowBtn.label]).toEqual(['encounter_json.encounter_3', '展示']);
  // Only a look: the one on display comes back.
  view.closeSelf();
  expect(shown()).toBe('encounter_json.encounter_1');

  const again = game.openWindow<MemoryView>('MemoryView');
  game.tap(again.list.getRow(1)!);
  game.tap(again.eShowBtn);
  game.pass(200);
  expect([shown(), game.player.state('recollection').shown]).toEqual(['encounter_json.encounter_2', 2]);
});

it('what she has only looked at goes also where nothing is on display', async () => {
  const game = await startClient({ player: null });
  App.getModel('MemoryModel').onRecollectionInfo({ picId: 0, picList: [1, 2, 3] });
  const panel = App.LayerManager.UI_MAIN.addChild(new TaskPanel(App.LayerManager.UI_MAIN));
  panel.open();
  const view = game.openWindow<MemoryView>('MemoryView');
  game.tap(view.list.getRow(2)!);
  expect(panel.eBgImage.source).toBe('encounter_json.encounter_3');
  view.closeSelf();
  expect(panel.eBgImage.source).toBe('');
});
