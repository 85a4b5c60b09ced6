import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import subsetFont from 'subset-font';
import { type Cache, hash } from '../cache.ts';
import type { Build } from '../compile.ts';
import { filesIn } from '../sources.ts';
import { firstCharacters, firstTitles } from './first.ts';

/** The title on the page's cover, which stands there before anything has been fetched. */
const COVER = '花序小城';

/**
 * The fonts of the game. Text uses one weight whole, since players type names in any character; titles have a face of
 * their own, cut down to the words of the sources. Of both, what is needed before the login comes first, from font/first.
 * All are compressed web fonts, which browsers know by their content: under the name that the client asks for, half the
 * bytes of a plain .ttf travel.
 */
export async function buildFonts(build: Build) {
  const text = fontSource('sans-500');
  await build.output.files('fonts', hash(text.file), { 'font/syht.ttf': { type: 'font' } }, async () => ({
    'font/syht.ttf': await readFile(text.file),
  }));
  const cut = (url: string, face: Face, characters: string) =>
    build.output.files('fonts', hash(face, characters), { [url]: { type: 'font' } }, async () => ({
      [url]: await readFile(await cutFont(face, characters, 'woff2', build.cache)),
    }));
  await cut('font/title.ttf', 'serif-700', await titleCharacters(build));
  await cut('font/first/syht.ttf', 'sans-500', await firstCharacters(build));
  await cut('font/first/title.ttf', 'serif-700', await firstTitles(build));
  await cut('font/cover.ttf', 'serif-700', COVER);
}

/** The characters of every short text in the sources: titles are short. */
async function titleCharacters(build: Build): Promise<string> {
  const isSource = (name: string) => /(?<!\.test|\.look)\.tsx?$/.test(name);
  const folders = [build.content, build.src, join(build.src, '../server')];
  const files = (await Promise.all(folders.map(folder => filesIn(folder, isSource)))).flat();
  const characters = new Set(
    '0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz ,.:!?+-%/()·，。、：！？《》“”「」',
  );
  const add = (text: string) => {
    for (const character of text.match(/\p{Script=Han}/gu) ?? []) characters.add(character);
  };
  // The story's titles stand in its scripts, and so do the words about them.
  for (const file of await filesIn(join(build.content, 'story'), name => name.endsWith('.txt')))
    for (const [line] of (await readFile(file, 'utf8')).matchAll(/^(#|\/\/).*/gm)) add(line);
  for (const file of files)
    for (const [text] of (await readFile(file, 'utf8')).matchAll(/(?<=['"`>])[^'"`<>\n]{1,10}(?=['"`<])/g)) add(text);
  return [...characters].sort().join('');
}

type Face = 'sans-400' | 'sans-500' | 'sans-700' | 'serif-700';

/** The file of a face cut down to the given characters. */
export function cutFont(face: Face, characters: string, format: 'truetype' | 'woff2', cache: Cache): Promise<string> {
  const { file, version } = fontSource(face);
  const make = async () => subsetFont(await readFile(file), characters, { targetFormat: format });
  return cache.file(hash(version, face, format, characters), make);
}

/** ASCII and the national standard set: 6,763 characters and the usual signs. */
export function standardCharacters(): string {
  const decoder = new TextDecoder('gb18030');
  let text = '';
  for (let code = 0x20; code < 0x7f; code++) text += String.fromCharCode(code);
  for (let high = 0xa1; high <= 0xf7; high++)
    for (let low = 0xa1; low <= 0xfe; low++) text += decoder.decode(Uint8Array.of(high, low));
  return text;
}

function fontSource(face: Face) {
  const [family, weight] = face.split('-');
  const require = createRequire(import.meta.url);
  const name = `@fontsource/noto-${family}-sc`;
  const { version } = require(`${name}/package.json`) as { version: string };
  const file = require.resolve(`${name}/files/noto-${family}-sc-chinese-simplified-${weight}-normal.woff2`);
  return { file, version };
}
