import { App } from '#core/App';
import { findClass } from '#core/findClass';
import { resCleaner } from '#core/res/ResCleaner';
import { pageHook } from '#engine/host/page';
import type { ClothesWallSceneView } from '../dressUp/ClothesWallSceneView.ts';
import { guideCommands } from './guideCommands.ts';
import { PerformancePanel } from './PerformancePanel.ts';
import { isOn, number } from './words.ts';

/** What "@name word word" does in the client itself. */
export const localCommands = new Map<string, (words: readonly string[]) => void>([
  ...guideCommands,
  ['fps', PerformancePanel.toggle],
  ['proto', ([on, message]) => App.Session.traceProto(number(on), message)],
  [
    'console',
    () => {
      const show = pageHook('showConsole');
      if (show) show();
      else App.TipsCtrl.popTip('这个页面没有控制台');
    },
  ],
  [
    'showClothesEff',
    ([on]) => App.ViewMgr.getView<ClothesWallSceneView>('ClothesWallSceneView')?.showSceneEff(isOn(on)),
  ],
  ['error', () => findClass('Reporter')?.errorTest()],
  ['gc', () => App.TipsCtrl.popTip(`${resCleaner.gc(0)}`)],
  ['version', () => {}],
  ['newBirdGuide', () => {}],
  ['closetDressBat', dress('DRESS_BAT')],
  ['closetDressOne', dress('DRESS_ONE')],
  ['closetDressSuit', dress('DRESS_SUIT')],
  ['closetCloseAutoDress', () => findClass('AutoDressMgr')?.getInstance().stop()],
]);

const KINDS = { DRESS_BAT: 1, DRESS_ONE: 2, DRESS_SUIT: 3 };

/** She changes her clothes every few seconds, in one slot or in all. */
function dress(kind: keyof typeof KINDS) {
  return ([slot, seconds]: readonly string[]) =>
    findClass('AutoDressMgr')
      ?.getInstance()
      .setSlotList(number(slot), KINDS[kind], number(seconds) || 3);
}
