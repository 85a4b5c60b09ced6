/** Small pictures of single pieces: clothes laid out straight, arms down; hair on a quiet head; suits on her. */
import { Resvg } from '@resvg/resvg-js';
import type { Drawing } from '../../types.ts';
import type { Garment } from './closet/index.ts';
import { SKIN } from './colour.ts';
import { DEFAULTS, wornLayers } from './defaults.ts';
import { FACE, HEAD } from './face.ts';
import { laidOut } from './form.ts';
import { stillDrift } from './moving.ts';
import { drawing, dressed, portrait } from './outfit.ts';
import {
  cutBelow,
  dot,
  fadingOut,
  fill,
  group,
  halo,
  see,
  stroke,
  within,
  withoutFloods,
  withoutMarks,
} from './paint.ts';
import type { Box } from './path.ts';
import { isOnHead, type Layers, SLOTS, type Slot } from './slots.ts';
import { type Look, stillLayers } from './wearing.ts';

export const ICON = 128;
/** The large picture in details and rewards. */
export const SHOW = 280;

/** The layers as they are drawn, without her and without the pose. */
const plain = (layers: Layers) =>
  SLOTS.map(({ name }) => {
    const draw = layers[name as Slot];
    return draw ? (isOnHead(name) ? group(HEAD, draw()) : draw()) : '';
  }).join('');

function boxOf({ svg }: Drawing): Box {
  const page = `<svg xmlns="http://www.w3.org/2000/svg" width="720" height="1280">${withoutFloods(svg)}</svg>`;
  const { x, y, width, height } = new Resvg(page, { font: { loadSystemFonts: false } }).getBBox()!;
  return { x, y, width, height };
}
/** A drawing, and the part of it that an icon shows. */
interface Cutout extends Box {
  svg: string;
  /** How much of the square it fills. */
  full: number;
}
function fitted({ svg, x, y, width, height, full }: Cutout, size: number): Drawing {
  const k = (size * full) / Math.max(width, height);
  // Narrow things are laid out a little wider, so that they read at thumb size.
  const wide = Math.min(1.3, Math.max(1, (0.5 * height) / width));
  const short = (n: number) => Math.round(n * 1000) / 1000;
  const middle = `translate(${short(-x - width / 2)} ${short(-y - height / 2)})`;
  const place = `translate(${size / 2} ${size / 2}) scale(${short(k * wide)} ${short(k)}) ${middle}`;
  return { svg: group(place, svg), width: size, height: size };
}

function laid({ icon, ...look }: Look): Cutout {
  const flat = laidOut(() => drawing(720, 1280, icon ?? (() => plain(stillLayers(look)))));
  return { svg: flat.svg, ...boxOf(flat), full: 0.9 };
}
/** A faceless head wears it; long hair fades out at the lower edge. */
function wig(layers: Layers): Cutout {
  const neck = 'M-34 130H34V196C34 216 70 224 96 240H-96C-70 224 -34 216 -34 196Z';
  const draw = (slot: Slot) => group(HEAD, cutBelow(layers[slot]?.() ?? '', 190));
  const picture = drawing(720, 1280, () => {
    const quiet = group(HEAD, fill(neck, SKIN.shade) + fill(FACE, SKIN.base));
    return fadingOut(draw('hair-back') + quiet + draw('hair-locks') + draw('hair-front'), 258, 290);
  });
  const { x, y, width } = boxOf(picture);
  const tall = 290 - y;
  const side = Math.max(tall, Math.min(width, tall * 1.25));
  return { svg: picture.svg, x: x + width / 2 - side / 2, y, width: side, height: side, full: 0.98 };
}
/** Her face in a round frame. */
const FACE_SLOTS = /^(head-skin|eyes|mouth|brows|makeup-.+|hair-front)$/;
const madeUp = (layers: Layers, size: number): Drawing =>
  drawing(size, size, () => {
    const ground = halo('0 #fffdfa, 1 #f9dcdc');
    const face = dressed([layers, DEFAULTS[10000]], {}, (slot, markup) =>
      FACE_SLOTS.test(slot) ? (slot === 'hair-front' ? withoutMarks(markup, /filter=/) : markup) : '',
    );
    const disc = 'M299 204a62 62 0 1 0 124 0a62 62 0 1 0 -124 0';
    return group(`scale(${size / 128}) translate(-297 -140)`, within(disc, dot(361, 204, 62, ground) + face));
  });
/** A piece of evening sky with what floats in it. */
function floating({ moving = {} }: Look, size: number): Drawing {
  return drawing(size, size, () => {
    const drifts = Object.values(moving).flatMap(it => ('drifts' in it ? it.drifts : []));
    const air = [...drifts]
      .reverse()
      .map(drift =>
        drift.steady
          ? group('translate(64 60) scale(.18)', drift.draw(0))
          : group('scale(.9)', stillDrift({ ...drift, area: [14, 8, 112, 124], count: Math.min(drift.count, 9) })),
      );
    const sky = dot(64, 64, 60, halo('0 #8f86c9, 0.7 #6a62a4, 1 #574f8c', 0.5, 0.35, 0.75)); // biome-ignore format: a short gradient
    return group(`scale(${size / 128})`, within('M4 64a60 60 0 1 0 120 0a60 60 0 1 0 -120 0', sky + air.join('')));
  });
}

/** Gives the icon in any size; the piece itself is drawn once. */
export function garmentIcon({ wearing, look }: Pick<Garment, 'wearing' | 'look'>): (size: number) => Drawing {
  let cutout: Cutout | undefined;
  return size => {
    if (wearing === 'makeup') return madeUp(look().layers, size);
    if (wearing === 'effect') return floating(look(), size);
    cutout ??= wearing === 'hair' ? wig(look().layers) : laid(look());
    return fitted(cutout, size);
  };
}

/** Her head and shoulders in the suit. */
export const suitIcon = (garments: readonly Garment[], size = ICON): Drawing =>
  drawing(size, size, () => {
    const [x, y, side] = [201, 24, 320];
    const isBelow =
      /hand|hold|bag|glove|wrist|foot|calf|thigh|shoes|socks|boots|leg|trousers|skirt|ornament|front$|pet|tail/;
    const bust = dressed(wornLayers(garments), {}, (slot, markup) =>
      slot !== 'hair-front' && isBelow.test(slot) ? '' : cutBelow(markup, isOnHead(slot) ? 300 : y + side - 20),
    );
    return group(`scale(${size / side}) translate(${-x} ${-y})`, bust);
  });
/** The suit on a designer's sheet. */
export function suitDrawing(garments: readonly Garment[]): Drawing {
  const figure = portrait(wornLayers(garments));
  const paper = drawing(400, 640, () => {
    const sheet = 'M14 10H386V630H14Z';
    const grid = Array.from(
      { length: 18 },
      (_, i) => `M14 ${44 + i * 34}H386${i < 11 ? `M${44 + i * 34} 10V630` : ''}`,
    );
    return (
      fill(sheet, '#fffaf2', 'stroke="#ecd6c0" stroke-width="2"') +
      stroke(grid.join(''), '#f3dfd0', 1, 0.8) +
      fill('M150 0H250L246 24H154Z', '#f6c2c8', see(0.75))
    );
  });
  return { ...paper, svg: paper.svg + group('translate(14 26) scale(.475)', figure.svg) };
}
