import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { eItemType } from '#config/itemTypes';
import { App } from '#core/App';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';

export interface DressUpTipsView extends Parts<'DressUpTipsViewSkin'> {}

/** What there is to know of a piece. */
export class DressUpTipsView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'DressUpTipsViewSkin';
  }

  override open(id: number): void {
    super.open();
    const row = ClosetConfHelp.getClosetConf(id);
    if (!row) return;
    this.slot.data = { id, type: eItemType.CLOTHES, count: 1 };
    this.labCharm.text = App._T.find('CharmValue') + row.charm;
    this.labSuit.text = row.suitName;
    this.labName.text = row.name;
    this.labDes.text = row.des;
  }
}
