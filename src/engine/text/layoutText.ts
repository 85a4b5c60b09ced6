import type { Font, TextMeter } from './TextMeter.ts';

/** Text of one style. */
export interface Run {
  text: string;
  font: Font;
}

/** What stands in a line from one run, `x` from the line's start. */
export interface Piece {
  run: number;
  text: string;
  x: number;
  width: number;
}

export interface Line {
  pieces: Piece[];
  width: number;
  /** As high as its largest font. */
  height: number;
}

export interface Limits {
  /** Lines break here. */
  wrap?: number;
  /** Lines that are longer end in "…". */
  shorten?: number;
}

interface Glyph {
  text: string;
  run: number;
  width: number;
}

const ELLIPSIS = '…';
/** What no line may start with, and what none may end with. */
const CLOSING = new Set('，。、！？；：）》」』】〕”’…—％%,.!?;:)]}>~～·');
const OPENING = new Set('（《「『【〔“‘([{<￥$');

/** Breaks runs into lines: Chinese anywhere, Latin words whole, punctuation never at a line's start. */
export function layoutText(runs: readonly Run[], limits: Limits, meter: TextMeter): Line[] {
  const lines: Line[] = [];
  if (runs.every(run => run.text === '')) return lines;
  for (const paragraph of paragraphs(runs, meter)) {
    // Widths are sums of fractions: a text must fit into the width that was measured for it.
    const rows = limits.wrap === undefined ? [paragraph.glyphs] : wrap(paragraph.glyphs, limits.wrap + 0.01);
    for (const row of rows) {
      const shown = limits.shorten === undefined ? row : shorten(row, limits.shorten + 0.01, runs, meter);
      lines.push(toLine(shown, runs, paragraph.height));
    }
  }
  return lines;
}

export function charactersIn({ pieces }: Line): number {
  return pieces.reduce((sum, { text }) => sum + Array.from(characters(text)).length, 0);
}

/** How far the first characters of a line reach. */
export function widthOfFirst(line: Line, count: number, runs: readonly Run[], meter: TextMeter): number {
  let left = count;
  for (const { text, run, x } of line.pieces) {
    const here = Array.from(characters(text));
    if (left <= here.length) {
      return here.slice(0, left).reduce((sum, character) => sum + meter.advance(character, runs[run]!.font), x);
    }
    left -= here.length;
  }
  return line.width;
}

/** The text between line breaks, and the height of an empty line there. */
function paragraphs(runs: readonly Run[], meter: TextMeter): { glyphs: Glyph[]; height: number }[] {
  const all = [{ glyphs: [] as Glyph[], height: runs[0]?.font.size ?? 0 }];
  runs.forEach((run, index) => {
    const parts = run.text.split(/\r\n|\r|\n/);
    parts.forEach((part, i) => {
      if (i > 0) all.push({ glyphs: [], height: run.font.size });
      const { glyphs } = all[all.length - 1]!;
      for (const text of characters(part)) glyphs.push({ text, run: index, width: meter.advance(text, run.font) });
    });
  });
  return all;
}

/** Made for the first text that needs it: that takes a tenth of a second on a slow phone. */
let segmenter: Intl.Segmenter | undefined;

/** What a reader takes for one character; only emoji and combined marks need the slow way. */
export function characters(text: string): Iterable<string> {
  if (!('Segmenter' in Intl) || !/[\u0300-\u036f\ud800-\udfff]|\u200d|\ufe0f/.test(text)) return text;
  segmenter ??= new Intl.Segmenter();
  return Array.from(segmenter.segment(text), s => s.segment);
}

function wrap(glyphs: Glyph[], limit: number): Glyph[][] {
  const rows: Glyph[][] = [];
  let start = 0;
  let width = 0;
  /** The last place in this row where it may be broken. */
  let chance = 0;
  for (let i = 0; i < glyphs.length; i++) {
    const glyph = glyphs[i]!;
    if (i > start && mayBreak(glyphs[i - 1]!.text, glyph.text)) chance = i;
    // Blanks hang over the edge.
    if (width + glyph.width > limit && glyph.text !== ' ' && i > start) {
      const end = chance > start ? chance : i;
      rows.push(withoutLastBlanks(glyphs.slice(start, end)));
      start = end;
      chance = end;
      width = 0;
      for (let j = start; j < i; j++) width += glyphs[j]!.width;
    }
    width += glyph.width;
  }
  rows.push(glyphs.slice(start));
  return rows;
}

function mayBreak(before: string, after: string): boolean {
  if (after === ' ' || CLOSING.has(after) || OPENING.has(before)) return false;
  return before === ' ' || before === '-' || isWide(before) || isWide(after);
}

/** Characters of scripts without blanks between the words. */
function isWide(character: string): boolean {
  const code = character.codePointAt(0)!;
  return code >= 0x2e80 || character === '…' || character === '—' || character === '”';
}

function withoutLastBlanks(glyphs: Glyph[]): Glyph[] {
  let end = glyphs.length;
  while (end > 0 && glyphs[end - 1]!.text === ' ') end--;
  return glyphs.slice(0, end);
}

function shorten(glyphs: Glyph[], limit: number, runs: readonly Run[], meter: TextMeter): Glyph[] {
  let width = 0;
  for (const glyph of glyphs) width += glyph.width;
  if (width <= limit) return glyphs;
  let end = glyphs.length;
  let dots = 0;
  while (end > 0 && width + dots > limit) {
    const last = glyphs[--end]!;
    width -= last.width;
    dots = meter.advance(ELLIPSIS, runs[last.run]!.font);
  }
  return [...glyphs.slice(0, end), { text: ELLIPSIS, run: glyphs[end]!.run, width: dots }];
}

function toLine(glyphs: Glyph[], runs: readonly Run[], emptyHeight: number): Line {
  const line: Line = { pieces: [], width: 0, height: glyphs.length ? 0 : emptyHeight };
  for (const glyph of glyphs) {
    let piece = line.pieces[line.pieces.length - 1];
    if (piece?.run !== glyph.run) {
      piece = { run: glyph.run, text: '', x: line.width, width: 0 };
      line.pieces.push(piece);
      line.height = Math.max(line.height, runs[glyph.run]!.font.size);
    }
    piece.text += glyph.text;
    piece.width += glyph.width;
    line.width += glyph.width;
  }
  return line;
}
