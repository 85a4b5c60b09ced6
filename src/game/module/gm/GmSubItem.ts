import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { GmSubConf } from '#config/rows/gm';

/** One of its commands. */
export class GmSubItem extends BaseItemRender<GmSubConf> {
  constructor() {
    super();
    this.skinName = 'gm_subItem';
  }
}
