import { expect, it } from 'vitest';
import { App } from '#core/App';
import { type DisplayObject, Group, stage } from '#engine';
import { startClient } from '#testing/client';
import { Shade } from './Shade.ts';

/** How much of the light comes through all shades that show, in percent. */
function light(object: DisplayObject = stage): number {
  if (!object.visible) return 100;
  const own = object instanceof Shade ? 1 - object.alpha : 1;
  const below = object instanceof Group ? object.children.map(child => light(child) / 100) : [];
  return Math.round(100 * below.reduce((product, part) => product * part, own));
}

it('popups darken the game once, however many lie on each other, and slowly', async () => {
  const game = await startClient();
  const { ViewMgr, ViewConf } = App;
  const over = (ms: number) => {
    game.pass(ms);
    return light();
  };
  ViewMgr.open(ViewConf.RoleInfoPanel);
  expect([over(48), over(80)]).toEqual([77, 42]);
  // On another layer, so that both show; on the same one, where one takes the other's place; and gone again.
  ViewMgr.open(ViewConf.CommonTipsView, [{ title: '', content: '', btnCount: 0, btnLabels: [] }]);
  expect([over(0), over(48), over(80)]).toEqual([42, 42, 42]);
  ViewMgr.close('CommonTipsView');
  expect([over(0), over(48), over(80)]).toEqual([42, 42, 42]);
  ViewMgr.open(ViewConf.SelectHeadPanel);
  expect([over(0), over(48)]).toEqual([42, 42]);
  ViewMgr.close('SelectHeadPanel');
  ViewMgr.close('RoleInfoPanel');
  expect([over(0), over(48), over(80)]).toEqual([42, 65, 100]);
});
