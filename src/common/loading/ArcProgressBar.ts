import { type DisplayObject, Shape } from '#engine';

/** Shows as much of a picture as is done, as a pie that grows clockwise. */
export class ArcProgressBar {
  private readonly mask = new Shape();
  private image: DisplayObject | null = null;
  private maxAngle = 360;
  private radius = 0;
  private bArch = false;
  private progress = 0;
  /** The picture has a size, and the pie is drawn. */
  bInit = false;

  /** From twelve o'clock once round, unless the angles say otherwise; with `bArch` about the picture's lower edge. */
  initProgressBar(image: DisplayObject, startDeg = -90, endDeg = 270, bArch = false, scaleX = 1): void {
    this.image = image;
    this.bArch = bArch;
    this.maxAngle = endDeg - startDeg;
    this.mask.includeInLayout = false;
    this.mask.rotation = startDeg;
    this.mask.scaleX = scaleX;
    image.parent?.addChild(this.mask);
    image.mask = this.mask;
    if (image.width && image.height) this.setMaskArea(image.width, image.height);
  }

  /** For a picture that had no size when the bar was made. */
  setMaskArea(width: number, height: number): void {
    if (!this.image) return;
    const { x, y } = this.image;
    this.radius = (Math.max(width, height) / 2) * 1.5;
    this.mask.x = x + width / 2;
    this.mask.y = y + (this.bArch ? height : height / 2);
    this.bInit = true;
    this.value = 0;
  }

  /** Per cent. */
  get value(): number {
    return this.progress;
  }
  set value(value: number) {
    this.progress = Math.min(value, 100);
    this.mask.clear();
    if (this.bInit) this.mask.sector(0, 0, this.radius, 0, (this.maxAngle * this.progress) / 100);
  }

  reset(): void {
    this.mask.clear();
    this.mask.removeFromParent();
    if (this.image) this.image.mask = null;
    this.bInit = false;
  }
}
