import { GuildConfHelp } from '#config/helpers/GuildConfHelp';
import { App } from '#core/App';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import type { Parts } from '#engine';
import { emblemOf } from '../guildTexts.ts';
import { obstacle } from './GuildInfoTipsView.ts';

export interface GuildChangeNamePanel extends Parts<'GuildChangeNamePanelSkin'> {}

export class GuildChangeNamePanel extends BaseUxComponent {
  constructor() {
    super();
    this.skinName = 'GuildChangeNamePanelSkin';
  }

  protected override initUI(): void {
    this.addTouchEvent(this.btnChange, this.change);
  }

  open(): void {
    this.imgHead.source = emblemOf(App.getModel('GuildModel').getMyGuild()?.guildHead ?? 1);
    this.labPrice.text = `消耗资金：${this.price}`;
  }

  private get price(): number {
    return GuildConfHelp.getGuildCommConf().renameCost;
  }

  private change(): void {
    const { text } = this.editStr;
    const reason = obstacle(this.price, !text, '请输入联盟名称');
    if (reason) App.TipsCtrl.popTip(reason);
    else App.getCtrl('GuildCtrl').CGuildChangeGuildInfo({ guildName: text });
  }
}
