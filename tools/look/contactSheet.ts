import { writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { createCanvas, GlobalFonts, loadImage } from '@napi-rs/canvas';
import { projectRoot } from '../skins/parts.ts';

export interface Shot {
  name: string;
  /** Missing when there was nothing to show. */
  path?: string;
  problems: string[];
}

const COLUMNS = 6;
const ROWS = 3;
const CELL = { width: 250, height: 480 };
const PICTURE = { width: 234, height: 440 };

/** Puts all pictures on a few sheets, each with its name; those that failed say so. */
export async function contactSheets(shots: readonly Shot[]): Promise<string[]> {
  GlobalFonts.registerFromPath(join(projectRoot, '.build/world/font/syht.ttf'), 'syht');
  const sheets = Array.from({ length: Math.ceil(shots.length / (COLUMNS * ROWS)) }, (_, i) =>
    shots.slice(i * COLUMNS * ROWS, (i + 1) * COLUMNS * ROWS),
  );
  return Promise.all(sheets.map(contactSheet));
}

async function contactSheet(shots: readonly Shot[], number: number): Promise<string> {
  const canvas = createCanvas(COLUMNS * CELL.width, Math.ceil(shots.length / COLUMNS) * CELL.height);
  const pen = canvas.getContext('2d');
  pen.fillStyle = '#E7DCE4';
  pen.fillRect(0, 0, canvas.width, canvas.height);
  pen.font = '16px syht';
  for (const [i, { name, path, problems }] of shots.entries()) {
    const x = (i % COLUMNS) * CELL.width + 8;
    const y = Math.floor(i / COLUMNS) * CELL.height + 8;
    if (path) {
      const picture = await loadImage(path);
      const scale = Math.min(PICTURE.width / picture.width, PICTURE.height / picture.height);
      pen.drawImage(picture, x, y, picture.width * scale, picture.height * scale);
    }
    pen.fillStyle = problems.length ? '#EB4D68' : '#3F2338';
    pen.fillText(problems.length ? `✕ ${name}` : name, x, y + PICTURE.height + 20, PICTURE.width);
  }
  const file = join(projectRoot, '.shots', `all-${number + 1}.png`);
  await writeFile(file, await canvas.encode('png'));
  return file;
}
