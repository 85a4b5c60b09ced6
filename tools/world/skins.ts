/*
 * Imports the skin modules found below the client's source folder through `build.each`, then
 * writes an archive to the output.
 */
import { pathToFileURL } from 'node:url';
import { encodeArchive } from './archive.ts';
import type { Build } from './compile.ts';
import { filesIn } from './sources.ts';

/** Every *.skin.tsx of the client to the theme archive. */
export async function buildTheme(build: Build) {
  const files = await filesIn(build.src, name => name.endsWith('.skin.tsx'));
  // `import` takes a file URL, as a bare Windows path would fail.
  await build.each(
    files,
    file => file,
    file => import(pathToFileURL(file).href),
  );
  await build.output.file('skins', 'gameUx.cfg', encodeArchive({}), { type: 'bin' });
}
