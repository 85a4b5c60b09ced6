import { registerClasses } from '#core/classes';
import { StringUtils } from '#core/texts/StringUtils';
import { Component, type Parts } from '#engine';

/** Wider texts break into lines. */
const MAX_TEXT_WIDTH = 560;

export interface popTipsCom extends Parts<'popTipsSkin'> {}

/** One toast. */
export class popTipsCom extends Component {
  /** When it began to rise. */
  startTick = 0;

  constructor() {
    super();
    this.touchEnabled = this.touchChildren = false;
    this.skinName = 'popTipsSkin';
  }

  setText(markup: string): void {
    this.txt.width = Number.NaN;
    this.txt.textFlow = StringUtils.parseHtmlText(markup);
    if (this.txt.textWidth > MAX_TEXT_WIDTH) this.txt.width = MAX_TEXT_WIDTH;
  }
}

registerClasses({ popTipsCom });
