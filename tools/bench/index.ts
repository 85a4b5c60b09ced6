import { readdir } from 'node:fs/promises';
import { join, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { Bench, Figure } from '../bench.ts';

/**
 * Prints a table of figures and fails when one is over its budget.
 *
 *   npm run bench            all of them
 *   npm run bench -- paint   those whose file's path has this in it
 */
const ROOMS = ['src', 'server', 'tools', 'e2e'];
const root = resolve(import.meta.dirname, '../..');
const wanted = process.argv[2] ?? '';

const files: string[] = [];
for (const room of ROOMS) {
  const found = await readdir(join(root, room), { recursive: true });
  files.push(...found.filter(name => name.endsWith('.bench.ts')).map(name => join(room, name)));
}

const chosen = files.sort().filter(name => name.includes(wanted));
if (!chosen.length) console.error(`Nothing has "${wanted}" in its path. There is:\n  ${files.join('\n  ')}`);

let broken = !chosen.length;
for (const file of chosen) {
  console.log(`\n${file}`);
  try {
    const { figures } = (await import(pathToFileURL(join(root, file)).href)) as Bench;
    for (const figure of await figures()) {
      broken ||= isOver(figure);
      console.log(line(figure));
    }
  } catch (error) {
    broken = true;
    console.log(`  ✗ ${error instanceof Error ? error.stack : error}`);
  }
}
process.exit(broken ? 1 : 0);

function isOver({ value, most }: Figure): boolean {
  // A value that is no number was not measured.
  return most !== undefined && !(value <= most);
}

function line(figure: Figure): string {
  const { name, value, most } = figure;
  const shown = value.toLocaleString('en', { maximumFractionDigits: 2 });
  const budget = most === undefined ? '' : `of ${most.toLocaleString('en')}`;
  return `  ${isOver(figure) ? '✗' : ' '} ${name.padEnd(64)} ${shown.padStart(10)} ${budget}`;
}
