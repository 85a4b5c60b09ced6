import type { Rect } from '../display/Matrix.ts';
import type { Texture } from '../display/Texture.ts';

/** Corners of rectangles, four each: places in the object's space, and the same points in the picture from 0 to 1. */
export interface Quads {
  positions: Float32Array;
  uvs: Float32Array;
  count: number;
}

export const NO_QUADS: Quads = { positions: new Float32Array(0), uvs: new Float32Array(0), count: 0 };

/** The order in which the corners make triangles, shared by all. */
let corners = new Uint32Array(0);
export function cornerOrder(count: number): Uint32Array {
  if (corners.length < count * 6) {
    corners = new Uint32Array(Math.max(count, 64) * 12);
    for (let i = 0, at = 0; at < corners.length; i += 4) {
      for (const corner of [0, 1, 2, 0, 2, 3]) corners[at++] = i + corner;
    }
  }
  return corners;
}

/** A part of a picture, which may be measured in other units than the place where it shows. */
export function oneQuad(
  x: number,
  y: number,
  width: number,
  height: number,
  part: Rect,
  whole: { width: number; height: number },
): Quads {
  const positions = new Float32Array(8);
  box(positions, 0, x, y, x + width, y + height);
  const uvs = new Float32Array(8);
  const right = part.x + part.width;
  const bottom = part.y + part.height;
  box(uvs, 0, part.x / whole.width, part.y / whole.height, right / whole.width, bottom / whole.height);
  return { positions, uvs, count: 1 };
}

/** Several parts of one picture. */
export function joined(parts: readonly Quads[]): Quads {
  const all = (name: 'positions' | 'uvs') => Float32Array.from(parts.flatMap(part => [...part[name]]));
  return { positions: all('positions'), uvs: all('uvs'), count: parts.reduce((sum, { count }) => sum + count, 0) };
}

/** A texture stretched to a size. Its edges named by `scale9`, and what hangs out beyond them, keep theirs. */
export function stretched(texture: Texture, width: number, height: number): Quads {
  const { frame, scale9, source, offsetX, offsetY } = texture;
  if (!scale9) {
    const scaleX = texture.width && width / texture.width;
    const scaleY = texture.height && height / texture.height;
    return oneQuad(offsetX * scaleX, offsetY * scaleY, frame.width * scaleX, frame.height * scaleY, frame, source);
  }
  const [top, right, bottom, left] = scale9;
  const columns = cuts(offsetX, frame.width, width, texture.width, left, right);
  const rows = cuts(offsetY, frame.height, height, texture.height, top, bottom);
  return grid(texture, columns, rows);
}

/** A texture repeated at its own size from the left upper corner; the last column and row are cut. */
export function repeated(texture: Texture, width: number, height: number): Quads {
  return grid(
    texture,
    tiles(texture.offsetX, texture.frame.width, width, texture.width),
    tiles(texture.offsetY, texture.frame.height, height, texture.height),
  );
}

/** The middle of a texture, as much as has the size's shape. */
export function covering(texture: Texture, width: number, height: number): Quads {
  const { frame, source } = texture;
  const scale = Math.max(width / frame.width, height / frame.height);
  const [w, h] = [width / scale, height / scale];
  const part = { x: frame.x + (frame.width - w) / 2, y: frame.y + (frame.height - h) / 2, width: w, height: h };
  return oneQuad(0, 0, width, height, part, source);
}

/** From one place to the next; `from` and `to` lie in the frame. */
interface Strip {
  start: number;
  end: number;
  from: number;
  to: number;
}

function cuts(offset: number, framed: number, length: number, original: number, near: number, far: number): Strip[] {
  const last = offset + framed;
  // Too short for both edges: they are squeezed alike.
  const squeeze = Math.min(1, length / (near + far || 1));
  const middle = (length - (near + far) * squeeze) / (original - near - far || 1);
  const place = (x: number) => {
    if (x <= near) return x * squeeze;
    return x >= original - far ? length - (original - x) * squeeze : near * squeeze + (x - near) * middle;
  };
  const edges = [offset, near, original - far, last].map(x => Math.min(last, Math.max(offset, x)));
  return edges.slice(1).flatMap((to, i) => {
    const from = edges[i]!;
    return to > from ? [{ start: place(from), end: place(to), from: from - offset, to: to - offset }] : [];
  });
}

function tiles(offset: number, framed: number, length: number, original: number): Strip[] {
  const strips: Strip[] = [];
  if (original <= 0) return strips;
  for (let at = 0; at < length; at += original) {
    const shown = Math.min(framed, length - at - offset);
    if (shown > 0) strips.push({ start: at + offset, end: at + offset + shown, from: 0, to: shown });
  }
  return strips;
}

function grid(texture: Texture, columns: Strip[], rows: Strip[]): Quads {
  const count = columns.length * rows.length;
  const positions = new Float32Array(count * 8);
  const uvs = new Float32Array(count * 8);
  const { frame, source } = texture;
  let at = 0;
  for (const row of rows) {
    for (const column of columns) {
      box(positions, at, column.start, row.start, column.end, row.end);
      box(
        uvs,
        at,
        (frame.x + column.from) / source.width,
        (frame.y + row.from) / source.height,
        (frame.x + column.to) / source.width,
        (frame.y + row.to) / source.height,
      );
      at += 8;
    }
  }
  return { positions, uvs, count };
}

function box(into: Float32Array, at: number, left: number, top: number, right: number, bottom: number): void {
  into[at] = into[at + 6] = left;
  into[at + 1] = into[at + 3] = top;
  into[at + 2] = into[at + 4] = right;
  into[at + 5] = into[at + 7] = bottom;
}
