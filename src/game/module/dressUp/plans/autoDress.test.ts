import { beforeEach, expect, it, vi } from 'vitest';
import { ViewConf } from '#common/ViewConf';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { App } from '#core/App';
import { startClient, type TestClient } from '#testing/client';
import type { ClothesWallSceneView } from '../ClothesWallSceneView.ts';
import { AutoDressMgr, eAutoDress } from './AutoDressMgr.ts';

let game: TestClient;
let home: ClothesWallSceneView;
const toast = vi.spyOn(App.TipsCtrl, 'popTip');
const manager = AutoDressMgr.getInstance();
const [DRESS, TOP, BOTTOM, SHOES, HAIR] = [2, 4, 5, 7, 1];

beforeEach(async () => {
  game = await startClient();
  manager.stop();
  toast.mockClear();
  App.StageUtils.getStage().addChildAt(ViewConf.ClothesWallSceneView.Parent, 0);
  home = game.openWindow('ClothesWallSceneView');
});

const worn = () => Object.values(home.avatarDBEffect.avatarDBData.partDic).filter(id => id > 0);
const slots = () => worn().map(id => ClosetConfHelp.getClosetConf(id).slot);
/** What she wears after each change. */
function changes<T>(count: number, seconds: number, look: () => T): T[] {
  return Array.from({ length: count }, (_, i) => {
    if (i) game.pass(seconds * 1000);
    return look();
  });
}

it('dresses her anew every few seconds, in a dress or in a top and a bottom', () => {
  manager.setSlotList(0, eAutoDress.DRESS_BAT, 3);
  const kinds = changes(30, 3, () => [DRESS, TOP, BOTTOM].filter(slot => slots().includes(slot)).join());
  expect([...new Set(kinds)].sort()).toEqual([`${DRESS}`, `${TOP},${BOTTOM}`]);
});

it('changes one slot after the other, and wears everything before anything comes again', () => {
  manager.setSlotList(SHOES, eAutoDress.DRESS_ONE, 2);
  manager.setSlotList(HAIR, eAutoDress.DRESS_ONE, 2);
  const owned = App.getModel('ClosetModel').getClothesDatasByType(HAIR)!.length;
  const hair = changes(owned * 2, 2, () => worn().find(id => ClosetConfHelp.getClosetConf(id).slot === HAIR));
  expect(new Set(hair).size).toBe(owned);
});

it('never puts on what she wears, also where she has only two pieces to choose from', () => {
  const two = App.getModel('ClosetModel').getClothesDatasByType(HAIR)!.slice(0, 2);
  vi.spyOn(App.getModel('ClosetModel'), 'getClothesDatasBySubType').mockReturnValue(two);
  manager.setSlotList(HAIR, eAutoDress.DRESS_ONE, 1);
  const hair = changes(24, 1, () => home.avatarDBEffect.avatarDBData.partDic[HAIR]);
  expect(hair.filter((id, i) => id === hair[i - 1])).toEqual([]);
});

it('shows each suit that she owns once in a round', () => {
  const suits = App.getModel('DressUpModel').getHasSuitClothesList();
  manager.setSlotList(0, eAutoDress.DRESS_SUIT, 1);
  const seen = changes(suits.length, 1, () => Math.max(...worn().map(id => ClosetConfHelp.getClosetConf(id).suitId)));
  expect(seen.sort()).toEqual(suits);
});

it('ends without clothes, or away from home', () => {
  App.getModel('ClosetModel').initClotheList([]);
  manager.setSlotList(0, eAutoDress.DRESS_BAT, 1);
  expect(toast.mock.calls).toEqual([['没有足够的衣服更换']]);
  App.ViewMgr.close('ClothesWallSceneView');
  manager.setSlotList(10020, eAutoDress.DRESS_SUIT, 1);
  game.pass(5000);
  expect(toast.mock.calls.slice(1)).toEqual([['自动换装功能只允许在装扮界面中使用']]);
});
