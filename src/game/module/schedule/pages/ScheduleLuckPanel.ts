/*
 * Shows a foldable section per theme and keeps at most one open. toggle holds the index of the
 * open one and writes isOpen on all of them.
 */
import { THEMES } from '#config/helpers/ScheduleConfHelp';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Parts } from '#engine';
import type { ScheduleLuckItemRender } from './ScheduleLuckItemRender.ts';

const NONE = -1;

export interface ScheduleLuckPanel extends Parts<'ScheduleLuckPanelSkin'> {}

/** The album of all that has happened: three shelves, of which one is open. */
export class ScheduleLuckPanel extends BaseUxView {
  private opened = NONE;

  constructor() {
    super();
    this.skinName = 'ScheduleLuckPanelSkin';
  }

  override open(): void {
    super.open();
    UxUtils.setList(this.list, THEMES);
    // The rows have to exist before getRow can find them and give them their callback.
    this.list.validateNow();
    for (const shelf of this.shelves) shelf.onToggle = () => this.toggle(shelf.itemIndex);
    // Reset first: if 0 were still open from last time, toggle(0) would close it.
    this.opened = NONE;
    this.toggle(0);
  }

  private get shelves(): ScheduleLuckItemRender[] {
    return THEMES.flatMap((_, i) => this.list.getRow<ScheduleLuckItemRender>(i) ?? []);
  }

  private toggle(index: number): void {
    if (this.opened !== NONE) App.SoundMgr.playUIClick();
    // From 0, a tap on 2 gives 2; another tap on 2 gives NONE.
    this.opened = this.opened === index ? NONE : index;
    for (const shelf of this.shelves) shelf.isOpen = shelf.itemIndex === this.opened;
    this.scroller.stop();
    this.list.scrollY = 0;
  }
}
