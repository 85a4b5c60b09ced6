import type { WebGLRenderer } from 'pixi.js';
import { fontGeneration } from '../text/fonts.ts';
import type { Label, StyledRun } from '../text/Label.ts';
import { cssFont } from '../text/TextMeter.ts';
import { DrawingBoard, drawLines, type TextBlock } from './drawText.ts';
import type { Slot } from './Shelves.ts';
import { TextPage } from './TextPage.ts';

/** Lines of one label, drawn at the screen's resolution; labels that read alike share one. */
export interface TextPicture {
  key: string;
  page: TextPage;
  slot: Slot;
  users: number;
  /** The screen's pixels for one unit; less than that for a line that no picture could hold. */
  ratio: number;
  /** Empty pixels around the text, for outlines and whatever hangs out. */
  margin: number;
}

/** Of a long text only the blocks near the screen are drawn. */
const TALLEST = 512;
const PAGE = { width: 2048, height: 1024 };
const WIDEST = 4096;
/** Unused texts kept for windows that open again, in pixels. */
const SPARE_PIXELS = 500_000;

export function blocksOf(label: Label, ratio: number): TextBlock[] {
  const blocks: TextBlock[] = [];
  let block: TextBlock | null = null;
  let top = label.textTop;
  for (const line of label.lines) {
    const bottom = top + line.height;
    if (!block || (bottom - block.top) * ratio > TALLEST) {
      block = { lines: [], left: Number.POSITIVE_INFINITY, right: Number.NEGATIVE_INFINITY, top, bottom };
      blocks.push(block);
    }
    const left = label.lineLeft(line);
    block.lines.push({ line, left, top });
    block.left = Math.min(block.left, left);
    block.right = Math.max(block.right, left + line.width);
    block.bottom = bottom;
    top = bottom + label.lineSpacing;
  }
  return blocks.filter(b => b.lines.some(({ line }) => line.pieces.length > 0));
}

/** Draws texts and keeps them while labels show them. */
export class TextPictures {
  private readonly known = new Map<string, TextPicture>();
  /** Those without users, the longest unused first. */
  private readonly spare = new Set<TextPicture>();
  private sparePixels = 0;
  private pages: TextPage[] = [];
  private readonly board = new DrawingBoard();

  constructor(private readonly renderer: WebGLRenderer) {}

  get count(): number {
    return this.known.size;
  }

  take(block: TextBlock, runs: readonly StyledRun[], ratio: number): TextPicture {
    const key = keyOf(block, runs, ratio);
    let text = this.known.get(key);
    if (!text) {
      text = this.draw(key, block, runs, ratio);
      this.known.set(key, text);
    }
    if (this.spare.delete(text)) this.sparePixels -= pixels(text);
    text.users++;
    return text;
  }

  release(text: TextPicture): void {
    if (--text.users > 0) return;
    this.spare.add(text);
    this.sparePixels += pixels(text);
    this.dropSpares(SPARE_PIXELS);
  }

  /** Brings what was drawn to the graphics card. To be called before anything new is shown. */
  upload(): void {
    for (const { patches, texture } of this.pages) {
      // The first time the card asks for the picture by itself.
      if (patches.length > 0) this.renderer.texture.getGlSource(texture.source);
      if (patches.length > 0) texture.source.update();
    }
    this.board.wipe();
  }

  /** The graphics card has lost all texts; the labels must ask for theirs again. */
  forget(): void {
    for (const page of this.pages) page.texture.destroy(true);
    // Whoever still has one of these gives it back in vain.
    for (const text of this.known.values()) text.users = Number.POSITIVE_INFINITY;
    this.pages = [];
    this.known.clear();
    this.spare.clear();
    this.sparePixels = 0;
  }

  private draw(key: string, block: TextBlock, runs: readonly StyledRun[], wanted: number): TextPicture {
    const hanging = Math.max(...runs.map(run => run.font.size * 0.25 + run.stroke));
    const ratio = Math.min(wanted, WIDEST / (block.right - block.left + 2 * hanging + 2));
    const margin = Math.ceil(hanging * ratio);
    const width = Math.ceil((block.right - block.left) * ratio) + margin * 2;
    const height = Math.ceil((block.bottom - block.top) * ratio) + margin * 2;
    if (!this.board.hasRoom(width, height)) this.upload();
    const { page, slot } = this.room(width, height);
    const { pen, x, y } = this.board.take(width, height);
    page.patches.push({ slot, pen, x, y });
    drawLines(pen, x + margin, y + margin, block, runs, ratio);
    pen.restore();
    return { key, page, slot, users: 0, ratio, margin };
  }

  private room(width: number, height: number): { page: TextPage; slot: Slot } {
    for (let tries = 0; tries < 2; tries++) {
      for (const page of this.pages) {
        const slot = page.take(width, height);
        if (slot) return { page, slot };
      }
      this.dropSpares(0);
    }
    const page = new TextPage(Math.max(PAGE.width, width), Math.max(PAGE.height, height));
    this.pages.push(page);
    return { page, slot: page.take(width, height)! };
  }

  private dropSpares(most: number): void {
    for (const text of this.spare) {
      if (this.sparePixels <= most) return;
      this.spare.delete(text);
      this.sparePixels -= pixels(text);
      this.known.delete(text.key);
      const { page, slot } = text;
      page.release(slot);
      if (page.used > 0 || this.pages.length === 1) continue;
      this.pages.splice(this.pages.indexOf(page), 1);
      page.texture.destroy(true);
    }
  }
}

function pixels({ slot }: TextPicture): number {
  return slot.width * slot.height;
}

function keyOf(block: TextBlock, runs: readonly StyledRun[], ratio: number): string {
  let key = `${fontGeneration}|${ratio}`;
  for (const { line, left, top } of block.lines) {
    key += `\n${(left - block.left).toFixed(2)},${top - block.top}`;
    for (const piece of line.pieces) {
      const run = runs[piece.run]!;
      const outline = run.stroke > 0 ? `${run.stroke},${run.strokeColor}` : '';
      key += `|${cssFont(run.font)}|${run.color}|${outline}|${run.underline ? 'u' : ''}|${piece.text}`;
    }
  }
  return key;
}
