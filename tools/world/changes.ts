import { readFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { hash } from './cache.ts';
import { filesIn } from './sources.ts';

/** Changes when one of the files changes, or one that they import, near or far. Types count for nothing. */
export function stateOf(files: string[], root: string): string {
  const { imports } = JSON.parse(read(join(root, 'package.json')).toString()) as { imports: Record<string, string> };
  const contents = new Map<string, string>();
  const visit = (file: string): void => {
    if (contents.has(file)) return;
    const content = read(file);
    contents.set(file, hash(content));
    if (!/\.(m|t)sx?$/.test(file)) return;
    for (const match of content.toString().matchAll(IMPORT)) {
      const name = resolve(match[1]!, file, root, imports);
      if (name !== undefined) visit(name);
    }
  };
  files.forEach(visit);
  return hash(...[...contents].map(([file, content]) => `${relative(root, file)} ${content}`).sort());
}

/** Changes with the Chinese lines of the code: the fonts hold the characters of its titles, and of all until the login. */
export async function linesIn(folders: string[]): Promise<string> {
  const isCode = (name: string) => /(?<!\.test|\.look)\.tsx?$/.test(name);
  const files = (await Promise.all(folders.map(folder => filesIn(folder, isCode)))).flat();
  const lines = files.map(file => String(read(file)).match(/.*\p{Script=Han}.*/gu) ?? []);
  return hash(...lines.flat());
}

/** One after the other: so many at once may be more than the machine lets a process open. Some are missing. */
function read(file: string): Buffer {
  try {
    return readFileSync(file);
  } catch {
    return Buffer.alloc(0);
  }
}

const IMPORT = /^(?:import|export)\s(?!type\b)(?:[^'"]*?\sfrom\s+)?['"]([.#][^'"]+)['"]/gm;

/** A relative path, or one of the short names of package.json. */
function resolve(name: string, from: string, root: string, imports: Record<string, string>): string | undefined {
  if (name.startsWith('.')) return join(dirname(from), name);
  const exact = imports[name];
  if (exact) return join(root, exact);
  const room = Object.keys(imports).find(key => key.endsWith('*') && name.startsWith(key.slice(0, -1)));
  return room && join(root, imports[room]!.replace('*', name.slice(room.length - 1)));
}
