import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { RecollectionPicConf } from '#config/rows/memory';
import type { Parts } from '#engine';

export interface MemoryList extends Parts<'MemoryListSkin'> {}

export const pictureOf = (picId: number) => `encounter_json.encounter_${picId}`;

/** A picture that the player remembers. */
export class MemoryList extends BaseItemRender<RecollectionPicConf> {
  constructor() {
    super();
    this.skinName = 'MemoryListSkin';
  }

  protected override dataChanged(): void {
    if (this._data) this.eBgImage.source = pictureOf(this._data.picId);
  }
}
