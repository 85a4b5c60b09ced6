/*
 * Shows a window with the suits of next week's pool: open keeps the list and showEnd has it filled
 * a frame later, so open has to come first.
 */
import type { SuitConf } from '#config/rows/closet';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts, TileLayout } from '#engine';

const COLUMNS = 3;

export interface NextWeekPreview extends Parts<'NextWeekPreviewSkin'> {}

/** The suits that next week's pool is about. */
export class NextWeekPreview extends BaseUxView {
  private suits: readonly SuitConf[] = [];

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'NextWeekPreviewSkin';
  }

  override open(suits: readonly SuitConf[] | null = null): void {
    super.open();
    this.suits = suits ?? [];
  }

  override showEnd(): void {
    super.showEnd();
    App.TimerMgr.delayFrame(1, this.showSuits, this);
  }

  private showSuits(): void {
    // Two suits get two columns, five get three, so a short list has no empty columns.
    (this.list.layout as TileLayout).requestedColumnCount = Math.min(COLUMNS, this.suits.length);
    UxUtils.setList(this.list, this.suits);
  }
}
