import { type DisplayObject, ProgressBar } from '#engine';

/** How much of a suit is made, on a tape measure: it is cut to its length, as squeezed inches would be none. */
export class TapeMeasure extends ProgressBar {
  constructor() {
    super();
    this.skinName = 'TapeMeasureSkin';
  }

  protected override drawFill(thumb: DisplayObject, part: number): void {
    thumb.clip = { x: 0, y: 0, width: Math.round(this.width * part), height: thumb.height };
  }
}
