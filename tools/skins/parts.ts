/**
 * Evaluates all skins, and writes what the others need of them:
 *
 *   .build/types/parts.d.ts   the types of their parts: `interface MailView extends Parts<'MailViewSkin'> {}`
 *   .build/skins.json         the theme, for tests
 *
 *   npx tsx tools/skins/parts.ts
 */
import { mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';
import type { Theme } from '#engine/skin/theme';
import { collectSkins, type Problem } from './collect.ts';
import { componentClasses } from './componentClasses.ts';
import { partTypes } from './partTypes.ts';

export const projectRoot = resolve(fileURLToPath(import.meta.url), '../../..');

export function writeParts(theme: Theme, root = projectRoot): void {
  write(join(root, '.build/types/parts.d.ts'), partTypes(theme, componentClasses(root)));
  write(join(root, '.build/skins.json'), JSON.stringify(theme));
}

export function describe({ file, error }: Problem): string {
  return `${file}: ${error instanceof Error ? error.message : error}`;
}

/** Whole or not at all, since others read meanwhile; and only news, since they watch. */
function write(file: string, text: string): void {
  try {
    if (readFileSync(file, 'utf8') === text) return;
  } catch {
    mkdirSync(dirname(file), { recursive: true });
  }
  const draft = `${file}.${process.pid}`;
  writeFileSync(draft, text);
  renameSync(draft, file);
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  const { theme, problems } = await collectSkins(projectRoot, file => import(pathToFileURL(file).href));
  writeParts(theme);
  for (const problem of problems) console.error(describe(problem));
  if (problems.length) process.exitCode = 1;
}
