import type { SpriteData } from '#engine/assets/sheetFormat';
import type { Drawing } from '../../content/types.ts';
import { type Cache, hash } from './cache.ts';
import type { Bitmap } from './encode.ts';
import { pack } from './pack.ts';
import type { Painted } from './painters.ts';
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
      const painted = await renderCached(drawing, cache).catch(error => {
        throw new Error(`"${name}": ${error.message}`);
      });
      return { name, drawing, painted };
    }),
  );
  const boxes = pieces.map(({ painted }) => ({ width: painted.width + GAP, height: painted.height + GAP }));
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
  pieces.forEach(({ name, drawing, painted }, i) => {
    const place = packing.places.get(i)!;
    const [x, y] = [place.x + GAP / 2, place.y + GAP / 2];
    copy(painted, picture, x, y);
    sprites[name] = { x, y, width: painted.width, height: painted.height, ...layout(drawing, painted) };
  });
  return { picture, sprites };
}

/** What the loader needs beside the place in the sheet. */
function layout(
  { width, height, scale = 1, bleed = 0, scale9 }: Drawing,
  painted: Painted,
): Pick<SpriteData, 'trim' | 'scale9'> {
  const full = { width: Math.round(width * scale), height: Math.round(height * scale) };
  const offset = { x: painted.x - Math.round(bleed * scale), y: painted.y - Math.round(bleed * scale) };
  const whole = !offset.x && !offset.y && full.width === painted.width && full.height === painted.height;
  return { ...(whole ? {} : { trim: { ...offset, ...full } }), ...(scale9 && { scale9 }) };
}

/** With one more pixel around, which repeats the edge. */
function copy({ width, height, data }: Painted, to: Bitmap, x: number, y: number) {
  for (let row = -1; row <= height; row++) {
    const start = Math.min(Math.max(row, 0), height - 1) * width * 4;
    const end = start + width * 4;
    const goal = ((y + row) * to.width + x) * 4;
    to.data.set(data.subarray(start, end), goal);
    to.data.set(data.subarray(start, start + 4), goal - 4);
    to.data.set(data.subarray(end - 4, end), goal + width * 4);
  }
}
