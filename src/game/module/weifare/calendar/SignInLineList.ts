import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { Parts } from '#engine';

export interface SignInLineList extends Parts<'SignInLineListSkin'> {}

/** The quilt behind four patches; the first line has its upper hem, the last one the lower. */
export class SignInLineList extends BaseItemRender<'first' | 'middle' | 'last'> {
  constructor() {
    super();
    this.skinName = 'SignInLineListSkin';
  }

  protected override dataChanged(): void {
    if (this._data) this.currentState = this._data;
  }
}
