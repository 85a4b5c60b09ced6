import { registerClasses } from '#core/classes';
import type { Label } from '#engine';
import { BaseItemRender } from '../BaseItemRender.ts';

/** A tab with a word on it. `RedPointUtils` gives it a dot. */
export class TabItem extends BaseItemRender<string> {
  constructor() {
    super();
    this.skinName = 'TabSkin';
    this.touchChildren = false;
  }

  protected override dataChanged(): void {
    const label = this.part<Label>('labelDisplay');
    if (label) label.text = this._data ?? '';
  }
}

registerClasses({ TabItem });
