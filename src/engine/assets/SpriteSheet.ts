import { type ImageSource, Texture } from '../display/Texture.ts';
import type { SheetData, SpriteData } from './sheetFormat.ts';

/** Many sprites in one picture. */
export class SpriteSheet {
  private readonly textures = new Map<string, Texture>();

  constructor(
    data: SheetData,
    /** The resource that holds the picture. */
    readonly picture: string,
    source: ImageSource,
  ) {
    for (const [name, sprite] of Object.entries<SpriteData>(data.sprites)) {
      this.textures.set(name, new Texture(source, sprite));
    }
  }

  getTexture(name: string): Texture | null {
    return this.textures.get(name) ?? null;
  }
}
