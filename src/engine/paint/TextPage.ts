import { ExtensionType, extensions, type GlTexture, Texture, TextureSource } from 'pixi.js';
import type { CanvasPen } from '../display/canvas.ts';
import { Shelves, type Slot } from './Shelves.ts';

/** Something drawn elsewhere that belongs into a slot. */
interface Patch {
  slot: Slot;
  pen: CanvasPen;
  x: number;
  y: number;
}

/**
 * One picture on the graphics card for many texts: a screen full of labels needs one or two, and a counter that changes
 * replaces a few of its pixels.
 */
export class TextPage extends Shelves {
  readonly texture = new Texture({ source: new PageSource(this) });
  readonly patches: Patch[] = [];
}

class PageSource extends TextureSource<TextPage> {
  override uploadMethodId = 'text-page';

  constructor(page: TextPage) {
    super({ resource: page, width: page.width, height: page.height, autoGarbageCollect: false });
  }
}

const uploader = {
  extension: { type: [ExtensionType.TextureUploaderWebGL], name: 'text-page' } as const,
  id: 'text-page',

  upload({ resource: page }: PageSource, texture: GlTexture, gl: WebGL2RenderingContext, version: number): void {
    const { internalFormat, format, type } = texture;
    if (texture.width !== page.width) {
      gl.texImage2D(gl.TEXTURE_2D, 0, internalFormat, page.width, page.height, 0, format, type, null);
      texture.width = page.width;
      texture.height = page.height;
    }
    for (const { slot, pen, x, y } of page.patches) {
      const { width, height } = slot;
      if (version === 1) {
        gl.texSubImage2D(gl.TEXTURE_2D, 0, slot.x, slot.y, format, type, pen.getImageData(x, y, width, height));
        continue;
      }
      gl.pixelStorei(gl.UNPACK_SKIP_PIXELS, x);
      gl.pixelStorei(gl.UNPACK_SKIP_ROWS, y);
      gl.texSubImage2D(gl.TEXTURE_2D, 0, slot.x, slot.y, width, height, format, type, pen.canvas);
    }
    if (version === 2) {
      gl.pixelStorei(gl.UNPACK_SKIP_PIXELS, 0);
      gl.pixelStorei(gl.UNPACK_SKIP_ROWS, 0);
    }
    page.patches.length = 0;
  },
};

extensions.add(uploader);
