import { writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { createCanvas, GlobalFonts, loadImage, type SKRSContext2D } from '@napi-rs/canvas';
import type { Page } from 'playwright-core';
import { projectRoot } from '../skins/parts.ts';
import type { Moment } from './film.ts';
import type { Film } from './order.ts';
import type { Look, Wish } from './page.ts';

declare const look: Look;

/** As large as a sheet can be that is looked at in one piece. */
const COLUMNS = 7;
const WIDTH = 220;
const GAP = 6;
const LINE = 18;
const PLUM = '#3F2338';
const ROSE = '#D2436F';

interface Picture extends Moment {
  image: Buffer;
}

/** Steps the client's clock by hand and takes a picture after each step, so that every film of the same thing is alike. */
export async function takeFilm(page: Page, wish: Wish, film: Film, path: string): Promise<string> {
  const { taps, every, length, delay } = film;
  const pictures: Picture[] = [];
  await page.evaluate(([wish, taps, delay]) => look.film(wish, taps, delay), [wish, taps, delay] as const);
  for (let step = 0, time = 0; time <= length; step = every, time += every) {
    const moment = await page.evaluate(ms => look.next(ms), step);
    pictures.push({ ...moment, image: await page.screenshot({ type: 'jpeg', quality: 90 }) });
  }
  await page.evaluate(() => look.endFilm());
  await writeFile(path, await sheetOf(pictures, page.viewportSize()!));
  return path;
}

async function sheetOf(pictures: readonly Picture[], screen: { width: number; height: number }): Promise<Buffer> {
  GlobalFonts.registerFromPath(join(projectRoot, '.build/world/font/syht.ttf'), 'syht');
  const scale = WIDTH / screen.width;
  const height = Math.round(screen.height * scale);
  const rows = Array.from({ length: Math.ceil(pictures.length / COLUMNS) }, (_, i) =>
    pictures.slice(i * COLUMNS, (i + 1) * COLUMNS),
  );
  /** Below its pictures, a row has room for the time and for the most sounds that began at once. */
  const heights = rows.map(row => height + GAP + LINE * (1 + Math.max(...row.map(({ sounds }) => sounds.length))));
  const canvas = createCanvas(
    COLUMNS * (WIDTH + GAP) + GAP,
    heights.reduce((sum, height) => sum + height, GAP),
  );
  const pen = canvas.getContext('2d');
  pen.fillStyle = '#E7DCE4';
  pen.fillRect(0, 0, canvas.width, canvas.height);
  pen.font = '14px syht';
  let top = GAP;
  for (const [i, row] of rows.entries()) {
    for (const [column, { image, time, sounds, finger }] of row.entries()) {
      const left = GAP + column * (WIDTH + GAP);
      pen.drawImage(await loadImage(image), left, top, WIDTH, height);
      if (finger) drawFinger(pen, left + finger.x * scale, top + finger.y * scale);
      pen.fillStyle = PLUM;
      pen.fillText(`${time}`, left, top + height + LINE - 3);
      pen.fillStyle = ROSE;
      for (const [line, sound] of sounds.entries()) {
        pen.fillText(`♪ ${sound.name} ${sound.time}`, left, top + height + LINE * (line + 2) - 3, WIDTH);
      }
    }
    top += heights[i]!;
  }
  return canvas.encode('png');
}

function drawFinger(pen: SKRSContext2D, x: number, y: number): void {
  pen.strokeStyle = ROSE;
  pen.lineWidth = 3;
  pen.beginPath();
  pen.arc(x, y, 11, 0, 2 * Math.PI);
  pen.stroke();
}
