/*
 * Draws laid-out lines of text onto a 2D canvas and deals out places on that canvas. `take` fills
 * rows from left to right and starts a new one below when the width runs out. It doesn't check the
 * height: ask `hasRoom` first, and `wipe` when that says no. The pen comes back clipped to its
 * place, so each `take` needs a `restore` before the next.
 */
import { type CanvasPen, newPen } from '../display/canvas.ts';
import type { StyledRun } from '../text/Label.ts';
import type { Line } from '../text/layoutText.ts';
import { cssFont } from '../text/TextMeter.ts';

/** Some lines and where they begin in the label. */
export interface TextBlock {
  lines: { line: Line; left: number; top: number }[];
  left: number;
  right: number;
  top: number;
  bottom: number;
}

/** From an em's top to the line that letters stand on. */
const BASELINE = 0.88;
const BOARD = { width: 1024, height: 512 };

export function drawLines(
  pen: CanvasPen,
  x: number,
  y: number,
  block: TextBlock,
  runs: readonly StyledRun[],
  ratio: number,
): void {
  pen.textBaseline = 'alphabetic';
  pen.lineJoin = 'round';
  pen.fontKerning = 'none';
  // All outlines lie under all letters.
  for (const write of runs.some(run => run.stroke > 0) ? [outline, fill] : [fill]) {
    for (const { line, left, top } of block.lines) {
      // Rounded to whole pixels, so all pieces of a line share one baseline.
      const baseline = y + Math.round((top - block.top + line.height * BASELINE) * ratio);
      for (const piece of line.pieces) {
        const run = runs[piece.run]!;
        pen.font = cssFont(run.font, ratio);
        write(pen, run, piece.text, x + (left - block.left + piece.x) * ratio, baseline, ratio, piece.width);
      }
    }
  }
}

function outline(pen: CanvasPen, run: StyledRun, text: string, x: number, y: number, ratio: number): void {
  if (run.stroke <= 0) return;
  pen.lineWidth = run.stroke * 2 * ratio;
  pen.strokeStyle = css(run.strokeColor);
  pen.strokeText(text, x, y);
}

function fill(pen: CanvasPen, run: StyledRun, text: string, x: number, y: number, ratio: number, width: number): void {
  pen.fillStyle = css(run.color);
  pen.fillText(text, x, y);
  if (!run.underline) return;
  // Size 32 at ratio 1 gives 2 pixels; small letters still get 1.
  const thickness = Math.max(1, Math.round((run.font.size / 16) * ratio));
  pen.fillRect(Math.round(x), Math.round(y + run.font.size * 0.08 * ratio), Math.round(width * ratio), thickness);
}

function css(rgb: number): string {
  // Without the padding 0x00ff00 would become `#ff00`, which CSS reads as a short colour with
  // opacity.
  return `#${rgb.toString(16).padStart(6, '0')}`;
}

/** Where texts are drawn, one beside the other, before they go to the graphics card. */
export class DrawingBoard {
  private pen: CanvasPen | null = null;
  private x = 0;
  private y = 0;
  private rowHeight = 0;

  /**
   * Tries the same row break as `take` without moving anything. Before the first pen the answer is
   * yes, as `penFor` makes the canvas large enough.
   */
  hasRoom(width: number, height: number): boolean {
    if (!this.pen) return true;
    const canvas = this.pen.canvas;
    const y = this.x + width > canvas.width ? this.y + this.rowHeight : this.y;
    return y + height <= canvas.height && width <= canvas.width;
  }

  /** An empty place, and a pen that draws nowhere else until its `restore`. */
  take(width: number, height: number): { pen: CanvasPen; x: number; y: number } {
    const pen = this.penFor(width, height);
    if (this.x + width > pen.canvas.width) {
      this.x = 0;
      this.y += this.rowHeight;
      this.rowHeight = 0;
    }
    const { x, y } = this;
    this.x += width;
    this.rowHeight = Math.max(this.rowHeight, height);
    pen.save();
    pen.beginPath();
    pen.rect(x, y, width, height);
    pen.clip();
    pen.clearRect(x, y, width, height);
    return { pen, x, y };
  }

  /**
   * Resets the places only. Old pixels stay until `take` clears its own rectangle, so whatever was
   * drawn must have been used by now.
   */
  wipe(): void {
    this.x = 0;
    this.y = 0;
    this.rowHeight = 0;
  }

  private penFor(width: number, height: number): CanvasPen {
    if (!this.pen || this.pen.canvas.width < width || this.pen.canvas.height < height) {
      this.pen = newPen(Math.max(BOARD.width, width), Math.max(BOARD.height, height))!;
    }
    return this.pen;
  }
}
