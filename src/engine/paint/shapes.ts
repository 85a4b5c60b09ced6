/*
 * Draws one part of a shape with a pixi pen. The part's outline is laid down as a path first, then
 * filled with a gradient or a plain colour, then stroked, so the stroke lies over the fill.
 * Colours and opacities pass through the optional colour matrix before they reach the pen.
 * Gradients become tiny textures, kept in a module-wide map and shared by parts with the same
 * toned colours and direction.
 */
import { BufferImageSource, type Graphics, Matrix, Texture } from 'pixi.js';
import { toRgb } from '../display/color.ts';
import type { ColorMatrix } from '../display/DisplayObject.ts';
import type { Part, Radius } from '../display/Shape.ts';
import { toneColor } from './colorMatrix.ts';

export function drawPart(pen: Graphics, part: Part, tone: ColorMatrix | null): void {
  trace(pen, part);
  const { fill, fillAlpha = 1, gradient, stroke, strokeAlpha = 1, strokeWidth = 1 } = part.style;
  // A gradient wins over a plain fill. A line encloses nothing, so it skips both branches and can
  // only be stroked.
  if (gradient && part.kind !== 'line') {
    const colors = gradient.colors.map(c => toned(tone, toRgb(c), 1).color);
    const { texture, matrix } = blend(colors, gradient.horizontal ?? false);
    pen.fill({ texture, matrix, textureSpace: 'local', alpha: toned(tone, 0, fillAlpha).alpha });
  } else if (part.kind !== 'line' && (fill !== undefined || stroke === undefined)) {
    // Without fill and stroke a part turns black; with a stroke alone it stays hollow.
    pen.fill(toned(tone, toRgb(fill ?? 0), fillAlpha));
  }
  if (stroke !== undefined) pen.stroke({ ...toned(tone, toRgb(stroke), strokeAlpha), width: strokeWidth });
}

function trace(pen: Graphics, part: Part): void {
  switch (part.kind) {
    case 'rect':
      roundedRect(pen, part.x, part.y, part.width, part.height, part.radius);
      break;
    case 'circle':
      pen.circle(part.x, part.y, part.radius);
      break;
    case 'sector': {
      const start = Math.min(part.start, part.end);
      // The ends may come in either order, and the sector lies between the smaller and the larger
      // angle: 300 to 30 covers the 270 degrees from 30 up to 300, not the 90 across zero. A full
      // turn becomes a circle, since a sector would show a stroked line to the centre.
      const sweep = Math.min(360, Math.abs(part.end - part.start));
      if (sweep === 0) break;
      if (sweep === 360) pen.circle(part.x, part.y, part.radius);
      else {
        pen.moveTo(part.x, part.y);
        pen.arc(part.x, part.y, part.radius, (start * Math.PI) / 180, ((start + sweep) * Math.PI) / 180);
        pen.closePath();
      }
      break;
    }
    case 'line':
      pen.moveTo(part.x, part.y).lineTo(part.toX, part.toY);
  }
}

function roundedRect(pen: Graphics, x: number, y: number, width: number, height: number, radius: Radius): void {
  // No corner may take more than half the shorter side, or neighbouring arcs would overlap: in a
  // box of 100 by 40 a radius of 30 becomes 20.
  const most = Math.min(width, height) / 2;
  if (typeof radius === 'number') {
    if (radius > 0) pen.roundRect(x, y, width, height, Math.min(radius, most));
    else pen.rect(x, y, width, height);
    return;
  }
  const [leftUpper, rightUpper, rightLower, leftLower] = radius.map(r => Math.min(r, most)) as typeof radius;
  const right = x + width;
  const bottom = y + height;
  // Starts behind the upper left corner and runs clockwise. Each arcTo also draws the straight
  // edge leading to its corner, so the last one arrives where the path began.
  pen.moveTo(x + leftUpper, y);
  pen.arcTo(right, y, right, bottom, rightUpper);
  pen.arcTo(right, bottom, x, bottom, rightLower);
  pen.arcTo(x, bottom, x, y, leftLower);
  pen.arcTo(x, y, right, y, leftUpper);
  pen.closePath();
}

function toned(tone: ColorMatrix | null, rgb: number, alpha: number): { color: number; alpha: number } {
  if (!tone) return { color: rgb, alpha };
  const [color, opacity] = toneColor(tone, rgb, alpha);
  return { color, alpha: opacity };
}

interface Blend {
  texture: Texture;
  matrix: Matrix;
}
const blends = new Map<string, Blend>();

/**
 * One pixel for each colour, between which the graphics card blends smoothly; gradients of a canvas have a pattern that
 * shows as lines when it is stretched. Few are in use: they are shared and kept.
 */
function blend(colors: number[], horizontal: boolean): Blend {
  // The colours are already toned here, so the same gradient under another matrix gets its own
  // entry.
  const key = `${horizontal}${colors}`;
  const known = blends.get(key);
  if (known) return known;
  const count = colors.length;
  const resource = new Uint8Array(colors.flatMap(c => [c >> 16, (c >> 8) & 255, c & 255, 255]));
  const [width, height] = horizontal ? [count, 1] : [1, count];
  const texture = new Texture({ source: new BufferImageSource({ resource, width, height }) });
  // From the middle of the first pixel to the middle of the last.
  const matrix = new Matrix().scale((width - 1) / width || 1, (height - 1) / height || 1);
  // Before the inversion the matrix squeezes 0 to 1 into the span between the outer pixel centres:
  // three colours give a scale of 2/3 and a shift of 1/6, thus 1/6 to 5/6. The `|| 1` above keeps
  // the one-pixel direction from a scale of 0, which has no inverse.
  matrix.translate(horizontal ? 0.5 / width : 0, horizontal ? 0 : 0.5 / height).invert();
  const made = { texture, matrix };
  blends.set(key, made);
  return made;
}
