import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import type { Parts } from '#engine';

export interface WishPopo extends Parts<'WishPopoSkin'> {}

/** A bubble out of the bottle: it tells how many stars its piece has. */
export class WishPopo extends BaseUxComponent {
  constructor(quality: number) {
    super();
    this.skinName = 'WishPopoSkin';
    this.imgStar.source = `wish_json.star_${quality}`;
  }
}
