/*
 * Draws the sprites of built sheets onto one overview picture per sheet named on the command line,
 * and prints where it was written. `showSheet` first measures a cell for each sprite, then places
 * the cells in rows, and can only then create the canvas, whose height follows from the rows.
 * `drawSprite` copies a sprite in up to nine parts, whose borders `cuts` works out separately for
 * columns and rows.
 */
import { mkdir, readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { createCanvas, GlobalFonts, type Image, loadImage, type SKRSContext2D } from '@napi-rs/canvas';
import type { SheetData, SpriteData } from '#engine/assets/sheetFormat';

/**
 * npm run world:show -- kit commom      a picture of every sprite of the built sheets, in .shots/
 *
 * Each stands on its own size for layout (dashed); those with fixed edges are shown stretched too.
 */
const root = fileURLToPath(new URL('../..', import.meta.url));
const WIDTH = 1400;

async function showSheet(name: string): Promise<string> {
  const folder = join(root, '.build/world/assets/sheet');
  const data = JSON.parse(await readFile(join(folder, `${name}.json`), 'utf8')) as SheetData;
  const picture = await loadImage(join(folder, data.file));
  const cells = Object.entries(data.sprites).map(([sprite, place]) => {
    const size = place.trim ?? place;
    // At least 150 wide, so that small sprites show their stretching too: 60 by 40 becomes 150 by
    // 52, and 200 by 40 becomes 320 by 52.
    const stretched = place.scale9 && { width: Math.max(size.width * 1.6, 150), height: size.height * 1.3 };
    const width = size.width + (stretched ? stretched.width + 30 : 0);
    return {
      sprite,
      place,
      size,
      stretched,
      width: Math.max(width, 100) + 40,
      height: Math.max(size.height, stretched?.height ?? 0) + 70,
    };
  });
  // The corner of the next cell and the height of the tallest cell in the current row. A cell that
  // would cross the right edge opens a new row, unless it is the first in its row: then a new row
  // would gain nothing.
  let [x, y, row] = [0, 0, 0];
  const places = cells.map(cell => {
    if (x && x + cell.width > WIDTH) [x, y, row] = [0, y + row, 0];
    const place = { x, y };
    x += cell.width;
    row = Math.max(row, cell.height);
    return place;
  });
  const canvas = createCanvas(WIDTH, y + row);
  const pen = canvas.getContext('2d');
  pen.fillStyle = '#EFE2E0';
  pen.fillRect(0, 0, canvas.width, canvas.height);
  cells.forEach(({ sprite, place, size, stretched }, i) => {
    // The margins lie within the 40 and 70 pixels added to the cell; what is left below holds the
    // name.
    const [left, top] = [places[i]!.x + 20, places[i]!.y + 24];
    pen.setLineDash([3, 3]);
    pen.strokeStyle = '#B9A';
    // Half a pixel outwards puts the thin line on whole pixels just around the layout size, so it
    // doesn't cover the sprite's edge.
    pen.strokeRect(left - 0.5, top - 0.5, size.width + 1, size.height + 1);
    drawSprite(pen, picture, place, left, top, size.width, size.height);
    if (stretched) drawSprite(pen, picture, place, left + size.width + 30, top, stretched.width, stretched.height);
    pen.fillStyle = '#3F2338';
    pen.font = '14px syht';
    pen.fillText(sprite, left, top + Math.max(size.height, stretched?.height ?? 0) + 24);
  });
  const file = join(root, '.shots', `sheet-${name}.png`);
  await mkdir(join(root, '.shots'), { recursive: true });
  await writeFile(file, await canvas.encode('png'));
  return file;
}

/** Nine parts; what hangs out of the sprite's size belongs to its edges. */
function drawSprite(
  pen: SKRSContext2D,
  picture: Image,
  sprite: SpriteData,
  x: number,
  y: number,
  width: number,
  height: number,
) {
  // Without `trim` the picture fills its layout size exactly; without `scale9` there are no fixed
  // edges and the whole size stretches.
  const { trim = { x: 0, y: 0, width: sprite.width, height: sprite.height }, scale9 = [0, 0, 0, 0] } = sprite;
  const [top, right, bottom, left] = scale9;
  const columns = cuts(trim.x, sprite.width, left, right, trim.width, width);
  const rows = cuts(trim.y, sprite.height, top, bottom, trim.height, height);
  for (const row of rows)
    for (const column of columns)
      pen.drawImage(picture, sprite.x + column.from, sprite.y + row.from, column.size, row.size, x + column.to, y + row.to, column.length, row.length); // biome-ignore format: source, then target
}

/** Along one axis: where each third begins in the picture, how long it is, and where it goes. */
function cuts(offset: number, picture: number, start: number, end: number, size: number, wanted: number) {
  // With size 100, edges 20 and 30 and 200 wanted, the middle grows from 50 to 150, a factor of 3.
  // So 50 goes to 110, while 80 lies in the end edge and keeps its distance from the end: 180.
  const stretch = (wanted - start - end) / (size - start - end);
  const place = (at: number) =>
    at < start ? at : at > size - end ? wanted - size + at : start + (at - start) * stretch;
  // Borders outside the visible part would give empty or negative pieces, so they drop out and one
  // to three pieces remain. A part that begins at -5 with no edges is cut at 0, and those 5 pixels
  // keep their length.
  const inside = [start, size - end].filter(at => at > offset && at < offset + picture);
  const marks = [offset, ...inside, offset + picture];
  return marks.slice(1).map((next, i) => {
    const at = marks[i]!;
    return { from: at - offset, size: next - at, to: place(at), length: place(next) - place(at) };
  });
}

// Must come before the first sheet is drawn, since the names are written in this font.
GlobalFonts.registerFromPath(join(root, '.build/world/font/syht.ttf'), 'syht');
for (const name of process.argv.slice(2)) console.log(await showSheet(name));
