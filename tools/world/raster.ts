import { promisify } from 'node:util';
import { deflate, inflate } from 'node:zlib';
import type { Drawing } from '../../content/types.ts';
import { type Cache, hash } from './cache.ts';
import { cutFont, standardCharacters } from './fonts.ts';
import { paint } from './painters.ts';
import type { Bitmap } from './png.ts';

/** Raise it when the same drawing gives other pixels than before. */
const VERSION = '1';

/** Changes with the picture. */
export function drawingKey(drawing: Drawing): string {
  const { svg, width, height, scale = 1, bleed = 0 } = drawing;
  if (typeof svg !== 'string' || !(width > 0 && height > 0)) throw new Error('a drawing needs svg, width and height');
  return hash(VERSION, svg, [width, height, scale, bleed].join());
}

/** The drawing as pixels; its bleed belongs to the picture. */
export async function render(drawing: Drawing, cache: Cache): Promise<Bitmap> {
  const { svg, width, height, scale = 1, bleed = 0 } = drawing;
  const size = (length: number) => Math.round((length + 2 * bleed) * scale);
  const [w, h] = [size(width), size(height)];
  const [groundW, groundH] = [Math.max(w, MIN_GROUND), Math.max(h, MIN_GROUND)];
  const box = [-bleed, -bleed, groundW / scale, groundH / scale].join(' ');
  const document = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${groundW}" height="${groundH}" viewBox="${box}">${withInnerNames(svg)}</svg>`;
  const pixels = await paint({ svg: document, font: await fonts(svg, cache) });
  return { width: w, height: h, data: straight(pixels, groundW, w, h) };
}

/** The renderer breaks down over layers that lie more than two grounds away: small crops of large drawings. */
const MIN_GROUND = 640;

/** The same, remembered: for sheets, which are put together anew when one of their sprites changes. */
export async function renderCached(drawing: Drawing, cache: Cache): Promise<Bitmap> {
  const file = await cache.get(hash('pixels', drawingKey(drawing)), async () => {
    const { width, height, data } = await render(drawing, cache);
    const body = await promisify(deflate)(data, { level: 1 });
    const head = Buffer.alloc(8);
    head.writeUInt32LE(width, 0);
    head.writeUInt32LE(height, 4);
    return Buffer.concat([head, body]);
  });
  return {
    width: file.readUInt32LE(0),
    height: file.readUInt32LE(4),
    data: await promisify(inflate)(file.subarray(8)),
  };
}

/** The family names inside the font files. */
const INNER_NAMES = { 'Noto Sans SC': 'Noto Sans SC Thin', 'Noto Serif SC': 'Noto Serif SC ExtraLight' };

/** Only pictures with words in them pay for the fonts. */
let files: Promise<string[]> | undefined;
async function fonts(svg: string, cache: Cache) {
  if (!svg.includes('<text')) return { loadSystemFonts: false };
  const faces = ['sans-400', 'sans-500', 'sans-700', 'serif-700'] as const;
  files ??= Promise.all(faces.map(face => cutFont(face, standardCharacters(), 'truetype', cache)));
  return { loadSystemFonts: false, fontFiles: await files, defaultFontFamily: INNER_NAMES['Noto Sans SC'] };
}
const withInnerNames = (svg: string) =>
  svg.replace(/font-family="([^"]*)"/g, (whole, name) =>
    name in INNER_NAMES ? `font-family="${INNER_NAMES[name as keyof typeof INNER_NAMES]}"` : whole,
  );

/** Cut out of its ground, and with colours that are not multiplied by their alpha. */
function straight(pixels: Uint8Array, groundWidth: number, width: number, height: number): Uint8Array {
  const result = new Uint8Array(width * height * 4);
  for (let y = 0, to = 0; y < height; y++)
    for (let x = 0, from = y * groundWidth * 4; x < width; x++, from += 4, to += 4) {
      const alpha = pixels[from + 3]!;
      if (alpha === 0) continue;
      for (let k = 0; k < 3; k++) {
        const value = pixels[from + k]!;
        result[to + k] = alpha === 255 ? value : Math.min(255, Math.round((value * 255) / alpha));
      }
      result[to + 3] = alpha;
    }
  return result;
}
