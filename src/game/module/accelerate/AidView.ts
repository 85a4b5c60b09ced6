import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { delayFrame } from '#core/time/wrappers';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Ev, type Group, type Parts } from '#engine';

export interface AidView extends Parts<'AidViewSkin'> {}

/** What helps the shops along. */
export class AidView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'AidViewSkin';
    this.viewStack.removeForDelay();
  }

  protected override initUI(): void {
    super.initUI();
    this.addEvent(Ev.CHANGE, this.tabBar, this.changeTab);
    this.viewStack.addBack();
  }

  override open(tab = 0, argument?: { type?: unknown }): void {
    super.open();
    this.show(tab, argument);
  }

  @delayFrame(3)
  private show(tab: number, argument?: { type?: unknown }): void {
    UxUtils.setList(this.tabBar, ['加速', '总结经验']);
    this.tabBar.selectedIndex = tab;
    this.viewStack.open(tab, argument?.type ?? argument);
  }

  private changeTab(): void {
    App.SoundMgr.playUIClick();
    this.viewStack.open(this.tabBar.selectedIndex);
  }
}

/** A page without anything on it yet. */
export class AidNotesPanel extends BaseUxComponent {
  constructor() {
    super();
    this.skinName = 'AidNotesPanelSkin';
  }
}
