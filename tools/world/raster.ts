import { promisify } from 'node:util';
import { deflate, inflate } from 'node:zlib';
import { renderAsync } from '@resvg/resvg-js';
import type { Drawing } from '../../content/types.ts';
import { type Cache, hash } from './cache.ts';
import { cutFont, standardCharacters } from './fonts.ts';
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
  const [w, h] = [width + 2 * bleed, height + 2 * bleed];
  const document = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${Math.round(w * scale)}" height="${Math.round(h * scale)}" viewBox="${-bleed} ${-bleed} ${w} ${h}">${withInnerNames(svg)}</svg>`;
  const font = await fonts(svg, cache);
  const image = await turn(() => renderAsync(document, { font }));
  return { width: image.width, height: image.height, data: straight(image.pixels) };
}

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

/** Large pictures take much memory, so only a few are drawn at a time. */
let free = 8;
const waiting: (() => void)[] = [];
async function turn<T>(work: () => Promise<T>): Promise<T> {
  if (free > 0) free--;
  else await new Promise<void>(resolve => waiting.push(resolve));
  try {
    return await work();
  } finally {
    const next = waiting.shift();
    if (next) next();
    else free++;
  }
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

/** The renderer gives colours multiplied by their alpha. */
function straight(pixels: Uint8Array): Uint8Array {
  const result = new Uint8Array(pixels.length);
  for (let i = 0; i < pixels.length; i += 4) {
    const alpha = pixels[i + 3]!;
    if (alpha === 0) continue;
    for (let k = i; k < i + 3; k++)
      result[k] = alpha === 255 ? pixels[k]! : Math.min(255, Math.round((pixels[k]! * 255) / alpha));
    result[i + 3] = alpha;
  }
  return result;
}
