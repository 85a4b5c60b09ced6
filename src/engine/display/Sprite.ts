import { Dirty, DisplayObject } from './DisplayObject.ts';
import { unstretch } from './scale9.ts';
import type { Texture } from './Texture.ts';

/**
 * One picture is stretched to the size, tiles fill it from the left upper corner, or a picture covers it with its middle
 * and keeps its shape.
 */
export type FillMode = 'stretch' | 'repeat' | 'cover';

/** Shows a texture, stretched to its size; edges named by the texture's `scale9` keep theirs. */
export class Sprite extends DisplayObject {
  /** Only points where the picture shows something belong to the sprite, not its whole box. */
  pixelHit = false;

  private _texture: Texture | null = null;
  private _fillMode: FillMode = 'stretch';

  constructor(texture: Texture | null = null) {
    super();
    this._texture = texture;
  }

  get texture(): Texture | null {
    return this._texture;
  }
  set texture(value: Texture | null) {
    this._texture = value;
    // Layouts rest when only the picture changes, as it does in animations.
    if (this.measuredWidth === (value?.width ?? 0) && this.measuredHeight === (value?.height ?? 0)) {
      this.changed(Dirty.CONTENT);
    } else this.invalidateSize();
  }

  get fillMode(): FillMode {
    return this._fillMode;
  }
  set fillMode(value: FillMode) {
    if (this._fillMode === value) return;
    this._fillMode = value;
    this.changed(Dirty.CONTENT);
  }

  protected override measure(): void {
    this.measuredWidth = this._texture?.width ?? 0;
    this.measuredHeight = this._texture?.height ?? 0;
  }

  override containsPoint(x: number, y: number): boolean {
    return super.containsPoint(x, y) && (!this.pixelHit || this.showsPixel(x, y));
  }

  private showsPixel(x: number, y: number): boolean {
    const t = this._texture;
    if (!t) return false;
    if (this._fillMode === 'repeat') return t.alphaAt(x % t.width, y % t.height) > 0;
    const [top, right, bottom, left] = t.scale9 ?? [0, 0, 0, 0];
    const px = unstretch(x, this.width, t.width, left, right);
    const py = unstretch(y, this.height, t.height, top, bottom);
    return t.alphaAt(px, py) > 0;
  }
}
