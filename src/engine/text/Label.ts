import { type Color, toRgb } from '../display/color.ts';
import { Dirty, DisplayObject } from '../display/DisplayObject.ts';
import { Ev, type StageTouch } from '../display/events.ts';
import { textSettings } from './fonts.ts';
import { charactersIn, type Line, layoutText, type Run } from './layoutText.ts';
import { textMeter } from './TextMeter.ts';

/** What a run of rich text may have of its own; the label gives the rest. */
export interface TextStyle {
  size?: number;
  textColor?: number;
  bold?: boolean;
  italic?: boolean;
  underline?: boolean;
  fontFamily?: string;
  stroke?: number;
  strokeColor?: number;
  /** Makes the run a link, with or without "event:" before its target. */
  href?: string;
}

export interface TextRun {
  text: string;
  style?: TextStyle;
}

/** A run with all that its drawing needs. */
export interface StyledRun extends Run {
  color: number;
  stroke: number;
  strokeColor: number;
  underline: boolean;
  href: string | undefined;
}

/**
 * Text. It is as large as it needs; a width, its own or the layout's, makes it wrap. A line is as high as its font's
 * size, `lineSpacing` comes between the lines.
 */
export class Label extends DisplayObject {
  private _text = '';
  private _textFlow: TextRun[] | null = null;
  private _size = 24;
  private _textColor = 0xffffff;
  private _fontFamily = '';
  private _bold = false;
  private _italic = false;
  private _stroke = 0;
  private _strokeColor = 0;
  private _textAlign: 'left' | 'center' | 'right' = 'left';
  private _verticalAlign: 'top' | 'middle' | 'bottom' = 'top';
  private _lineSpacing = 0;
  private _maxWidth = Number.NaN;
  private _shown = Number.POSITIVE_INFINITY;

  private runs: StyledRun[] | null = null;
  private _lines: Line[] = [];

  constructor(text = '') {
    super();
    this._text = text;
  }

  /** The plain text, that of all runs together. Setting it ends rich text. */
  get text(): string {
    return this._textFlow ? this._textFlow.map(r => r.text).join('') : this._text;
  }
  set text(value: string) {
    // Numbers, and nothing at all, come from tables and messages.
    const text = value === null || value === undefined ? '' : String(value);
    if (!this._textFlow && this._text === text) return;
    this._text = text;
    this.setFlow(null);
  }

  get textFlow(): TextRun[] | null {
    return this._textFlow;
  }
  set textFlow(value: TextRun[] | null) {
    this._text = '';
    this.setFlow(value);
  }

  get size(): number {
    return this._size;
  }
  set size(value: number) {
    if (this._size === value) return;
    this._size = value;
    this.restyle();
  }

  get textColor(): number {
    return this._textColor;
  }
  set textColor(value: Color) {
    const rgb = toRgb(value);
    if (this._textColor === rgb) return;
    this._textColor = rgb;
    this.recolor();
  }

  get fontFamily(): string {
    return this._fontFamily || textSettings.defaultFont;
  }
  set fontFamily(value: string) {
    if (this._fontFamily === value) return;
    this._fontFamily = value;
    this.restyle();
  }

  get bold(): boolean {
    return this._bold;
  }
  set bold(value: boolean) {
    if (this._bold === value) return;
    this._bold = value;
    this.restyle();
  }

  get italic(): boolean {
    return this._italic;
  }
  set italic(value: boolean) {
    if (this._italic === value) return;
    this._italic = value;
    this.restyle();
  }

  /** Width of the outline, which lies around the letters. */
  get stroke(): number {
    return this._stroke;
  }
  set stroke(value: number) {
    if (this._stroke === value) return;
    this._stroke = value;
    this.recolor();
  }

  get strokeColor(): number {
    return this._strokeColor;
  }
  set strokeColor(value: Color) {
    const rgb = toRgb(value);
    if (this._strokeColor === rgb) return;
    this._strokeColor = rgb;
    this.recolor();
  }

  get textAlign(): 'left' | 'center' | 'right' {
    return this._textAlign;
  }
  set textAlign(value: 'left' | 'center' | 'right') {
    if (this._textAlign === value) return;
    this._textAlign = value;
    this.recolor();
  }

  get verticalAlign(): 'top' | 'middle' | 'bottom' {
    return this._verticalAlign;
  }
  set verticalAlign(value: 'top' | 'middle' | 'bottom') {
    if (this._verticalAlign === value) return;
    this._verticalAlign = value;
    this.recolor();
  }

  get lineSpacing(): number {
    return this._lineSpacing;
  }
  set lineSpacing(value: number) {
    if (this._lineSpacing === value) return;
    this._lineSpacing = value;
    this.restyle();
  }

  /** Lines that are wider than this are cut and end in "…". */
  get maxWidth(): number {
    return this._maxWidth;
  }
  set maxWidth(value: number) {
    if (Object.is(this._maxWidth, value)) return;
    this._maxWidth = value;
    this.restyle();
  }

  /** Only so many of its characters show; the others keep their room. */
  get shown(): number {
    return this._shown;
  }
  set shown(value: number) {
    if (this._shown === value) return;
    this._shown = value;
    this.changed(Dirty.CONTENT);
  }

  // ---- what came of it

  /** The lines as they are drawn. */
  get lines(): readonly Line[] {
    this.measureNow();
    return this._lines;
  }

  /** The size of the text itself, whatever the label's own size is. */
  get textWidth(): number {
    return widthOf(this.lines);
  }
  get textHeight(): number {
    return heightOf(this.lines, this._lineSpacing);
  }
  get numLines(): number {
    return this.text === '' ? 0 : this.lines.length;
  }

  /** The runs that the pieces of `lines` name. */
  get styledRuns(): readonly StyledRun[] {
    this.runs ??= (this._textFlow ?? [{ text: this._text }]).map(run => this.styled(run));
    return this.runs;
  }

  /** How many characters there are to see: no breaks, nor the blanks that hang over a line's end. */
  get characters(): number {
    return this.lines.reduce((sum, line) => sum + charactersIn(line), 0);
  }

  /** Where the first line begins, and how far each line is moved for its alignment. */
  get textTop(): number {
    const free = this.height - this.textHeight;
    return this._verticalAlign === 'top' ? 0 : this._verticalAlign === 'middle' ? Math.round(free / 2) : free;
  }
  lineLeft(line: Line): number {
    const free = this.width - line.width;
    return this._textAlign === 'left' ? 0 : this._textAlign === 'center' ? free / 2 : free;
  }

  /** The target of the link at an own point. */
  linkAt(x: number, y: number): string | undefined {
    let top = this.textTop;
    for (const line of this.lines) {
      const bottom = top + line.height + this._lineSpacing;
      if (y >= top && y < bottom) {
        const at = x - this.lineLeft(line);
        const piece = line.pieces.find(p => at >= p.x && at < p.x + p.width);
        return piece && this.styledRuns[piece.run]!.href;
      }
      top = bottom;
    }
    return undefined;
  }

  protected override measure(): void {
    this.measureLines();
    this.measuredHeight = heightOf(this._lines, this._lineSpacing);
    // A width from the layout is no wish of the text: it asks for the room that it needs unbroken.
    const wish =
      Number.isNaN(this.laidWidth) || !Number.isNaN(this.ownWidth)
        ? this._lines
        : layoutText(this.styledRuns, this.limits(Number.NaN), textMeter());
    this.measuredWidth = widthOf(wish);
  }

  /** Another width may need another height. */
  protected override resized(): void {
    this.sizeDirty = true;
    super.resized();
    this.changed(Dirty.CONTENT);
    const before = this.measuredHeight;
    this.measureNow();
    if (this.measuredHeight !== before && this.includeInLayout) this.parent?.childChanged();
  }

  private measureLines(): void {
    const width = Number.isNaN(this.laidWidth) ? this.ownWidth : this.laidWidth;
    this._lines = this.fitting(layoutText(this.styledRuns, this.limits(width), textMeter()));
  }

  /** Overridden: those of the lines that there is room for. */
  protected fitting(lines: Line[]): Line[] {
    return lines;
  }

  private limits(width: number): { wrap?: number; shorten?: number } {
    if (!Number.isNaN(this._maxWidth)) return { shorten: this._maxWidth };
    return Number.isNaN(width) ? {} : { wrap: width };
  }

  private setFlow(flow: TextRun[] | null): void {
    this._textFlow = flow;
    if (flow?.some(run => run.style?.href)) this.on(Ev.TAP, this.tapped, this);
    else this.off(Ev.TAP, this.tapped, this);
    this.runs = null;
    this.invalidateSize();
  }

  /** Something that decides the text's size has changed: one of its own styles, or a font. */
  restyle(): void {
    this.runs = null;
    this.invalidateSize();
  }

  private recolor(): void {
    this.runs = null;
    this.changed(Dirty.CONTENT);
  }

  private styled({ text, style = {} }: TextRun): StyledRun {
    return {
      text: text === null || text === undefined ? '' : String(text),
      font: {
        family: style.fontFamily || this.fontFamily,
        size: style.size || this._size,
        bold: style.bold ?? this._bold,
        italic: style.italic ?? this._italic,
      },
      color: numberOr(style.textColor, this._textColor),
      stroke: numberOr(style.stroke, this._stroke),
      strokeColor: numberOr(style.strokeColor, this._strokeColor),
      underline: style.underline ?? false,
      href: style.href?.replace(/^event:/, ''),
    };
  }

  private tapped(touch: StageTouch): void {
    const { x, y } = touch.local;
    const target = this.linkAt(x, y);
    if (target !== undefined) this.emit(Ev.LINK, target);
  }
}

/** Texts from tables may hold a style without its value. */
function numberOr(value: number | undefined, fallback: number): number {
  return value === undefined || Number.isNaN(value) ? fallback : value;
}

/** Whole units; sums of fractions may be a hair too large. */
function widthOf(lines: readonly Line[]): number {
  return Math.ceil(Math.max(0, ...lines.map(line => line.width - 0.01)));
}

function heightOf(lines: readonly Line[], spacing: number): number {
  return lines.reduce((sum, line) => sum + line.height, 0) + spacing * Math.max(0, lines.length - 1);
}
