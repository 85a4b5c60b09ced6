import { RoomView } from '#common/RoomView';
import { GuildConfHelp } from '#config/helpers/GuildConfHelp';
import { ItemDataFactory } from '#config/ItemData';
import { App } from '#core/App';
import type { Group, Parts } from '#engine';
import { GuildModel } from '../GuildModel.ts';

export interface GuildFoundTipsView extends Parts<'GuildFoundTipsViewSkin'> {}

/** A new guild: its name, and what is sewn on everybody's jacket. */
export class GuildFoundTipsView extends RoomView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'GuildFoundTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    const price = ItemDataFactory.getItemDataBySerData(GuildConfHelp.getGuildCommConf().createCost);
    this.choice.chosen = 1;
    this.btnFound.icon = price.iconPath;
    this.btnFound.label = `${price.getShowNum()}  创建`;
    this.addTouchEvent(this.btnFound, this.found);
  }

  protected override addModelEvents(): void {
    const guild = App.getModel('GuildModel');
    guild.addEventListen(GuildModel.GUILD_MYGUILD_CHANGE, this.followGuild, this);
    guild.addEventListen(GuildModel.GUILD_UPDATE_CHANGE, this.followGuild, this);
  }

  private followGuild(): void {
    if (App.getModel('GuildModel').getMyGuild()) this.closeSelf();
  }

  private found(): void {
    const { text } = this.editStr;
    if (text) App.getCtrl('GuildCtrl').CGuildCCreateGuild(text, this.choice.chosen);
    else App.TipsCtrl.popTip('请输入联盟名称');
  }
}
