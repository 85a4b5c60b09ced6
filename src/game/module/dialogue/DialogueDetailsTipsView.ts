/*
 * Shows the record of a dialogue as a scrolling list, opened at its end. Each scroll updates which
 * rows are drawn, and opening does so once by itself.
 */
import type { DialogueConf } from '#config/rows/dialogue';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Ev, type Group, type Parts } from '#engine';
import { DialogueDetailsTipsList } from './DialogueDetailsTipsList.ts';

export interface DialogueDetailsTipsView extends Parts<'DialogueDetailsTipsViewSkin'> {}

/** What has been said so far, the latest at the end. */
export class DialogueDetailsTipsView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'DialogueDetailsTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.labTitle.text = App._T.find('TITLE12');
    this.list.itemRenderer = DialogueDetailsTipsList;
    this.addEvent(Ev.CHANGE, this.scroller, this.onChangeEnd);
  }

  override open(lines: readonly (DialogueConf | undefined)[]): void {
    super.open();
    // The record may hold an undefined line, which has no row to show.
    UxUtils.setList(
      this.list,
      lines.filter(line => line),
    );
    // Rows get their heights during layout, so without this the scroll to the bottom would reckon
    // with old sizes.
    this.validateNow();
    UxUtils.scrollToBottom(this.scroller);
    this.onChangeEnd();
  }

  /** Only rows that can be seen are drawn. */
  private onChangeEnd(): void {
    const { scroller, list } = this;
    // Rows count from the list's top, which lies below the first strip of wool, hence list.y.
    UxUtils.updateItemsInViewport(scroller, list.children, list.y);
  }
}
