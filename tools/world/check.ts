import { readFile } from 'node:fs/promises';
import { join, relative, sep } from 'node:path';
import type { ResourceList, SheetData } from '#engine/assets/sheetFormat';
import { filesIn } from './sources.ts';

interface Rule {
  /** Finds the name as its first group, up to the closing quote or the first placeholder. */
  pattern: RegExp;
  what: string;
  known: string[];
}

/** What the client's code and skins name and the built world lacks, a line each with its place. */
export async function findMissing(src: string, world: string): Promise<string[]> {
  const rules = await rulesFor(world);
  const files = await filesIn(src, name => /(?<!\.test|\.d)\.tsx?$/.test(name));
  const missing: string[] = [];
  for (const file of files) {
    const lines = withFolders(await readFile(file, 'utf8')).split('\n');
    lines.forEach((line, i) => {
      if (/^\s*(\/\/|\*|\/\*)/.test(line)) return;
      for (const { what, name } of missingIn(line, rules))
        missing.push(`${relative(process.cwd(), file)}:${i + 1}  ${what} "${name}"`);
    });
  }
  return missing;
}

/** `${A}ribbon.png` reads as the path that it is, where `A` is a folder of this file. */
function withFolders(text: string): string {
  const folders = new Map(
    [...text.matchAll(/^(?:export )?const (\w+) = '(assets\/[\w/]*\/)'/gm)].map(([, name, folder]) => [name!, folder!]),
  );
  return text.replace(/\$\{(\w+)\}/g, (placeholder, name) => folders.get(name) ?? placeholder);
}

function missingIn(line: string, rules: Rule[]): { what: string; name: string }[] {
  return rules.flatMap(({ pattern, what, known }) =>
    [...line.matchAll(pattern)].flatMap(match => {
      const name = match[1]!;
      const rest = line.slice(match.index + match[0].length);
      const whole = !/^(\$\{|['"`]\s*\+)/.test(rest);
      // The name of a folder is the beginning of many; frame animations are named without their ending.
      const there = (one: string) => (whole ? one === name || one.startsWith(`${name}.`) : one.startsWith(name));
      if (name.endsWith('/') || known.some(there)) return [];
      return [{ what, name: whole ? name : `${name}…` }];
    }),
  );
}

async function rulesFor(world: string): Promise<Rule[]> {
  const json = async (file: string) => JSON.parse(await readFile(join(world, file), 'utf8'));
  const { resources } = (await json('default.res.json')) as ResourceList;
  const sheets = resources.filter(resource => resource.type === 'sheet');
  const contents = new Map<string, SheetData>();
  for (const { name, url } of sheets) contents.set(name, await json(url));
  // What a sheet lacks, the client finds in the one that it names.
  const spritesOf = ({ sprites, rest }: SheetData): string[] => [
    ...Object.keys(sprites),
    ...(rest ? Object.keys(contents.get(rest)?.sprites ?? {}) : []),
  ];
  const sprites = [...contents].flatMap(([name, data]) => spritesOf(data).map(sprite => `${name}.${sprite}`));
  const texts = Object.keys(await json('config/i18n_cn.json'));
  const urls = (await filesIn(join(world, 'assets'))).map(file => relative(world, file).split(sep).join('/'));
  return [
    { what: 'sprite', known: sprites, pattern: /['"`](\w+_json\.[\w-]*)/g },
    { what: 'file', known: urls, pattern: /['"`](assets\/[\w./-]*)/g },
    {
      what: 'resource',
      known: resources.map(resource => resource.name),
      pattern: /['"`]([^\W_]\w*_(?:png|jpg|mp3|txt|bin))(?=['"`])/g,
    },
    // In `find(isOpen ? 'A' : 'B')` each.
    { what: 'text', known: texts, pattern: /(?<=\b_T\.find\((?:[^)]*[?:])?\s*)['"`](\w*)/g },
  ];
}
