import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { Parts } from '#engine';
import { fitTo } from './TypedText.ts';

const WIDEST = 340;

export interface CustomerChatStrList extends Parts<'CustomerChatStrListSkin'> {}

/** Something that the player may answer. */
export class CustomerChatStrList extends BaseItemRender<string> {
  constructor() {
    super();
    this.skinName = 'CustomerChatStrListSkin';
    this.touchChildren = false;
  }

  protected override dataChanged(): void {
    this.lit = false;
    const text = this.data ?? '';
    fitTo(this.labText, this.labMeasure, text, WIDEST);
    this.labText.text = text;
  }

  set lit(on: boolean) {
    this.imgSelect.visible = on;
  }
}
