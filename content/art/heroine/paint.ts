/** Marks of an SVG picture. Gradients, clips and filters go to the sheet that is being drawn on. */
import { type Colour, isDark, shades } from './colour.ts';
import { round } from './line.ts';
import { boxAround } from './path.ts';

export interface Sheet<T> {
  value: T;
  defs: string[];
}

let defs: string[] = [];
let lastId = 0;
let depth = 0;

/** Draws on a sheet of its own. Ids count from the outermost sheet on, so the same drawing is the same text each time. */
export function onSheet<T>(draw: () => T): Sheet<T> {
  const outer = defs;
  if (depth++ === 0) lastId = 0;
  defs = [];
  try {
    return { value: draw(), defs };
  } finally {
    defs = outer;
    depth--;
  }
}

/** Takes over what another sheet defined. */
export const adopt = (more: readonly string[]) => {
  defs.push(...more);
};

export function define(make: (id: string) => string): string {
  if (!depth) throw new Error('a gradient, clip or pattern belongs to a drawing: make it inside the drawing function');
  const id = `i${(++lastId).toString(36)}`;
  defs.push(make(id));
  return id;
}

/** The markup with those definitions that it uses. */
export function selfContained(markup: string, all: readonly string[]): string {
  const byId = new Map(all.map(def => [def.match(/id="(\w+)"/)![1]!, def]));
  const used = new Set<string>();
  const visit = (text: string) => {
    for (const [, id] of text.matchAll(/url\(#(\w+)\)/g)) {
      if (used.has(id!)) continue;
      used.add(id!);
      visit(byId.get(id!) ?? '');
    }
  };
  visit(markup);
  const kept = [...byId].filter(([id]) => used.has(id)).map(([, def]) => def);
  return `${kept.length ? `<defs>${kept.join('')}</defs>` : ''}${markup}`;
}

// ---- plain marks ----

export const fill = (path: string, colour: string, more = '') => `<path d="${path}" fill="${colour}" ${more}/>`;
export const stroke = (path: string, colour: string, width = 1, opacity = 1, more = '') =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-opacity="${opacity}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;
export const oval = (x: number, y: number, rx: number, ry: number, colour: string, more = '') =>
  `<ellipse cx="${round(x)}" cy="${round(y)}" rx="${round(rx)}" ry="${round(ry)}" fill="${colour}" ${more}/>`;
export const dot = (x: number, y: number, r: number, colour: string, more = '') => oval(x, y, r, r, colour, more);
export const group = (transform: string, markup: string) => `<g transform="${transform}">${markup}</g>`;
export const see = (opacity: number) => `opacity="${opacity}"`;

// ---- gradients and filters ----

/** Colours of a gradient: "0 #fffaf0 .3, 1 #8c3f66" is an offset, a colour and, where it is clear, its opacity each. */
const stops = (list: string) =>
  list
    .split(', ')
    .map(stop => stop.split(' '))
    .map(
      ([offset, colour, opacity = 1]) => `<stop offset="${offset}" stop-color="${colour}" stop-opacity="${opacity}"/>`,
    )
    .join('');
const ref = (id: string) => `url(#${id})`;

/** Across the shape's own box, from the top to the bottom unless told otherwise. */
export const ramp = (list: string, x1 = 0, y1 = 0, x2 = 0, y2 = 1) =>
  ref(
    define(
      id => `<linearGradient id="${id}" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">${stops(list)}</linearGradient>`,
    ),
  );
/** Across the picture, whatever the shape. */
export const sweep = (x1: number, y1: number, x2: number, y2: number, list: string) =>
  ref(
    define(
      id =>
        `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">${stops(list)}</linearGradient>`,
    ),
  );
export const halo = (list: string, cx = 0.5, cy = 0.5, r = 0.5) =>
  ref(define(id => `<radialGradient id="${id}" cx="${cx}" cy="${cy}" r="${r}">${stops(list)}</radialGradient>`));
export const ring = (cx: number, cy: number, r: number, list: string) =>
  ref(
    define(
      id =>
        `<radialGradient id="${id}" gradientUnits="userSpaceOnUse" cx="${cx}" cy="${cy}" r="${r}">${stops(list)}</radialGradient>`,
    ),
  );

export const blurred = (amount: number) =>
  `filter="${ref(
    define(
      id =>
        `<filter id="${id}" x="-60%" y="-60%" width="220%" height="220%"><feGaussianBlur stdDeviation="${amount}"/></filter>`,
    ),
  )}"`;
/** Gone below `end`, whole above `begin`. */
export function fadingOut(markup: string, begin: number, end: number): string {
  const shade = fill(`M0 0H720V${end}H0Z`, sweep(0, begin, 0, end, '0 #ffffff, 1 #000000'));
  const box = `maskUnits="userSpaceOnUse" x="0" y="0" width="720" height="${end}"`;
  return `<g mask="${ref(define(id => `<mask id="${id}" ${box}>${shade}</mask>`))}">${markup}</g>`;
}
const clip = (paths: string | readonly string[], more = '') =>
  `clip-path="${ref(
    define(
      id =>
        `<clipPath id="${id}">${[paths]
          .flat()
          .map(d => `<path d="${d}" ${more}/>`)
          .join('')}</clipPath>`,
    ),
  )}"`;
/** Markup cut off at the edge of a shape, or of several as one. */
export const within = (paths: string | readonly string[], markup: string, more = '') =>
  `<g ${clip(paths, more)}>${markup}</g>`;
/** A shape without a rim, for light and shade. */
export const soft = (path: string, colour: string, opacity: number, amount: number) =>
  fill(path, colour, `${see(opacity)} ${blurred(amount)}`);

/** Marks a sheet of colour over a whole clipped piece: it lies as it is while the piece is bent, and counts for no size. */
export const FLOOD = 'class="flood"';
/** Covers pieces at once: glazes and patterns must not double where two bands overlap. */
const flood = (paths: readonly string[], colour: string) => {
  const { x, y, width, height } = boxAround(paths, 40);
  return `<rect ${FLOOD} x="${round(x)}" y="${round(y)}" width="${round(width)}" height="${round(height)}" fill="${colour}"/>`;
};
/** The renderer stops at soft or clear marks that lie wholly outside the picture: where one is cut off, they must go. */
export const cutBelow = (markup: string, y: number) =>
  markup
    .replace(/<path d="([^"]+)"[^>]*\/>/g, (mark, path) => (boxAround([path]).y > y ? '' : mark))
    .replace(/<ellipse [^>]*cy="([\d.-]+)"[^>]*\/>/g, (mark, cy) => (Number(cy) > y ? '' : mark))
    .replace(/<g filter=[^>]*><\/g>/g, '');
export const withoutMarks = (markup: string, kind: RegExp) =>
  markup.replace(/<path [^>]*\/>/g, mark => (kind.test(mark) ? '' : mark));
export const withoutFloods = (markup: string) => markup.replace(/<rect class="flood"[^>]*>/g, '');

// ---- cloth ----

/** A print or a gradient that is made on the sheet where it is used. */
export type Paint = () => string;

export interface ClothOptions {
  pattern?: Paint;
  /** Folds, lights and prints, clipped to the shape. */
  inside?: string;
  /** Width of the line around it; 0 for none. */
  line?: number;
  /** How strongly light falls from the upper left; 'body' lights all pieces on the torso as one. */
  light?: number | 'body';
  /** Takes the place of the plain base colour. */
  fill?: Paint;
  opacity?: number;
  /** The area where the line shows, if not all around. */
  lineWithin?: string;
}

/** A piece of cloth, leather or metal: line outside, base, pattern, then shades and lights. Several paths make one piece. */
export function cloth(path: string | readonly string[], colour: Colour, options: ClothOptions = {}): string {
  const { pattern, inside = '', line = 0.9, light = 1, opacity = 1 } = options;
  const c = shades(colour);
  const paths = [path].flat();
  const warm = isDark(c.base) ? 0.12 : 0.3; // dark cloth takes less light
  const lit =
    light === 'body'
      ? flood(paths, sweep(286, 300, 442, 326, `0 #fffaf0 ${warm}, 0.3 #fffaf0 0, 0.5 ${c.glaze} 0, 1 ${c.glaze} 0.2`))
      : light
        ? paths
            .map(d =>
              fill(
                d,
                ramp(
                  `0 #fffaf0 ${warm * 1.1 * light}, 0.3 #fffaf0 0, 0.5 ${c.glaze} 0, 0.85 ${c.glaze} ${0.26 * light}, 1 ${c.glaze} ${0.38 * light}`,
                  0,
                  0,
                  1,
                  0.12,
                ),
              ),
            )
            .join('')
        : '';
  const printed = pattern ? (paths.length > 1 ? flood(paths, pattern()) : fill(paths[0]!, pattern())) : '';
  const outline = line ? paths.map(d => stroke(d, c.line, line * 2, 0.62)).join('') : '';
  const rim = options.lineWithin ? within(options.lineWithin, outline) : outline;
  const paint = options.fill?.() ?? c.base;
  const base = paths.map(d => fill(d, paint)).join('');
  return `<g${opacity < 1 ? ` opacity="${opacity}"` : ''}>${rim}${base}${within(paths, printed + lit + inside)}</g>`;
}
