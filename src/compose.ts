import { addFeatures, assemble, type FeatureModule, type ServicesModule } from './assemble.ts';

// Everything is found by its folder: whoever adds a file edits no list.
const services = import.meta.glob<ServicesModule>('./**/services.ts', { eager: true });
const features = import.meta.glob<FeatureModule>('./game/module/*/index.ts', { eager: true });
// These register themselves.
import.meta.glob(['./{config,avatar,common}/**/*.ts', '!./**/*.{test,bench}.ts', '!./**/testing/*'], { eager: true });

export function compose(): void {
  assemble(Object.values(services), Object.values(features));
}

/** The features' windows come after the login screen, as a later part of the script. */
export async function loadWindows(): Promise<void> {
  const { windows } = await import('./windows.ts');
  addFeatures(Object.values(windows));
}
