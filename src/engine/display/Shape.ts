import { type Color, toRgb } from './color.ts';
import { Dirty, DisplayObject } from './DisplayObject.ts';

/** How a part is painted. Without a word on it, it is filled black, as masks need it. */
export interface Style {
  fill?: Color;
  fillAlpha?: number;
  /** In place of `fill`: colours from the top to the bottom, or from the left to the right. */
  gradient?: { colors: Color[]; horizontal?: boolean };
  stroke?: Color;
  strokeAlpha?: number;
  strokeWidth?: number;
}

/** Corner radii: one for all, or left upper, right upper, right lower, left lower. */
export type Radius = number | [number, number, number, number];

export type Part = { style: Style } & (
  | { kind: 'rect'; x: number; y: number; width: number; height: number; radius: Radius }
  | { kind: 'circle'; x: number; y: number; radius: number }
  | { kind: 'sector'; x: number; y: number; radius: number; start: number; end: number }
  | { kind: 'line'; x: number; y: number; toX: number; toY: number }
);

/** Drawn from simple parts, each above the one before. */
export class Shape extends DisplayObject {
  readonly parts: Part[] = [];

  rect(x: number, y: number, width: number, height: number, style: Style = {}, radius: Radius = 0): this {
    return this.add({ kind: 'rect', x, y, width, height, radius, style });
  }

  circle(x: number, y: number, radius: number, style: Style = {}): this {
    return this.add({ kind: 'circle', x, y, radius, style });
  }

  /** A slice of a circle about (x, y), clockwise from `start` to `end` in degrees; 0 points to the right. */
  sector(x: number, y: number, radius: number, start: number, end: number, style: Style = {}): this {
    return this.add({ kind: 'sector', x, y, radius, start, end, style });
  }

  line(x: number, y: number, toX: number, toY: number, style: Style): this {
    return this.add({ kind: 'line', x, y, toX, toY, style });
  }

  clear(): this {
    this.parts.length = 0;
    this.invalidateSize();
    return this;
  }

  protected override measure(): void {
    this.measuredWidth = 0;
    this.measuredHeight = 0;
    for (const part of this.parts) {
      const [right, bottom] = farCorner(part);
      this.measuredWidth = Math.max(this.measuredWidth, right);
      this.measuredHeight = Math.max(this.measuredHeight, bottom);
    }
  }

  override containsPoint(x: number, y: number): boolean {
    return this.parts.some(part => covers(part, x, y));
  }

  private add(part: Part): this {
    this.parts.push(part);
    this.invalidateSize();
    return this;
  }
}

/** A rectangle as large as its layout makes it. */
export class Box extends DisplayObject {
  private _style: Style;
  private _radius: Radius = 0;

  constructor(style: Style = {}, radius: Radius = 0) {
    super();
    this._style = style;
    this._radius = radius;
  }

  get style(): Style {
    return this._style;
  }
  set style(value: Style) {
    this._style = value;
    this.changed(Dirty.CONTENT);
  }

  get radius(): Radius {
    return this._radius;
  }
  set radius(value: Radius) {
    this._radius = value;
    this.changed(Dirty.CONTENT);
  }

  get fill(): number {
    return toRgb(this._style.fill ?? 0);
  }
  set fill(value: Color) {
    this.style = { ...this._style, fill: value };
  }
}

function farCorner(part: Part): [number, number] {
  if (part.kind === 'rect') return [part.x + part.width, part.y + part.height];
  if (part.kind === 'line') return [Math.max(part.x, part.toX), Math.max(part.y, part.toY)];
  return [part.x + part.radius, part.y + part.radius];
}

function covers(part: Part, x: number, y: number): boolean {
  const dx = x - part.x;
  const dy = y - part.y;
  switch (part.kind) {
    case 'rect':
      return dx >= 0 && dy >= 0 && dx < part.width && dy < part.height;
    case 'circle':
      return dx * dx + dy * dy < part.radius * part.radius;
    case 'sector': {
      if (dx * dx + dy * dy >= part.radius * part.radius) return false;
      const sweep = part.end - part.start;
      const from = sweep < 0 ? part.end : part.start;
      const turned = (Math.atan2(dy, dx) * 180) / Math.PI - from;
      return turned - Math.floor(turned / 360) * 360 < Math.abs(sweep);
    }
    case 'line':
      return false;
  }
}
