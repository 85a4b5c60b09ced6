import { readdir } from 'node:fs/promises';
import { join, relative, sep } from 'node:path';
import { pathToFileURL } from 'node:url';

/** What went wrong in which source. The build goes on with the rest. */
export class Problems {
  readonly list: string[] = [];

  add(where: string, error: unknown) {
    const text = error instanceof Error ? error.message : String(error);
    this.list.push(`${where}: ${text.trim().split('\n').slice(0, 6).join('\n    ')}`);
  }

  /** Runs the work; its failure is noted and gives undefined. */
  async guard<T>(where: string, work: () => T | Promise<T>): Promise<T | undefined> {
    try {
      return await work();
    } catch (error) {
      this.add(where, error);
    }
  }
}

export interface Source<T> {
  /** Below the content folder, with forward slashes. */
  file: string;
  value: T;
}

/** The default exports of every source in a folder, in the order of their names. */
export async function loadFolder<T extends object>(
  content: string,
  folder: string,
  problems: Problems,
): Promise<Source<T>[]> {
  const files = await filesIn(join(content, folder), name => /(?<!\.test|\.d)\.tsx?$/.test(name));
  const loaded = await Promise.all(
    files.map(path => {
      const file = relative(content, path).split(sep).join('/');
      return problems.guard(`content/${file}`, async () => {
        const module = (await import(pathToFileURL(path).href)) as { default?: T };
        if (!module.default || typeof module.default !== 'object') throw new Error('has no default export');
        return { file, value: module.default };
      });
    }),
  );
  return loaded.filter(source => source !== undefined);
}

/** Files below a folder, sorted; none when the folder is missing. */
export async function filesIn(folder: string, wanted: (name: string) => boolean = () => true): Promise<string[]> {
  const entries = await readdir(folder, { recursive: true, withFileTypes: true }).catch(() => []);
  return entries
    .filter(entry => entry.isFile() && wanted(entry.name))
    .map(entry => join(entry.parentPath, entry.name))
    .sort();
}

/** Joins the records of several sources; a name that two of them use is a mistake of the second. */
export function merge<V>(
  sources: Source<Record<string, V>>[],
  problems: Problems,
): Map<string, { file: string; value: V }> {
  const all = new Map<string, { file: string; value: V }>();
  for (const { file, value } of sources)
    for (const [name, entry] of Object.entries(value)) {
      const first = all.get(name);
      if (first) problems.add(`content/${file}`, `"${name}" stands in content/${first.file} too`);
      else all.set(name, { file, value: entry });
    }
  return all;
}
