import { afterEach, expect, it } from 'vitest';
import { clothesName, useSheet } from '#common/dressUp/testing/useSheet';
import { frame, stage } from '#engine';
import { WholeGame } from '#testing/wholeGame';
import type { ClothesWallSceneView } from './ClothesWallSceneView.ts';
import type { DressUpView } from './DressUpView.ts';

let game: WholeGame;
afterEach(() => game.end());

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
    // The player looks at them.
    for (let i = 0; i < rate; i++) await game.until(() => true).then(() => game.pass(1000 / rate));
    const { listItem } = viewItemSelector;
    for (const index of [0, 1, 2]) {
      const { id } = listItem.items[index] as { id: number };
      const tile = listItem.getRow(index)!;
      const { x, y } = tile.localToStage(tile.width / 2, tile.height / 2);
      stage.tap(x, y);
      frame(1000 / rate);
      const drawn = Object.values(avatarDBEffect.renderedPartArmatureDic).map(Math.abs);
      expect([clothesName(id), drawn.includes(id), avatarDBEffect.bDressCompleted]).toEqual([
        clothesName(id),
        true,
        true,
      ]);
      game.pass(1000);
    }
  },
);
