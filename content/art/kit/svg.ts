/**
 * The pencils: functions that return SVG markup. Gradients, blurs and clips are named by their content and handed to
 * the picture that uses them by `drawing`.
 */
import { color, shadow as shadows, type TypeName, type as types } from '#engine/skin/tokens';
import type { Drawing } from '../../types.ts';

export const C = color;
export type Attributes = Record<string, string | number>;
export type Point = [x: number, y: number];

// ---- pictures -------------------------------------------------------------------------------------------------------

const definitions = new Map<string, string>();

/** A picture of the markup, with the definitions that it uses. */
export function drawing(width: number, height: number, body: string, more?: Omit<Drawing, 'svg' | 'width' | 'height'>) {
  return { svg: withDefinitions(body), width, height, ...more } satisfies Drawing;
}

/** The markup and, before it, every definition that it or one of these refers to. */
function withDefinitions(body: string): string {
  const used = new Set<string>();
  const search = (markup: string) => {
    for (const [, id] of markup.matchAll(/url\(#(d[0-9a-z]+_)\)/g)) {
      const definition = definitions.get(id!);
      if (!definition || used.has(id!)) continue;
      used.add(id!);
      search(definition);
    }
  };
  search(body);
  return used.size ? `<defs>${[...used].map(id => definitions.get(id)).join('')}</defs>${body}` : body;
}

/** The id stands for the content, so that the same picture always has the same text, whatever was drawn before it. */
function define(make: (id: string) => string): string {
  const content = make('');
  let a = 0x811c9dc5;
  let b = 0x9e3779b9;
  for (let i = 0; i < content.length; i++) {
    a = Math.imul(a ^ content.charCodeAt(i), 0x01000193);
    b = Math.imul(b ^ content.charCodeAt(i), 0x85ebca6b);
  }
  const id = `d${(a >>> 0).toString(36)}${(b >>> 0).toString(36)}_`;
  if (!definitions.has(id)) definitions.set(id, make(id));
  return `url(#${id})`;
}

// ---- paint ----------------------------------------------------------------------------------------------------------

/** A colour, or colour, offset and opacity. */
export type Stop = string | [color: string, offset: number, opacity?: number];
const stops = (list: readonly Stop[]) =>
  list
    .map((stop, i) => {
      const [tone, offset, alpha = 1] = typeof stop === 'string' ? [stop, i / (list.length - 1)] : stop;
      return `<stop offset="${offset}" stop-color="${tone}" stop-opacity="${alpha}"/>`;
    })
    .join('');

/** Linear gradient: downwards, to the right or diagonal. */
export function lin(list: readonly Stop[], way: 'v' | 'h' | 'd' = 'v'): string {
  const [x, y] = { v: [0, 1], h: [1, 0], d: [1, 1] }[way];
  return define(id => `<linearGradient id="${id}" x1="0" y1="0" x2="${x}" y2="${y}">${stops(list)}</linearGradient>`);
}
/** Radial gradient; centre and radius as parts of the shape's box. */
export const rad = (list: readonly Stop[], cx = 0.5, cy = 0.5, r = 0.5) =>
  define(id => `<radialGradient id="${id}" cx="${cx}" cy="${cy}" r="${r}">${stops(list)}</radialGradient>`);
/** One colour that comes or goes, from one opacity to the other. */
export const fading = (tone: string, from: number, to = 0, way?: 'v' | 'h' | 'd') =>
  lin([[tone, 0, from], [tone, 1, to]], way); // biome-ignore format: two stops
/** Gold as frames and signs are made of it. */
export const BRASS = lin([C.gold[200], C.gold[500]]);
/** Gaussian blur for what lies in the box. */
export function blurBox(deviation: number, x: number, y: number, w: number, h: number): string {
  const m = Math.ceil(deviation * 3);
  const region = `x="${x - m}" y="${y - m}" width="${w + 2 * m}" height="${h + 2 * m}"`;
  return define(
    id =>
      `<filter id="${id}" filterUnits="userSpaceOnUse" ${region}><feGaussianBlur stdDeviation="${deviation}"/></filter>`,
  );
}
export const clip = (shape: string, body: string) =>
  `<g clip-path="${define(id => `<clipPath id="${id}">${shape}</clipPath>`)}">${body}</g>`;

const channels = (hex: string) => [1, 3, 5].map(i => Number.parseInt(hex.slice(i, i + 2), 16));
const toHex = (list: number[]) =>
  `#${list
    .map(v =>
      Math.max(0, Math.min(255, Math.round(v)))
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;
/** From colour a (part 0) to colour b (part 1). */
export function mix(a: string, b: string, part: number): string {
  const q = channels(b);
  return toHex(channels(a).map((v, i) => v + (q[i]! - v) * part));
}
export function multiply(a: string, b: string): string {
  const q = channels(b);
  return toHex(channels(a).map((v, i) => (v * q[i]!) / 255));
}

// ---- shapes ---------------------------------------------------------------------------------------------------------

/** The opacity of a single shape is written as fill and stroke opacity, which costs no layer. */
const write = (o: Attributes = {}) =>
  Object.entries(o)
    .map(([k, v]) => (k === 'opacity' && !o.filter ? ` fill-opacity="${v}" stroke-opacity="${v}"` : ` ${k}="${v}"`))
    .join('');

export const rect = (x: number, y: number, w: number, h: number, r: number, fill: string, o?: Attributes) =>
  `<rect x="${n(x)}" y="${n(y)}" width="${n(w)}" height="${n(h)}" rx="${n(Math.min(r, w / 2, h / 2))}" fill="${fill}"${write(o)}/>`;
export const circle = (x: number, y: number, r: number, fill: string, o?: Attributes) =>
  `<circle cx="${n(x)}" cy="${n(y)}" r="${n(r)}" fill="${fill}"${write(o)}/>`;
export const circles = (places: readonly [x: number, y: number, r: number][], fill: string, o?: Attributes) =>
  places.map(([x, y, r]) => circle(x, y, r, fill, o)).join('');
export const oval = (x: number, y: number, rx: number, ry: number, fill: string, o?: Attributes) =>
  `<ellipse cx="${n(x)}" cy="${n(y)}" rx="${n(rx)}" ry="${n(ry)}" fill="${fill}"${write(o)}/>`;
export const path = (d: string, fill: string, o?: Attributes) => `<path d="${d}" fill="${fill}"${write(o)}/>`;
export const line = (d: string, stroke: string, width: number, o?: Attributes) =>
  `<path d="${d}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"${write(o)}/>`;
/** The edge of a rounded box. */
export const ring = (
  x: number,
  y: number,
  w: number,
  h: number,
  r: number,
  tone: string,
  width = 1.5,
  o?: Attributes,
) => rect(x, y, w, h, r, 'none', { stroke: tone, 'stroke-width': width, ...o });

export const at = (x: number, y: number, body: string, scale: number | Point = 1) =>
  `<g transform="translate(${n(x)} ${n(y)})${scale === 1 ? '' : ` scale(${[scale].flat().join(' ')})`}">${body}</g>`;
export const group = (body: string, o: Attributes = {}) =>
  `<g${Object.entries(o)
    .map(([k, v]) => ` ${k}="${v}"`)
    .join('')}>${body}</g>`;
export const range = (count: number, draw: (i: number) => string) =>
  Array.from({ length: count }, (_, i) => draw(i)).join('');
export const each = <T>(list: readonly T[], draw: (item: T, i: number) => string) => list.map(draw).join('');
/** Goes round the list again and again. */
export const pick = <T>(list: readonly T[], i: number): T => list[i % list.length]!;
/** Two decimals are finer than any pixel. */
const n = (value: number) => Math.round(value * 100) / 100;

/** Soft shadow of a rounded box. */
export function shadow(x: number, y: number, w: number, h: number, r: number, kind: keyof typeof shadows = 'rest') {
  const s = shadows[kind];
  return rect(x, y + s.dy, w, h, r, s.color, { opacity: s.opacity, filter: blurBox(s.blur / 2, x, y + s.dy, w, h) });
}
export const glow = (x: number, y: number, r: number, tone: string, alpha = 0.6) =>
  circle(x, y, r, rad([[tone, 0, alpha], [tone, 0.45, alpha * 0.35], [tone, 1, 0]])); // biome-ignore format: a table

/** Repeatable random numbers from 0 to 1. */
export function random(seed: number): () => number {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let t = Math.imul(state ^ (state >>> 15), 1 | state);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
}

// ---- writing --------------------------------------------------------------------------------------------------------

export interface Writing extends Partial<Record<'size' | 'weight' | 'space', number>> {
  anchor?: 'start' | 'middle' | 'end';
  family?: 'text' | 'display';
  attributes?: Attributes;
}
/** One line of text, vertically centred on y. For words that belong to a picture: signs, logos. */
export function text(
  x: number,
  y: number,
  value: string,
  style: TypeName = 'body',
  fill: string = C.plum[900],
  o: Writing = {},
) {
  const t: { size: number; weight: number; family?: 'text' | 'display' } = types[style];
  const { anchor = 'start', size = t.size, weight = t.weight, family = t.family ?? 'text', space = 0 } = o;
  const escaped = value.replace(/&/g, '&amp;').replace(/</g, '&lt;');
  const font = family === 'display' ? 'Noto Serif SC' : 'Noto Sans SC';
  return `<text x="${n(x)}" y="${n(y + size * 0.372)}" font-family="${font}" font-size="${size}" font-weight="${weight}" text-anchor="${anchor}" letter-spacing="${space}" fill="${fill}"${write(o.attributes)}>${escaped}</text>`;
}
