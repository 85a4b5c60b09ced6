import { fontGeneration } from '../text/fonts.ts';
import type { Label, StyledRun } from '../text/Label.ts';
import type { Line } from '../text/layoutText.ts';
import { cssFont } from '../text/TextMeter.ts';
import { UploadedPicture } from './UploadedPicture.ts';

/** Lines of one label, drawn at the screen's resolution; labels that read alike share one. */
export interface TextPicture {
  key: string;
  picture: UploadedPicture;
  /** Where the picture's corner lies, from the left end of its longest line and the top of its first. */
  left: number;
  top: number;
  width: number;
  height: number;
}

/** Some lines and where they begin in the label. */
export interface TextBlock {
  lines: { line: Line; left: number; top: number }[];
  left: number;
  top: number;
  bottom: number;
}

/** Graphics cards refuse taller pictures, and a long text needs only its visible blocks in memory. */
const TALLEST = 1024;
/** From an em's top to the line that letters stand on. */
const BASELINE = 0.88;
/** Unused texts kept for windows that open again, in pixels. */
const SPARE_PIXELS = 1_000_000;

export function blocksOf(label: Label, ratio: number): TextBlock[] {
  const blocks: TextBlock[] = [];
  let block: TextBlock | null = null;
  let top = label.textTop;
  for (const line of label.lines) {
    const bottom = top + line.height;
    if (!block || (bottom - block.top) * ratio > TALLEST) {
      block = { lines: [], left: Number.POSITIVE_INFINITY, top, bottom };
      blocks.push(block);
    }
    const left = label.lineLeft(line);
    block.lines.push({ line, left, top });
    block.left = Math.min(block.left, left);
    block.bottom = bottom;
    top = bottom + label.lineSpacing;
  }
  return blocks.filter(b => b.lines.some(({ line }) => line.pieces.length > 0));
}

/** Draws texts and keeps them while labels show them. */
export class TextPictures {
  private readonly used = new Map<string, TextPicture>();
  private readonly spare = new Map<string, TextPicture>();
  private sparePixels = 0;

  get count(): number {
    return this.used.size + this.spare.size;
  }

  take(block: TextBlock, runs: readonly StyledRun[], ratio: number): TextPicture {
    const key = keyOf(block, runs, ratio);
    let text = this.used.get(key);
    if (text) return text;
    text = this.spare.get(key);
    if (text) {
      this.spare.delete(key);
      this.sparePixels -= pixels(text);
    } else text = draw(key, block, runs, ratio);
    this.used.set(key, text);
    return text;
  }

  /** To be called when a view has left the text. */
  release(text: TextPicture): void {
    if (text.picture.users > 0 || !this.used.delete(text.key)) return;
    this.spare.set(text.key, text);
    this.sparePixels += pixels(text);
    for (const [key, oldest] of this.spare) {
      if (this.sparePixels <= SPARE_PIXELS) break;
      this.spare.delete(key);
      this.sparePixels -= pixels(oldest);
      oldest.picture.destroy();
    }
  }

  destroy(): void {
    for (const text of [...this.used.values(), ...this.spare.values()]) text.picture.destroy();
    this.used.clear();
    this.spare.clear();
  }
}

function pixels({ picture }: TextPicture): number {
  return picture.texture.source.pixelWidth * picture.texture.source.pixelHeight;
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

function draw(key: string, block: TextBlock, runs: readonly StyledRun[], ratio: number): TextPicture {
  // Outlines, and letters that lean or hang out of their squares.
  const largest = Math.max(...runs.map(run => run.font.size * 0.25 + run.stroke));
  const margin = Math.ceil(largest * ratio);
  const right = Math.max(...block.lines.map(({ line, left }) => left + line.width));
  const width = Math.ceil((right - block.left) * ratio) + margin * 2;
  const height = Math.ceil((block.bottom - block.top) * ratio) + margin * 2;
  const canvas = newCanvas(width, height);
  // Without the graphics card: small pictures that are fetched back at once are quicker that way.
  const pen = canvas.getContext('2d', { willReadFrequently: true }) as OffscreenCanvasRenderingContext2D;
  pen.textBaseline = 'alphabetic';
  pen.lineJoin = 'round';

  // All outlines lie under all letters.
  for (const outlines of [true, false]) {
    for (const { line, left, top } of block.lines) {
      const y = Math.round((top - block.top + line.height * BASELINE) * ratio) + margin;
      for (const piece of line.pieces) {
        const run = runs[piece.run]!;
        const x = (left - block.left + piece.x) * ratio + margin;
        pen.font = cssFont(run.font, ratio);
        pen.fontKerning = 'none';
        if (outlines) outline(pen, run, piece.text, x, y, ratio);
        else fill(pen, run, piece.text, x, y, piece.width, ratio);
      }
    }
  }
  const picture = 'transferToImageBitmap' in canvas ? canvas.transferToImageBitmap() : canvas;
  return {
    key,
    picture: UploadedPicture.of(picture, 1),
    left: -margin / ratio,
    top: -margin / ratio,
    width: width / ratio,
    height: height / ratio,
  };
}

type Pen = OffscreenCanvasRenderingContext2D;

function outline(pen: Pen, run: StyledRun, text: string, x: number, y: number, ratio: number): void {
  if (run.stroke <= 0) return;
  pen.lineWidth = run.stroke * 2 * ratio;
  pen.strokeStyle = css(run.strokeColor);
  pen.strokeText(text, x, y);
}

function fill(pen: Pen, run: StyledRun, text: string, x: number, y: number, width: number, ratio: number): void {
  pen.fillStyle = css(run.color);
  pen.fillText(text, x, y);
  if (!run.underline) return;
  const thickness = Math.max(1, Math.round((run.font.size / 16) * ratio));
  pen.fillRect(Math.round(x), Math.round(y + run.font.size * 0.08 * ratio), Math.round(width * ratio), thickness);
}

function css(rgb: number): string {
  return `#${rgb.toString(16).padStart(6, '0')}`;
}

function newCanvas(width: number, height: number): OffscreenCanvas | HTMLCanvasElement {
  if (typeof OffscreenCanvas !== 'undefined') return new OffscreenCanvas(width, height);
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  return canvas;
}
