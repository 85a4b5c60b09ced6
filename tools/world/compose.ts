import type { SpriteData } from '#engine/assets/sheetFormat';
import type { Drawing } from '../../content/types.ts';
import { type Cache, hash } from './cache.ts';
import { type Box, pack } from './pack.ts';
import type { Bitmap } from './png.ts';
import { drawingKey, renderCached } from './raster.ts';

/** Phones take no larger textures for certain. */
const MAX_SIDE = 2048;
/** Sprites lie this far apart; the first pixel repeats their edge, so that a scaled sprite has no seam. */
const GAP = 2;

export interface Composition {
  picture: Bitmap;
  sprites: Record<string, SpriteData>;
}

/** Changes with any of the drawings. */
export const compositionKey = (drawings: Map<string, Drawing>) =>
  hash('2', ...[...drawings].map(([name, drawing]) => `${name} ${drawingKey(drawing)} ${drawing.scale9 ?? ''}`));

/** Draws the pictures, cuts off their empty edges and lays them side by side in one. */
export async function compose(drawings: Map<string, Drawing>, cache: Cache): Promise<Composition> {
  const pieces = await Promise.all(
    [...drawings].map(async ([name, drawing]) => {
      const bitmap = await renderCached(drawing, cache);
      return { name, drawing, bitmap, cut: visibleBox(bitmap) };
    }),
  );
  const boxes = pieces.map(({ cut }) => ({ width: cut.width + GAP, height: cut.height + GAP }));
  const packing = pack(boxes, MAX_SIDE);
  const left = pieces.filter((_, i) => !packing.places.has(i)).map(piece => piece.name);
  if (left.length)
    throw new Error(
      `no room for ${left.join(', ')}: large pictures belong in content/pictures, others in a sheet of their own`,
    );

  const picture = {
    width: packing.width,
    height: packing.height,
    data: new Uint8Array(packing.width * packing.height * 4),
  };
  const sprites: Composition['sprites'] = {};
  pieces.forEach(({ name, drawing, bitmap, cut }, i) => {
    const place = packing.places.get(i)!;
    const [x, y] = [place.x + GAP / 2, place.y + GAP / 2];
    copy(bitmap, cut, picture, x, y);
    sprites[name] = { x, y, width: cut.width, height: cut.height, ...layout(drawing, cut) };
  });
  return { picture, sprites };
}

interface Cut extends Box {
  x: number;
  y: number;
}

/** What the loader needs beside the place in the sheet. */
function layout(
  { width, height, scale = 1, bleed = 0, scale9 }: Drawing,
  cut: Cut,
): Pick<SpriteData, 'trim' | 'scale9'> {
  const full = { width: Math.round(width * scale), height: Math.round(height * scale) };
  const offset = { x: cut.x - Math.round(bleed * scale), y: cut.y - Math.round(bleed * scale) };
  const whole = !offset.x && !offset.y && full.width === cut.width && full.height === cut.height;
  return { ...(whole ? {} : { trim: { ...offset, ...full } }), ...(scale9 && { scale9 }) };
}

/** The box of everything that can be seen, at least one pixel. */
function visibleBox({ width, height, data }: Bitmap): Cut {
  let [left, top, right, bottom] = [width, height, 0, 0];
  for (let y = 0, i = 3; y < height; y++)
    for (let x = 0; x < width; x++, i += 4) {
      if (!data[i]) continue;
      left = Math.min(left, x);
      right = Math.max(right, x);
      top = Math.min(top, y);
      bottom = y;
    }
  if (left > right) return { x: 0, y: 0, width: 1, height: 1 };
  return { x: left, y: top, width: right - left + 1, height: bottom - top + 1 };
}

/** With one more pixel around, which repeats the edge. */
function copy(from: Bitmap, cut: Cut, to: Bitmap, x: number, y: number) {
  for (let row = -1; row <= cut.height; row++) {
    const start = ((cut.y + Math.min(Math.max(row, 0), cut.height - 1)) * from.width + cut.x) * 4;
    const end = start + cut.width * 4;
    const goal = ((y + row) * to.width + x) * 4;
    to.data.set(from.data.subarray(start, end), goal);
    to.data.set(from.data.subarray(start, start + 4), goal - 4);
    to.data.set(from.data.subarray(end - 4, end), goal + cut.width * 4);
  }
}
