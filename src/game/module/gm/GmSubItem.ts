import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { GmSubConf } from '#config/rows/GmConf';

/** One of its commands. */
export class GmSubItem extends BaseItemRender<GmSubConf> {
  constructor() {
    super();
    this.skinName = 'gm_subItem';
  }
}
