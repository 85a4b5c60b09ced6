import { App } from '#core/App';
import { SettingKey } from '#core/SettingKey';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Ev, type Group, type Parts } from '#engine';
import { settings } from '#platform/settings';

export interface SettingView extends Parts<'SettingViewSkin'> {}

/** The player's switches. */
export class SettingView extends BaseUxView {
  /** Taps on the ornament since the last one on the title: together they open the console, where a build has one. */
  private taps = 0;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'SettingViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addEvent(Ev.TAP, this.imgOrnament, () => this.taps++);
    this.addEvent(Ev.TAP, this.grpTitle, this.openConsole);
  }

  /** What has been stored needs no saving: only what is switched from now on. */
  override open(): void {
    super.open();
    App.getModel('SettingModel').clearChangeMark();
  }

  override close(): void {
    super.close();
    App.getModel('SettingModel').setSetting(SettingKey.IS_TIPS, '1', false);
    App.getCtrl('SettingCtrl').CSetting();
  }

  private openConsole(): void {
    if (settings.consoleTaps && this.taps === settings.consoleTaps) App.ViewMgr.open(App.ViewConf.GmView);
    this.taps = 0;
  }
}
