import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { CommonDBEffect } from '#avatar/entities/CommonDBEffect';
import { LayerManager } from '#common/LayerManager';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { ViewConf } from '#common/ViewConf';
import type { MovieClipSetter } from '#common/widgets/MovieClipSetter';
import { BusinessConfHelp } from '#config/helpers/BusinessConfHelp';
import bookshops from '#content/skeletons/scene_building/bookshop';
import { App } from '#core/App';
import { pushEvent } from '#core/ctrl/busEvents';
import { AssetAdapter } from '#core/res/AssetAdapter';
import type { BaseUxView } from '#core/windows/BaseUxView';
import { type Image, setAssetAdapter, stage } from '#engine';
import type { Bytes } from '#engine/assets/files';
import { resources } from '#engine/assets/ResourceLoader';
import { Business } from '#proto/gen/business';
import { ProtoMap } from '#proto/ProtoMap';
import { seconds } from '#server/time';
import { startClient, type TestClient } from '#testing/client';
import type { GameSceneView } from './GameSceneView.ts';
import { SceneBuildItem } from './SceneBuildItem.ts';

const HOME = 0;
const CITY = 1;
const SIZE = { width: 300, height: 400 };

let game: TestClient;
let map: GameSceneView;
const { readFile } = resources;

/** Pictures of one size, and the bookshop's skeleton. */
function read(url: string): Bytes {
  const [, name, ending] = url.match(/(\w+)_(ske\.json|tex\.json)$/) ?? [];
  const data = bookshops.find(shop => shop.data.name === name)?.data;
  const SubTexture = ['house', 'cat', 'tail', 'head', 'butterfly'].map(part => ({ name: part, x: 0, y: 0, ...SIZE }));
  if (data) return new TextEncoder().encode(JSON.stringify(ending === 'ske.json' ? data : { name, SubTexture }));
  if (!/\.(png|jpg)$/.test(url)) throw new Error(`404: ${url}`);
  const header = new DataView(new ArrayBuffer(24));
  header.setUint32(0, 0x89504e47);
  header.setUint32(16, SIZE.width);
  header.setUint32(20, SIZE.height);
  return new Uint8Array(header.buffer);
}

const tell = (...shops: Partial<Business>[]) => {
  App.MessageCenter.dispatch(pushEvent(ProtoMap.businessBusinessList.id), {
    list: shops.map(shop => Business.create(shop)),
  });
  game.pass(50);
};
const building = (id: number) => map.getUIChildByName(`building_${id}`) as SceneBuildItem;
const picture = (id: number) => (building(id).children[0] as Image).source;
const place = (id: number) => ({ x: map.getImgBusiness(id)!.x, y: map.getImgBusiness(id)!.y });
const position = (row: number) => App._C.find('BusinessPosConf')[row]!.pos;

beforeEach(async () => {
  resources.readFile = read;
  setAssetAdapter(new AssetAdapter());
  game = await startClient();
  stage.addChildAt(LayerManager.GAME_SCENE, 0);
  const main = game.openWindow<BaseUxView>('MainUIView', [CITY]);
  main.setVisible(true);
  game.pass(500);
  map = App.ViewMgr.getView<GameSceneView>('GameSceneView')!;
});
afterEach(() => {
  stage.resize(720, 1280);
  resources.readFile = readFile;
  setAssetAdapter(null);
  vi.restoreAllMocks();
});

describe('the street', () => {
  it('shows every shop as the server tells it, where its look belongs', () => {
    tell({ businessId: 1, level: 80, activeDecoration: 102 }, { businessId: 3, level: 5, activeDecoration: 301 });
    expect([picture(1), place(1)]).toEqual(['assets/ui/scene/1/build_102.png', position(102)]);
    tell({ businessId: 1, level: 80, activeDecoration: 101 });
    expect([picture(1), place(1)]).toEqual(['assets/ui/scene/1/build_101.png', position(101)]);
    expect([picture(3), place(3)]).toEqual(['assets/ui/scene/1/build_301.png', position(301)]);
    // One that nobody has built, and one that is being built.
    expect([picture(6), place(6)]).toEqual(['assets/ui/scene/1/build_6_0.png', position(600)]);
    tell({ businessId: 6, level: 0, state: 2, activeDecoration: 601 });
    expect([picture(6), place(6)]).toEqual(['assets/ui/scene/1/build_6_0.png', position(600)]);
  });

  it('shows a finished one to those who are still told how the story begins', () => {
    App.getModel('LoginModel').bCreateStep = true;
    tell({ businessId: 1, level: 1, activeDecoration: 101 });
    expect([picture(1), picture(6)]).toEqual(['assets/ui/scene/1/build_104.png', 'assets/ui/scene/1/build_604.png']);
  });

  it('has a seventh shop that moves as long as it shows', () => {
    const skeleton = building(7).children.find(child => child instanceof CommonDBEffect)!;
    const isPlaying = () => skeleton.dbAni!.isPlaying;
    expect([skeleton.dbName, isPlaying()]).toEqual(['build_7_0', true]);
    map.outScene();
    expect(isPlaying()).toBe(false);
    map.setVisible(true);
    tell({ businessId: 7, level: 1, activeDecoration: 701 });
    expect([skeleton.dbName, isPlaying(), building(7).width]).toEqual(['build_701', true, skeleton.width]);
  });
});

describe('what there is to do', () => {
  const badge = () => map.badges.children[0] as MovieClipSetter;

  it('hangs over its shop, and smaller at the screen’s edge when that lies beyond', () => {
    map.setCaptureById(1);
    game.pass(500);
    const over = () => badge().x + (badge().width * badge().scaleX) / 2;
    expect([badge().visible, badge().scaleX, over()]).toEqual([true, 1, 360]);
    // Its picture has come.
    map.getImgBusiness(1)!.width += 200;
    game.pass(50);
    expect(over()).toBe(460);
    const { y } = badge();
    map.setCapture(9999);
    game.pass(500);
    expect([badge().scaleX, badge().x, badge().y - y]).toEqual([0.7, 0, 14.875]);
  });

  it('follows the clock while something is being built, and the player’s looks', () => {
    const sign = () => (badge().visible ? badge().effectSource : '');
    expect(sign()).toBe('business_state1');
    App.getModel('BusinessModel').setRecommendTipsViewOpened(1);
    game.pass(50);
    expect(sign()).toBe('business_state2');
    tell({ businessId: 1, level: 60, decoration: 101, state: 3, stateFinishTime: seconds() + 3, productList: [] });
    vi.spyOn(BusinessConfHelp, 'getBusinessProductConfMap').mockReturnValue([]);
    game.pass(1000);
    expect(sign()).toBe('');
    game.pass(4000);
    expect(sign()).toBe('business_state3');
  });
});

describe('a tap on a shop', () => {
  const tapped: number[] = [];
  const tap = (id: number) => {
    map.setCaptureById(id);
    game.pass(500);
    building(id).on(SceneBuildItem.CLICK_BUILDING_EVENT, () => tapped.push(id));
    game.tap(building(id));
    return tapped.splice(0);
  };

  it.each([
    ['opens a built one', 2, [1]],
    ['opens the next one to be built', 6, [5]],
    ['opens none before its turn', 7, undefined],
  ])('%s', (_, id, params) => {
    const open = vi.spyOn(App.ViewMgr, 'open').mockReturnValue({} as never);
    const hide = vi.spyOn(App.getModel('ClosetModel'), 'hideMenu');
    expect(tap(id)).toEqual([id]);
    expect(open.mock.calls).toEqual(params ? [[ViewConf.NewBusinessUpgradeView, params]] : []);
    expect(hide.mock.calls).toEqual(params ? [[true]] : []);
  });

  it('gives the menu back when there is no window to open', () => {
    vi.spyOn(App.ViewMgr, 'open').mockReturnValue(null);
    const hide = vi.spyOn(App.getModel('ClosetModel'), 'hideMenu');
    tap(1);
    expect(hide.mock.calls).toEqual([[true], [false]]);
  });

  it('goes to the first of those whose pictures lie over each other', () => {
    const open = vi.spyOn(App.ViewMgr, 'open').mockReturnValue({} as never);
    const { x, y } = building(1).localToStage(5, 300);
    expect(building(2).hitTestPoint(x, y)).toBe(true);
    stage.tap(x, y);
    game.pass(50);
    expect(open.mock.calls).toEqual([[ViewConf.NewBusinessUpgradeView, [0]]]);
  });
});

describe('the map', () => {
  it('shows only behind its page of the main screen, and while that shows', () => {
    const main = App.ViewMgr.getView<BaseUxView>('MainUIView')!;
    expect(map.visible).toBe(true);
    main.open(...([HOME] as never[]));
    game.pass(500);
    map.setVisible(true);
    expect(map.visible).toBe(false);
    main.open(...([CITY] as never[]));
    game.pass(500);
    expect(map.visible).toBe(true);
    LayerManager.GAME_SCENE.visible = false;
    map.setVisible(false);
    map.setVisible(true);
    expect(map.visible).toBe(false);
    LayerManager.GAME_SCENE.visible = true;
  });

  it('goes where it is led, and not beyond its ends', () => {
    const arrived = vi.fn();
    expect([map.setCapture(-5), map.setCapture(9999, 1000, arrived)]).toEqual([0, 2160 - 720]);
    game.pass(900);
    expect([map.eMapGroup.scrollX < 1440, arrived.mock.calls.length]).toEqual([true, 0]);
    game.pass(200);
    expect([map.eMapGroup.scrollX, map.eMapGroup1.scrollX, arrived.mock.calls.length]).toEqual([1440, 1440, 1]);
    map.setCaptureById(3);
    game.pass(500);
    const { x } = building(3).localToStage(building(3).width / 2, 0);
    expect(x).toBeCloseTo(360);
  });

  it('shows the whole street from afar, without the sky', () => {
    map.setScaleAnim(false);
    game.pass(300);
    expect([map.eMapGroup.scaleX, map.setCaptureById(1), map.grpSky.visible]).toEqual([720 / 2160, undefined, false]);
    map.setScaleAnim(true, 1080);
    game.pass(300);
    expect([map.eMapGroup.scaleX, map.eMapGroup.scrollX, map.grpSky.visible]).toEqual([1, 1440, true]);
  });

  it('has its airship while the story rides past, and no signs', () => {
    const { airShipObj, badges } = map;
    vi.spyOn(GameWinManager, 'getIsShow').mockReturnValue(false);
    map.openAllBusinessInTestModel();
    map.setCapture(9999, 0);
    game.pass(100);
    expect([airShipObj.visible, badges.visible]).toEqual([true, false]);
    map.bShowGameScene = false;
    expect([airShipObj.visible, badges.visible]).toEqual([false, true]);
  });

  it.each([
    [720, 1280, 280],
    [720, 1560, 0],
    [960, 1280, 280],
  ])('stands on the lower edge of a screen of %i x %i', (width, height, scrollY) => {
    stage.resize(width, height);
    App.ViewMgr.resetSize();
    game.pass(50);
    expect([map.eMapGroup.scrollY, map.setCapture(9999)]).toEqual([scrollY, 2160 - width]);
  });

  it('can be held while somebody explains it', () => {
    const drag = () => {
      // In the sky, where no part of the main screen is.
      stage.touchBegin(560, 300);
      stage.touchMove(460, 300);
      stage.touchMove(360, 300);
      stage.touchEnd(360, 300);
      game.pass(1000);
      return map.eMapGroup.scrollX;
    };
    map.lockMap(true);
    expect(drag()).toBe(0);
    map.lockMap(false);
    expect(drag()).toBeGreaterThan(100);
  });
});
