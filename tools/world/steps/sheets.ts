import type { ClipFile, SheetData } from '#engine/assets/sheetFormat';
import type { Clips, Drawing, Sprites } from '../../../content/types.ts';
import type { Build } from '../compile.ts';
import { compose, compositionKey } from '../painting/compose.ts';
import { encodeWebp } from '../painting/encode.ts';
import { loadFolder, merge } from '../sources.ts';
import { firstSprites } from './first.ts';

/** Phones show a unit of the stage with up to two pixels. */
const DENSITY = 2;
/** The sheet of all windows. What isn't needed before the login has a sheet of its own, which the client finds by itself. */
const SHARED = 'kit';
const REST = 'kit_rest';

/** content/sheets/<sheet>/*.ts to assets/sheet/<sheet>.json and .webp. */
export async function buildSheets(build: Build) {
  const sources = await loadFolder<Sprites>(build.content, 'sheets', build.problems);
  const sheetOf = (file: string) => file.split('/')[1]!;
  const names = [...new Set(sources.map(source => sheetOf(source.file)))];
  await build.each(
    names,
    name => `sheet "${name}"`,
    async name => {
      const files = sources.filter(source => sheetOf(source.file) === name);
      const drawings = await build.draw(merge(files, build.problems));
      if (name !== SHARED) return buildSheet(build, name, drawings);
      const isFirst = await firstSprites(build, name);
      const part = (first: boolean) => new Map([...drawings].filter(([sprite]) => isFirst.has(sprite) === first));
      await buildSheet(build, name, part(true), `${REST}_json`);
      await buildSheet(build, REST, part(false));
    },
  );
}

async function buildSheet(build: Build, name: string, drawings: Map<string, Drawing>, rest?: string): Promise<void> {
  const base = `assets/sheet/${name}`;
  await build.output.files(
    'sheets',
    compositionKey(drawings, DENSITY) + (rest ?? ''),
    { [`${base}.json`]: { type: 'sheet' }, [`${base}.webp`]: {} },
    async () => {
      const { picture, sprites } = await compose(drawings, build.cache, DENSITY);
      const data: SheetData = { file: `${name}.webp`, density: DENSITY, sprites, ...(rest && { rest }) };
      return { [`${base}.json`]: JSON.stringify(data), [`${base}.webp`]: await encodeWebp(picture) };
    },
  );
}

/** content/clips/*.ts to assets/mc/<path>.json and .png. */
export async function buildClips(build: Build) {
  const clips = merge(await loadFolder<Clips>(build.content, 'clips', build.problems), build.problems);
  await build.each(
    [...clips],
    ([path, { file }]) => `content/${file}, "${path}"`,
    async ([path, { file, value }]) => {
      const drawings = await build.draw(new Map(value.frames.map((frame, i) => [String(i), { file, value: frame }])));
      const base = `assets/mc/${path}`;
      const key = `${value.frameRate} ${compositionKey(drawings)}`;
      await build.output.files(
        'clips',
        key,
        { [`${base}.json`]: { type: 'json' }, [`${base}.png`]: { type: 'image' } },
        async () => {
          const { picture, sprites } = await compose(drawings, build.cache);
          const name = path.split('/').pop()!;
          const data: ClipFile = {
            clips: { [name]: { frameRate: value.frameRate, frames: value.frames.map((_, i) => sprites[i]!) } },
          };
          return { [`${base}.json`]: JSON.stringify(data), [`${base}.png`]: await encodeWebp(picture) };
        },
      );
    },
  );
}
