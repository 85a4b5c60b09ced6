import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { App } from '#core/App';
import { before, type Scenes } from '#look';
import samples from './windowSamples.ts';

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
  'present-hair': before(1500, open('ClothesGetNewTipsView', [{ id: 10014 }, 'alpha'])),
  'present-make-up': before(1500, open('ClothesGetNewTipsView', [{ id: 80021 }, 'alpha'])),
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
