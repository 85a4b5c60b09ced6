import { afterEach, expect, it } from 'vitest';
import type { AvatarDBEffect } from '#avatar/AvatarDBEffect';
import type { DressUpItemSelector } from '#common/dressUp/DressUpItemSelector';
import { clothesName, useSheet } from '#common/dressUp/testing/useSheet';
import { PlotConfHelp } from '#config/helpers/PlotConfHelp';
import { frame, stage } from '#engine';
import { WholeGame } from '#testing/wholeGame';
import type { ClothesWallSceneView } from './ClothesWallSceneView.ts';
import type { DressUpView } from './DressUpView.ts';

interface Editor {
  avatar: AvatarDBEffect;
  viewItemSelector: DressUpItemSelector;
}

let game: WholeGame;
afterEach(() => game.end());

/** Taps a garment of the open list, and looks at her in the next frame. */
function wearsAtOnce(selector: DressUpItemSelector, avatar: AvatarDBEffect, index: number, rate: number): void {
  const { listItem } = selector;
  const { id } = listItem.items[index] as { id: number };
  const tile = listItem.getRow(index)!;
  const { x, y } = tile.localToStage(tile.width / 2, tile.height / 2);
  stage.tap(x, y);
  frame(1000 / rate);
  const drawn = Object.values(avatar.renderedPartArmatureDic).map(Math.abs);
  expect([clothesName(id), drawn.includes(id), avatar.bDressCompleted]).toEqual([clothesName(id), true, true]);
  game.pass(1000);
}

/** She looks at the list for a second. */
async function looks(rate: number): Promise<void> {
  for (let i = 0; i < rate; i++) await game.until(() => true).then(() => game.pass(1000 / rate));
}

it.each([
  ['PlotClothesTipsView', () => [PlotConfHelp.getPlotMatchRuleConf(18)]],
  ['ArenaClothesTipsView', () => []],
  ['MatchTrialClothesTipsView', () => [4]],
  ['TowerClothesTipsView', () => [1]],
] as const)('so it does in %s, at 15 frames a second', async (key, params) => {
  game = WholeGame.start();
  game.frameTime = 1000 / 15;
  await game.comesHome('played');
  const view = game.openWindow(key, params() as unknown[]) as unknown as Editor;
  await game.until(() => view.avatar.bDressCompleted);
  useSheet(game, view.viewItemSelector).open('上衣');
  await looks(15);
  for (const index of [0, 1, 2]) wearsAtOnce(view.viewItemSelector, view.avatar, index, 15);
});

it.each([15, 30, 60])(
  'at %i frames a second a garment from the open list follows the tap in the next frame',
  async rate => {
    game = WholeGame.start();
    game.frameTime = 1000 / rate;
    const main = await game.comesHome('played');
    main.goHome();
    const { avatarDBEffect } = await game.sees<ClothesWallSceneView>('ClothesWallSceneView');
    expect(avatarDBEffect.bDressCompleted).toBe(true);

    const { viewItemSelector } = game.openWindow<DressUpView>('DressUpView');
    useSheet(game, viewItemSelector).open('上衣');
    await looks(rate);
    for (const index of [0, 1, 2]) wearsAtOnce(viewItemSelector, avatarDBEffect, index, rate);
  },
);
