import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { App } from '#core/App';
import type { SettingKey } from '#core/SettingKey';
import { Ev, type Parts } from '#engine';

export interface SettingCom extends Parts<'SettingViewItemSkin'> {}

/** A switch of the settings. It is saved when the window closes. */
export class SettingCom extends BaseItemRender<{ settingKey: SettingKey; name: string }> {
  constructor() {
    super();
    this.skinName = 'SettingViewItemSkin';
  }

  override initData(): void {
    this.addEvent(Ev.CHANGE, this.btnSwitch, this.switched);
  }

  protected override dataChanged(): void {
    this.btnSwitch.selected = App.getModel('SettingModel').getSetting(this.data?.settingKey ?? '') === '1';
  }

  private switched(): void {
    App.getModel('SettingModel').setSetting(this.data!.settingKey, this.btnSwitch.selected ? '1' : '0');
  }
}
