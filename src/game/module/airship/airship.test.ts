import { beforeEach, expect, it, vi } from 'vitest';
import { App } from '#core/App';
import { SInfo } from '#proto/gen/airship';
import { startClient, type TestClient } from '#testing/client';
import { AirshipModel } from './AirshipModel.ts';
import { AirshipView } from './AirshipView.ts';

let game: TestClient;
let view: AirshipView;

beforeEach(async () => {
  game = await startClient();
  const { UI_SYSTEM } = App.LayerManager;
  view = UI_SYSTEM.addChild(new AirshipView(UI_SYSTEM));
  game.pass(50);
  view.open();
  game.pass(100);
});

it('keeps what a later message leaves empty', () => {
  const model = App.getModel('AirshipModel');
  const heard = vi.fn();
  model.addEventListen(AirshipModel.ON_AIR_SHIP_DATA_CHANGED, heard, game);
  model.onAirshipInfo(SInfo.create({ bannerSkinId: 3 }));
  expect([model.data, heard.mock.calls.length]).toEqual([
    { airshipSkinId: 1, bannerSkinId: 3, bannerContent: '春日时装周', airshipSkinList: [1, 2], bannerSkinList: [1, 3] },
    1,
  ]);
});

it('turns through all ships, and takes one that she owns', () => {
  const shown = () => [view.labShip.text, view.btnShipUse.label];
  expect(shown()).toEqual(['草莓泡泡号', '已应用']);
  game.tap(view.btnShipLeft);
  expect(shown()).toEqual(['月亮船', '获取途径']);
  game.tap(view.btnShipUse);
  expect(App.ViewMgr.getViewParam('GainWayView')).toEqual([expect.objectContaining({ name: '月亮船' })]);
  App.ViewMgr.close('GainWayView');
  game.pass(600);
  game.tap(view.btnShipRight);
  game.tap(view.btnShipRight);
  game.tap(view.btnShipUse);
  expect([shown(), game.player.state('airship').airshipSkinId]).toEqual([['独角兽号', '已应用'], 2]);
});

it('is refused a ship that isn’t hers', () => {
  App.getCtrl('AirshipCtrl').saveAirshipData({ airshipSkinId: 3, bannerSkinId: 1, bannerContent: '你好' });
  game.pass(50);
  expect(game.player.state('airship').airshipSkinId).toBe(1);
});
