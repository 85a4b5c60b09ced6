import { registerClasses } from '#core/classes';
import { ObjectPool } from '#core/ObjectPool';
import { Group, Image, type Texture } from '#engine';
import { resources } from '#engine/assets/ResourceLoader';

export enum eImgDirect {
  left = 1,
  /** Mirrored. */
  right = -1,
}

/** Only the shape is left, in black. */
const SILHOUETTE = [[0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 1, 0]];

/** A character in a story scene, who stands on the point where the image is and may step back into the shade. */
export class DarkImage extends Group {
  private _src = '';
  private _direct = eImgDirect.left;
  private _bMask = false;
  private _texture: Texture | null = null;
  private picture: Image | null = null;
  private overlay: Image | null = null;

  constructor(direct = eImgDirect.left) {
    super();
    this._direct = direct;
  }

  get source(): string {
    return this._src;
  }
  set source(value: string) {
    if (value === this._src) return;
    this._src = value;
    if (value) resources.load(value, this.arrived, this, 'image');
    else this.clear();
  }

  setMask(dimmed: boolean): void {
    this._bMask = dimmed;
    this.dim();
  }

  private arrived(texture: Texture | null, source: string): void {
    if (source !== this._src) return;
    // Better nobody than somebody else with these words.
    if (!texture) return this.clear();
    this._texture = texture;
    this.picture ??= this.addChild(ObjectPool.pop(Image));
    this.show(this.picture);
    this.anchorX = texture.width / 2;
    this.anchorY = texture.height;
    this.dim();
  }

  private dim(): void {
    if (!this._texture) return;
    if (!this._bMask) {
      ObjectPool.push(this.overlay);
      this.overlay = null;
      return;
    }
    this.overlay ??= this.addChild(ObjectPool.pop(Image));
    this.show(this.overlay);
    this.overlay.filters = SILHOUETTE;
    this.overlay.alpha = 0.3;
  }

  private show(image: Image): void {
    image.source = this._texture;
    image.filters = null;
    image.scaleX = this._direct;
    image.x = this._direct === eImgDirect.right ? this._texture!.width : 0;
  }

  private clear(): void {
    this._texture = null;
    for (const image of [this.picture, this.overlay]) ObjectPool.push(image);
    this.picture = this.overlay = null;
  }

  protected override onRemoved(): void {
    super.onRemoved();
    this.source = '';
  }
}

registerClasses({ DarkImage });
