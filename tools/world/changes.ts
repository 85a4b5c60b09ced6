import { readFile } from 'node:fs/promises';
import { dirname, join, relative } from 'node:path';
import { hash } from './cache.ts';

/** Changes when one of the files changes, or one that they import, near or far. Types count for nothing. */
export async function stateOf(files: string[], root: string): Promise<string> {
  const { imports } = JSON.parse(await readFile(join(root, 'package.json'), 'utf8')) as {
    imports: Record<string, string>;
  };
  const contents = new Map<string, string>();
  const visit = async (file: string): Promise<void> => {
    if (contents.has(file)) return;
    contents.set(file, '');
    const content = await readFile(file).catch(() => Buffer.alloc(0));
    contents.set(file, hash(content));
    if (!/\.(m|t)sx?$/.test(file)) return;
    const names = [...content.toString().matchAll(IMPORT)].map(match => resolve(match[1]!, file, root, imports));
    await Promise.all(names.filter(name => name !== undefined).map(visit));
  };
  await Promise.all(files.map(visit));
  return hash(...[...contents].map(([file, content]) => `${relative(root, file)} ${content}`).sort());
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
