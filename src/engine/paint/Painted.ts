import { type ColorMatrixFilter, Container, type Effect, Graphics, Matrix as PixiMatrix } from 'pixi.js';
import type { ColorMatrix, DisplayObject } from '../display/DisplayObject.ts';
import { Group } from '../display/Group.ts';
import { Matrix } from '../display/Matrix.ts';
import { Box, Shape } from '../display/Shape.ts';
import { Sprite } from '../display/Sprite.ts';
import { Label } from '../text/Label.ts';
import { charactersIn, widthOfFirst } from '../text/layoutText.ts';
import { textMeter } from '../text/TextMeter.ts';
import type { ClipEffect } from './clip.ts';
import { asTint } from './colorMatrix.ts';
import type { TextBlock } from './drawText.ts';
import type { Masking } from './masking.ts';
import { PictureView } from './PictureView.ts';
import { covering, joined, NO_QUADS, oneQuad, type Quads, repeated, stretched } from './quads.ts';
import { drawPart } from './shapes.ts';
import { blocksOf, type TextPicture, type TextPictures } from './textPictures.ts';
import { UploadedPicture } from './UploadedPicture.ts';

/** What the painted objects share. */
export interface Studio {
  readonly texts: TextPictures;
  /** All that must be drawn anew when the screen gets finer. */
  readonly labels: Set<PaintedLabel>;
  /** The screen's pixels for one unit of the stage. */
  readonly ratio: number;
}

/** What the painter made of a display object: a view in the renderer's tree that follows it. */
export class Painted {
  /** It has been seen: the view has its content, and those of its children. */
  isFilled = false;
  /** The colour matrices of the object and all groups around it. */
  tone: ColorMatrix | null = null;
  masking: Masking | null = null;
  clip: ClipEffect | null = null;
  /** Colours that must be changed when the whole object has been drawn. */
  filter: { matrix: ColorMatrix; colors: ColorMatrixFilter; effect: Effect } | null = null;
  /** Opacity that comes from the tone. */
  protected toneAlpha = 1;
  private turned = false;

  constructor(
    readonly object: DisplayObject,
    protected readonly studio: Studio,
    readonly view: Container = new Container(),
  ) {}

  place(): void {
    const { object, view } = this;
    const m = object.localMatrix(matrix);
    if (object instanceof Group) m.translate(-object.scrollX, -object.scrollY);
    if (this.turned || m.a !== 1 || m.b !== 0 || m.c !== 0 || m.d !== 1) {
      this.turned = true;
      view.setFromMatrix(pixiMatrix.set(m.a, m.b, m.c, m.d, m.tx, m.ty));
    } else view.position.set(m.tx, m.ty);
  }

  look(): void {
    const { object, view } = this;
    const isMask = object.masks !== null;
    view.visible = object.visible && (object.alpha > 0 || isMask);
    const fadesAsWhole = object instanceof Group && object.fadesAsWhole;
    view.alpha = (fadesAsWhole ? 1 : object.alpha) * this.toneAlpha;
    if (view.includeInBuild !== isMask) return;
    view.includeInBuild = !isMask;
    view.measurable = !isMask;
    view._markStructureAsChanged();
  }

  /** The content, its size or its colours have changed. */
  redraw(): void {}

  retone(tone: ColorMatrix | null): void {
    this.tone = tone;
  }

  destroy(): void {
    this.masking?.destroy();
    this.clip?.destroy();
    this.filter?.effect.destroy();
    this.view.destroy();
  }
}

const matrix = new Matrix();
const pixiMatrix = new PixiMatrix();

/** Pictures take a colour matrix as they are drawn. */
function tint(view: PictureView, tone: ColorMatrix | null): void {
  const simple = tone && asTint(tone);
  view.tint = simple ? simple.rgb : 0xffffff;
  view.tone = simple ? null : tone;
}

function alphaOf(tone: ColorMatrix | null): number {
  return (tone && asTint(tone)?.alpha) ?? 1;
}

const FILLS = { stretch: stretched, repeat: repeated, cover: covering };

class PaintedSprite extends Painted {
  declare readonly object: Sprite;
  declare readonly view: PictureView;
  private shown: UploadedPicture | null = null;

  override redraw(): void {
    const { texture, fillMode, width, height } = this.object;
    const picture = texture && UploadedPicture.from(texture.source);
    if (this.shown !== picture) this.shown?.leave(this.view);
    this.shown = picture;
    if (!texture || !picture) return this.view.show(null, NO_QUADS);
    const quads = FILLS[fillMode](texture, width, height);
    picture.showIn(this.view, quads);
  }

  override retone(tone: ColorMatrix | null): void {
    this.tone = tone;
    this.toneAlpha = alphaOf(tone);
    tint(this.view, tone);
    this.look();
  }

  override destroy(): void {
    this.shown?.leave(this.view);
    super.destroy();
  }
}

/** Shapes are toned colour by colour. */
class PaintedShape extends Painted {
  declare readonly object: Shape | Box;
  declare readonly view: Graphics;

  override redraw(): void {
    const { object, view, tone } = this;
    view.clear();
    if (object instanceof Shape) {
      for (const part of object.parts) drawPart(view, part, tone);
    } else {
      const { width, height, style, radius } = object;
      drawPart(view, { kind: 'rect', x: 0, y: 0, width, height, radius, style }, tone);
    }
  }

  override retone(tone: ColorMatrix | null): void {
    this.tone = tone;
    this.redraw();
  }
}

/** Most labels are one picture; long texts are several, one below the other. */
export class PaintedLabel extends Painted {
  declare readonly object: Label;
  private parts: TextPart[] = [];

  constructor(label: Label, studio: Studio) {
    super(label, studio);
    studio.labels.add(this);
  }

  /** Too long to be in memory as a whole. */
  get isLong(): boolean {
    return this.parts.length > 2;
  }

  override redraw(): void {
    const before = this.parts;
    this.parts = blocksOf(this.object, this.studio.ratio).map((block, i) => {
      const view = before[i]?.view ?? this.newView();
      return { block, view, text: null };
    });
    this.showNear();
    // Last, so that a text which both have is not drawn again.
    before.forEach(({ view, text }, i) => {
      const next = this.parts[i];
      if (!next) view.destroy();
      else if (!next.text) view.show(null, NO_QUADS);
      if (text) this.studio.texts.release(text);
    });
  }

  /** Draws the parts that are on the screen or next to it, and lets go of the others. */
  showNear(): void {
    const { texts, ratio } = this.studio;
    for (const part of this.parts) {
      const near = !this.isLong || this.isNear(part.block);
      if (near === (part.text !== null)) continue;
      if (part.text) {
        part.view.show(null, NO_QUADS);
        texts.release(part.text);
        part.text = null;
        continue;
      }
      part.text = texts.take(part.block, this.object.styledRuns, ratio);
      part.view.show(part.text.page.texture, this.quadsOf(part.block, part.text));
    }
  }

  /** The whole block, or as much of it as the label shows so far. */
  private quadsOf(block: TextBlock, text: TextPicture): Quads {
    const { shown, lines, styledRuns } = this.object;
    if (shown === Number.POSITIVE_INFINITY) return textQuad(block, text);
    const before = lines.slice(0, lines.indexOf(block.lines[0]!.line));
    let left = before.reduce((rest, line) => rest - charactersIn(line), shown);
    const rows: Quads[] = [];
    for (const [i, { line, left: start }] of block.lines.entries()) {
      if (left <= 0) break;
      const isWhole = left >= charactersIn(line);
      const end = isWhole ? block.right : start + widthOfFirst(line, left, styledRuns, textMeter());
      rows.push(textQuad(block, text, { row: i, end, isWhole }));
      left -= charactersIn(line);
    }
    return rows.length ? joined(rows) : NO_QUADS;
  }

  override retone(tone: ColorMatrix | null): void {
    this.tone = tone;
    this.toneAlpha = alphaOf(tone);
    for (const { view } of this.parts) tint(view, tone);
    this.look();
  }

  override destroy(): void {
    this.studio.labels.delete(this);
    for (const { view, text } of this.parts) {
      if (text) this.studio.texts.release(text);
      view.destroy();
    }
    super.destroy();
  }

  private isNear({ top, bottom }: TextBlock): boolean {
    const { object } = this;
    if (!object.stage) return true;
    const m = object.stageMatrix(matrix);
    const ends = [m.apply(0, top).y, m.apply(0, bottom).y];
    const { height } = object.stage;
    return Math.max(...ends) > -height / 2 && Math.min(...ends) < height * 1.5;
  }

  private newView(): PictureView {
    const view = new PictureView();
    view.element.crisp = true;
    tint(view, this.tone);
    return this.view.addChildAt(view, 0);
  }
}

/** The block's picture, or one line of it up to `end`. */
function textQuad(
  block: TextBlock,
  { page, slot, ratio, margin }: TextPicture,
  line?: { row: number; end: number; isWhole: boolean },
): Quads {
  // A hair to the right and down: halves of pixels must all be rounded to the same side.
  const x = block.left + (0.02 - margin) / ratio;
  const y = block.top + (0.02 - margin) / ratio;
  if (!line) return oneQuad(x, y, slot.width / ratio, slot.height / ratio, slot, page);
  // Lines part in the middle between them, on a whole pixel.
  const edge = (row: number) => {
    const [above, below] = [block.lines[row - 1], block.lines[row]];
    if (!above) return 0;
    if (!below) return slot.height;
    return Math.round(((above.top + above.line.height + below.top) / 2 - block.top) * ratio) + margin;
  };
  const top = edge(line.row);
  const height = edge(line.row + 1) - top;
  const width = line.isWhole ? slot.width : Math.round((line.end - block.left) * ratio) + margin;
  const part = { x: slot.x, y: slot.y + top, width, height };
  return oneQuad(x, y + top / ratio, width / ratio, height / ratio, part, page);
}

interface TextPart {
  block: TextBlock;
  view: PictureView;
  text: TextPicture | null;
}

export function createPainted(object: DisplayObject, studio: Studio): Painted {
  if (object instanceof Sprite) return new PaintedSprite(object, studio, new PictureView());
  if (object instanceof Shape || object instanceof Box) return new PaintedShape(object, studio, newPen());
  if (object instanceof Label) return new PaintedLabel(object, studio);
  return new Painted(object, studio);
}

function newPen(): Graphics {
  const pen = new Graphics();
  // Clips hang the rectangle here that they show through.
  pen.allowChildren = true;
  return pen;
}
