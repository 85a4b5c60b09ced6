import { RoomView } from '#common/RoomView';
import { GuildConfHelp } from '#config/helpers/GuildConfHelp';
import { App } from '#core/App';
import type { Group, Parts } from '#engine';
import { size } from '#engine/skin';
import { GuildModel } from '../GuildModel.ts';
import { jarOf } from './jar.ts';

export interface GuildCapitalTipsView extends Parts<'GuildCapitalTipsViewSkin'> {}

/** What the funds are for: a higher level, and a call for new members. */
export class GuildCapitalTipsView extends RoomView {
  protected override lowest = size.stage.h;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'GuildCapitalTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btnLevel, () => App.getCtrl('GuildCtrl').CGuildUpgrade());
    this.addTouchEvent(this.btnCall, () => App.getCtrl('GuildCtrl').CGuildRecruit());
  }

  protected override addModelEvents(): void {
    const guild = App.getModel('GuildModel');
    guild.addEventListen(GuildModel.GUILD_MYGUILD_CHANGE, this.show, this);
    guild.addEventListen(GuildModel.GUILD_UPDATE_CHANGE, this.show, this, true);
  }

  private show(): void {
    const guild = App.getModel('GuildModel').getMyGuild();
    if (!guild) return this.closeSelf();
    const row = GuildConfHelp.getGuildLevelConf(guild.guildLevel);
    const isHighest = GuildConfHelp.isHighestLevel(guild.guildLevel);
    const isFull = guild.membersNum >= (row?.memberNum ?? 0);
    this.labFunds.text = String(guild.capital);
    this.imgJar.source = jarOf(guild);
    this.labKeep.text = `联盟当前维护资金：${row?.maintainFund ?? 0}`;
    this.labLevel.text = `联盟等级${guild.guildLevel}级`;
    this.btnLevel.label = String(row?.costFund ?? 0);
    this.btnLevel.visible = !isHighest;
    this.labHighest.visible = isHighest;
    this.btnCall.label = String(GuildConfHelp.getGuildCommConf().recruitCost);
    this.btnCall.visible = !isFull;
    this.labFull.visible = isFull;
  }
}
