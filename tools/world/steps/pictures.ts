import type { Pictures } from '../../../content/types.ts';
import { hash } from '../cache.ts';
import type { Build } from '../compile.ts';
import { type Bitmap, encodeJpeg, encodePng, encodeWebp } from '../painting/encode.ts';
import { drawingKey, renderWhole } from '../painting/raster.ts';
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
      const encode = ENCODERS[path.split('.').pop()!];
      if (!encode) throw new Error('the name must end in .png or .jpg');
      if (drawing.bleed) throw new Error('only sprites of sheets have a bleed');
      const key = hash('picture2', path.split('.').pop()!, drawingKey(drawing));
      const url = `assets/${path}`;
      const listing = { type: 'image', ...(drawing.scale9 && { scale9: drawing.scale9 }) } as const;
      await build.output.files('pictures', key, { [url]: listing }, async () => ({
        [url]: await build.cache.get(key, async () => encode(await renderWhole(drawing, build.cache))),
      }));
    },
  );
}

const ENCODERS: Record<string, (bitmap: Bitmap) => Promise<Buffer>> = { png: encodeSmall, jpg: encodeJpeg };

/** From here on a painting as WebP is a tenth of its PNG. Who shows it looks at its content, not at its name. */
const LARGE = 200 * 200;
function encodeSmall(bitmap: Bitmap): Promise<Buffer> {
  return (bitmap.width * bitmap.height < LARGE ? encodePng : encodeWebp)(bitmap);
}
