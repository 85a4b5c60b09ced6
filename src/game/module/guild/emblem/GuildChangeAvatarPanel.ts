import { GuildConfHelp } from '#config/helpers/GuildConfHelp';
import { App } from '#core/App';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import type { Parts } from '#engine';
import { obstacle } from './GuildInfoTipsView.ts';

export interface GuildChangeAvatarPanel extends Parts<'GuildChangeAvatarPanelSkin'> {}

export class GuildChangeAvatarPanel extends BaseUxComponent {
  constructor() {
    super();
    this.skinName = 'GuildChangeAvatarPanelSkin';
  }

  protected override initUI(): void {
    this.addTouchEvent(this.btnChange, this.change);
  }

  open(): void {
    this.choice.chosen = this.present;
    this.labPrice.text = `消耗资金：${this.price}`;
  }

  private get present(): number {
    return App.getModel('GuildModel').getMyGuild()?.guildHead ?? 1;
  }

  private get price(): number {
    return GuildConfHelp.getGuildCommConf().changeHeadCost;
  }

  private change(): void {
    const { chosen } = this.choice;
    const reason = obstacle(this.price, chosen === this.present, '尚未选择新的头像');
    if (reason) App.TipsCtrl.popTip(reason);
    else App.getCtrl('GuildCtrl').CGuildChangeGuildInfo({ guildHead: chosen });
  }
}
