import { type ImageSource, Texture } from '../display/Texture.ts';
import type { SheetData, SpriteData } from './sheetFormat.ts';

/** Many sprites in one picture. */
export class SpriteSheet {
  private readonly textures = new Map<string, Texture>();
  /** The resource with the sprites that are not here. */
  readonly rest: string | undefined;

  constructor(
    data: SheetData,
    /** The resource that holds the picture. */
    readonly picture: string,
    source: ImageSource,
  ) {
    this.rest = data.rest;
    for (const [name, sprite] of Object.entries<SpriteData>(data.sprites)) {
      this.textures.set(name, new Texture(source, sprite));
    }
  }

  getTexture(name: string): Texture | null {
    return this.textures.get(name) ?? null;
  }
}
