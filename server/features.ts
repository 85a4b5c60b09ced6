import { readdirSync } from 'node:fs';
import type { Feature } from './feature.ts';

/** Every file of the folder game/ is a feature; whoever adds one adds a file. */
export async function loadFeatures(): Promise<Feature[]> {
  const folder = new URL('./game/', import.meta.url);
  const files = readdirSync(folder).filter(file => file.endsWith('.ts') && !file.endsWith('.test.ts'));
  const modules = await Promise.all(files.sort().map(file => import(new URL(file, folder).href)));
  return modules
    .map(module => module.default as Feature | undefined)
    .filter(feature => feature !== undefined)
    .sort((a, b) => (a.order ?? 0) - (b.order ?? 0));
}
