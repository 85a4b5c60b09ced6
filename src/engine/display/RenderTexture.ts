import { painter } from '../main.ts';
import type { DisplayObject } from './DisplayObject.ts';
import type { Rect } from './Matrix.ts';
import { ImageSource, Texture } from './Texture.ts';

/** A texture that display objects are drawn into. It keeps its picture until it is drawn again or released. */
export class RenderTexture extends Texture {
  constructor() {
    super(new ImageSource(0, 0));
  }

  /**
   * Shows the object as it is at this moment, on the stage or off it. The area lies in the object's own space and may
   * begin at negative places; without one it is the object's box. One unit gives `resolution` pixels: as many as on the
   * screen, unless the picture is made to be sent or stored.
   *
   * Drawn again at another size, it must be given anew to the sprites that show it.
   */
  draw(object: DisplayObject, area?: Rect, resolution?: number): this {
    object.validateNow();
    const { x, y, width, height } = area ?? { x: 0, y: 0, width: object.width, height: object.height };
    const before = this.source;
    const whole = { x, y, width: Math.max(1, Math.ceil(width)), height: Math.max(1, Math.ceil(height)) };
    this.source = painter.capture(object, whole, resolution, before.released ? undefined : before);
    if (this.source !== before) before.release();
    this.width = this.frame.width = whole.width;
    this.height = this.frame.height = whole.height;
    return this;
  }

  release(): void {
    this.source.release();
  }
}

/** A texture of the object, to be released by the caller. */
export function capture(object: DisplayObject, area?: Rect, resolution?: number): RenderTexture {
  return new RenderTexture().draw(object, area, resolution);
}
