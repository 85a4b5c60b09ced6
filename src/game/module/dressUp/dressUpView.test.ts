import { beforeEach, describe, expect, it, vi } from 'vitest';
import { clothesName, tryingOn, useSheet } from '#common/dressUp/testing/useSheet';
import { ViewConf } from '#common/ViewConf';
import { App } from '#core/App';
import { startClient, type TestClient } from '../../../testing/client.ts';
import type { ClothesWallSceneView } from './ClothesWallSceneView.ts';
import type { DressUpView } from './DressUpView.ts';

let game: TestClient;
let home: ClothesWallSceneView;
let view: DressUpView;
let sheet: ReturnType<typeof useSheet>;
const toasts = vi.spyOn(App.TipsCtrl, 'popTip');

function openDressUp(): void {
  view = game.openWindow('DressUpView');
  sheet = useSheet(game, view.viewItemSelector);
}
beforeEach(async () => {
  game = await startClient();
  toasts.mockClear();
  App.StageUtils.getStage().addChildAt(ViewConf.ClothesWallSceneView.Parent, 0);
  home = game.openWindow('ClothesWallSceneView');
  openDressUp();
});

/** What the avatar wears, without default parts. */
const onAvatar = () =>
  Object.values(home.avatarDBEffect.avatarDBData.partDic)
    .filter(id => id > 0)
    .map(clothesName);
const savedPlan = (id: number) => game.player.state('closet').plans.find(plan => plan.id === id)!;

describe('trying clothes on', () => {
  it('a tap puts on and takes off, and steps go back and forth', () => {
    const before = tryingOn();
    sheet.open('连衣裙');
    sheet.tap('紫藤初夏裙');
    const order = sheet.names();
    expect([tryingOn()[1], sheet.marked(), onAvatar()]).toEqual(['紫藤初夏裙', ['紫藤初夏裙'], tryingOn()]);
    sheet.open('上衣');
    sheet.tap(sheet.names()[0]!);
    expect(tryingOn()).not.toContain('紫藤初夏裙');
    game.tap(view.btnPrev);
    sheet.open('连衣裙');
    expect([sheet.marked(), sheet.names()]).toEqual([['紫藤初夏裙'], order]);
    game.tap(view.btnPrev);
    expect([tryingOn(), onAvatar()]).toEqual([before, before]);
    game.tap(view.btnNext);
    expect(tryingOn()).toContain('紫藤初夏裙');
  });
});
