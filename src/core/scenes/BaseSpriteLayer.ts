import { Group } from '#engine';

/** A layer that scenes put on the stage itself. It takes no touches itself. */
export class BaseSpriteLayer extends Group {
  constructor() {
    super();
    this.touchEnabled = false;
  }
}
