import { expect, it } from 'vitest';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { eItemType } from '#config/itemTypes';
import { App } from '#core/App';
import { startClient } from '#testing/client';
import type { CommRewardTips } from './CommRewardTips.ts';
import type { RewardListPopupView } from './RewardListPopupView.ts';

it('awards are shown in up to three columns, and each tells what it is', async () => {
  const game = await startClient();
  const item = { type: eItemType.ITEM, id: 1010, count: 2 };
  const piece = { type: eItemType.CLOTHES, id: ClosetConfHelp.getClotheList()[0]!.id, count: 1 };
  const show = (...awards: object[]) => {
    const preview = game.openWindow<CommRewardTips>('CommRewardTips', [awards]);
    game.pass(600);
    return preview;
  };
  const places = (preview: CommRewardTips) => preview.listAwards.madeRows.map(({ x, y }) => [x > 322, y >= 160]);

  const one = show(item);
  expect([one.scrAwards.width, one.listAwards.madeRows.length]).toEqual([161, 1]);
  App.ViewMgr.close('CommRewardTips');
  const five = show(item, item, item, item, piece);
  expect(places(five)).toEqual([
    [false, false],
    [false, false],
    [true, false],
    [false, true],
    [false, true],
  ]);

  game.tap(five.listAwards.madeRows[0]!);
  expect(game.window('VirtualTips')).not.toBeNull();
  App.ViewMgr.close('VirtualTips');
  game.tap(five.listAwards.madeRows[4]!);
  expect(game.window('ClotheTipsView')).not.toBeNull();
});

it('awards grow about the middle of the screen, whatever arrives meanwhile', async () => {
  const game = await startClient();
  App.ViewMgr.open(App.ViewConf.PopupView, [[{ type: eItemType.ITEM, id: 1010, count: 2 }]]);
  const { page } = App.ViewMgr.getView('PopupView') as unknown as { page: RewardListPopupView };
  const middles = [0, 1, 2, 3, 4].map(() => {
    game.pass(60);
    // A picture has come: the layout looks at everything anew.
    page.parent!.childChanged();
    game.pass(16);
    return Math.round(page.grpContent.localToStage(360, 0).x);
  });
  expect(middles).toEqual([360, 360, 360, 360, 360]);
});
