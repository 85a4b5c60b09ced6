import { expect, it } from 'vitest';
import { App } from '#core/App';
import { List, stage } from '#engine';
import { startClient } from '#testing/client';
import type { StarItemVo } from './StarItemRender.ts';

it('has one star for each achievement that has been rewarded', async () => {
  const game = await startClient();
  const list = stage.addChild(new List());
  list.itemRenderer = 'StarItemRender';
  const { StarrySkyMgr } = App;
  StarrySkyMgr.bindStarList(list);
  const records = [
    { id: 1, awardedStage: 2 },
    { id: 2, awardedStage: 0 },
    { id: 3, awardedStage: 1 },
  ].map(record => ({ ...record, process: 9 }));
  for (let i = 0; i < 2; i++) StarrySkyMgr.initStarByList(records as never);
  StarrySkyMgr.addStarById(3);
  StarrySkyMgr.addStarById(2);
  game.pass(50);
  const stars = list.items as StarItemVo[];
  expect(stars.map(({ id }) => id)).toEqual([1, 3, 2]);
  expect(
    stars.every(({ scale, offsetXY: { x, y } }) => scale >= 0.3 && scale <= 1 && x >= 0 && Math.abs(y) <= 64),
  ).toBe(true);
  list.removeFromParent();
  StarrySkyMgr.unBind();
});
