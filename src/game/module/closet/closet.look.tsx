import { LayerManager } from '#common/LayerManager';
import { App } from '#core/App';
import type { DisplayObject } from '#engine';
import type { Scenes } from '#look';
import samples from './windowSamples.ts';

/** Windows that are gone, or at rest, when the look tool takes its picture: opened so many milliseconds before that. */
function before(key: keyof typeof samples, ms: number, params: unknown[] = samples[key]()): () => DisplayObject {
  return () => {
    const ui = App.StageUtils.getUIStage();
    for (const layer of Object.values(LayerManager)) if (typeof layer === 'object') ui.addChild(layer);
    const open = () => void App.ViewMgr.open(App.ViewConf[key], params);
    App.TimerMgr.doTimer(2000 - ms, 1, open, ui);
    return ui;
  };
}

export default {
  'suit-toast': before('ClothesAddSuitItemTipsView', 900),
  'present-opens': before('ClothesGetNewTipsView', 400),
  'present-shirt': before('ClothesGetNewTipsView', 1500, [{ id: 40007 }, 'alpha']),
  'present-earrings': before('ClothesGetNewTipsView', 1500, [{ id: 100018 }, 'alpha']),
  'drawings-8': before('ClothesGetNewDrawingTips', 1900, [
    Array.from({ length: 8 }, (_, i) => ({ type: 8, id: [10014, 20014, 40007, 100018][i % 4]!, count: 1 })),
  ]),
} satisfies Scenes;
