import type { GetWayEntry } from '#config/getWays';
import { registerClasses } from '#core/classes';
import type { Parts } from '#engine';
import { BaseItemRender } from '../../widgets/BaseItemRender.ts';

/** So many grounds take turns. */
const GROUNDS = 5;

export interface GetWayItem extends Parts<'GetWayItemSkin'> {}

/** A place where something is got or used. The whole row leads there. */
export class GetWayItem extends BaseItemRender<GetWayEntry> {
  constructor() {
    super();
    this.skinName = 'GetWayItemSkin';
    this.touchChildren = false;
  }

  protected override dataChanged(): void {
    this.btnOk.visible = Boolean(this.data?.sysId || this.data?.view);
    this.imgBg.source = `bg_qw_${(this.itemIndex % GROUNDS) + 1}_png`;
  }
}

registerClasses({ GetWayItem });
