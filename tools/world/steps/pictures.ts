import type { Drawing, Pictures } from '../../../content/types.ts';
import { hash } from '../cache.ts';
import type { Build } from '../compile.ts';
import { type Bitmap, encodePng, encodeScene, encodeWebp } from '../painting/encode.ts';
import { drawingKey, pixelSize, renderWhole } from '../painting/raster.ts';
import { loadFolder, merge } from '../sources.ts';

/** content/pictures/*.ts to single pictures below assets/: .png, or .jpg for scenes that fill their ground. */
export async function buildPictures(build: Build) {
  const entries = merge(await loadFolder<Pictures>(build.content, 'pictures', build.problems), build.problems);
  const drawings = await build.draw(entries);
  const where = (path: string) => `content/${entries.get(path)!.file}, "${path}"`;
  await build.each(
    [...drawings],
    ([path]) => where(path),
    async ([path, drawing]) => {
      const kind = kindOf(path, drawing);
      if (drawing.bleed) throw new Error('only sprites of sheets have a bleed');
      const key = hash('picture2', kind, drawingKey(drawing));
      const url = `assets/${path}`;
      const listing = { type: 'image', ...(drawing.scale9 && { scale9: drawing.scale9 }) } as const;
      await build.output.files('pictures', key, { [url]: listing }, async () => ({
        [url]: await build.cache.get(key, async () => ENCODERS[kind](await renderWhole(drawing, build.cache))),
      }));
    },
  );
}

const ENCODERS = { png: encodePng, webp: encodeWebp, scene: encodeScene } satisfies Record<string, Encoder>;
type Encoder = (bitmap: Bitmap) => Promise<Buffer>;

/** From here on a painting as WebP is a third of its PNG, and less. Who shows it looks at its content, not at its name. */
const LARGE = 96 * 96;

function kindOf(path: string, drawing: Drawing): keyof typeof ENCODERS {
  if (path.endsWith('.jpg')) return 'scene';
  if (!path.endsWith('.png')) throw new Error('the name must end in .png or .jpg');
  const { width, height } = pixelSize(drawing);
  return width * height < LARGE ? 'png' : 'webp';
}
