import { RenderTexture } from '#engine';
import { SingtonClass } from '../SingtonClass.ts';

declare module '#core/App' {
  interface Services {
    RenderTextureManager: RenderTextureManager;
  }
}

/** Lends textures that display objects can be drawn into. */
export class RenderTextureManager extends SingtonClass {
  private readonly idle = new Set<RenderTexture>();

  pop(): RenderTexture {
    const [texture] = this.idle;
    if (!texture) return new RenderTexture();
    this.idle.delete(texture);
    return texture;
  }

  /** The texture must not show any more: its picture is given up. */
  push(texture: RenderTexture): void {
    texture.release();
    this.idle.add(texture);
  }
}
