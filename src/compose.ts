import { addFeatures, assemble, type FeatureModule, type ServicesModule } from './assemble.ts';
import { laterScript } from './core/start/laterScript.ts';

// Everything is found by its folder: whoever adds a file edits no list.
const services = import.meta.glob<ServicesModule>('./**/services.ts', { eager: true });
const features = import.meta.glob<FeatureModule>('./game/module/*/index.ts', { eager: true });
// The windows of each feature make a part of the script that comes later.
const windows = import.meta.glob<FeatureModule>('./game/module/*/windows.ts');
// These register themselves. What only the town needs comes with it, see town.ts: of the widgets, few are found by their
// names before.
import.meta.glob(
  [
    './{config,avatar,common}/**/*.ts',
    '!./common/{advert,bag,battle,buy,dialogue,dressUp,rewards,widgets}/**',
    '!./**/*.{test,bench}.ts',
    '!./**/testing/*',
  ],
  { eager: true },
);
import.meta.glob('./common/widgets/{ButtonShader,FieldGround,GuoChangeEff,RedPoint,Shade}.ts', { eager: true });

export function compose(): void {
  assemble(Object.values(services), Object.values(features));
  laterScript.add('common', () => import('./town.ts'));
  for (const [file, load] of Object.entries(windows)) {
    laterScript.add(file.split('/').at(-2)!, async () => addFeatures([await load()]));
  }
}
