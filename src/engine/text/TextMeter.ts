import { newPen } from '../display/canvas.ts';

/** What decides how wide a text is. */
export interface Font {
  family: string;
  size: number;
  bold: boolean;
  italic: boolean;
}

/** Tells how far the pen moves for one character: a text is as wide as its characters, without kerning. */
export interface TextMeter {
  advance(character: string, font: Font): number;
}

/** The font for a canvas. */
export function cssFont(font: Font, scale = 1): string {
  const family = /^[\w-]+$/.test(font.family) ? `"${font.family}"` : font.family;
  return `${font.italic ? 'italic ' : ''}${font.bold ? 'bold ' : ''}${font.size * scale}px ${family}, sans-serif`;
}

/** The part of a canvas that measures; Node's canvases have it too. */
export interface MeasuringPen {
  font: string;
  fontKerning?: string;
  measureText(text: string): { width: number };
}

/** Measures with a canvas, at one size for all: advances grow with the size. */
export class CanvasMeter implements TextMeter {
  private readonly known = new Map<string, Map<string, number>>();
  /** Texts are measured character by character: the next is mostly of the same font. */
  private last: { font: Font; widths: Map<string, number> } | null = null;

  constructor(private readonly pen: MeasuringPen) {}

  advance(character: string, font: Font): number {
    if (this.last?.font !== font) this.last = { font, widths: this.widthsOf(font) };
    const { widths } = this.last;
    let width = widths.get(character);
    if (width === undefined) {
      this.pen.font = cssFont({ ...font, size: 100 });
      this.pen.fontKerning = 'none';
      width = this.pen.measureText(character).width / 100;
      widths.set(character, width);
    }
    return width * font.size;
  }

  forget(): void {
    this.known.clear();
    this.last = null;
  }

  private widthsOf({ bold, italic, family }: Font): Map<string, number> {
    const style = `${bold}${italic}${family}`;
    const widths = this.known.get(style) ?? new Map<string, number>();
    this.known.set(style, widths);
    return widths;
  }
}

/** Without a canvas: whole squares for Chinese, typical widths for Latin. */
export const plainMeter: TextMeter = {
  advance(character, font) {
    const code = character.codePointAt(0)!;
    if (code >= 0x2e80 || code === 0x2026 || code === 0x2014) return font.size;
    if (/[ijl.,:;'!|]/.test(character)) return font.size * 0.27;
    if (/[A-Z@%&mw]/.test(character)) return font.size * 0.66;
    return character === ' ' ? font.size * 0.22 : font.size * 0.55;
  },
};

function firstMeter(): TextMeter {
  const pen = newPen(1, 1);
  return pen ? new CanvasMeter(pen) : plainMeter;
}

let meter: TextMeter | undefined;

export function textMeter(): TextMeter {
  meter ??= firstMeter();
  return meter;
}

/** A font has arrived: what was measured with its stand-in is wrong. */
export function forgetWidths(): void {
  if (meter instanceof CanvasMeter) meter.forget();
}

/** For tests that want a real font's widths in Node. */
export function setTextMeter(value: TextMeter | null): void {
  meter = value ?? undefined;
}
