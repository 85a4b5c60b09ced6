import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Theme } from '#engine/skin/theme';

export interface Problem {
  file: string;
  error: unknown;
}

/** Evaluates every *.skin.tsx below src. A broken one is reported and keeps no other from its place. */
export async function collectSkins(
  root: string,
  load: (file: string) => Promise<unknown>,
): Promise<{ theme: Theme; problems: Problem[] }> {
  const problems: Problem[] = [];
  const files = sourceFiles(root).filter(file => file.endsWith('.skin.tsx'));
  await Promise.all(files.map(file => load(join(root, file)).catch(error => problems.push({ file, error }))));
  // The registry that the skins found, which need not be that of this process.
  const registry = (await load(join(root, 'src/engine/skin/theme.ts'))) as typeof import('#engine/skin/theme');
  return { theme: registry.exportTheme(), problems };
}

/** All TypeScript below src, in a lasting order. */
export function sourceFiles(root: string): string[] {
  return readdirSync(join(root, 'src'), { recursive: true, encoding: 'utf8' })
    .filter(file => /\.tsx?$/.test(file))
    .map(file => `src/${file.replaceAll('\\', '/')}`)
    .sort();
}
