import { promisify } from 'node:util';
import { deflate, inflate } from 'node:zlib';
import type { Drawing } from '../../../content/types.ts';
import { type Cache, hash } from '../cache.ts';
import { cutFont, standardCharacters } from '../steps/fonts.ts';
import type { Bitmap } from './encode.ts';
import { type Painted, paint } from './painters.ts';

/** Raise it when the same drawing gives other pixels than before. */
const VERSION = '2';

/** Changes with the picture. */
export function drawingKey(drawing: Drawing): string {
  const { svg, width, height, scale = 1, bleed = 0 } = drawing;
  if (typeof svg !== 'string' || !(width > 0 && height > 0)) throw new Error('a drawing needs svg, width and height');
  return hash(VERSION, svg, [width, height, scale, bleed].join());
}

/** What can be seen of the drawing. Its bleed belongs to the picture: its corner is at 0, 0. */
export async function render(drawing: Drawing, cache: Cache): Promise<Painted> {
  const { svg, scale = 1, bleed = 0 } = drawing;
  const { width, height } = pixelSize(drawing);
  const ground = { width: Math.max(width, MIN_GROUND), height: Math.max(height, MIN_GROUND) };
  const box = [-bleed, -bleed, ground.width / scale, ground.height / scale].join(' ');
  const open = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${ground.width}" height="${ground.height}" viewBox="${box}">`;
  return paint({ svg: `${open}${withInnerNames(svg)}</svg>`, width, height, font: await fonts(svg, cache) });
}

/** The renderer breaks down over layers that lie more than two grounds away: small crops of large drawings. */
const MIN_GROUND = 640;

export function pixelSize({ width, height, scale = 1, bleed = 0 }: Drawing) {
  const pixels = (length: number) => Math.round((length + 2 * bleed) * scale);
  return { width: pixels(width), height: pixels(height) };
}

/** The whole picture, with its empty edges. */
export async function renderWhole(drawing: Drawing, cache: Cache): Promise<Bitmap> {
  const part = await render(drawing, cache);
  const whole = pixelSize(drawing);
  const data = new Uint8Array(whole.width * whole.height * 4);
  for (let row = 0; row < part.height; row++) {
    const line = part.data.subarray(row * part.width * 4, (row + 1) * part.width * 4);
    data.set(line, ((part.y + row) * whole.width + part.x) * 4);
  }
  return { ...whole, data };
}

/** What can be seen, remembered: for sheets, which are put together anew when one of their sprites changes. */
export async function renderCached(drawing: Drawing, cache: Cache): Promise<Painted> {
  const file = await cache.get(hash('pixels', drawingKey(drawing)), async () => {
    const { x, y, width, height, data } = await render(drawing, cache);
    const place = new Uint8Array(Uint32Array.of(x, y, width, height).buffer);
    return Buffer.concat([place, await promisify(deflate)(data, { level: 1 })]);
  });
  const [x, y, width, height] = [0, 4, 8, 12].map(at => file.readUInt32LE(at)) as [number, number, number, number];
  return { x, y, width, height, data: await promisify(inflate)(file.subarray(16)) };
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
