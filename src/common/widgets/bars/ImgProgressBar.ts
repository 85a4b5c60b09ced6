import { type DisplayObject, Shape } from '#engine';

/** Shows the left or the lower part of a picture. */
export class ImgProgressBar {
  private readonly maskShape = new Shape();
  private _valueW = 0;
  private _valueH = 0;

  constructor(private readonly thumb: DisplayObject) {
    const { maskShape } = this;
    maskShape.includeInLayout = false;
    maskShape.x = thumb.x;
    maskShape.y = thumb.y;
    thumb.parent?.addChild(maskShape);
    thumb.mask = maskShape;
  }

  /** From 0 to 1, as below: each shows the whole of the other direction. */
  get valueW(): number {
    return this._valueW;
  }
  set valueW(value: number) {
    this._valueW = value;
    this._valueH = 1;
    this.draw();
  }

  get valueH(): number {
    return this._valueH;
  }
  set valueH(value: number) {
    this._valueH = value;
    this._valueW = 1;
    this.draw();
  }

  private draw(): void {
    const { width, height } = this.thumb;
    this.maskShape.clear().rect(0, height * (1 - this._valueH), width * this._valueW, height);
  }
}
