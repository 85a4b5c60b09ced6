import { registerClasses } from '#core/classes';
import { usableRect } from '#core/stage/screen';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';
import { size } from '#engine/skin';

export interface RuleTipsView extends Parts<'RuleTipsViewSkin'> {}

/** The rules of a system: a title, and a text that scrolls when it is long. */
export class RuleTipsView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'RuleTipsViewSkin';
  }

  override open(title: string, text: string): void {
    super.open();
    this.title = title;
    this.labRule.text = text;
    this.validateNow();
    const { height } = this.labRule;
    this.eScroller.height = height <= 185 ? 195 : height <= 985 ? height + 10 : 995;
    this.validateNow();
    const { grpShowAction } = this;
    grpShowAction.verticalCenter = Number.NaN;
    const y = height <= 435 ? 356 : (this.height - grpShowAction.height) / 2;
    grpShowAction.y = (usableRect().height - size.stage.h) / 2 + y;
  }
}

registerClasses({ RuleTipsView });
