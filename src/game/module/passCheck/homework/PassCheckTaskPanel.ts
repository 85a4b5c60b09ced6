/*
 * Holds the two homework pages under a tab bar and keeps the chosen tab in WeifareModel, so that
 * it outlives the panel. Tab taps and both model events end in showPage, which stores the index
 * and opens that page again.
 */
import { PassCheckEvents } from '#common/events/PassCheckEvents';
import { PassCheckConfHelp } from '#config/helpers/PassCheckConfHelp';
import { App } from '#core/App';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import type { Parts } from '#engine';

export interface PassCheckTaskPanel extends Parts<'PassCheckTaskPanelSkin'> {}

/** Homework on the desk: today's, and this week's. */
export class PassCheckTaskPanel extends BaseUxComponent {
  constructor() {
    super();
    this.skinName = 'PassCheckTaskPanelSkin';
    this.tabBar.itemRenderer = 'TabItem';
    this.tabBar.itemSkin = 'PassCheckPencilSkin';
    this.tabBar.itemMargin = 12;
    this.tabBar.data = '今日任务|本周任务';
    this.tabBar.setCallback(this.showPage, this);
  }

  /** At the list where she was, also after a way to elsewhere. */
  open(): void {
    // This must be read before updateRed, because showPage writes the tab bar's index back into
    // the same field.
    this.tabBar.selectedIndex = App.getModel('WeifareModel').taskIndex;
    const model = App.getModel('PassCheckModel');
    model.addEventListen(PassCheckEvents.PASS_UPDATA_QUEST_CHANGE, this.updateRed, this);
    model.addEventListen(PassCheckEvents.PASS_INFO_CHANGE, this.updateRed, this);
    this.updateRed();
  }

  /**
   * The page on show is closed too; that makes it forget its order and scroll back to the top.
   */
  override close(): void {
    super.close();
    (this.viewStack.selectedChild as BaseUxComponent | null)?.close();
  }

  private updateRed(): void {
    this.tabBar.setItemRed(0, PassCheckConfHelp.getDailyTaskAllRed());
    this.tabBar.setItemRed(1, PassCheckConfHelp.getWeeklyTaskAllRed());
    this.showPage();
  }

  private showPage(): void {
    const { selectedIndex } = this.tabBar;
    App.getModel('WeifareModel').taskIndex = selectedIndex;
    this.viewStack.open(selectedIndex);
  }
}
