import { afterEach, expect, it } from 'vitest';
import { App } from '#core/App';
import { Group, Image, pass, setAssetAdapter, stage } from '#engine';
import { startClient } from '#testing/client';
import { pointOn, takers } from '#testing/reach';
import { fadeOutStage, moveOnWindow } from './fadeOut.ts';

/** No picture arrives until then. */
function holdPictures(): () => void {
  const arrivals: (() => void)[] = [];
  setAssetAdapter({
    getAsset: (source, callback, receiver) => arrivals.push(() => callback.call(receiver, null, source)),
  });
  return () => {
    for (const arrive of arrivals) arrive();
  };
}
afterEach(() => setAssetAdapter(null));

it('the old place stays until the new one has its pictures, fades, and leaves nothing', async () => {
  await startClient({ player: null });
  const arrive = holdPictures();
  const before = stage.children.length;
  fadeOutStage();
  const old = stage.children.find(object => object instanceof Image)!;
  const room = stage.addChildAt(new Image('room'), 0);
  pass(300);
  expect([old.alpha, stage.objectAt(100, 100) === old]).toEqual([1, true]);
  arrive();
  pass(120);
  expect([old.alpha < 0.9, stage.objectAt(100, 100) === old]).toEqual([true, false]);
  pass(200);
  room.removeFromParent();
  expect(stage.children).toHaveLength(before);
});

it('the next floor comes when it has its pictures, and is out of reach before', async () => {
  await startClient({ player: null });
  const arrive = holdPictures();
  const house = stage.addChild(Object.assign(new Group(), { width: 300, height: 300 }));
  const floor = house.addChild(Object.assign(new Group(), { width: 300, height: 300, touchEnabled: true }));
  pass(50);
  moveOnWindow(floor, 300, 200);
  floor.addChild(new Image('room'));
  pass(300);
  expect([house.scrollY, stage.objectAt(100, 100) === floor]).toEqual([0, false]);
  arrive();
  pass(60);
  expect(house.scrollY).toBeGreaterThan(0);
  pass(400);
  expect([house.scrollY, house.children]).toEqual([0, [floor]]);
  house.removeFromParent();
});

it('a room takes no taps before it shows', async () => {
  const game = await startClient();
  const arrive = holdPictures();
  App.ViewMgr.open(App.ViewConf.MailView);
  const isInReach = () => takers(App.ViewMgr.getView('MailView')!).some(pointOn);
  game.pass(400);
  expect(isInReach()).toBe(false);
  arrive();
  game.pass(100);
  expect(isInReach()).toBe(true);
});

it('a popup that closes is gone at once for the finger, and fades for the eye', async () => {
  const game = await startClient();
  const layer = App.LayerManager.UI_TIPS;
  const before = layer.children.length;
  const popup = game.openWindow('RuleTipsView', ['', '']);
  App.ViewMgr.closeView(popup);
  const pictures = () => layer.children.filter(child => child instanceof Image);
  expect([popup.stage, pictures().map(({ touchEnabled, alpha }) => [touchEnabled, alpha])]).toEqual([
    null,
    [[false, 1]],
  ]);
  game.pass(64);
  expect(pictures()[0]!.alpha).toBeLessThan(0.6);
  game.pass(100);
  expect(layer.children).toHaveLength(before);
});
