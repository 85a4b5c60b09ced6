import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { Parts } from '#engine';

export interface LiftButton extends Parts<'LiftButtonSkin'> {}

/** The button of a floor, which is lit on that floor. */
export class LiftButton extends BaseItemRender<string> {
  constructor() {
    super();
    this.skinName = 'LiftButtonSkin';
    this.touchChildren = false;
  }

  protected override dataChanged(): void {
    this.showLight();
  }

  override invalidateState(): void {
    super.invalidateState();
    if (this._data) this.showLight();
  }

  private showLight(): void {
    this.imgFloor.source = `assets/ui/places/lift/${this.itemIndex + 1}${this._selected ? '_on' : ''}.png`;
  }
}
