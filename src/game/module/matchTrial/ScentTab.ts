import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { formatLang } from '#core/texts/StringUtils';
import type { Parts } from '#engine';

const A = 'assets/ui/places/trial/';

/** A level of the trial, as its tab shows it. */
export interface Scent {
  num: number;
  name: string;
  isPassed: boolean;
  isLocked: boolean;
}

export interface ScentTab extends Parts<'ScentTabSkin'> {}

/** A scent in its hollow: frosted as long as the one before isn't passed. */
export class ScentTab extends BaseItemRender<Scent> {
  constructor() {
    super();
    this.skinName = 'ScentTabSkin';
    this.touchChildren = false;
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    const { num, name, isPassed, isLocked } = this._data;
    this.labNum.text = formatLang('第{0}关', num);
    this.labName.text = name;
    this.imgPassed.visible = isPassed;
    this.grpLock.visible = isLocked;
    this.imgScent.source = `${A}level_${num}_${isLocked ? 'closed' : 'done'}.png`;
    this.imgChosen.source = `${A}level_${num}_now.png`;
  }
}
