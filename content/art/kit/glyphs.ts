/*
 * Keeps simple signs as path data and draws them as lines in a single tone. A caller gives glyph a
 * name and a centre; it strokes the path on the grid of 24 and scales the result by size / 24. The
 * width is therefore in units of the grid: the default 2 at size 32 comes out as about 2.7.
 */
import { at, C, line } from './svg.ts';

/** One-colour line signs for actions, on a grid of 24. */
const GLYPHS = {
  close: 'M6 6L18 18M18 6L6 18',
  back: 'M14.5 5L7.5 12L14.5 19',
  next: 'M9.5 5L16.5 12L9.5 19',
  down: 'M5 9L12 16L19 9',
  up: 'M5 15L12 8L19 15',
  plus: 'M12 5V19M5 12H19',
  minus: 'M5 12H19',
  check: 'M5 12.5L10 17.5L19.5 7',
  lock: 'M6 11H18V20H6ZM8.5 11V8A3.5 3.5 0 0 1 15.5 8V11',
  search: 'M10.5 4.5A6 6 0 1 0 10.5 16.5A6 6 0 1 0 10.5 4.5M15 15L20 20',
  filter: 'M4 6H20M7 12H17M10 18H14',
  swap: 'M5 9H18L14.5 5.5M19 15H6L9.5 18.5',
  undo: 'M8 5L4 9L8 13M4 9H14A5 5 0 0 1 14 19H9',
  redo: 'M16 5L20 9L16 13M20 9H10A5 5 0 0 0 10 19H15',
  pen: 'M5 19L6 14.5L15.5 5L19 8.5L9.5 18ZM13 7.5L16.5 11',
  trash: 'M5 7H19M9 7V4.5H15V7M7 7L8 20H16L17 7',
  clock: 'M12 4A8 8 0 1 0 12 20A8 8 0 1 0 12 4M12 8V12.5L15 14',
  play: 'M8 5.5L18 12L8 18.5Z',
  pause: 'M8.5 5.5V18.5M15.5 5.5V18.5',
  skip: 'M5 6L12 12L5 18ZM12.5 6L19.5 12L12.5 18Z',
  log: 'M5 6H19M5 12H19M5 18H13',
  info: 'M12 4A8 8 0 1 0 12 20A8 8 0 1 0 12 4M12 11V16M12 8V8.1',
  heart: 'M12 19.5C5 15 3.5 11.5 4.3 8.6C5.2 5.3 9.8 4.6 12 8.2C14.2 4.6 18.8 5.3 19.7 8.6C20.5 11.5 19 15 12 19.5Z',
  eye: 'M3 12C7 5.5 17 5.5 21 12C17 18.5 7 18.5 3 12ZM12 9.4A2.6 2.6 0 1 0 12 14.6A2.6 2.6 0 1 0 12 9.4',
  camera: 'M4 8H8L9.5 5.5H14.5L16 8H20V18.5H4ZM12 10A3 3 0 1 0 12 16A3 3 0 1 0 12 10',
  save: 'M5 5H16L19 8V19H5ZM8.5 5V9.5H14.5V5M8 19V14H16V19',
  gear: 'M12 8.8A3.2 3.2 0 1 0 12 15.2A3.2 3.2 0 1 0 12 8.8M12 3.5V6M12 18V20.5M3.5 12H6M18 12H20.5M6 6L7.8 7.8M16.2 16.2L18 18M18 6L16.2 7.8M7.8 16.2L6 18',
} as const;
/**
 * Taken from the table, so a misspelt name fails in the type check and a new path needs no second
 * entry.
 */
export type Glyph = keyof typeof GLYPHS;
/**
 * The same names at run time, in the order of the table.
 */
export const glyphNames = Object.keys(GLYPHS) as Glyph[];

/** Centred on (x, y). */
export const glyph = (x: number, y: number, name: Glyph, size = 32, tone: string = C.plum[700], width = 2) =>
  at(x - size / 2, y - size / 2, line(GLYPHS[name], tone, width), size / 24);
