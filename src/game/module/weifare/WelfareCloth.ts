import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { Ease, type Parts, type StageTouch, Tween } from '#engine';
import type { WelfarePage } from './pages.ts';

export interface WelfareCloth extends Parts<'WelfareClothSkin'> {}

/** A cloth on the line: the tab of a page. The chosen one is white. */
export class WelfareCloth extends BaseItemRender<WelfarePage> {
  constructor() {
    super();
    this.touchChildren = false;
    this.skinName = 'WelfareClothSkin';
  }

  protected override dataChanged(): void {
    this.labName.text = this._data?.label ?? '';
    // The line sags in the middle.
    this.grpCloth.y = this.itemIndex % 3 ? 4 : 0;
    this.showCloth();
  }

  override invalidateState(): void {
    super.invalidateState();
    this.showCloth();
  }

  private showCloth(): void {
    if (!this._data) return;
    const isChosen = this.currentState === 'down';
    this.imgCloth.source = `assets/ui/places/welfare/cloth_${this._data.cloth}${isChosen ? '_on' : ''}.png`;
  }

  /** It swings when it is touched. */
  protected override onClick(event: StageTouch): void {
    super.onClick(event);
    Tween.get(this.grpCloth, { override: true })
      .to({ rotation: 3 }, 200, Ease.quadOut)
      .to({ rotation: -2 }, 400, Ease.quadInOut)
      .to({ rotation: 1 }, 350, Ease.quadInOut)
      .to({ rotation: 0 }, 250, Ease.quadInOut);
  }
}
