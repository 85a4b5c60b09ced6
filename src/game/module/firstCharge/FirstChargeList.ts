import { ViewConf } from '#common/ViewConf';
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { ClosetConf } from '#config/rows/closet';
import { App } from '#core/App';
import { type DisplayObject, Ease, type Parts, Tween } from '#engine';

const PAPER = 'assets/ui/places/doll/';
const GROWING = 400;
const SMALL = 0.7;
/** Names are as large in small places as in large ones. */
const WRITING = 20;

export interface FirstChargeList extends Parts<'FirstChargeListSkin'> {}

/** One of the pieces round the paper doll, cut out. */
export class FirstChargeList extends BaseItemRender<ClosetConf> {
  constructor() {
    super();
    this.skinName = 'FirstChargeListSkin';
    this.clickSound = true;
  }

  protected override skinApplied(): void {
    super.skinApplied();
    for (const part of [this.grpFrame, this.imgIcon]) part.scaleX = part.scaleY = 0;
  }

  protected override dataChanged(): void {
    this.visible = this._data !== null;
    if (!this._data) return;
    this.labName.text = this._data.name;
    this.imgIcon.source = `${PAPER}${this._data.id}.png`;
  }

  /** How large the place is, and the picture in it. */
  setIconScale([place, icon]: readonly [number, number]): void {
    this.scaleX = this.scaleY = place;
    this.labName.size = Math.round(WRITING / place);
    grow(this.grpFrame, 1);
    grow(this.imgIcon, icon);
  }

  protected override onClick(): void {
    App.ViewMgr.open(ViewConf.ClotheTipsView, [this._data]);
  }
}

function grow(part: DisplayObject, scale: number): void {
  Object.assign(part, { scaleX: SMALL * scale, scaleY: SMALL * scale });
  Tween.get(part, { override: true }).to({ scaleX: scale, scaleY: scale }, GROWING, Ease.quadOut);
}
