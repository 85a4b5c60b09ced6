import { readdirSync } from 'node:fs';
import type { Feature } from './feature.ts';

/** Every file of the folder game/ is a feature; whoever adds one adds a file. */
export async function loadFeatures(): Promise<Feature[]> {
  const folder = new URL('./game/', import.meta.url);
  const files = readdirSync(folder).filter(file => file.endsWith('.ts') && !file.endsWith('.test.ts'));
  // By the paths with which they import each other: under a second address a test may load a file twice.
  const modules = await Promise.all(files.sort().map(file => import(/* @vite-ignore */ `./game/${file}`)));
  return modules
    .map(module => module.default as Feature | undefined)
    .filter(feature => feature !== undefined)
    .sort((a, b) => (a.order ?? 0) - (b.order ?? 0));
}
