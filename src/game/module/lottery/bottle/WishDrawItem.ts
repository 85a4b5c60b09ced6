import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import type { Award } from '#config/rows/award';
import { RES_DIR_SHOW_ICON } from '#core/res/directories';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import type { Parts } from '#engine';

export interface WishDrawItem extends Parts<'WishDrawItemSkin'> {}

/** The card of what a bubble from the bottle held. */
export class WishDrawItem extends BaseUxComponent {
  constructor() {
    super();
    this.skinName = 'WishDrawItemSkin';
    // It turns about its middle.
    this.anchorX = this.width / 2;
    this.anchorY = this.height / 2;
  }

  show({ id }: Award, isNew: boolean): void {
    const row = ClosetConfHelp.getClosetConf(id);
    this.imgShow.source = row ? `${RES_DIR_SHOW_ICON}${row.icon}.png` : '';
    this.starCom.show(row?.quality ?? 0);
    this.imgNew.visible = isNew;
  }
}
