import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { sourceFiles } from './collect.ts';

const CLASS = /^(export )?(?:default )?(abstract )?class (\w+)\s*(<(?:[^<>]|<[^<>]*>)*>)?\s*extends\s+(\w+)/gm;

interface Found {
  file: string;
  base: string;
  /** Skins can name it; others are bases alone. */
  isWhole: boolean;
  generic: boolean;
}

/** Every exported class of the game that can stand on the stage: its name and its type, as an import. */
export function componentClasses(root: string): Map<string, string> {
  const classes = new Map<string, Found>();
  for (const file of sourceFiles(root)) {
    if (/\.(test|skin)\.tsx?$/.test(file)) continue;
    for (const [, exported, abstract, name, generic, base] of readFileSync(join(root, file), 'utf8').matchAll(CLASS)) {
      // Two files may each have one of their own by that name.
      if (exported || !classes.has(name!))
        classes.set(name!, { file, base: base!, isWhole: Boolean(exported && !abstract), generic: Boolean(generic) });
    }
  }
  const types = new Map<string, string>();
  for (const [name, { file, isWhole, generic }] of classes) {
    if (!isWhole || file.startsWith('src/engine/') || !descends(name, classes)) continue;
    const module = `import('../../${file}')`;
    types.set(name, generic ? `InstanceType<typeof ${module}.${name}>` : `${module}.${name}`);
  }
  return types;
}

function descends(name: string, classes: Map<string, Found>): boolean {
  const seen = new Set<string>();
  for (let at = name; !seen.has(at); at = classes.get(at)?.base ?? at) {
    if (at === 'DisplayObject') return true;
    seen.add(at);
  }
  return false;
}
