import type { SpriteData } from '#engine/assets/sheetFormat';
import type { Drawing } from '../../../content/types.ts';
import { type Cache, hash } from '../cache.ts';
import { arrange } from './arrange.ts';
import type { Bitmap } from './encode.ts';
import type { Painted } from './painters.ts';
import { drawingKey, renderCached } from './raster.ts';

/** Phones take no larger textures for certain. */
const MAX_SIDE = 4096;
/**
 * A sprite's edge is repeated around it for so many pixels: on a small screen one pixel shows four of them, and looks
 * beyond the edge, where its neighbour would leave marks.
 */
const MARGIN = 4;

export interface Composition {
  picture: Bitmap;
  sprites: Record<string, SpriteData>;
}

/** Changes with any of the drawings. */
export const compositionKey = (drawings: Map<string, Drawing>, density = 1) =>
  hash(
    '3',
    String(density),
    ...[...drawings].map(([name, drawing]) => `${name} ${drawingKey(drawing)} ${drawing.scale9 ?? ''}`),
  );

/**
 * Draws the pictures, cuts off their empty edges and lays them side by side in one. It has `density` pixels for each
 * unit in which the sprites are measured.
 */
export async function compose(drawings: Map<string, Drawing>, cache: Cache, density = 1): Promise<Composition> {
  const pieces = await Promise.all(
    [...drawings].map(async ([name, drawing]) => {
      const fine = { ...drawing, scale: (drawing.scale ?? 1) * density };
      const painted = await renderCached(fine, cache).catch(error => {
        throw new Error(`"${name}": ${error.message}`);
      });
      return { name, drawing, painted };
    }),
  );
  const boxes = pieces.map(({ painted }) => ({
    width: painted.width + 2 * MARGIN,
    height: painted.height + 2 * MARGIN,
  }));
  const packing = arrange(boxes, MAX_SIDE);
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
    const [x, y] = [place.x + MARGIN, place.y + MARGIN];
    copy(painted, picture, x, y);
    const frame = { x: x / density, y: y / density, width: painted.width / density, height: painted.height / density };
    sprites[name] = { ...frame, ...layout(drawing, painted, density) };
  });
  return { picture, sprites };
}

/** What the loader needs beside the place in the sheet. */
function layout(
  { width, height, scale = 1, bleed = 0, scale9 }: Drawing,
  painted: Painted,
  density: number,
): Pick<SpriteData, 'trim' | 'scale9'> {
  const full = { width: Math.round(width * scale), height: Math.round(height * scale) };
  const hanging = Math.round(bleed * scale * density);
  const offset = { x: (painted.x - hanging) / density, y: (painted.y - hanging) / density };
  const isWhole = full.width === painted.width / density && full.height === painted.height / density;
  const whole = !offset.x && !offset.y && isWhole;
  return { ...(whole ? {} : { trim: { ...offset, ...full } }), ...(scale9 && { scale9 }) };
}

/** With its edge repeated around it. */
function copy({ width, height, data }: Painted, to: Bitmap, x: number, y: number) {
  for (let row = -MARGIN; row < height + MARGIN; row++) {
    const start = Math.min(Math.max(row, 0), height - 1) * width * 4;
    const line = data.subarray(start, start + width * 4);
    const goal = ((y + row) * to.width + x) * 4;
    to.data.set(line, goal);
    for (let i = 0; i < MARGIN; i++) {
      to.data.set(line.subarray(0, 4), goal - (i + 1) * 4);
      to.data.set(line.subarray(-4), goal + (width + i) * 4);
    }
  }
}
