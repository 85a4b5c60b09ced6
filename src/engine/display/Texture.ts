import type { Scale9, SpriteData } from '../assets/sheetFormat.ts';
import { type CanvasPen, newPen } from './canvas.ts';
import type { Rect } from './Matrix.ts';

/** What a browser can draw. */
export type Picture = ImageBitmap | HTMLImageElement | HTMLCanvasElement | OffscreenCanvas | HTMLVideoElement;

let lastId = 0;

/** A loaded picture, shared by the textures that show parts of it. Without a screen it has a size only. */
export class ImageSource {
  readonly id = ++lastId;
  released = false;
  /** What the painter made of it. */
  painted: { destroy(): void } | null = null;

  /** Width and height are in units of the stage; `resolution` tells how many of the picture's pixels make one. */
  constructor(
    readonly width: number,
    readonly height: number,
    public picture: Picture | null = null,
    readonly resolution = 1,
  ) {}

  /** Frees the picture here and on the graphics card; what still shows it shows nothing. */
  release(): void {
    if (this.released) return;
    this.released = true;
    this.painted?.destroy();
    this.painted = null;
    if (this.picture && 'close' in this.picture) this.picture.close();
    this.picture = null;
  }

  /** Opacity from 0 to 1 of the pixel at this point; a picture that cannot be read is opaque. */
  alphaAt(x: number, y: number): number {
    if (x < 0 || y < 0 || x >= this.width || y >= this.height) return 0;
    if (!this.picture) return 1;
    const pen = readingPen();
    if (!pen) return 1;
    pen.clearRect(0, 0, 1, 1);
    const r = this.resolution;
    pen.drawImage(this.picture, Math.floor(x * r), Math.floor(y * r), 1, 1, 0, 0, 1, 1);
    return pen.getImageData(0, 0, 1, 1).data[3]! / 255;
  }
}

/** A part of a picture, with the size that layouts see. */
export class Texture {
  source: ImageSource;
  /** The part of the source. */
  readonly frame: Rect;
  /** The size for layout, and where the frame lies in it: trimmed edges give positive places, shadows negative ones. */
  width: number;
  height: number;
  offsetX: number;
  offsetY: number;
  /** Edges that keep their size when the texture is stretched: top, right, bottom, left. */
  scale9: Scale9 | null;

  constructor(source: ImageSource, data?: Partial<SpriteData>) {
    this.source = source;
    this.frame = {
      x: data?.x ?? 0,
      y: data?.y ?? 0,
      width: data?.width ?? source.width,
      height: data?.height ?? source.height,
    };
    this.width = data?.trim?.width ?? this.frame.width;
    this.height = data?.trim?.height ?? this.frame.height;
    this.offsetX = data?.trim?.x ?? 0;
    this.offsetY = data?.trim?.y ?? 0;
    this.scale9 = data?.scale9 ?? null;
  }

  /** Opacity from 0 to 1 at a point of the size for layout. */
  alphaAt(x: number, y: number): number {
    const fx = x - this.offsetX;
    const fy = y - this.offsetY;
    if (fx < 0 || fy < 0 || fx >= this.frame.width || fy >= this.frame.height) return 0;
    return this.source.alphaAt(this.frame.x + fx, this.frame.y + fy);
  }
}

let pen: CanvasPen | null | undefined;

/** One pixel is enough: hits are rare, and a map of every picture's opacity would cost more than it saves. */
function readingPen(): CanvasPen | null {
  if (pen === undefined) pen = newPen(1, 1, { willReadFrequently: true });
  return pen;
}
