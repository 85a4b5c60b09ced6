import { mkdir, readFile, rm, stat, utimes, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { createCanvas, loadImage } from '@napi-rs/canvas';
import { unzipSync } from 'fflate';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import type { ResourceList, SheetData } from '#engine/assets/sheetFormat';
import { SCRAMBLE } from '#engine/skeleton/partArchive';
import { findMissing } from './check.ts';
import { buildWorld } from './index.ts';

/** A small world of its own, in a folder of the project so that its sources are modules. */
const folder = fileURLToPath(new URL(`../../.build/test-world-${process.pid}`, import.meta.url));
const [content, src, out] = ['content', 'src', 'out'].map(name => join(folder, name)) as [string, string, string];
const build = () => buildWorld({ content, src, out });
const read = async <T>(file: string) => JSON.parse(await readFile(join(out, file), 'utf8')) as T;
async function write(file: string, text: string) {
  await mkdir(dirname(join(folder, file)), { recursive: true });
  await writeFile(join(folder, file), text);
}

// Each build starts processes; how long that takes says nothing.
vi.setConfig({ testTimeout: 120_000 });

const SQUARE = `{ svg: '<rect x="10" y="4" width="20" height="20" fill="#f00"/>', width: 40, height: 30 }`;
const skeleton = (name: string) => `{ data: { name: '${name}', armature: [] }, sprites: { a: () => (${SQUARE}) } }`;

beforeAll(async () => {
  await write('content/tables/items.ts', `export default { ItemConf: { 1001: { name: '剪刀' } } }`);
  await write('content/texts/common.ts', `export default { CONFIRM: '确定' }`);
  await write(
    'content/sheets/box/a.ts',
    `export default { square: ${SQUARE}, shade: { ...${SQUARE}, bleed: 5, scale9: [1, 2, 3, 4] } }`,
  );
  await write('content/sheets/other/a.ts', `export default { square: ${SQUARE} }`);
  await write(
    'content/pictures/a.ts',
    `export default { 'icon/item/1.png': ${SQUARE}, 'ui/a/1.png': ${SQUARE}, 'ui/a/3.png': ${SQUARE} }`,
  );
  await write(
    'content/packs.ts',
    `export default { packs: { start: ['default.res.json', 'versions.json', 'res_def'] }, folders: [] }`,
  );
  await write(
    'content/clips/a.ts',
    `export default { 'eff/blink': { frameRate: 12, frames: [${SQUARE}, ${SQUARE}] } }`,
  );
  await write('content/skeletons/part/a.ts', `export default [${skeleton('10006')}, ${skeleton('10006_gd_back')}]`);
  await write('content/skeletons/ui/a.ts', `export default [${skeleton('bird')}]`);
  await write('content/groups/a.ts', `export default { res_def: ['10006_bin'] }`);
  await write(
    'src/A.skin.tsx',
    // It is loaded last.
    `import { skin } from '#engine/skin/theme'; await new Promise(done => setTimeout(done, 100)); skin('AViewSkin', { tag: 'skin', props: { source: 'box_json.square' } });`,
  );
  await write(
    'src/B.skin.tsx',
    `import { skin } from '#engine/skin/theme'; skin('BViewSkin', { tag: 'skin', props: { source: 'box_json.square' } });`,
  );
});
afterAll(() => rm(folder, { recursive: true, force: true }));

test('a broken source is named, and all the others are built', async () => {
  await write('content/tables/broken.ts', 'export default {');
  await write(
    'content/sheets/box/broken.ts',
    `export default { bad: () => { throw new Error('no ink') }, good: ${SQUARE} }`,
  );
  const { problems } = await build();
  expect(problems).toEqual([
    expect.stringContaining('content/tables/broken.ts'),
    expect.stringMatching(/box\/broken.ts, "bad": no ink/),
  ]);
  expect(Object.keys((await read<SheetData>('assets/sheet/box.json')).sprites)).toEqual(['square', 'shade', 'good']);
  await rm(join(content, 'tables/broken.ts'));
  await rm(join(content, 'sheets/box/broken.ts'));
});

test('sprites are cut to what can be seen and keep their place; a bleed hangs out of their size', async () => {
  expect((await build()).problems).toEqual([]);
  const { file, density = 1, sprites } = await read<SheetData>('assets/sheet/box.json');
  const { square, shade } = sprites as Record<string, NonNullable<SheetData['sprites'][string]>>;
  expect(square).toMatchObject({ width: 20, height: 20, trim: { x: 10, y: 4, width: 40, height: 30 } });
  expect(shade).toMatchObject({ trim: { x: 10, y: 4, width: 40, height: 30 }, scale9: [1, 2, 3, 4] });
  const picture = await loadImage(join(out, 'assets/sheet', file));
  const pen = createCanvas(picture.width, picture.height).getContext('2d');
  pen.drawImage(picture, 0, 0);
  // Its colour goes on around it, for small screens that look beyond its edge.
  const corners = [[square!.x - 2, square!.y - 2], [square!.x + 21, square!.y + 21]] as const; // biome-ignore format: two points
  for (const [x, y] of corners) {
    const [red, green, blue, alpha] = pen.getImageData(x * density, y * density, 1, 1).data;
    expect([red! > 250, green! < 5, blue! < 5, alpha]).toEqual([true, true, true, 255]);
  }
});

test('skeletons of one garment share a scrambled archive, others are loose files', async () => {
  const archive = await readFile(join(out, 'assets/dragon/entity/part/10006.bin'));
  const table = archive.readUInt16LE(0);
  const payload = archive.subarray(2 + table);
  expect(payload.subarray(0, 2).toString()).not.toBe('PK');
  for (let at = 2; at < 2 + table; at += 8) {
    const [offset, length] = [archive.readUInt32LE(at), archive.readUInt32LE(at + 4)];
    for (let i = offset; i < offset + length; i++) payload[i]! ^= SCRAMBLE;
  }
  const files = unzipSync(payload);
  expect(Object.keys(files).sort()).toEqual(
    ['10006_gd_back', '10006'].flatMap(name => [`${name}_ske.json`, `${name}_tex.json`, `${name}_tex.png`]),
  );
  const atlas = JSON.parse(Buffer.from(files['10006_tex.json']!).toString());
  expect(atlas.SubTexture[0]).toMatchObject({ name: 'a', frameX: -10, frameY: -4, frameWidth: 40, frameHeight: 30 });
  await stat(join(out, 'assets/dragon/ui/bird_tex.png'));
});

test('the lists name every resource once, and a group for each skin', async () => {
  const { resources, groups } = await read<ResourceList>('default.res.json');
  const names = resources.map(resource => resource.name);
  expect(new Set(names).size).toBe(names.length);
  const nameOf = (url: string) => resources.find(resource => resource.url === url)?.name;
  expect([nameOf('assets/ui/a/1.png'), nameOf('assets/icon/item/1.png')]).toEqual(['1_png', 'item_1_png']);
  expect(Object.entries(groups)).toEqual([
    ['res_ux_AView', ['box_json']],
    ['res_ux_BView', ['box_json']],
    ['res_def', ['10006_bin']],
  ]);
});

test('what is needed together travels together: the list names the packs, but for the first, which holds the list', async () => {
  const { packs } = await read<ResourceList>('default.res.json');
  expect(Object.keys(packs!).sort()).toEqual(
    ['assets_ui_a', 'dragon_ui_bird', 'mc_eff_blink', 'sheet_box', 'sheet_other'].map(name => `packs/${name}.pack`),
  );
  const filesIn = async (pack: string) => Object.keys(unzipSync(await readFile(join(out, pack))));
  for (const [pack, files] of Object.entries(packs!)) expect(await filesIn(pack)).toEqual(files);
  expect(packs!['packs/sheet_box.pack']).toEqual(['assets/sheet/box.json', 'assets/sheet/box.webp']);
  expect(await filesIn('packs/start.pack')).toEqual([
    'default.res.json',
    'versions.json',
    'assets/dragon/entity/part/10006.bin',
  ]);
  // Only what is fetched by itself has an address of its own.
  const versions = Object.keys(await read<object>('versions.json'));
  expect(versions).toEqual(expect.arrayContaining(['assets/icon/item/1.png', 'packs/assets_ui_a.pack']));
  expect(versions).not.toContain('assets/ui/a/1.png');
});

test('the check tells what code names and the world lacks, with its place', async () => {
  await write(
    'src/A.ts',
    [
      `image.source = 'box_json.square' + 'box_json.round';`,
      `image.source = \`box_json.sq\${n}\` + \`box_json.x\${n}\`;`,
      `// 'box_json.old' is gone`,
      `load('assets/mc/eff/blink', 'assets/ui/a/2.png', DIR + 'assets/ui/', 'bird_tex_png', 'fish_tex_png');`,
      `App._T.find('CONFIRM') + App._T.find('CANCEL') + App._T.find('PopTips' + n);`,
      `App._T.find(isOver ? 'CONFIRM' : 'LATER') + say(isOver ? 'CONFIRM' : 'no text');`,
    ].join('\n'),
  );
  expect((await findMissing(src, out)).map(line => line.replace(/^.*A\.ts:/, ''))).toEqual([
    '1  sprite "box_json.round"',
    '2  sprite "box_json.x…"',
    '4  file "assets/ui/a/2.png"',
    '4  resource "fish_tex_png"',
    '5  text "CANCEL"',
    '5  text "PopTips…"',
    '6  text "LATER"',
  ]);
});

test('only what changed is made again, what lost its source goes, and nothing new takes no build', async () => {
  expect((await build()).built).toBe(false);
  const dates = () =>
    Promise.all(['box', 'other'].map(async name => (await stat(join(out, `assets/sheet/${name}.webp`))).mtimeMs));
  const [box, other] = await dates();
  await write('content/sheets/box/a.ts', `export default { square: { ...${SQUARE}, scale: 2 } }`);
  await rm(join(content, 'clips'), { recursive: true });
  expect(await build()).toEqual({ built: true, problems: [] });
  const [newBox, newOther] = await dates();
  expect([newBox! > box!, newOther === other]).toEqual([true, true]);
  await expect(stat(join(out, 'assets/mc/eff/blink.png'))).rejects.toThrow();
});

test('a title in the code is drawn in the font of the titles, though long texts alone had its characters', async () => {
  const title = () => stat(join(out, 'font/title.ttf')).then(({ size }) => size);
  const long = `tell('这句话很长很长很长很长，里面有个龘字');`;
  await write('src/B.ts', long);
  await build();
  const before = await title();
  await write('src/B.ts', `${long}\nview.title = '龘';`);
  expect((await build()).built).toBe(true);
  expect(await title()).toBeGreaterThan(before);
  await write('src/B.ts', `${long}\nview.title = '龘';\nview.open();`);
  expect((await build()).built).toBe(false);
});

test('the lock of a build that was killed keeps nobody out, whoever has its number now', async () => {
  const lock = join(out, '.lock');
  await writeFile(lock, String(process.pid));
  const then = new Date(Date.now() - 60_000);
  await utimes(lock, then, then);
  expect((await build()).built).toBe(false);
});
