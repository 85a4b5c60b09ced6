import { Group } from '#engine';

/** A layer of the interface. It takes no touches itself, and fills its parent unless it has a size. */
export class BaseUxLayer extends Group {
  constructor(width = 0, height = 0) {
    super();
    this.touchEnabled = false;
    if (!width && !height) this.percentWidth = this.percentHeight = 100;
    if (width) this.width = width;
    if (height) this.height = height;
  }
}
