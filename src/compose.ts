import { addFeatures, assemble, type FeatureModule, type ServicesModule } from './assemble.ts';
import { App } from './core/App.ts';
import { laterScript, retryable } from './core/start/laterScript.ts';

// These are found by their names until the login.
import './avatar/MovieClip.ts';
import './common/tips/CloseBtn.ts';
import './common/tips/CommonTipsView.ts';
import './common/widgets/covers/GuoChangeEff.ts';
import './common/widgets/covers/Shade.ts';
import './common/widgets/touch/ButtonShader.ts';
import './config/helpers/MusicConfHelp.ts';

// Everything is found by its folder: whoever adds a file edits no list. First comes only what leads to the login.
const services = import.meta.glob<ServicesModule>(
  [
    './{avatar,config,core,platform}/**/services.ts',
    './common/{services,{loading,tips}/services}.ts',
    './game/module/gm/services.ts',
  ],
  { eager: true },
);
const features = import.meta.glob<FeatureModule>('./game/module/{loading,role,login}/index.ts', { eager: true });
// While the player logs in come all features, see town.ts, and then their windows, in a few parts.
const windows = import.meta.glob<{ default: Record<string, FeatureModule> }>('./windows/*.ts');

export function compose(): void {
  assemble(Object.values(services), Object.values(features));
  // What comes later has its skins by then.
  const withSkins = async <T>(script: Promise<T>) => (await Promise.all([script, laterScript.load(['skins'])]))[0];
  const fetchTown = retryable(() => import('./town.ts'));
  laterScript.add('town', async () => {
    const town = await withSkins(fetchTown());
    assemble(Object.values(town.services), Object.values(town.features));
    App._C.initHelpers();
    App.CtrlMgr.initLateControl();
  });
  for (const [file, load] of Object.entries(windows)) {
    const [, part] = /(\w+)\.ts$/.exec(file)!;
    const fetchPart = retryable(load);
    laterScript.add(`${part}Windows`, async () => {
      const { default: features } = await withSkins(fetchPart());
      // They show what the features of that file lend them.
      if (!['first', 'aToC'].includes(part!)) await laterScript.load(['aToCWindows']);
      addFeatures(Object.values(features));
    });
  }
}
