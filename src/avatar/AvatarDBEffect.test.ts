import { beforeEach, expect, it } from 'vitest';
import { stage } from '#engine';
import { drawnOn, garment, newAvatar, openWardrobe, passFrames, picturesOf } from '../testing/wardrobe.ts';

beforeEach(() => {
  stage.removeChildren();
  openWardrobe();
});

it('x', async () => {
  const avatar = newAvatar([garment(2, 1), garment(1, 1)]);
  for (let i = 0; i < 100 && !avatar.bDressCompleted; i++) {
    await passFrames(1);
    if (avatar.dbAni) console.log(i, avatar.dbAni.visible, drawnOn(avatar).join(' '));
  }
  expect(drawnOn(avatar)).toEqual(picturesOf(avatar.avatarDBData));
});
