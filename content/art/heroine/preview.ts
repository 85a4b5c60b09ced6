/**
 * Draws her outside the game, from the same layers, into .shots/:
 *
 *   npx tsx content/art/heroine/preview.ts suits [id ...]    every suit, or these
 *   npx tsx content/art/heroine/preview.ts mixes [count]     chance outfits, numbered
 *   npx tsx content/art/heroine/preview.ts mix number        one of them, large, with what it is made of
 *   npx tsx content/art/heroine/preview.ts faces             her moods, with make-up
 *   npx tsx content/art/heroine/preview.ts icons             the icon of every piece
 *   npx tsx content/art/heroine/preview.ts wear id id ...    one outfit, large
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { createCanvas, GlobalFonts, loadImage } from '@napi-rs/canvas';
import { renderAsync } from '@resvg/resvg-js';
import type { Drawing } from '../../types.ts';
import { GARMENTS, type Garment, SUITS } from './closet/index.ts';
import { DEFAULTS } from './defaults.ts';
import { MOODS } from './face.ts';
import { garmentIcon, ICON, suitDrawing, suitIcon } from './icon.ts';
import { scatter } from './line.ts';
import { type Bearing, portrait } from './outfit.ts';
import type { Layers } from './slots.ts';
import { stillLayers, type Wearing } from './wearing.ts';

const OUT = fileURLToPath(new URL('../../../.shots/', import.meta.url));

/** What she wears by the rules of the wardrobe: a dress takes the place of top and bottom, gaps get the default parts. */
function outfit(garments: readonly Garment[]): Layers[] {
  // The map keeps one garment for each wearing: if two share it, the later one in the list wins
  // but takes the earlier one's turn in the order.
  const worn = new Map(garments.map(garment => [garment.wearing, garment]));
  if (worn.has('dress')) for (const other of ['top', 'bottom'] as const) worn.delete(other);
  const looks = [...worn.values()].map(garment => ({ garment, look: garment.look() }));
  // One look that closes the hand changes the whole outfit: the default hand is added, and a hand
  // or glove piece without a gripping version is left out. Other pieces use their gripping layers
  // where they have them and their still layers otherwise.
  const grips = looks.some(({ look }) => look.closesHand);
  // Hair and make-up are filled in whenever they are absent, top and bottom only when there is no
  // dress either. A lone dress therefore brings in 10000 and 80000, but neither 40000 nor 50000.
  const missing = (wearing: Wearing) =>
    !worn.has(wearing) && (wearing === 'hair' || wearing === 'makeup' || !worn.has('dress'));
  return [
    ...(missing('hair') ? [DEFAULTS[10000]] : []),
    ...(missing('top') ? [DEFAULTS[40000]] : []),
    ...(missing('bottom') ? [DEFAULTS[50000]] : []),
    ...(missing('makeup') ? [DEFAULTS[80000]] : []),
    ...(grips ? [DEFAULTS.body_hand] : []),
    ...looks
      .filter(({ garment, look }) => !grips || look.gripping || !['hand', 'glove'].includes(garment.wearing))
      .map(({ look }) => (grips && look.gripping) || stillLayers(look)),
  ];
}
const picture = (garments: readonly Garment[], bearing?: Bearing): Drawing => portrait(outfit(garments), bearing);

interface Cell {
  title: string;
  drawing: Drawing;
}
/**
 * Width and height are those of one cell's picture in pixels; the strip for the title is added
 * below it. Without a box to show, the whole drawing is fitted in.
 */
interface View {
  width: number;
  height: number;
  /** The part of the drawing to show. */
  from?: readonly [x: number, y: number, width: number, height: number];
  columns: number;
  ground?: string;
}
async function sheet(name: string, cells: readonly Cell[], { width, height, columns, from, ground = '#fbf1e6' }: View) {
  const rows = Math.ceil(cells.length / columns);
  // Each row is 26 pixels taller than its pictures, for the titles. Ten cells of 300 by 520 in
  // five columns make a canvas of 1500 by 1092.
  const canvas = createCanvas(columns * width, rows * (height + 26));
  const pen = canvas.getContext('2d');
  pen.fillStyle = ground;
  pen.fillRect(0, 0, canvas.width, canvas.height);
  pen.font = '17px syht';
  pen.textAlign = 'center';
  // The cells are rendered together and may finish in any order, so each finds its place from its
  // index. From drawImage to fillText nothing is awaited: no other cell can get in between and
  // change the shared pen.
  await Promise.all(
    cells.map(async ({ title, drawing }, i) => {
      const box = from ?? [0, 0, drawing.width, drawing.height];
      // The smaller ratio makes the whole box fit. For FIGURE that is min(300/600, 520/1240) =
      // 0.419, so the cut is 252 by 520 and starts 25 pixels from the left; it is then centred in
      // the cell with 24 pixels on either side.
      const k = Math.min(width / box[2], height / box[3]);
      const [left, top, w, h] = box.map(n => Math.round(n * k)) as [number, number, number, number];
      // The renderer stops at a blurred shape that lies outside the picture: draw all, then cut.
      const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${drawing.width * k}" height="${drawing.height * k}" viewBox="0 0 ${drawing.width} ${drawing.height}">${drawing.svg}</svg>`;
      const crop = { left, top, right: left + w, bottom: top + h };
      const picture = await renderAsync(svg, { crop, font: { loadSystemFonts: false } });
      const image = await loadImage(Buffer.from(picture.asPng()));
      const [x, y] = [(i % columns) * width, Math.floor(i / columns) * (height + 26)];
      pen.drawImage(image, x + (width - w) / 2, y);
      pen.fillStyle = '#6b3f55';
      pen.fillText(title, x + width / 2, y + height + 18);
    }),
  );
  mkdirSync(OUT, { recursive: true });
  writeFileSync(join(OUT, `${name}.png`), await canvas.encode('png'));
  console.log(`.shots/${name}.png`);
}

const FIGURE = { width: 300, height: 520, from: [60, 0, 600, 1240] } as const;
/**
 * The places stand in the order in which GARMENTS first mentions them. chanceOutfit counts them in
 * that order, so rearranging the garments changes what a numbered outfit is made of.
 */
const byWearing = new Map<Wearing, Garment[]>();
for (const garment of GARMENTS) byWearing.set(garment.wearing, [...(byWearing.get(garment.wearing) ?? []), garment]);

/** How often a chance outfit has something in a place; hair, clothes and shoes always. */
const RARE: Partial<Record<Wearing, number>> = { coat: 0.4, makeup: 0.5, dress: 0.45, socks: 0.6 };
function chanceOutfit(seed: number): Garment[] {
  // The index taken from this below needs a number from 0 to just under 1; a full 1 would point
  // past the end of a list.
  const chance = (i: number) => scatter(seed * 31.7 + i * 5.3);
  return [...byWearing].flatMap(([wearing, list], i) => {
    const often = RARE[wearing] ?? (['hair', 'top', 'bottom', 'shoes'].includes(wearing) ? 1 : 0.25);
    // A second draw, at i + 100, picks the piece. If the first were used again, a coat, which is
    // worn only below 0.4, could come only from the first four of ten.
    return chance(i) < often ? [list[Math.floor(chance(i + 100) * list.length)]!] : [];
  });
}

/** Those with these numbers. */
function chosen<T extends { id: number }>(all: readonly T[], ids: readonly string[]): T[] {
  const unknown = ids.filter(id => !all.some(one => String(one.id) === id));
  if (unknown.length) throw new Error(`Nothing has the number ${unknown.join(', ')}`);
  // The result follows the order of the full list, not that of the ids, and an id given twice
  // counts once.
  return all.filter(({ id }) => ids.includes(String(id)));
}

const COMMANDS: Record<string, (args: string[]) => Promise<void>> = {
  suits: async ids => {
    const cells = (ids.length ? chosen(SUITS, ids) : SUITS).map(({ id, name }) => ({
      title: `${id} ${name}`,
      drawing: picture(GARMENTS.filter(g => g.suit === id)),
    }));
    for (let i = 0; i < cells.length; i += 10)
      await sheet(`suits-${i / 10 + 1}`, cells.slice(i, i + 10), { ...FIGURE, columns: 5 });
  },
  // A second argument sets the first seed: mixes 40 100 draws the outfits 100 to 139. The files
  // are still counted from mixes-1, so such a run writes over earlier sheets.
  mixes: async ([count = '200', first = '0']) => {
    const seeds = Array.from({ length: Number(count) }, (_, i) => i + Number(first));
    for (let i = 0; i < seeds.length; i += 40) {
      const cells = seeds.slice(i, i + 40).map(seed => ({ title: String(seed), drawing: picture(chanceOutfit(seed)) }));
      await sheet(`mixes-${i / 40 + 1}`, cells, { ...FIGURE, width: 190, height: 392, columns: 10 });
    }
  },
  mix: async ([seed = '0']) => {
    const garments = chanceOutfit(Number(seed));
    // What is printed is the chance outfit before the rules of the wardrobe: next to a dress it
    // can name a top and bottom that the picture does not show.
    console.log(garments.map(g => `${g.id} ${g.name}`).join('\n'));
    await sheet('mix', [{ title: seed, drawing: picture(garments) }], {
      ...FIGURE,
      width: 600,
      height: 1240,
      columns: 1,
    });
  },
  faces: async () => {
    const close = { width: 240, height: 240, from: [271, 90, 180, 180], columns: 5 } as const;
    const moods = [false, true].flatMap(talking =>
      MOODS.map(mood => ({ title: mood, drawing: picture([], { mood, talking }) })),
    );
    const made = (byWearing.get('makeup') ?? []).map(g => ({ title: `${g.id} ${g.name}`, drawing: picture([g]) }));
    await sheet('faces', [...moods, ...made], close);
  },
  icons: async () => {
    const cells = GARMENTS.map(g => ({ title: `${g.id}`, drawing: garmentIcon(g)(ICON) }));
    for (let i = 0; i < cells.length; i += 150)
      await sheet(`icons-${i / 150 + 1}`, cells.slice(i, i + 150), {
        width: 128,
        height: 128,
        columns: 15,
        ground: '#f1e4ef',
      });
    const suits = SUITS.map(({ id, name }) => ({ title: name, pieces: GARMENTS.filter(g => g.suit === id) }));
    await sheet(
      'suit-icons',
      suits.map(({ title, pieces }) => ({ title, drawing: suitIcon(pieces) })),
      { width: 140, height: 140, columns: 10 },
    );
    await sheet(
      'suit-drawings',
      suits.slice(0, 10).map(({ title, pieces }) => ({ title, drawing: suitDrawing(pieces) })),
      { width: 300, height: 480, columns: 5 },
    );
  },
  wear: async ids => {
    await sheet('wear', [{ title: ids.join(' '), drawing: picture(chosen(GARMENTS, ids)) }], {
      ...FIGURE,
      width: 720,
      height: 1280,
      from: [0, 0, 720, 1280],
      columns: 1,
    });
  },
};

const font = fileURLToPath(new URL('../../../.build/world/font/syht.ttf', import.meta.url));
GlobalFonts.registerFromPath(font, 'syht');
const [command = 'suits', ...args] = process.argv.slice(2);
// An unknown command falls back to suits and hands on its arguments, which are then read as suit
// numbers.
await (COMMANDS[command] ?? COMMANDS.suits!)(args);
