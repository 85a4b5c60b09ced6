/** Reads path texts, whatever commands they use. */
import { mix, type Point, text } from './line.ts';

/** The same path with every point moved. Straight lines become curves, so that they can bend. */
export function movePath(path: string, move: (p: Point) => readonly [number, number]): string {
  // A minus sign or a second decimal point starts a new number, so 6-1.5.5 reads as 6, -1.5 and
  // .5.
  const tokens = path.match(/[a-zA-Z]|-?\d*\.?\d+/g)!;
  const to = (p: Point) => {
    const [x, y] = move(p);
    return `${text(x)} ${text(y)}`;
  };
  let out = '';
  let command = '';
  // The pen's place before moving: relative commands count from it, so moved points go to the
  // output alone.
  let here: Point = [0, 0];
  let start: Point = [0, 0];
  let i = 0;
  const number = () => Number(tokens[i++]);
  const point = (relative: boolean): Point => {
    const [x, y] = [number(), number()];
    return relative ? [here[0] + x, here[1] + y] : [x, y];
  };
  // The controls lie about a third and two thirds along: from 0 to 100 they are 33 and 67. The pen
  // moves last, since both are measured from its old place.
  const straight = (p: Point) => {
    const part = (t: number): Point => [mix(here[0], p[0], t), mix(here[1], p[1], t)];
    out += `C${to(part(0.33))} ${to(part(0.67))} ${to(p)}`;
    here = p;
  };
  while (i < tokens.length) {
    if (/[a-zA-Z]/.test(tokens[i]!)) command = tokens[i++]!;
    const relative = command === command.toLowerCase();
    const kind = command.toUpperCase();
    if (kind === 'Z') {
      out += 'Z';
      // A relative command after Z counts from the start of the closed part.
      here = start;
    } else if (kind === 'M') {
      here = start = point(relative);
      out += `M${to(here)}`;
      // Further pairs after an M are lines by the rules of SVG.
      command = relative ? 'l' : 'L';
    } else if (kind === 'L') straight(point(relative));
    else if (kind === 'H') straight([number() + (relative ? here[0] : 0), here[1]]);
    else if (kind === 'V') straight([here[0], number() + (relative ? here[1] : 0)]);
    else if (kind === 'A') {
      // Radii, rotation and both flags are copied as they are; only the end is moved.
      const shape = tokens.slice(i, i + 5).join(' ');
      i += 5;
      here = point(relative);
      out += `A${shape} ${to(here)}`;
    } else {
      // C has two controls, Q and S one. All count from the old pen place, so it changes after the
      // end is read.
      const control = to(point(relative));
      const second = kind === 'C' ? ` ${to(point(relative))}` : '';
      const end = point(relative);
      out += `${kind}${control}${second} ${to(end)}`;
      here = end;
    }
  }
  return out;
}

export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}
/** The box around all points of the paths, with room on every side. */
export function boxAround(paths: readonly string[], room = 0): Box {
  // The first point replaces all four. Controls count too, so the box can be wider than the curve;
  // of an arc only the ends count.
  let [left, top, right, bottom] = [Infinity, Infinity, -Infinity, -Infinity];
  for (const path of paths)
    movePath(path, ([x, y]) => {
      left = Math.min(left, x);
      right = Math.max(right, x);
      top = Math.min(top, y);
      bottom = Math.max(bottom, y);
      return [x, y];
    });
  return { x: left - room, y: top - room, width: right - left + 2 * room, height: bottom - top + 2 * room };
}
