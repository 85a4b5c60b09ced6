import { LayerManager } from '#common/LayerManager';
import { ClosetConfHelp } from '#config/ClosetConfHelp';
import { App } from '#core/App';
import type { DisplayObject } from '#engine';
import type { Scenes } from '#look';
import samples from './windowSamples.ts';

/** What is gone, or at rest, when the look tool takes its picture: it begins so many milliseconds before that. */
function before(ms: number, begin: () => void): () => DisplayObject {
  return () => {
    const ui = App.StageUtils.getUIStage();
    for (const layer of Object.values(LayerManager)) if (typeof layer === 'object') ui.addChild(layer);
    App.TimerMgr.doTimer(2000 - ms, 1, begin, ui);
    return ui;
  };
}

const open =
  (key: keyof typeof samples, params: unknown[] = samples[key]()) =>
  () =>
    void App.ViewMgr.open(App.ViewConf[key], params);

export default {
  ClothesAddSuitItemTipsView: before(900, open('ClothesAddSuitItemTipsView')),
  'present-opens': before(900, () => {
    open('ClothesGetNewTipsView')();
    open('ClothesAddSuitItemTipsView')();
  }),
  'present-shirt': before(1500, open('ClothesGetNewTipsView', [{ id: 40007 }, 'alpha'])),
  'present-earrings': before(1500, open('ClothesGetNewTipsView', [{ id: 100018 }, 'alpha'])),
  'drawings-8': before(
    1900,
    open('ClothesGetNewDrawingTips', [
      Array.from({ length: 8 }, (_, i) => ({ type: 8, id: [10014, 20014, 40007, 100018][i % 4]!, count: 1 })),
    ]),
  ),
  'details-effect': before(1900, () => open('ClotheTipsView', [ClosetConfHelp.getClosetConf(990028)])()),
  'details-long': before(1900, () => open('ClotheTipsView', [ClosetConfHelp.getClosetConf(200052), true])()),
} satisfies Scenes;
