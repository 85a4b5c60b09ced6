import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { GmConf } from '#config/rows/gm';

/** A tab of the console. */
export class GmItem extends BaseItemRender<GmConf> {
  constructor() {
    super();
    this.skinName = 'gm_item';
  }
}
