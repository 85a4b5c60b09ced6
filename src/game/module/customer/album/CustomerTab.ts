import { TabItem } from '#common/widgets/tabs/TabItem';
import type { Parts } from '#engine';

const GROUNDS = ['items', 'guests', 'history', 'topics'];

export interface CustomerTab extends Parts<'CustomerTabSkin'> {}

/** A divider of the album. */
export class CustomerTab extends TabItem {
  constructor() {
    super();
    this.skinName = 'CustomerTabSkin';
  }

  protected override dataChanged(): void {
    super.dataChanged();
    this.imgGround.source = `assets/ui/places/guests/divider_${GROUNDS[this.itemIndex]}.png`;
  }
}
