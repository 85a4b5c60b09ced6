import { registerClasses } from '#core/classes';
import type { Parts } from '#engine';
import { BaseItemRender } from '../BaseItemRender.ts';

export interface MainUIBtn extends Parts<'MainUIBtnSkin'> {}

/** A tab: the name of its two pictures, "<name>_nor" and "<name>_sele", or a record whose `label` it writes. */
export class MainUIBtn extends BaseItemRender<string | { label?: string }> {
  constructor() {
    super();
    this.skinName = 'MainUIBtnSkin';
    this.touchChildren = false;
  }

  protected override dataChanged(): void {
    this.imgFgx.visible = this.itemIndex === 0;
    this.showPicture();
  }

  override invalidateState(): void {
    super.invalidateState();
    if (this._data) this.showPicture();
  }

  private showPicture(): void {
    const name = typeof this._data === 'string' ? this._data : '';
    this.iconImg.source = name && `${name}${this.currentState === 'down' ? '_sele' : '_nor'}`;
    this.labDes.visible = !name;
  }
}

registerClasses({ MainUIBtn });
